import { tables } from '@/core/app'
import { Attribute, attributeOf } from '@/player/attributes'
import { CS_OfflineDup } from '@/player/mainLine/messages'
import { merge } from '../../game/drops'
import { on } from '../../game/handlers'
import { onEnter, onReturn } from '../../game/moments'
import { part, type Role } from '../../game/role'
import { formationOf } from '../../partner/partners'
import { advance, clearDrops, FIRST_STAGE, lastStage, mainLine } from '../mainLine'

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

/** A rough fight: would the squad clear this stage alone, without the drone? */
function wouldClear(role: Role, stage: number) {
  const squad = formationOf(role)
  const [power, health, armor] = [Attribute.ATTACK, Attribute.HP, Attribute.ARMOR].map(key =>
    squad.reduce((sum, { att }) => sum + attributeOf(att, key), 0),
  )
  if (!power) return false
  const harm = tables.main_dup.get(stage)!.groupId.reduce((sum, wave) => {
    const { monsterId, monsterLevel, attrTimes } = tables.monster_group.get(wave)!
    const levels = monsterId.flatMap((id, i) => (id ? [tables.home_monster_level.get(monsterLevel[i])!] : []))
    const [attack, , hp] = [0, 1, 2].map(k =>
      levels.reduce((all, { value }) => all + value[k] * attrTimes[k], 0),
    )
    const hits = Math.max(0.1 * attack, attack - (armor / squad.length) * levels.length)
    // They fall one after the other, so about half of them strike back at any time.
    return sum + (hits / 2) * Math.ceil(hp / power)
  }, 0)
  return harm < health
}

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
