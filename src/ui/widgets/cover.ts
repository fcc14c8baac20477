import { app } from '@/core/app'
import { Component } from '@/engine/component'

/** Those that are shown now. */
let covers = 0

/** For a picture that fills the window: the battle behind it goes on undrawn, which spares slow phones a lot. */
export class Cover extends Component {
  override onEnable() {
    change(1)
  }

  override onDisable() {
    change(-1)
  }
}

function change(by: number) {
  covers += by
  const battle = app.ui.getGroup('Background')
  if (battle) battle.node.view.renderable = covers === 0
}
