import { assets, JsonAsset } from '@/engine/assets'
import { between, type Point, radians } from '@/engine/math'
import type { Node } from '@/engine/node'
import { Tween, tween } from '@/engine/tween'

/** How an effect flies: straight in so many seconds, or in an arc of such a height. */
type Flight = { line: number } | { arc: number }

const ARC_TIME = 0.35

/** The art says which effects fly, and how. */
export function flightOf(effectName: string): Flight | null {
  const figures = assets.get('res', 'figures', JsonAsset)?.json as Record<string, { flight?: Flight }>
  return figures?.[`effect/${effectName}`]?.flight ?? null
}

/** Carries a node to a point of the world, nose first. A mirrored one flies with its back half turn ahead. */
export function fly(node: Node, flight: Flight, end: Point, landed: () => void) {
  const start = node.worldPosition
  Tween.stopAll(node)
  if ('line' in flight) {
    aim(node, start, end)
    tween(node).to(flight.line, { worldPosition: end }).call(landed).start()
    return
  }
  let last = start
  // The node carries the tween, so that it ends with it.
  tween(node)
    .to(
      ARC_TIME,
      {},
      {
        onUpdate(_, done) {
          const { x, y } = between(start, end, done)
          const next = { x, y: y + 2 * flight.arc * (done - done * done) }
          aim(node, last, next)
          node.worldPosition = next
          last = next
        },
      },
    )
    .call(landed)
    .start()
}

function aim(node: Node, from: Point, to: Point) {
  if (from.x === to.x && from.y === to.y) return
  const direction = Math.atan2(to.y - from.y, to.x - from.x) / radians(1)
  node.angle = node.scaleX < 0 ? direction + 180 : direction
}
