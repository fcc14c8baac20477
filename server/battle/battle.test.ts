/*
 * Fights thousands of battles between squads drawn from a seed, rebuilds each from its record
 * alone, and compares the outcome with the units that really fought. The replay also throws as
 * soon as a record breaks a rule, such as acting while dead. A second test measures how much a
 * faster squad gains over an equal one. Both need the server set up first, since squads are built
 * from the tables.
 */
import { beforeAll, expect, test } from 'vitest'
import { type ActionData, ActionType, type Character, type RoundData, VEHICLE } from '@/battle/battleResult'
import { partnerMakeup } from '@/battle/rules/makeup'
import { type Random, seeded } from '@/battle/rules/random'
import { tables } from '@/core/app'
import { clamp } from '@/engine/math'
import { Attribute } from '@/player/attributes'
import { testServer } from '../../testing/server'
import { battle, type Fought } from './battle'
import { heroes, monsters, type Side } from './sides'

beforeAll(() => {
  testServer()
})

/** A squad as chance makes it, now and then with monsters in place of partners. */
function anySide(random: Random, owner: number): Side {
  // Whole numbers from 0 up to, but not including, the limit.
  const below = (limit: number) => Math.floor(random() * limit)
  const any = <T>(list: readonly T[]) => list[below(list.length)]
  const vehicle = {
    pid: owner,
    cid: tables.car.getDataList()[0].id,
    skills: [0, 1, 2, 3].map(() => (random() < 0.3 ? 0 : any(tables.car_skill.getDataList()).skill)),
    firmware: [],
  }
  if (random() < 0.2) {
    const ids = Array.from({ length: 6 }, () => any(tables.monster_stencil.getDataList()).id)
    const levels = ids.map(() => 1 + below(40))
    // All nine factors are the same number, from 1 to just under 2.
    return { ...monsters(ids, levels, Array(9).fill(1 + random())), vehicle }
  }
  // One to five partners, on places from 0 without gaps.
  const fighters = Array.from({ length: 1 + below(5) }, (_, place) => {
    const { id, job, initSkin } = any(tables.pet.getDataList())
    const att = [
      { key: Attribute.ATTACK, val: 100 + below(900) },
      { key: Attribute.HP, val: 1000 + below(9000) },
      { key: Attribute.ARMOR, val: below(200) },
      { key: Attribute.SPEED, val: 1 + below(50) },
      { key: Attribute.CRIT, val: below(4000) },
      { key: Attribute.CRIT_FACTOR, val: below(10_000) },
      { key: Attribute.HIT, val: 10_000 },
      { key: Attribute.DODGE, val: below(5000) },
      { key: Attribute.AVOID_CONTROL_RATE, val: below(10_000) },
      { key: Attribute.DMG_MELEE_RESIST, val: below(10_000) },
    ]
    const makeup = partnerMakeup({ cid: id, section: below(6), pet_skin: initSkin, att })
    return { place, cid: id, job, lv: 1, star: 0, skin: initSkin, ff: 0, makeup, anger: below(60) }
  })
  return { fighters, vehicle }
}

const must = (isSo: boolean, what: string) => {
  if (!isSo) throw new Error(what)
}

/** What a replay makes of a record. It computes nothing. */
class Replay {
  readonly units = new Map<
    number,
    { unit: Character; hp: number; anger: number; shields: Map<number, number>; taken: number }
  >()
  healed = 0

  /**
   * All units must be known before the first round is played, since actions find them by pid.
   */
  constructor({ result: { bd } }: Fought) {
    for (const unit of bd.cs) {
      this.units.set(unit.pid, { unit, hp: unit.ch, anger: unit.ca, shields: new Map(), taken: 0 })
    }
    for (const text of bd.rs) this.round(JSON.parse(text))
  }

  /**
   * Actions on units outside the targets come first, among them what happened since the last
   * action. Then the actor takes his anger from a, the targets are struck, and aa gives his anger
   * at the end. The record has no separate anger entry for a unit while it acts, so a and aa must
   * stand in for it.
   */
  private round({ ads, eds = [] }: RoundData) {
    for (const { pid, selectTargets, actions, a, aa } of ads) {
      const actor = this.units.get(pid)!
      must(selectTargets.length > 0, 'an action has targets')
      const isHit = (action: ActionData) => selectTargets.includes(action.pid)
      for (const action of actions) if (!isHit(action)) this.apply(action)
      // Checked only after the earlier actions, which may have changed his health. Vehicles are
      // recorded with health 0 and are exempt.
      must(actor.unit.t === VEHICLE || actor.hp > 0, 'whoever acts is alive')
      actor.anger = a
      for (const action of actions) if (isHit(action)) this.apply(action)
      actor.anger = aa
    }
    for (const action of eds) this.apply(action)
  }

  private apply(action: ActionData) {
    const unit = this.units.get(action.pid)!
    // A negative amount heals, at most up to the recorded maximum.
    const lose = (amount: number) => {
      unit.hp = clamp(unit.hp - amount, 0, unit.unit.hm)
    }
    // Holds because the entry that kills a unit is the last one written about it.
    must(unit.hp > 0, 'the dead are left in peace')
    if (action.at === ActionType.HP) {
      const { nhp, shp } = action
      must(Number.isInteger(nhp) && Number.isInteger(shp), 'hits are whole and can be read')
      // What a shield absorbed counts as taken but costs no health: nhp 70 with shp 30 adds 100
      // and takes 70.
      unit.taken += nhp + shp
      lose(nhp)
    }
    if (action.at === ActionType.ANGER) unit.anger = action.anger
    if (action.at === ActionType.BUFF_EFFECT) {
      // The sign tells loss from cure: v of -50 adds 50 to what was taken, v of 50 adds 50 to what
      // was healed.
      unit.taken += Math.max(0, -action.ed.v)
      this.healed += Math.max(0, action.ed.v)
      lose(-action.ed.v)
      if (action.ed.d) unit.hp = 0
    }
    if (action.at === ActionType.SHIELD) {
      // Type 2 removes the shield, 1 brings a new one and 3 sets what is left of a known one.
      if (action.typ === 2) unit.shields.delete(action.shield_id)
      else unit.shields.set(action.shield_id, action.typ === 1 ? action.max_hp : action.shp)
    }
  }
}

test('a replay of any fight ends as the fight did, and the statistics count what it shows', () => {
  const ends = new Set<string>()
  for (let seed = 1; seed <= 3000; seed++) {
    const random = seeded(seed)
    const fought = battle(anySide(random, 200_001), anySide(random, 200_002), random)
    const replay = new Replay(fought)
    for (const unit of fought.teams.flat()) {
      const { hp, anger, shields, taken } = replay.units.get(unit.pid)!
      expect([hp, taken], `health after fight ${seed}`).toEqual([unit.hp, unit.totals.take_damage])
      // Anger and shields of the dead are no longer written down, so only health and damage can be
      // compared.
      if (unit.isDeath) continue
      const shield = [...shields.values()].reduce((sum, left) => sum + left, 0)
      expect([anger, shield], `anger and shields after fight ${seed}`).toEqual([unit.anger, unit.shieldVal])
    }
    const { isWon, result, teams } = fought
    const healed = teams.flat().reduce((sum, { totals }) => sum + totals.treatment, 0)
    // Vehicles heal too, and are in no statistics.
    expect(healed, `healed in fight ${seed}`).toBeLessThanOrEqual(replay.healed)
    const areAllDead = teams.map(team => team.every(({ isDeath }) => isDeath))
    // Both answers must agree: the attacker wins only if all defenders are dead and one of his own
    // lives. Running out of rounds is no win.
    expect([isWon, result.rc === 0], `result of fight ${seed}`).toEqual(
      Array(2).fill(areAllDead[1] && !areAllDead[0]),
    )
    // A win gives "false,true", a loss "true,false", and survivors on both sides "false,false".
    ends.add(areAllDead.join())
  }
  // Won, lost and out of rounds.
  expect(ends.size).toBeGreaterThanOrEqual(3)
})

test('speed helps, and decides no fight by itself', () => {
  // Raises speed by a share: 0.1 makes 100 into 110, and 1 doubles it.
  const squad = (more: number) => {
    const side = heroes([3520201, 3520204, 3520205, 3520206, 3520216], 500)
    for (const { makeup } of side.fighters)
      for (const one of makeup.attributes) if (one.key === Attribute.SPEED) one.val *= 1 + more
    return side
  }
  /** Share of the fights that the faster ones win; they begin in every other one. */
  const won = (more: number) => {
    // Odd seeds let the faster squad attack, even ones let it defend, 200 fights each. A defender
    // also wins when the rounds run out.
    const fights = Array.from({ length: 400 }, (_, seed) =>
      seed % 2
        ? battle(squad(more), squad(0), seeded(seed)).isWon
        : !battle(squad(0), squad(more), seeded(seed)).isWon,
    )
    return fights.filter(Boolean).length / fights.length
  }
  // Of 400 fights, a tenth more speed must win fewer than 240, and double speed more than 240 but
  // fewer than 340. Fixed seeds make the shares repeatable.
  expect(won(0.1)).toBeLessThan(0.6)
  expect(won(1)).toBeGreaterThan(0.6)
  expect(won(1)).toBeLessThan(0.85)
})
