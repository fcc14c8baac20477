/*
 * The frames of the garage's atlas are put together here as SVG text, those of one size with fixed
 * and those that stretch with nine, which also takes the margins to keep. The two largest
 * drawings, workbench and toaster, have functions of their own that return bare SVG, and GARAGE
 * wraps it. The toaster is drawn for two frames, whole and as a front cut off at y 46, the lower
 * edge of its slot; whoever moves the slot must move that cut too.
 */
import type { Sprite } from '../../draw/atlas'
import { bolt, glint, hazard, line, tape } from '../../draw/details'
import { dark, figure, INK, oval, pole, rrect, shape } from '../../draw/draw'
import { UI } from '../../draw/palette'
import { drawSymbol } from '../../icons/icon'
import { box, fixed, halo, nine, plate } from '../../ui/plates'

/**
 * One path is stroked three times, from wide to narrow. The white of 9 on the dark 17 leaves an
 * outline of 4 on both sides, and the thin grey line on top gives the cable its round look. The
 * paths passed in start below the frame and end above it, at 262 and -6 for a height of 260, so
 * that no cable end shows.
 */
const cable = (d: string) => line(d, INK, 17) + line(d, '#ffffff', 9) + line(d, '#b9aec9', 3, 0.7)

/**
 * Seen from above down to y 134, then the front edge, then the face with its drawers. The dark
 * ground laid over the whole frame first shows through wherever the later boxes leave a gap, such
 * as the 5 at the very top.
 */
function bench(): string {
  // Grain and front edge are darkened from this colour and follow it when it changes. The board
  // frame in GARAGE repeats the same value by hand and has to be changed along with it.
  const top = '#e9b273'
  // Three long lines split the top into four planks, and every short upright is a joint that stays
  // within its own plank, as M420,32V64 does in the second. The last one runs to 140, but the
  // front edge, painted later from 134 on, covers its end.
  const grain =
    [32, 64, 100].map(y => `M0,${y}H740`).join('') +
    'M150,0V32M420,32V64M90,64V100M610,0V32M560,64V100M300,100V140'
  // The two drawers mirror each other around the middle at 370: one spans 18 to 168, the other 572
  // to 722. The hollow between them runs from 176 to 564, which leaves a gap of 8 on either side,
  // so a wider drawer would run into it.
  const drawer = (x: number, w: number) =>
    figure(shape(rrect(x, 166, w, 128, 14), '#6c7cae', { shade: 8, light: 4 }), 3, '#2f2a4f')
  // Each triple is x, y and radius of a bolt. Its shadow is sized from the radius and painted just
  // before it: for 24, 96, 7 it lies at y 100.9 and is 8.4 by 4.2 in half axes, so it peeks out
  // below. The picture comes last since it hangs over the left drawer, tilted around its own
  // middle.
  return (
    box(0, 0, 740, 456, 0, INK) +
    box(0, 5, 740, 134, 0, top) +
    `<path d="${grain}" stroke="${dark(top, 0.2)}" stroke-width="3" fill="none"/>` +
    `<rect y="5" width="740" height="6" fill="#fff" opacity=".45"/>` +
    [
      [24, 96, 7],
      [196, 40, 6],
      [208, 118, 8],
      [366, 28, 6],
      [374, 104, 7],
      [532, 112, 6],
      [546, 38, 8],
      [712, 74, 7],
    ]
      .map(
        ([x, y, r]) =>
          `<ellipse cx="${x}" cy="${y + r * 0.7}" rx="${r * 1.2}" ry="${r * 0.6}" fill="${INK}" opacity=".25"/>${bolt(x, y, r)}`,
      )
      .join('') +
    `<rect y="134" width="740" height="18" fill="${dark(top, 0.24)}"/><rect y="152" width="740" height="5" fill="${INK}"/>` +
    box(0, 157, 740, 300, 0, '#4c5a8c') +
    `<rect y="157" width="740" height="10" fill="${INK}" opacity=".25"/>` +
    drawer(18, 150) +
    // the main button lies in here
    box(176, 163, 388, 134, 20, '#2f2a4f') +
    box(180, 167, 380, 126, 17, '#3a4473') +
    drawer(572, 150) +
    // employee of the month
    `<g transform="rotate(-7 92 222)">${figure(shape(rrect(50, 174, 84, 98, 5), '#fffaf0', { shade: 5 }), 3)}<rect x="58" y="182" width="68" height="64" rx="3" fill="#8fdcf5"/>${drawSymbol('head:hulk', { x: 92, y: 216, size: 62 })}<path d="M78,258h28" stroke="#a07f78" stroke-width="4" stroke-linecap="round"/>${tape(92, 174, 46, 15, 5)}</g>`
  )
}

/**
 * Two frames lay this drawing over itself, so it must come out the same at each call and fit 680
 * by 330. A random detail in here would make the front differ from the whole.
 */
function toaster(): string {
  const chrome = '#dbe4f2'
  // Feet, lever and knob are listed before the body, which hides their inner ends: the feet begin
  // at 296 and the body ends at 302, so 18 of their 24 show. The slot is listed after it, as it
  // lies on the body. Both bolts are added outside figure, on top of everything.
  return (
    '<ellipse cx="340" cy="318" rx="310" ry="14" fill="#3b2447" opacity=".35"/>' +
    figure(
      [
        [70, 560].map(x => shape(rrect(x, 296, 56, 24, 8), '#565072')),
        shape(rrect(628, 84, 30, 26, 8), UI.steel),
        shape(rrect(640, 74, 36, 46, 14), UI.red, { shade: 7, in: glint(652, 84, 6, 4) }),
        shape('M34,302V96C34,40,70,14,130,14H550C610,14,646,40,646,96V302Z', chrome, {
          shade: 14,
          light: 6,
          in:
            `<path d="M30,96C90,70,140,120,240,92S460,60,650,110V20H30Z" fill="#fff" opacity=".55"/>` +
            '<path d="M34,100V260H62V60Z M646,100V260H622V60Z" fill="#8fa2c8" opacity=".45"/><path d="M70,70V250" stroke="#fff" stroke-width="7" opacity=".9"/>' +
            `<path d="${rrect(76, 88, 528, 34, 17)}" fill="#b4c0d8"/><path d="${rrect(76, 92, 528, 32, 16)}" fill="#c9d3e6"/>` +
            `<rect x="30" y="262" width="620" height="50" fill="${UI.red}"/><rect x="30" y="256" width="620" height="7" fill="#ffce3a"/>`,
        }),
        shape(rrect(170, 24, 340, 22, 11), '#4a3a5a', {
          shade: 0,
          light: 0,
          in: '<rect x="180" y="36" width="320" height="12" rx="6" fill="#ff9a2e"/>',
        }),
      ],
      5,
    ) +
    bolt(62, 240, 6) +
    bolt(618, 240, 6)
  )
}

/** What the garage alone has, "atlas-Garage". */
export const GARAGE: Record<string, Sprite> = {
  /** The tray that the vehicle stands on, with handles for the one who carries it. */
  lift: fixed(
    640,
    140,
    figure(
      [
        pole('M236,36V112M404,36V112', UI.steelLight, 15),
        shape(rrect(222, 92, 28, 34, 8), UI.red, { shade: 6 }),
        shape(rrect(390, 92, 28, 34, 8), UI.red, { shade: 6 }),
        shape(rrect(10, 8, 620, 40, 12), UI.steel, {
          shade: 8,
          light: 4,
          in: hazard(10, 22, 620, 18, '#ffce3a', INK, 15) + bolt(30, 15, 4) + bolt(610, 15, 4),
        }),
      ],
      5,
    ),
  ),
  /** A number plate. */
  plate: nine(
    180,
    64,
    [46, 28, 28, 28],
    plate(180, 64, 14, UI.steelLight, '#fffaf0', 5, 4) +
      `<path d="M11,20A9,9 0 0 1 20,11H36V53H20A9,9 0 0 1 11,44Z" fill="${UI.blue}"/><path d="M24,22l3,7h7l-6,4 3,8-7,-5-7,5 3,-8-6,-4h7Z" fill="#ffe45a"/>`,
  ),
  /** A chip is plugged in here; the cable comes in at the top. */
  socket: fixed(
    124,
    140,
    figure(
      [
        shape(rrect(44, 2, 36, 26, 8), UI.steelLight, { shade: 5 }),
        shape(rrect(6, 18, 112, 116, 24), UI.steelLight, {
          shade: 9,
          light: 4,
          in: `<path d="${rrect(13, 26, 98, 96, 19)}" fill="${UI.steelDark}"/>`,
        }),
      ],
      4.5,
    ) +
      bolt(18, 30, 4) +
      bolt(106, 30, 4),
  ),
  /** From a socket up to the tray; white, for a tint. */
  'cable-outer': fixed(120, 260, cable('M30,262V190C30,120,96,130,96,60V-6')),
  'cable-inner': fixed(70, 300, cable('M26,302V200C26,140,46,130,46,80V-6')),
  /** The workbench: all that is operated lies on it or hangs from its front. */
  bench: fixed(740, 456, bench()),
  /** A piece of the bench, for boxes about chips. */
  board: nine(
    120,
    120,
    34,
    box(2, 2, 116, 116, 20, INK) +
      box(6, 6, 108, 108, 16, '#e9b273') +
      box(6, 6, 108, 8, 4, '#fff', 'opacity=".4"') +
      [
        [22, 22],
        [98, 22],
        [22, 98],
        [98, 98],
      ]
        .map(([x, y]) => bolt(x, y, 6))
        .join(''),
  ),
  /** The ground of a page that covers the bench. */
  console: nine(
    120,
    120,
    [40, 44, 40, 20],
    box(0, 0, 120, 120, 0, INK) + box(0, 5, 120, 115, 0, '#4c5a8c') + box(0, 5, 120, 10, 0, '#8fa2c8'),
  ),
  /** The fast way from five chips to one. */
  toaster: fixed(680, 330, toaster()),
  /** Its front once more, to stand before what pops out of the slot. */
  'toaster-front': fixed(
    680,
    330,
    `<clipPath id="toaster-front"><path d="M0,46H680V330H0Z"/></clipPath><g clip-path="url(#toaster-front)">${toaster()}</g>`,
  ),
  'lamp-on': fixed(
    40,
    40,
    halo(20, 20, 20, '#fff27a', 1) +
      figure(shape(oval(20, 20, 9), '#ffe45a', { shade: 3, in: glint(17, 16, 3, 2) }), 3),
  ),
  'lamp-off': fixed(40, 40, figure(shape(oval(20, 20, 9), '#8a84a8', { shade: 3 }), 3)),
  /** A big round key that launches an assist skill. */
  launcher: fixed(
    132,
    132,
    figure(
      [
        shape(oval(66, 70, 58, 56), UI.steel, {
          shade: 10,
          light: 4,
          in: `<g>${[0, 60, 120, 180, 240, 300].map(turn => `<g transform="rotate(${turn} 66 70)">${bolt(66, 20, 4)}</g>`).join('')}</g>`,
        }),
        shape(oval(66, 66, 44), UI.steelDark, { shade: 0, light: 0 }),
      ],
      4.5,
    ),
  ),
}
