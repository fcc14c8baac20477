import { seeded } from '@/battle/rules/random'
import type { TableRecord } from '@/config/schema'
import { tables } from '@/core/app'
import { MAX_FORMATION_SLOT } from '@/partner/partnerData'
import { Attribute, attributeOf } from '@/player/attributes'
import { battle } from '../battle/battle'
import { monsters, squadOf } from '../battle/sides'
import { suspect } from '../game/complain'
import type { Role } from '../game/role'
import { formationOf } from '../partner/partners'
import { punch } from '../partner/strength'
import { drone } from './drone'

/** Half of what the strongest squad takes for a stage at full speed. Nobody is faster, in ms. */
const SHORTEST_STAGE = 3600
/** More than any squad does in a second, in times its attack: the best does 0.43. */
const BLOWS = 4
/** Nobody's drone is faster: 9 shots a second by itself, and as many taps as two thumbs can do. In ms. */
export const PER_SHOT = 1000 / 20
/** What a drone fires in a round at most, and with a player who taps now and then. */
const SHOTS = 100
const FEW_SHOTS = 30

/** A rough fight that costs a squad so many times its health leaves its victory in doubt. */
const DOUBTFUL = 10
/** Then monsters that are so much weaker have to beat it as well. Against a quarter of them the luckiest winners never lose. */
const WEAKER = 5
/** Whoever is away has time for many tries. The luckiest of them is like one against monsters with this share of their strength. */
const LUCKY = 0.95

const wavesOf = (stage: number) =>
  tables.main_dup.get(stage)!.groupId.map(wave => tables.monster_group.get(wave)!)

/** What the monsters of a wave add up to. */
function crowdOf({ monsterId, monsterLevel, attrTimes }: TableRecord<'monster_group'>) {
  const levels = monsterId.flatMap((id, i) => (id ? [tables.home_monster_level.get(monsterLevel[i])!] : []))
  const sumOf = (k: number) => levels.reduce((sum, { value }) => sum + value[k] * attrTimes[k], 0)
  return { count: levels.length, attack: sumOf(0), health: sumOf(2) }
}

/** A rough fight: what the squad suffers in times its health, if it does so much harm in a round. */
function suffering(role: Role, stage: number, power: number) {
  const squad = formationOf(role)
  const [health, armor] = [Attribute.HP, Attribute.ARMOR].map(key =>
    squad.reduce((sum, { att }) => sum + attributeOf(att, key), 0),
  )
  const harm = wavesOf(stage).reduce((sum, wave) => {
    const { count, ...crowd } = crowdOf(wave)
    const hits = Math.max(0.1 * crowd.attack, crowd.attack - (armor / squad.length) * count)
    // They fall one after the other, so about half of them strike back at any time.
    return sum + (hits / 2) * Math.ceil(crowd.health / power)
  }, 0)
  return harm / health
}

/** A rough guess: would the squad clear this stage alone, without the drone? Most get a little further. */
export const isEasy = (role: Role, stage: number) => suffering(role, stage, punch(role).now) < 1

/** A real fight, wave after wave, against monsters with such a share of their attack and health. */
function fight(role: Role, stage: number, attack: number, health: number, random = role.server.random) {
  const squad = squadOf(role)
  const waves = wavesOf(stage).map(({ monsterId, monsterLevel, attrTimes }) => {
    if (!squad.fighters.length) return false
    const [attacks, armor, healths, ...others] = attrTimes
    const times = [attacks * attack, armor, healths * health, ...others]
    const { isWon, teams } = battle(squad, monsters(monsterId, monsterLevel, times), random)
    squad.fighters = squad.fighters.flatMap((fighter, i) => {
      const { hp, isDeath } = teams[0][i]
      return isDeath ? [] : { ...fighter, hp }
    })
    return isWon
  })
  return { isWon: waves.every(Boolean), survives: squad.fighters.length > 0 }
}

/**
 * Does the squad clear this stage while its player is away? It gets as far as with one who stays and taps now and then. Chance
 * is the same each night: whoever lost has to grow.
 */
export function clears(role: Role, stage: number) {
  if (isEasy(role, stage)) return true
  const { now } = punch(role)
  const power = now + FEW_SHOTS * tables.player_level.get(drone(role).lv)!.clickDmg
  return fight(role, stage, LUCKY, (LUCKY * now) / power, seeded(stage)).isWon
}

/** Whether the squad can have won a stage in that time. There is no cap on rounds: slow wins are honest. */
function canHaveWon(role: Role, stage: number, time: number) {
  const { lv, battery } = drone(role)
  const { clickDmg } = tables.player_level.get(lv)!
  const hasBattery = battery && battery.active_time + battery.t > role.server.now - time
  const boost = hasBattery ? Math.max(...tables.player_battery.getDataList().map(({ value }) => value[0])) : 0
  const attack = punch(role).most + boost * MAX_FORMATION_SLOT
  const mostHarm = BLOWS * attack * (time / 1000) + clickDmg * (time / PER_SHOT)
  const health = wavesOf(stage).reduce((sum, wave) => sum + crowdOf(wave).health, 0)
  if (time < SHORTEST_STAGE || health > mostHarm) return false
  const power = attack + SHOTS * clickDmg
  if (suffering(role, stage, power) < DOUBTFUL) return true
  // Whoever won may have made room for somebody weaker. Drone and battery did their part of the harm.
  const { now, most } = punch(role)
  return fight(role, stage, now / most / WEAKER, now / power / WEAKER).survives
}

/** The same, and no refusal stays unseen: should it ever hit somebody honest, the operator finds here what he won with. */
export function isCredible(role: Role, stage: number, time: number) {
  if (canHaveWon(role, stage, time)) return true
  const { lv, battery } = drone(role)
  const squad = formationOf(role).map(({ cid, lv, star, ff }) => ({ cid, lv, star, ff }))
  const fight = { stage, ms: Math.round(time), power: role.info.ff, punch: punch(role), drone: lv, battery }
  suspect(role.pid, 'no squad as strong can have won:', JSON.stringify({ ...fight, squad }))
  return false
}
