import { app } from '@/core/app'
import { Component } from '@/engine/component'
import { Toggle } from '@/engine/widgets/toggle'
import { SideBarIsShow } from '@/player/bars/sideBarState'
import type { GroupName } from '@/ui/groups'
import { UIView } from '@/ui/uiView'
import { GuideEvent } from './guideEvent'

/** Their screens leave the controls below them in sight. */
const OPEN_GROUPS: GroupName[] = [
  'AssetsBar',
  'NavigationBar',
  'Mask',
  'GmBox',
  'Guide',
  'ClickEffect',
  'MsgBox',
  'AAAMsgBox',
  'FFBox',
  'TIPS',
  'PushActivity',
  'Waiting',
]

/** A control that the tutorial can point at, by its tag. */
export class GuideItem extends Component {
  /** Those that are there now. */
  static readonly Items = new Map<string, GuideItem>()

  tag = ''
  /** Seconds in which the player looks at what happened before it gets dark around the control. */
  delay = 0.3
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
    if (!view) return true
    const { groups } = app.ui
    const above = groups.slice(groups.findIndex(({ name }) => name === view.groupName) + 1)
    return above.some(group =>
      group.name === 'SideBar' ? SideBarIsShow() : !OPEN_GROUPS.includes(group.name) && group.hasOpen(),
    )
  }
}
