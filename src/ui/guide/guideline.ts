import type { TableRecord } from '@/config/schema'
import { app, tables } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import { logger } from '@/core/logger'
import { AFTER_UPDATE, director } from '@/engine/director'
import { host } from '@/engine/host'
import type { Node } from '@/engine/node'
import { SideBarEvent } from '@/player/bars/sideBarState'
import { Complete } from '@/ui/sight/complete'
import { isCovered, whenFree } from '@/ui/sight/free'
import { UIID } from '@/ui/uiid'
import { UIModule } from '@/ui/uiModule'
import { UIView } from '@/ui/uiView'
import { GetServerTime } from '@/ui/utils/time'
import { CASH_LESSON, GuideEvent } from './guideEvent'
import { GuideItem } from './guideItem'
import { get_guide_state, guide } from './guideState'
import type { Spotlight } from './spotlight'
import { TalkView } from './talkView'

type Condition = (...args: string[]) => boolean
type Step = TableRecord<'guide_stencil'>

/** Before its first line everybody sees the story. */
const FIRST_CHAIN = 9700000
const STORY_SEEN = 'story'
/** Milliseconds in which the next control has to appear, and frames: a slow phone gets longer. */
const PATIENCE = 3000
const FRAMES = 60
/** Milliseconds after which it looks again whether the server has answered. */
const ANSWER = 50
/** Milliseconds from one lesson to the next: about as long as the waves between a newcomer's first ones. */
const PAUSE = 20_000

/** Where the stage is kept in which a lesson was taken. */
const takenIn = (chain: number) => `${chain}_stage`
/** Where the moment is kept at which somebody last spoke in a lesson, in server ms. */
export const heardAt = (chain: number) => `${chain}_time`

/** The chains that were called for, the oldest first. They wait for the guide and for each other. */
const due = new Set<number>()

/** From now on a fight may call for a lesson, also before the guide can be seen. */
export const keepLessons = () => app.gameEvent.on(GuideEvent.TRIGGER, id => due.add(id))

/** Leads new players step by step: somebody talks, or the drone points at what to tap. Nothing else can be tapped then. */
export class Guideline extends UIView {
  static readonly event = GuideEvent
  private static readonly conditions = new Map<string, Condition>()

  spotlight!: Spotlight
  /** Keeps taps away between two steps. */
  background2!: Node
  talkRoot!: Node
  /** The step that is shown or waits for its control. */
  private config: Step | null = null
  /** The step before. */
  private last: Step | null = null
  /** The chain, by its first step. */
  private start_cid = 0
  /** Until then no other lesson begins, in ms of the steady clock. */
  private restsUntil = 0
  private watchdog = 0

  private get speaker() {
    return this.talkRoot.getComponent(Complete)!
  }

  private get guide_talk() {
    return this.talkRoot.getComponentInChildren(TalkView)!
  }

  /** What a chain can ask for before it begins, by name. */
  static addCondition(name: string, condition: Condition) {
    Guideline.conditions.set(name, condition)
  }

  /** Takes "name,argument,argument". An unknown condition holds nobody up. */
  static checkCondition(text: string) {
    const [name, ...args] = text.split(',')
    return Guideline.conditions.get(name)?.(...args) ?? true
  }

  override onOpen() {
    const { gameEvent, ui } = app
    this.end()
    gameEvent.on(GuideEvent.ACTIVE_TAG, this.appeared, this)
    gameEvent.on(GuideEvent.LOST, this.wake, this)
    gameEvent.on(SideBarEvent.HIDE, this.retry, this)
    ui.on(UIModule.event.ON_CLOSE, this.retry, this)
    ui.on(UIModule.event.GIVEN_UP, this.release, this)
    director.on(AFTER_UPDATE, this.follow, this)
  }

  override onClose() {
    director.targetOff(this)
  }

  /** The control gets the same touch and answers it first. */
  onTouched() {
    const { config } = this
    if (!config) return
    if (config.finish) {
      app.user_storage.set(String(config.finish), true)
      app.user_storage.set(takenIn(config.finish), app.datamodel.Get('MainLine').dup_cid)
    }
    this.addTimer(0, 0, () => {
      if (config === this.config) this.next()
    })
  }

  // ---- the chain

  /** The next one that still has something to teach. Whoever lost hears first how to get stronger. */
  private beginNext() {
    for (const id of due.has(CASH_LESSON) ? new Set([CASH_LESSON, ...due]) : due) {
      if (this.isBusy || get_guide_state() || host.now() < this.restsUntil) return
      due.delete(id)
      if (this.isWanted(id)) this.begin(id)
    }
  }

  /** Whoever lost needs help at once. */
  private wake() {
    this.restsUntil = 0
  }

  private isWanted(id: number) {
    const { condition, finish } = tables.guide_stencil.get(id) ?? {}
    if (condition && !Guideline.checkCondition(condition)) return false
    // Words alone are told once, however often their stage begins.
    if (finish && app.user_storage.getBoolean(String(finish))) return false
    // A stage that is tried again has nothing new to teach.
    return app.user_storage.getNumber(takenIn(id)) !== app.datamodel.Get('MainLine').dup_cid
  }

  private begin(id: number) {
    this.start_cid = id
    if (id !== FIRST_CHAIN || app.user_storage.getBoolean(STORY_SEEN)) return this.enter(id)
    app.user_storage.set(STORY_SEEN, true)
    app.ui.Open('Box', UIID.StoryView, false).then(() => this.enter(id))
  }

  /** A chain whose control has gone for good makes way for the next one. */
  private get isBusy() {
    const tag = this.config?.uiTag
    return !!this.config && (!tag || GuideItem.Items.has(tag))
  }

  /** `isUrgent` waits for no control. */
  private enter(id: number, isUrgent = false) {
    const step = tables.guide_stencil.get(id) ?? null
    this.config = step
    if (!step) this.end()
    else if (!step.uiTag) this.talk(step)
    else if (GuideItem.Items.has(step.uiTag)) this.point()
    else if (isUrgent) this.end()
  }

  private next(isUrgent = false) {
    const { config } = this
    const id = config?.next
    if (!id) return this.end()
    this.clear()
    this.last = config
    guide.isRunning = true
    this.background2.active = true
    const frame = director.totalFrames + FRAMES
    this.watchdog = this.addTimer(PATIENCE, PATIENCE, () => {
      if (director.totalFrames >= frame) this.giveUp(id)
    })
    this.enter(id, isUrgent)
  }

  /** While the server owes an answer or a screen still loads, the control can't be there. */
  private giveUp(id: number) {
    const isLoading = app.ui.groups.some(({ Current }) => Current && !Current.view)
    if (isLoading || app.net.checkWait()) return
    logger.warn('异常中断: ', id)
    this.end()
  }

  private end(isRecorded = true) {
    this.clear()
    // Its stage may have begun anew meanwhile.
    due.delete(this.start_cid)
    guide.isRunning = false
    app.gameEvent.emit(GuideEvent.GUIDE_END)
    if (isRecorded && this.start_cid) app.user_storage.set(String(this.start_cid), true)
    this.start_cid = 0
  }

  private clear() {
    this.config = this.last = null
    this.talkRoot.active = false
    this.hide()
  }

  private hide() {
    if (guide.isRunning) this.restsUntil = host.now() + PAUSE
    this.delTimer(this.watchdog)
    this.background2.active = false
    this.spotlight.hide()
  }

  // ---- one step

  private show() {
    this.hide()
    guide.isRunning = true
    app.gameEvent.emit(GuideEvent.GUIDE_START)
  }

  /** Whoever is busy would tap it away unread. */
  private talk({ id, talkId, condition }: Step) {
    if (!talkId) return
    this.wait()
    // A drawer that the lesson had opened would keep the player busy.
    if (this.last) app.gameEvent.emit(GameEvent.CLOSE_SIDEBAR)
    whenFree(() => {
      if (this.config?.id !== id) return
      // Meanwhile the player may have done what the lesson teaches.
      if (condition && !Guideline.checkCondition(condition)) return this.end(false)
      this.prepare(talkId)
      if (!this.speaker.isThere) return false
      this.say()
    })
  }

  /** The player still plays, and sees nothing of it. */
  private prepare(talkId: number) {
    if (this.talkRoot.active) return
    this.speaker.isEarly = true
    this.talkRoot.active = true
    this.guide_talk.selecedCallback = () => this.next(true)
    this.guide_talk.setTalkId(talkId)
  }

  private say() {
    this.show()
    app.user_storage.set(heardAt(this.start_cid), GetServerTime())
    this.speaker.isEarly = false
  }

  /** A control of no use now ends the chain or is passed over. */
  private point(isRecorded = true) {
    const { config } = this
    // What the last tap brought decides whether there is a point in the next one.
    if (app.net.checkWait()) {
      this.addTimer(ANSWER, 0, () => {
        if (config === this.config && GuideItem.Items.has(config!.uiTag)) this.point(isRecorded)
      })
      return
    }
    const { uiTag, verifyError } = config!
    const item = GuideItem.Items.get(uiTag)!
    if (item.hasViewLayerError()) this.wait()
    else if (item.hasValid) {
      this.show()
      this.spotlight.show(item)
    } else if (verifyError === 'skip') this.next()
    else this.end(isRecorded || verifyError === 'abort')
  }

  /** The game goes on until the control can be seen. */
  private wait() {
    this.hide()
    guide.isRunning = false
  }

  // ---- the control comes and goes

  private appeared(tag: string) {
    const { Items } = GuideItem
    if (!this.config || !Items.has(tag)) return
    const { uiTag, next } = this.config
    const following = tables.guide_stencil.find(next)
    // A chest without a new partner leads straight to its loot.
    const isMissing = !!uiTag && !Items.has(uiTag)
    // Of two new partners, the second one is welcomed too.
    const other = isMissing && [following, this.last].find(step => step?.uiTag === tag)
    if (other) this.config = other
    if (other || uiTag === tag) this.point(false)
  }

  private retry() {
    if (this.config?.uiTag && !guide.isRunning) this.enter(this.config.id)
  }

  /** The screen that was to bring the next control doesn't come. The lesson goes on when the player opens it himself. */
  private release() {
    if (!this.isBusy) this.wait()
  }

  private follow() {
    this.beginNext()
    // What the player has opened meanwhile comes first.
    if (this.speaker.isEarly && isCovered('Background')) this.talkRoot.active = false
    const { target } = this.spotlight
    if (!target) return
    const isThere = GuideItem.Items.get(target.tag) === target
    if (isThere && !target.hasViewLayerError()) this.spotlight.place()
    else this.wait()
  }
}
