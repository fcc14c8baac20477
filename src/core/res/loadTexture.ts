import { SpriteFrame } from '@/engine/assets'
import { Component } from '@/engine/component'
import { NodeEvent } from '@/engine/node'
import { Sprite } from '@/engine/pictures/sprite'
import { app } from '../app'
import { getBundleUrl } from '../bundle'
import { format } from '../text'

/** Shows a whole picture by its path below "ui/". */
export class LoadTexture extends Component {
  static requires = [Sprite]
  private path = ''
  /** Only the newest request counts. */
  private newest = 0
  private frame: SpriteFrame | null = null

  get Url() {
    return this.path
  }

  set Url(path: string) {
    if (path === this.path) return
    this.path = path
    const request = ++this.newest
    this.drop()
    const { bundleName, url } = getBundleUrl(format('ui/{0}/spriteFrame', path))
    app.res.load(bundleName, url, SpriteFrame, (error, frame) => {
      if (error) return
      frame.addRef()
      const sprite = this.getComponent(Sprite)
      if (!this.isValid || !sprite || request !== this.newest) {
        frame.decRef()
        return
      }
      this.frame = frame
      sprite.spriteFrame = frame
    })
  }

  override attached() {
    this.node.once(NodeEvent.DESTROYED, this.forget, this)
  }

  private forget() {
    this.newest++
    this.drop()
  }

  private drop() {
    if (!this.frame) return
    const sprite = this.getComponent(Sprite)
    if (sprite) sprite.spriteFrame = null
    this.frame.decRef()
    this.frame = null
  }
}
