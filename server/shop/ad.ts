/*
 * Pays players for watching advertisement clips. A claim finds the row of the advertisement,
 * counts the clip against the row's `times`, and pays by the row's `type` through `rewards`. The
 * counts are kept with the role; the info message lists them, and a new day clears some of them.
 */
import { tables } from '@/core/app'
import { MINUTE } from '@/core/dates'
import { CS_ProfitInfo } from '@/player/idle/messages'
import { AdKind } from '@/shop/ad/kind'
import * as MSG_AD from '@/shop/ad/messages'
import { on } from '../game/handlers'
import { everyDay, onClip } from '../game/moments'
import { Code, refuse } from '../game/refusal'
import { part, type Role } from '../game/role'
import { findsIn, profit } from '../player/idle/profit'
import { cashFor } from './cash'
import { recruitForClip } from './recruit'

/** Clips watched, by advertisement. */
const watched = part('ads', () => ({ times: {} as Record<number, number> }))

everyDay(role => {
  // Rows without `refresh` keep their count, so their `times` is a limit over all days.
  for (const { id, refresh } of tables.advertise.getDataList()) if (refresh) delete watched(role).times[id]
})

type Reward = (role: Role, param: number) => Pick<MSG_AD.SC_GetAD, 'drop'>

/**
 * `satisfies` demands an entry for each kind, yet the declared type lets a lookup come back
 * undefined, which the claim turns into a refusal.
 */
const rewards: Partial<Record<number, Reward>> = {
  [AdKind.GOODS]: (role, drop) => ({ drop: recruitForClip(role, drop) ?? role.giveDrop(drop) }),
  [AdKind.IDLE_PROFIT]: (role, minutes) => ({ drop: role.give(findsIn(role, minutes * MINUTE)) }),
  [AdKind.CASH]: (role, count) => ({ drop: role.give(cashFor(role, count)) }),

  // Raises the limit of idle time instead of giving goods, so the reply has no `drop`.
  [AdKind.LONGER_IDLE](role, minutes) {
    profit(role).max += minutes * MINUTE
    // The client counts the clip first and then looks at what another one would bring.
    role.afterReply(() => role.pushAnswer(new CS_ProfitInfo()))
    return {}
  },
} satisfies Record<AdKind, Reward>

on(MSG_AD.CS_ADInfo, role => ({
  data: Object.entries(watched(role).times).map(([cid, times]) => ({ cid: Number(cid), times })),
}))

on(MSG_AD.CS_GetADReward, (role, { cid }) => {
  const { times } = watched(role)
  const row = tables.advertise.find(cid) ?? refuse(Code.BadChoice)
  const reward = rewards[row.type] ?? refuse(Code.NotNow)
  const count = (times[cid] ?? 0) + 1
  // With `times` 2 in the row the third claim makes 3 and is refused before the count is stored.
  if (count > row.times) refuse(Code.TooMany)
  times[cid] = count
  const paid = reward(role, row.param)
  onClip.run(role, cid)
  return { cid, times: count, ...paid }
})
