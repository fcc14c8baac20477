import { ExtensionType, extensions, type WebGLRenderer } from 'pixi.js'
import { FilePicture } from '../pictures/filePicture'

/** Brings pictures from files into the graphics card. A renderer knows only what is there before it. */
extensions.add({
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'file' },
  id: 'file',
  upload(
    picture: FilePicture,
    { internalFormat, format, type }: { internalFormat: number; format: number; type: number },
    gl: WebGL2RenderingContext,
  ) {
    // One that arrived waits for its turn, unless this is it.
    const bitmap = FilePicture.arrived.includes(picture) ? null : picture.take()
    if (!bitmap) return gl.texImage2D(gl.TEXTURE_2D, 0, internalFormat, 1, 1, 0, format, type, null)
    gl.texImage2D(gl.TEXTURE_2D, 0, internalFormat, format, type, bitmap)
    bitmap.close()
  },
})

/** Milliseconds of a frame after which no further picture begins. */
const BUDGET = 4

/** One a frame, or a few small ones: all at once would make the game stumble. */
export function uploadArrived({ texture, uid }: WebGLRenderer) {
  const begin = performance.now()
  while (FilePicture.arrived.length && performance.now() - begin < BUDGET) {
    const next = FilePicture.arrived.shift()!
    if (next.destroyed) continue
    if (next._gpuData[uid]) next.update()
    else texture.initSource(next)
  }
}
