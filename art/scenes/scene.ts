import { mkdir, writeFile } from 'node:fs/promises'
import sharp from 'sharp'
import { picture, raster } from '../draw/raster'
import { SCENE_WIDTH } from './scenery'

export const SCREEN = { width: 720, height: 1280 }

/**
 * The layers of a battlefield, from back to front: the strip of the screen that each covers, and how fast it
 * scrolls against the ground. Fighters stand between y 690 and 1000; buttons lie over x < 100 and x > 620.
 */
const LAYERS = {
  sky: { y: 0, height: 640, speed: 0, fills: true },
  far: { y: 170, height: 430, speed: 0.25 },
  mid: { y: 170, height: 440, speed: 0.5 },
  ground: { y: 550, height: 730, speed: 1 },
  near: { y: 300, height: 390, speed: 1 },
}
type LayerName = keyof typeof LAYERS

/** SVG of each layer in screen coordinates. */
export type Scene = Record<LayerName, string>

const names = Object.keys(LAYERS) as LayerName[]

/** The layers are sharp on a screen of 1080 pixels. */
const SCALE = 1.5

/** What the client needs to put the layers together. */
const table = JSON.stringify(names.map(name => ({ name, ...LAYERS[name] })))

/** Writes the layers to `file/` and a still picture of the whole scene to `file.webp`. */
export async function writeScene(file: string, scene: Scene): Promise<void> {
  await mkdir(file, { recursive: true })
  await writeFile(`${file}/layers.json`, table)
  const layers = await Promise.all(
    names.map(async name => {
      const { y, height } = LAYERS[name]
      const width = name === 'sky' ? SCREEN.width : SCENE_WIDTH
      const drawn = await raster(scene[name], [0, y, width, height], SCALE)
      const layer = picture(drawn)
      await layer
        .clone()
        .webp({ quality: 82, alphaQuality: 95, effort: 3 })
        .toFile(`${file}/${name}@${SCALE}x.webp`)
      const still = layer.extract({ left: 0, top: 0, width: SCREEN.width * SCALE, height: drawn.height })
      return {
        input: await still.resize(SCREEN.width).png({ compressionLevel: 1 }).toBuffer(),
        left: 0,
        top: y,
      }
    }),
  )
  await sharp({ create: { ...SCREEN, channels: 3, background: '#fff' } })
    .composite(layers)
    .webp({ quality: 84, effort: 3 })
    .toFile(`${file}.webp`)
}

/** Writes a picture that fills the screen. */
export const writePicture = async (file: string, svg: string, scale = 1, quality = 84) =>
  picture(await raster(svg, [0, 0, SCREEN.width, SCREEN.height], scale))
    .flatten()
    .webp({ quality, effort: 3 })
    .toFile(file)
