import { director } from './director'
import type { Node } from './node'

// Texts and rows find their size when somebody asks for it, at the latest before drawing.
// So a label whose text, font and width change together is measured once.

const works = new WeakMap<Node, Set<() => void>>()
/** Who is measured in the next frames. What is hidden waits until it is shown. */
const due = new Set<Node>()
/** Those that lay out their children. They are measured first: until then the children lie in a heap. */
const rows = new WeakSet<Node>()

export function measureLater(node: Node, work: () => void, isRow = false) {
  if (isRow) rows.add(node)
  const waiting = works.get(node)
  if (waiting) waiting.add(work)
  else works.set(node, new Set([work]))
  if (node.activeInHierarchy) due.add(node)
}

/** Brings the node's size up to date. */
export function measure(node: Node) {
  const waiting = works.get(node)
  if (!waiting) return
  works.delete(node)
  for (const work of waiting) work()
}

/** The node can be seen from now on. */
export function measureShown(node: Node) {
  if (works.has(node)) due.add(node)
}

director.inPhase('measure', () => {
  const hasTime = director.spareTime()
  for (const isFirst of [true, false]) {
    for (const node of due) {
      if (isFirst && !rows.has(node)) continue
      if (node.activeInHierarchy && !hasTime()) return
      due.delete(node)
      if (node.activeInHierarchy) director.guard(() => measure(node))
    }
  }
})
