import type { Node } from '@/engine/node'

/** The visible node of this name, the one in front when there are several. "card/level" is a level anywhere on a card. */
export function look(scene: Node, name: string): Node | null {
  const [first, ...rest] = name.split('/')
  let found: Node | null = null
  for (const node of scene.walk()) {
    if (node.name !== first || !node.activeInHierarchy) continue
    found = (rest.length ? look(node, rest.join('/')) : node) ?? found
  }
  return found
}

export function find(scene: Node, name: string) {
  const node = look(scene, name)
  if (node) return node
  const names = new Set([...scene.walk()].filter(n => n.activeInHierarchy).map(n => n.name))
  throw new Error(`There is no "${name}". On the screen: ${[...names].join(', ')}`)
}

/** World point in the middle of a node's content box. */
export const middle = (node: Node) =>
  node.toWorld({ x: (0.5 - node.anchorX) * node.width, y: (0.5 - node.anchorY) * node.height })
