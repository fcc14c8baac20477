import { SpriteFrame } from '@/engine/assets'
import { Component } from '@/engine/component'
import { Sprite } from '@/engine/pictures/sprite'
import { app } from '../app'
import { getBundleUrl } from '../bundle'
import { logger } from '../logger'

/** Shows a whole picture by its path below "ui/". */
export class LoadTexture extends Component {
  static requires = [Sprite]
  private path = ''
  /** Only the newest request counts. */
  private newest = 0

  get Url() {
    return this.path
  }

  set Url(path: string) {
    if (path === this.path) return
    this.path = path
    const request = ++this.newest
    const sprite = this.getComponent(Sprite)!
    sprite.spriteFrame = null
    const { bundleName, url } = getBundleUrl(`ui/${path}/spriteFrame`)
    app.res.load(bundleName, url, SpriteFrame, (error, frame) => {
      if (error) logger.error(error)
      else if (request === this.newest && this.isValid) sprite.spriteFrame = frame
      else frame.freeIfUnused()
    })
  }
}
