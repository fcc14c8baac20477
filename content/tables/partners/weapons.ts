/*
 * Gives each kind of arms an ordinary weapon and each special an anger weapon, then lists the
 * skill that a weapon carries at each breakthrough section. Ids come from positions in the lists
 * of arms and specials, so an entry added anywhere but at the end shifts the ids after it.
 * Partners reach their two weapons through their special, which also decides the arms.
 */
import type { Row } from '@/config/schema'
import { ARMS } from '../../../art/figures/arms'
import { STYLES } from '../../../art/figures/rig/attacks'
import { type Arms, allArms, basicIcon, basicSkills } from '../battle/basics'
import type { Skill } from '../battle/skill'
import { specialAt } from '../battle/specialSkills'
import { type SpecialName, specials } from '../battle/specials'
import { sections } from './growth'

type Weapon = Row<'weapon'>

/** Models of what is in the hand for ordinary attacks, and of what comes out when anger is full. */
const firstModel = { normal: 7002000, skill: 7002100 }
type Hand = keyof typeof firstModel

/**
 * Arms whose ordinary look is 'none' don't count towards the model ids, and `heldModel` answers 0
 * for them in either hand.
 */
const armed = allArms.filter(arms => ARMS[arms].normal !== 'none')
const heldModel = (arms: Arms, hand: Hand) =>
  armed.includes(arms) ? firstModel[hand] + armed.indexOf(arms) : 0

/** Everything that is held, by model. */
export const heldThings = (Object.keys(firstModel) as Hand[]).flatMap(hand =>
  armed.map(arms => ({ model: heldModel(arms, hand), weapon: ARMS[arms][hand] })),
)

const specialNames = Object.keys(specials) as SpecialName[]
const ordinaryWeapon = (arms: Arms) => 1200000 + allArms.indexOf(arms)
const angerWeapon = (special: SpecialName) => 1201000 + specialNames.indexOf(special)

/** Ordinary and anger weapon of whoever has this special. */
export const weaponsFor = (special: SpecialName) => [
  ordinaryWeapon(specials[special].arms),
  angerWeapon(special),
]

const weapon = (id: number, arms: Arms, hand: Hand, icon: string, { name, ready_state }: Skill): Weapon => {
  const { slot, idle, attack, skill } = STYLES[ARMS[arms].hold]
  const special = hand === 'skill'
  return {
    id,
    model: heldModel(arms, hand),
    name,
    type: special ? 2 : 1,
    actionlist: [idle, special ? skill : attack, ...(ready_state ? ['idle14'] : [])],
    attach_point: slot,
    icon: `atlas-Icons:skill_${icon}`,
  }
}

/** Chests hold nothing and move in their own way. */
export const chestWeapon = 1205000

/**
 * Anger weapons take name and `ready_state` from section 0. The chest borrows the fists, and its
 * `actionlist` must follow the spread to replace theirs.
 */
export const weapons: Weapon[] = [
  ...allArms.map(arms => weapon(ordinaryWeapon(arms), arms, 'normal', basicIcon(arms), basicSkills[arms])),
  ...specialNames.map(name =>
    weapon(angerWeapon(name), specials[name].arms, 'skill', specials[name].icon, specialAt(name, 0)),
  ),
  {
    ...weapon(chestWeapon, 'fists', 'normal', basicIcon('fists'), basicSkills.fists),
    actionlist: ['idel01', 'attack01'],
  },
]

/**
 * Ordinary weapons ignore the section, so they repeat one skill in each row.
 */
const atEachSection = (weaponID: number, skillAt: (section: number) => Skill) =>
  sections.map(section => {
    const { id, desc } = skillAt(section)
    return { weaponID, section, skillID: id, desc }
  })

/**
 * Numbered after joining, so ids run on across the groups. The chest keeps section 0 alone.
 */
export const weaponStars: Row<'weapon_star'>[] = [
  ...allArms.flatMap(arms => atEachSection(ordinaryWeapon(arms), () => basicSkills[arms])),
  ...specialNames.flatMap(name => atEachSection(angerWeapon(name), section => specialAt(name, section))),
  ...atEachSection(chestWeapon, () => basicSkills.fists).slice(0, 1),
].map((row, i) => ({ id: i + 1, ...row }))
