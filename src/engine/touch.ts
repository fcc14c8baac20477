import { director } from './director'
import type { Point } from './math'
import type { Node } from './node'

export const TOUCH_START = 'touch-start'
export const TOUCH_MOVE = 'touch-move'
/** Released inside the node. */
export const TOUCH_END = 'touch-end'
/** Released outside the node, or taken away by a scroll view. */
export const TOUCH_CANCEL = 'touch-cancel'
/** Added to an event's name, the listener is asked on the way down to the node that was hit. */
export const CAPTURE = ':capture'

type TouchType = typeof TOUCH_START | typeof TOUCH_MOVE | typeof TOUCH_END | typeof TOUCH_CANCEL

/** One finger from its landing to its release. Points are world coordinates. */
export class Touch {
  type: TouchType = TOUCH_START
  /** The node that the running listener's event belongs to. */
  target: Node | null = null
  /** Set by a listener: the next node below gets the touch too. */
  preventSwallow = false
  /** Set by a listener: no node above hears of it. */
  propagationStopped = false
  point: Point
  delta: Point = { x: 0, y: 0 }
  /** Nodes that took the touch and get the rest of it. */
  takers: Node[] = []
  /** The node that took the touch away from the others. */
  owner: Node | null = null

  constructor(
    readonly id: number,
    readonly start: Point,
  ) {
    this.point = start
  }

  /** From now on the touch belongs to this node alone; the others see it cancelled. */
  steal(node: Node) {
    const others = this.takers.filter(n => n !== node)
    this.takers = [node]
    this.owner = node
    const { type } = this
    for (const other of others) send(this, TOUCH_CANCEL, other, false)
    this.type = type
  }
}

export interface TouchDispatcher {
  /** Higher ones see an event first. The nodes come after all of them. */
  priority: number
  /** True passes the event on. */
  dispatchEvent(touch: Touch): boolean
}

let root: Node | null = null
let dispatchers: TouchDispatcher[] = []
const touches = new Map<number, Touch>()

export function setTouchRoot(node: Node | null) {
  root = node
  touches.clear()
}

export function addTouchDispatcher(dispatcher: TouchDispatcher) {
  dispatchers = [...dispatchers, dispatcher].sort((a, b) => b.priority - a.priority)
}

export function removeTouchDispatcher(dispatcher: TouchDispatcher) {
  dispatchers = dispatchers.filter(d => d !== dispatcher)
}

/** What the screen reports. */
export function touchStart(id: number, point: Point) {
  if (touches.has(id)) touchCancel(id)
  const touch = new Touch(id, point)
  touches.set(id, touch)
  if (!passed(touch, TOUCH_START) || !root) return
  for (const node of hits(root, point)) {
    if (touch.takers.some(taker => taker.isBelow(node))) continue
    touch.takers.push(node)
    send(touch, TOUCH_START, node)
    if (!touch.preventSwallow) break
  }
}

export function touchMove(id: number, point: Point) {
  const touch = move(id, point)
  if (!touch || !passed(touch, TOUCH_MOVE)) return
  for (const node of [...touch.takers]) if (touch.takers.includes(node)) send(touch, TOUCH_MOVE, node)
}

export function touchEnd(id: number, point: Point) {
  const touch = move(id, point)
  if (!touch) return
  touches.delete(id)
  if (!passed(touch, TOUCH_END)) return
  for (const node of touch.takers) send(touch, node.contains(point) ? TOUCH_END : TOUCH_CANCEL, node)
}

export function touchCancel(id: number) {
  const touch = touches.get(id)
  if (!touch) return
  touches.delete(id)
  if (!passed(touch, TOUCH_CANCEL)) return
  for (const node of touch.takers) send(touch, TOUCH_CANCEL, node)
}

function move(id: number, point: Point) {
  const touch = touches.get(id)
  if (!touch) return
  touch.delta = { x: point.x - touch.point.x, y: point.y - touch.point.y }
  touch.point = point
  return touch
}

function passed(touch: Touch, type: TouchType) {
  touch.type = type
  return dispatchers.every(d => d.dispatchEvent(touch))
}

/** Down to the node for those who listen early, then from the node up. */
function send(touch: Touch, type: TouchType, node: Node, bubbles = true) {
  if (node.isGone) return
  const path: Node[] = []
  if (bubbles) for (let n: Node | null = node; n; n = n.parent) path.push(n)
  else path.push(node)
  touch.type = type
  touch.preventSwallow = false
  touch.propagationStopped = false
  for (const n of path.slice().reverse()) emit(touch, type + CAPTURE, n)
  for (const n of path) {
    if (touch.propagationStopped) break
    emit(touch, type, n)
  }
}

function emit(touch: Touch, event: string, node: Node) {
  if (node.isGone) return
  touch.target = node
  director.guard(() => node.emit(event, touch))
}

const listens = (node: Node) =>
  [TOUCH_START, TOUCH_MOVE, TOUCH_END, TOUCH_CANCEL].some(
    type => node.hasEventListener(type) || node.hasEventListener(type + CAPTURE),
  )

/** Nodes under the point that listen to touches, the topmost first. */
function* hits(node: Node, point: Point): Generator<Node> {
  if (!node.activeInHierarchy || (node.clip && !node.clip(point))) return
  for (let i = node.children.length - 1; i >= 0; i--) yield* hits(node.children[i], point)
  if (listens(node) && node.contains(point)) yield node
}
