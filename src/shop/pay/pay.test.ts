/*
 * Follows purchases for money from the tap to the reward, across broken lines, new days and hasty
 * taps. The tests drive the real views through a test client, move the clock by hand, and compare
 * what is on the screen with what the role holds. In some places the server acts directly, so that
 * the client has to find out by itself.
 */
import { expect, test, vi } from 'vitest'
import { DAY } from '@/core/dates'
import { NetNodeState } from '@/net/netNode'
import { enhancedFirstCharge } from '@/player/rules'
import { WELFATE_TYPE } from '@/welfare/rules'
import { advance } from '../../../server/player/mainLine'
import { purchase } from '../../../server/shop/pay/purchases'
import { middle } from '../../../testing/look'
import { newPlayer, type Player } from '../../../testing/player'
import { CHARGE_GOODS_TYPE } from './messages'

const role = (player: Player) => player.app.datamodel.Get('Player').playerData

/** The reward box comes, perhaps with a new partner, and goes. */
async function takeReward(player: Player) {
  const { ui } = player.app
  await player.until('a reward', () => ui.IsOpen('RewardBox', player.client.UIID.REWARD_BOX))
  // A new partner's box may follow the reward, so both groups are closed after the wait. One left
  // open would catch the next tap.
  await player.seconds(2)
  for (const group of ['NewPartnerBox', 'RewardBox'] as const) ui.Close(group)
  // He looks at the next offer before he buys it.
  await player.seconds(0.6)
}

test('gold is bought with a tap; the bonus follows the purchases', async () => {
  const player = await newPlayer()
  await player.open('ChargeMoneyView')
  await player.seconds(1)
  // A label that is hidden gives false instead of its text, so one comparison covers both
  // visibility and wording.
  const seen = () =>
    ['give', 'level', 'bar/Label', 'next'].map(name => player.shown(name) && player.text(name))
  expect(seen()).toEqual(['Bonus +6480', 'VIP 0', '0/60', 'Buy 60 more Gold for VIP 1'])
  const buy = async () => {
    await player.tap('Row')
    await player.seconds(0.5)
    return seen()
  }
  expect(await buy()).toEqual(['Bonus +1296', 'VIP 7', '480/3000', 'Buy 2520 more Gold for VIP 8'])
  await buy()
  await buy()
  // Three purchases bring 3 * 6480 = 19440, and the bonuses add 6480 and 1296, which makes 27216.
  // The third purchase has no bonus.
  expect(role(player).tre).toBe(3 * 6480 + 6480 + 1296)
  expect(player.text('give')).toBe('Bonus +3280')
})

test('a payment counts once, also when the line breaks before it is confirmed', async () => {
  const player = await newPlayer()
  const { world, line } = player
  const breakLine = async () => {
    // A few frames let the request leave before the line is cut. The wait afterwards lasts until
    // the client is connected again.
    await player.frames(3)
    player.line.close()
    await player.until('the line', () => player.app.net.node.state === NetNodeState.Working)
    await player.seconds(1)
  }
  await player.open('ChargeMoneyView')
  await player.seconds(1)
  // The answers are held, so the line breaks before the client hears that its payment went
  // through.
  player.holdAnswers()
  await player.tap('Row')
  await breakLine()
  // A different line object proves that there was a new connection. The bonus of 1296 is the one
  // after exactly one purchase: 6480 would mean none was counted, and two would have used up this
  // one as well.
  expect([player.line !== line, player.text('give')]).toEqual([true, 'Bonus +1296'])

  // The platform took the money, so nobody asks again for what was said.
  await player.open('FirstCharge')
  const { id, rechargeCid } = enhancedFirstCharge()!
  player.holdAnswers()
  // The purchase happens on the server while its answers are held, so the client has to learn of
  // it after reconnecting: buy is gone and the first day can be claimed.
  world.server.turn(() => purchase(player.role, rechargeCid, CHARGE_GOODS_TYPE.CGT_FIRST_RECHARGE_2, id))
  await breakLine()
  expect([player.shown('buy'), player.text('claim')]).toEqual([false, 'Claim'])
})

test('a parcel is paid once and unwrapped on three days', async () => {
  const player = await newPlayer()
  const { clock } = player.world
  await player.open('FirstCharge')
  await player.seconds(1)
  expect([player.text('buy'), player.shown('claim')]).toEqual(['$0.99', false])
  // One minute before midnight, so that adding 60 seconds later on is enough to begin the next
  // day.
  clock.time = new Date(clock.time).setHours(23, 59, 0)
  await player.tap('buy')
  await player.seconds(1.5)
  expect([player.shown('buy'), player.text('claim')]).toEqual([false, 'Claim'])
  await player.tap('claim')
  await takeReward(player)
  // The second tap on the same day must bring a tip and no second reward.
  await player.tap('claim')
  expect([player.text('claim'), player.text('TipsUI')]).toEqual([
    'Claimed',
    '<b>Nothing to unwrap here right now</b>',
  ])
  await player.tap('day2')
  expect(['claim', 'later'].map(name => player.shown(name))).toEqual([false, true])

  // The view is closed on purpose: the red dot of day 2 has to appear without it being open to ask
  // for it.
  player.app.ui.Close('Box')
  const calls = () => player.app.reddot.getValue('FirstChargeRoot/Day/2')
  expect(calls()).toBe(0)
  clock.time += 60_000
  // The last answer about the time was slow.
  player.app.serverData.incrementTime += 60_000
  // A new day begins with all screens closed.
  await player.seconds(4)
  expect(calls()).toBe(1)
  await player.open('FirstCharge')
  await player.seconds(1)
  // Nobody tapped the second day here. The view brings forward the day that can be claimed when it
  // opens.
  expect(player.text('claim')).toBe('Claim')
  await player.tap('claim')
  await takeReward(player)
  clock.time += DAY
  await player.seconds(4)
  await player.open('FirstCharge')
  await player.tap('day3')
  await player.tap('claim')
  await takeReward(player)
  // After the third share the parcel's tab disappears, and the view moves to the packs, which have
  // no days.
  expect(['parcel', 'packs', 'days'].map(name => player.shown(name))).toEqual([false, true, false])
})

test('packs follow each other; after the last one the offer is gone', async () => {
  const player = await newPlayer()
  await player.open('FirstCharge')
  await player.seconds(1)
  await player.tap('packs')
  const prices = []
  for (let pack = 1; pack <= 6; pack++) {
    // The price is read before each purchase, so the list shows that every pack made room for the
    // next. takeReward leaves time for that change.
    prices.push(player.text('buy'))
    await player.tap('buy')
    await takeReward(player)
  }
  expect(prices).toEqual(['$1.99', '$4.99', '$9.99', '$19.99', '$49.99', '$99.99'])
  // The parcel was never bought, so it is still offered and keeps the view open after the sixth
  // pack.
  expect(['parcel', 'packs'].map(name => player.shown(name))).toEqual([true, false])
  expect(role(player).first_recharge).toEqual([1, 2, 3, 4, 5, 6])
})

// Each case opens its screen and returns the path of the button to tap. paid is the number of
// payments allowed over all the taps: none for the free pack, one for the other.
test.each([
  {
    offer: 'a free pack of the day',
    paid: 0,
    async open(player: Player) {
      await player.open('WelfareView', 'Box', WELFATE_TYPE.WT_DAILYDEAL)
      // Gives the first row a name of its own, so that the path below finds the button of exactly
      // this pack.
      player.find('packs').getComponent(player.client.List)!.getItemByListId(0)!.name = 'first'
      return 'first/buy'
    },
  },
  {
    offer: 'a pack for a stage',
    paid: 1,
    async open(player: Player) {
      // The stage is reached on the server, and the second that follows lets the gift arrive
      // before its window is opened.
      player.world.server.turn(() => advance(player.role, 220))
      await player.seconds(1)
      await player.open('PushGift', 'Box', player.app.datamodel.Get('Activity').getTypePushGifts(1)[0])
      return 'buy'
    },
  },
])('whoever taps away what was in $offer pays for no other', async ({ open, paid }) => {
  const player = await newPlayer()
  const { app, client } = player
  // The point is fixed before the first tap. Later taps hit the same spot whatever has opened or
  // closed there, as those of an impatient player would.
  const point = middle(player.find(await open(player)))
  await player.seconds(0.6)
  const ask = vi.spyOn(app.net, 'ask')
  // The first tap takes the offer, the others fall on the reward and on what lies beneath it.
  for (let tap = 1; tap <= 4; tap++) {
    client.touchStart(0, point)
    await player.frames(4)
    client.touchEnd(0, point)
    await player.frames(22)
  }
  // Requests that carry a gm field are counted as payments. The closed reward box shows that the
  // taps really did get past it.
  const payments = ask.mock.calls.filter(([request]) => 'gm' in request)
  expect([payments.length, app.ui.hasGroupOpen('RewardBox')]).toEqual([paid, false])
})
