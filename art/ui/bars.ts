/*
 * Draws the bars of the interface as SVG text wrapped into sprites: coloured fills, the dark
 * grooves they lie in, and reward marks and stars in an on and an off colour. A groove and its
 * fill are separate pictures, so their sizes have to agree. Everything is drawn once, when the
 * module loads, and KIT merges the result with the rest of the interface kit.
 */
import type { Sprite } from '../draw/atlas'
import { dark, figure, INK, lite, shape, star } from '../draw/draw'
import { UI } from '../draw/palette'
import { blend, box, fixed, nine } from './plates'

function fill(color: string): Sprite {
  const { def, fill } = blend(lite(color, 0.35), dark(color, 0.08))
  return nine(
    40,
    20,
    [10, 9, 10, 9],
    def + box(0, 0, 40, 20, 10, fill) + box(5, 3.5, 30, 5, 2.5, '#fff', 'opacity=".55"'),
  )
}

/** The small bars above a fighter: square ends, so that they stay readable at 8 px. */
const thin = (color: string) =>
  nine(16, 10, 3, box(0, 0, 16, 10, 3, color) + box(0, 0, 16, 4, 2, '#fff', 'opacity=".4"'))

/** A point on a progress bar where a reward waits. */
const milestone = (color: string) =>
  fixed(
    44,
    44,
    figure(
      shape('M22,6L38,22L22,38L6,22Z', color, {
        shade: 5,
        in: '<path d="M22,8L30,16L16,26L10,21Z" fill="#fff" opacity=".45"/>',
      }),
      4,
    ),
  )

const rank = (color: string) => fixed(40, 40, figure(shape(star(20, 21, 5, 16, 8), color, { shade: 4 }), 3.5))

/**
 * The groove in 'bar-back' is 48 - 2 * 4 = 40 wide and 28 - 2 * 4 = 20 high with corner 10,
 * exactly the measures of a fill; in 'thin-back' it is 16 by 10 with corner 3, as in thin. If one
 * of a pair changes, the other has to follow. Some of these names also stand in FIRST, so a
 * renamed bar must change there too.
 */
export const BARS: Record<string, Sprite> = {
  'bar-back': nine(
    48,
    28,
    [14, 13, 14, 13],
    box(0, 0, 48, 28, 14, INK) + box(4, 4, 40, 20, 10, '#65507a') + box(4, 4, 40, 9, 5, '#4a3660'),
  ),
  'bar-green': fill(UI.green),
  'bar-yellow': fill(UI.yellow),
  'bar-red': fill(UI.red),
  'bar-blue': fill(UI.blue),
  'bar-purple': fill('#b068f2'),
  'thin-back': nine(20, 14, 5, box(0, 0, 20, 14, 5, INK) + box(2, 2, 16, 10, 3, '#5d4a78')),
  'thin-green': thin('#6fdc4a'),
  'thin-red': thin('#ff5a4a'),
  'thin-yellow': thin('#ffc62e'),
  'thin-white': thin('#e8f6ff'),
  'milestone-on': milestone(UI.yellow),
  'milestone-off': milestone('#b8a8c4'),
  'star-on': rank('#ffcf33'),
  'star-off': rank('#b8a8b4'),
}
