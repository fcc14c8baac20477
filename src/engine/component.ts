import type { Node } from './node'
import { addSchedule } from './schedule'
import { type TimerCallback, timer } from './timer'

export type ComponentClass<T extends Component = Component> = (new () => T) & {
  /** Load hooks run by this number, lower first. */
  loadOrder?: number
  /** Components that the node gets with this one. */
  requires?: ComponentClass[]
}

/** What a look-up takes: also classes that only others build on. */
export type ComponentType<T extends Component = Component> = abstract new () => T

/** A behaviour or picture on a node. */
export class Component {
  node!: Node
  /** The load hook ran. */
  isLoaded = false
  /** Enabled on an active node right now. */
  isRunning = false
  isStarted = false
  isMarked = false
  isGone = false
  private _enabled = true
  private _timer: timer | null = null

  /** The component just got its node, which may never be shown. */
  attached?(): void
  /** Once, when the node first stands active in the scene. */
  onLoad?(): void
  /** At once whenever it begins to run. */
  onEnable?(): void
  /** Once, before its first update. */
  start?(): void
  /** Each frame while it runs, with seconds of game time. */
  update?(dt: number): void
  onDisable?(): void
  /** At its end, if it was ever loaded. */
  onDestroy?(): void
  /** At its end in any case: gives back what it has held since `attached`. */
  detached?(): void

  get enabled() {
    return this._enabled
  }

  set enabled(value: boolean) {
    if (this._enabled === value) return
    this._enabled = value
    this.node?.componentSwitched(this)
  }

  /** Neither destroyed nor marked for it. */
  get isValid() {
    return !this.isGone && !this.isMarked
  }

  destroy() {
    this.node.destroyComponent(this)
  }

  getComponent<T extends Component>(type: ComponentType<T>) {
    return this.node.getComponent(type)
  }

  /** Real time, in milliseconds; ends with the component. */
  addTimer(delayMs: number, intervalMs: number, callback: TimerCallback) {
    this._timer ??= new timer(this)
    return this._timer.addTimer(delayMs, intervalMs, callback, this)
  }

  delTimer(id: number) {
    this._timer?.delTimer(id)
  }

  clearTimer() {
    this._timer?.clearTimer()
  }

  /** One call after so many seconds of game time; dropped with the component. */
  scheduleOnce(callback: () => void, seconds = 0) {
    addSchedule(this, callback, seconds)
  }
}

/** A component whose fields and methods the layout below it names. */
export class View extends Component {}
