/*
 * Plays through the real screen: tapping a locked way must neither close the box nor hide the
 * second button.
 */
import { expect, test } from 'vitest'
import { newPlayer } from '../../../testing/player'

const TICKET = 2001000

test('a way that is still locked leaves the others in sight', async () => {
  const player = await newPlayer()
  const { app } = player
  await player.open('GoodsComeFromView', 'FloatBox', app.tables.prop_stencil.get(TICKET))
  await player.tap('way1')
  await player.frames(2)
  expect(player.shown('way2')).toBe(true)
})
