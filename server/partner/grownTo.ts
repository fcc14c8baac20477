import { part, type Role } from '../game/role'

interface Growing {
  id: number
  lv: number
}

/** How far partners and their gear had grown before a fresh start: tasks count each level once. */
const grownTo = part('grownTo', () => ({}) as Record<number, number>)

export function noteGrowth(role: Role, { id, lv }: Growing) {
  grownTo(role)[id] = Math.max(lv, grownTo(role)[id] ?? 0)
}

/** Levels up to `target` that nobody has seen yet. */
export const newLevels = (role: Role, { id, lv }: Growing, target: number) =>
  Math.max(0, target - Math.max(lv, grownTo(role)[id] ?? 0))
