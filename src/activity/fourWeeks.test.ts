/*
 * Plays one new player through 28 days by setting the world's clock forward. On each day it
 * gathers requests for whatever can be claimed, sends them one after another and gathers again,
 * because one claim can open the way to the next. When nothing is left, the red dots under the
 * listed roots have to be out too, with one exception. The message id of each request is kept, so
 * that the totals can be checked at the end.
 */
import { expect, test } from 'vitest'
import { DAY } from '@/core/dates'
import { CS_LoginSignin, MsgId_LoginSignin } from '@/player/messages'
import {
  CS_GET_PRIVILEGE_CARD_REWARD,
  CS_GIFT_PURCHASE_FREE,
  CS_PURCHASE_PRIVILEGE_CARD,
  CS_REWARD_WARORDER,
  CS_SIGNIN,
  MsgId_SignIn,
  msgID_PurchasePrivilegeCard,
} from '@/welfare/messages'
import { newPlayer, type Player } from '../../testing/player'
import { CS_ActivityGetReward } from './messages'

/** Everything that calls the player and can be claimed at once, as the screens would claim it. */
function calling({ app }: Player) {
  const { tables, reddot } = app
  const activity = app.datamodel.Get('Activity')
  const welfare = app.datamodel.Get('WelFare')
  const rows = activity.activityInfo!.act.filter(row => {
    const prize = tables.operating_activities_prize.get(row.cid)!
    return activity.getReddotValue(row, prize)
  })
  // A pack without an activity row counts only as type 1; any other needs its own activity to be
  // the current one of an open group. One with `times` 2 that was taken once still passes, as 1 <
  // 2, and drops out after the second.
  const packs = tables.activity_buy.getDataList().filter(({ id, type, rechargeCid, orderID, times }) => {
    const group = tables.operating_activities.find(orderID)?.group
    const isOpen =
      group === undefined
        ? type === 1
        : activity.getGroupByOaid(group) === orderID && activity.hasActivityOpenTime(group)
    return !rechargeCid && type !== 3 && isOpen && welfare.GetDailyGiftData(id).num < times
  })
  return [
    ...rows.map(({ cid }) => new CS_ActivityGetReward(cid)),
    ...packs.map(({ id }) => new CS_GIFT_PURCHASE_FREE(id)),
    ...[1, 2, 3, 4, 5, 6]
      .filter(pass => welfare.CanWarOrderReward(pass))
      .map(pass => new CS_REWARD_WARORDER(pass)),
    ...(reddot.getValue('WelFare/Sign') ? [new CS_SIGNIN()] : []),
    ...(reddot.getValue('SevenDayRoot/3400') ? [new CS_LoginSignin()] : []),
    ...(reddot.getValue('WelFare/PrivilegeCard/DayCard') ? [new CS_PURCHASE_PRIVILEGE_CARD(4)] : []),
    ...[1, 2, 3]
      .filter(card => welfare.IsPrivilegeCardCanReward(card))
      .map(card => new CS_GET_PRIVILEGE_CARD_REWARD(card)),
  ]
}

const ROOTS = [
  'Activity',
  'LotteryActivity',
  'SevenDayRoot',
  'SevenDayMissionRoot',
  'LuckWheelRoot/SignIn',
  'LuckWheelRoot/Task',
  'WelFare/Sign',
  'WelFare/PrivilegeCard',
  'WelFare/RestrictedMall',
]

test('four weeks: each day all that calls is claimed once, and then nothing calls any more', async () => {
  const player = await newPlayer()
  const { app, world } = player
  const start = world.clock.time
  const claims: number[] = []
  for (let day = 0; day < 28; day++) {
    // Counted from the start and not added to the clock, so that waiting within a day cannot shift
    // the days after it.
    world.clock.time = start + day * DAY
    await player.seconds(3)
    // Ends only on an empty wave: a claim that is answered but stays claimable would keep this
    // going until the test times out.
    for (let wave = calling(player); wave.length; wave = calling(player)) {
      for (const request of wave) {
        const reply = await player.ask(request as CS_ActivityGetReward)
        // Day and request stand on both sides only so that a failure names them.
        expect([day, request, typeof reply]).toEqual([day, request, 'object'])
        claims.push(request.mi)
      }
      await player.seconds(0.2)
      app.ui.Close('RewardBox')
    }
    // The small pack that the player fills himself waits for his choice.
    const left = ROOTS.filter(
      path => app.reddot.getAllValue(path) > (path === 'SevenDayRoot' && day < 10 ? 1 : 0),
    )
    // A root that still calls is named in the failure: `[3, 'Activity']` against `[3]`.
    expect([day, ...left]).toEqual([day])
  }
  const count = (id: number) => claims.filter(mi => mi === id).length
  expect([MsgId_SignIn, MsgId_LoginSignin, msgID_PurchasePrivilegeCard].map(count)).toEqual([28, 7, 28])
})
