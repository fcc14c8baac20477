import type { Fighter } from './fighter'

export const LOST = 1
export const WON = 2

/** Who acts in a round, the fastest first. Equally fast ones keep their order; without speed nobody acts. */
export const turnOrder = <Unit extends Fighter>(units: Unit[]) =>
  units.filter(unit => unit.attackSpeed > 0).sort((a, b) => b.attackSpeed - a.attackSpeed)

const areDead = (team: ReadonlyMap<number, Fighter>) => {
  for (const unit of team.values()) if (!unit.isDeath) return false
  return true
}

/** How it stands for side 1, null while both fight. When both sides fall together it has lost. */
export function outcome(team1: ReadonlyMap<number, Fighter>, team2: ReadonlyMap<number, Fighter>) {
  if (areDead(team1)) return LOST
  return areDead(team2) ? WON : null
}
