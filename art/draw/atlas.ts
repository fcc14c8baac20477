import { writeFileSync } from 'node:fs'
import { type Area, type Pixels, picture, raster } from './raster'

/** A drawn picture without its empty border. `x`, `y` is its middle in drawing units. */
export interface Picture extends Pixels {
  x: number
  y: number
  /** Where the picture lies in the drawing area, in pixels. */
  left: number
  top: number
}
export interface Place {
  x: number
  y: number
}

/** Ids are new in every drawing; numbered from 0 again, equal drawings become equal texts. */
function renumberIds(svg: string): string {
  const ids = new Map<string, string>()
  return svg.replace(/(id="|url\(#|href="#)(i\d+)/g, (_, before: string, id: string) => {
    if (!ids.has(id)) ids.set(id, `i${ids.size}`)
    return before + ids.get(id)
  })
}

/** Renders SVG drawings. Equal drawings are rendered once and share one picture; empty ones are left out. */
export async function render(
  drawings: Record<string, string | null | undefined>,
  area: Area,
  scale: number,
  trim = true,
): Promise<Record<string, Picture>> {
  const known = new Map<string, Promise<Picture | null>>()
  const named = await Promise.all(
    Object.entries(drawings).map(async ([name, svg]) => {
      if (!svg) return null
      const key = renumberIds(svg)
      if (!known.has(key)) known.set(key, renderOne(key, area, scale, trim))
      const picture = await known.get(key)
      return picture ? ([name, picture] as const) : null
    }),
  )
  return Object.fromEntries(named.filter(entry => entry !== null))
}

async function renderOne(svg: string, area: Area, scale: number, trim: boolean): Promise<Picture | null> {
  const all = await raster(svg, area, scale)
  const bounds = trim ? visibleBounds(all) : [0, 0, all.width, all.height]
  if (!bounds) return null
  const [left, top, right, bottom] = bounds
  const width = right - left
  const height = bottom - top
  const pixels = new Uint32Array(width * height)
  for (let y = 0; y < height; y++) {
    const start = (top + y) * all.width + left
    pixels.set(all.pixels.subarray(start, start + width), y * width)
  }
  return {
    pixels,
    width,
    height,
    left,
    top,
    x: area[0] + (left + width / 2) / scale,
    y: area[1] + (top + height / 2) / scale,
  }
}

function visibleBounds({ pixels, width }: Pixels): number[] | null {
  let [left, top, right, bottom] = [width, -1, 0, 0]
  for (let i = 0; i < pixels.length; i++) {
    if (pixels[i] <= 0x02ffffff) continue // alpha is the highest byte
    const x = i % width
    const y = (i - x) / width
    if (top < 0) top = y
    bottom = y + 1
    if (x < left) left = x
    if (x >= right) right = x + 1
  }
  return top < 0 ? null : [left, top, right, bottom]
}

/** The largest side of a texture that every phone takes. */
const LARGEST = 4096
const GAP = 3

/** Packs pictures into one page, in rows from the tallest to the lowest; the same picture gets one place. */
export function pack(pictures: Iterable<Picture>, width = 2048) {
  const places = new Map<Picture, Place>()
  let x = GAP
  let y = GAP
  let row = 0
  const sorted = [...new Set(pictures)].sort((a, b) => b.height - a.height || b.width - a.width)
  for (const picture of sorted) {
    if (x + picture.width + GAP > width) {
      x = GAP
      y += row + GAP
      row = 0
    }
    places.set(picture, { x, y })
    x += picture.width + GAP
    row = Math.max(row, picture.height)
  }
  const height = Math.ceil((y + row + GAP) / 4) * 4
  if (height > LARGEST) throw new Error(`${places.size} pictures don't fit into one texture`)
  const page: Pixels = { width, height, pixels: new Uint32Array(width * height) }
  for (const [picture, place] of places) {
    for (let line = 0; line < picture.height; line++) {
      const pixels = picture.pixels.subarray(line * picture.width, (line + 1) * picture.width)
      page.pixels.set(pixels, (place.y + line) * width + place.x)
    }
  }
  return { page, places }
}

/** Writes a page as WebP: lossy colours, exact edges. */
export async function writePage(file: string, page: Pixels, quality = 88): Promise<void> {
  await picture(page).webp({ quality, alphaQuality: 100, smartSubsample: true, effort: 4 }).toFile(file)
}

interface Borders {
  left: number
  top: number
  right: number
  bottom: number
}
export interface Sprite {
  svg: string
  width: number
  height: number
  /** For nine-slice pictures, in the drawing's units. */
  borders?: Borders
}

/** Pixels that are left of the middle of a nine-slice picture, which stretches anyway. */
const MIDDLE = 4

/** Which lines of pixels stay: both borders, and a few that are spread evenly over the middle. */
function shortened(length: number, before: number, after: number): number[] {
  const start = Math.ceil(before)
  const middle = length - start - Math.ceil(after)
  const all = Array.from({ length }, (_, i) => i)
  if (middle <= MIDDLE) return all
  const few = Array.from({ length: MIDDLE }, (_, i) => start + Math.round((i * (middle - 1)) / (MIDDLE - 1)))
  return [...all.slice(0, start), ...few, ...all.slice(start + middle)]
}

/** A long middle would be squeezed on small panels and then drawn from blurred copies, as a grey seam. */
function withShortMiddle(picture: Picture, borders: Borders, scale: number): Picture {
  const columns = shortened(picture.width, borders.left * scale, borders.right * scale)
  const rows = shortened(picture.height, borders.top * scale, borders.bottom * scale)
  const pixels = rows.flatMap(y => columns.map(x => picture.pixels[y * picture.width + x]))
  return { ...picture, pixels: Uint32Array.from(pixels), width: columns.length, height: rows.length }
}

/** About as many pixels has a page of a sprite sheet: phones fetch and keep only the pages that they show. */
const PAGE = 1_000_000

/** Frames stay in their order, so that those of one subject share a page. */
function inPages(pictures: Picture[]): Picture[][] {
  const pages: Picture[][] = []
  let room = 0
  for (const picture of pictures) {
    const size = (picture.width + GAP) * (picture.height + GAP)
    if (size > room) {
      pages.push([])
      room = PAGE
    }
    pages.at(-1)!.push(picture)
    room -= size
  }
  return pages
}

interface SheetOptions {
  /** Pixels for each unit of the drawings. */
  scale?: number
  quality?: number
  /** These frames have the first page for themselves. */
  first?: string[]
}

/**
 * Writes `folder/name.json`, which tells where each frame lies, and its pages `name.webp`, `name.1.webp` and so on.
 * Frames keep their full size though their empty borders are cut off, except for nine-slice pictures.
 */
export async function writeSpriteSheet(
  folder: string,
  name: string,
  sprites: Record<string, Sprite>,
  { scale = 2, quality = 88, first = [] }: SheetOptions = {},
): Promise<void> {
  const drawn = await Promise.all(
    Object.entries(sprites).map(async ([frame, { svg, width, height, borders }]) => {
      const { picture } = await render({ picture: svg }, [0, 0, width, height], scale, !borders)
      if (!picture) throw new Error(`The frame "${frame}" of "${name}" is empty`)
      return [frame, borders ? withShortMiddle(picture, borders, scale) : picture] as const
    }),
  )
  const pages = [true, false].flatMap(isFirst =>
    inPages(drawn.filter(([frame]) => first.includes(frame) === isFirst).map(([, picture]) => picture)),
  )
  const images: string[] = []
  const places = new Map<Picture, Place & { page: number }>()
  await Promise.all(
    pages.map(async (pictures, number) => {
      const packed = pack(pictures, Math.max(1024, ...pictures.map(({ width }) => width + 2 * GAP)))
      for (const [picture, place] of packed.places) places.set(picture, { page: number, ...place })
      images[number] = `${name}${number ? `.${number}` : ''}.webp`
      await writePage(`${folder}/${images[number]}`, packed.page, quality)
    }),
  )
  const frames = drawn.map(([frame, picture]) => {
    const { width, height, borders } = sprites[frame]
    const entry = {
      frame: { ...places.get(picture), w: picture.width, h: picture.height },
      ...(borders
        ? { borders }
        : {
            full: { w: Math.round(width * scale), h: Math.round(height * scale) },
            at: { x: picture.left, y: picture.top },
          }),
    }
    return [frame, entry] as const
  })
  const sheet = { frames: Object.fromEntries(frames), images, scale }
  writeFileSync(`${folder}/${name}.json`, JSON.stringify(sheet))
}
