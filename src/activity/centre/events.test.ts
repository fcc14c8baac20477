/*
 * Plays the event screens from end to end: a test gets a player, moves the time, opens a view and
 * taps nodes by name, then checks texts, visible nodes and the data model. Time passes in two
 * ways: setAge or a shift of the world's clock jumps over days, while player.seconds lets screens
 * and answers catch up, so a step that waits for either needs it first.
 */
import { expect, test } from 'vitest'
import { DAY } from '@/core/dates'
import { newPlayer, type Player } from '../../../testing/player'

/** On a day so long after server and role began. */
async function onDay(day: number, as: string) {
  const player = await newPlayer({ as })
  await player.command('setAge', day)
  await player.seconds(2)
  return player
}

const bag = ({ app }: Player, item: number) => app.datamodel.Get('Bag').GetGoodsNum(item)
const badge = ({ app }: Player, path: string) => app.reddot.getAllValue(path)

/**
 * Closes the box through the app instead of a tap; the waits leave it time to arrive before and to
 * go afterwards.
 */
async function closeReward(player: Player) {
  await player.seconds(2)
  player.app.ui.Close('RewardBox')
  await player.seconds(0.5)
}

test('the parade begins where something waits, and a free pack is taken once', async () => {
  const player = await onDay(1, 'veteran')
  // The count from before is kept, as the role may own some already; only the gain of one is
  // checked.
  const tickets = bag(player, 2001000)
  expect(badge(player, 'Activity/3')).toBe(1)
  await player.open('Activity', 'Box', 3)
  await player.seconds(1)
  expect(player.text('parade/title')).toBe('Megaphone Market')
  await player.tap('claim')
  await closeReward(player)
  expect([bag(player, 2001000) - tickets, badge(player, 'Activity/3')]).toEqual([1, 0])
  expect(player.shown('claim')).toBe(false)
})

test('whoever took the ticket of the day may go home until tomorrow, or until the event comes back', async () => {
  const player = await newPlayer({ as: 'veteran' })
  // The shifts add up, as one player goes through both rounds: the second stands 13 days after the
  // start. The truck is hidden in both, and only the farewell differs.
  for (const [days, farewell] of [
    [7, 'Come back tomorrow'],
    [6, 'See you next parade!'],
  ] as const) {
    player.world.clock.time += days * DAY
    await player.seconds(3)
    await player.open('LotteryActivity', 'Box', 1002)
    await player.seconds(1)
    expect(player.shown('leftovers')).toBe(false)
    await player.tap('claim')
    await closeReward(player)
    expect([player.text('leftovers/farewell'), player.shown('truck')]).toEqual([farewell, false])
  }
})

test('a way to the market of last week says that its time is up', async () => {
  const player = await newPlayer({ as: 'veteran' })
  player.world.clock.time += 7 * DAY
  await player.seconds(3)
  await player.open('Activity', 'Box', 3)
  expect(player.text('TipsUI')).toBe('<b>Time is up! Megaphone Market</b>')
})

test('a tap on a contest in its last second tells that it is closed', async () => {
  const player = await onDay(1, 'veteran')
  const { app, client, world } = player
  await player.open('ActivityRankView')
  app.ui.Close('Box')
  // No player.seconds stands between this jump and the opening, so the view opens right at the
  // changed time.
  world.clock.time += 6 * DAY
  app.ui.Open('Box', client.UIID.ActivityRankView, false)
  await player.seconds(1)
  expect(player.text('TipsUI')).toBe('<b>Closed</b>')
})

test('on a slow line the ranks of one contest never stand under the name of the other', async () => {
  const player = await onDay(1, 'veteran')
  await player.open('ActivityRankView')
  // Answers wait from here until answer() is called. In between the ranks must be hidden, as those
  // of the first contest would stand under the second float.
  const answer = player.holdAnswers()
  await player.tap('float2')
  await player.seconds(0.5)
  expect(player.shown('ranks')).toBe(false)
  await answer()
  expect(player.shown('ranks')).toBe(true)
})

test('a task of the street leads out of the event', async () => {
  const player = await onDay(8, 'veteran')
  await player.open('Activity', 'Box', 7)
  await player.seconds(1)
  await player.drag('activityList', 0, 400)
  await player.seconds(1)
  await player.tap('go')
  await player.seconds(0.5)
  expect(player.shown('activityList')).toBe(false)
})

test('whoever looks at the gold for sale comes back to the event', async () => {
  const player = await onDay(2, 'ann')
  await player.open('SevenDaySignin')
  await player.tap('tab3')
  await player.tap('go')
  await player.until('the gold for sale', () => player.shown('goVip'))
  await player.tap('close')
  await player.until('the event', () => player.shown('tab3'))
})

test('the first week: login prizes, and a pack that the player fills', async () => {
  const player = await onDay(2, 'ann')
  await player.open('SevenDaySignin')
  await player.seconds(1)
  const { playerData } = player.app.datamodel.Get('Player')
  const tips: string[] = []
  player.app.gameEvent.on('Tips', (tip: string) => tips.push(tip))
  await player.tap('signin')
  await player.tap('signin')
  await closeReward(player)
  expect(playerData.loginprize).toEqual([1, 2, 3])

  await player.tap('tab2')
  await player.tap('shelf5')
  // The whole list is compared, so this also shows that the two taps on signin raised no tip.
  expect(tips).toEqual(["Day 5 hasn't come yet. Sleep on it!"])

  await player.tap('tab5')
  await player.seconds(1)
  await player.tap('claim')
  await player.until('the box', () => player.shown('confirm'))
  // Read anew at each call, with a guard, as there may be no entry for this pack before choices
  // are stored.
  const chosen = () => player.app.datamodel.Get('Activity').optionalGift.get(9320330)?.data.length
  // Three taps on choices fill three slots, because the box moves on to the next slot after each.
  for (const index of [1, 0, 2]) {
    await player.tapRow('choices', index)
    await player.seconds(0.3)
  }
  await player.tap('confirm')
  await player.seconds(1)
  expect(chosen()).toBe(3)
  const cans = bag(player, 2001001)
  await player.tap('claim')
  await closeReward(player)
  expect(bag(player, 2001001)).toBe(cans + 30)
  expect(player.shown('claim')).toBe(false)
})

test('lottery tickets draw numbers', async () => {
  const player = await onDay(8, 'veteran')
  await player.open('LotteryActivity', 'Box', 1000)
  await player.seconds(1)
  const { playerData } = player.app.datamodel.Get('Player')
  await player.tap('useTickets')
  await player.tap('addTen')
  await player.tap('use')
  await player.seconds(1)
  expect([player.shown('question'), player.shown('itemList')]).toEqual([false, true])
  expect(playerData.lottery_ticket).toBe(39)
  const held = player.app.datamodel.Get('Activity').lotteryInfo!.data
  // Adds up the counts instead of the entries, since one entry can stand for several draws of its
  // number.
  expect(held.reduce((sum, { count }) => sum + count, 0)).toBe(11)
})
