import { playSound } from '@/core/sounds'
import { host } from '@/engine/host'

/** Milliseconds within which a find is greeted and its box opens, or the other way round: one fanfare for both. */
const BOTH = 900

let last = { greeted: '', at: Number.NEGATIVE_INFINITY }

/** Greets what the player has found, or the box with all of it. */
export function fanfare(greeted: 'find' | 'box') {
  const at = host.now()
  if (greeted !== last.greeted && at - last.at < BOTH) return
  last = { greeted, at }
  playSound('reward')
}
