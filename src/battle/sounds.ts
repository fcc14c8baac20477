import { playSound, type Sound } from '@/core/sounds'
import { host } from '@/engine/host'
import type { Node } from '@/engine/node'

/** Milliseconds from one sound to the next of its kind: blows that fall together are heard as one. */
const GAP = 90

const last = new Map<Sound, number>()

/** A sound of the fight, from a node in it. What goes on behind another screen is silent. */
export function playFightSound(name: Sound, from: Node, volume = 1) {
  const now = host.now()
  if (now - (last.get(name) ?? Number.NEGATIVE_INFINITY) < GAP || !isSeen(from)) return
  last.set(name, now)
  playSound(name, volume)
}

function isSeen(node: Node | null): boolean {
  return !node || (node.view.renderable && node.opacity > 0 && isSeen(node.parent))
}
