import { tables } from '@/core/app'
import { CS_OfflineDup } from '@/player/mainLine/messages'
import { merge } from '../../game/drops'
import { on } from '../../game/handlers'
import { onEnter, onReturn } from '../../game/moments'
import { part, type Role } from '../../game/role'
import { advance, clearDrops, FIRST_STAGE, lastStage, mainLine } from '../mainLine'
import { clears, isEasy } from '../odds'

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
/** One lucky fight carries a squad no further than so many stages. */
const LEAP = 10
/** Until here the tutorials need the player on every stage. */
const TAUGHT = FIRST_STAGE + 30

/** The first of these stages that a squad doesn't clear, else the last. Each is harder than the one before. */
function firstLost(low: number, high: number, isCleared: (stage: number) => boolean) {
  while (low < high) {
    const middle = Math.floor((low + high) / 2)
    if (isCleared(middle)) low = middle + 1
    else high = middle
  }
  return low
}

/** Where somebody stands who never plays. */
export const farthestStage = (role: Role) => firstLost(FIRST_STAGE, lastStage(), stage => isEasy(role, stage))

/** How far the squad gets while its player is away. */
function reach(role: Role, from: number, end: number): number {
  const goal = Math.min(end, from + LEAP)
  const to = firstLost(from, goal, stage => clears(role, stage))
  return to < goal || to === end ? to : reach(role, to, end)
}

/** New features are announced to a player who reaches their stage himself. */
const opensFeatures = (stage: number) =>
  tables.system_open_limit.getDataList().some(({ icon, openlimit }) => icon && openlimit[1] === stage)

on(CS_OfflineDup, role => {
  const from = mainLine(role).dup
  const most = Math.min(MOST_STAGES, Math.floor(offline(role).time / STAGE_TIME))
  offline(role).time %= STAGE_TIME
  const last = Math.min(lastStage(), from + most)
  let end = from
  while (end < last && !opensFeatures(end + 1)) end++
  const to = from < TAUGHT ? from : reach(role, from, end)
  const drops = []
  for (let stage = from; stage < to; stage++) drops.push(...clearDrops(role, stage))
  if (to > from) advance(role, to - from)
  return { dup_from: from, dup_to: to, num: to - from, drop: role.give(merge(drops)) }
})
