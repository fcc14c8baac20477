/*
 * Turns a string into a row of child nodes with one sprite for each character. Setting the text or
 * the font leads to `write`, which reuses the children there are, adds those that lack and hides
 * the surplus.
 */
import { Component } from '@/engine/component'
import { Node } from '@/engine/node'
import { Sprite } from '@/engine/pictures/sprite'
import { Arrange } from '@/engine/widgets/arrange'

/** Letters run into each other by this much, so that their outlines join. */
const OVERLAP: Record<string, number> = { stars: 4 }
const DEFAULT_OVERLAP = 9

/** Writes with letters that are pictures: stars, big numbers. */
export class PictureText extends Component {
  static requires = [Arrange]

  private written = ''
  private isGray = false
  private fontName = 'stars'

  get font() {
    return this.fontName
  }

  set font(name: string) {
    this.fontName = name
    this.write()
  }

  get text() {
    return this.written
  }

  set text(text: string) {
    // Only the same text is skipped; setting the font writes again even when its name stays.
    if (text === this.written) return
    this.written = text
    this.write()
  }

  get gray() {
    return this.isGray
  }

  set gray(gray: boolean) {
    this.isGray = gray
    for (const sprite of this.node.getComponentsInChildren(Sprite)) sprite.gray = gray
  }

  private write() {
    const { node } = this
    const letters = [...this.written]
    // Negative spacing pulls neighbours together: −4 for "stars", −9 for a font without an entry.
    this.getComponent(Arrange)!.spacingX = -(OVERLAP[this.fontName] ?? DEFAULT_OVERLAP)
    while (node.children.length < letters.length) this.addLetter()
    // Children are hidden, not removed: "7" after "123" leaves one active and two waiting. Every
    // child counts as a letter, so those in use need a Sprite.
    node.children.forEach((child, i) => {
      child.active = i < letters.length
      if (child.active)
        child.getComponent(Sprite)!.image = `res/ui/atlas/atlas-Fonts:${this.fontName}/${letters[i]}`
    })
  }

  private addLetter() {
    const letter = new Node('letter')
    // The `gray` setter reaches only sprites that exist, so a later letter takes the shade here.
    letter.addComponent(Sprite).gray = this.isGray
    this.node.addChild(letter)
  }
}
