import { expect, test } from 'vitest'
import { advance } from '../../../server/player/mainLine'
import { newPlayer } from '../../../testing/player'

test('stages earn packs for a short time; a bought one makes room for the next', async () => {
  const player = await newPlayer()
  player.world.server.turn(() => {
    const { role } = player
    advance(role, 120)
    role.tell()
  })
  await player.seconds(1)
  const offers = () => player.app.datamodel.Get('Activity').getTypePushGifts(1)
  const count = offers().length
  expect(count).toBeGreaterThan(1)
  await player.open('PushGift', 'Box', offers()[0])
  const first = player.text('dup')
  await player.tap('buy')
  await player.until('what was bought', () => player.shown('closeTips'))
  expect(offers()).toHaveLength(count - 1)
  expect(player.text('dup')).not.toBe(first)
})
