/*
 * Builds the skill, buff and icon rows for five levels of each vehicle assist. `levels` is worked
 * out once, when the module loads, and joins each assist to its strength, its buffs and its ids;
 * the exports below it all read from that list. The buff rows that go into the table are therefore
 * the very objects handed to the skills, and their ids cannot drift apart. An assist's place in
 * `assists` decides its ids, so a new one belongs at the end; put in the middle, it would renumber
 * those after it.
 */
import { PlayerState } from '@/battle/rules/terms'
import type { Row } from '@/config/schema'
import { range } from '../../rows'
import type { Words } from '../../wording'
import { type BuffDraft, does, harm, help, of } from './buffs'
import { type Effect, effect } from './effects'
import { type Aim, aimAt, firing, harmless, type Skill, skill, type Way, ways } from './skill'
import { say } from './words'

interface Assist {
  /**
   * Bare picture name; `assistIcons` puts `atlas-Car:` in front of it.
   */
  icon: string
  way: Way
  /** Seen on each whom it reaches. */
  seen: Effect
  aim: Aim
  /**
   * Picks `help` or `harm` for the main buff. Amounts are positive either way, so this flag is
   * what separates the horn's gain in attack from the exhaust's loss.
   */
  good: boolean
  /** Its strength at levels 1 to 5; `{0}` in the description. */
  levels: [number, number, number, number, number]
  /**
   * Called once per level with that level's strength, so it has to return a fresh draft for each
   * number.
   */
  buff: (level: number) => BuffDraft
  /** Anger that it takes as well; `{1}` in the description. */
  calms?: [number, number, number, number, number]
  name: Words
  desc: Words
}

/**
 * What the vehicle does for the squad, one group after the other. It has no attack of its own,
 * so everything works through buffs.
 */
export const assists: Assist[] = [
  {
    icon: 'g_yingdi_ji003',
    way: 'lob',
    seen: 'fireworks',
    aim: 'enemies',
    good: false,
    levels: [10, 14, 18, 23, 30],
    // Rates are kept in hundredths of a percent: 10 at level 1 becomes 1000. Without `rounds` the
    // row lasts 1 round, as the description says.
    buff: percent => ({
      act: does.add('injuryReduction', percent * 100),
      to: 'targets',
      icon: 'armor_down',
      tip: ['看呆了', 'Ooh, pretty!'],
    }),
    name: ['车顶烟花', 'Rooftop Rocket'],
    desc: [
      '所有敌人本回合每次受击多受原始伤害的 {0}%。它们都抬头看烟花去了。',
      "Every enemy takes another {0}% of every hit this round, because it's busy watching the sparks.",
    ],
  },
  {
    icon: 'g_yingdi_ji006',
    way: 'call',
    seen: 'airbag',
    aim: 'allies',
    good: true,
    levels: [6, 8, 10, 13, 16],
    buff: percent => ({
      act: does.shield(of.maxHp, percent * 100),
      to: 'allies',
      rounds: 2,
      icon: 'shield',
      effect: 'shield',
    }),
    name: ['安全气囊', 'Airbags'],
    desc: [
      '全队获得生命 {0}% 的护盾，持续 2 回合。',
      'Gives the squad a shield worth {0}% of their health for 2 rounds. Please keep your seat upright.',
    ],
  },
  {
    icon: 'g_yingdi_ji001',
    way: 'call',
    seen: 'heal',
    aim: 'allies',
    good: true,
    levels: [5, 7, 9, 11, 14],
    buff: percent => ({ act: does.changeHp(of.maxHp, percent * 100), to: 'allies', effect: 'heal' }),
    name: ['后备箱急救', 'Boot Full of Bandages'],
    desc: [
      '全队恢复 {0}% 生命。急救箱在备胎下面。',
      'Heals the squad by {0}% of their health. The first-aid kit was under the spare tyre all along.',
    ],
  },
  {
    icon: 'g_yingdi_ji005',
    way: 'zap',
    seen: 'zapped',
    aim: 'enemies',
    good: false,
    levels: [1, 1, 2, 2, 3],
    // Takes no strength, because here `levels` holds the number of enemies to stun. `reach` puts
    // that number into the skill's `count` instead.
    buff: () => ({
      act: does.state(PlayerState.VERTIGO),
      to: 'targets',
      icon: 'stun',
      effect: 'stun',
      tip: ['被电麻了', 'Zapped'],
    }),
    calms: [10, 20, 20, 30, 30],
    name: ['跨接电线', 'Jumper Cables'],
    desc: [
      '随机电晕 {0} 个敌人到回合结束，并各减少 {1} 怒气。红的接红的。',
      'Stuns {0} of the enemies at random until the round ends, and each loses {1} anger. Red goes to red. Probably.',
    ],
  },
  {
    icon: 'g_yingdi_ji002',
    way: 'call',
    seen: 'honk',
    aim: 'allies',
    good: true,
    levels: [10, 13, 16, 20, 25],
    buff: percent => ({
      act: does.scale('attack', percent * 100),
      to: 'allies',
      rounds: 2,
      icon: 'attack_up',
      tip: ['嘀嘀！', 'Beep beep!'],
    }),
    name: ['按喇叭', 'Honk If You Love Us'],
    desc: [
      '全队攻击提高 {0}%，持续 2 回合。',
      'Gives the squad {0}% more attack for 2 rounds. Nothing cheers like a horn that plays a tune.',
    ],
  },
  {
    icon: 'g_yingdi_ji007',
    way: 'zap',
    seen: 'smog',
    aim: 'enemies',
    good: false,
    levels: [10, 13, 16, 20, 25],
    buff: percent => ({
      act: does.scale('attack', percent * 100),
      to: 'targets',
      icon: 'attack_down',
      tip: ['咳咳', 'Cough, cough'],
    }),
    name: ['黑烟滚滚', 'Needs an Inspection'],
    desc: [
      '所有敌人本回合攻击降低 {0}%。排气管早该修了。',
      'Enemies lose {0}% of their attack this round while they cough. We really should see to that exhaust.',
    ],
  },
  {
    icon: 'g_yingdi_ji004',
    way: 'call',
    seen: 'radar',
    aim: 'allies',
    good: true,
    levels: [10, 14, 18, 24, 30],
    buff: percent => ({
      act: does.add('crit', percent * 100),
      to: 'allies',
      rounds: 2,
      icon: 'crit_up',
      tip: ['锁定弱点', 'Target found'],
    }),
    name: ['车载雷达', 'Are We There Yet?'],
    desc: [
      '全队暴击率提高 {0} 个百分点，持续 2 回合。前方两百米左转。',
      "Raises the squad's critical chance by {0} percentage points for 2 rounds. In two hundred metres, aim left.",
    ],
  },
]

const firstSkill = 4379000
const firstBuff = 4130000

const levels = assists.flatMap((assist, group) =>
  range(0, 4, level => {
    // Each assist owns a block of 20 ids: the main buffs use places 0 to 4 and the anger buffs 10
    // to 14. The cables are group 3, so their level 5 has place 3 * 20 + 4 = 64, giving skill
    // 4379064 and buffs 4130064 and 4130074.
    const place = 20 * group + level
    const [strength, calms] = [assist.levels[level], assist.calms?.[level]]
    const buffs = [(assist.good ? help : harm)(firstBuff + place, assist.buff(strength))]
    // Taking anger is always a `harm` row of its own, after the main buff. Assists without `calms`
    // have undefined here and get just one buff.
    if (calms) buffs.push(harm(firstBuff + place + 10, { act: does.changeAnger(calms), to: 'targets' }))
    return { assist, strength, calms, buffs, id: firstSkill + place }
  }),
)

export const assistBuffs: Row<'buff_stencil'>[] = levels.flatMap(({ buffs }) => buffs)

/** Only the cables reach more enemies as they improve; the others grow in strength. */
const reach = ({ assist, strength }: (typeof levels)[number]) =>
  assist.seen === 'zapped' ? { ...aimAt('threeAnywhere'), count: strength } : aimAt(assist.aim)

export const assistSkills: Skill[] = levels.map(level => {
  const { assist, strength, calms, buffs, id } = level
  // Each placeholder is replaced once per text, so a description may use `{0}` and `{1}` one time
  // each. Where `calms` is undefined there must be no `{1}`, or the word "undefined" would show.
  const fill = (text: string) => text.replace('{0}', `${strength}`).replace('{1}', `${calms}`)
  // Later spreads win, so the order counts: the rocket and the target effect must follow `ways`,
  // and `reach` must follow it too. The name's key drops the level, 4379064 becoming 4379060, so
  // five levels share one name while each has its own description. That works because `firstSkill`
  // is a multiple of 20.
  return skill(id, {
    ...ways[assist.way],
    ...(assist.seen === 'fireworks' && { attack_effect: effect.rocket }),
    target_effect: effect[assist.seen],
    ...harmless,
    ...reach(level),
    ...firing(buffs.map(buff => [buff, 100])),
    name: say(`skill.name.${id - (id % 20)}`, assist.name),
    desc: say(`skill.desc.${id}`, assist.desc.map(fill) as Words),
  })
})

export const assistIcons: Row<'skill_icon'>[] = levels.map(({ assist, id }) => ({
  id,
  icon: `atlas-Car:${assist.icon}`,
}))
