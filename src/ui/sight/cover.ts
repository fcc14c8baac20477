import { app } from '@/core/app'
import { LoadNode } from '@/core/res/loadNode'
import { Component } from '@/engine/component'
import type { Node } from '@/engine/node'
import { isShown } from '@/engine/pictures/filePicture'
import { Sprite } from '@/engine/pictures/sprite'
import { screen } from '@/engine/screen'
import { setDrawn } from '@/engine/undrawn'
import { type GroupName, groupNames } from '../groups'
import { UIView } from '../uiView'

/** What pages in front of it hide: the battle, and the pages of the tabs. */
const HIDDEN: GroupName[] = ['Background', 'UI']

/** Covers that can be seen, and their layers. */
const shown = new Map<Cover, GroupName>()

/** How much of a page may still be empty when it is seen, in square units of the design. */
const MOST_EMPTY = 0.1 * screen.designWidth * screen.designHeight
/** What a figure takes of it at its own size. */
const FIGURE = 120 * 150

/** Some pictures may come later, but not many, and not the background, or the battle would show through. */
export function hasHoles(page: Node) {
  const isBare = (cover: Cover) => cover.isRunning && !cover.isThere
  const isMissing = ({ isRunning, isAwaited }: Sprite | LoadNode) => isRunning && isAwaited
  const pictures = page.getComponentsInChildren(Sprite).filter(isMissing)
  const figures = page.getComponentsInChildren(LoadNode).filter(isMissing)
  const empty =
    pictures.reduce((sum, { node: { width, height } }) => sum + width * height, 0) +
    figures.reduce((sum, { node: { worldMatrix } }) => sum + FIGURE * worldMatrix.a ** 2, 0)
  return empty > MOST_EMPTY || page.getComponentsInChildren(Cover).some(isBare)
}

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
  /** What is built on it before the screen can be seen, such as the place of a fight. */
  scene: { isSettled: boolean } | null = null

  override update() {
    if (shown.has(this)) return
    const { groupName } = this.node.getComponentInParent(UIView)!
    if (!app.ui.getGroup(groupName)?.isSeen || !this.isThere) return
    shown.set(this, groupName)
    hideOthers()
  }

  /** The picture of a screen that was closed for long comes from its file again. */
  get isThere() {
    if (this.scene?.isSettled === false) return false
    const picture = this.getComponent(Sprite)
    return !picture || (!!picture.spriteFrame && isShown(picture.spriteFrame.texture.source))
  }

  override onDisable() {
    if (shown.delete(this)) hideOthers()
  }
}
