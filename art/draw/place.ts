import { mkdir } from 'node:fs/promises'
import { dirname } from 'node:path'
import { type Sprite, writeSpriteSheet } from './atlas'
import { picture, raster } from './raster'

/** A large picture: `ui/Friend/texture/alley` is shown as `res/ui/Friend/texture/alley`. */
export interface Still {
  svg: () => string
  width?: number
  /** Of the common tall phone; a place that stands still is higher, so that any phone sees more of it. */
  height?: number
  /** Where the picture begins in the drawing. */
  top?: number
  /** Pixels a unit. */
  scale?: number
  /** It has holes. */
  clear?: boolean
}

/** Where a mode of the game takes place: loaded when the player goes there. */
export interface Place {
  stills?: Record<string, Still>
  /** Pieces that move or repeat, by atlas: "atlas-Laundry:rope". */
  atlases?: Record<string, { frames: Record<string, Sprite>; scale?: number }>
}

const SCALE = 1.5

async function drawStill(file: string, still: Still) {
  const { svg, width = 720, height = 1560, top = 0, scale = SCALE, clear = false } = still
  await mkdir(dirname(file), { recursive: true })
  const drawn = picture(await raster(svg(), [0, top, width, height], scale))
  await (clear ? drawn : drawn.flatten())
    .webp({ quality: 84, alphaQuality: 95, effort: 3 })
    .toFile(`${file}${scale === 1 ? '' : `@${scale}x`}.webp`)
}

export async function drawPlace({ stills = {}, atlases = {} }: Place, out: string) {
  await mkdir(`${out}/ui/atlas`, { recursive: true })
  await Promise.all([
    ...Object.entries(stills).map(([name, still]) => drawStill(`${out}/${name}`, still)),
    ...Object.entries(atlases).map(([name, { frames, scale = SCALE }]) =>
      writeSpriteSheet(`${out}/ui/atlas`, name, frames, { scale, quality: 84 }),
    ),
  ])
}
