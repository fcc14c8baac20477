import { app } from '@/core/app'
import { Component } from '@/engine/component'
import { Sprite } from '@/engine/pictures/sprite'
import { UIView } from '../uiView'

/** Those that cover it now. */
let shown = 0

/**
 * For a picture that fills the window: the battle behind it goes on undrawn, which spares slow phones a lot.
 * Until the screen can be seen, the battle is still there to look at.
 */
export class Cover extends Component {
  private covers = false

  override update() {
    if (this.covers) return
    const picture = this.getComponent(Sprite)
    const view = this.node.getComponentInParent(UIView)
    const isSeen = !view || app.ui.getGroup(view.groupName)?.isSeen !== false
    if (isSeen && (!picture || picture.spriteFrame)) this.change(true)
  }

  override onDisable() {
    if (this.covers) this.change(false)
  }

  private change(covers: boolean) {
    this.covers = covers
    shown += covers ? 1 : -1
    const battle = app.ui.getGroup('Background')
    if (battle) battle.node.view.renderable = shown === 0
  }
}
