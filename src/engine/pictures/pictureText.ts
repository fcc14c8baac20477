import { Container, Sprite as PixiSprite } from 'pixi.js'
import { assets, SpriteAtlas } from '../assets'
import { director } from '../director'
import { Picture } from './picture'

/**
 * Writes with letters that are pictures: the frames "FONT/LETTER" of an atlas. All letters are one picture of one
 * node, and a new text takes the old one's letters, so texts that change all the time cost little.
 */
export class PictureText extends Picture {
  private readonly letters: PixiSprite[] = []
  private _atlas: SpriteAtlas | null = null
  private _font = ''
  private _text = ''
  private _overlap = 0

  /** The font with its atlas: "bundle/path:font". */
  get font() {
    return this._font
  }

  set font(font: string) {
    if (font === this._font) return
    this._font = font
    this.open(font).catch(error => director.onError(error))
  }

  get text() {
    return this._text
  }

  set text(text: string) {
    if (text === this._text) return
    this._text = text
    this.change()
  }

  /** How far the outlines of neighbours run into each other. */
  get overlap() {
    return this._overlap
  }

  set overlap(overlap: number) {
    this._overlap = overlap
    this.refresh()
  }

  private async open(font: string) {
    const [address] = font.split(':')
    const found = assets.at(address, SpriteAtlas)
    const atlas = found instanceof SpriteAtlas ? found : await found
    // Such texts come and go all the time, so their letters stay loaded.
    atlas.addRef()
    if (this._font !== font || this.isGone) return
    this._atlas = atlas
    this.refresh()
  }

  protected build() {
    const line = this.object ?? new Container()
    this.object = line
    const font = this._font.slice(this._font.indexOf(':') + 1)
    let width = 0
    let height = 0
    let count = 0
    for (const letter of this._text) {
      const frame = this._atlas?.getSpriteFrame(`${font}/${letter}`)
      if (!frame) continue
      const sprite = this.letters[count] ?? this.addLetter(line)
      sprite.texture = frame.texture
      sprite.visible = true
      if (count) width -= this._overlap
      sprite.x = width
      width += frame.width
      height = frame.height
      count++
    }
    for (let i = count; i < this.letters.length; i++) this.letters[i].visible = false
    this.node.setContentSize(width, height)
    this.place()
  }

  protected place() {
    const { node, object } = this
    object?.position.set(-node.anchorX * node.width, (node.anchorY - 1) * node.height)
  }

  private addLetter(line: Container) {
    const sprite = new PixiSprite()
    this.letters.push(sprite)
    line.addChild(sprite)
    return sprite
  }
}
