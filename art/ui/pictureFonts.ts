import type { Sprite } from '../draw/atlas'
import { dark, figure, INK, lite, shape, star } from '../draw/draw'
import { lettering } from './lettering'
import { fixed } from './plates'

/** A font whose letters are pictures, all of one height. */
type PictureFont = Record<string, Sprite>

const EDGE = 4

/** Combat numbers: amounts as the battle writes them. Outlines of neighbours run into each other by 9. */
function numbers(size: number, color: string, ink = INK, letters = '0123456789.+-KMB万亿'): PictureFont {
  const glyph = (letter: string) => {
    const { d, width } = lettering(letter, size)
    const lower = `<rect x="-9" y="${-size * 0.32}" width="99" height="${size}" fill="${dark(color, 0.45)}" opacity=".4"/>`
    const filled = shape(d, color, { shade: 0, light: 0, line: 0, in: lower })
    const drawing = `<g transform="translate(${EDGE + 1} ${size * 0.8 + EDGE})">${figure(filled, EDGE, ink)}</g>`
    return fixed(Math.ceil(width) + 2 * EDGE + 2, Math.ceil(size * 0.95) + 2 * EDGE, drawing)
  }
  return Object.fromEntries([...letters].map(letter => [letter, glyph(letter)]))
}

const STAR_TIERS = ['#ffcf33', '#ff9a2e', '#ff5f52', '#ff7fb0', '#b068f2', '#3fa6f5', '#2fc9a8', '#fff1cf']

/** "0" to "7" are stars of the eight tiers, "#" and "$" their empty places. They overlap by 4. */
function stars(): PictureFont {
  const gem = `<path d="${star(20, 21, 5, 9, 5)}" fill="#fff" opacity=".55"/>`
  const glyph = (color: string, inside?: string) =>
    fixed(40, 40, figure(shape(star(20, 21, 5, 16, 8.4), color, { shade: 4, in: inside }), 3.5))
  const hole = (color: string) =>
    fixed(
      40,
      40,
      `<path d="${star(20, 21, 5, 17, 9)}" fill="${INK}" opacity=".45" stroke="${color}" stroke-width="3" stroke-linejoin="round"/>`,
    )
  const tiers = STAR_TIERS.map((color, tier) => [String(tier), glyph(color, tier > 2 ? gem : undefined)])
  return { ...Object.fromEntries(tiers), '#': hole('#8d7f9e'), $: hole(lite('#b068f2', 0.3)) }
}

const fonts: Record<string, PictureFont> = {
  stars: stars(),
  damage: { ...numbers(30, '#ffffff'), ...numbers(30, '#c3d2ea', INK, 'mis') },
  crit: numbers(40, '#ffc62e', '#8a1f2a'),
  true: numbers(30, '#7fe8ff', '#1e3f7a'),
  'true-crit': numbers(40, '#ff8ae0', '#5a1a6e'),
  shield: numbers(30, '#b9c9ea', '#35406a'),
  cure: numbers(30, '#8df06a', '#1f5a3a'),
  click: numbers(26, '#ffe9a8'),
}

/** The letters of all fonts as frames "FONT/LETTER". */
export const FONT_FRAMES: Record<string, Sprite> = Object.fromEntries(
  Object.entries(fonts).flatMap(([font, glyphs]) =>
    Object.entries(glyphs).map(([letter, sprite]) => [`${font}/${letter}`, sprite]),
  ),
)
