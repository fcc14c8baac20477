/*
 * Pins down the battle rules as exact numbers: damage, target choice, shields, anger, turn order,
 * buffs and passive skills. Where rows are needed, a test puts them into the shared tables with
 * `fill`, places units in a fresh `arena`, and then compares health, anger, attack or emitted
 * events. Tables come before skills, passives and buffs, because those look up their rows when
 * they are made or applied. Chance is fixed through `arena.chances` or `arena.random`, so the
 * expected results can be worked out by hand.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import type { Row } from '@/config/schema'
import { setTables } from '@/core/app'
import { Attribute } from '@/player/attributes'
import { sampleBuff, sampleSkill, TestArena } from '../../../testing/battle/arena'
import { sampleTables } from '../../../testing/sampleTables'
import { applyBuff } from './buff'
import { DAMAGE_TYPE, hitOf, splitHit } from './damage'
import type { Fighter } from './fighter'
import { outcome, turnOrder } from './round'
import { select } from './selectors'
import { PlayerState, unitEvent } from './terms'

const { SKILL, BUFF, CIRE, TRUE_DAMAGE, SHIELD_DAMAGE } = DAMAGE_TYPE
let arena: TestArena
// Units, listeners and fixed chances of one test must not reach the next, so each starts with its
// own arena.
beforeEach(() => {
  arena = new TestArena()
})

interface Content {
  skills?: ReturnType<typeof sampleSkill>[]
  buffs?: ReturnType<typeof sampleBuff>[]
  passives?: Partial<Row<'passive_skill_stencil'>>[]
}
/**
 * Replaces the tables as a whole, so everything that has to exist together goes into one call. The
 * returned tables let a test pass a row straight to `applyBuff` or `hitOf`.
 */
const fill = ({ skills = [], buffs = [], passives = [] }: Content) => {
  const tables = sampleTables({
    skill_stencil: skills,
    buff_stencil: buffs,
    passive_skill_stencil: passives,
  })
  setTables(tables)
  return tables
}

test('damage', () => {
  const attacker = arena.add(1, 0, {
    ATTACK: 1000,
    BREAK_ARMOR_RATE: 2000,
    HOLY_DAMAGE: 500,
    CRIT: 100,
    CRIT_FACTOR: 5000,
    DAMAGE_RATIO: 1000,
  })
  const target = arena.add(2, 0, { ARMOR: 500, INJURY_REDUCTION_RATE: 1000 })
  // One `chance` answers every draw of the hit. The damage is rounded to one decimal so that
  // floating point noise can't fail the comparison, and null stands for no hit at all.
  const hit = (fields: Parameters<typeof sampleSkill>[1], chance = 0.5, split = 1) => {
    const skill = fill({ skills: [sampleSkill(1, fields)] }).skill_stencil.get(1)!
    const { damage, type } = hitOf(skill, attacker, target, split, () => chance) ?? {}
    return damage === undefined ? null : [Math.round(damage * 10) / 10, type]
  }
  // A fifth of the 500 armour is broken, which leaves 1000 - 400 = 600. Then 600 × 1.2 × 1.05 for
  // holy damage × 0.9 for the target's reduction gives 680.4.
  expect(hit({ hurtRatio: 12000 })).toEqual([680.4, SKILL])
  // A draw of 0.01 is low enough for a critical hit, which adds half: 680.4 × 1.5 = 1020.6.
  expect(hit({ hurtRatio: 12000 }, 0.01)).toEqual([1020.6, SKILL | CIRE])
  // With the switch on, the attacker's damage ratio joins the skill's: 600 × (1.2 + 0.1) × 0.945 =
  // 737.1.
  expect(hit({ hurtRatio: 12000, hurtRatioSwitch: 1 })).toEqual([737.1, SKILL])
  // This attack type leaves `hurtRatio` out: 600 × 0.945 = 567. The next one passes by the armour
  // instead: 1000 × 0.945 = 945.
  expect(hit({ hurtRatio: 12000, attackType: 1 })).toEqual([567, SKILL])
  expect(hit({ attackType: 5 })).toEqual([945, SKILL | TRUE_DAMAGE])
  // The hit is shared by three: 600 × 0.9 × 0.945 = 510.3, a third of which is 170.1.
  expect(hit({ attackType: 7, hurtRatio: 9000 }, 0.5, 3)).toEqual([170.1, SKILL])
  expect(hit({ attackType: 3 })).toBeNull()
  // Changed last, as all hits above share this target. Armour far beyond the attack still lets 100
  // through instead of turning the damage negative.
  target.setAttrValue(Attribute.ARMOR, 9000)
  expect(hit({})).toEqual([100, SKILL])
})

test('selectors', () => {
  // Places run from 1 to 4, and attack rises with the place from 0 to 3. The two units with 10
  // health show that equals keep their order.
  const units = [30, 10, 20, 10].map((hp, i) => arena.add(2, i + 1, { HP: hp, ATTACK: i }))
  const attacker = arena.add(1, 2)
  const places = (id: number, count = 99, from = units) =>
    select(id, attacker, from, count).map(({ LogicIndex }) => LogicIndex)
  expect(places(1)).toEqual([2, 4, 3, 1])
  expect(places(2, 2)).toEqual([1, 3])
  expect(places(3)).toEqual([4, 3, 2, 1])
  // From place 2 the order is 2, 1, 0, 5, 4, 3; places 0 and 5 are empty and drop out.
  expect(places(11)).toEqual([2, 1, 4, 3])
  expect(places(22)).toEqual([1])
  expect(places(23, 1)).toEqual([2])
  // Only places 2 and 3 are offered, so the front row is empty and everybody offered is taken.
  expect(places(22, 99, units.slice(1, 3))).toEqual([2, 3])
  expect(places(10)).toEqual([])
  // The draws pick from a shrinking list: 0.5 × 4 takes index 2, place 3; then 0 takes place 1;
  // 0.99 × 2 takes index 1, place 4; place 2 is left.
  arena.chances = [0.5, 0, 0.99, 0]
  expect(places(9)).toEqual([3, 1, 4, 2])
})

test('a hit lands in parts, and shields take it first', () => {
  fill({ skills: [sampleSkill(1, { interval_damage: ['0.2:0.3', '0.4:0.3', '0.6'] })] })
  // Shares are rounded down, 30.3 to 30, and the last part takes whatever remains, 101 - 60 = 41,
  // so no damage gets lost.
  expect(splitHit(101, 1).map(({ amount }) => amount)).toEqual([30, 30, 41])

  const unit = arena.add(2, 0)
  const attacker = arena.add(1, 0)
  const shown = vi.spyOn(unit, 'onDamage')
  const first = unit.addShield(30)
  unit.addShield(50)
  // The older shield is used up first: 60 takes all its 30 and 30 of the other's 50. Removing it
  // afterwards therefore costs the unit nothing.
  unit.hurt(attacker, 60, SKILL, 1)
  expect([unit.hp, unit.shieldVal]).toEqual([1000, 20])
  unit.delShield(first)
  shown.mockClear()
  unit.hurt(attacker, 100, SKILL, 1)
  expect([unit.hp, unit.shieldVal]).toEqual([920, 0])
  // The parts are 30, 30 and 40. The last 20 of the shield split the first part in two, and only
  // the absorbed piece carries the shield flag.
  expect(shown.mock.calls.map(([, amount, type]) => [amount, type])).toEqual([
    [20, SKILL | SHIELD_DAMAGE],
    [10, SKILL],
    [30, SKILL],
    [40, SKILL],
  ])

  const killed = vi.fn()
  attacker.events.on(unitEvent.KILL_TARGET, killed)
  unit.hurt(attacker, 5000, SKILL, 1)
  // The second blow meets a fallen unit and must not report another kill.
  unit.hurt(attacker, 5000, SKILL, 1)
  expect([unit.isDeath, killed.mock.calls]).toEqual([true, [[unit]]])
})

test('anger chooses the skill; casting costs it and being struck gives it', () => {
  fill({ skills: [sampleSkill(1), sampleSkill(2, { group: 2 })] })
  const unit = arena.add(1, 0)
  const target = arena.add(2, 0)
  // The costly skill goes in first, the same order as in `equip`. At 100 anger both could be cast,
  // and this one has to win.
  unit.SetSkill(2, 0, () => unit.hasMaxAnger)
  unit.SetSkill(1, 0)
  const cast = () => {
    const skill = unit.nextSkill!
    // Anger is paid before the hits and gained after them. The first cast lifts 50 to 100, the
    // second spends it all and earns nothing, the third earns 50 again.
    skill.payAnger()
    const targets = skill.getTargets()
    skill.on_skill_end(
      targets,
      targets.reduce((sum, t) => sum + skill.execTargetAction(t), 0),
    )
    return [skill.config.id, unit.anger, target.anger]
  }
  unit.anger = 50
  expect([cast(), cast(), cast()]).toEqual([
    [1, 100, 5],
    [2, 0, 10],
    [1, 50, 15],
  ])
})

test('turns and results', () => {
  const slow = arena.add(1, 0, { SPEED: 10 })
  const fast = arena.add(2, 0, { SPEED: 30 })
  const equal = arena.add(2, 1, { SPEED: 10 })
  // This unit is given no speed and so is missing from the order below.
  arena.add(2, 2)
  const order = () => turnOrder([...arena.team1.values(), ...arena.team2.values()])
  expect(order()).toEqual([fast, slow, equal])
  // The temporary value is added to the 10, and 35 beats 30.
  slow.setTempAttibuteValue(Attribute.SPEED, 25)
  expect(order()[0]).toBe(slow)
  expect(outcome(arena.team1, arena.team2)).toBeNull()
  for (const unit of arena.team2.values()) unit.hp = 0
  expect(outcome(arena.team1, arena.team2)).toBe(2)
  // Now both sides are down, which counts as lost for side 1.
  slow.hp = 0
  expect(outcome(arena.team1, arena.team2)).toBe(1)
})

test('what buffs do', () => {
  const state = ({ hp, anger, shieldVal }: Fighter) => ({ hp, anger, shieldVal })
  // Ratios are in ten-thousandths. The healing cases take 10% of the unit's 1000 maximum and 50%
  // of the 300 damage dealt; the harmful ones take 50% of the caster's 200 attack, then 200 attack
  // less 40 armour. The shields are 10% of the unit's maximum and of the caster's 2000.
  const cases: [buff: Parameters<typeof sampleBuff>[1], changes: Partial<ReturnType<typeof state>>][] = [
    [{ actionType: 1, params: [1, 1000] }, { hp: 600 }],
    [{ actionType: 1, params: [2, 5000], buff_type: 2 }, { hp: 400 }],
    [{ actionType: 1, params: [3, 5000] }, { hp: 650 }],
    [{ actionType: 1, params: [4, 5000], buff_type: 2 }, { hp: 340 }],
    [{ actionType: 2, params: [30], buff_type: 2 }, { anger: 20 }],
    [{ actionType: 9, params: [1, 1000] }, { shieldVal: 100 }],
    [{ actionType: 9, params: [4, 1000] }, { shieldVal: 200 }],
  ]
  for (const [fields, changes] of cases) {
    const { buff_stencil } = fill({ buffs: [sampleBuff(1, fields)] })
    const caster = arena.add(1, 0, { ATTACK: 200, HP: 2000 })
    const unit = arena.add(2, 0, { ARMOR: 40 })
    Object.assign(unit, { hp: 500, anger: 50 })
    applyBuff(buff_stencil.get(1)!, unit, caster, 300)
    // The changes are laid over the starting state, so a buff that touches anything else fails
    // too.
    expect(state(unit), JSON.stringify(fields)).toEqual({ hp: 500, anger: 50, shieldVal: 0, ...changes })
  }
  // Armour above the attack must not heal.
  const { buff_stencil } = fill({ buffs: [sampleBuff(1, { actionType: 1, params: [4, 1], buff_type: 2 })] })
  const unit = arena.add(2, 0, { ARMOR: 900 })
  unit.hp = 500
  applyBuff(buff_stencil.get(1)!, unit, unit, 0)
  expect(unit.hp).toBe(500)
})

test('some can be neither hurt nor healed for a while', () => {
  const unit = arena.add(1, 0)
  const heard = vi.fn()
  unit.events.on(unitEvent.PLAYER_HURT, heard)
  // `setState` gives a handle, and `delState` needs that handle to lift just this one hold.
  const holds = [PlayerState.PROHIBIT_WOUND, PlayerState.PROHIBIT_CURE].map(state => unit.setState(state))
  unit.hurt(null, 100, BUFF)
  expect([unit.hp, heard.mock.calls.length]).toEqual([1000, 0])
  unit.delState(holds[0])
  unit.hurt(null, 100, BUFF)
  // Healing is still held here, so the 50 must have no effect.
  unit.cure(unit, 50)
  expect(unit.hp).toBe(900)
  unit.delState(holds[1])
  unit.cure(unit, 500)
  expect(unit.hp).toBe(1000)
})

test('how long buffs last, how many there are, and what takes them away', () => {
  const { buff_stencil } = fill({
    buffs: [
      sampleBuff(1, { actionType: 3, params: [Attribute.ATTACK, 2000, 0], layer: 2, round: 2 }),
      sampleBuff(2, { actionType: 4, params: [PlayerState.VERTIGO], buff_type: 2 }),
      sampleBuff(3, { actionType: 1, params: [1, 1000], buff_type: 2, actionTime: 2, round: 2 }),
      sampleBuff(4, { actionType: 6, actionTime: 1 }),
      sampleBuff(5, { actionType: 1, params: [1, 0], actionTime: 2, round: 2, layer: 3, buff_effect: 7 }),
    ],
  })
  const unit = arena.add(1, 0)
  const give = (id: number, to = unit) => applyBuff(buff_stencil.get(id)!, to, to, 0)
  const attack = () => unit.getAttibuteValue(Attribute.ATTACK)

  // Two layers are the limit, so the third adds nothing. Each gives 20% of the base 100, hence 140
  // and not 144.
  for (let i = 0; i < 3; i++) give(1)
  expect([attack(), unit.buffs.length]).toEqual([140, 2])
  give(2)
  give(3)
  expect(unit.HasState(PlayerState.VERTIGO)).toBe(true)
  arena.round(1)
  expect([unit.HasState(PlayerState.VERTIGO), attack(), unit.hp]).toEqual([false, 140, 900])
  arena.round(2)
  expect([unit.buffs, attack(), unit.hp]).toEqual([[], 100, 800])

  give(1)
  give(2)
  // Cleansing removes the harmful buff, keeps the helpful one and doesn't stay on the unit itself.
  give(4)
  expect(unit.buffs.map(({ config }) => config.id)).toEqual([1])

  // Of several copies only the newest glows.
  const glow = vi.spyOn(unit, 'add_effect').mockReturnValue(1)
  for (let i = 0; i < 3; i++) give(5)
  arena.round(1)
  expect(glow).toHaveBeenCalledTimes(1)
  // Death ends all buffs at once, and none may go on listening for the end of a round.
  unit.hurt(null, 5000, BUFF)
  expect([unit.buffs, arena.events.hasEventListener('battle_round_end')]).toEqual([[], false])
})

test('what sets passive skills off', () => {
  // Every firing adds a flat 1 to attack, so attack above 100 counts the firings. High limits on
  // layers and rounds keep copies from being refused or running out.
  const buffs = [sampleBuff(1, { actionType: 3, params: [Attribute.ATTACK, 1, 1], layer: 99, round: 99 })]
  const skills = [
    sampleSkill(7, { group: 3, actionType: 3, buff_id_1: [1], buff_ratio_1: [100] }),
    sampleSkill(8, { group: 2 }),
  ]
  type Play = (unit: Fighter) => void
  const times =
    (play: Play) =>
    (count: number): Play =>
    unit => {
      for (let i = 0; i < count; i++) play(unit)
    }
  const hits = times(unit => unit.hurt(null, 100, BUFF))
  const casts = times(unit => unit.events.emit(unitEvent.PLAYER_ATTACK))
  const rounds =
    (numbers: number[], play?: Play): Play =>
    unit => {
      for (const number of numbers) arena.round(number, () => play?.(unit))
    }
  const healedAfter =
    (play: Play): Play =>
    unit => {
      // The passive fires at 90% health; healing to the full then crosses its 95% threshold and
      // ends the buff.
      play(unit)
      unit.hp = unit.maxHP
    }
  // Hits take 100 of 1000 health. With a threshold of 85%, three hits leave 90%, 80% and 70%, so
  // low health fires twice and high health once.
  const cases: [
    name: string,
    passive: Partial<Row<'passive_skill_stencil'>>,
    play: (unit: Fighter) => void,
    firings: number,
  ][] = [
    ['low health', { stype: 1, params: [8500] }, hits(3), 2],
    ['once a wave', { stype: 1, params: [9500], times: 1 }, hits(2), 1],
    ['once a round', { stype: 1, params: [9500], times: 1, timesType: 2 }, rounds([1, 2], hits(2)), 2],
    ['high health', { stype: 6, params: [8500] }, hits(3), 1],
    ['every second cast', { stype: 2, params: [2] }, casts(3), 1],
    ['every second hit', { stype: 3, params: [2] }, hits(4), 2],
    ['start of a wave', { stype: 4 }, rounds([1, 2, 1]), 2],
    ['end of a round', { stype: 9 }, rounds([1, 2]), 2],
    ['marks only', { stype: 7 }, rounds([1], hits(1)), 0],
    ['bad luck', { stype: 9, rate: 0 }, rounds([1]), 0],
    ['gone when healed', { stype: 1, params: [9500], etype: 1 }, healedAfter(hits(1)), 0],
  ]
  for (const [name, passive, play, firings] of cases) {
    fill({
      skills,
      buffs,
      passives: [{ id: 7, rate: 99, times: 100, etype: -1, timesType: 1, params: [0], ...passive }],
    })
    arena = new TestArena()
    const unit = arena.add(1, 0)
    unit.SetPSkill(7)
    // A draw of 0.5 becomes 50, which passes a rate of 99 and fails a rate of 0.
    arena.chances = Array(40).fill(0.5)
    play(unit)
    expect(unit.getAttibuteValue(Attribute.ATTACK) - 100, name).toBe(firings)
    unit.resetPSkills()
    unit.clearPSkills()
    expect([unit.buffs.length, arena.events.hasEventListener('battle_round_start')], name).toEqual([0, false])
  }
})

test('the dying, the avengers and the marked', () => {
  const { buff_stencil } = fill({
    skills: [
      sampleSkill(1),
      sampleSkill(10, {
        group: 3,
        actionType: 2,
        selectorType: 1,
        count: 9,
        buff_id_1: [1],
        buff_ratio_1: [100],
      }),
      sampleSkill(11, { group: 3, actionType: 5, buff_id_1: [2], buff_ratio_1: [100] }),
      sampleSkill(12, { group: 3 }),
      sampleSkill(13, { group: 3, actionType: 3, buff_id_1: [4], buff_ratio_1: [100] }),
    ],
    buffs: [
      sampleBuff(1, { actionType: 2, params: [40], actionTime: 1 }),
      sampleBuff(2, { actionType: 1, params: [2, 5000], buff_type: 2, actionTime: 1 }),
      sampleBuff(3, { actionType: 8, params: [1, 13], buff_type: 2, round: 99 }),
      sampleBuff(4, { actionType: 4, params: [PlayerState.VERTIGO], buff_type: 2 }),
    ],
    passives: [
      { id: 10, stype: 5, rate: 99, times: 1, params: [0] },
      { id: 11, stype: 3, rate: 99, times: 100, params: [1] },
      { id: 12, stype: 8, rate: 99, times: 100, params: [1, 0] },
      { id: 13, stype: 7, rate: 99, params: [3] },
    ],
  })
  arena.random = () => 0.5
  const martyr = arena.add(1, 0, { HP: 10 })
  const friend = arena.add(1, 1)
  const foe = arena.add(2, 0)
  martyr.SetPSkill(10)
  martyr.SetPSkill(11)
  foe.SetPSkill(11)
  foe.SetPSkill(12)
  // Both answer every hit, until one of them has fallen.
  martyr.hurt(foe, 1, SKILL, 1)
  // The martyr's answer costs the foe 50, and the foe's answer kills the martyr. The martyr's
  // passive is still firing then, so it doesn't answer again, and its death gives the friend 40
  // anger.
  expect([martyr.isDeath, friend.anger, foe.hp]).toEqual([true, 40, 950])

  friend.hp = 1
  friend.hurt(foe, 10, SKILL, 1)
  // The extra blow for a kill waits in the queue instead of being cast at once.
  expect(foe.waitSkill.map(({ config }) => config.id)).toEqual([1])

  const mark = () => applyBuff(buff_stencil.get(3)!, foe, foe, 0)
  mark()
  mark()
  // Marks gather in a single buff, and only the third sets off passive 13, which asks for 3.
  expect([foe.buffs.length, foe.HasState(PlayerState.VERTIGO)]).toEqual([1, false])
  mark()
  expect(foe.HasState(PlayerState.VERTIGO)).toBe(true)
})
