import { attribute } from '../../attributes'
import { range, type Tables } from '../../rows'
import type { Words } from '../../wording'
import { say } from './words'

const { attack, hp, armor, hit, dodge, crit, critFactor } = attribute
const { breakArmor, avoidControl, injuryReduction, holyDamage } = attribute

interface Gem {
  icon: string
  name: Words
  /** The row's own text, where players read another one. */
  shipped?: string
  /** Two from the start, the third from level 5, the fourth from level 9. */
  gives: [number, number, number, number]
}

const gems: Gem[] = [
  { icon: 'ruby', name: ['红宝石', 'Ruby'], shipped: 'ruby', gives: [attack, hp, crit, hit] },
  {
    icon: 'sapphire',
    name: ['蓝宝石', 'Sapphire'],
    shipped: 'sapphire',
    gives: [hp, armor, avoidControl, injuryReduction],
  },
  { icon: 'topaz', name: ['黄宝石', 'Topaz'], gives: [attack, hp, critFactor, holyDamage] },
  { icon: 'emerald', name: ['绿宝石', 'Emerald'], gives: [attack, armor, dodge, breakArmor] },
]

const topLevel = 15
/** Last gem level of each grade from 2 on. */
const grades = [2, 4, 6, 8, 11, 15]

/** Amounts of a gem of level 1; two gems make one of the next level. */
const flat: Record<number, number> = { [attack]: 20, [hp]: 120, [armor]: 5 }
const percent = (level: number, from: number) => 50 * (level - from + 1)

export const tables: Tables = {
  gem_stone: gems.flatMap(({ icon, name, shipped, gives }, i) =>
    range(1, topLevel, level => {
      const id = 1700000 + 50 * i + level - 1
      const top = level === topLevel
      const values = [
        ...gives.slice(0, 2).map(type => Math.round(flat[type] * 1.6 ** (level - 1))),
        ...[5, 9].filter(from => level >= from).map(from => percent(level, from)),
      ]
      return {
        id,
        type: i + 1,
        quality: 2 + grades.findIndex(last => level <= last),
        gemLevel: level,
        nextCid: top ? 0 : id + 1,
        attTypes: gives.slice(0, values.length),
        attValues: values,
        attValueTypes: values.map((_, k) => (k < 2 ? 1 : 0)),
        costType: top ? 0 : 8,
        costItem: top ? 0 : id,
        costCount: 1,
        name: say(`gem.name.${i + 1}`, name, shipped),
        desc: say('gem.desc', ['两颗相同的宝石可以合成一颗更好的。', 'Two of a kind make a better one.']),
        icon: `atlas-Gem:${icon}_${Math.ceil(level / 3)}`,
      }
    }),
  ),
}
