/*
 * Runs a simulated player against a movable world clock and checks what the activity calendar
 * makes visible. The first test walks through chosen days and compares entry buttons and badge
 * counts, with one reward claimed on the way; the second crosses midnight with a shifted server
 * time and then opens the wheel.
 */
import { expect, test } from 'vitest'
import { addDays, DAY, midnight } from '@/core/dates'
import { newPlayer } from '../../testing/player'
import { CS_ActivityGetReward } from './messages'

const buttons = {
  sevenDayBtn: 2000,
  LotteryActivityPoint: 1000,
  wheelActivityBtn: 5000,
  rankBtn: 20,
  skinShopActivityBtn: 11,
  halloweenBtn: 3500,
  bossActivityBtn: 4400,
}

test('entries and badges follow the calendar when the days pass', async () => {
  const player = await newPlayer({ as: 'veteran' })
  const { app, world } = player
  const goTo = async (day: number) => {
    // Days count from the start, not from the last call: after day 1, goTo(7) lands on day 7. The
    // start is assigned further down, but before the first call.
    world.clock.time = start + day * DAY
    await player.seconds(4)
    return Object.keys(buttons).filter(name => player.shown(name))
  }
  const start = world.clock.time
  const badge = (path: string) => app.reddot.getAllValue(path)

  expect(await goTo(0)).toEqual(['bossActivityBtn'])
  expect(await goTo(1)).toEqual(['rankBtn', 'bossActivityBtn'])
  expect(player.text('rankBtn/cd')).toMatch(/^5d 1/)

  expect(badge('HeroChallenge/LoginReward')).toBe(2)
  const [row] = app.datamodel.Get('Activity').getActivityList(4404)
  await player.ask(new CS_ActivityGetReward(row.cid))
  expect(badge('HeroChallenge/LoginReward')).toBe(1)
  // The claimed row stays in the list with its new state and is now sorted to the end.
  expect(app.datamodel.Get('Activity').getActivityList(4404).at(-1)).toMatchObject({ cid: row.cid, rwd: 1 })

  expect(await goTo(7)).toEqual(['LotteryActivityPoint', 'skinShopActivityBtn'])
  expect(badge('HeroChallenge/LoginReward')).toBe(0)
  expect(await goTo(15)).toEqual(['rankBtn', 'halloweenBtn'])
  expect(await goTo(21)).toEqual(['wheelActivityBtn', 'skinShopActivityBtn'])
  expect(badge('LuckWheelRoot/SignIn')).toBe(1)
})

test('who sees the wheel arrive at midnight can turn it, also with a clock that is late', async () => {
  const player = await newPlayer()
  const { app, world } = player
  world.clock.time = addDays(midnight(world.clock.time), 21) - 2000
  // The clock stood 2000 ms before midnight, so about 100 ms of the old day are left here.
  await player.seconds(1.9)
  // The last answer about the time was slow.
  app.serverData.incrementTime += 500
  await player.seconds(3)
  expect(app.reddot.getAllValue('LuckWheelRoot/SignIn')).toBe(1)
  await player.open('LuckWheel')
  expect(player.shown('drawTenbtn')).toBe(true)
})
