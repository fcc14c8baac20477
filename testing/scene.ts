import { instantiate, type Layout } from '@/engine/layout'
import type { Point } from '@/engine/math'
import { screen } from '@/engine/screen'
import { touchEnd, touchMove, touchStart } from '@/engine/touch'

/** For tests: shows a layout alone, its origin in the middle of the screen. */
export function show(layout: Layout) {
  screen.clear()
  const node = instantiate(layout)
  screen.scene.addChild(node)
  node.worldPosition = screen.center
  return node
}

/** For tests: a finger goes down at the first point, over the others, and up at the last. Counted from the middle. */
export function finger(...way: [x: number, y: number][]) {
  const { x, y } = screen.center
  const points = way.map(([dx, dy]): Point => ({ x: x + dx, y: y + dy }))
  touchStart(0, points[0])
  for (const point of points.slice(1)) touchMove(0, point)
  touchEnd(0, points[points.length - 1])
}
