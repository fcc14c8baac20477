import { CanvasTextMetrics, TextStyle, type TextStyleOptions } from 'pixi.js'

/** Sizes that fit a single text would else fill the memory. */
const MOST = 1000
const styles = new Map<string, TextStyle>()

// Browsers that can space letters draw a word at once, which is much faster than letter by letter.
CanvasTextMetrics.experimentalLetterSpacing = true

/** One for all texts that look alike: then equal words are measured and drawn once. */
export function textStyle(options: TextStyleOptions) {
  const key = JSON.stringify(options)
  const known = styles.get(key)
  if (known) return known
  if (styles.size === MOST) styles.clear()
  const style = new TextStyle(options)
  styles.set(key, style)
  return style
}

/** A font arrived: what was measured and drawn without it no longer counts. */
export function forgetTexts() {
  styles.clear()
  CanvasTextMetrics.clearMetrics()
}
