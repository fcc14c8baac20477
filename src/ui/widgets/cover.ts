import { app } from '@/core/app'
import { Component } from '@/engine/component'
import { director } from '@/engine/director'
import { host } from '@/engine/host'
import type { Node } from '@/engine/node'
import { isShown } from '@/engine/pictures/filePicture'
import { Sprite } from '@/engine/pictures/sprite'
import { UIView } from '../uiView'

/** Those that cover it now. */
let shown = 0

/** Milliseconds after which the hidden battle is drawn once: its pictures would leave the graphics card. */
const GLANCE = 8000
const last = { time: 0, frame: 0 }

/** Would the battle show through this screen? */
export const hasBackground = (screen: Node) =>
  screen.getComponentsInChildren(Cover).every(cover => !cover.isRunning || cover.isThere)

const drawBattle = (isDrawn: boolean) => {
  const battle = app.ui.getGroup('Background')
  if (battle) battle.node.view.renderable = isDrawn
}

/**
 * For a picture that fills the window: the battle behind it goes on undrawn, which spares slow phones a lot.
 * Until the screen can be seen, the battle is still there to look at.
 */
export class Cover extends Component {
  private covers = false

  override update() {
    if (this.covers) return this.glance()
    const view = this.node.getComponentInParent(UIView)
    const isSeen = !view || app.ui.getGroup(view.groupName)?.isSeen !== false
    if (isSeen && this.isThere) this.change(true)
  }

  /** The picture of a screen that was closed for long comes from its file again. */
  get isThere() {
    const picture = this.getComponent(Sprite)
    return !picture || (!!picture.spriteFrame && isShown(picture.spriteFrame.texture.source))
  }

  override onDisable() {
    if (this.covers) this.change(false)
  }

  private change(covers: boolean) {
    this.covers = covers
    shown += covers ? 1 : -1
    drawBattle(shown === 0)
  }

  private glance() {
    const frame = director.totalFrames
    if (host.now() - last.time > GLANCE) Object.assign(last, { time: host.now(), frame })
    drawBattle(frame === last.frame)
  }
}
