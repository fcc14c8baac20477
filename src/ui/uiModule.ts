import { logger } from '@/core/logger'
import { EventTarget } from '@/engine/events'
import { Node } from '@/engine/node'
import { screen } from '@/engine/screen'
import { setDrawn } from '@/engine/undrawn'
import { Stretch } from '@/engine/widgets/stretch'
import { sdk } from '@/net/sdk'
import type { GroupName } from './groups'
import { ScreenEvent, UIGroup } from './uiGroup'
import { type ArgumentsOf, UIID } from './uiid'

/** Opens and closes every screen, as `app.ui`. Sends `UIModule.event` with (group, prefab path). */
export class UIModule extends EventTarget {
  static readonly event = ScreenEvent

  /** The lowest layer first. */
  readonly groups: UIGroup[] = []
  /** What stands here goes on without being drawn or touched. */
  readonly hideRoot = newRoot('hideRoot')
  readonly root = newRoot('UIRoot')

  constructor() {
    super()
    setDrawn(this.hideRoot, false)
    this.hideRoot.clip = () => false
  }

  /** In front of all groups so far. */
  AddGroup(name: GroupName) {
    this.groups.push(new UIGroup(this, name))
  }

  getGroup(name: GroupName) {
    return this.groups.find(group => group.name === name)
  }

  getGroupNames() {
    return this.groups.map(({ name }) => name)
  }

  /** Replaces what the group shows. `push` remembers the way back to it. The promise ends when the screen is gone for good. */
  Open<Screen extends string>(
    groupName: GroupName,
    screenId: Screen,
    push: boolean,
    ...args: ArgumentsOf<Screen>
  ) {
    if (screenId === UIID.ChargeMoneyView && !sdk.isPay()) return Promise.resolve()
    return this.getGroup(groupName)!.Open(screenId, push, ...args)
  }

  IsOpen(groupName: GroupName, screenId: string) {
    return this.getGroup(groupName)!.IsOpen(screenId)
  }

  hasGroupOpen(groupName: GroupName) {
    return this.getGroup(groupName)!.hasOpen()
  }

  Back(groupName: GroupName) {
    this.known(groupName)?.Back()
  }

  Close(groupName: GroupName) {
    this.known(groupName)?.Close()
  }

  CloseAll() {
    for (const group of this.groups) group.Close()
  }

  private known(name: GroupName) {
    const group = this.getGroup(name)
    if (!group) logger.error('没找到group: ', name)
    return group
  }
}

function newRoot(name: string) {
  const node = new Node(name)
  node.addComponent(Stretch)
  screen.scene.addChild(node)
  return node
}
