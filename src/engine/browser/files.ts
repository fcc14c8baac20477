import { ImageSource } from 'pixi.js'
import { director } from '../director'
import type { FileInfo, FileReader } from '../files'
import { patiently } from '../patiently'

/** Downloads that run at once, and those that one frame may begin. */
const AT_ONCE = 32
const IN_A_FRAME = 16

const waiting: (() => void)[] = []
let running = 0
let begun = 0

function beginNext() {
  while (waiting.length && running < AT_ONCE && begun < IN_A_FRAME) {
    if (!begun++) setTimeout(nextFrame, 1000 / director.frameRate)
    running++
    waiting.shift()!()
  }
}

function nextFrame() {
  begun = 0
  beginNext()
}

async function get<T>(file: string, { hash }: FileInfo, read: (response: Response) => Promise<T>) {
  await new Promise<void>(begin => {
    waiting.push(begin)
    beginNext()
  })
  try {
    return await patiently(async () => {
      // The stamp in the address lets browsers keep a file for good.
      const response = await fetch(`/${file}?${hash}`)
      if (!response.ok) throw new Error(`${file}: ${response.status} ${response.statusText}`)
      return read(response)
    })
  } finally {
    running--
    beginNext()
  }
}

/** Reads generated files from the server that sent the page. */
export const pageFiles: FileReader = {
  json: (file, info) => get(file, info, response => response.json()),
  sound: (file, info) => get(file, info, response => response.arrayBuffer()),
  async picture(file, info, resolution) {
    const picture = await get(file, info, response => response.blob())
    return new ImageSource({
      resource: await createImageBitmap(picture, { premultiplyAlpha: 'premultiply' }),
      resolution,
      alphaMode: 'premultiplied-alpha',
      autoGenerateMipmaps: true,
      scaleMode: 'linear',
    })
  },
}
