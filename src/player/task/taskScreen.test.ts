import { expect, test } from 'vitest'
import { newPlayer } from '../../../testing/player'
import { Deed } from './deed'

test('tasks earn points, points earn prizes, and a task leads to where it is done', async () => {
  const player = await newPlayer({ as: 'veteran' })
  await player.seconds(2)
  const tips: string[] = []
  player.app.gameEvent.on('Tips', (tip: string) => tips.push(tip))
  const takeLoot = async () => {
    await player.frames(2)
    expect(player.app.ui.hasGroupOpen('RewardBox')).toBe(true)
    player.app.ui.Close('RewardBox')
    await player.frames(2)
  }

  await player.open('TASK_UI')
  for (const points of ['15', '20']) {
    // What the last task brought doesn't stand in the way of the next.
    await player.tap('btnReward')
    await player.until('its loot', () => player.text('points') === points && player.shown('loot'), 1)
  }
  await player.until('the page', () => !player.shown('loot'), 3)
  expect([tips, player.shown('btnReward')]).toEqual([['Daily points +15', 'Daily points +5'], false])

  // The open page follows what is done meanwhile.
  player.world.server.turn(() => player.role.did(Deed.TapDrone, 7))
  await player.frames(3)
  const texts = player
    .find('TaskList')
    .getComponentsInChildren(player.client.Label)
    .map(({ text }) => text)
  expect(texts).toContain('7/200')

  // Too early for the second prize: it only tells about itself.
  await player.tap('post2/prize/goods')
  await player.frames(2)
  expect(player.app.ui.IsOpen('FloatBox', player.client.UIID.ITEM_INFO_BOX)).toBe(true)
  player.app.ui.Close('FloatBox')
  await player.tap('post1/prize/goods')
  await takeLoot()
  expect(player.shown('rewardGet')).toBe(true)

  await player.tap('btnGoto')
  await player.frames(2)
  expect(player.shown('TowerView')).toBe(true)

  // Nothing waits for today any more.
  await player.open('TASK_UI')
  expect(player.shown('weeklyNode')).toBe(true)
})
