import { whenDue } from '../game/moments'
import { part, type Role } from '../game/role'
import { sendDrops } from '../social/mail'

const LETTER = 9430502

/** What a player earned in events that are over and did not claim. */
const leftovers = part('leftovers', () => ({ drops: [] as number[] }))

/** Nothing that was earned ends with its event: one letter brings all of it as soon as the player is there. */
export function owe(role: Role, drops: number[]) {
  leftovers(role).drops.push(...drops)
}

whenDue(role => {
  const { drops } = leftovers(role)
  if (drops.length) sendDrops(role, LETTER, drops.splice(0))
})
