import { ExtensionType, extensions, type WebGLRenderer } from 'pixi.js'
import { director } from '../director'
import { FilePicture } from '../pictures/filePicture'
import { bindFor, isInSight, replaceTexture } from './insidePixi'

/** Brings pictures from files into the graphics card. A renderer knows only what is there before it. */
extensions.add({
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'file' },
  id: 'file',
  /** PixiJS asks for the pixels of a picture that it draws, and makes its smaller copies when they are there. */
  upload(
    picture: FilePicture,
    { internalFormat, format, type }: { internalFormat: number; format: number; type: number },
    gl: WebGL2RenderingContext,
  ) {
    if (!picture.finish()) gl.texImage2D(gl.TEXTURE_2D, 0, internalFormat, 1, 1, 0, format, type, null)
  },
})

/**
 * Pixels of a strip. Larger ones would wait until the graphics card has taken them. Firefox copies the whole picture for
 * each strip: there it goes at once.
 */
const STRIP = navigator.userAgent.includes('Firefox') ? Number.POSITIVE_INFINITY : 1 << 16

/** Where the strips of the picture in front gather. Half a picture would look broken, so nobody sees it before. */
let gathered: WebGLTexture | null = null

/** What is in sight goes before what closed screens have left. */
function first(renderer: WebGLRenderer) {
  const { arrived } = FilePicture
  const at = arrived[0].lines ? 0 : arrived.findIndex(picture => isInSight(renderer, picture))
  if (at > 0) arrived.unshift(...arrived.splice(at, 1))
  return arrived[0]
}

/** Strip by strip: a whole picture at once, or all that arrived, would make the game stumble. */
export function uploadArrived(renderer: WebGLRenderer) {
  const hasTime = director.spareTime()
  while (FilePicture.arrived.length && hasTime()) {
    const picture = first(renderer)
    if (!picture.destroyed) {
      bindFor(renderer, picture, () => uploadStrip(picture, renderer.gl as WebGL2RenderingContext))
      if (!picture.isUploaded) continue
      replaceTexture(renderer, picture, gathered!)
      gathered = null
    }
    FilePicture.arrived.shift()
  }
}

function uploadStrip(picture: FilePicture, gl: WebGL2RenderingContext) {
  const { TEXTURE_2D, RGBA, UNSIGNED_BYTE } = gl
  const { lines } = picture
  const bitmap = picture.bitmap!
  const { width, height } = bitmap
  if (!lines) {
    gl.deleteTexture(gathered)
    gathered = gl.createTexture()
  }
  gl.bindTexture(TEXTURE_2D, gathered)
  if (!lines) gl.texImage2D(TEXTURE_2D, 0, RGBA, width, height, 0, RGBA, UNSIGNED_BYTE, null)
  const count = Math.min(height - lines, Math.ceil(STRIP / width))
  gl.pixelStorei(gl.UNPACK_SKIP_ROWS, lines)
  gl.texSubImage2D(TEXTURE_2D, 0, 0, lines, width, count, RGBA, UNSIGNED_BYTE, bitmap)
  gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0)
  picture.lines += count
}
