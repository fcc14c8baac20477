import type { Node } from '../node'
import { screen } from '../screen'

/** Where the page shows a node. */
export function pageBox(node: Node, canvas: HTMLCanvasElement) {
  const page = canvas.getBoundingClientRect()
  const corner = screen.toPixels(
    node.toWorld({ x: -node.anchorX * node.width, y: (1 - node.anchorY) * node.height }),
  )
  const { pixels } = screen
  return new DOMRect(page.left + corner.x, page.top + corner.y, node.width * pixels, node.height * pixels)
}

/** Lays an element of the page over it. */
export function cover(element: HTMLElement, { x, y, width, height }: DOMRect) {
  Object.assign(element.style, { left: `${x}px`, top: `${y}px`, width: `${width}px`, height: `${height}px` })
}
