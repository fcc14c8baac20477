import type { Container, Text, WebGLRenderer } from 'pixi.js'
import { director } from '../director'
import { drawing } from '../pictures/picture'
import { holdPicture, isDrawn } from './insidePixi'

const waiting = new Set<Text>()
drawing.newText = text => {
  text.renderable = false
  waiting.add(text)
}

/** Lets go the pictures of texts that were drawn in the last frame. Since then those that are seen keep theirs themselves. */
let held: (() => void)[] = []

/** Does it belong to something that is not drawn, such as a closed drawer? */
const isHidden = ({ parent }: Container): boolean => !!parent && (!parent.renderable || isHidden(parent))

/** A new screen has dozens of texts: all at once would make the game stumble, so some come a few frames later. */
export function drawTexts(renderer: WebGLRenderer) {
  for (const letGo of held) letGo()
  held = []
  const hasTime = director.spareTime()
  for (const text of waiting) {
    if (isHidden(text)) continue
    // What still has its picture, or shares that of an equal text, takes no time.
    const isNew = !text.destroyed && !isDrawn(renderer, text)
    if (isNew && !hasTime()) continue
    waiting.delete(text)
    if (text.destroyed) continue
    text.renderable = true
    held.push(holdPicture(renderer, text))
  }
}
