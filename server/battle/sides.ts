import { type Makeup, monsterMakeup, partnerMakeup } from '@/battle/rules/makeup'
import { tables } from '@/core/app'
import type { PartnerData } from '@/partner/partnerData'
import { Attribute, attributeOf } from '@/player/attributes'
import { MAX_ARRANGE_SKILL_COUNT } from '@/vehicle/vehicleData'
import { Code, refuse } from '../game/refusal'
import type { Role } from '../game/role'
import { formationOf } from '../partner/partners'
import { force } from '../partner/strength'
import { assistsOf, carOf } from '../vehicle/cars'

/** One who fights, at his place from 0. */
export interface Contender {
  place: number
  /** Row of a partner or monster. */
  cid: number
  job: number
  lv: number
  star: number
  /** `pet_skin` row of a partner. */
  skin: number
  /** Fighting force. */
  ff: number
  makeup: Makeup
  /** Health that he has left, if not all. */
  hp?: number
  /** Beyond what everybody starts with. */
  anger?: number
}

export interface Vehicle {
  /** Its owner. */
  pid: number
  cid: number
  /** Assist skills by slot, 0 for an empty one. */
  skills: number[]
  firmware: { pos: number; quality: number }[]
}

/** Who comes to a battle. */
export interface Side {
  /** Without a name the first unit stands for all. */
  name?: string
  picture?: string
  fighters: Contender[]
  vehicle?: Vehicle
}

export const powerOf = ({ fighters }: Side) => fighters.reduce((sum, { ff }) => sum + ff, 0)

const partner = (data: PartnerData, place: number): Contender => ({
  place,
  cid: data.cid,
  job: tables.pet.get(data.cid)!.job,
  lv: data.lv,
  star: data.star,
  skin: data.pet_skin,
  ff: data.ff,
  makeup: partnerMakeup(data),
  anger: attributeOf(data.att, Attribute.ANGER),
})

/** Partners of nobody, as strong as their level makes them, by place. */
export function heroes(cids: number[], lv: number): Side {
  const fighters = cids.map((cid, place): Contender => {
    const { quality, job, initSkin } = tables.pet.get(cid)!
    const { attribute, value, upattribute, upattValues } = tables.pet_level.get(quality)!
    const att = attribute.map((key, k) => {
      const growth = upattribute.indexOf(key)
      return { key, val: Math.floor(value[k] + (growth < 0 ? 0 : upattValues[growth] * (lv - 1))) }
    })
    const makeup = partnerMakeup({ cid, section: 0, pet_skin: initSkin, att })
    return { place, cid, job, lv, star: 0, skin: initSkin, ff: force(att), makeup }
  })
  return { fighters }
}

/** A player's squad with his vehicle: his formation, or other partners by their places. Nobody fights alone. */
export function squadOf(role: Role, squad?: (PartnerData | undefined)[]): Side {
  const { name, head_pic } = role.info
  const fighters = squad
    ? squad.flatMap((data, place) => (data ? partner(data, place) : []))
    : formationOf(role).map(data => partner(data, data.i!))
  if (!fighters.length) refuse(Code.LastPartner)
  return { name, picture: head_pic, fighters, vehicle: vehicleOf(role) }
}

function vehicleOf(role: Role): Vehicle | undefined {
  const car = carOf(role)
  if (!car) return
  const skills = Array<number>(MAX_ARRANGE_SKILL_COUNT).fill(0)
  for (const { pos, row } of assistsOf(role)) skills[pos - 1] = row.skill
  const firmware = (car.info ?? []).map(({ pos, quality }) => ({ pos, quality }))
  return { pid: role.pid, cid: car.cid, skills, firmware }
}

/** Monsters by their places, 0 for an empty one. */
export function monsters(ids: number[], levels: number[], times: number[]): Side {
  const fighters = ids.flatMap((cid, place): Contender[] => {
    if (!cid) return []
    const makeup = monsterMakeup(cid, levels[place], times)
    const { job } = tables.monster_stencil.get(cid)!
    return [{ place, cid, job, lv: levels[place], star: 0, skin: 0, ff: force(makeup.attributes), makeup }]
  })
  return { fighters }
}

/** Who waits at a stage outside the main line. */
export function guardsOf(stage: number) {
  const { guards, monsterLevel, attrTimes } = tables.duplication_stencil.get(stage)!
  return monsters(guards, monsterLevel, attrTimes[0])
}

/** The guards of a stage, at the highest level that is no stronger than `power`. */
export function ambush(stage: number, power: number) {
  const { guards } = tables.duplication_stencil.get(stage)!
  const at = (level: number) =>
    monsters(
      guards,
      guards.map(() => level),
      Array(9).fill(1),
    )
  let [low, high] = [1, tables.home_monster_level.getDataList().length]
  while (low < high) {
    const middle = Math.ceil((low + high) / 2)
    if (powerOf(at(middle)) <= power) low = middle
    else high = middle - 1
  }
  return at(low)
}
