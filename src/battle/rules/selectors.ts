import { Attribute } from '@/player/attributes'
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
const highest = (value: Value) => lowest(unit => -value(unit))

const of =
  (attribute: Attribute): Value =>
  unit =>
    unit.getAttibuteValue(attribute)
const hp: Value = unit => unit.hp
const anger: Value = unit => unit.anger

const shuffled: Selector = (_, candidates, random) => {
  const left = candidates.slice()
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
  const places = NEAREST[attacker.LogicIndex % NEAREST.length] ?? []
  return places.flatMap(place => candidates.find(({ LogicIndex }) => LogicIndex === place) ?? [])
}

/** A row, or everybody once nobody is left in it. */
const row =
  (...places: number[]): Selector =>
  (_, candidates) => {
    const found = candidates.filter(({ LogicIndex }) => places.includes(LogicIndex))
    return found.length ? found : candidates
  }

/** By the ids that skills and buffs name. */
const selector: Record<number, Selector> = {
  1: lowest(hp),
  2: highest(hp),
  3: highest(of(Attribute.ATTACK)),
  4: lowest(of(Attribute.ATTACK)),
  5: highest(of(Attribute.ARMOR)),
  6: lowest(of(Attribute.ARMOR)),
  7: highest(of(Attribute.SPEED)),
  8: lowest(of(Attribute.SPEED)),
  9: shuffled,
  11: nearest,
  12: highest(of(Attribute.CRIT)),
  13: lowest(of(Attribute.CRIT)),
  14: highest(of(Attribute.HIT)),
  15: lowest(of(Attribute.HIT)),
  18: highest(of(Attribute.DODGE)),
  19: lowest(of(Attribute.DODGE)),
  20: highest(anger),
  21: lowest(anger),
  22: row(0, 1, 5),
  23: row(2, 3, 4),
}

/** Nobody for an id that does not exist. */
export const select = (id: number, attacker: Fighter, candidates: Fighter[], count: number) =>
  selector[id]?.(attacker, candidates, attacker.owner.random).slice(0, count) ?? []
