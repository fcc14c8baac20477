import { app } from '@/core/app'
import { Component } from '@/engine/component'
import type { Size } from '@/engine/math'
import { Toggle } from '@/engine/widgets/toggle'
import { isCovered } from '@/ui/sight/free'
import { UIView } from '@/ui/uiView'
import { GuideEvent } from './guideEvent'

/** Share of a control that the tutorial's light shows. */
export const SHOWN = 0.8

/** A control that the tutorial can point at, by its tag. */
export class GuideItem extends Component {
  /** Those that are there now. */
  static readonly Items = new Map<string, GuideItem>()

  tag = ''
  /** Seconds in which the player looks at what happened before it gets dark around the control. */
  delay = 0.3
  /** Room that it takes, where more belongs to it than its node. */
  size: Size | null = null
  /** The hand hides nothing below it. */
  isClearBelow = false
  private isUseful = true

  /** Is there a point in tapping it? The screen may know better; a toggle that is on has been tapped. */
  get hasValid() {
    return this.isUseful && !this.getComponent(Toggle)?.isChecked
  }

  set hasValid(value: boolean) {
    this.isUseful = value
  }

  override onEnable() {
    const { tag } = this
    if (!tag) return
    GuideItem.Items.set(tag, this)
    this.addTimer(0, 0, () => app.gameEvent.emit(GuideEvent.ACTIVE_TAG, tag))
  }

  override onDisable() {
    if (GuideItem.Items.get(this.tag) === this) GuideItem.Items.delete(this.tag)
  }

  /** What gets the light. Who stands for several controls chooses one. */
  get shown(): GuideItem {
    return this
  }

  /** The screen that it belongs to. */
  getView() {
    return this.node.getComponentInParent(UIView)
  }

  /** A new screen waits until all of it is there. */
  get isSeen() {
    return app.ui.getGroup(this.getView()!.groupName)!.isSeen
  }

  /** Does another screen lie over it? */
  hasViewLayerError() {
    const view = this.getView()
    return !view || isCovered(view.groupName)
  }
}
