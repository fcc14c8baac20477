import { NineSliceSprite, Sprite as PixiSprite } from 'pixi.js'
import { assets, type SpriteAtlas, SpriteFrame } from '../assets'
import { director } from '../director'
import { FilePicture, isShown, whenShown } from './filePicture'
import { Picture } from './picture'

/**
 * How picture and node agree on a size: the node takes the picture's, the picture fills the node, or it
 * keeps its shape within the node.
 */
export type SizeMode = 'frame' | 'fill' | 'fit'

/** Shows a sprite frame, and keeps it loaded as long as it does. */
export class Sprite extends Picture {
  private _frame: SpriteFrame | null = null
  /** The one that is drawn. When there is no time to build, that is still the last one. */
  private drawn: SpriteFrame | null = null
  private _image = ''
  private _mode: SizeMode = 'frame'
  /** Where the next frame may be found without loading. */
  spriteAtlas: SpriteAtlas | null = null

  get spriteFrame() {
    return this._frame
  }

  set spriteFrame(frame: SpriteFrame | null) {
    this._image = ''
    if (frame === this._frame) return
    frame?.owner.addRef()
    this._frame?.owner.decRef()
    this._frame = frame
    this.change()
  }

  /** Does the player look at an empty place until it comes? */
  get isAwaited() {
    const frame = this._frame
    if (!frame && this._image) return true
    const source = frame?.texture.source
    return this.drawn !== frame || (source instanceof FilePicture && source.isAwaited)
  }

  get sizeMode() {
    return this._mode
  }

  set sizeMode(mode: SizeMode) {
    this._mode = mode
    this.refresh()
  }

  /** A picture by its address: "bundle/path" or "bundle/path:frame". What is in sight stays until it can be seen. */
  get image() {
    return this._image
  }

  set image(reference: string) {
    if (reference === this._image) return
    const found = reference ? assets.picture(reference) : null
    const isThere = !(found instanceof Promise) && (!found || this.isNew || isShown(found.texture.source))
    if (isThere) this.spriteFrame = found
    else if (this.isNew) this.spriteFrame = null
    this._image = reference
    if (found && !isThere) this.await(found, reference)
  }

  override detached() {
    super.detached()
    this.spriteFrame = null
    this.keepDrawn()
  }

  private async await(loading: SpriteFrame | Promise<SpriteFrame>, reference: string) {
    try {
      // What is loaded already is held at once: others may let it go in this frame.
      const frame = loading instanceof SpriteFrame ? loading : await loading
      frame.owner.addRef()
      if (this._frame) await whenShown(frame.texture.source).catch(director.onError)
      if (this._image === reference && !this.isGone) {
        this.spriteFrame = frame
        this._image = reference
      }
      frame.owner.decRef()
    } catch (error) {
      if (this._image === reference) this._image = ''
      director.onError(error)
    }
  }

  /** What is drawn may not be freed. */
  private keepDrawn() {
    this._frame?.owner.addRef()
    this.drawn?.owner.decRef()
    this.drawn = this._frame
  }

  /** The grey one of a kind has the borders of the others. */
  protected override showGray() {
    const { object } = this
    const drawn = this.drawn
    if (object instanceof NineSliceSprite && drawn?.gray) {
      object.texture = (this.gray ? drawn.gray : drawn).texture
    } else {
      super.showGray()
    }
  }

  protected build() {
    const frame = this._frame
    this.keepDrawn()
    if (!frame) {
      this.object = null
      return
    }
    const { texture } = frame
    const { object } = this
    if (texture.defaultBorders) {
      // Its borders are fixed once it is made.
      if (!(object instanceof NineSliceSprite && object.texture === texture)) {
        this.object = new NineSliceSprite({ texture })
      }
    } else if (object instanceof PixiSprite) {
      object.texture = texture
    } else {
      this.object = new PixiSprite(texture)
    }
    if (this._mode === 'frame') this.node.setContentSize(frame.width, frame.height)
    this.place()
  }

  protected place() {
    const { node } = this
    // Whoever asks for the size lets waiting work happen, which may exchange the object.
    let { width, height } = node.contentSize
    const { object } = this
    const frame = this._frame
    if (!frame || !(object instanceof PixiSprite || object instanceof NineSliceSprite)) return
    if (this._mode === 'fit' && width && height) {
      const scale = Math.min(width / frame.width, height / frame.height)
      width = frame.width * scale
      height = frame.height * scale
    }
    const left = -node.anchorX * node.width + (node.width - width) / 2
    const top = -(1 - node.anchorY) * node.height + (node.height - height) / 2
    object.position.set(left, top)
    if (object instanceof NineSliceSprite) stretch(object, width, height)
    else object.setSize(width, height)
  }
}

/** A middle thinner than its own pixels would show a blurred copy, as a grey seam: rather all of it shrinks. */
function stretch(picture: NineSliceSprite, width: number, height: number) {
  const { texture } = picture
  const scale = Math.min(1, width / texture.width, height / texture.height) || 1
  picture.scale.set(scale)
  picture.setSize(width / scale, height / scale)
}
