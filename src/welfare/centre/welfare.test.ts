/*
 * Plays the welfare centre as a player would: keys and buttons are tapped, time runs on, and then
 * the screen, the data model and the red dots are compared. Each test creates a player of its own,
 * so nothing carries over between them. The first one is a single long day whose steps build on
 * each other; its purchases, for instance, are what the top-up channel pays for near the end. The
 * others set up days, payments or an expired pass directly and mostly ask the data model.
 */
import { expect, test, vi } from 'vitest'
import { DAY } from '@/core/dates'
import { CHARGE_GOODS_TYPE } from '@/shop/pay/messages'
import { newPlayer, type Player } from '../../../testing/player'
import { CS_SIGNIN } from '../messages'
import { WAR_ORDER_TYPE, WELFATE_TYPE } from '../rules'

const { WOT_ARENA, WOT_SEVENDAY, WOT_DUP, WOT_TOWER, WOT_BOSS } = WAR_ORDER_TYPE

/**
 * Chooses a channel and presses a button there, in a list on the first row; rewards that come are looked at and closed.
 */
async function press(player: Player, channel: string, button: string, list?: string) {
  await player.tap(`${channel}Key`)
  await player.seconds(1)
  // Rows of a list are built alike, so their buttons share one name. Renaming the first row gives
  // the tap a path that fits it alone, such as `first/claim`, and the old name returns before the
  // next press.
  const row = list && player.find(list).getComponent(player.client.List)!.getItemByListId(0)!
  if (row) row.name = 'first'
  await player.tap(row ? `first/${button}` : button)
  if (row) row.name = 'row'
  await player.seconds(1)
  // The answer is whether a reward box stood open a second after the tap. It is closed here so
  // that it doesn't lie over whatever the next step taps.
  const isRewarded = player.app.ui.hasGroupOpen('RewardBox')
  player.app.ui.Close('RewardBox')
  await player.seconds(0.3)
  return isRewarded
}

test('a day before the television: every channel gives what it promises, and once', async () => {
  const player = await newPlayer({ as: 'veteran' })
  await player.open('WelfareView')
  await player.seconds(1)
  const { app } = player
  const welfare = app.datamodel.Get('WelFare')
  const calls = (path: string) => app.reddot.getAllValue(`WelFare/${path}`) > 0

  // The number is copied out before the press, so the comparison below holds even if the model
  // changes its object in place.
  const { SignDays } = welfare.GetSignInData()!
  expect(await press(player, 'signIn', 'signIn')).toBe(true)
  expect(welfare.GetSignInData()!.SignDays).toBe(SignDays + 1)
  expect(await press(player, 'deals', 'buy', 'packs')).toBe(true)
  expect(calls('RestrictedMall')).toBe(false)
  expect(await press(player, 'cards', 'card4/press')).toBe(true)
  expect([calls('PrivilegeCard'), player.text('card4/press')]).toEqual([false, 'Claimed'])
  // A card that was bought pays at once, then tells how long it lasts.
  expect(await press(player, 'cards', 'card3/press')).toBe(true)
  expect(player.text('card3/press')).toBe('Claim')
  expect(await press(player, 'cards', 'card3/press')).toBe(true)
  expect(player.text('card3/press')).toBe('7d')

  const isGrey = () => player.find('claim').getComponent(player.client.Sprite)!.gray
  // The elements are evaluated in order, so the colour is read after the press. A finished task
  // shows its claim button before the fund is bought, but grey, and pressing it brings no reward.
  expect([await press(player, 'fund', 'claim', 'fundList'), isGrey()]).toEqual([false, true])
  await press(player, 'fund', 'purchase')
  const marks = ['purchase', 'fundList/reddot'].map(name => player.shown(name))
  expect([isGrey(), ...marks]).toEqual([false, false, true])
  expect(await press(player, 'fund', 'claim', 'fundList')).toBe(true)

  expect(await press(player, 'vip', 'buy')).toBe(true)
  await player.drag('levels', 0, 400)
  await player.seconds(1)
  const levels = player.find('levels').getComponent(player.client.List)!
  expect(levels.hasDisplayItem(levels.numItems - 1)).toBe(true)
  // The payment came to nothing, so he tries again.
  vi.spyOn(app.net, 'ask').mockReturnValueOnce()
  // The stub swallows a single call; after that the spy falls back to the real `ask`, so the
  // second tap can go through.
  await press(player, 'arena', 'purchase')
  await player.tap('purchase')
  await player.seconds(1)
  expect(welfare.IsWarOrderOwned(WOT_ARENA)).toBe(true)
  expect(welfare.GetPushBattlePassViewType()).toBe(WOT_DUP)
  // An advert that was on its way comes no more.
  app.ui.Open('FloatBox', player.client.UIID.PushBattlePass, false, WOT_ARENA)
  // `onOpen` of the advert finds the pass owned and goes back at once.
  await player.seconds(0.5)
  expect(app.ui.hasGroupOpen('FloatBox')).toBe(false)
  expect(await press(player, 'arena', 'claim')).toBe(true)
  expect([welfare.CanWarOrderReward(WOT_ARENA), calls('WarOrderArena')]).toEqual([false, false])
  // The row of keys follows the one that was chosen.
  await player.tap('bossKey')
  // Scrolling to a key takes 0.2 seconds, so the row is at rest before the next key is tapped.
  await player.seconds(0.5)
  // What was bought counts as a day with a top-up.
  expect(await press(player, 'topUps', 'claim')).toBe(true)
  expect(await press(player, 'topUps', 'claim')).toBe(false)
})

test('a day that was signed uncovers those that wait behind it, also in the next calendar', async () => {
  const player = await newPlayer()
  await player.command('setLoginDay', 2)
  await player.ask(new CS_SIGNIN())
  await player.frames(3)
  // Two days with a login less one signed leave one to sign.
  expect(player.app.reddot.getAllValue('WelFare/Sign')).toBe(1)
  await player.command('setLoginDay', 32)
  await player.command('setSignDay', 29)
  await player.ask(new CS_SIGNIN())
  await player.frames(3)
  // Signing after 29 makes 30, which completes a calendar. Both counts then start from there: 30 −
  // 30 = 0 signed and 32 − 30 = 2 logins.
  expect(player.app.datamodel.Get('WelFare').GetSignInData()!.place).toEqual({ signed: 0, logins: 2 })
})

test('a pass pays the moment it is bought, and again when it has begun anew', async () => {
  const player = await newPlayer()
  const { app, world } = player
  const welfare = app.datamodel.Get('WelFare')
  // Delivers the payment by command instead of through the shop, then tells whether the pass has
  // something to claim.
  const buy = async (pass: WAR_ORDER_TYPE) => {
    const { recharge } = app.tables.zhan_cfg.get(pass)!
    await player.command('setProp', 'depo', recharge, CHARGE_GOODS_TYPE.CGT_WAR_ORDER, pass)
    return welfare.CanWarOrderReward(pass)
  }
  for (const pass of [WOT_ARENA, WOT_SEVENDAY, WOT_DUP, WOT_TOWER, WOT_BOSS])
    expect(await buy(pass)).toBe(true)
  // Thirty days carry the passes beyond their period, and the seconds after that let the change
  // arrive before ownership is read.
  world.clock.time += 30 * DAY
  await player.seconds(5)
  for (const pass of [WOT_ARENA, WOT_BOSS]) {
    expect(welfare.IsWarOrderOwned(pass)).toBe(false)
    expect(await buy(pass)).toBe(true)
  }
})

test('a battle pass that is over has no page', async () => {
  const player = await newPlayer({ as: 'veteran' })
  const { app } = player
  vi.spyOn(app.datamodel.Get('WelFare'), 'IsWarOrderExpired').mockReturnValue(true)
  // The pass counts as expired, so `onOpen` takes the view back before it shows a page.
  app.ui.Open('Box', player.client.UIID.WelfareView, true, WELFATE_TYPE.WT_BOSS_WARORDER)
  await player.seconds(1)
  expect(app.ui.IsOpen('Box', player.client.UIID.WelfareView)).toBe(false)
})
