/*
 * Decides whom skills and buffs reach, and in what order. `select` finds the selector by its
 * number, gives it candidates that `Skill` has already narrowed to the living, takes chance from
 * the attacker's battle and cuts the result to `count`. Selectors leave the candidates array as it
 * was.
 */
import { Attribute } from '@/player/attributes'
import { First } from './codes'
import type { Fighter } from './fighter'
import { below, type Random } from './random'
import { TEAM_TYPE } from './terms'

/** Puts the living units of a team in the order in which they are taken. */
type Selector = (attacker: Fighter, candidates: Fighter[], random: Random) => Fighter[]
type Value = (unit: Fighter) => number

const lowest =
  (value: Value): Selector =>
  (_, candidates) =>
    candidates.slice().sort((a, b) => value(a) - value(b))
/**
 * Negating the value, rather than reversing the result, keeps equals in their original order.
 */
const highest = (value: Value) => lowest(unit => -value(unit))

const of =
  (attribute: Attribute): Value =>
  unit =>
    unit.getAttibuteValue(attribute)
const hp: Value = unit => unit.hp
const anger: Value = unit => unit.anger

const shuffled: Selector = (_, candidates, random) => {
  const left = candidates.slice()
  // Each draw removes its unit, so nobody comes twice; `candidates` only sets the number of draws.
  return candidates.map(() => left.splice(below(random, left.length), 1)[0])
}

/** Whom a unit turns to first, by its own place. */
const NEAREST = [
  [0, 1, 2, 3, 4, 5],
  [1, 0, 2, 4, 3, 5],
  [2, 1, 0, 5, 4, 3],
]
const nearest: Selector = (attacker, candidates) => {
  if (attacker.isOf(TEAM_TYPE.MCV)) return []
  // Places 3 to 5 reuse the rows of 0 to 2: place 4 starts with 1.
  const places = NEAREST[attacker.LogicIndex % NEAREST.length] ?? []
  // The empty array makes `flatMap` skip places where no candidate stands.
  return places.flatMap(place => candidates.find(({ LogicIndex }) => LogicIndex === place) ?? [])
}

/** A row, or everybody once nobody is left in it. */
const row =
  (...places: number[]): Selector =>
  (_, candidates) => {
    const found = candidates.filter(({ LogicIndex }) => places.includes(LogicIndex))
    return found.length ? found : candidates
  }

/**
 * `satisfies` demands a selector for each `First`, while the looser declared type lets `select`
 * look up unknown numbers.
 */
const selectors: Partial<Record<number, Selector>> = {
  [First.LEAST_HEALTH]: lowest(hp),
  [First.MOST_HEALTH]: highest(hp),
  [First.MOST_ATTACK]: highest(of(Attribute.ATTACK)),
  [First.LEAST_ATTACK]: lowest(of(Attribute.ATTACK)),
  [First.MOST_ARMOR]: highest(of(Attribute.ARMOR)),
  [First.LEAST_ARMOR]: lowest(of(Attribute.ARMOR)),
  [First.FASTEST]: highest(of(Attribute.SPEED)),
  [First.SLOWEST]: lowest(of(Attribute.SPEED)),
  [First.ANYBODY]: shuffled,
  [First.NEAREST]: nearest,
  [First.MOST_CRIT]: highest(of(Attribute.CRIT)),
  [First.LEAST_CRIT]: lowest(of(Attribute.CRIT)),
  [First.MOST_HIT]: highest(of(Attribute.HIT)),
  [First.LEAST_HIT]: lowest(of(Attribute.HIT)),
  [First.MOST_DODGE]: highest(of(Attribute.DODGE)),
  [First.LEAST_DODGE]: lowest(of(Attribute.DODGE)),
  [First.ANGRIEST]: highest(anger),
  [First.CALMEST]: lowest(anger),
  [First.FRONT_ROW]: row(0, 1, 5),
  [First.BACK_ROW]: row(2, 3, 4),
} satisfies Record<First, Selector>

/** Nobody for an id that does not exist. */
export const select = (id: number, attacker: Fighter, candidates: Fighter[], count: number) =>
  selectors[id]?.(attacker, candidates, attacker.owner.random).slice(0, count) ?? []
