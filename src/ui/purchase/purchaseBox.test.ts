/*
 * Opens the purchase box against a fake server, taps its buttons and checks the messages that were
 * sent. The hook rebuilds tables, player, bag, shop and screen before each test, so no money or
 * order carries over. The list price is 10, the offer's `reb` of 80 brings it to 8, and the player
 * starts with 100.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { app } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import { MsgId_UpdateRole } from '@/net/loginMessages'
import { BagDataModel } from '@/player/bag/bagDataModel'
import { PlayerDataModel } from '@/player/playerDataModel'
import { MsgID_BuyShopItem, MsgId_ShopInfo, SHOP_TYPE } from '@/shop/messages'
import { ShopDataModel } from '@/shop/shopDataModel'
import purchaseBox from '../../../assets/res/ui/public/prefab/PurchaseBox'
import { FakeServer, sampleRole } from '../../../testing/fakeServer'
import { sampleTables } from '../../../testing/sampleTables'
import { ScreenTest } from '../../../testing/screenTest'
import type { PurchaseBox } from './purchaseBox'

const GOLD = 2000000
const TICKET = 2001000
const name = { key: 'x', text: 'thing' }
const goods = { shop_cid: 5, item_cid: TICKET, item_type: 1, price_type: [10], price_value: [[10]] }

let server: FakeServer
let box: ScreenTest<PurchaseBox>

beforeEach(() => {
  server = new FakeServer(
    sampleTables({
      prop_stencil: [{ id: TICKET, name, intro: name, icon: 'atlas-Icons:x', quality: 3, jump_id: [] }],
      currency: [{ id: GOLD, name, intro: name, icon: 'atlas-Icons:y', type: 10, jump_id: [] }],
      shop_goods: [{ id: 1300400, ...goods }],
    }),
  )
  app.datamodel.Create(PlayerDataModel, 'Player')
  app.datamodel.Get('Player').initPlayerData(sampleRole({ tre: 100 }))
  app.datamodel.Create(BagDataModel, 'Bag')
  app.datamodel.Create(ShopDataModel, 'Shop')
  // `offer` is a const declared further down; this works because the hook runs after the whole
  // module has been evaluated.
  offer({ gcid: 1300400, id: 77, num: 1, reb: 80 })
  box = new ScreenTest<PurchaseBox>(purchaseBox)
})

const offer = (...gd: object[]) => server.tell(MsgId_ShopInfo, { scid: SHOP_TYPE.ST_COMMON, gd })
const bought = () => server.asked(MsgID_BuyShopItem)

test('the player pays the discounted price for as many as there is money for', () => {
  const tips = vi.fn()
  app.gameEvent.on(GameEvent.TIPS, tips)
  // Twenty at 8 cost 160, but 100 pays for 12. The box opens with the 20 that were asked for, and
  // the first tap on the picker cuts the count to 12.
  box.open(1300400, 20)
  box.pass(0.5)
  expect(box.text('price')).toBe('160')
  box.tap('btnPurchase')
  expect([tips.mock.calls.length, bought()]).toEqual([1, []])
  box.tap('addOne')
  expect(box.text('count')).toBe('12')
  // An emptied field counts as 1, so plus ten and minus one gives 10, within the limit of 12.
  box.view.till.purchaseNum.box.string = ''
  box.view.till.purchaseNum.onTyped()
  box.tap('addTen')
  box.tap('decOne')
  box.tap('btnPurchase')
  expect(bought()).toMatchObject([{ scid: 5, id: 77, times: 10 }])
})

test('money that comes meanwhile pays', () => {
  box.open(1300400, 20)
  box.pass(0.5)
  // 200 covers the 160. The click handler holds the balance it was set with, so the change of
  // money has to run `SetPrice` again without a tap on the picker.
  server.tell(MsgId_UpdateRole, { pvo: { tre: 200 } })
  box.tap('btnPurchase')
  expect(bought()).toMatchObject([{ times: 20 }])
})

test.each([
  ['unknown goods', 999],
  ['goods that the shop no longer has', 1300400],
])('%s are not sold in the place of the last ones', (_, goodsId) => {
  box.open(1300400, 1)
  // The empty list takes the offer away after the box has shown it, so both cases start from a box
  // that was filled before.
  offer()
  box.open(goodsId, 1)
  box.pass(0.5)
  expect(['goodsItem', 'desp', 'price', 'priceIcon'].map(part => box.find(part))).toEqual([
    null,
    null,
    null,
    null,
  ])
  box.tap('btnPurchase')
  expect(bought()).toEqual([])
})
