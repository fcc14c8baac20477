import { ImageSource } from 'pixi.js'
import type { FileInfo, FileReader } from '../files'

const get = async (file: string, info: FileInfo) => {
  // The stamp in the address lets browsers keep a file for good.
  const response = await fetch(`/${file}?${info.hash}`)
  if (!response.ok) throw new Error(`${file}: ${response.status} ${response.statusText}`)
  return response
}

/** Reads generated files from the server that sent the page. */
export const pageFiles: FileReader = {
  json: async (file, info) => (await get(file, info)).json(),
  sound: async (file, info) => (await get(file, info)).arrayBuffer(),
  async picture(file, info, resolution) {
    const bitmap = await createImageBitmap(await (await get(file, info)).blob(), {
      premultiplyAlpha: 'premultiply',
    })
    return new ImageSource({
      resource: bitmap,
      resolution,
      alphaMode: 'premultiplied-alpha',
      autoGenerateMipmaps: true,
      scaleMode: 'linear',
    })
  },
}
