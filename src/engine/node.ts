import { Container, type ContainerChild } from 'pixi.js'
import type { Component, ComponentClass, ComponentType } from './component'
import { director } from './director'
import { type EventId, EventTarget, type Handler } from './events'
import * as life from './lifecycle'
import {
  identity,
  isFlat,
  type Matrix,
  multiply,
  type Point,
  radians,
  type Size,
  transform,
  untransform,
} from './math'
import { measure } from './measure'
import { sortLater } from './siblings'

/** What a node tells about itself. Touch events stand in `touch.ts`. */
export const NodeEvent = {
  ACTIVE_IN_HIERARCHY_CHANGED: 'active-in-hierarchy-changed' as EventId<[node: Node]>,
  SIZE_CHANGED: 'size-changed' as EventId,
  CHILDREN_ORDER_CHANGED: 'childrenSiblingOrderChanged' as EventId,
  DESTROYED: 'node-destroyed' as EventId<[node: Node]>,
}

/** Of what isn't to be seen yet: PixiJS would not ask for the pictures of what is wholly transparent. */
const FAINT = 0.0004

let lastId = 0

/**
 * A named place in the scene tree. x goes right, y up, angles turn anticlockwise.
 * It owns a PixiJS container, into which it writes −y and −angle; nothing else flips.
 */
export class Node extends EventTarget {
  readonly uuid = ++lastId
  readonly view = new Container()
  readonly components: Component[] = []
  readonly children: Node[] = []
  parent: Node | null = null
  activeInHierarchy = false
  isMarked = false
  isGone = false
  /** Tweens, clips and skeletons on this node run at real speed. */
  ignoreGTimeScale = false
  /** Clips what lies below, also for touches. */
  clip: ((point: Point) => boolean) | null = null

  private shown = true
  private sx = 1
  private sy = 1
  private enlarged = 1
  private turn = 0
  private w = 0
  private h = 0
  private ax = 0.5
  private ay = 0.5
  private alpha = 255
  private unseen = false
  private order = 0
  /** Pictures of own components lie in the container before the children. */
  private pictures = 0

  constructor(public name = 'Node') {
    super()
  }

  // ---- tree

  get childrenCount() {
    return this.children.length
  }

  addChild(child: Node) {
    this.insertChild(child, this.children.length)
  }

  insertChild(child: Node, index: number) {
    if (child.isGone || this.isGone) {
      throw new Error(`${child.name} can't join ${this.name}: one of them is destroyed`)
    }
    if (child === this || this.isBelow(child)) throw new Error(`${child.name} can't stand below itself`)
    if (child.parent === this) return child.setSiblingIndex(index)
    child.leave()
    const at = Math.min(Math.max(0, index), this.children.length)
    this.children.splice(at, 0, child)
    this.view.addChildAt(child.view, this.pictures + at)
    child.parent = this
    if (child.order || this.children.some(c => c.order)) sortLater(this)
    life.refresh(child)
  }

  setParent(parent: Node | null) {
    if (parent) parent.addChild(this)
    else this.removeFromParent()
  }

  removeFromParent() {
    this.leave()
    life.refresh(this)
  }

  getSiblingIndex() {
    return this.parent?.children.indexOf(this) ?? 0
  }

  setSiblingIndex(index: number) {
    const parent = this.parent
    if (!parent) return
    const from = parent.children.indexOf(this)
    const to = Math.min(Math.max(0, index), parent.children.length - 1)
    if (from === to) return
    parent.children.splice(from, 1)
    parent.children.splice(to, 0, this)
    parent.view.setChildIndex(this.view, parent.pictures + to)
  }

  /** Draw order among siblings, higher in front. Siblings are sorted when the frame's updates are done. */
  get priority() {
    return this.order
  }

  set priority(value: number) {
    if (this.order === value) return
    this.order = value
    if (this.parent) sortLater(this.parent)
  }

  sortChildren() {
    this.children.sort((a, b) => a.order - b.order)
    this.children.forEach(({ view }, i) => {
      if (this.view.children[this.pictures + i] !== view) this.view.setChildIndex(view, this.pictures + i)
    })
    this.emit(NodeEvent.CHILDREN_ORDER_CHANGED)
  }

  isBelow(other: Node) {
    for (let node = this.parent; node; node = node.parent) if (node === other) return true
    return false
  }

  getChildByName(name: string) {
    return this.children.find(c => c.name === name) ?? null
  }

  getChildByPath(path: string) {
    let node: Node | null = this
    for (const name of path.split('/')) node = node?.getChildByName(name) ?? null
    return node
  }

  getChildByPathComponent<T extends Component>(path: string, type: ComponentType<T>) {
    return this.getChildByPath(path)?.getComponent(type) ?? null
  }

  getActiveChildren() {
    return this.children.filter(c => c.activeInHierarchy)
  }

  /** Several instances of a prefab as last children, in order. */
  instantiateAddChild(prefab: { create(): Node }, count: number) {
    return Array.from({ length: count }, () => {
      const child = prefab.create()
      this.addChild(child)
      return child
    })
  }

  /** This node and all below it, depth first. */
  *walk(): Generator<Node> {
    yield this
    for (const child of [...this.children]) yield* child.walk()
  }

  // ---- components

  addComponent<T extends Component>(type: ComponentClass<T>): T {
    for (const needed of type.requires ?? []) this.getorAddComponent(needed)
    const component = new type()
    component.node = this
    this.components.push(component)
    component.attached?.()
    life.refreshComponent(component)
    return component
  }

  getComponent<T extends Component>(type: ComponentType<T>): T | null {
    for (const c of this.components) if (c instanceof type) return c
    return null
  }

  getComponents<T extends Component>(type: ComponentType<T>) {
    return this.components.filter((c): c is T => c instanceof type)
  }

  getorAddComponent<T extends Component>(type: ComponentClass<T>) {
    return this.getComponent(type) ?? this.addComponent(type)
  }

  /** The first one in the subtree, this node included. */
  getComponentInChildren<T extends Component>(type: ComponentType<T>): T | null {
    for (const node of this.walk()) {
      const found = node.getComponent(type)
      if (found) return found
    }
    return null
  }

  getComponentsInChildren<T extends Component>(type: ComponentType<T>) {
    return [...this.walk()].flatMap(node => node.getComponents(type))
  }

  /** On this node or the nearest one above that has it. */
  getComponentInParent<T extends Component>(type: ComponentType<T>): T | null {
    for (let node: Node | null = this; node; node = node.parent) {
      const found = node.getComponent(type)
      if (found) return found
    }
    return null
  }

  /** Engine only: a component was switched on or off. */
  componentSwitched(component: Component) {
    life.refreshComponent(component)
  }

  destroyComponent(component: Component) {
    life.markComponent(component)
  }

  // ---- state

  get active() {
    return this.shown
  }

  set active(value: boolean) {
    if (this.shown === value) return
    this.shown = value
    this.view.visible = value
    life.refresh(this)
  }

  /** Neither destroyed nor marked for it. */
  get isValid() {
    return !this.isGone && !this.isMarked
  }

  /** Marks this node with all below it; it leaves at the end of the frame. */
  destroy() {
    life.markNode(this)
  }

  destroyAllChildren() {
    for (const child of [...this.children]) child.destroy()
  }

  // ---- place and size

  get x() {
    return this.view.x
  }

  set x(value: number) {
    this.view.x = value
  }

  get y() {
    return -this.view.y
  }

  set y(value: number) {
    this.view.y = -value
  }

  get position(): Point {
    return { x: this.x, y: this.y }
  }

  set position(value: Point) {
    this.setPosition(value.x, value.y)
  }

  setPosition(x: number, y: number) {
    this.view.position.set(x, -y)
  }

  get angle() {
    return this.turn
  }

  set angle(value: number) {
    this.turn = value
    this.view.rotation = -radians(value)
  }

  get scaleX() {
    return this.sx
  }

  set scaleX(value: number) {
    this.setScale(value, this.sy)
  }

  get scaleY() {
    return this.sy
  }

  set scaleY(value: number) {
    this.setScale(this.sx, value)
  }

  /** Both scales at once. Reading gives the horizontal one. */
  get scale() {
    return this.sx
  }

  set scale(value: number) {
    this.setScale(value, value)
  }

  setScale(x: number, y: number) {
    this.sx = x
    this.sy = y
    this.view.scale.set(x * this.enlarged, y * this.enlarged)
  }

  /** Only drawn larger, by this factor: for effects that no other animation and no touch may notice. */
  get zoom() {
    return this.enlarged
  }

  set zoom(value: number) {
    this.enlarged = value
    this.setScale(this.sx, this.sy)
  }

  get opacity() {
    return this.alpha
  }

  set opacity(value: number) {
    this.alpha = value
    if (!this.unseen) this.view.alpha = value / 255
  }

  /** It is there and gets its pictures, but the player doesn't see it yet. */
  get isUnseen() {
    return this.unseen
  }

  set isUnseen(value: boolean) {
    this.unseen = value
    this.view.alpha = value ? FAINT : this.alpha / 255
  }

  get width() {
    measure(this)
    return this.w
  }

  set width(value: number) {
    this.setContentSize(value, this.h)
  }

  get height() {
    measure(this)
    return this.h
  }

  set height(value: number) {
    this.setContentSize(this.w, value)
  }

  get contentSize(): Size {
    measure(this)
    return { width: this.w, height: this.h }
  }

  setContentSize(width: number, height: number) {
    if (this.w === width && this.h === height) return
    this.w = width
    this.h = height
    this.emit(NodeEvent.SIZE_CHANGED)
  }

  get anchorX() {
    return this.ax
  }

  set anchorX(value: number) {
    this.setAnchor(value, this.ay)
  }

  get anchorY() {
    return this.ay
  }

  set anchorY(value: number) {
    this.setAnchor(this.ax, value)
  }

  setAnchor(x: number, y: number) {
    if (this.ax === x && this.ay === y) return
    this.ax = x
    this.ay = y
    this.emit(NodeEvent.SIZE_CHANGED)
  }

  // ---- world

  get localMatrix(): Matrix {
    const { sx, sy, turn } = this
    const cos = Math.cos(radians(turn))
    const sin = Math.sin(radians(turn))
    return { a: cos * sx, b: sin * sx, c: -sin * sy, d: cos * sy, tx: this.x, ty: this.y }
  }

  get worldMatrix(): Matrix {
    let matrix = this.localMatrix
    for (let node = this.parent; node; node = node.parent) matrix = multiply(node.localMatrix, matrix)
    return matrix
  }

  get worldPosition(): Point {
    let point = this.position
    for (let node = this.parent; node; node = node.parent) point = transform(node.localMatrix, point)
    return point
  }

  set worldPosition(point: Point) {
    this.position = untransform(this.parent?.worldMatrix ?? identity, point)
  }

  /** A world point in the space of this node's children. */
  toLocal(world: Point) {
    return untransform(this.worldMatrix, world)
  }

  toWorld(local: Point) {
    return transform(this.worldMatrix, local)
  }

  /** Whether a world point lies in the content box. Nothing lies in one that is scaled to nothing. */
  contains(world: Point) {
    measure(this)
    const matrix = this.worldMatrix
    if (isFlat(matrix)) return false
    const { x, y } = untransform(matrix, world)
    const left = -this.ax * this.w
    const bottom = -this.ay * this.h
    return x >= left && x <= left + this.w && y >= bottom && y <= bottom + this.h
  }

  // ---- drawing

  /** Engine components show a picture here, in the place of their last one. Pictures lie behind the children. */
  changePicture(last: ContainerChild | null, picture: ContainerChild | null) {
    const { view } = this
    const place = last ? view.getChildIndex(last) : this.pictures
    if (last) view.removeChild(last)
    if (picture) view.addChildAt(picture, place)
    this.pictures += Number(!!picture) - Number(!!last)
  }

  /** A listener that throws keeps nothing from the others. */
  protected override call(handler: Handler, target: unknown, args: unknown[]) {
    director.guard(() => handler.apply(target, args))
  }

  private leave() {
    const parent = this.parent
    if (!parent) return
    parent.children.splice(parent.children.indexOf(this), 1)
    parent.view.removeChild(this.view)
    this.parent = null
  }
}
