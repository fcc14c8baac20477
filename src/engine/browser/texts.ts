import type { Renderer, Text } from 'pixi.js'
import { drawing } from '../pictures/picture'

/** Milliseconds of a frame after which no further new text is drawn. */
const BUDGET = 16

const waiting = new Set<Text>()
drawing.newText = text => {
  text.renderable = false
  waiting.add(text)
}

/** Pictures of texts that were drawn in the last frame. Since then those that are seen keep theirs themselves. */
let held: string[] = []

/** A new screen has dozens of texts: all at once would make the game stumble, so some come a few frames later. */
export function drawTexts({ canvasText }: Renderer) {
  for (const key of held) canvasText.decreaseReferenceCount(key)
  held = []
  const begin = performance.now()
  for (const text of waiting) {
    if (performance.now() - begin > BUDGET) return
    waiting.delete(text)
    if (text.destroyed) continue
    text.renderable = true
    canvasText.getManagedTexture(text)
    held.push(text.styleKey)
  }
}
