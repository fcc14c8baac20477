import { tables } from '@/core/app'
import { DAY } from '@/core/dates'
import * as MSG_SHOP from '@/shop/messages'
import { unitPrice } from '@/shop/rules'
import { pick } from '../game/drops'
import { type Fields, on } from '../game/handlers'
import { everyDay } from '../game/moments'
import { Code, checkCount, refuse } from '../game/refusal'
import { part, type Role } from '../game/role'
import { hasClothes } from '../partner/skins'

const { ST_BLACK, ST_GUILD } = MSG_SHOP.SHOP_TYPE
const YEAR = 365 * DAY
/** A limit of so many is none. */
const UNLIMITED = 9999

type Shelves = Omit<Fields<MSG_SHOP.SC_SHOP_INFO>, 'scid'> & { gd: MSG_SHOP.ShopItemData[] }

/** What each shop has for a role, by shop. */
const shops = part('shops', () => ({}) as Record<number, Shelves>)

everyDay(role => {
  for (const shelves of Object.values(shops(role))) shelves.times = 0
})

/** The next of a shop's hours. Some shops never get other goods. */
function nextDelivery(hours: number[], now: number) {
  if (hours[0] < 0) return now + YEAR
  const times = [...hours, hours[0] + 24].map(hour => new Date(now).setHours(hour, 0, 0, 0))
  return times.find(time => time > now)!
}

/** The black market sells some things for less, the more of them the better it knows the player. */
function discount({ server, info }: Role, shop: MSG_SHOP.SHOP_TYPE) {
  const { random } = server
  const chance = 0.25 + 0.05 * tables.vip_stencil.get(info.vip)!.blackMarket
  return shop === ST_BLACK && random() < chance ? { reb: 50 + 10 * Math.floor(5 * random()) } : {}
}

/** At another price it is another offer: a purchase names what the player saw. */
const nameOf = (goods: number, { reb = 0 }) => reb * 10_000_000 + goods

/** Goods of one group take turns in one place, so other ones come each time. */
function deliver(role: Role, shop: MSG_SHOP.SHOP_TYPE) {
  const goods = tables.shop_goods.getDataList().filter(({ shopCid }) => shopCid === shop)
  const placeOf = ({ id, group }: (typeof goods)[0]) => group || id
  return [...new Set(goods.map(placeOf))].map(place => {
    const rivals = goods.filter(offer => placeOf(offer) === place)
    const rates = rivals.map(({ rate }) => rate)
    const { id, timesPeriod } = rivals[pick(rates, role.server.random)]
    const sale = discount(role, shop)
    return { gcid: id, id: nameOf(id, sale), num: timesPeriod, ...sale }
  })
}

function clearOwnedLooks(role: Role, goods: MSG_SHOP.ShopItemData[]) {
  for (const offer of goods) {
    if (hasClothes(role, tables.shop_goods.get(offer.gcid)!.itemCid)) offer.num = 0
  }
}

function shelvesOf(role: Role, shop: MSG_SHOP.SHOP_TYPE) {
  const row = tables.shop_stencil.find(shop)
  if (!row || (shop === ST_GUILD && !role.info.legion)) return refuse(Code.ShopClosed)
  const all = shops(role)
  const { now } = role.server
  const nrt = nextDelivery(row.refreshTime, now)
  // A later delivery was planned by a clock that ran ahead.
  if (!all[shop] || all[shop].nrt <= now || all[shop].nrt > nrt) {
    all[shop] = { gd: deliver(role, shop), nrt, num: 0, times: all[shop]?.times ?? 0 }
  }
  clearOwnedLooks(role, all[shop].gd)
  return all[shop]
}

on(MSG_SHOP.CS_SHOP_INFO, (role, { scid }) => ({ scid, ...shelvesOf(role, scid) }))

const currencyOf = (currencyType: number) =>
  tables.currency.getDataList().find(({ type }) => type === currencyType)!.id

on(MSG_SHOP.CS_SHOP_BUY, (role, { scid, id, times }) => {
  const offer = shelvesOf(role, scid).gd.find(item => item.id === id) ?? refuse(Code.NotOnShelf)
  const count = checkCount(times)
  if (count > offer.num) refuse(offer.num ? Code.TooMany : Code.SoldOut)
  const { currency, price } = unitPrice(offer)!
  role.bag.pay([currencyOf(currency), Math.floor(price * count)])
  if (offer.num < UNLIMITED) offer.num -= count
  const { itemCid, itemNum, itemType } = tables.shop_goods.get(offer.gcid)!
  const drop = role.give([{ key: itemCid, val: itemNum * count, typ: itemType }])
  return { scid, id, num: offer.num, drop }
})

/** New goods before their time, for a rising price. */
on(MSG_SHOP.CS_SHOP_REFRESH, (role, { scid }) => {
  const shelves = shelvesOf(role, scid)
  const { refreshTimes, refreshCostType, refreshCostValue } = tables.shop_stencil.get(scid)!
  if (shelves.times >= refreshTimes) refuse(Code.NoMoreRestocking)
  role.bag.pay([currencyOf(refreshCostType), refreshCostValue[shelves.times]])
  shelves.times++
  shelves.gd = deliver(role, scid)
  return { scid, ...shelves }
})
