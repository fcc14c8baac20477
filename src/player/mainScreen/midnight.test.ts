/*
 * Runs the client across the moment when the arena closes or a new day begins, and looks at what
 * is open then. Each test starts seconds before that moment, on a clock of its own, and moves on
 * through `until`, which goes in coarse steps. The last stretch is left to finer frames.
 */
import { expect, test } from 'vitest'
import { CS_GetADReward } from '@/shop/ad/messages'
import { TestClock } from '../../../testing/clock'
import { newPlayer, type Player } from '../../../testing/player'
import { testServer } from '../../../testing/server'

const STAGE = 6100060
const BATTERY_CLIP = 7

async function atTime(time: string) {
  // A time without a zone is read as local time, which fits the `getHours` used below.
  const world = testServer({}, new TestClock(Date.parse(`2026-03-02T${time}`)))
  // The first player only brings the stage into this world; the test gets one who joins
  // afterwards.
  await (await newPlayer({ world })).command('dup', STAGE)
  return newPlayer({ world })
}

/** Time passes in steps in which the line lives on. */
async function until(player: Player, time: string) {
  player.frameTime = 1000
  // May overshoot by up to one step of a second, hence targets such as 23:59:59 when midnight
  // itself matters.
  while (player.world.clock.time < Date.parse(`2026-03-02T${time}`)) await player.frames()
  player.frameTime = 50
}

test('the arena stops calling when it closes', async () => {
  const player = await atTime('22:59:30')
  const calls = () => player.app.reddot.getValue('ExploreListRoot/ArenaLocal')
  await player.open('ArenaLocalView')
  await player.until('the badge of the arena', calls)
  const rivals = () => player.shown('rival1/reddot')
  expect(rivals()).toBe(true)
  await until(player, '23:00:05')
  expect([calls(), rivals()]).toEqual([0, false])
})

test('a battery box that stays open counts the clips of the new day', async () => {
  const player = await atTime('23:59:40')
  await player.open('BATTERY_BOX', 'Battery')
  // Uses up the one clip of the day, so the count must fall from 1 to 0 while the box stays open.
  await player.ask(new CS_GetADReward(BATTERY_CLIP))
  expect(player.text('ADButton')).toContain('1 of 1')
  await until(player, '23:59:59')
  await player.until("the new day's count", () => player.text('ADButton').includes('0 of 1'))
})

test('an offer waits until the new day has closed what was open', async () => {
  const player = await atTime('23:59:40')
  const { app, client } = player
  await until(player, '23:59:59')
  await player.until('midnight', () => new Date(player.world.clock.time).getHours() === 0)
  const opened: string[] = []
  app.ui.on('on_open', (_: string, screen: string) => opened.push(screen))
  await player.until('an offer', () => opened.length)
  // Time for a second window to show up; the length of 1 below proves that none did.
  await player.seconds(3)
  // A defeat may bring the first top-up.
  const offers = [client.UIID.PushGift, client.UIID.FirstCharge]
  expect([opened.length, offers.some(offer => app.ui.IsOpen('Box', offer))]).toEqual([1, true])
})

test('a newcomer reads the story to its end, also over midnight', async () => {
  const world = testServer({}, new TestClock(Date.parse('2026-03-02T23:59:50')))
  const player = await newPlayer({ world, isGuided: true })
  await until(player, '23:59:59')
  await player.seconds(5)
  expect(player.app.ui.IsOpen('Box', player.client.UIID.StoryView)).toBe(true)
})
