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
  /** What it was first opened with. */
  args?: unknown[]

  /** Once, before the first `onOpen`, with the same arguments. */
  onInit(...args: unknown[]) {
    this.args = args
  }

  /** Each time it opens. Listen here, with the view as the target … */
  onOpen(..._args: unknown[]) {}

  /** … and drop the listeners here. */
  onClose() {}

  /** Closes what its group shows and forgets the way back. */
  Close() {
    app.ui.Close(this.groupName)
  }

  /** To the screen before this one, if there is one. */
  Back() {
    app.ui.Back(this.groupName)
  }
}
