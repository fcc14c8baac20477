import { ConfigUtil } from '@/config/config'
import { tables } from '@/core/app'
import { MINUTE } from '@/core/dates'
import * as MSG_PROFIT from '@/player/idle/messages'
import { profitTime } from '@/player/idle/rules'
import { Deed } from '@/player/task/deed'
import { merge } from '../../game/drops'
import { on } from '../../game/handlers'
import { Code, refuse } from '../../game/refusal'
import { part, type Role } from '../../game/role'
import { cardsOf } from '../../welfare/cards'
import { mainLine } from '../mainLine'

/** Since when profit gathers, and for how long at most. */
export const profit = part('profit', role => ({ t: role.info.ct, max: 240 * MINUTE }))

/** What each kind of find had towards its next one when the player claimed last, in ms. */
const begun = part('begunFinds', () => ({ times: [] as number[] }))

const stageOf = (role: Role) => tables.main_dup.get(mainLine(role).dup)!

/** What the squad finds on its stage in a time. Each kind of find has its own pace. */
export function findsIn(role: Role, ms: number, before: number[] = []) {
  const { drop, time } = stageOf(role)
  return merge(
    drop.flatMap((find, i) => {
      const times = Math.floor((ms + (before[i] ?? 0)) / 1000 / time[i])
      if (!find || !times) return []
      return ConfigUtil.get_drop_items([find]).map(item => ({ ...item, val: item.val * times }))
    }),
  )
}

const HUNDRED_PERCENT = 10_000

/** Privilege cards let profit gather for longer. */
const period = (role: Role) => {
  const pot = profit(role)
  pot.t = role.server.noted(pot.t)
  const { t, max } = pot
  return { t, max: cardsOf(role).reduce((sum, card) => sum + card.profitAddTime * MINUTE, max) }
}

/** The time that counts for finds: cards and VIP levels make it run faster. */
function searched(role: Role) {
  const bonuses = [
    tables.vip_stencil.get(role.info.vip)!.profitRaio,
    ...cardsOf(role).map(card => card.profitAddRatio),
  ]
  const share = bonuses.reduce((sum, bonus) => sum + bonus, HUNDRED_PERCENT) / HUNDRED_PERCENT
  return profitTime(period(role), role.server.now) * share
}

const gathered = (role: Role) => findsIn(role, searched(role), begun(role).times)

on(MSG_PROFIT.CS_ProfitInfo, role => ({ ...period(role), drop: gathered(role) }))

on(MSG_PROFIT.CS_GetProfit, role => {
  const finds = gathered(role)
  if (!finds.length) refuse(Code.NotClaimable)
  const drop = role.give(finds)
  const { times } = begun(role)
  begun(role).times = stageOf(role).time.map((pace, i) => (searched(role) + (times[i] ?? 0)) % (1000 * pace))
  profit(role).t = role.server.now
  role.did(Deed.CollectIdleCash)
  return { ...period(role), drop }
})
