/*
 * Checks the letters and empty places drawn for ratings at the edges of tiers and beyond the
 * highest.
 */
import { expect, test, vi } from 'vitest'
import { Node } from '@/engine/node'
import { PictureText } from '@/engine/pictures/pictureText'
import { GetEmptyCode, SetStar } from './stars'

// For 16, ceil(16 / 5) - 1 gives letter 3, and 16 % 5 draws it once.
test.each([
  [0, '', '#####'],
  [5, '00000', '#####'],
  [6, '1', '#####'],
  [10, '11111', '#####'],
  [16, '3', '$$$$$'],
  [40, '77777', '$$$$$'],
  [41, '', '$$$$$'],
])('%i stars are drawn as "%s"', (stars, letters, slots) => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  const label = new Node().addComponent(PictureText)
  SetStar(label, stars)
  expect([label.text, GetEmptyCode(stars)]).toEqual([letters, slots])
})
