/*
 * Defines the skills that fire by themselves and what sets them off. An entry in `passives` joins
 * a cause from `when` to the buffs it fires, and the list is then written out twice under the same
 * ids: `passiveSkills` says what happens and to whom, `passiveRows` when and how often. The
 * amounts sit in the buffs, so a change there needs the description here changed by hand.
 */
import { Trigger } from '@/battle/rules/codes'
import type { Row } from '@/config/schema'
import type { Words } from '../../wording'
import { buffs } from './buffs'
import { type Aim, aimAt, type Chance, firing, group, type Skill, skill, ways } from './skill'
import { say } from './words'

/**
 * The trigger and its numbers, spread straight into the passive's row. What `params` means depends
 * on `stype`.
 */
type Cause = Pick<Row<'passive_skill_stencil'>, 'stype' | 'params'>

/** What makes a passive skill fire. */
const when = {
  // Turned into hundredths of a percent, so 30 becomes 3000. `passiveRows` may use the same number
  // again as the limit at which the buffs end.
  healthBelow: (percent: number): Cause => ({ stype: Trigger.HEALTH_BELOW, params: [percent * 100] }),
  // 1 fires on every cast and 3 on every third.
  attacking: (everyNth: number): Cause => ({ stype: Trigger.EACH_NTH_CAST, params: [everyNth] }),
  struck: (everyNth: number): Cause => ({ stype: Trigger.EACH_NTH_HIT, params: [everyNth] }),
  waveStarts: { stype: Trigger.WAVE_STARTS, params: [0] },
  dying: { stype: Trigger.DYING, params: [0] },
  healthAbove: (percent: number): Cause => ({ stype: Trigger.HEALTH_ABOVE, params: [percent * 100] }),
  // Counts the marks that `does.mark` leaves. `slipping` asks for 3, which is why the third load
  // of glitter brings its victim down.
  marked: (times: number): Cause => ({ stype: Trigger.MARKS, params: [times] }),
  /** Casts a skill with the weapon in hand. */
  killing: (skillId: number): Cause => ({ stype: Trigger.KILLING, params: [skillId, 0] }),
  roundEnds: { stype: Trigger.ROUND_ENDS, params: [0] },
}

/** The passive's buffs end when health rises above, or falls below, the trigger's share. */
const ends = { never: -1, above: 1, below: 2 } as const

interface Passive {
  id: number
  when: Cause
  /**
   * May be empty: `oneForTheRoad` fires no buff, because its cause already names the skill to
   * cast.
   */
  fires: Chance[]
  aim?: Aim
  /** At most this often in a wave: once, unless it says otherwise or ends early and may come again. */
  times?: number
  /**
   * Makes sense only with a cause whose first number is a share of health, since that number
   * becomes the limit. `braced` starts below 50% and ends above it; `bossTantrum` starts the same
   * way but leaves this out, so recovering health does not end it.
   */
  ends?: keyof typeof ends
  /** Marks and monsters' habits are not listed among a partner's skills. */
  hidden?: boolean
  name: Words
  desc: Words
}

/** A blow struck for free after a kill. */
const oneMore = skill(4200100, {
  ...ways.slash,
  hurtRatio: 6000,
  name: say('skill.name.4200100', ['顺手再来一下', 'One for the Road']),
})

/**
 * The ids are written out, so entries can be moved freely. An id must not change alone, though:
 * other tables reach a passive by it, as `buffs.glitter` does with 4201090.
 */
const passives = {
  thickSkin: {
    id: 4201000,
    when: when.waveStarts,
    fires: [[buffs.thickSkin, 100]],
    name: ['皮厚', 'Thick Skin'],
    desc: [
      '每波开始时获得生命 10% 的护盾。',
      'Starts every wave with a shield worth 10% of their health. Insults bounce off, too.',
    ],
  },
  grudge: {
    id: 4201001,
    when: when.struck(3),
    fires: [[buffs.grudge, 100]],
    times: 100,
    name: ['小本本', 'Keeps a List'],
    desc: [
      '每挨三下打，攻击提高 10%，持续 3 回合。',
      'Every third hit taken adds 10% attack for 3 rounds. Names are being written down.',
    ],
  },
  braced: {
    id: 4201002,
    when: when.healthBelow(50),
    fires: [[buffs.braced, 100]],
    ends: 'above',
    name: ['咬牙坚持', 'Stiff Upper Lip'],
    desc: [
      '生命低于一半时，每次受击少受原始伤害的 25%。',
      'Below half health, another 25% of every hit bounces off. Crying comes later.',
    ],
  },
  warmUp: {
    id: 4201010,
    when: when.attacking(2),
    fires: [[buffs.pumped, 100]],
    times: 100,
    name: ['越战越勇', 'Warming Up'],
    desc: [
      '每第二次攻击使自己攻击提高 15%，持续 3 回合。',
      'Every second attack adds 15% attack for 3 rounds. Stretching is for quitters.',
    ],
  },
  oneForTheRoad: {
    id: 4201011,
    when: when.killing(oneMore.id),
    fires: [],
    times: 100,
    name: ['顺手再来一下', 'One for the Road'],
    desc: [
      '打倒敌人后，立刻对最近的敌人追加 60% 伤害。',
      'After knocking someone out, hits the next one for 60% while passing by.',
    ],
  },
  secondWind: {
    id: 4201012,
    when: when.healthBelow(30),
    fires: [[buffs.secondWind, 100]],
    name: ['回光返照', 'Second Wind'],
    desc: [
      '每波一次，生命低于 30% 时恢复 20% 生命。',
      'Once a wave, below 30% health, gets 20% of it back. It was in the other pocket.',
    ],
  },
  steadyAim: {
    id: 4201020,
    when: when.waveStarts,
    fires: [[buffs.steadyAim, 100]],
    name: ['稳住', 'Steady Hands'],
    desc: [
      '暴击率提高 15 个百分点。',
      'Raises the critical chance by 15 percentage points. No coffee after noon.',
    ],
  },
  luckyRound: {
    id: 4201021,
    when: when.attacking(3),
    fires: [[buffs.luckyRound, 100]],
    times: 100,
    name: ['幸运弹', 'Lucky Bullet'],
    desc: [
      '每第三次攻击暴击率提高 50 个百分点。',
      'Every third attack has a critical chance that is 50 percentage points higher, and a little heart drawn on it.',
    ],
  },
  fineForm: {
    id: 4201022,
    when: when.healthAbove(80),
    fires: [[buffs.fineForm, 100]],
    ends: 'below',
    name: ['状态绝佳', 'Feeling Fine'],
    desc: ['生命高于 80% 时，攻击提高 15%。', 'Has 15% more attack above 80% health. Good hair day, mostly.'],
  },
  lunchbox: {
    id: 4201030,
    when: when.roundEnds,
    fires: [[buffs.lunch, 100]],
    times: 100,
    name: ['爱心便当', 'Packed Lunch'],
    desc: [
      '每回合结束时，血最少的队友恢复 4% 生命。',
      'After every round the friend with the least health gets 4% of the maximum back, crusts cut off.',
    ],
  },
  headStart: {
    id: 4201031,
    when: when.waveStarts,
    fires: [[buffs.headStart, 100]],
    name: ['起床气', 'Not a Morning Person'],
    desc: ['每波开始时增加 20 怒气。', "Starts every wave with 20 more anger. Don't ask how the night was."],
  },
  partingGift: {
    id: 4201032,
    when: when.dying,
    fires: [[buffs.partingGift, 100]],
    name: ['化悲愤为力量', 'Tell Them I Was Tall'],
    desc: [
      '倒下时，全队增加 50 怒气。',
      'When knocked out, everyone else gains 50 anger. Very dramatic, very useful.',
    ],
  },
  prickly: {
    id: 4201040,
    when: when.struck(2),
    aim: 'attacker',
    fires: [[buffs.prickly, 100]],
    times: 100,
    name: ['浑身是刺', 'Prickly'],
    desc: [
      '每挨两下打，反扎攻击者一下，伤害为自己攻击的 30%。',
      "Every second hit taken stings the attacker for 30% of this partner's attack. Hugs are at your own risk.",
    ],
  },
  sharpener: {
    id: 4201041,
    when: when.attacking(1),
    fires: [[buffs.sharpened, 100]],
    times: 5,
    name: ['越磨越快', 'Show-Off'],
    desc: [
      '每次攻击使怒气技能伤害提高 10 个百分点，每波最多五次。',
      'Every attack adds 10 percentage points to the damage of the special, five times a wave. The crowd goes mild.',
    ],
  },
  /** Sits on whoever is covered in glitter. */
  slipping: {
    id: 4201090,
    when: when.marked(3),
    aim: 'self',
    fires: [[buffs.slipped, 100]],
    times: 100,
    hidden: true,
    name: ['满地亮片', 'Slippery Sequins'],
    desc: ['沾上三次亮片就会滑倒。', 'The third load of glitter makes anyone slip.'],
  },
  bossTantrum: {
    id: 4201091,
    when: when.healthBelow(50),
    fires: [[buffs.tantrum, 100]],
    name: ['恼羞成怒', 'Sore Loser'],
    desc: [
      '生命一旦低于一半，攻击提高 30%，直到战斗结束。',
      'Once below half health, gains 30% attack for good. Somebody needs a nap.',
    ],
  },
  thickHide: {
    id: 4201092,
    when: when.waveStarts,
    fires: [[buffs.thickHide, 100]],
    name: ['铜皮铁骨', 'Built Like a Fridge'],
    desc: ['开场获得生命 15% 的护盾。', 'Starts with a shield worth 15% of its health. Hums a little.'],
  },
} satisfies Record<string, Passive>

export type PassiveName = keyof typeof passives
export const passiveId = (name: PassiveName) => passives[name].id

/**
 * Widened to `Passive`, so that fields which some entries leave out can be read from all of them.
 */
const list = Object.values<Passive>(passives)

/**
 * `oneMore` is an ordinary skill, but it has to be in the table too, because the `killing` trigger
 * refers to it by id. For the others, `cast_effect` must come after `ways.call` to silence its
 * effect, and the aim is the unit itself unless the entry names another, as `prickly` does with
 * its attacker.
 */
export const passiveSkills: Skill[] = [
  oneMore,
  ...list.map(({ id, aim = 'self', fires, hidden, name, desc }) =>
    skill(id, {
      group: group.passive,
      ...ways.call,
      cast_effect: 0,
      ...aimAt(aim),
      ...firing(fires),
      show: hidden ? 0 : 1,
      name: say(`skill.name.${id}`, name),
      desc: say(`skill.desc.${id}`, desc),
    }),
  ),
]

/**
 * An explicit `times` wins; otherwise a passive that can end gets 100, so that it may return, and
 * one that cannot gets 1. `braced` comes out with `times` 100, `etype` 1 and `eparams` 5000,
 * `secondWind` with 1, -1 and 0.
 */
export const passiveRows: Row<'passive_skill_stencil'>[] = list.map(passive => ({
  id: passive.id,
  rate: 100,
  ...passive.when,
  times: passive.times ?? (passive.ends ? 100 : 1),
  etype: ends[passive.ends ?? 'never'],
  eparams: passive.ends ? passive.when.params[0] : 0,
  timesType: 1,
}))
