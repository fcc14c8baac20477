/*
 * Lays finished pictures out on labelled sheets to look through. `drawSheets` finds the files,
 * `tile` shrinks a picture and `write` sets the tiles in rows. Frames of an atlas are first cut
 * from its decoded pages by `atlasTiles`.
 */
import { mkdirSync, readdirSync, readFileSync } from 'node:fs'
import { basename, dirname, join } from 'node:path'
import sharp, { type OverlayOptions, type Sharp } from 'sharp'
import { svgDocument } from './draw/draw'

/** Contact sheets of what was drawn, for eyes. */

const WIDTH = 1440
const LARGEST = 200

interface Tile {
  name: string
  png: Buffer
  width: number
  height: number
}

async function write(file: string, tiles: Tile[]) {
  const pictures: OverlayOptions[] = []
  const labels: string[] = []
  let [x, y, row] = [12, 12, 0]
  for (const { name, png, width, height } of tiles) {
    // A tile takes the wider of picture and label, with about 6 pixels a letter: a picture 40 wide
    // with a name of 20 letters takes 120 + 14.
    const space = Math.max(width, name.length * 6) + 14
    // The next row starts below the tallest tile of this one; the 24 more leave room for labels,
    // whose baseline is 13 under the picture.
    if (x + space > WIDTH) [x, y, row] = [12, y + row + 24, 0]
    pictures.push({ input: png, left: x, top: y })
    const text = name.replaceAll('&', '&amp;').replaceAll('<', '&lt;')
    labels.push(
      `<text x="${x}" y="${y + height + 13}" font-family="sans-serif" font-size="11" fill="#24464a">${text}</text>`,
    )
    x += space
    row = Math.max(row, height)
  }
  // Known only after the last tile is placed. With no tiles it is 12 + 0 + 26 = 38, so an empty
  // sheet can still be written.
  const height = y + row + 26
  const text = { input: Buffer.from(svgDocument(labels.join(''), 0, 0, WIDTH, height)), left: 0, top: 0 }
  await sharp({ create: { width: WIDTH, height, channels: 4, background: '#a2dcc8' } })
    .composite([...pictures, text])
    .png()
    .toFile(file)
}

async function tile(name: string, picture: Sharp, largest: number): Promise<Tile> {
  const size = { width: largest, height: largest, fit: 'inside', withoutEnlargement: true } as const
  const { data, info } = await picture.resize(size).png().toBuffer({ resolveWithObject: true })
  return { name, png: data, width: info.width, height: info.height }
}

interface Sheet {
  frames: Record<string, { frame: { page: number; x: number; y: number; w: number; h: number } }>
  images: string[]
}

async function atlasTiles(file: string): Promise<Tile[]> {
  const { frames, images }: Sheet = JSON.parse(readFileSync(file, 'utf8'))
  // Pages are decoded once and shared by their frames. Raw pixels carry no size, so `info` has to
  // go along with them.
  const pages = await Promise.all(
    images.map(image =>
      sharp(join(dirname(file), image))
        .ensureAlpha()
        .raw()
        .toBuffer({ resolveWithObject: true }),
    ),
  )
  return Promise.all(
    Object.entries(frames).map(([name, { frame }]) => {
      const { data, info } = pages[frame.page]
      const picture = sharp(data, { raw: info })
      return tile(
        name,
        picture.extract({ left: frame.x, top: frame.y, width: frame.w, height: frame.h }),
        LARGEST,
      )
    }),
  )
}

/** One sheet for each atlas, one for all other pictures. */
export async function drawSheets(bundles: string[], out: string) {
  mkdirSync(out, { recursive: true })
  const files = bundles.flatMap(bundle =>
    readdirSync(bundle, { recursive: true, encoding: 'utf8' }).map(file => join(bundle, file)),
  )
  const atlases = files.filter(file => /atlas-[^/]*\.json$/.test(file))
  // Leaves out the atlas pages, which get sheets of their own.
  const pictures = files.filter(file => file.endsWith('.webp') && !file.includes('atlas-'))
  await Promise.all([
    ...atlases.map(async file => write(join(out, `${basename(file, '.json')}.png`), await atlasTiles(file))),
    Promise.all(pictures.sort().map(file => tile(file.replace(/^build\//, ''), sharp(file), 400))).then(
      tiles => write(join(out, 'pictures.png'), tiles),
    ),
  ])
}
