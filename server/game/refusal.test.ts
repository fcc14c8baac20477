/*
 * Collects the codes without words; the number filter skips the enum's reverse entries, from
 * number to name.
 */
import { expect, test } from 'vitest'
import { texts } from '../../content/texts/codes'
import { Code } from './refusal'

test('every refusal has its words', () => {
  const mute = Object.entries(Code).filter(([, code]) => typeof code === 'number' && !texts[code]?.[1])
  expect(mute).toEqual([])
})
