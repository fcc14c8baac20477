/*
 * Turns a reference into a sprite frame by way of the shared atlasCache. The Url setter takes the
 * frame directly when the sprite already holds the named atlas; otherwise it releases the old
 * request, empties the sprite and asks the cache, which calls show later. The id is kept after
 * show, because it counts this component as a user of the atlas until release.
 */
import { type Asset, SpriteAtlas, SpriteFrame } from '@/engine/assets'
import { Component } from '@/engine/component'
import { Sprite } from '@/engine/pictures/sprite'
import { logger } from '../logger'
import { atlasCache, isRemote } from './atlasCache'

/** Shows the picture that a reference such as "atlas-Icons:g_Buff018" or a web address names. */
export class LoadSpriteAtlas extends Component {
  static requires = [Sprite]
  private reference: string | null = null
  private id = 0

  get Url() {
    return this.reference
  }

  set Url(reference: string | null) {
    const sprite = this.getComponent(Sprite)
    if (!sprite || !reference) return
    // Without a frame on the sprite the same reference goes on, so that a failed load can be tried
    // again.
    if (reference === this.reference && this.id && sprite.spriteFrame) return
    const [atlasName, frameName, more] = reference.split(':')
    const remote = isRemote(reference)
    // A local reference needs exactly two parts: "a" and "a:b:c" are ignored and the old picture
    // stays. Web addresses hold colons of their own and skip this check.
    if (!remote && (frameName === undefined || more !== undefined)) return
    this.reference = reference
    if (!remote && sprite.spriteAtlas?.name === atlasName) {
      sprite.spriteFrame = sprite.spriteAtlas.getSpriteFrame(frameName)
      return
    }
    this.release()
    sprite.spriteAtlas = null
    sprite.spriteFrame = null
    this.id = atlasCache.request(remote ? reference : `ui/atlas/${atlasName}`, {
      target: this,
      callback: this.show,
    })
  }

  override detached() {
    this.release()
  }

  private release() {
    if (this.id) atlasCache.release(this.id)
    this.id = 0
  }

  private show(_: number, asset: Asset) {
    const sprite = this.getComponent(Sprite)
    if (!this.isValid || !sprite || !this.reference) return
    if (asset instanceof SpriteFrame) sprite.spriteFrame = asset
    if (!(asset instanceof SpriteAtlas)) return
    const frameName = this.reference.split(':')[1]
    sprite.spriteAtlas = asset
    sprite.spriteFrame = asset.getSpriteFrame(frameName)
    if (!sprite.spriteFrame) logger.error(`${asset.name} 找不到frame: ${frameName}`)
  }
}
