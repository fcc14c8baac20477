/*
 * Loads the layout of each first screen and checks that every atlas frame it addresses is listed
 * in FIRST.
 */
import { expect, test } from 'vitest'
import type { Layout } from '@/engine/layout'
import { addressesIn } from '@/engine/pictures/layoutPictures'
import { FIRST_SCREENS } from '@/start/firstScreens'
import { FIRST } from './first'

const layouts = import.meta.glob<{ default: Layout }>('/assets/res/ui/**/*.tsx')

test.each(FIRST_SCREENS)('the first fight waits for no later page of an atlas: %s', async path => {
  const { default: layout } = await layouts[`/assets/res/${path}.tsx`]()
  const pieces = [...addressesIn(layout)].filter(address => address.includes(':'))
  // An address ending in 'atlas-Kit:lock' splits into atlas 'atlas-Kit' and frame 'lock'. An atlas
  // that FIRST lacks counts as later too, because the negated undefined is true.
  const later = pieces.filter(address => {
    const [atlas, frame] = address.split('/').at(-1)!.split(':')
    return !FIRST[atlas]?.includes(frame)
  })
  expect(later).toEqual([])
})
