import { typeCodes } from '@/config/itemTables'
import { loadOrder, type Row, type TableName } from '@/config/schema'
import { Shortcut } from '@/config/shortcut'
import { PropType } from '@/player/bag/goods'
import { CHEST_SCORE, RELIC_SCORE } from '@/player/bag/messages'
import { SHOP_TYPE } from '@/shop/messages'
import { RecruitType } from '@/shop/recruit/messages'
import { WAR_ORDER_TYPE } from '@/welfare/rules'
import type { Data } from './data'
import { given, paid } from './inCode'
import { contents, type Trade, tradesOf, within } from './trades'

const { RT_PARTNER, RT_HOLY_COMMON, RT_HOLY_LUXURY } = RecruitType
const { ST_BLACK, ST_MYSTERY, ST_SKIN, ST_COMMON } = SHOP_TYPE

/** Items that nobody gets or uses, and why they may stand there. */
const idle = [
  // Experience of the passes, which count it themselves.
  ...[2000002, 2000007, 2000012, 2000014, 2000016],
  // The strength to explore, which the map counts itself.
  2000011,
  // Signs of modes that the game doesn't have.
  ...[2000017, 2000018],
  // Suits that nobody has a look for.
  ...[1690001, 1690002, 1690003, 1690004, 1690005],
]

/** What can lie in a bag. Gear can't: it belongs to its slot and turns into the next piece there. */
const kinds = loadOrder.filter(table => (table in typeCodes || table === 'currency') && table !== 'equipment')

type IsThere = (trade: Trade) => boolean

const rows =
  <T extends TableName>(table: T, isThere: (row: Row<T>) => boolean = () => true): IsThere =>
  trade =>
    trade.table === table && isThere(trade.row as Row<T>)

/** What gives something behind the shortcuts that items offer as ways to more. */
const places: Partial<Record<Shortcut, IsThere[]>> = {
  [Shortcut.ROAD]: [rows('main_dup')],
  [Shortcut.RECRUIT]: [rows('recruit', ({ id }) => id === RT_PARTNER)],
  [Shortcut.CHESTS]: [
    rows('prop_stencil', ({ type }) => type === PropType.SUPPLY_CHEST),
    rows('reward_score', ({ type }) => type === CHEST_SCORE),
  ],
  [Shortcut.SAFES]: [rows('camp_box')],
  [Shortcut.SHOP]: [rows('shop_goods', ({ shop_cid }) => [ST_BLACK, ST_MYSTERY, ST_SKIN].includes(shop_cid))],
  [Shortcut.RESOURCE_GRAB]: [rows('resource_grab')],
  [Shortcut.BUY]: [rows('shop_goods', ({ shop_cid }) => shop_cid === ST_COMMON)],
  [Shortcut.TOWER_PASS]: [rows('zhan_prize_cfg', ({ zhanId }) => zhanId === WAR_ORDER_TYPE.WOT_TOWER)],
  [Shortcut.RELIC_FORGE]: [
    rows('recruit', ({ id }) => id === RT_HOLY_COMMON || id === RT_HOLY_LUXURY),
    rows('reward_score', ({ type }) => type === RELIC_SCORE),
  ],
  [Shortcut.RECRUIT_SHOP]: [rows('activity_buy', ({ orderID }) => orderID === 1010 || orderID === 1030)],
}

/** Shortcuts that lead to nobody who has the item, neither as it is nor in a pack. */
function deadEnds(data: Data, trades: Trade[]) {
  const isPack = rows('prop_stencil', ({ type }) => type === PropType.PACK || type === PropType.CHOICE)
  const unwrapping = trades.filter(trade => isPack(trade) || trade.table === 'pet')
  const stockOf = (isThere: IsThere[]) => {
    const there = trades.filter(trade => isThere.some(test => test(trade)))
    const goods = there.flatMap(({ gives }) => gives)
    return within(unwrapping, goods)
  }
  const stocks = new Map(Object.entries(places).map(([jump, isThere]) => [Number(jump), stockOf(isThere)]))
  const deadEnd = (place: string, id: number, jump: number) =>
    jump !== 0 && !stocks.get(jump)?.has(id) && `${place}: ${jump} leads to nobody who has it`

  const { car, prop_stencil } = data.rows
  return [
    ...prop_stencil.flatMap(({ id, jump_id }) =>
      jump_id.map(jump => deadEnd(`prop_stencil[${id}].jump_id`, id, jump)),
    ),
    // Nobody lacks the first car.
    ...car.slice(1).map(({ id, jumpId }) => deadEnd(`car[${id}].jumpId`, id, jumpId)),
  ]
}

/** Items without a source or a use, and ways to more that lead nowhere. */
export function supplyFaults(data: Data) {
  const trades = tradesOf(data)
  const owned = within(
    trades.filter(({ forMoney }) => !forMoney),
    [...given.items, ...given.drops.flatMap(id => contents(id, data))],
  )
  const possible = trades.filter(({ takes }) => takes.every(item => owned.has(item)))
  const used = new Set([...paid, ...possible.flatMap(({ takes }) => takes)])
  const idleItems = kinds.flatMap(table =>
    data.list(table).flatMap(row => {
      const id = row.id as number
      if (idle.includes(id)) return []
      return [
        !owned.has(id) && `${table}[${id}]: nobody gets it by playing`,
        !used.has(id) && `${table}[${id}]: nobody has a use for it`,
      ]
    }),
  )
  return [...idleItems, ...deadEnds(data, trades)]
}
