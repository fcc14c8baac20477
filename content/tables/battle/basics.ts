/*
 * Defines the ordinary attack that goes with each kind of arms and builds the skills from it.
 * Entries in `basics` state only what differs from a plain blow at the nearest enemy;
 * `basicSkills` fills in the rest and keys the results by arms. Ids come from the order of the
 * entries, which is why new ones go at the end: an entry put in between would shift the ids and
 * text keys of those after it.
 */
import type { ArmsName } from '../../../art/figures/arms'
import type { Words } from '../../wording'
import { buffs } from './buffs'
import { type Aim, aimAt, type Chance, firing, type Skill, skill, type Way, ways } from './skill'
import { say } from './words'

/**
 * What sets one attack apart. `satisfies` checks the list against this type, so arms without an
 * entry do not compile.
 */
interface Basic {
  icon: string
  way: Way
  /**
   * Left out, the attack goes for `nearest`.
   */
  aim?: Aim
  /** Damage to each target in percent of the base damage. */
  hit?: number
  /**
   * Goes into `interval_damage` as it is; without it the skill gets a single '0'.
   */
  spread?: string[]
  /**
   * Pairs of a buff and its chance, where 100 is used for what the description promises outright.
   * A buff picks its own receivers, whatever the attack aims at: the horn jabs the nearest enemy,
   * yet `buffs.patch` goes to the weakest ally.
   */
  buffs?: Chance[]
  name: Words
  desc: Words
}

/** What units do until their anger is full, by what they are armed with. Add new ones at the end. */
const basics = {
  bat: {
    icon: 'slash',
    way: 'slash',
    name: ['棒球时间', 'Batter Up'],
    desc: ['给最近的敌人来一棒。', 'One swing at the nearest enemy. Keep your eye on the skull.'],
  },
  wrench: {
    icon: 'smash',
    way: 'smash',
    buffs: [[buffs.stun, 8]],
    name: ['拧一拧', 'Loose Screw'],
    desc: ['敲打最近的敌人，偶尔敲晕。', 'Whacks the nearest enemy, and now and then the lights go out.'],
  },
  pan: {
    icon: 'food',
    way: 'smash',
    buffs: [[buffs.weak, 12]],
    name: ['平底锅', 'Order Up'],
    desc: [
      '用平底锅招呼最近的敌人，可能拍得它手软。',
      'Serves the nearest enemy a hot pan. May leave it weak.',
    ],
  },
  plunger: {
    icon: 'plunger',
    way: 'slash',
    buffs: [[buffs.calmed, 12]],
    name: ['皮搋子', 'Plunge'],
    desc: ['啵的一声，敌人的火气也没了。', 'Goes "pop". Sometimes the enemy\'s temper comes off with it.'],
  },
  sword: {
    icon: 'stab',
    way: 'slash',
    aim: 'weakest',
    hit: 95,
    name: ['比划比划', 'En Garde'],
    desc: ['刺向血最少的敌人。', 'Pokes whoever has the least health left. Very noble.'],
  },
  sign: {
    icon: 'smash',
    way: 'smash',
    buffs: [[buffs.weak, 12]],
    name: ['请停车', 'Full Stop'],
    desc: [
      '用路牌拍最近的敌人，可能拍得它手软。',
      'Road rules, applied to the nearest head. May leave it weak.',
    ],
  },
  hammer: {
    icon: 'quake',
    way: 'smash',
    hit: 110,
    name: ['钉钉子', 'Nailed It'],
    desc: ['重重砸向最近的敌人。', 'A heavy thump for the nearest enemy. Everything is a nail.'],
  },
  axe: {
    icon: 'double_slash',
    way: 'slash',
    hit: 110,
    name: ['劈柴', 'Chop Chop'],
    desc: ['重重劈向最近的敌人。', 'A heavy chop at the nearest enemy. Timber!'],
  },
  pistol: {
    icon: 'shot',
    way: 'shoot',
    name: ['随手一枪', 'Pop Shot'],
    desc: ['射击最近的敌人。', 'A quick shot at the nearest enemy. It says "pew" by itself.'],
  },
  blaster: {
    icon: 'laser',
    way: 'shoot',
    aim: 'twoAnywhere',
    hit: 55,
    name: ['突突突', 'Rattle'],
    desc: ['随机扫射两个敌人。', 'Sprays two enemies at once. Aiming is for people with fewer bullets.'],
  },
  crossbow: {
    icon: 'arrow',
    way: 'shoot',
    aim: 'oneBehind',
    hit: 95,
    name: ['吃我一箭', 'To the Point'],
    desc: ['射击后排的敌人。', 'Finds somebody in the back row who thought it was safe there.'],
  },
  bazooka: {
    icon: 'rocket',
    way: 'lob',
    aim: 'frontRow',
    hit: 55,
    name: ['小包裹', 'Small Parcel'],
    desc: ['炸一炸前排的敌人。', 'A little something for the whole front row.'],
  },
  can: {
    icon: 'throw',
    way: 'shoot',
    aim: 'healthiest',
    name: ['过期罐头', 'Best Before'],
    desc: ['砸向血最多的敌人。', 'A dented can for the healthiest enemy. Peas, mostly.'],
  },
  boomerang: {
    icon: 'throw',
    way: 'shoot',
    aim: 'twoAnywhere',
    hit: 55,
    name: ['有去有回', 'Round Trip'],
    desc: ['打中随机两个敌人。', 'Hits one enemy going out and one coming home.'],
  },
  horn: {
    icon: 'heal',
    way: 'shoot',
    hit: 75,
    buffs: [[buffs.patch, 100]],
    name: ['打一针', 'This May Pinch'],
    desc: [
      '给最近的敌人打一针，血最少的队友恢复生命，数值为自己攻击的 30%。',
      'One jab for the nearest enemy. The friend with the least health gets 30% of the attack as health.',
    ],
  },
  wand: {
    icon: 'lightning',
    way: 'zap',
    aim: 'fiercest',
    hit: 90,
    name: ['小把戏', 'Parlour Trick'],
    desc: [
      '变个戏法，打中攻击最高的敌人。',
      'A small trick played on the fiercest enemy. Nothing up the sleeve.',
    ],
  },
  fists: {
    icon: 'claw',
    way: 'smash',
    name: ['抓挠', 'Scratch'],
    desc: ['挠最近的对手。', 'Scratches whoever is nearest. No manners at all.'],
  },
} satisfies Record<ArmsName, Basic>

export type Arms = ArmsName
/**
 * In the order of the entries above, since object keys that are not numbers keep the order they
 * were written in.
 */
export const allArms = Object.keys(basics) as Arms[]
/**
 * Gives the short icon name as written in the entry, with no atlas in front.
 */
export const basicIcon = (arms: Arms) => basics[arms].icon

/** The ordinary skill that goes with each kind of arms. */
export const basicSkills = Object.fromEntries(
  Object.entries<Basic>(basics).map(([arms, basic], i) => {
    // The bat gets 4200000, the wrench 4200001 and so on. The extra blow in the passives has
    // 4200100, so this list has room for 100 entries before the two meet. Below, `hit` turns from
    // percent into hundredths of a percent: 55 for the blaster becomes 5500, and an entry without
    // `hit` gets 10000, the full base damage.
    const id = 4200000 + i
    return [
      arms,
      skill(id, {
        ...ways[basic.way],
        ...aimAt(basic.aim ?? 'nearest'),
        ...firing(basic.buffs ?? []),
        hurtRatio: (basic.hit ?? 100) * 100,
        interval_damage: basic.spread ?? ['0'],
        name: say(`skill.name.${id}`, basic.name),
        desc: say(`skill.desc.${id}`, basic.desc),
      }),
    ]
  }),
) as Record<Arms, Skill>
