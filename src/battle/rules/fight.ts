import { Constant } from './constant'
import type { Fighter } from './fighter'
import { LOST, outcome } from './round'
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

/**
 * Who acts in a round, drawn anew each time: whoever is twice as fast comes before the other in two of three rounds.
 * A fixed order would let a little more speed win nearly every fight. Without speed nobody acts.
 */
function drawTurns({ team1, team2, random }: Arena) {
  const waits = [...team1.values(), ...team2.values()]
    .filter(unit => unit.attackSpeed > 0)
    .map(unit => ({ unit, wait: -Math.log(1 - random()) / unit.attackSpeed }))
  return waits.sort((a, b) => a.wait - b.wait).map(({ unit }) => unit)
}

function playRound(arena: Arena, vehicles: Fighter[], witness: Witness) {
  const { team1, team2 } = arena
  for (const unit of [...vehicles, ...drawTurns(arena)]) {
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
