/*
 * Draws the three layers of a bar for one atlas: the back wall with its bottle shelves, the
 * counter and a beer mat. Each is built once on loading, and the wall and the counter share the
 * width W so that they line up.
 */
import { line } from '../draw/details'
import { dark, figure, INK, oval, rrect, shape } from '../draw/draw'
import { GRADE_COLORS } from '../draw/palette'
import type { Place } from '../draw/place'
import { gradient } from '../scenes/scenery'
import { box, fixed, halo } from '../ui/plates'

/** A bar that serves medicine only. */

const W = 612

/**
 * The point x,y is the middle of the base, so a bottle can be set straight onto a shelf. Unscaled
 * it is 62 high with its cork.
 */
const bottle = (x: number, y: number, color: string, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${figure(
    [
      shape(rrect(-6, -62, 12, 12, 3), '#c98a5a', { shade: 2 }),
      shape('M-7,-50H7V-36C22,-28,24,-18,22,0H-22C-24,-18,-22,-28,-7,-36Z', color, {
        shade: 6,
        light: 4,
        in: `<path d="M-24,-16H24V2H-24Z" fill="${dark(color, 0.25)}" opacity=".5"/>`,
      }),
    ],
    4,
  )}</g>`

const board = (y: number) => box(20, y, W - 40, 14, 5, INK) + box(23, y + 3, W - 46, 7, 3, '#e0a060')

function bar() {
  // Place 5 falls on x 306, the middle, and stays empty on both shelves; the upper gap holds the
  // cross. Sizes repeat as 0.8, 0.98 and 0.89. The bases at 88 and 170 lie 2 below the tops of the
  // boards, so the bottles must be painted after them.
  const row = (y: number, from: number) =>
    Array.from({ length: 11 }, (_, i) =>
      i === 5
        ? ''
        : bottle(
            56 + i * 50,
            y,
            GRADE_COLORS[(i * 3 + from) % GRADE_COLORS.length],
            0.8 + ((i * 7) % 3) * 0.09,
          ),
    ).join('')
  const cross = 'M-9,-26H9V-9H26V9H9V26H-9V9H-26V-9H-9Z'
  return (
    box(0, 0, W, 250, 22, INK) +
    `<clipPath id="barwall"><path d="${rrect(4, 4, W - 8, 242, 18)}"/></clipPath><g clip-path="url(#barwall)">` +
    gradient(0, 250, '#5a3a9a', '#8a4aa8', '#d0608a') +
    halo(306, 66, 150, '#ffb0e0', 0.8) +
    board(86) +
    board(168) +
    row(88, 0) +
    row(170, 2) +
    `<g transform="translate(306 52)">${line(cross, '#ff5a8a', 13, 0.5)}${line(cross, '#fff0f6', 5)}</g></g>`
  )
}

/**
 * Eight panels at steps of 74 run from x 18 to 596, within the front that spans 4 to 608.
 */
const counter = () =>
  box(0, 0, W, 66, 12, INK) +
  box(4, 4, W - 8, 20, 8, '#f0b878') +
  box(10, 6, W - 20, 5, 2, '#fff', 'opacity=".5"') +
  box(4, 27, W - 8, 35, 8, '#a8583f') +
  Array.from({ length: 8 }, (_, i) => box(18 + i * 74, 33, 60, 22, 4, '#8a4436')).join('')

const beerMat = () =>
  figure(shape(oval(60, 16, 54, 11), '#fff1d0', { shade: 3, in: line(oval(60, 16, 42, 7), '#e5685f', 3) }), 4)

export const place: Place = {
  atlases: {
    'atlas-Bar': {
      frames: { bar: fixed(W, 250, bar()), counter: fixed(W, 66, counter()), mat: fixed(120, 32, beerMat()) },
    },
  },
}
