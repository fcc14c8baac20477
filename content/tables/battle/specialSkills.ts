/*
 * Turns each special into ten skill rows, one per version, and fills giftBuffs with a buff row for
 * each version of a special that has a gift. All of this runs once while the module loads;
 * specialAt then only looks up a finished row by name and breakthrough.
 */
import type { Row } from '@/config/schema'
import { range } from '../../rows'
import type { Words } from '../../wording'
import { does, help, of } from './buffs'
import { actionState, aimAt, firing, group, ignoringArmor, type Skill, skill, ways } from './skill'
import { type Special, type SpecialName, specials } from './specials'
import { say } from './words'

/**
 * Ids leave one digit for the version, so more than ten would run into the next special's.
 * Sections 0 to 21 give versions 0 to 9; 22 would give 10, which has no row.
 */
const versions = 10
/** Odd breakthroughs improve the special, from the thirteenth on every third; some even ones open a passive skill. */
const versionAt = (section: number) =>
  section <= 12 ? Math.ceil(section / 2) : 6 + Math.ceil((section - 12) / 3)
const growth = (version: number) => 1 + 0.1 * version

/**
 * 240 at version 3 becomes 240 * 1.3 = 312.
 */
const grown = (percent: number, version: number) => Math.round(percent * growth(version))

const giftBuff = (id: number, { kind, to }: NonNullable<Special['gift']>, percent: number) =>
  kind === 'heal'
    ? help(id, { act: does.changeHp(of.maxHp, percent * 100), to, effect: 'heal' })
    : help(id, { act: does.shield(of.maxHp, percent * 100), to, rounds: 2, icon: 'shield', effect: 'shield' })

const list = Object.entries<Special>(specials)
const firstSkill = 4202000
const firstGift = 4120000

export const giftBuffs: Row<'buff_stencil'>[] = []

const make = (special: Special, place: number, version: number): Skill => {
  const id = firstSkill + 10 * place + version
  const hit = grown(special.hit ?? 0, version)
  const gift = grown(special.gift?.percent ?? 0, version)
  const fill = (text: string) => text.replace('{hit}', `${hit}%`).replace('{gift}', `${gift}%`)

  // A copy, because the unshift below would otherwise add another gift to the shared list in
  // specials for every version.
  const chances = [...(special.buffs ?? [])]
  if (special.gift) {
    const buff = giftBuff(firstGift + 10 * place + version, special.gift, gift)
    giftBuffs.push(buff)
    chances.unshift([buff, 100])
  }

  // Later parts win: ignoringArmor has to follow the way to replace its attackType, and without a
  // hit the hurtRatio of 0 replaces the default 10000.
  return skill(id, {
    group: group.costly,
    ...ways[special.way],
    ...aimAt(special.aim),
    ...(special.ignoresArmor ? ignoringArmor : {}),
    ...firing(chances),
    hurtRatio: hit * 100,
    hurtRatioSwitch: special.sharpens ? 1 : 0,
    ready_state: special.gathers ? actionState.gather : 0,
    interval_damage: special.spread ?? ['0'],
    name: say(`skill.name.${firstSkill + 10 * place}`, special.name),
    desc: say(`skill.desc.${id}`, special.desc.map(fill) as Words),
    ...(special.speak && { speak: say(`skill.speak.${firstSkill + 10 * place}`, special.speak) }),
  })
}

const made = list.map(([name, special], place) => [
  name,
  range(0, versions - 1, version => make(special, place, version)),
])

const skillsOf = Object.fromEntries(made) as Record<SpecialName, Skill[]>
export const specialSkills = Object.values(skillsOf).flat()

/** What a special has become after some breakthroughs. */
export const specialAt = (name: SpecialName, section: number) => skillsOf[name][versionAt(section)]
