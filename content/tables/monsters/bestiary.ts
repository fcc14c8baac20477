/*
 * Turns the drawn figures into monster rows: ordinary ones, bosses, chests, guild bosses and
 * doubles of partners. Ids are a base for the kind plus the place in its list, so the order of
 * MONSTERS and BOSSES decides them, and explore.ts relies on that order to match ambushes to
 * monsters. The lists hold names and skills, row adds the remaining columns, and monsters joins
 * the kinds into one table.
 */
import { MonsterType } from '@/battle/rules/codes'
import type { Row } from '@/config/schema'
import type { ArmsName } from '../../../art/figures/arms'
import { BOSSES, MONSTERS, type MonsterKey } from '../../../art/figures/foes'
import { range } from '../../rows'
import type { Words } from '../../wording'
import { type PassiveName, passiveId } from '../battle/passives'
import type { SpecialName } from '../battle/specials'
import { commonSpecial, roster } from '../partners/roster'
import { chestWeapon, weaponsFor } from '../partners/weapons'
import { chestLooks, modelOf } from './models'
import { say } from './words'

interface Monster {
  /** The drawn figure. */
  look: string
  name: Words
  special: SpecialName
  passives?: PassiveName[]
}

const foes = (drawn: Record<string, { name: Words; arms: ArmsName }>): Monster[] =>
  Object.entries(drawn).map(([look, { name, arms }]) => ({ look, name, special: commonSpecial[arms] }))

export const ordinary = foes(MONSTERS)

/** How strong monsters with such arms are beside others of their level, as fights with many squads showed. */
const prowess: Record<(typeof MONSTERS)[MonsterKey]['arms'], number> = {
  plunger: 1.15,
  bat: 1.1,
  hammer: 1.1,
  crossbow: 1.1,
  fists: 1.05,
  pan: 1.05,
  sign: 1.05,
  wand: 0.95,
  blaster: 0.9,
  boomerang: 0.9,
  horn: 0.9,
  can: 0.8,
}
/** The same by kind. */
export const prowessOfOrdinary = Object.values(MONSTERS).map(({ arms }) => prowess[arms])

/** Bosses that have a trick of their own. */
const tricks: Record<string, SpecialName> = { dumpster: 'boulder', grizzle: 'bellyFlop' }
/**
 * The passive depends on the place in BOSSES, so reordering the drawings changes both ids and
 * skills.
 */
export const bosses = foes(BOSSES).map(
  (boss, i): Monster => ({
    ...boss,
    special: tricks[boss.look] ?? boss.special,
    passives: [i % 2 === 0 ? 'bossTantrum' : 'thickHide'],
  }),
)

const chestNames: Words[] = [
  ['木箱', 'Wooden Crate'],
  ['铁箱', 'Iron Crate'],
]
/**
 * Looks and names are paired by place, so a third chest look needs a third name.
 */
const chests: Monster[] = chestLooks.map((look, i) => ({ look, name: chestNames[i], special: 'haymaker' }))

/**
 * The gaps bound the lists: there is room for 100 chests before the guild bosses begin.
 */
const first = { ordinary: 3100000, bosses: 3101000, chests: 3101900, guild: 3102000, doubles: 3103000 }
const ids = (from: number, list: unknown[]) => list.map((_, i) => from + i)

/** Monsters by kind. The ids follow the order in which they are drawn. */
export const monsterIds = {
  ordinary: ids(first.ordinary, ordinary),
  bosses: ids(first.bosses, bosses),
  chests: ids(first.chests, chests),
}

/**
 * Without a job of its own a monster takes one from 1 to 4 by its id: 3100000 gets 1, 3100003 gets
 * 4, 3100004 gets 1 again.
 */
const row = (
  id: number,
  type: MonsterType,
  model: number,
  { name, special, passives }: Omit<Monster, 'look'>,
  more: { job?: number; quality?: number } = {},
): Row<'monster_stencil'> => ({
  id,
  name: say(`monster.name.${id}`, name),
  type,
  quality: more.quality ?? 1,
  job: more.job ?? (id % 4) + 1,
  race: 0,
  model,
  buff_team: [],
  initWeapons: weaponsFor(special),
  passive_skill: passives?.map(passiveId) ?? [0],
  born_eff: 0,
  death_eff: 0,
  ying_eff: 0,
  speed: 0,
})

/** Guild bosses are relatives of those on the road, and each family is crosser than the last. */
const families: Words[] = [
  ['大{0}', 'Even Bigger {0}'],
  ['{0}二世', '{0} the Second'],
  ['{0}的奶奶', "{0}'s Granny"],
  ['生气的{0}', '{0}, Rather Cross'],
  ['健身的{0}', '{0} after the Gym'],
  ['没睡醒的{0}', '{0} before Coffee'],
  ['最终形态{0}', '{0}, Final Form'],
]
/**
 * Fifty ids that skip 3102040 and 3102041. guildBoss also gets the place in this list, which has
 * no gap, so 3102042 is number 40.
 */
const guildBossIds = [...range(0, 39, i => first.guild + i), ...range(42, 51, i => first.guild + i)]
const guildBoss = (id: number, i: number) => {
  const boss = bosses[i % bosses.length]
  // A new family begins after each full round of the bosses. Seven families have to cover fifty
  // places, so there must be at least eight bosses; with fewer, families[family] would be
  // undefined. Quality rises every third family: 1 for the first three, 2 for the next three, 3
  // for the last.
  const family = Math.floor(i / bosses.length)
  const name = families[family].map((text, language) => text.replace('{0}', boss.name[language])) as Words
  return row(
    id,
    MonsterType.BOSS,
    modelOf('bosses', boss.look),
    { ...boss, name },
    { quality: 1 + Math.floor(family / 3) },
  )
}

/** Doubles of the mythic partners guard the higher floors. */
const doubles = roster.filter(({ quality }) => quality === 3)

/**
 * A double keeps only the first passive of its partner, but the partner's job. tower.ts finds the
 * doubles in this table by their type.
 */
export const monsters: Row<'monster_stencil'>[] = [
  ...ordinary.map((monster, i) =>
    row(first.ordinary + i, MonsterType.ORDINARY, modelOf('ordinary', monster.look), monster),
  ),
  ...bosses.map((boss, i) => row(first.bosses + i, MonsterType.BOSS, modelOf('bosses', boss.look), boss)),
  ...chests.map((chest, i) => ({
    ...row(first.chests + i, MonsterType.CHEST, modelOf('chests', chest.look), chest),
    initWeapons: [chestWeapon, chestWeapon],
  })),
  ...guildBossIds.map(guildBoss),
  ...doubles.map(({ key, name, special, passives, job }, i) =>
    row(
      first.doubles + i,
      MonsterType.DOUBLE,
      modelOf('partners', key),
      { name, special, passives: [passives[0]] },
      { job },
    ),
  ),
]
