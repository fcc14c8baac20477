import { NineSliceSprite, Sprite as PixiSprite } from 'pixi.js'
import { type Asset, assets, type SpriteAtlas, type SpriteFrame } from '../assets'
import { director } from '../director'
import { NodeEvent } from '../node'
import { Picture } from './picture'

/**
 * How picture and node agree on a size: the node takes the picture's, the picture fills the node, or it
 * keeps its shape within the node.
 */
export type SizeMode = 'frame' | 'fill' | 'fit'

/** Shows a sprite frame. */
export class Sprite extends Picture {
  #frame: SpriteFrame | null = null
  #image = ''
  #mode: SizeMode = 'frame'
  #held: Asset | null = null
  spriteAtlas: SpriteAtlas | null = null

  get spriteFrame() {
    return this.#frame
  }

  set spriteFrame(frame: SpriteFrame | null) {
    if (frame === this.#frame) return
    this.#frame = frame
    this.refresh()
  }

  get sizeMode() {
    return this.#mode
  }

  set sizeMode(mode: SizeMode) {
    this.#mode = mode
    this.refresh()
  }

  /** A picture by its address: "bundle/path" or "bundle/path:frame". */
  get image() {
    return this.#image
  }

  set image(reference: string) {
    if (reference === this.#image) return
    this.#image = reference
    if (!reference) {
      this.hold(null)
      return
    }
    const found = assets.picture(reference)
    if (!(found instanceof Promise)) {
      this.hold(found)
      return
    }
    found.then(
      frame => {
        if (this.#image === reference && !this.isGone) this.hold(frame)
      },
      error => director.onError(error),
    )
  }

  override attached() {
    super.attached()
    this.node.once(NodeEvent.DESTROYED, () => this.hold(null))
  }

  private hold(frame: SpriteFrame | null) {
    const last = this.#held
    this.#held = frame?.owner.addRef() ?? null
    this.spriteFrame = frame
    last?.decRef()
  }

  protected build() {
    const frame = this.#frame
    if (!frame || frame.isFreed) {
      this.object = null
      return
    }
    const { texture, borders } = frame
    if (borders) {
      const { left: leftWidth, top: topHeight, right: rightWidth, bottom: bottomHeight } = borders
      this.object = new NineSliceSprite({ texture, leftWidth, topHeight, rightWidth, bottomHeight })
    } else if (this.object instanceof PixiSprite) {
      this.object.texture = texture
    } else {
      this.object = new PixiSprite(texture)
    }
    if (this.#mode === 'frame') this.node.setContentSize(frame.width, frame.height)
    this.place()
  }

  protected place() {
    const { node, object } = this
    const frame = this.#frame
    if (!frame || !(object instanceof PixiSprite || object instanceof NineSliceSprite)) return
    let { width, height } = node.contentSize
    if (this.#mode === 'fit' && width && height) {
      const scale = Math.min(width / frame.width, height / frame.height)
      width = frame.width * scale
      height = frame.height * scale
    }
    object.width = width
    object.height = height
    const left = -node.anchorX * node.width + (node.width - width) / 2
    const top = -(1 - node.anchorY) * node.height + (node.height - height) / 2
    object.position.set(left, top)
  }
}
