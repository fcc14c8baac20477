import { View } from '@/engine/component'
import { instantiate, type Layout } from '@/engine/layout'
import type { Node } from '@/engine/node'

/** Makes a copy of a template below a node; what it names is found in the screen that the node belongs to. */
export function addCopy(template: Layout, parent: Node) {
  const views: View[] = []
  for (let node: Node | null = parent; node; node = node.parent) views.push(...node.getComponents(View))
  const copy = instantiate(template, views)
  parent.addChild(copy)
  return copy
}
