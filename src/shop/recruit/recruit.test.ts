/*
 * Plays one free draw on the recruit screen and counts the partners in the bag before and after.
 */
import { expect, test } from 'vitest'
import { newPlayer } from '../../../testing/player'

test('a free draw brings somebody new, and while the truck opens no other draw begins', async () => {
  const player = await newPlayer()
  const partners = () => player.app.datamodel.Get('Bag').GetBagDataByDataType(5).length
  const before = partners()
  await player.open('Recruit')
  await player.tap('recruitOnceSP')
  // Well within the 1500 ms of the reveal, so the next three taps must do nothing.
  await player.seconds(0.5)
  await player.tap('recruitTenSP')
  await player.tap('recruitOnceSP')
  await player.tap('back')
  await player.until('the new partner', () => player.shown('confirm'))
  expect(partners()).toBe(before + 1)
})
