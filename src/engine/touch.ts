import { isComing } from './coming'
import { host } from './host'
import type { Point } from './math'
import type { Node } from './node'

export const TOUCH_START = 'touch-start'
export const TOUCH_MOVE = 'touch-move'
/** Released inside the node. */
export const TOUCH_END = 'touch-end'
/** Released outside the node, or taken away by a scroll view. */
export const TOUCH_CANCEL = 'touch-cancel'
/** A mouse's wheel turned over the node. */
export const WHEEL = 'wheel'
/** Added to an event's name, the listener is asked on the way down to the node that was hit. */
export const CAPTURE = ':capture'

type TouchType = typeof TOUCH_START | typeof TOUCH_MOVE | typeof TOUCH_END | typeof TOUCH_CANCEL

/** A node that took the touch, and the way up from it that hears of the touch with it. */
interface Taker {
  node: Node
  path: Node[]
}

/** One finger from its landing to its release. Points are world coordinates. */
export class Touch {
  type: TouchType = TOUCH_START
  readonly startedAt = host.now()
  /** The node that the running listener's event belongs to. */
  target: Node | null = null
  /** Set by a listener: the next node below gets the touch too. */
  preventSwallow = false
  /** Set by a listener: no node above hears of it. */
  propagationStopped = false
  point: Point
  delta: Point = { x: 0, y: 0 }
  /** They get the rest of the touch. */
  takers: Taker[] = []
  /** The node that took the touch away from the others. */
  owner: Node | null = null

  constructor(readonly start: Point) {
    this.point = start
  }

  /** From now on the touch belongs to this node alone; the others see it cancelled. */
  steal(node: Node) {
    const { type, target, takers } = this
    const path = pathOf(node)
    this.takers = [{ node, path }]
    this.owner = node
    for (const taker of takers) {
      if (taker.node !== node) send(this, TOUCH_CANCEL, without(taker.path, path))
    }
    Object.assign(this, { type, target })
  }
}

/** One turn of a mouse's wheel, in world units to the right and down. */
export interface Turn {
  step: Point
  /** Set by the listener that scrolls. */
  isTaken: boolean
}

export interface TouchDispatcher {
  /** Higher ones see an event first. The nodes come after all of them. */
  priority: number
  /** True passes the event on. Where the end of a touch is held back, it is cancelled. */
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
  const touch = new Touch(point)
  touches.set(id, touch)
  if (!passed(touch, TOUCH_START) || !root) return
  for (const node of [...hits(root, point)]) {
    const heard = touch.takers.flatMap(taker => taker.path)
    if (!node.activeInHierarchy || heard.includes(node)) continue
    // Nobody means what he doesn't see yet, nor what it is about to cover.
    if (isComing(node)) break
    const path = without(pathOf(node), heard)
    touch.takers.push({ node, path })
    send(touch, TOUCH_START, path)
    if (!touch.preventSwallow) break
  }
}

export function touchMove(id: number, point: Point) {
  const touch = move(id, point)
  if (touch && passed(touch, TOUCH_MOVE)) tell(touch, TOUCH_MOVE)
}

export function touchEnd(id: number, point: Point) {
  const touch = move(id, point)
  touches.delete(id)
  if (touch) tell(touch, passed(touch, TOUCH_END) ? TOUCH_END : TOUCH_CANCEL)
}

export function touchCancel(id: number) {
  const touch = touches.get(id)
  touches.delete(id)
  if (touch && passed(touch, TOUCH_CANCEL)) tell(touch, TOUCH_CANCEL)
}

/** The nodes that a touch would meet, the first one in front. */
export const nodesAt = (point: Point) => (root ? [...hits(root, point)] : [])

/** From the node under the mouse on its way up, until one scrolls. */
export function turnWheel(point: Point, step: Point) {
  const turn: Turn = { step, isTaken: false }
  const [top] = nodesAt(point)
  for (let node: Node | null = top ?? null; node && !turn.isTaken; node = node.parent) node.emit(WHEEL, turn)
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

/** All that took the touch get its events, until one of them takes it for itself. */
function tell(touch: Touch, type: TouchType) {
  const { takers, point } = touch
  for (const { node, path } of takers) {
    if (touch.takers !== takers) return
    const isOutside = type === TOUCH_END && !(node.activeInHierarchy && node.contains(point))
    send(touch, isOutside ? TOUCH_CANCEL : type, path)
  }
}

function pathOf(node: Node) {
  const path: Node[] = []
  for (let n: Node | null = node; n; n = n.parent) path.push(n)
  return path
}

const without = (nodes: Node[], others: Node[]) => nodes.filter(node => !others.includes(node))

/** Down the path to those who listen early, then up again. */
function send(touch: Touch, type: TouchType, path: Node[]) {
  Object.assign(touch, { type, preventSwallow: false, propagationStopped: false })
  const emit = (event: string) => (node: Node) => {
    if (touch.propagationStopped) return
    touch.target = node
    node.emit(event, touch)
  }
  const down = [...path].reverse()
  down.forEach(emit(type + CAPTURE))
  path.forEach(emit(type))
}

const listens = (node: Node) =>
  [TOUCH_START, TOUCH_MOVE, TOUCH_END, TOUCH_CANCEL].some(
    type => node.hasEventListener(type) || node.hasEventListener(type + CAPTURE),
  )

/** Nodes under the point that listen to touches or are still to be seen, the topmost first. */
function* hits(node: Node, point: Point): Generator<Node> {
  if (!node.activeInHierarchy || (node.clip && !node.clip(point))) return
  for (let i = node.children.length - 1; i >= 0; i--) yield* hits(node.children[i], point)
  if ((listens(node) || node.isUnseen) && node.contains(point)) yield node
}
