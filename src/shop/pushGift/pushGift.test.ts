/*
 * Checks which stage packs the player is offered and how the open view follows that list. Progress
 * is made directly on the server's role, and the waits give the client time to hear of it.
 */
import { expect, test } from 'vitest'
import { advance, FIRST_STAGE } from '../../../server/player/mainLine'
import { newPlayer } from '../../../testing/player'

test('a pack comes for a cleared stage, not for one that is still fought', async () => {
  const player = await newPlayer()
  const { app, world, role } = player
  const [{ para }] = app.tables.push_gift.getDataList()
  const offered = () => app.datamodel.Get('Activity').getTypePushGifts(1).length
  // This brings the player to the stage that the first pack names, but does not clear it. One more
  // step does.
  world.server.turn(() => advance(role, para - FIRST_STAGE))
  await player.seconds(1)
  expect(offered()).toBe(0)
  world.server.turn(() => advance(role))
  await player.seconds(1)
  expect(offered()).toBe(1)
})

test('stages earn packs for a short time; a bought one makes room for the next', async () => {
  const player = await newPlayer()
  player.world.server.turn(() => {
    const { role } = player
    advance(role, 220)
    role.tell()
  })
  await player.seconds(1)
  const offers = () => player.app.datamodel.Get('Activity').getTypePushGifts(1)
  const count = offers().length
  expect(count).toBeGreaterThan(1)
  // The view opens on the second pack, looks ahead to remember the third one's stage, and goes
  // back to buy the second. The third must then stand in its place.
  await player.open('PushGift', 'Box', offers()[1])
  await player.tap('next')
  const third = player.text('dup')
  await player.tap('previous')
  await player.tap('buy')
  await player.until('what was bought', () => player.shown('closeTips'))
  expect(offers()).toHaveLength(count - 1)
  expect(player.text('dup')).toBe(third)
  // The one that he looks at ends.
  offers()[1].t = player.app.serverData.GetTime()
  await player.seconds(1.1)
  expect(player.app.ui.hasGroupOpen('Box')).toBe(false)
})
