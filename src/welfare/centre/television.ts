import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { Sprite } from '@/engine/pictures/sprite'
import type { Dweller } from '@/ui/figures/dweller'
import type { Channel } from './channels'

/** Seconds between two channels. */
const SNOW = 0.15

/** The old set: each channel has its colour, its picture and somebody who presents it. */
export class Television extends View {
  body!: Sprite
  picture!: LoadSpriteAtlas
  snow!: Node
  presenter!: Dweller
  private wait = 0

  show({ color, show, presenter, action = 'idel01', holds = '' }: Channel) {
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
}
