import { Feature } from '@/config/feature'
import { app, tables } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import type { Layout } from '@/engine/layout'
import { Tween, tween } from '@/engine/tween'
import type { Arrange } from '@/engine/widgets/arrange'
import { RedDotConfig } from '@/ui/redDotConfig'
import { systemOpen } from '@/ui/systemOpen'
import { UIView } from '@/ui/uiView'
import { addCopy } from '@/ui/widgets/template'
import { ActivityToast } from './activityToast'
import { MsgId_NotifyPushActivity, type SC_NotifyPushActivity } from './messages'
import { groupOf } from './rules'

/** What opens the way to an event, by the place of its badges. */
const gates: [place: string, feature: Feature][] = [
  [RedDotConfig.SevenDayMissionRoot(), Feature.SEVEN_DAYS],
  [RedDotConfig.HalloweenRoot(), Feature.HALLOWEEN],
  [RedDotConfig.HeroChallengeRoot(), Feature.HERO_CHALLENGE],
  [RedDotConfig.Recharge14Days(), Feature.RECHARGE_14_DAYS],
]

/** Can the player go where a task belongs? */
function isOpen(task: number) {
  const { oaid = 0 } = tables.operating_activities_prize.find(task) ?? {}
  const badges = RedDotConfig.ActivityGroup(groupOf(oaid) ?? 0)
  return gates.every(([place, feature]) => !RedDotConfig.HasPath(place, badges) || systemOpen.Check(feature))
}

const MOST = 2
const STAY = 2.5
const FADE = 0.5

/** Tells in passing what the player's deeds did for the tasks of activities. It is always open. */
export class PushActivityTips extends UIView {
  itemPrefab: Layout | null = null
  /** Hangs above the screen's edge and slides down by its own height. */
  root!: Arrange
  /** Toasts in their time, the oldest first. */
  private playing: ActivityToast[] = []
  /** Those that can still be seen. */
  private items: ActivityToast[] = []

  override onOpen() {
    app.net.hear(MsgId_NotifyPushActivity, this.onPush, this)
    app.gameEvent.on(GameEvent.ACTIVITY_TIPS, this.tell, this)
  }

  override update() {
    const { node } = this.root
    if (this.items.length || !node.childrenCount) return
    for (const toast of [...node.children]) toast.destroy()
    Tween.stopAll(node)
    node.y = 0
  }

  private onPush({ cid }: SC_NotifyPushActivity) {
    if (systemOpen.Check(Feature.ACTIVITIES) && isOpen(cid)) this.tell(cid)
  }

  private tell(cid: number) {
    const task = app.datamodel.Get('Activity').activityInfo?.act.find(row => row.cid === cid)
    if (!task) return
    const toast = this.playing.find(known => known.cid === cid) ?? this.add()
    toast.show(tables.operating_activities_prize.get(cid)!, task.tgt)
    this.leave(toast, STAY)
    if (this.playing.length > MOST) this.leave(this.playing.shift()!, 0)
    this.root.updateLayout()
    const { node } = this.root
    Tween.stopAll(node)
    tween(node).to(FADE, { y: -node.height }, { easing: 'quadOut' }).unTimeScale().start()
  }

  /** New ones come in on top, so that those already there only move down. */
  private add() {
    const node = addCopy(this.itemPrefab!, this.root.node)
    node.setSiblingIndex(0)
    const toast = node.getComponent(ActivityToast)!
    this.playing.push(toast)
    this.items.push(toast)
    return toast
  }

  private leave(toast: ActivityToast, seconds: number) {
    const { node } = toast
    Tween.stopAll(node)
    if (seconds) node.opacity = 255
    else toast.cid = 0
    tween(node)
      .delay(seconds)
      .to(FADE, { opacity: 0 })
      .call(() => this.left(toast))
      .unTimeScale()
      .start()
  }

  /** Its place stays taken, below the others. */
  private left(toast: ActivityToast) {
    toast.cid = 0
    this.playing = this.playing.filter(other => other !== toast)
    this.items = this.items.filter(other => other !== toast)
    toast.node.setSiblingIndex(this.root.node.childrenCount - 1)
  }
}
