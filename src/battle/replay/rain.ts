import { Component } from '@/engine/component'
import { Node } from '@/engine/node'
import { Shape } from '@/engine/pictures/shape'
import { Tween, tween } from '@/engine/tween'

const DROPS = 46
const AREA = { width: 760, height: 1800 }
/** How far it falls before it begins anew, and in how many seconds. */
const FALL = { x: -38, y: -180, seconds: 0.45 }

/** Rain over the whole screen, while its node is shown. */
export class Rain extends Component {
  override onLoad() {
    for (let i = 0; i < DROPS; i++) {
      const drop = new Node('drop')
      drop.setContentSize(4, 34 + 40 * Math.random())
      drop.setPosition((Math.random() - 0.5) * AREA.width, (i / DROPS - 0.5) * AREA.height)
      drop.angle = -12
      Object.assign(drop.addComponent(Shape), { radius: 2, color: 0xbcd0ff, strength: 0.4 })
      this.node.addChild(drop)
    }
  }

  override onEnable() {
    for (const drop of this.node.children) {
      const { x, y } = drop
      tween(drop)
        .to(FALL.seconds, { x: x + FALL.x, y: y + FALL.y })
        .set({ x, y })
        .repeatForever()
        .unTimeScale()
        .start()
    }
  }

  override onDisable() {
    for (const drop of this.node.children) Tween.stopAll(drop)
  }
}
