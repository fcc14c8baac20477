/*
 * Tests the shops through the messages of a client: stock, prices, restocking, event offers and
 * clothes that can be had only once. The tests set a role's money and goods directly, then compare
 * the codes of the replies with what is left. A fixed `random` and a clock moved by hand decide
 * which goods and prices appear.
 */
import { expect, test } from 'vitest'
import { CS_LimitTimeBuy, CS_WheelDraw, type SC_WheelDraw } from '@/activity/messages'
import * as goods from '@/config/goods'
import { tables } from '@/core/app'
import { DAY } from '@/core/dates'
import { CS_SHOP_BUY, CS_SHOP_INFO, CS_SHOP_REFRESH, type SC_SHOP_INFO, SHOP_TYPE } from '@/shop/messages'
import { TestClient, testServer } from '../../testing/server'
import { Code } from '../game/refusal'

const { ST_BLACK, ST_COMMON, ST_GUILD, ST_SKIN } = SHOP_TYPE

test('a shop sells what is on its shelves, at its price, until new goods come', () => {
  const { server, clock } = testServer()
  const player = new TestClient(server)
  player.login('ann')
  const { info, bag } = server.role(player.pid)!
  const look = (shop: SHOP_TYPE) => player.ask<SC_SHOP_INFO>(new CS_SHOP_INFO(shop))
  const buy = (shop: SHOP_TYPE, id: number, times: number) =>
    player.ask<SC_SHOP_INFO>(new CS_SHOP_BUY(shop, id, times))

  info.tre = 1000
  const tickets = bag.count(goods.recruitTicket)
  // Three tickets take `tre` from 1000 to 700, so one costs 100. The stock of 9999 is the same
  // after buying.
  expect(buy(ST_COMMON, 1300400, 3)).toMatchObject({ code: 0, num: 9999 })
  expect([info.tre, bag.count(goods.recruitTicket)]).toEqual([700, tickets + 3])
  // Eight would cost 800, and 700 are left.
  expect(buy(ST_COMMON, 1300400, 8).code).toBe(Code.NoGold)
  for (const count of [0, -5, 1.5]) expect(buy(ST_COMMON, 1300400, count).code).toBe(Code.BadCount)

  const { nrt } = look(ST_BLACK)
  // Two are in stock. Asking for more than are left is another refusal than asking when none are
  // left.
  expect(buy(ST_BLACK, 1300100, 3).code).toBe(Code.TooMany)
  expect(buy(ST_BLACK, 1300100, 2).num).toBe(0)
  expect(buy(ST_BLACK, 1300100, 1).code).toBe(Code.SoldOut)
  const restock = () => player.ask<SC_SHOP_INFO>(new CS_SHOP_REFRESH(ST_BLACK))
  const before = info.tre
  // The elements are evaluated from left to right, so these are three requests in a row, of which
  // the third is refused.
  expect([restock().times, restock().times, restock().code]).toEqual([1, 2, Code.NoMoreRestocking])
  // Two restockings cost 100 together, and the refused one nothing.
  expect(info.tre).toBe(before - 100)
  expect(buy(ST_BLACK, 1300200, 1).code).toBe(Code.NotOnShelf)
  // Restocking brought the stock back to 2, so one is left after this purchase.
  expect(buy(ST_BLACK, 1300100, 1).num).toBe(1)

  info.chocolate = 5000
  expect(buy(ST_SKIN, 1300300, 1).num).toBe(0)
  expect(buy(ST_SKIN, 1300300, 1).code).toBe(Code.SoldOut)
  // These clothes come into the bag without the shop. Its offer of them is sold out all the same,
  // though nobody bought it.
  bag.add(1690007, 1)
  expect(buy(ST_SKIN, 1300301, 1).code).toBe(Code.SoldOut)
  clock.time += DAY
  clock.move(1000)
  // The new day sets back the count of restockings and fills the shelf to 2 again, though one had
  // been bought.
  expect(look(ST_BLACK)).toMatchObject({
    times: 0,
    gd: expect.arrayContaining([{ gcid: 1300100, id: 1300100, num: 2 }]),
  })
  expect(look(ST_BLACK).nrt).toBeGreaterThan(nrt)

  expect(look(ST_GUILD).code).toBe(Code.ShopClosed)
})

test('nobody pays a price that he did not see', () => {
  // The server asks this variable anew at each roll, so changing it later changes the goods of the
  // next day.
  let chance = 0
  const { server, clock } = testServer({ random: () => chance })
  const player = new TestClient(server)
  player.login('ann')
  const { info } = server.role(player.pid)!
  info.tre = 1000
  const look = () =>
    player.ask<SC_SHOP_INFO>(new CS_SHOP_INFO(ST_BLACK)).gd!.find(({ gcid }) => gcid === 1300100)!
  const buy = (id: number) => player.ask(new CS_SHOP_BUY(ST_BLACK, id, 1)).code

  const cheap = look()
  // The discounted item costs 40: 1000 becomes 960.
  expect([cheap.reb, buy(cheap.id), info.tre]).toEqual([50, 0, 960])
  chance = 0.9
  clock.time += DAY
  // The offer of yesterday has an `id` that is no longer on the shelf. Buying by it is refused and
  // takes nothing, instead of charging the price of today.
  expect([buy(cheap.id), info.tre]).toEqual([Code.NotOnShelf, 960])
  // The same goods now cost 80, and only the `id` just looked up buys them.
  expect([buy(look().id), info.tre]).toEqual([0, 880])
})

test('the shop of an event sells no more than it says', () => {
  const player = new TestClient(testServer().server)
  player.login('ann')
  player.server.role(player.pid)!.bag.add(goods.heroCoin, 5000)
  const isChocolate = ({ rewardId }: { rewardId: number }) => rewardId === goods.chocolate
  const { id, buyTime } = tables.limit_time_cfg.getDataList().find(isChocolate)!
  const buy = (times: number) => player.ask(new CS_LimitTimeBuy(id, times)).code
  // After all but one are bought, two are too many, one still goes, and then the offer is sold
  // out.
  expect([buy(buyTime - 1), buy(2), buy(1), buy(1)]).toEqual([0, Code.TooMany, 0, Code.SoldOut])
})

test('nobody buys or wins clothes that he has', () => {
  const { server, clock } = testServer({ random: () => 0 })
  const player = new TestClient(server)
  player.login('ann')
  const { info, bag } = server.role(player.pid)!
  // Both are put into the bag beforehand: the first is then asked for in the event shop, the
  // second matters for the wheel.
  const [general, mecha] = [1690006, 1690008]
  for (const [item, num] of [
    [general, 1],
    [mecha, 1],
    [goods.heroCoin, 5000],
  ])
    bag.add(item, num)
  const offer = tables.limit_time_cfg.getDataList().find(({ rewardId }) => rewardId === general)!
  expect(player.ask(new CS_LimitTimeBuy(offer.id, 1)).code).toBe(Code.SoldOut)

  clock.time += 21 * DAY
  clock.move(1000)
  info.wheel_times = 1
  // The lowest chance hits the first place that is left in the inner ring, where the clothes are.
  expect(player.ask<SC_WheelDraw>(new CS_WheelDraw(1)).data).toEqual([{ idx: 0, i: 1 }])
})
