import { pcall } from '@/core/pcall'
import { Component } from '@/engine/component'
import type { Point } from '@/engine/math'
import type { Node } from '@/engine/node'
import { TOUCH_CANCEL, TOUCH_END, TOUCH_MOVE, TOUCH_START, type Touch } from '@/engine/touch'

/** Where the places to drop on come from. */
export enum DragTargetMode {
  /** `targetNodes`. */
  TARGET_NODES = 1,
  /** The children of `targetParent`. */
  TARGET_CHINDS,
}

type Callback = ((node: Node) => void) | null

/** A finger that has moved this far drags. The way counts, not the distance. */
const DRAG_LIMIT = 15

/** Lets the player tap a node, or drag it onto another. It always returns; its owner changes the data and redraws. */
export class DragItem extends Component {
  /** While it is dragged, the node lies below this one, above everything. */
  rootView: Node | null = null
  check_type = DragTargetMode.TARGET_NODES
  targetNodes: Node[] = []
  targetParent: Node | null = null
  onClickItem: Callback = null
  onDragStart: Callback = null
  onDragUpdate: Callback = null
  /** Gets the node and the one that it lies on most. */
  onDropItem: ((node: Node, target: Node) => void) | null = null
  onDragEnd: Callback = null
  onDragCancel: Callback = null
  /** The finger that has it; others don't count. */
  private finger: Touch | null = null
  /** Where it belongs in its parent. */
  private home: Point = { x: 0, y: 0 }
  private offset = 0
  private dragFlag = false
  private parentFlag: Node | null = null
  private siblingIndex = 0

  override onEnable() {
    const { node } = this
    node.on(TOUCH_START, this.began, this)
    node.on(TOUCH_MOVE, this.moved, this)
    node.on(TOUCH_END, this.ended, this)
    node.on(TOUCH_CANCEL, this.cancelled, this)
  }

  override onDisable() {
    this.node.targetOff(this)
    if (this.finger) this.putBack()
    this.finger = null
  }

  private began(touch: Touch) {
    if (this.finger) return
    this.finger = touch
    this.offset = 0
    this.dragFlag = false
    this.home = this.node.position
  }

  private moved(touch: Touch) {
    if (touch !== this.finger) return
    const { node } = this
    const { delta, point } = touch
    this.offset += Math.abs(delta.x) + Math.abs(delta.y)
    if (this.offset < DRAG_LIMIT) return
    if (this.dragFlag) {
      this.onDragUpdate?.(node)
    } else {
      touch.steal(node)
      this.lift()
      this.dragFlag = true
      this.onDragStart?.(node)
    }
    node.worldPosition = point
  }

  private ended(touch: Touch) {
    if (touch !== this.finger) return
    this.finger = null
    const { node } = this
    if (this.offset < DRAG_LIMIT) return this.onClickItem?.(node)
    pcall(() => {
      const target = this.findTarget()
      this.putDown()
      if (target) this.onDropItem?.(node, target)
      this.onDragEnd?.(node)
    })
    this.putBack()
  }

  private cancelled(touch: Touch) {
    if (touch !== this.finger) return
    this.finger = null
    this.putBack()
    this.onDragCancel?.(this.node)
  }

  private lift() {
    const { node, rootView } = this
    if (!rootView || !node.parent) return
    this.parentFlag = node.parent
    this.siblingIndex = node.getSiblingIndex()
    node.setParent(rootView)
  }

  /** Returns it to its parent. A node whose parent is gone meanwhile goes too. */
  private putDown() {
    const { node, parentFlag } = this
    this.parentFlag = null
    if (parentFlag?.isValid) parentFlag.insertChild(node, this.siblingIndex)
    else if (parentFlag) node.destroy()
  }

  private putBack() {
    this.putDown()
    this.node.position = this.home
  }

  private findTarget() {
    const targets =
      this.check_type === DragTargetMode.TARGET_NODES ? this.targetNodes : (this.targetParent?.children ?? [])
    let best: Node | null = null
    let most = 0
    for (const target of targets) {
      const area = target === this.node ? 0 : overlap(this.node, target)
      if (area <= most) continue
      most = area
      best = target
    }
    return best
  }
}

/** Shared area of two boxes that begin at the nodes' positions. */
function overlap(a: Node, b: Node) {
  const p = a.worldPosition
  const q = b.worldPosition
  const width = Math.min(p.x + a.width, q.x + b.width) - Math.max(p.x, q.x)
  const height = Math.min(p.y + a.height, q.y + b.height) - Math.max(p.y, q.y)
  return width > 0 && height > 0 ? width * height : 0
}

export { DragItem as dragItem }
