/*
 * Lets a player claim the rewards of a fund's tasks once he owns the fund. Progress is read from
 * the tasks' own count; the part `funds` keeps just the ids that were claimed, and
 * `role.info.fund` the funds that are owned. Deeds and the purchase both send the state of tasks
 * through `tell`.
 */
import type { TableRecord } from '@/config/schema'
import { tables } from '@/core/app'
import { CHARGE_GOODS_TYPE } from '@/shop/pay/messages'
import * as MSG_WELFARE from '@/welfare/messages'
import { CAN_FUND_PRICE, FUND_TYPE } from '@/welfare/rules'
import { on } from '../game/handlers'
import { askedOnce, onDeed } from '../game/moments'
import { Code, refuse } from '../game/refusal'
import { part, type Role } from '../game/role'
import { progress } from '../player/task'
import { sells } from '../shop/pay/purchases'

const { FT_CAN_FUND, FT_SPANNER_FUND } = FUND_TYPE

/** Each fund tells of its tasks in its own way. */
const updates: Partial<Record<number, typeof MSG_WELFARE.msgID_UpdateCanFund>> = {
  [FT_CAN_FUND]: MSG_WELFARE.msgID_UpdateCanFund,
  [FT_SPANNER_FUND]: MSG_WELFARE.msgID_UpdateSpannerFund,
}

const funds = part('funds', () => ({ claimed: [] as number[] }))

/**
 * A task belongs to a fund when its group has a message in `updates`, so `tell` can rely on
 * finding one.
 */
const tasks = () => tables.target_stencil.getDataList().filter(({ group }) => updates[group])

/**
 * Progress beyond the goal is cut: 60 of 50 is shown as 50.
 */
const stateOf = (role: Role, task: TableRecord<'target_stencil'>): MSG_WELFARE.FundTask => ({
  cid: task.id,
  tgt: Math.min(progress(role, task), task.numb),
  rwd: funds(role).claimed.includes(task.id) ? 1 : 0,
})

const tell = (role: Role, task: TableRecord<'target_stencil'>) =>
  role.push(updates[task.group]!, { quest: stateOf(role, task) })

on(MSG_WELFARE.CS_FUND_INFO, role => ({ data: tasks().map(task => stateOf(role, task)) }))

askedOnce(new MSG_WELFARE.CS_FUND_INFO())

onDeed((role, deed) => {
  const { claimed } = funds(role)
  // Progress is told whether or not the fund is owned, until the reward is taken.
  for (const task of tasks()) if (task.type === deed && !claimed.includes(task.id)) tell(role, task)
})

on(MSG_WELFARE.CS_GET_FUND_REWARD, (role, { cid }) => {
  const task = tasks().find(({ id }) => id === cid) ?? refuse(Code.NoTask)
  const { claimed } = funds(role)
  if (!role.info.fund.includes(task.group)) refuse(Code.NoFund)
  if (claimed.includes(cid)) refuse(Code.TaskPaid)
  // What was done before the purchase counts as well.
  if (progress(role, task) < task.numb) refuse(Code.TaskUnfinished)
  claimed.push(cid)
  return { group: task.group, cid, drop: role.giveDrop(task.dropId) }
})

sells(CHARGE_GOODS_TYPE.CGT_FUND_CAN, (role, id) => {
  if (id !== CAN_FUND_PRICE || role.info.fund.includes(FT_CAN_FUND)) return
  return {
    charge: id,
    // Ownership is noted first, then the client hears of the purchase and of where each task of
    // this fund stands.
    deliver() {
      role.info.fund.push(FT_CAN_FUND)
      role.push(MSG_WELFARE.msgID_FundPurchasedSuccess, { typ: FT_CAN_FUND })
      for (const task of tasks()) if (task.group === FT_CAN_FUND) tell(role, task)
    },
  }
})
