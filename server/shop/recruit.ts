import { ConfigUtil } from '@/config/config'
import * as goods from '@/config/goods'
import type { TableRecord } from '@/config/schema'
import { tables } from '@/core/app'
import { addDays, DAY, dayOf } from '@/core/dates'
import type { Drop } from '@/net/messages'
import { Deed } from '@/player/task/deed'
import {
  CS_RECRUIT,
  CS_RECRUIT_INFO,
  CS_WISHING_PARTNER,
  MOST_DRAWS,
  RecruitType,
} from '@/shop/recruit/messages'
import { activitiesOf } from '../activity/calendar'
import { dropOf, merge, roll } from '../game/drops'
import { on } from '../game/handlers'
import { everyDay } from '../game/moments'
import { Code, checkCount, refuse } from '../game/refusal'
import { entry, part, type Role } from '../game/role'
import { cardsOf } from '../welfare/cards'

const { RT_PARTNER, RT_HOLY_COMMON, RT_HOLY_LUXURY, RT_HALLOWEEN, RT_HERO_CHALLENGE } = RecruitType

/** Ways to recruit whose single draw is free once a day. */
const free: number[] = [RT_PARTNER, RT_HOLY_COMMON, RT_HALLOWEEN, RT_HERO_CHALLENGE]
/** Pages may count the wait by a clock that is so far ahead. What they call free costs nothing. */
const AHEAD = 5000
const relics: number[] = [RT_HOLY_COMMON, RT_HOLY_LUXURY]

/** What draws count as, by the ticket that they cost. */
const deeds: Record<number, Deed> = {
  [goods.relicTicket]: Deed.DrawRelics,
  [goods.luxuryRelicTicket]: Deed.DrawRelics,
  [goods.wishMatch]: Deed.WishPoints,
}

type Recruiting = TableRecord<'recruit'>

/** How a player stands with one way to recruit. */
const lucks = part('recruits', () => ({}) as Record<number, Luck>)
interface Luck {
  draws: number
  /** Draws since the last guaranteed result. */
  missed: number
  /** When the next free draw comes. */
  freeAt: number
  /** The day whose free draw of a privilege card was taken. */
  cardDay: number
  /** Row of `recruit_activity`. */
  wish: number
  /** Draws that were paid in gold today. */
  inGold: number
}

everyDay(role => {
  for (const luck of Object.values(lucks(role))) luck.inGold = 0
})

const newLuck = (): Luck => ({ draws: 0, missed: 0, freeAt: 0, cardDay: 0, wish: 0, inGold: 0 })
function luckOf(role: Role, { id }: Recruiting) {
  const luck = entry(lucks(role), id, newLuck)
  luck.freeAt = role.server.noted(luck.freeAt, DAY)
  return luck
}

const recruitingOf = (id: number) => tables.recruit.find(id) ?? refuse(Code.BadChoice)
const wishOf = ({ wish }: Luck) => tables.recruit_activity.find(wish)

/** 0 when the next draw is the sure one. */
function untilSure({ time }: Recruiting, luck: Luck) {
  const draws = wishOf(luck)?.times ?? time
  return draws ? Math.max(0, draws - 1 - luck.missed) : Number.MAX_SAFE_INTEGER
}

/** When a privilege card gives its next free recruit. That of tomorrow is told late enough for pages whose clock is ahead. */
function cardDrawAt(role: Role, { cardDay }: Luck) {
  const isFree = (day: number) => day !== cardDay && cardsOf(role, day).some(({ freeDraw }) => freeDraw > 0)
  const today = role.record.day
  const tomorrow = addDays(dayOf(today), 1)
  if (isFree(today)) return today
  return isFree(tomorrow) ? tomorrow + AHEAD : Number.MAX_SAFE_INTEGER
}

function nextFreeDraw(role: Role, { id }: Recruiting, luck: Luck) {
  if (!free.includes(id)) return Number.MAX_SAFE_INTEGER
  return id === RT_PARTNER ? Math.min(luck.freeAt, cardDrawAt(role, luck)) : luck.freeAt
}

const state = (role: Role, row: Recruiting) => {
  const luck = luckOf(role, row)
  return {
    id: row.id,
    t: Math.max(0, nextFreeDraw(role, row, luck) - role.server.now),
    times: untilSure(row, luck),
    gold_cost_remain_times: Math.max(0, row.goldLimitTime - luck.inGold),
  }
}

on(CS_RECRUIT_INFO, (role, { id }) => {
  const row = recruitingOf(id)
  return { ...state(role, row), cid: luckOf(role, row).wish }
})

on(CS_WISHING_PARTNER, (role, { id, cid }) => {
  const row = recruitingOf(id)
  const wish = tables.recruit_activity.find(cid)
  if (wish?.recruitId !== id) refuse(Code.BadChoice)
  const luck = luckOf(role, row)
  luck.wish = cid
  return { id, cid, times: untilSure(row, luck) }
})

on(CS_RECRUIT, (role, { id, times }) => {
  const row = recruitingOf(id)
  const count = checkCount(times, MOST_DRAWS)
  if (row.oaid && !activitiesOf(role).has(row.oaid)) refuse(Code.EventOver)
  const luck = luckOf(role, row)
  if (row.propPool && !wishOf(luck)) refuse(Code.BadChoice)
  pay(role, row, count)
  const drop = recruit(role, row, count)
  return { ...state(role, row), drop }
})

/** Draws what was paid for, in whatever way. */
function recruit(role: Role, row: Recruiting, count: number) {
  const draws = Array.from({ length: count }, () => draw(role, row))
  // What every draw of an event gives comes in one heap, behind the finds.
  const drop = role.give([...draws.map(([find]) => find), ...merge(draws.flatMap(found => found.slice(1)))])
  if (relics.includes(row.id)) role.info.holy_score += count
  role.did(deeds[row.costitem] ?? Deed.Recruit, count)
  return drop
}

/** A clip pays for one draw from a pool; nothing when none draws from it. */
export function recruitForClip(role: Role, pool: number) {
  const row = tables.recruit.getDataList().find(({ probableId }) => probableId === pool)
  return row && recruit(role, row, 1)
}

/** Tickets pay, or gold alone where too few are left and the event takes it. */
function pay(role: Role, row: Recruiting, count: number) {
  const luck = luckOf(role, row)
  const isTen = count === MOST_DRAWS
  const { now } = role.server
  if (count === 1 && free.includes(row.id) && luck.freeAt <= now + AHEAD) {
    luck.freeAt = now + DAY
    return
  }
  if (count === 1 && nextFreeDraw(role, row, luck) <= now) {
    luck.cardDay = role.record.day
    return
  }
  const tickets = isTen ? row.costnum10 : count * row.costnum
  if (!row.goldPerCost || role.bag.count(row.costitem) >= tickets)
    return role.bag.pay([row.costitem, tickets])
  if (luck.inGold + count > row.goldLimitTime) refuse(Code.TooMany)
  role.bag.pay([goods.gold, isTen ? row.goldTenCost : count * row.goldPerCost])
  luck.inGold += count
}

function draw(role: Role, row: Recruiting) {
  const { random } = role.server
  const luck = luckOf(role, row)
  const isLucky = untilSure(row, luck) === 0 || random() * 10000 >= row.normalRate
  const found = isLucky ? guaranteed(row, luck, random) : roll(row.probableId, random)
  const best = sureThings(row, luck)
  luck.missed = found.some(({ key }) => best.includes(key)) ? 0 : luck.missed + 1
  luck.draws++
  return row.id === RT_PARTNER && luck.draws === 1 ? welcome(role, row, found) : found
}

const sureThings = ({ dropId20 }: Recruiting, luck: Luck) =>
  wishOf(luck)
    ? [wishOf(luck)!.petCid]
    : ConfigUtil.get_drop_items(dropId20 ? [dropId20] : []).map(({ key }) => key)

/** A wish partner comes in place of what the draw would have found; what every draw gives stays. */
function guaranteed({ dropId20, probableId }: Recruiting, luck: Luck, random: () => number): Drop[] {
  const partner = wishOf(luck)?.petCid
  if (!partner) return roll(dropId20, random)
  return [dropOf(partner, 1), ...roll(probableId, random).slice(1)]
}

/** The first one ever is somebody new. */
function welcome(role: Role, { probableId }: Recruiting, found: Drop[]) {
  const { quality } = tables.pet.get(found[0].key)!
  const strangers = ConfigUtil.get_drop_items([probableId]).filter(
    ({ key }) => tables.pet.get(key)!.quality === quality && !role.bag.count(key),
  )
  if (!strangers.length || !role.bag.count(found[0].key)) return found
  return [strangers[Math.floor(role.server.random() * strangers.length)]]
}
