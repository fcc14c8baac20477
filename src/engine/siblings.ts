import { AFTER_UPDATE, BEFORE_DRAW, director } from './director'
import type { Node } from './node'

let parents = new Set<Node>()

/** Sorts the node's children by priority once the frame's updates are done. */
export function sortLater(parent: Node) {
  parents.add(parent)
}

function sort() {
  if (!parents.size) return
  const marked = parents
  parents = new Set()
  for (const parent of marked) if (parent.isValid) parent.sortChildren()
}

director.on(AFTER_UPDATE, sort)
director.on(BEFORE_DRAW, sort)
