import { app } from '@/core/app'
import { logger } from '@/core/logger'
import { pcall } from '@/core/pcall'
import { Animation } from '@/engine/clips'
import { AFTER_UPDATE, BEFORE_DRAW, director } from '@/engine/director'
import { type AnyEvent, type EventId, EventTarget } from '@/engine/events'
import { Node } from '@/engine/node'
import { Skeleton } from '@/engine/skeleton/skeleton'
import { Stretch } from '@/engine/widgets/stretch'
import type { GroupName } from './groups'
import { ScreenChange } from './sight/screenChange'
import { seeAnew } from './sight/taps'
import type { UIModule } from './uiModule'
import { UIView } from './uiView'

export const ScreenEvent = {
  ON_OPEN: 'on_open' as EventId<[group: GroupName, screen: string]>,
  /** All of it is there: before, the player still looked at the last one. */
  ON_SEEN: 'on_seen' as EventId<[group: GroupName, screen: string]>,
  ON_CLOSE: 'on_close' as EventId<[group: GroupName, screen: string]>,
  /** The player went back before it came. */
  GIVEN_UP: 'given_up' as EventId,
}

enum Status {
  LOADING = 1,
  OPEN,
}

/** A screen of a group: the one it shows, or one it can go back to. */
export class UIInfo {
  status = Status.LOADING
  view: UIView | null = null
  /** The player hasn't asked for it. */
  isSurprise = false
  /** It gets ready before its time. Until then nothing is open for him, and he plays on. */
  isEarly = false
  /** Request of a new instance. */
  loadId = 0
  /** Opens a kept instance at the end of the frame. */
  loadfn?: () => void

  constructor(
    readonly resName: string,
    readonly args: unknown[],
  ) {}
}

/**
 * A layer that shows one screen at a time, knows the way back and keeps closed screens for the next time. A new screen
 * is asked for (`show`), opens when it is made or taken from these (`ready`), and is seen when all is there (`reveal`).
 */
export class UIGroup {
  readonly node: Node
  /** The way back; the last one comes first. */
  Records: UIInfo[] = []
  Current: UIInfo | null = null
  /** Closed screens by their path. */
  private pools = new Map<string, Node>()
  /** Until its new screen is seen. */
  private change: ScreenChange | null = null
  private events: { type: AnyEvent; args: unknown[] }[] = []
  /** Who waits for the end of a screen. */
  private openers = new Map<UIInfo, () => void>()

  constructor(
    readonly uiModule: UIModule,
    readonly name: GroupName,
  ) {
    this.node = new Node(name)
    this.node.addComponent(Stretch)
    this.node.clip = () => !this.Current?.isEarly
    // What changes on one layer leaves the picture of the others as it is.
    this.node.view.isRenderGroup = true
    this.node.priority = uiModule.root.childrenCount + 1
    uiModule.root.addChild(this.node)
    director.on(AFTER_UPDATE, this.sendEvents, this)
    // What a closed screen had hidden is there at once.
    director.on(BEFORE_DRAW, this.sendEvents, this)
    director.on(AFTER_UPDATE, this.reveal, this)
    director.on(AFTER_UPDATE, this.tellOpeners, this)
  }

  /**
   * A screen that is shown already stays as it is. `push` remembers the way back to the one it replaces. The promise ends
   * when the new screen is gone for good: closed, replaced, failed, or never shown.
   */
  Open(path: string, push = true, ...args: unknown[]) {
    // What comes unasked makes way.
    if (this.Current?.isEarly) this.Close()
    const info = new UIInfo(path, args)
    const gone = new Promise<void>(tell => this.openers.set(info, tell))
    this.show(info, push)
    return gone
  }

  private show(info: UIInfo, push: boolean) {
    const path = info.resName
    const last = this.Current
    if (last?.resName === path) return
    if (last) {
      this.change ??= new ScreenChange(this, last)
      if (push) this.Records.push(last)
      this.Current = null
      this.exce_CloseUI(last)
      if (this.hasOpen()) {
        logger.warn('界面在切换的时候 上个界面关闭又打开了其他界面 应该终止上次切换界面的操作')
        return
      }
    }
    const known = this.Records.findIndex(({ resName }) => resName === path)
    if (known >= 0) this.Records.splice(known, 1)
    this.Current = info
    this.change ??= new ScreenChange(this)
    if (this.pools.has(path)) this.takeFromPool(info)
    else this.load(info)
  }

  /** Shows the screen before this one with what it was opened with, or nothing. */
  Back() {
    const last = this.Records.pop()
    if (last) this.show(last, false)
    else this.Close()
  }

  Close() {
    const last = this.Current
    if (!last) return
    const isNews = !last.isEarly && last.view?.opensComplete !== false
    this.Records = []
    this.Current = null
    this.exce_CloseUI(last)
    // It may have opened another one.
    if (!this.Current) this.settle(isNews)
  }

  /** The player waits no longer for its screen, and is back where he was. */
  giveUp() {
    this.emit(ScreenEvent.GIVEN_UP)
    const { change } = this
    if (!change?.last) return this.Close()
    this.show(change.last, false)
    this.Records = change.records
  }

  /** A screen that still loads is not open yet. */
  IsOpen(path: string) {
    return this.hasOpen() && this.Current!.resName === path && this.Current!.status === Status.OPEN
  }

  /** Does it show a screen, or soon will? */
  hasOpen() {
    return !!this.Current && !this.Current.isEarly
  }

  /** Its screen still loads or waits unseen. */
  get isAwaited() {
    return !!this.change
  }

  get awaitedSince() {
    return this.change?.since ?? 0
  }

  /** All of its new screen is there. */
  get isReady() {
    return !!this.change?.isThere
  }

  get isSeen() {
    return this.hasOpen() && !this.isAwaited
  }

  /** An invisible group goes on, unseen and out of reach. */
  get visible() {
    return this.node.parent === this.uiModule.root
  }

  set visible(value: boolean) {
    const { root, hideRoot } = this.uiModule
    ;(value ? root : hideRoot).addChild(this.node)
  }

  /** Sent on the module when the frame's updates are done. */
  emit(type: AnyEvent, ...args: unknown[]) {
    this.events.push({ type, args })
  }

  private sendEvents() {
    for (let event = this.events.shift(); event; event = this.events.shift()) {
      this.uiModule.emit(event.type, ...event.args)
    }
  }

  private tellOpeners() {
    for (const [info, tell] of this.openers) {
      if (info === this.Current || this.Records.includes(info)) continue
      this.openers.delete(info)
      tell()
    }
  }

  // ---- opening

  /** Shows its new screen if all of it is there. Until then touches get no further than to this group. */
  reveal() {
    const { change, Current } = this
    if (change && (!Current || change.isOver(Current))) this.settle(Current?.view?.opensComplete !== false)
  }

  /**
   * A screen came into sight or went. What is brief is no news and stands in nobody's way, and pages of the city come behind
   * the bar that opens them.
   */
  private settle(isNews: boolean) {
    this.change?.end()
    this.change = null
    if (isNews && this.name !== 'UI') seeAnew(!!this.Current?.isSurprise)
    if (this.Current) this.emit(ScreenEvent.ON_SEEN, this.name, this.Current.resName)
  }

  private load(info: UIInfo) {
    info.loadId = app.node.CreateNode(info.resName, {
      callback: node => this.ready(info, node),
      errorCallBack: error => {
        logger.error('err: ', error)
        this.Current = null
      },
    })
  }

  private takeFromPool(info: UIInfo) {
    info.loadfn = () => {
      const node = this.pools.get(info.resName)!
      this.pools.delete(info.resName)
      this.ready(info, node)
    }
    director.once(AFTER_UPDATE, info.loadfn)
  }

  /** A screen that can't be opened leaves the group empty. */
  private ready(info: UIInfo, node: Node) {
    if (info !== this.Current) logger.error('出现严重错误 UI栈异常')
    else if (this.place(info, node)) return this.reveal()
    this.Current = null
    this.Records = []
    info.view?.dropListeners(false)
    node.destroy()
  }

  /** Puts a screen into the group and opens it. False when that fails. */
  private place(info: UIInfo, node: Node) {
    const view = node.getComponent(UIView)
    Object.assign(info, { status: Status.OPEN, view })
    if (!view) return false
    this.node.addChild(node)
    this.change!.watch(view)
    node.active = true
    return this.exce_OpenUI(info, view)
  }

  private exce_OpenUI(info: UIInfo, view: UIView) {
    const { resName, args } = info
    view.groupName = this.name
    if (!view.isInit) {
      EventTarget.isLasting = true
      const isReady = pcall(view.onInit, view, ...args)
      EventTarget.isLasting = false
      if (!isReady) {
        logger.error('onInit info: ', resName)
        return false
      }
      view.isInit = true
      // The battle below may run at any speed.
      for (const node of view.node.walk()) {
        if (node.getComponent(Skeleton) || node.getComponent(Animation)) node.ignoreGTimeScale = true
      }
    }
    if (!pcall(view.onOpen, view, ...args)) {
      logger.error('onInit onOpen: ', resName)
      return false
    }
    // A screen that has nothing to show closes itself at once.
    if (info === this.Current) this.emit(ScreenEvent.ON_OPEN, this.name, resName)
    return true
  }

  // ---- closing

  private exce_CloseUI(info: UIInfo) {
    const { view, resName, loadfn, loadId } = info
    // The way back may lead here again.
    Object.assign(info, { status: Status.LOADING, view: null, loadfn: undefined })
    if (view) {
      pcall(view.onClose, view)
      const isKept = this.recovery(resName, view)
      view.dropListeners(isKept)
      this.emit(ScreenEvent.ON_CLOSE, this.name, resName)
      if (!isKept) view.node.destroy()
    } else if (loadfn) {
      director.off(AFTER_UPDATE, loadfn)
    } else {
      app.node.DestoryId(loadId)
    }
  }

  /** Keeps a closed screen, one of each. */
  private recovery(path: string, view: UIView) {
    if (!view.isRecovery || this.pools.has(path)) return false
    this.pools.set(path, view.node)
    view.clearTimer()
    view.node.active = false
    return true
  }
}
