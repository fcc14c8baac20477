/*
 * Builds SVG markup as plain strings: a framed head, and a background of wall and tiled floor that
 * meet at FOOT. SVG paints in the order of the text, so what is joined later covers what came
 * before. The hall supplies its own measures, while the wall and the portrait take theirs from the
 * caller.
 */
import { figure, newId, rrect, shape } from '../../draw/draw'
import { drawSymbol } from '../../icons/icon'
import { gradient } from '../../scenes/scenery'

export const HALL_HEIGHT = 1700

const LINE = '#7a4a68'
const GOLD = '#f0b040'
const WALL = '#ffd9a6'
/** Where the floor begins. */
const FOOT = 1470

/** Somebody important. */
export function portrait(x: number, y: number, w: number, h: number, who: string, back: string): string {
  // Several portraits can end up in one SVG, so the clip path needs an id of its own.
  const clip = newId()
  // The shorter side decides: a 104 by 120 picture gets a head of about 106. That is wider than
  // the opening of 100, so the clip path trims it.
  const size = Math.min(w, h) * 1.02
  return (
    figure(
      [
        shape(rrect(x - w / 2 - 13, y - h / 2 - 13, w + 26, h + 26, 9), GOLD, { shade: 7, light: 4 }),
        shape(rrect(x - w / 2, y - h / 2, w, h, 4), back, { shade: 0, light: 0 }),
      ],
      3,
      LINE,
    ) +
    `<clipPath id="${clip}"><rect x="${x - w / 2 + 2}" y="${y - h / 2 + 2}" width="${w - 4}" height="${h - 4}"/></clipPath><g clip-path="url(#${clip})">${drawSymbol(`head:${who}`, { x, y: y + h * 0.1, size })}</g>`
  )
}

/** Wall above `dado`, panelling down to `foot`. */
export const wall = (foot: number, dado: number) =>
  gradient(0, dado, '#f2a98c', '#ffc798', WALL, '#ffe9c4') +
  Array.from(
    { length: 13 },
    (_, i) => `<rect x="${i * 60 - 8}" width="26" height="${dado}" fill="#fff" opacity=".12"/>`,
  ).join('') +
  gradient(dado, foot, '#c04a5e', '#9a3458') +
  `<rect y="${dado - 8}" width="720" height="12" fill="${GOLD}"/><rect y="${dado + 4}" width="720" height="3" fill="${LINE}"/><rect y="${dado - 10}" width="720" height="3" fill="${LINE}"/>`

/** The hall where relics stand in the wall. */
export function museumHall(): string {
  const tiles: string[] = []
  const rows = [FOOT, 1500, 1546, 1612, 1704]
  // Pushes x away from the middle at 360 as y goes down. A tile 80 wide at FOOT is 152 wide at
  // 1704, where the factor is 1.9.
  const spread = (x: number, y: number) => 360 + (x - 360) * (1 + (y - FOOT) / 260)
  for (let r = 0; r < 4; r++)
    for (let c = -3; c < 12; c++)
      if ((r + c) % 2 === 0)
        tiles.push(
          `M${spread(c * 80, rows[r]).toFixed()},${rows[r]}L${spread(c * 80 + 80, rows[r]).toFixed()},${rows[r]}L${spread(c * 80 + 80, rows[r + 1]).toFixed()},${rows[r + 1]}L${spread(c * 80, rows[r + 1]).toFixed()},${rows[r + 1]}Z`,
        )
  return (
    wall(FOOT, FOOT - 70) +
    gradient(FOOT, 1700, '#fff2d8', '#ffe3bd', '#f5cf9f') +
    `<path d="${tiles.join('')}" fill="#e5685f" opacity=".62"/><rect y="${FOOT - 2}" width="720" height="5" fill="${LINE}"/>`
  )
}
