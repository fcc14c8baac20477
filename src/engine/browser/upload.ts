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

/** One a frame: several at once would make the game stumble. */
export function uploadNext({ texture, uid }: WebGLRenderer) {
  let next = FilePicture.arrived.shift()
  while (next?.destroyed) next = FilePicture.arrived.shift()
  if (!next) return
  if (next._gpuData[uid]) next.update()
  else texture.initSource(next)
}
