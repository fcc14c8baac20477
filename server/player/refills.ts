import { CurrencyType } from '@/config/currencyType'
import { MINUTE } from '@/core/dates'
import * as MSG_LOGIN from '@/net/loginMessages'
import { on } from '../game/handlers'
import { askedOnce, onEnter, whenDue } from '../game/moments'
import { part, type Role } from '../game/role'

/** Counts that fill up by themselves: their currency, field of the role, how far, and how fast. */
const kinds = [
  { typ: CurrencyType.TOWER_KEY, field: 'endless_times', most: 10, pace: 30 * MINUTE },
  { typ: CurrencyType.CAMP_ENERGY, field: 'energy', most: 100, pace: 5 * MINUTE },
] as const

/** When the next one of each comes. */
const refills = part('refills', () => ({ next: {} as Record<number, number> }))

/** When the next one comes, in ms; 0 while the count is full. */
export const nextRefill = (role: Role, typ: number) => refills(role).next[typ] ?? 0

function refill(role: Role) {
  const { server } = role
  const { next } = refills(role)
  for (const { typ, field, most, pace } of kinds) {
    const before = next[typ]
    let t = server.noted(before || Infinity, pace)
    while (t <= server.now && role.info[field] < most) {
      role.info[field]++
      t += pace
    }
    next[typ] = role.info[field] < most ? t : 0
    if (next[typ] !== before) role.push(MSG_LOGIN.MsgId_NotifyReceiveTime, { typ, t: next[typ] })
  }
  return Object.values(next)
}

whenDue(refill)
onEnter(refill)

on(MSG_LOGIN.CS_RecoverTime, role => {
  refill(role)
  const { next } = refills(role)
  return { data: kinds.map(({ typ }) => ({ typ, t: next[typ] })) }
})

askedOnce(new MSG_LOGIN.CS_RecoverTime())
