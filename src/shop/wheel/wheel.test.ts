/*
 * Plays the wheel's event through the real screens against a test server, from darts to milestone
 * and from daily tasks to new darts. Clock and role are set on the server, then the taps go
 * through the client.
 */
import { expect, test } from 'vitest'
import { CS_WheelGetTimeReward } from '@/activity/messages'
import { DAY } from '@/core/dates'
import { Deed } from '@/player/task/deed'
import { Code } from '../../../server/game/refusal'
import { newPlayer } from '../../../testing/player'

test('ten darts turn the wheel, show what they won and reach the first milestone, which pays once', async () => {
  const player = await newPlayer()
  const { role } = player
  // The wheel has to be open by then, or LuckWheel closes itself at once.
  player.world.clock.time += 22 * DAY
  await player.seconds(5)
  role.info.wheel_times = 10
  role.info.tre = 500
  role.tell()
  await player.open('LuckWheel')
  const { LocalizationLable } = player.client
  const notes = player.find('wheel').getComponentsInChildren(LocalizationLable)
  // Gold can be won by those who have some; only clothes can't.
  expect(notes.filter(({ params }) => params.langId === 'Public.Owned')).toEqual([])
  await player.tap('drawTenbtn')
  // The ten are still turning, so this tap must do nothing.
  await player.tap('drawOncebtn')
  await player.seconds(1)
  // The darts are gone at once, though the wheel turns for seconds yet.
  expect(role.info.wheel_times).toBe(0)
  await player.until('the prizes', () => player.shown('closeTips'))
  player.app.ui.Close('RewardBox')
  await player.seconds(0.5)
  // The row is brought up to date at the reveal, so this also proves that the spin came to its
  // end.
  expect(player.text('drawTimeLoc')).toBe('Spins 10/50')
  const tickets = role.bag.count(2001000)
  await player.tap('canReward')
  await player.until('the milestone', () => player.shown('closeTips'))
  expect(role.bag.count(2001000)).toBe(tickets + 10)
  // Ten spins reach the first goal and no other, so nothing is left to claim.
  expect(await player.ask(new CS_WheelGetTimeReward())).toBe(Code.NotClaimable)
})

test('whoever does all tasks of a day earns its darts; days to come are locked', async () => {
  const player = await newPlayer()
  const { role } = player
  player.world.clock.time += 22 * DAY
  await player.seconds(5)
  role.did(Deed.SpinWheel, 5)
  role.did(Deed.Recruit, 5)
  role.did(Deed.ClearStages, 20)
  await player.open('LuckWheel')
  await player.tap('page5')
  // A tap on a locked day must not change the list; the progress read next is still that of the
  // open day.
  await player.tap('day7/lock')
  await player.seconds(0.5)
  expect(player.text('conditionProg')).toBe('0/4')
  for (let task = 0; task < 4; task++) {
    await player.tap('activityList/claim')
    await player.until('its reward', () => player.shown('closeTips'))
    player.app.ui.Close('RewardBox')
    await player.seconds(0.5)
  }
  // Read after the four tasks are paid, so that the two darts can only come from the reward for
  // the whole day.
  const { wheel_times } = role.info
  await player.tap('conditionItem')
  await player.until('the darts', () => player.shown('closeTips'))
  expect(role.info.wheel_times).toBe(wheel_times + 2)
})
