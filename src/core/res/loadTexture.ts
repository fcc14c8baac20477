import { Component } from '@/engine/component'
import { Sprite } from '@/engine/pictures/sprite'

/** Shows a whole picture by its path below "ui/". */
export class LoadTexture extends Component {
  static requires = [Sprite]
  private path = ''

  get Url() {
    return this.path
  }

  set Url(path: string) {
    if (path === this.path) return
    this.path = path
    const sprite = this.getComponent(Sprite)!
    sprite.spriteFrame = null
    sprite.image = `res/ui/${path}/spriteFrame`
  }
}
