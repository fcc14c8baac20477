/*
 * Turns a short list of relics into five rows each, one for every star from 1 to 5. The grade and
 * the place in its list fix the relic's root id, and the rows of its stars follow on from it. Each
 * row points to the next star and asks for copies of the one-star relic as its price. Gains grow
 * with the stars, while the bonus tied to a partner stays the same. Amounts travel as tuples of
 * type, value and value type, and are split into parallel lists only when a row is written.
 */
import type { Row } from '@/config/schema'
import { attribute } from '../../attributes'
import { range, type Tables } from '../../rows'
import type { Words } from '../../wording'
import { say } from './words'

const { attack, hp, armor, speed, hit, dodge, crit, critFactor, anger } = attribute
const { breakArmor, avoidControl, injuryReduction, holyDamage } = attribute

/** 1 for a number, 0 for a percentage. */
type Gain = [type: number, value: number, valueType: 0 | 1]
/**
 * For plain numbers, which go into the row unscaled at one star.
 */
const flat = (type: number, value: number): Gain => [type, value, 1]
/**
 * Percentages are stored in hundredths of a percent: share(hp, 8) holds 800. This leaves room for
 * the rounding in atStar, where two stars make 933 out of 800.
 */
const share = (type: number, percent: number): Gain => [type, 100 * percent, 0]

interface Relic {
  name: Words
  /**
   * Without its prefix; `chain` puts `atlas-Holy:relic_` in front.
   */
  icon: string
  /** At one star. */
  gains: Gain[]
  /** A partner who gets more out of it. */
  friend?: [partner: number, Gain]
}

/**
 * The key is the grade, and the position in the list becomes part of the id. Add new relics at the
 * end of a list, because one put in the middle would shift the ids and text keys of all relics
 * behind it. A new grade also needs its own list in `copies`, or `chain` fails when it looks up
 * the price.
 */
const relics: Record<number, Relic[]> = {
  4: [
    { name: ['橡皮鸭', 'Rubber Duck'], icon: 'rubber_duck', gains: [flat(attack, 120)] },
    { name: ['赖床闹钟', 'Snoozy Clock'], icon: 'alarm_clock', gains: [flat(hp, 720)] },
    { name: ['雪花球', 'Snow Globe'], icon: 'snow_globe', gains: [flat(armor, 30)] },
  ],
  5: [
    { name: ['独眼泰迪', 'One-eyed Teddy'], icon: 'teddy', gains: [share(hp, 8), flat(hp, 1800)] },
    {
      name: ['只播老歌的收音机', 'Oldies Radio'],
      icon: 'radio',
      gains: [share(attack, 6), flat(attack, 300)],
    },
    {
      name: ['第二名奖杯', 'Runner-up Cup'],
      icon: 'trophy',
      gains: [share(armor, 10), share(injuryReduction, 3)],
    },
    { name: ['会唱歌的茶壶', 'Whistling Teapot'], icon: 'teapot', gains: [share(attack, 7), share(hit, 5)] },
    {
      name: ['旋转木马八音盒', 'Music Box'],
      icon: 'music_box',
      gains: [share(hp, 7), share(dodge, 4)],
    },
    { name: ['套娃', 'Nesting Dolls'], icon: 'nesting_doll', gains: [share(hp, 10)] },
    { name: ['四叶草', 'Lucky Clover'], icon: 'lucky_clover', gains: [share(attack, 5), share(crit, 5)] },
    { name: ['夜灯', 'Night Light'], icon: 'lamp', gains: [share(armor, 8), share(avoidControl, 5)] },
    {
      name: ['街机摇杆', 'Arcade Stick'],
      icon: 'joystick',
      gains: [share(attack, 5), share(critFactor, 10)],
    },
    { name: ['迪斯科球', 'Disco Ball'], icon: 'mirror_ball', gains: [share(hp, 6), share(dodge, 5)] },
    {
      name: ['走调的萨克斯', 'Squeaky Sax'],
      icon: 'saxophone',
      gains: [share(attack, 6), share(breakArmor, 5)],
    },
    { name: ['风铃', 'Wind Chime'], icon: 'wind_chime', gains: [flat(speed, 20), share(hp, 5)] },
    { name: ['玩具火箭', 'Toy Rocket'], icon: 'toy_rocket', gains: [flat(speed, 20), share(attack, 5)] },
    {
      name: ['家庭录像机', 'Home Movie Camera'],
      icon: 'old_camera',
      gains: [share(attack, 5), share(hit, 8)],
    },
    { name: ['迷路指南针', 'Lost Compass'], icon: 'compass', gains: [share(armor, 6), share(hit, 6)] },
  ],
  6: [
    { name: ['纸皇冠', 'Paper Crown'], icon: 'crown', gains: [share(attack, 12), share(hp, 12)] },
    {
      name: ['口香糖机戒指', 'Gumball Ring'],
      icon: 'ring',
      gains: [share(attack, 12), share(critFactor, 15)],
    },
    { name: ['钥匙扣飞碟', 'Keyring UFO'], icon: 'ufo', gains: [flat(speed, 40), share(attack, 10)] },
    { name: ['煮蛋沙漏', 'Egg Timer of Fate'], icon: 'hourglass', gains: [flat(speed, 40), share(hp, 12)] },
    {
      name: ['泳池三叉戟', 'Pool Trident'],
      icon: 'trident',
      gains: [share(attack, 14), share(breakArmor, 8)],
      friend: [3520212, flat(anger, 15)],
    },
    {
      name: ['发光的心', 'Glowing Heart'],
      icon: 'glowing_heart',
      gains: [share(attack, 15), share(crit, 8)],
      friend: [3520205, share(critFactor, 20)],
    },
    {
      name: ['阿姨的神灯', "Auntie's Lamp"],
      icon: 'magic_lamp',
      gains: [share(hp, 14), share(holyDamage, 6)],
      friend: [3520206, flat(anger, 25)],
    },
    {
      name: ['无底礼帽', 'Bottomless Hat'],
      icon: 'magic_hat',
      gains: [share(attack, 14), share(hit, 10)],
      friend: [3520207, share(crit, 10)],
    },
    {
      name: ['游乐园巨龙', 'Theme Park Dragon'],
      icon: 'dragon',
      gains: [share(attack, 12), share(dodge, 5)],
      friend: [3520208, flat(speed, 40)],
    },
    {
      name: ['花园摩艾', 'Garden Moai'],
      icon: 'moai',
      gains: [share(hp, 18), share(injuryReduction, 3)],
      friend: [3520209, share(injuryReduction, 8)],
    },
    {
      name: ['烤焦的凤凰', 'Burnt Phoenix'],
      icon: 'phoenix',
      gains: [share(hp, 16), share(avoidControl, 10)],
      friend: [3520210, share(avoidControl, 15)],
    },
  ],
}

/** Copies for each further star, by grade. */
const copies: Record<number, number[]> = {
  4: [21, 40, 80, 160],
  5: [6, 10, 20, 40],
  6: [3, 4, 8, 16],
}

/** Every star adds a sixth of the first one's amounts. */
const atStar = (value: number, star: number) => Math.round((value * (5 + star)) / 6)

/**
 * `place` counts from 0 within the grade. The returned rows run from one star to five, with
 * consecutive ids.
 */
const chain = ({ name, icon, gains, friend }: Relic, grade: number, place: number): Row<'holy'>[] => {
  // Grade 4 starts at 1500000, grade 5 at 1510000 and grade 6 at 1520000. The second relic of
  // grade 5 has root 1510100. A grade has room for 100 relics before its ids would reach those of
  // the next.
  const root = 1460000 + 10000 * grade + 100 * place
  // Taken once for the whole chain, so the five stars share one text under the root's key.
  const words = say(`holy.name.${root}`, name)
  // Relics without a friend get partner 0 and a bonus of zeros, so the extra lists always hold
  // exactly one entry.
  const [partner, bonus] = friend ?? [0, [0, 0, 0] satisfies Gain]
  // Star 1 has the root id itself, and root + star is already the id of the next star. Star 5 ends
  // the chain with nextCid 0, and its missing entry in `copies` turns into a price of 0. A rubber
  // duck gives 120 attack at one star and 120 * 10 / 6 = 200 at five.
  return range(1, 5, star => ({
    id: root + star - 1,
    name: words,
    quality: grade,
    star,
    nextCid: star === 5 ? 0 : root + star,
    attTypes: gains.map(([type]) => type),
    attValues: gains.map(([, value]) => atStar(value, star)),
    attValueTypes: gains.map(([, , valueType]) => valueType),
    attValueTypesShow: gains.map(([, , valueType]) => valueType),
    costTypes: [3],
    costItems: [root],
    costCounts: [copies[grade][star - 1] ?? 0],
    petCid: partner,
    extraAttTypes: [bonus[0]],
    extraAttValues: [bonus[1]],
    extraAttValueTypes: [bonus[2]],
    extraAttValueTypesShow: [bonus[2]],
    extraPassiveSkill: 0,
    icon: `atlas-Holy:relic_${icon}`,
    score: grade - 3,
    rootId: root,
  }))
}

/**
 * Object.entries hands over the grades as strings, hence the plus sign: `chain` calculates with
 * the number and writes it into the rows.
 */
export const tables: Tables = {
  holy: Object.entries(relics).flatMap(([grade, list]) =>
    list.flatMap((relic, place) => chain(relic, +grade, place)),
  ),
}
