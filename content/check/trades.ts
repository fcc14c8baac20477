import { NESTED_DROP } from '@/config/itemTables'
import { loadOrder, type Row, schema, type TableName } from '@/config/schema'
import type { Fields } from '@/config/schema/types'
import { EventType } from '@/explore/eventType'
import { PropType } from '@/player/bag/goods'
import { Deed } from '@/player/task/deed'
import { AdKind } from '@/shop/ad/kind'
import { FUND_TYPE } from '@/welfare/rules'
import type { AnyRow, Data } from './data'
import { isNone, namesIn } from './members'

/** A row that gives something to everybody who has what it takes. */
export interface Trade {
  table: TableName
  row: AnyRow
  takes: number[]
  gives: number[]
  forMoney: boolean
}
type Goods = Partial<Pick<Trade, 'takes' | 'gives'>>

/** Everything that a drop can give, nested drops included. */
export const contents = (id: number, data: Data, above: number[] = []): number[] => {
  const drop = above.includes(id) ? undefined : data.drops.get(id)
  return (drop?.item ?? []).flatMap((item, i) =>
    drop!.type[i] === NESTED_DROP ? contents(item, data, [...above, id]) : [item],
  )
}

const becomes = ({ id, nextCid }: { id: number; nextCid: number }) => ({
  takes: [id],
  gives: nextCid ? [nextCid] : [],
})

const OPENED = [PropType.PACK, PropType.CHOICE, PropType.SUPPLY_CHEST]

/** What the rows of some tables trade beyond what their members say by themselves. */
const byMeaning: { [T in TableName]?: (row: Row<T>, data: Data) => Goods | false } = {
  /** Cars are there to be driven. */
  car: ({ id }) => ({ takes: [id] }),
  advertise: ({ type, param }, data) => type === AdKind.GOODS && { gives: contents(param, data) },
  dup_explorer_event({ eventType, eventData }, data) {
    if (eventType === EventType.FIND) return { gives: contents(eventData, data) }
    return eventType === EventType.PARTNER && { gives: [eventData] }
  },
  firmware: becomes,
  gem_stone: becomes,
  holy: becomes,
  /** A partner who is there already comes as fragments. */
  pet: ({ id, pet_upstarcost }) => ({ takes: [id], gives: pet_upstarcost }),
  /** A suit needs somebody whom it fits. */
  pet_skin: ({ petId, skinBag }) => ({ takes: [petId, skinBag] }),
  prop_stencil({ id, type, value }, data) {
    if (type === PropType.FRAGMENT) return { takes: [id], gives: [value] }
    return { takes: type ? [id] : [], gives: OPENED.includes(type) ? contents(value, data) : [] }
  },
}

const topUps: number[] = [Deed.TopUp, Deed.TopUpOnDays]
const funds: number[] = [FUND_TYPE.FT_CAN_FUND, FUND_TYPE.FT_SPANNER_FUND]

/** Rows that only those get something from who paid money, though they name no top-up. */
const forPayers: { [T in TableName]?: (row: Row<T>) => boolean } = {
  operating_activities_prize: ({ type }) => topUps.includes(type),
  target_stencil: ({ group }) => funds.includes(group),
}

/** Members that give nothing to a player as such: rewards of a bought pass, and the showcase of a draw. */
const notGiven = ['drop2', 'propPool']

function tradeOf(table: TableName, row: AnyRow, data: Data): Trade {
  const trade: Trade = { table, row, takes: [], gives: [], forMoney: false }
  const isForPayers = forPayers[table] as ((row: AnyRow) => boolean) | undefined
  trade.forMoney = !!isForPayers?.(row)
  for (const [member, kind] of Object.entries(schema[table] as Fields)) {
    if (notGiven.includes(member)) continue
    const named = kind.names ? namesIn(kind, row[member])[0].filter(one => !isNone(one)) : []
    const side = kind.paid ? trade.takes : trade.gives
    if (kind.names === 'item') side.push(...(named as number[]))
    if (kind.names === 'cost') side.push(...(named as number[][]).map(([, item]) => item))
    if (kind.names === 'currencyType')
      side.push(...data.rows.currency.filter(({ type }) => named.includes(type)).map(({ id }) => id))
    if (kind.names === 'drop_c') side.push(...(named as number[]).flatMap(id => contents(id, data)))
    if (kind.names === 'charge_money' && named.length) trade.forMoney = true
  }
  return trade
}

/** All that rows give and take. */
export const tradesOf = (data: Data): Trade[] =>
  loadOrder
    .filter(table => table !== 'drop_c')
    .flatMap(table =>
      data.list(table).flatMap(row => {
        const meaning = byMeaning[table] as ((row: AnyRow, data: Data) => Goods | false) | undefined
        const more = meaning?.(row, data)
        return [
          tradeOf(table, row, data),
          ...(more ? [{ table, row, takes: [], gives: [], forMoney: false, ...more }] : []),
        ]
      }),
    )

/** All that somebody can have who starts with some items and makes every trade that he can. */
export function within(trades: Trade[], start: Iterable<number>) {
  const owned = new Set(start)
  for (let before = -1; before < owned.size; ) {
    before = owned.size
    for (const { takes, gives } of trades)
      if (takes.every(item => owned.has(item))) for (const item of gives) owned.add(item)
  }
  return owned
}
