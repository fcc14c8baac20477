import type { Node } from '../node'
import { screen } from '../screen'

/** Lays an element of the page over a node. */
export function cover(element: HTMLElement, node: Node, canvas: HTMLCanvasElement) {
  const page = canvas.getBoundingClientRect()
  const corner = screen.toPixels(
    node.toWorld({ x: -node.anchorX * node.width, y: (1 - node.anchorY) * node.height }),
  )
  Object.assign(element.style, {
    left: `${page.left + corner.x}px`,
    top: `${page.top + corner.y}px`,
    width: `${node.width * screen.pixels}px`,
    height: `${node.height * screen.pixels}px`,
  })
}
