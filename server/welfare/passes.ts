import type { Period } from '@/activity/messages'
import { ConfigUtil } from '@/config/config'
import * as goods from '@/config/goods'
import { tables } from '@/core/app'
import { addDays, dayOf } from '@/core/dates'
import { BagDataType } from '@/player/bag/goods'
import { Deed } from '@/player/task/deed'
import { CHARGE_GOODS_TYPE } from '@/shop/pay/messages'
import * as MSG_WELFARE from '@/welfare/messages'
import { levelsForSale, levelsOf, passLevelsPrice, WAR_ORDER_TYPE } from '@/welfare/rules'
import { activitiesOf, daysSince, isSameRun } from '../activity/calendar'
import { merge } from '../game/drops'
import { on } from '../game/handlers'
import { everyDay, onDeed, onEnter } from '../game/moments'
import { Code, checkCount, refuse } from '../game/refusal'
import { entry, part, type Role } from '../game/role'
import type { RoleInfo } from '../game/world'
import { echo } from '../net/commands'
import { mainLine } from '../player/mainLine'
import { sells } from '../shop/pay/purchases'
import { sendDrops } from '../social/mail'

const { WOT_ARENA, WOT_SEVENDAY, WOT_DUP, WOT_TOWER, WOT_BOSS, WOT_WHEEL } = WAR_ORDER_TYPE

type Pass = Omit<MSG_WELFARE.WarOrderInfo, 'cid' | 't'> & { start: number }

/** Role fields that tell of a pass. Those without experience follow the stage or the floor. */
const fields: Record<WAR_ORDER_TYPE, { exp?: keyof RoleInfo; lv: keyof RoleInfo }> = {
  [WOT_ARENA]: { exp: 'awo_exp', lv: 'awo_lv' },
  [WOT_SEVENDAY]: { exp: 'sv_exp', lv: 'sv_lv' },
  [WOT_DUP]: { lv: 'dup_wo_lv' },
  [WOT_TOWER]: { lv: 'el_wo_lv' },
  [WOT_BOSS]: { exp: 'wwo_exp', lv: 'wwo_lv' },
  [WOT_WHEEL]: { exp: 'wlo_exp', lv: 'wlo_lv' },
}

/** Experience that a deed brings. */
const gains: Partial<Record<Deed, [pass: WAR_ORDER_TYPE, exp: number]>> = {
  [Deed.FightInArena]: [WOT_ARENA, 20],
  [Deed.FightBoss]: [WOT_BOSS, 50],
  [Deed.SpinWheel]: [WOT_WHEEL, 10],
}

const passes = part('passes', () => ({}) as Record<number, Pass>)
/** Those of the last period, for payments that are still on their way. */
const lastPasses = part('lastPasses', () => ({}) as Record<number, Pass>)

/** A pass lasts as long as its activity, or begins anew every so many days. */
function periodOf({ server, record }: Role, activity: Period | undefined, resetDays: number): Period {
  if (activity) return activity
  if (!resetDays) return [0, 0]
  const today = dayOf(record.day)
  const start = addDays(today, -(daysSince(server.world.opened, today) % resetDays))
  return [start, addDays(start, resetDays)]
}

function passOf(role: Role, type: WAR_ORDER_TYPE) {
  const { activityId, resetDays } = tables.zhan_cfg.get(type)!
  const [start, end] = periodOf(role, activitiesOf(role).get(activityId), resetDays)
  const all = passes(role)
  const begin = (): Pass => ({ start, exp: 0, lv: 0, stat: 0, normal: [], advanced: [], lv_buy_times: 0 })
  if (all[type] && !isSameRun(all[type].start, start)) {
    mailRest(role, type, all[type])
    const last = lastPasses(role)[type]
    lastPasses(role)[type] = all[type]
    // When only the clock ran ahead, the one before goes on: it may be paid.
    all[type] = isSameRun(last?.start, start) ? last : begin()
    tell(role, type, all[type])
  }
  return { pass: entry(all, type, begin), end, isOver: !!activityId && !end }
}

/** Claims all that a pass has reached and not paid. */
function claimAll(type: WAR_ORDER_TYPE, { lv, stat, normal, advanced }: Pass) {
  const reached = levelsOf(type).filter(({ level }) => level <= lv)
  const free = reached.filter(({ id, drop1 }) => drop1 && !normal.includes(id))
  const paid = reached.filter(({ id }) => stat && !advanced.includes(id))
  normal.push(...free.map(({ id }) => id))
  advanced.push(...paid.map(({ id }) => id))
  return [...free.map(({ drop1 }) => drop1), ...paid.map(({ drop2 }) => drop2)]
}

/**
 * Nothing that was earned ends with its pass. The reward before the first level is there for everybody: alone it is worth
 * no letter.
 */
function mailRest(role: Role, type: WAR_ORDER_TYPE, pass: Pass) {
  const drops = pass.lv ? claimAll(type, pass) : []
  if (drops.length) sendDrops(role, tables.zhan_cfg.get(type)!.mail, drops)
}

const recordOf = (role: Role, type: WAR_ORDER_TYPE): MSG_WELFARE.WarOrderInfo => {
  const { pass, end } = passOf(role, type)
  const { start: _, ...record } = pass
  return { cid: type, t: end, ...record }
}

/** The client hears of levels and experience as of any field of the role. */
function tell({ info }: Role, type: WAR_ORDER_TYPE, { exp, lv }: Pass) {
  const names = fields[type]
  Object.assign(info, { [names.lv]: lv, ...(names.exp && { [names.exp]: exp }) })
}

/** Only changes reach the client: it has to hear of a pass at 0 before that one rises again. */
const renew = (role: Role) => {
  for (const { id } of tables.zhan_cfg.getDataList()) passOf(role, id)
}
/** Whoever is away keeps his old passes until he comes back: their letters would crumble before he reads them. */
everyDay(role => {
  if (role.isNear()) renew(role)
})
onEnter(renew)

/** Experience for a pass; whole levels are spent at once. */
export function gainPassExp(role: Role, type: WAR_ORDER_TYPE, exp: number) {
  const { pass, isOver } = passOf(role, type)
  if (isOver) return
  const levels = levelsOf(type)
  const needed = () => levels.find(({ level }) => level === pass.lv)!.exp
  pass.exp += exp
  while (pass.lv < levels.at(-1)!.level && pass.exp >= needed()) {
    pass.exp -= needed()
    pass.lv++
  }
  tell(role, type, pass)
}

/** A stage or floor was done, for the pass that follows them. */
export function reachPassLevel(role: Role, type: WAR_ORDER_TYPE, place: number) {
  const { pass } = passOf(role, type)
  const level = levelsOf(type).findLast(({ exp }) => exp <= place)?.level ?? 0
  pass.lv = Math.max(pass.lv, level)
  tell(role, type, pass)
}

onDeed((role, deed, amount) => {
  const gain = gains[deed]
  if (gain) gainPassExp(role, gain[0], gain[1] * amount)
  if (deed === Deed.ReachStage) reachPassLevel(role, WOT_DUP, mainLine(role).dup - 1)
})

/** Who took the reward of a level before a car was in it gets the car when he comes in. */
onEnter(role => {
  const { pass } = passOf(role, WOT_TOWER)
  const rewards = pass.normal.map(id => tables.zhan_prize_cfg.get(id)!.drop1)
  for (const { key, typ } of ConfigUtil.get_drop_items(rewards)) {
    if (typ === BagDataType.BT_VEHICLE && !role.bag.count(key)) role.bag.add(key, 1)
  }
})

for (const [type, { exp }] of Object.entries(fields)) {
  if (!exp) continue
  echo(exp, (role, amount) => {
    passOf(role, +type).pass.exp = 0
    gainPassExp(role, +type, amount)
  })
}

on(MSG_WELFARE.CS_WAR_ORDER_INFO, role => ({
  data: tables.zhan_cfg.getDataList().map(({ id }) => recordOf(role, id)),
}))

on(MSG_WELFARE.CS_REWARD_WARORDER, (role, { cid }) => {
  if (!tables.zhan_cfg.getDataMap().has(cid)) refuse(Code.BadChoice)
  const { pass, isOver } = passOf(role, cid)
  if (isOver) refuse(Code.PassOver)
  const drops = claimAll(cid, pass)
  if (!drops.length) refuse(Code.NotClaimable)
  return { data: recordOf(role, cid), drop: merge(drops.flatMap(drop => role.giveDrop(drop))) }
})

on(MSG_WELFARE.CS_PURCHASE_WARORDER_LV, (role, { cid, lv }) => {
  if (!tables.zhan_cfg.getDataMap().has(cid)) refuse(Code.BadChoice)
  const { pass, isOver } = passOf(role, cid)
  if (isOver) refuse(Code.PassOver)
  const count = checkCount(lv, levelsForSale(cid, pass))
  role.bag.pay([goods.gold, passLevelsPrice(cid, pass.lv_buy_times, count)])
  pass.lv += count
  pass.lv_buy_times += count
  tell(role, cid, pass)
  return { cid, lv_buy_times: pass.lv_buy_times }
})

/** An event may end while its pass is being paid: then a letter brings all that the pass would have paid. */
sells(CHARGE_GOODS_TYPE.CGT_WAR_ORDER, (role, cid) => {
  const row = tables.zhan_cfg.find(cid)
  if (!row) return
  const { pass: running, isOver } = passOf(role, cid)
  const pass = isOver ? lastPasses(role)[cid] : running
  if (!pass || pass.stat) return
  return {
    charge: row.recharge,
    deliver() {
      pass.stat = 1
      pass.lv = Math.max(pass.lv, row.chargeLevel)
      if (isOver) return mailRest(role, cid, pass)
      tell(role, cid, pass)
      role.push(MSG_WELFARE.msgID_OnWarOrderPurchased, { cid })
    },
  }
})
