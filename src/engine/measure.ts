import { director } from './director'
import type { Node } from './node'

// Texts and rows find their size when somebody asks for it, at the latest before drawing.
// So a label whose text, font and width change together is measured once.

const waiting = new Map<Node, Set<() => void>>()

export function measureLater(node: Node, work: () => void) {
  const works = waiting.get(node)
  if (works) works.add(work)
  else waiting.set(node, new Set([work]))
}

/** Brings the node's size up to date. */
export function measure(node: Node) {
  const works = waiting.get(node)
  if (!works) return
  waiting.delete(node)
  for (const work of works) work()
}

// What is hidden can wait until it is shown.
director.inPhase('measure', () => {
  const hasTime = director.spareTime()
  for (const node of waiting.keys()) {
    if (node.isGone) waiting.delete(node)
    if (!node.activeInHierarchy) continue
    if (!hasTime()) return
    director.guard(() => measure(node))
  }
})
