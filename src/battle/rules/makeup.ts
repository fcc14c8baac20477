import { tables } from '@/core/app'
import type { PartnerData } from '@/partner/partnerData'
import { unlockedPassives } from '@/partner/rules'
import { Attribute, type AttributeData } from '@/player/attributes'
import { MAX_ARRANGE_SKILL_COUNT as SLOTS } from '@/vehicle/vehicleData'
import type { Fighter } from './fighter'

/** What a unit brings into a battle. */
export interface Makeup {
  attributes: AttributeData[]
  /** For every day and for full anger; 0 for none. */
  weapons: number[]
  /** Stage of its weapons. */
  section: number
  passives: number[]
}

export const partnerMakeup = ({
  cid,
  section,
  pet_skin,
  att,
}: Pick<PartnerData, 'cid' | 'section' | 'pet_skin' | 'att'>): Makeup => ({
  attributes: att,
  weapons: tables.pet_skin.get(pet_skin)!.weaponId,
  section,
  passives: unlockedPassives(cid, section),
})

/** `times` makes each attribute of the level stronger or weaker. */
export function monsterMakeup(id: number, level: number, times: number[]): Makeup {
  const { initWeapons, passiveSkill } = tables.monster_stencil.get(id)!
  const { attribute, value } = tables.home_monster_level.get(level)!
  return {
    attributes: attribute.map((key, k) => ({ key, val: value[k] * times[k] })),
    weapons: initWeapons,
    section: 0,
    passives: passiveSkill.filter(Boolean),
  }
}

/** Gives a unit its strength, its skills and its health. */
export function equip(unit: Fighter, { attributes, weapons, section, passives }: Makeup) {
  for (const { key, val } of attributes) unit.setAttrValue(key, val)
  const [normal, angry] = weapons
  const skillOf = (weapon: number) => tables.weapon_star.getUnionKey(weapon, section)!.skillID
  if (angry) unit.SetSkill(skillOf(angry), angry, () => unit.hasMaxAnger)
  if (normal) unit.SetSkill(skillOf(normal), normal)
  for (const skill of passives) unit.SetPSkill(skill)
  unit.hp = unit.maxHP
}

/** Assist skills take turns: rounds until a slot, from 1, fires; 0 for this one. */
export const waitOf = (slot: number, round: number) => (((slot - round) % SLOTS) + SLOTS) % SLOTS

/** Gives a vehicle its assist skills by slot, 0 for an empty one. */
export function equipVehicle(vehicle: Fighter, skills: readonly number[], round: () => number) {
  vehicle.setAttrValue(Attribute.HP, 100)
  vehicle.hp = 100
  vehicle.maxAnger = 2
  vehicle.anger = 1
  skills.forEach((skill, k) => {
    if (skill) vehicle.SetSkill(skill, 0, () => waitOf(k + 1, round()) === 0).disableAnger = true
  })
}
