/*
 * Builds sixty medicines and the attribute groups they can roll. A medicine opens every slot whose
 * starting medicine it has reached and lists one group id per open slot, with the chance of each
 * beside it. The groups themselves are rows of a second table, one for each slot and medicine.
 * groupId ties the two tables together, so both must go on calling it with the same arguments.
 */
import { cash, gold, mushroom } from '@/config/goods'
import { attribute } from '../../attributes'
import { range, type Tables } from '../../rows'
import type { Words } from '../../wording'
import { say } from './words'

const { attack, hp, armor, hit, dodge, crit, critFactor } = attribute
const { breakArmor, avoidControl, injuryReduction, holyDamage } = attribute

interface Grade {
  name: Words
  shipped: string
  icon: string
}

/** Ten levels each. */
const grades: Grade[] = [
  { name: ['薄荷糖浆', 'Minty Syrup'], shipped: 'green potion', icon: 'potion_green' },
  { name: ['蓝莓汽水', 'Blueberry Fizz'], shipped: 'blue potion', icon: 'potion_blue' },
  { name: ['葡萄灵药', 'Grape Elixir'], shipped: 'purple potion', icon: 'potion_purple' },
  { name: ['橘子火箭', 'Orange Rocket'], shipped: 'orange potion', icon: 'potion_orange' },
  { name: ['辣椒特饮', 'Chilli Surprise'], shipped: 'red potion', icon: 'potion_red' },
  { name: ['奶奶的金汤', "Grandma's Golden Soup"], shipped: 'golden potion', icon: 'potion_gold' },
]
const last = 10 * grades.length

/** Rising from the first medicine to the last but one, whose price stays. */
const rising = (from: number, to: number) => (id: number) =>
  Math.round(from * (to / from) ** ((Math.min(id, last - 1) - 1) / (last - 2)))

/**
 * The first number is the price at medicine 1, the second the price at 59, which 60 repeats. The
 * steps between grow by a constant factor before rounding.
 */
const levelUp = rising(30, 43101)
const changeCash = rising(600, 18585140)
const changeMushrooms = rising(5, 5387)
const lock = rising(2, 2350)

/** Attributes of each slot, and the medicine with which the slot comes in. */
const slots: [since: number, ...attributes: number[]][] = [
  [1, attack],
  [1, hp],
  [1, armor],
  [11, attack, hit],
  [11, attack, crit],
  [11, hp, dodge],
  [11, hp, avoidControl],
  [11, armor, injuryReduction],
  [11, armor, breakArmor],
  [21, attack, hp, hit],
  [21, attack, hp, crit],
  [21, attack, hp, critFactor],
  [21, hp, armor, dodge],
  [21, hp, armor, avoidControl],
  [21, hp, armor, injuryReduction],
  [31, attack, critFactor, holyDamage],
  [31, hp, injuryReduction, holyDamage],
]

/**
 * Slot 0 uses the medicine's own number, 1 to 60. Later slots get a hundred each and count from
 * their first medicine: slot 3 starts at medicine 11, so medicine 11 has group 300 and medicine 60
 * has 349.
 */
const groupId = (slot: number, medicine: number) =>
  slot === 0 ? medicine : 100 * slot + medicine - slots[slot][0]

const flat: Record<number, number> = { [attack]: 300, [hp]: 1800, [armor]: 75 }
const isFlat = (type: number) => type in flat
/**
 * `step` counts from the slot's first medicine, not from medicine 1. At medicine 21 attack is 300
 * * 11 = 3300 in slot 0, 300 * 6 = 1800 in slot 3 and 300 in slot 9.
 */
const amount = (type: number, step: number) => (isFlat(type) ? flat[type] * (1 + step / 2) : 300 + 15 * step)

/** 1 for a number, 0 for a percentage. */
const valueType = (type: number) => (isFlat(type) ? 1 : 0)

/** One hundred percent in even whole shares. */
const evenly = (count: number) =>
  range(0, count - 1, i => Math.floor(100 / count) + (i < 100 % count ? 1 : 0))

/** A better medicine never falls back to the three plain slots. */
const rates = (count: number) => (count === 3 ? evenly(3) : [0, 0, 0, ...evenly(count - 3)])

export const tables: Tables = {
  medicine: range(1, last, id => {
    const grade = Math.floor((id - 1) / 10)
    // Keeps the order of `slots`, and `rates` relies on it: the three plain slots must come first
    // to get the zeros. Medicine 11 opens nine slots with rates 0, 0, 0, 17, 17, 17, 17, 16, 16.
    const open = slots.flatMap(([since], slot) => (id >= since ? [groupId(slot, id)] : []))
    return {
      id,
      name: say(`medicine.name.${grade + 1}`, grades[grade].name, grades[grade].shipped),
      quality: grade + 2,
      level: ((id - 1) % 10) + 1,
      nextId: id === last ? 0 : id + 1,
      attrGroup: open,
      attrRates: rates(open.length),
      upgradeCosts: [[1, mushroom, levelUp(id)]],
      changeCosts: [
        [10, cash, changeCash(id)],
        [1, mushroom, changeMushrooms(id)],
      ],
      lockCost: [11, gold, lock(id)],
      icon: `atlas-Icons:${grades[grade].icon}`,
    }
  }),

  medicine_attr_group: slots.flatMap(([since, ...types], slot) =>
    range(since, last, medicine => ({
      id: groupId(slot, medicine),
      attTypes: types,
      attValues: types.map(type => amount(type, medicine - since)),
      mark: types.map(valueType),
      attVluesShow: types.map(valueType),
    })),
  ),
}
