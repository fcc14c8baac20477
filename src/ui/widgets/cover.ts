import { app } from '@/core/app'
import { Component } from '@/engine/component'
import type { Node } from '@/engine/node'
import { isShown } from '@/engine/pictures/filePicture'
import { Sprite } from '@/engine/pictures/sprite'
import { setDrawn } from '@/engine/undrawn'
import { type GroupName, groupNames } from '../groups'
import { UIView } from '../uiView'

/** What pages in front of it hide: the battle, and the pages of the tabs. */
const HIDDEN: GroupName[] = ['Background', 'UI']

/** Covers that can be seen, and their layers. */
const shown = new Map<Cover, GroupName>()

/** Would the battle show through this screen? */
export const hasBackground = (screen: Node) =>
  screen.getComponentsInChildren(Cover).every(cover => !cover.isRunning || cover.isThere)

function hideOthers() {
  const front = Math.max(...[...shown.values()].map(name => groupNames.indexOf(name)))
  for (const name of HIDDEN) {
    const group = app.ui.getGroup(name)
    if (group) setDrawn(group.node, groupNames.indexOf(name) >= front)
  }
}

/**
 * For a picture that fills the window: what lies behind it goes on undrawn, which spares slow phones a lot. Until the
 * screen can be seen, that is still there to look at.
 */
export class Cover extends Component {
  override update() {
    if (shown.has(this)) return
    const { groupName } = this.node.getComponentInParent(UIView)!
    if (!app.ui.getGroup(groupName)?.isSeen || !this.isThere) return
    shown.set(this, groupName)
    hideOthers()
  }

  /** The picture of a screen that was closed for long comes from its file again. */
  get isThere() {
    const picture = this.getComponent(Sprite)
    return !picture || (!!picture.spriteFrame && isShown(picture.spriteFrame.texture.source))
  }

  override onDisable() {
    if (shown.delete(this)) hideOthers()
  }
}
