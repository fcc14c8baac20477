import { Constant } from './constant'
import type { Fighter } from './fighter'
import { LOST, outcome, turnOrder } from './round'
import type { Skill } from './skill'
import { type Arena, BATTLE_ROUND_END, BATTLE_ROUND_START, PlayerState, unitEvent } from './terms'

/** Follows a fight. */
export interface Witness {
  onCast(unit: Fighter, skill: Skill, targets: Fighter[]): void
  onCastEnd(unit: Fighter): void
  onRoundEnd(round: number): void
}

/** A whole battle in one go. Side 1 has lost when it hasn't won after the last round. */
export function fight(arena: Arena, vehicles: Fighter[], witness: Witness) {
  const { team1, team2, events } = arena
  for (let round = 1; round <= Constant.MAX_ROUND; round++) {
    events.emit(BATTLE_ROUND_START, round)
    playRound(arena, vehicles, witness)
    events.emit(BATTLE_ROUND_END, round)
    witness.onRoundEnd(round)
    const result = outcome(team1, team2)
    if (result) return result
  }
  return LOST
}

/** Equally fast ones of both sides take turns, the attacker first. */
const alternate = ({ team1, team2 }: Arena) =>
  [...team1.values(), ...team2.values()].sort((a, b) => a.LogicIndex - b.LogicIndex)

function playRound(arena: Arena, vehicles: Fighter[], witness: Witness) {
  const { team1, team2 } = arena
  const order = turnOrder(alternate(arena))
  for (const unit of [...vehicles, ...order]) {
    if (outcome(team1, team2)) return
    if (!unit.isDeath && !unit.HasState(PlayerState.VERTIGO)) act(unit, witness)
  }
}

function act(unit: Fighter, witness: Witness) {
  unit.updateWaitSkills()
  // Skills that join meanwhile are cast too.
  for (const skill of unit.waitSkill) {
    unit.events.emit(unitEvent.PLAYER_ATTACK)
    if (unit.isDeath) return
    const targets = skill.getTargets()
    if (!targets.length) continue
    skill.payAnger()
    witness.onCast(unit, skill, targets)
    skill.strike(targets)
    witness.onCastEnd(unit)
  }
}
