import { tables } from '@/core/app'
import { CS_OfflineDup } from '@/player/mainLine/messages'
import { merge } from '../../game/drops'
import { on } from '../../game/handlers'
import { onEnter, onReturn } from '../../game/moments'
import { part, type Role } from '../../game/role'
import { advance, clearDrops, FIRST_STAGE, lastStage, mainLine } from '../mainLine'
import { wouldClear } from '../odds'

/** Time away that the squad did not use yet, in ms. */
export const offline = part('offline', () => ({ time: 0 }))

const STAGE_TIME = 90_000

/** Whoever is back sooner has missed nothing: else one could play and be away at the same time. */
const goOn = (role: Role, away: number) => {
  if (away >= STAGE_TIME) offline(role).time += away
}
onEnter(goOn)
onReturn(goOn)

const MOST_STAGES = 100
/** Until here the tutorials need the player on every stage. */
const TAUGHT = FIRST_STAGE + 30

/** The first stage that is too hard for the squad. */
export function farthestStage(role: Role) {
  let low = FIRST_STAGE
  let high = lastStage()
  while (low < high) {
    const middle = Math.floor((low + high) / 2)
    if (wouldClear(role, middle)) low = middle + 1
    else high = middle
  }
  return low
}

/** New features are announced to a player who reaches their stage himself. */
const opensFeatures = (stage: number) =>
  tables.system_open_limit.getDataList().some(({ icon, openlimit }) => icon && openlimit[1] === stage)

on(CS_OfflineDup, role => {
  const from = mainLine(role).dup
  const most = Math.min(MOST_STAGES, Math.floor(offline(role).time / STAGE_TIME))
  offline(role).time %= STAGE_TIME
  const last = lastStage()
  const drops = []
  let to = from
  while (from >= TAUGHT && to < last && to - from < most && !opensFeatures(to + 1) && wouldClear(role, to))
    drops.push(...clearDrops(role, to++))
  if (to > from) advance(role, to - from)
  return { dup_from: from, dup_to: to, num: to - from, drop: role.give(merge(drops)) }
})
