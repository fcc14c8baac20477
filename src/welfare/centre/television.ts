import { ConfigUtil } from '@/config/config'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { Sprite } from '@/engine/pictures/sprite'
import { Tween, tween } from '@/engine/tween'
import type { Dweller } from '@/ui/figures/dweller'
import type { Channel } from './channels'

/** Seconds between two channels. */
const SNOW = 0.15
/** Gifts fall from the cloud of the loot forecast, in seconds. */
const FALL = 0.3
const CLOUD = { x: 170, y: 250, width: 130 }
const JUMPS = 4

/** The old set: each channel has its colour, its picture and somebody who presents it. */
export class Television extends View {
  body!: Sprite
  picture!: LoadSpriteAtlas
  snow!: Node
  presenter!: Dweller
  crowd!: Node
  drops: LoadSpriteAtlas[] = []
  private wait = 0

  show({ color, show, presenter, action = 'idel01', holds = '', hasCrowd = false }: Channel) {
    this.crowd.active = hasCrowd
    this.body.image = `res/ui/atlas/atlas-Television:body-${color}`
    this.picture.Url = `atlas-Show-${show}:picture`
    Object.assign(this.presenter, { action, holds })
    this.presenter.who = presenter
    this.snow.active = true
    this.wait = SNOW
  }

  /** It snows until there is something to see. */
  override update(dt: number) {
    this.wait -= dt
    if (this.wait <= 0 && this.picture.getComponent(Sprite)!.spriteFrame) this.snow.active = false
  }

  /** An item falls out of the cloud, many times. */
  rain(item: number) {
    this.presenter.play('win')
    this.drops.forEach((drop, i) => {
      drop.Url = ConfigUtil.get_icon(item)
      const { node } = drop
      const x = CLOUD.x + CLOUD.width * (((i * 3) % this.drops.length) / this.drops.length - 0.5)
      Tween.stopAll(node)
      node.setPosition(x, CLOUD.y)
      node.opacity = 0
      tween(node)
        .delay((0.5 * i) / this.drops.length)
        .set({ opacity: 255 })
        .to(FALL, { y: 30, angle: 60 * (i % 2 ? 1 : -1) }, { easing: 'quadIn' })
        .set({ opacity: 0, angle: 0 })
        .unTimeScale()
        .start()
    })
  }

  /** Presenter and crowd are happy with whoever claims something. */
  cheer() {
    this.presenter.play('win')
    Tween.stopAll(this.crowd)
    this.crowd.scaleY = 1
    const jumps = tween(this.crowd)
    for (let i = 0; i < JUMPS; i++) {
      jumps.to(0.12, { scaleY: 1.26 }, { easing: 'quadOut' }).to(0.14, { scaleY: 1 }, { easing: 'quadIn' })
    }
    jumps.unTimeScale().start()
  }
}
