import { logger } from '@/core/logger'
import { format } from '@/core/text'
import { EventTarget, type Handler } from '@/engine/events'

type Condition = () => unknown

/** One badge. It counts its own value and those of everything below it. */
class reddot {
  readonly children = new Map<string, reddot>()
  readonly fullName: string
  private _value = 0

  constructor(
    private manager: reddotManager,
    readonly name: string,
    private parent: reddot | null,
  ) {
    this.fullName = parent?.fullName ? `${parent.fullName}/${name}` : name
  }

  get value() {
    return this.manager.checkCondition(this.fullName) ? this._value : 0
  }

  /** A node that counts nothing any more leaves the tree, also when its condition holds the value back. */
  set value(value: number) {
    if (value === this._value) return
    this._value = value
    if (this.allValue > 0) this.ReddotUpdate()
    else this.leave()
  }

  get allValue(): number {
    if (!this.manager.checkCondition(this.fullName)) return 0
    return [...this.children.values()].reduce((sum, child) => sum + child.allValue, this._value)
  }

  /** Tells those who listen to this node or to one above it. */
  ReddotUpdate() {
    for (let node: reddot | null = this; node?.name; node = node.parent) {
      this.manager.event.emit(node.fullName, this.fullName)
    }
  }

  /** Goes with all below it. */
  leave() {
    for (const child of [...this.children.values()]) child.leave()
    if (this.parent?.children.get(this.name) !== this) return
    this.parent.children.delete(this.name)
    this.ReddotUpdate()
  }
}

/**
 * The tree of all badges, as `app.reddot`: models set values, screens listen to a path and show a badge while its sum
 * is above 0. The paths come from `RedDotConfig`.
 */
export class reddotManager {
  readonly event = new EventTarget()
  private readonly root = new reddot(this, '', null)
  private readonly checkMap = new Map<string, Condition>()

  setValue(path: string, value: number) {
    let node = this.root
    for (const name of path.split('/')) {
      const next = node.children.get(name) ?? new reddot(this, name, node)
      node.children.set(name, next)
      node = next
    }
    node.value = value
  }

  /** Of this node alone. */
  getValue(path: string) {
    return this.find(path)?.value ?? 0
  }

  /** Of the node and everything below it. */
  getAllValue(path: string) {
    return this.find(path)?.allValue ?? 0
  }

  /** How many of the nodes have a badge: "Partner/*" asks for the children of "Partner". */
  getActiveCount(pattern: string) {
    let nodes = [this.root]
    for (const name of pattern.split('/')) {
      nodes = nodes.flatMap(({ children }) =>
        name === '*' ? [...children.values()] : (children.get(name) ?? []),
      )
    }
    return nodes.filter(({ allValue }) => allValue > 0).length
  }

  hasNode(path: string) {
    return !!this.find(path)
  }

  removeNode(path: string) {
    this.find(path)?.leave()
  }

  /** While it fails, the node and everything below it count nothing. */
  addCondition<A extends unknown[]>(
    path: string,
    fn: (...params: A) => unknown,
    thisArg: unknown,
    ...params: A
  ) {
    this.checkMap.set(path, () => fn.apply(thisArg, params))
  }

  checkCondition(path: string) {
    const condition = this.checkMap.get(path)
    return !condition || !!condition()
  }

  /** Call it when conditions may have changed: whoever shows such a badge looks again. */
  updateCoudition() {
    for (const path of this.checkMap.keys()) this.find(path)?.ReddotUpdate()
  }

  /** The handler gets the path of the node that changed, which may lie further down. */
  on(path: string, handler: Handler, target?: unknown) {
    this.event.on(path, handler, target)
  }

  off(path: string, handler: Handler) {
    this.event.off(path, handler)
  }

  targetOff(target: unknown, rests = false) {
    this.event.targetOff(target, rests)
  }

  PrintAllNode() {
    this.PrintNodeTree(this.root)
  }

  PrintNodeTreeByPath(path: string) {
    const node = this.find(path)
    if (node) this.PrintNodeTree(node)
  }

  private PrintNodeTree(node: reddot) {
    const { fullName, value, allValue, children } = node
    if (fullName) logger.info(format('Path:[{0}] Value:{1} AllValue:{2}', fullName, value, allValue))
    for (const child of children.values()) this.PrintNodeTree(child)
  }

  private find(path: string) {
    let node: reddot | undefined = this.root
    for (const name of path.split('/')) node = node?.children.get(name)
    return node
  }
}
