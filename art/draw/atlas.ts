import { writeFileSync } from 'node:fs'
import sharp from 'sharp'
import { svgDocument } from './draw'

/** A drawn picture without its empty border. `x`, `y` is its middle in drawing units. */
export interface Picture {
  pixels: Uint32Array
  width: number
  height: number
  x: number
  y: number
  /** Where the picture lies in the drawing area, in pixels. */
  left: number
  top: number
}
/** The area of a drawing that is rendered. */
export type Area = [x: number, y: number, width: number, height: number]
export interface Place {
  page: number
  x: number
  y: number
}
export interface Page {
  width: number
  height: number
  pixels: Uint32Array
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
  const [areaX, areaY, areaWidth, areaHeight] = area
  const source = Buffer.from(svgDocument(svg, areaX, areaY, areaWidth, areaHeight, scale))
  const { data, info } = await sharp(source).ensureAlpha().raw().toBuffer({ resolveWithObject: true })
  const all = new Uint32Array(data.buffer, data.byteOffset, info.width * info.height)
  const bounds = trim ? visibleBounds(all, info.width) : [0, 0, info.width, info.height]
  if (!bounds) return null
  const [left, top, right, bottom] = bounds
  const width = right - left
  const height = bottom - top
  const pixels = new Uint32Array(width * height)
  for (let y = 0; y < height; y++) {
    const start = (top + y) * info.width + left
    pixels.set(all.subarray(start, start + width), y * width)
  }
  return {
    pixels,
    width,
    height,
    left,
    top,
    x: areaX + (left + width / 2) / scale,
    y: areaY + (top + height / 2) / scale,
  }
}

function visibleBounds(pixels: Uint32Array, width: number): number[] | null {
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

/** Packs pictures into pages, in rows from the tallest to the lowest; the same picture gets one place. */
export function pack(pictures: Iterable<Picture>, width = 2048, height = 2048, gap = 3) {
  const places = new Map<Picture, Place>()
  const heights = [0]
  let x = gap
  let y = gap
  let row = 0
  const sorted = [...new Set(pictures)].sort((a, b) => b.height - a.height || b.width - a.width)
  for (const picture of sorted) {
    if (x + picture.width + gap > width) {
      x = gap
      y += row + gap
      row = 0
    }
    if (y + picture.height + gap > height) {
      heights.push(0)
      x = gap
      y = gap
    }
    const page = heights.length - 1
    places.set(picture, { page, x, y })
    x += picture.width + gap
    row = Math.max(row, picture.height)
    heights[page] = Math.ceil((y + row + gap) / 4) * 4
  }
  const pages = heights.map((height): Page => ({ width, height, pixels: new Uint32Array(width * height) }))
  for (const [picture, place] of places) {
    for (let line = 0; line < picture.height; line++) {
      const pixels = picture.pixels.subarray(line * picture.width, (line + 1) * picture.width)
      pages[place.page].pixels.set(pixels, (place.y + line) * width + place.x)
    }
  }
  return { pages, places }
}

/** Writes a page as WebP: lossy colours, exact edges. */
export async function writePage(file: string, page: Page, quality = 88): Promise<void> {
  const raw = { width: page.width, height: page.height, channels: 4 as const }
  await sharp(Buffer.from(page.pixels.buffer), { raw })
    .webp({ quality, alphaQuality: 100, smartSubsample: true, effort: 4 })
    .toFile(file)
}

export interface Borders {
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

/**
 * Writes `folder/name.json` and `.webp`, a sprite sheet as PixiJS reads it. Frames keep their full size
 * though their empty borders are cut off, except for nine-slice pictures. Further pages are sheets "name-1" and so on.
 */
export async function writeSpriteSheet(
  folder: string,
  name: string,
  sprites: Record<string, Sprite>,
  scale = 2,
  quality = 88,
): Promise<void> {
  const pictures = new Map<string, Picture>()
  await Promise.all(
    Object.entries(sprites).map(async ([frame, { svg, width, height, borders }]) => {
      const drawn = await render({ frame: svg }, [0, 0, width, height], scale, !borders)
      if (!drawn.frame) throw new Error(`The frame "${frame}" of "${name}" is empty`)
      pictures.set(frame, drawn.frame)
    }),
  )
  const { pages, places } = pack(Object.keys(sprites).map(frame => pictures.get(frame)!))
  const pageName = (page: number) => (page ? `${name}-${page}` : name)
  for (const [page, content] of pages.entries()) {
    const frames = Object.entries(sprites).flatMap(([frame, sprite]) => {
      const picture = pictures.get(frame)!
      const place = places.get(picture)!
      if (place.page !== page) return []
      const size = { w: picture.width, h: picture.height }
      const entry = {
        frame: { x: place.x, y: place.y, ...size },
        rotated: false,
        trimmed: !sprite.borders,
        spriteSourceSize: { x: picture.left, y: picture.top, ...size },
        sourceSize: { w: Math.round(sprite.width * scale), h: Math.round(sprite.height * scale) },
        ...(sprite.borders && { borders: sprite.borders }),
      }
      return [[frame, entry] as const]
    })
    const meta = {
      image: `${pageName(page)}.webp`,
      format: 'RGBA8888',
      size: { w: content.width, h: content.height },
      scale: String(scale),
      ...(page === 0 &&
        pages.length > 1 && { related_multi_packs: pages.slice(1).map((_, i) => `${pageName(i + 1)}.json`) }),
    }
    const sheet = { frames: Object.fromEntries(frames), meta }
    writeFileSync(`${folder}/${pageName(page)}.json`, JSON.stringify(sheet))
    await writePage(`${folder}/${pageName(page)}.webp`, content, quality)
  }
}
