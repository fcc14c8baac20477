import { BEFORE_DRAW, BEFORE_UPDATE, director } from './director'
import { host } from './host'
import type { Node } from './node'

/** Milliseconds after which all of it is drawn once, or its pictures would leave the graphics card. */
const GLANCE = 8000

const undrawn = new Set<Node>()
let lastGlance = 0

const draw = (isDrawn: boolean) => {
  for (const { view } of undrawn) view.renderable = isDrawn
}

/** Nodes that lie behind something opaque go on undrawn, and are there at once when they are drawn again. */
export function setDrawn(node: Node, isDrawn: boolean) {
  node.view.renderable = isDrawn
  if (isDrawn) undrawn.delete(node)
  else undrawn.add(node)
}

director.on(BEFORE_DRAW, () => {
  if (host.now() - lastGlance < GLANCE) return
  lastGlance = host.now()
  draw(true)
})
director.on(BEFORE_UPDATE, () => draw(false))
