import { playSound, type Sound } from '@/core/sounds'
import type { Node } from '@/engine/node'

/** A sound of the fight, from a node in it. What goes on behind another screen is silent. */
export function playFightSound(name: Sound, from: Node, volume = 1) {
  if (isSeen(from)) playSound(name, volume)
}

function isSeen(node: Node | null): boolean {
  return !node || (node.view.renderable && node.opacity > 0 && !node.isUnseen && isSeen(node.parent))
}
