import type { Node } from '@/engine/node'
import { Tween, tween } from '@/engine/tween'

const POP_TAG = 10020

/** How rows and cells come in: they grow a little too large and fall back. */
export function popIn(node: Node, delay = 0) {
  Tween.stopAll(node, POP_TAG)
  node.scale = 0.8
  node.opacity = 0
  tween(node).tag(POP_TAG).delay(delay).to(0.1, { scale: 1.1 }).to(0.05, { scale: 1 }).unTimeScale().start()
  tween(node).tag(POP_TAG).delay(delay).to(0.1, { opacity: 255 }).start()
}

/** Bends a straight flight to one side, left or right by chance: most in its middle, not at its ends. */
export function bend(arc: number) {
  const side = Math.random() < 0.5 ? -1 : 1
  return (node: Node, part: number) => {
    node.x += arc * Math.sin(Math.PI * part) * side
  }
}
