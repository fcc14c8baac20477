import sharp from 'sharp'
import { svgDocument } from './draw'

/** The area of a drawing that is rendered. */
export type Area = [x: number, y: number, width: number, height: number]

export interface Pixels {
  width: number
  height: number
  /** Red is the lowest byte, alpha the highest. */
  pixels: Uint32Array
}

/** A filter works on the whole picture, however small its thing is: large pictures with filters are drawn in tiles. */
const TILE = 720
/** Pixels around a tile, so that outlines and glows of its neighbours reach into it. */
const REACH = 48

/** Renders SVG, `scale` pixels to the unit. */
export async function raster(svg: string, [x, y, w, h]: Area, scale: number): Promise<Pixels> {
  const width = Math.round(w * scale)
  const height = Math.round(h * scale)
  if (!svg.includes('<filter') || Math.max(width, height) <= TILE) return render(svg, [x, y, w, h], scale)
  const pixels = new Uint32Array(width * height)
  for (let top = 0; top < height; top += TILE) {
    for (let left = 0; left < width; left += TILE) {
      const columns = Math.min(TILE, width - left)
      const rows = Math.min(TILE, height - top)
      const corner = [x + (left - REACH) / scale, y + (top - REACH) / scale] as const
      const size = [(columns + 2 * REACH) / scale, (rows + 2 * REACH) / scale] as const
      const tile = await render(svg, [...corner, ...size], scale)
      for (let row = 0; row < rows; row++) {
        const from = (row + REACH) * tile.width + REACH
        pixels.set(tile.pixels.subarray(from, from + columns), (top + row) * width + left)
      }
    }
  }
  return { width, height, pixels }
}

async function render(svg: string, [x, y, w, h]: Area, scale: number): Promise<Pixels> {
  const source = Buffer.from(svgDocument(svg, x, y, w, h, scale))
  const { data, info } = await sharp(source).ensureAlpha().raw().toBuffer({ resolveWithObject: true })
  const { width, height } = info
  return { width, height, pixels: new Uint32Array(data.buffer, data.byteOffset, width * height) }
}

/** For all that can be done with a picture before it is written. */
export const picture = ({ width, height, pixels }: Pixels) =>
  sharp(Buffer.from(pixels.buffer, pixels.byteOffset, pixels.byteLength), {
    raw: { width, height, channels: 4 },
  })
