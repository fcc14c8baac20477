import { app } from '@/core/app'
import { View } from '@/engine/component'
import type { GroupName } from './groups'

/** A screen: the component on the root of its prefab. */
export class UIView extends View {
  /** Where it was opened last. */
  groupName = '' as GroupName
  /** `onInit` ran. */
  isInit = false
  /** A closed screen is kept and opened again; false throws it away. */
  isRecovery = true
  /** Nobody sees it before all of it is there. */
  opensComplete = true
  /** What it was first opened with. */
  args?: unknown[]

  /** Once, before the first `onOpen`, with the same arguments. What listens from here on does so through closings. */
  onInit(...args: unknown[]) {
    this.args = args
  }

  /** Each time it opens. Listen here, with the view as the target: the listeners go when it closes. */
  onOpen(..._args: unknown[]) {}

  onClose() {}

  /** Its group calls it after `onClose`, and when the view is kept no longer. */
  dropListeners(isKept: boolean) {
    const { ui, gameEvent, reddot, datamodel, net } = app
    for (const source of [ui, gameEvent, reddot, datamodel, net.node]) source.targetOff(this, isKept)
  }

  /** Closes what its group shows and forgets the way back. */
  Close() {
    app.ui.Close(this.groupName)
  }

  /** To the screen before this one, if there is one. */
  Back() {
    app.ui.Back(this.groupName)
  }
}
