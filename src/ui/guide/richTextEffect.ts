import { Component } from '@/engine/component'
import { RichText } from '@/engine/pictures/richText'
import { Tween, tween } from '@/engine/tween'
import { whenSeen } from '@/ui/sight/whenSeen'

const isTag = (part: string) => part.startsWith('<')

/** Types a text letter by letter. All its tags are there from the first letter on, so it looks right at every step. */
export class RichTextEffect extends Component {
  static requires = [RichText]
  /** Seconds for each letter. */
  duration = 0.03
  /** Follows what is typed, such as a cursor. */
  tailText = ''
  private fullText = ''
  /** Its tags and what stands between them. Its lines are broken, so that no word begins where it has no room to end. */
  private parts: string[] = []
  private onDone: (() => void) | null = null
  private typing: Tween<RichTextEffect> | null = null
  private place = 0

  play(text = '', onDone: (() => void) | null = null) {
    this.clear()
    this.fullText = text
    this.onDone = onDone
    this.parts = this.getComponent(RichText)!
      .broken(text)
      .split(/(<.*?>)/s)
    const last = this.parts.reduce((sum, part) => sum + (isTag(part) ? 0 : [...part].length), 0) - 1
    if (last < 1) return this.stop()
    this.place = 0
    this.typing = tween<RichTextEffect>(this)
      .to(this.duration * last, { letter: last })
      .call(() => this.stop())
      .unTimeScale()
    this.begin()
  }

  /** It may have been hidden before anybody saw it. */
  override onEnable() {
    if (this.typing && !this.place) this.begin()
  }

  /** The place of the last letter that is there, on its way to the next. */
  get letter() {
    return this.place
  }

  set letter(place: number) {
    const isNew = Math.floor(place) > Math.floor(this.place)
    this.place = place
    if (isNew) this.show(this.upTo(Math.floor(place) + 1) + this.tailText)
  }

  /** Shows the whole text at once. */
  stop() {
    this.typing?.stop()
    this.typing = null
    const { onDone } = this
    this.onDone = null
    this.show(this.fullText)
    onDone?.()
  }

  clear() {
    this.stop()
    this.fullText = ''
    this.show('')
  }

  playing() {
    return !!this.typing
  }

  override detached() {
    Tween.stopAll(this)
  }

  /** Nobody misses the first letters. */
  private begin() {
    whenSeen(this, () => this.typing?.start())
  }

  private upTo(count: number) {
    let left = count
    const typed = this.parts.map(part => {
      if (isTag(part)) return part
      const letters = [...part].slice(0, left)
      left -= letters.length
      return letters.join('')
    })
    return typed.join('')
  }

  private show(text: string) {
    this.getComponent(RichText)!.text = text
  }
}
