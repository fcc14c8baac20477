import type { Text, TextureSource, WebGLRenderer } from 'pixi.js'

// What the engine takes from inside PixiJS. Any version may change that, so package.json names the exact one. Whoever
// takes another reads here what each function relies on, and lets the browser tests play. What figures take from inside
// their runtime stands in `skeleton/factory.ts`.

/** Was it drawn in the last frame, or does it wait for its first one? PixiJS notes when it last bound it, and -1 before. */
export const isInSight = ({ gc }: WebGLRenderer, { _gcLastUsed: bound }: TextureSource) =>
  bound < 0 || bound === gc.now

/**
 * Lets WebGL's own calls fill a picture, or bind something else. PixiJS binds only what it doesn't believe to be bound: it
 * has to know of it before and after.
 */
export function bindFor({ texture }: WebGLRenderer, picture: TextureSource, calls: () => void) {
  texture.unbind(picture)
  texture.bindSource(picture)
  calls()
  texture.unbind(picture)
}

/** Gives a picture that isn't bound another texture. PixiJS makes its smaller copies, and smooths it, when it hears of it. */
export function replaceTexture({ texture, gl }: WebGLRenderer, picture: TextureSource, filled: WebGLTexture) {
  const known = texture.getGlSource(picture)
  gl.deleteTexture(known.texture)
  known.texture = filled
  picture.update()
  picture.emit('styleChange', picture)
}

/** Texts that look alike share one picture, which stays as long as somebody counts on it. */
export const isDrawn = ({ canvasText }: WebGLRenderer, { styleKey }: Text) =>
  canvasText.getReferenceCount(styleKey) > 0

/** Draws a text, unless that was done, and counts on its picture until the returned function is called. */
export function holdPicture({ canvasText }: WebGLRenderer, text: Text) {
  canvasText.getManagedTexture(text)
  // Drawing it may change its resolution, which is part of the key.
  const { styleKey } = text
  return () => canvasText.decreaseReferenceCount(styleKey)
}
