import { mkdir, writeFile } from 'node:fs/promises'
import { dirname } from 'node:path'
import sharp from 'sharp'
import { type Sprite, writeSpriteSheet } from './atlas'
import { type Area, picture, raster } from './raster'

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

/** Something small that moves in an arena, drawn in the same place as the arena itself. */
export interface MovingPiece {
  svg: string
  /** x, y, width and height of all that it covers. */
  area: Area
  /** What it does: see the client's backdrop. */
  moves: 'floats' | 'flickers' | 'breathes' | 'sways' | 'hops'
}

/** Where the battles of a mode are fought. */
export interface Arena {
  svg: () => string
  pieces?: Record<string, MovingPiece>
}

/** Where a mode of the game takes place: loaded when the player goes there. */
export interface Place {
  stills?: Record<string, Still>
  /** `ring` is what a stage or a screen calls "Battle/texture/ring". */
  arenas?: Record<string, Arena>
  /** Pieces that move or repeat, by atlas: "atlas-Laundry:rope". */
  atlases?: Record<string, { frames: Record<string, Sprite>; scale?: number }>
}

const SCALE = 1.5

/** Nobody runs on in an arena, so it is one picture. It begins above the screen: tall phones show more of it. */
const ARENA = { y: -180, height: 1460 }

/** Writes the arena as the client's backdrop takes it, and a still picture for the photo after the battle. */
async function drawArena(file: string, { svg, pieces = {} }: Arena) {
  await mkdir(file, { recursive: true })
  const draw = async (name: string, drawing: string, area: Area, clear: boolean) => {
    const drawn = picture(await raster(drawing, area, SCALE))
    await (clear ? drawn.clone() : drawn.clone().flatten())
      .webp({ quality: 84, alphaQuality: 95, effort: 3 })
      .toFile(`${file}/${name}@${SCALE}x.webp`)
    return { input: await drawn.png({ compressionLevel: 1 }).toBuffer(), area }
  }
  const [place, ...others] = await Promise.all([
    draw('place', svg(), [0, ARENA.y, 720, ARENA.height], false),
    ...Object.entries(pieces).map(([name, piece]) => draw(name, piece.svg, piece.area, true)),
  ])
  const layer = {
    name: 'place',
    ...ARENA,
    speed: 0,
    pieces: Object.entries(pieces).map(([name, { area, moves }]) => ({ name, area, moves })),
  }
  await writeFile(`${file}/layers.json`, JSON.stringify([layer]))
  const whole = await sharp(place.input)
    .composite(
      others.map(({ input, area: [x, y] }) => ({
        input,
        left: Math.round(x * SCALE),
        top: Math.round((y - ARENA.y) * SCALE),
      })),
    )
    .png({ compressionLevel: 1 })
    .toBuffer()
  await sharp(whole)
    .extract({ left: 0, top: -ARENA.y * SCALE, width: 720 * SCALE, height: 1280 * SCALE })
    .resize(720)
    .flatten()
    .webp({ quality: 84, effort: 3 })
    .toFile(`${file}.webp`)
}

async function drawStill(file: string, still: Still) {
  const { svg, width = 720, height = 1560, top = 0, scale = SCALE, clear = false } = still
  await mkdir(dirname(file), { recursive: true })
  const drawn = picture(await raster(svg(), [0, top, width, height], scale))
  await (clear ? drawn : drawn.flatten())
    .webp({ quality: 84, alphaQuality: 95, effort: 3 })
    .toFile(`${file}${scale === 1 ? '' : `@${scale}x`}.webp`)
}

export async function drawPlace({ stills = {}, arenas = {}, atlases = {} }: Place, out: string) {
  await mkdir(`${out}/ui/atlas`, { recursive: true })
  await Promise.all([
    ...Object.entries(stills).map(([name, still]) => drawStill(`${out}/${name}`, still)),
    ...Object.entries(arenas).map(([name, arena]) => drawArena(`${out}/ui/Battle/texture/${name}`, arena)),
    ...Object.entries(atlases).map(([name, { frames, scale = SCALE }]) =>
      writeSpriteSheet(`${out}/ui/atlas`, name, frames, { scale, quality: 84 }),
    ),
  ])
}
