import { MINUTE } from '@/core/dates'
import { Code, refuse } from '../game/refusal'
import { part, type Role } from '../game/role'

const MOST = 100
/** Time in which a point comes back. */
const PACE = 5 * MINUTE

/** What is left of the strength to explore. It has nothing to do with that for the camp. */
const energy = part('explorerEnergy', ({ server }) => ({ left: MOST, restedAt: server.now }))

export function energyOf(role: Role) {
  const mine = energy(role)
  const { server } = role
  mine.restedAt = server.noted(mine.restedAt)
  const points = Math.floor((server.now - mine.restedAt) / PACE)
  mine.left = Math.min(MOST, mine.left + points)
  mine.restedAt += points * PACE
  return mine.left
}

export function spendEnergy(role: Role, cost: number) {
  if (energyOf(role) < cost) refuse(Code.NoExplorerEnergy)
  energy(role).left -= cost
}
