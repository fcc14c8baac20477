/*
 * Draws the guild's gym in two parts: `gym` returns the large background, and GYM holds separate
 * small pictures, each with its own width and height. The background is laid out round HUB, so the
 * plan's rings and glow and the legs of the stand share one centre. The wheel's pictures are
 * measured from RIM round MIDDLE instead, where `around` divides a full turn and `spot` changes
 * each part of it into a point. `gym` draws when it is called, but GYM is filled while the module
 * loads, so the constants and arrow helpers it needs must stand above it.
 */
import type { Sprite } from '../../draw/atlas'
import { bolt, hazard, line, tape } from '../../draw/details'
import { dark, figure, INK, lite, newId, oval, pole, rrect, shape } from '../../draw/draw'
import { drawSymbol } from '../../icons/icon'
import { gradient, props } from '../../scenes/scenery'
import { fixed, halo } from '../../ui/plates'
import { brickwork } from './hall'

/** The guild's gym. Whoever learns runs in a wheel for people, and its current lights what the guild can do. */

/** Middle of the wheel in the picture. */
const HUB = { x: 360, y: 807 }
/**
 * The bricks end and the boards begin at this height, so `gym` and `floor` must share it or a gap
 * opens between them.
 */
const FLOOR = 1128
/**
 * Lower end of the boards. It equals ROOM_HEIGHT in rooms.ts, which is the height the gym is
 * registered with, so the two must change together.
 */
const BOTTOM = 1700
const STEEL = '#8fa2c8'

/**
 * Stroke and fill are set on the group and inherited, so callers pass bare circles and paths. The
 * opacity belongs to the group as well, so strokes that cross do not grow brighter where they
 * meet.
 */
const chalk = (svg: string, opacity = 0.5) =>
  `<g fill="none" stroke="#dff5ff" stroke-width="4" stroke-linecap="round" stroke-linejoin="round" opacity="${opacity}">${svg}</g>`

/** The inventor's plan, as large as the wall. */
function plan(): string {
  const [left, top, right, bottom] = [26, 96, 694, 1084]
  // A new id for every drawing, because `url(#...)` finds the clip by id and a repeated one could
  // pick another picture's clip.
  const clip = newId()
  // There are enough lines to pass the far edges at the smaller step: with 32 the last upright is
  // at 26 + 23 * 32 = 762, beyond 694, and the last level line at 96 + 31 * 32 = 1088, beyond
  // 1084. With 160 they run much further, and the clip cuts them off. Both grids start at the same
  // corner, so every fifth fine line lies under a bold one.
  const grid = (step: number) =>
    Array.from({ length: 24 }, (_, i) => `M${left + i * step},${top}V${bottom}`).join('') +
    Array.from({ length: 32 }, (_, i) => `M${left},${top + i * step}H${right}`).join('')
  // One outline serves as shadow, paper and clip, so the drawing ends exactly where the paper
  // does.
  const sheet = rrect(left, top, right - left, bottom - top, 6)
  // The ring of 318 reaches down to 807 + 318 = 1125, below the sheet's edge at 1084, so its foot
  // is cut by the clip. The ring of 214 ends at 1021 and stays whole.
  const ring = (r: number, dashes = '16 12') =>
    `<circle cx="${HUB.x}" cy="${HUB.y}" r="${r}" stroke-dasharray="${dashes}"/>`
  // Later strings are painted over earlier ones. The tapes come after the clipped group is closed,
  // since they stick out over the corners and would be cut inside it.
  return (
    `<path d="${sheet}" transform="translate(0 12)" fill="#2a1648" opacity=".4"/>` +
    figure(shape(sheet, '#2c7fb4', { shade: 8, light: 4 }), 4) +
    `<clipPath id="${clip}"><path d="${sheet}"/></clipPath><g clip-path="url(#${clip})">` +
    line(grid(32), '#bfe8ff', 1.5, 0.16) +
    line(grid(160), '#bfe8ff', 2.5, 0.2) +
    halo(HUB.x, HUB.y, 400, '#8fe4ff', 0.5) +
    chalk(ring(318) + ring(214, '4 12'), 0.34) +
    '</g>' +
    tape(left + 14, top + 10, 74, 26, -38) +
    tape(right - 14, top + 10, 74, 26, 38)
  )
}

/** How the inventor came to it. */
function idea(): Sprite {
  const symbol = (name: string, x: number) =>
    drawSymbol(name, { x, y: 52, size: 92, color: '#dff5ff', line: 0 })
  // The shaft is 72 long and the tip lies 2 beyond it. From 122 the arrow ends at 196, which
  // leaves 20 before the little wheel's edge at 260 - 44 = 216.
  const arrow = (x: number) => `M${x},52h72m-16,-14l18,14l-18,14`
  return fixed(
    520,
    104,
    `<g opacity=".75">${symbol('gi:rat', 56)}${symbol('gi:light-bulb', 464)}</g>` +
      chalk(
        `<path d="${arrow(122)}${arrow(326)}"/>` +
          '<circle cx="260" cy="52" r="44"/><circle cx="260" cy="52" r="34"/><path d="M260,8V96M216,52H304M229,21L291,83M291,21L229,83"/>',
        0.75,
      ),
  )
}

/** Boards, and the mat below the wheel. */
const floor = () =>
  gradient(FLOOR, BOTTOM, '#7d62a8', '#5d4590', '#46306f') +
  line(
    Array.from(
      { length: 15 },
      (_, i) => `M${-60 + i * 60},${FLOOR}L${360 + (i * 60 - 420) * 2.6},${BOTTOM}`,
    ).join(''),
    '#2f1a50',
    3,
    0.35,
  ) +
  figure(
    shape(rrect(-20, FLOOR - 22, 760, 26, 0), '#f6e3bd', {
      shade: 6,
      in: `<rect x="-20" y="${FLOOR - 16}" width="760" height="8" fill="#e5493f"/>`,
    }),
    3,
    '#3b2447',
  ) +
  `<ellipse cx="360" cy="1200" rx="330" ry="64" fill="#2f1a50" opacity=".35"/>` +
  figure(shape(oval(360, 1186, 322, 58), '#2fa8b0', { shade: 12, light: 5 }), 4) +
  `<ellipse cx="360" cy="1182" rx="276" ry="44" fill="none" stroke="#bff4ee" stroke-width="7" opacity=".7"/>`

/** It carries the wheel. Its legs come down between the lamps. */
const stand = () =>
  figure(
    [
      pole(`M${HUB.x},${HUB.y}L208,1186M${HUB.x},${HUB.y}L512,1186`, '#f2a32e', 26),
      pole('M236,1120H484', '#d9822a', 16),
      shape(rrect(166, 1174, 84, 24, 10), '#5f5a80', { shade: 6 }),
      shape(rrect(470, 1174, 84, 24, 10), '#5f5a80', { shade: 6 }),
    ],
    4.5,
  )

/**
 * Goes from back to front: wall, glow, plan, floor, stand. The stand must follow the floor,
 * because its feet at 1174 to 1198 rest on the mat. The turning wheel is not painted here; its
 * pictures are in GYM.
 */
export function gym(): string {
  return (
    brickwork(0, FLOOR, '#40306e', '#5b4490', '#7a5ab0') +
    halo(HUB.x, HUB.y - 80, 620, '#c9a0ff', 0.35) +
    plan() +
    floor() +
    stand() +
    props(['banana', 500, 1296, 58])
  )
}

/**
 * Outer radius of the painted ring, from which the other radii of `wheel` and `rim` are taken by
 * adding or subtracting. A change here scales the canvas but not the fixed widths of the bands.
 */
const RIM = 186
/**
 * 2 * 186 + 12 = 384, which leaves 6 on each side. The largest disc, RIM + 4 = 190, still fits
 * into the half width of 192.
 */
const WHEEL = 2 * RIM + 12
const MIDDLE = WHEEL / 2

/** A place on the wheel, so far round it and from its hub. */
const spot = (turn: number, r: number) =>
  [Math.cos, Math.sin].map(way => (MIDDLE + way(turn * 2 * Math.PI) * r).toFixed(1)).join()
/**
 * `turn` is a fraction of a full circle and never reaches 1, so the first place is not drawn
 * twice: a count of 8 gives 0, 0.125 and so on up to 0.875. With `spot`, 0 points right and
 * growing values go clockwise, as y runs downwards.
 */
const around = (count: number, draw: (turn: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(i / count)).join('')

/** Spokes and a track of planks. */
function wheel(): Sprite {
  const spokes = around(8, turn => `M${spot(turn, 0)}L${spot(turn, RIM - 14)}`)
  // The planks run from 152 to 172, inside the brown band that stays visible between the discs of
  // 150 and 176.
  const planks = around(32, turn => `M${spot(turn, RIM - 34)}L${spot(turn, RIM - 14)}`)
  const disc = (r: number, style: string) => `<circle cx="${MIDDLE}" cy="${MIDDLE}" r="${r}" ${style}/>`
  // The spokes are stroked twice, broad and then thin and pale, which gives them a bright core.
  // The outline at 150 comes last so that it crosses the spokes unbroken.
  return fixed(
    WHEEL,
    WHEEL,
    disc(RIM + 4, `fill="${INK}"`) +
      disc(RIM - 10, 'fill="#b9763f"') +
      disc(RIM - 36, 'fill="#fff0c2"') +
      halo(MIDDLE, MIDDLE, RIM - 36, '#ffd76a', 0.9) +
      line(spokes, '#e8a94e', 9, 0.75) +
      line(spokes, '#fff6d8', 3, 0.8) +
      line(planks, '#6e3f3a', 5, 0.9) +
      disc(RIM - 36, `fill="none" stroke="${INK}" stroke-width="4"`),
  )
}

/** The ring before the runner's feet, painted so that everybody sees it turn. */
function rim(): Sprite {
  const clip = newId()
  // Two circles in one path, 186 and 164. The clip's even-odd rule makes the inner one a hole; the
  // fills inside the group set no such rule and rely on the clip to keep the middle open.
  const ring = oval(MIDDLE, MIDDLE, RIM) + oval(MIDDLE, MIDDLE, RIM - 22)
  // Twelve wedges, each 1/24 of a turn wide, leave equal pale gaps between them. Their outer side
  // is a straight chord that would dip inside the rim at its middle, so they reach 20 too far and
  // the clip trims them round.
  const marks = around(
    12,
    turn => `M${spot(turn, 0)}L${spot(turn, RIM + 20)}L${spot(turn + 1 / 24, RIM + 20)}Z`,
  )
  // Half of 1/24 is 1/48, so each bolt sits in the middle of a red wedge, and RIM - 11 = 175 is
  // halfway between the ring's edges.
  const bolts = around(12, turn => {
    // `spot` returns text such as "x,y" for use in paths, while `bolt` is given two numbers, so
    // the text is taken apart again.
    const [x, y] = spot(turn + 1 / 48, RIM - 11)
      .split(',')
      .map(Number)
    return bolt(x, y, 4)
  })
  // Same size and centre as `wheel`, so the two line up when stacked and can turn separately. The
  // bolts are drawn outside the clip and after the outline, to lie on top.
  return fixed(
    WHEEL,
    WHEEL,
    `<clipPath id="${clip}"><path d="${ring}" clip-rule="evenodd"/></clipPath>` +
      `<g clip-path="url(#${clip})"><path d="${ring}" fill="#fff4dc"/><path d="${marks}" fill="#f25a48"/>` +
      `<circle cx="${MIDDLE}" cy="${MIDDLE}" r="${RIM - 19}" fill="none" stroke="#4a2277" stroke-width="6" opacity=".25"/></g>` +
      `<path d="${ring}" fill="none" stroke="${INK}" stroke-width="5"/>` +
      bolts,
  )
}

/**
 * Canvas width of a socket, whose disc of radius 58 is centred at 66. `lit` adds 20 on every side
 * for its glow, so its centre is at 86 and it must be placed 20 further left and up to cover the
 * same disc.
 */
const DISC = 132
/** A socket on the wheel's frame: something the guild could learn. */
const socket = () =>
  fixed(
    DISC,
    DISC + 10,
    figure(
      [
        shape(oval(DISC / 2, DISC / 2, 58), '#dfe8f6', {
          shade: 8,
          light: 5,
          in: `<circle cx="${DISC / 2}" cy="${DISC / 2}" r="47" fill="#f8fbff"/>`,
        }),
      ],
      4.5,
    ),
  )

/** The same with current. */
const lit = () =>
  fixed(
    DISC + 40,
    DISC + 40,
    halo(DISC / 2 + 20, DISC / 2 + 20, 84, '#fff0a0', 1, 0.62) +
      `<g transform="translate(20 20)">${figure(
        [
          shape(oval(DISC / 2, DISC / 2, 58), '#7ad04e', {
            shade: 8,
            light: 5,
            in: `<circle cx="${DISC / 2}" cy="${DISC / 2}" r="47" fill="#fff6c8"/>`,
          }),
        ],
        4.5,
      )}</g>`,
  )

/** How far somebody is. */
const count = () =>
  fixed(
    96,
    36,
    figure(shape(rrect(4, 4, 88, 28, 12), '#4a3a72', { shade: 4, light: 2 }), 4) +
      `<path d="${rrect(9, 8, 78, 8, 4)}" fill="#fff" opacity=".12"/>`,
  )

/**
 * The dark band covers radii 62 to 76, so it clears the socket's disc of 58 and stays inside the
 * half width of 78. The yellow one, half as broad, leaves 3.5 of dark on both sides.
 */
const chosen = () =>
  fixed(
    156,
    156,
    `<circle cx="78" cy="78" r="69" fill="none" stroke="${INK}" stroke-width="14"/>` +
      `<circle cx="78" cy="78" r="69" fill="none" stroke="#ffcf33" stroke-width="7"/>` +
      `<path d="M22,42A69,69 0 0 1 134,42" fill="none" stroke="#fff6c8" stroke-width="3" stroke-linecap="round"/>`,
  )

/** Three lamps on the way from one socket to the next, `radius` from the hub. */
function lamps(on: boolean): Sprite {
  const [w, h, radius] = [92, 44, 262]
  // Angles in radians from the upright through the middle lamp.
  const bulbs = [-0.088, 0, 0.088].map(a => {
    // Follows a circle whose centre lies 262 below the middle lamp. The outer lamps come out about
    // 23 to the side and 1 lower: x is 23, 46 and 69, y is 23, 22 and 23.
    const [x, y] = [w / 2 + Math.sin(a) * radius, h / 2 + radius - Math.cos(a) * radius]
    return on
      ? halo(x, y, 20, '#ffe66a', 0.95) +
          `<circle cx="${x}" cy="${y}" r="8.5" fill="#fffbd0" stroke="${INK}" stroke-width="3.5"/>`
      : `<circle cx="${x}" cy="${y}" r="8.5" fill="#7fb0d8" stroke="${INK}" stroke-width="3.5"/><circle cx="${x}" cy="${y - 3}" r="2.5" fill="#e8f8ff"/>`
  })
  // Only the dark strip has the wire, which is drawn first so that the bulbs cover it. Its curve
  // peaks at y 22, right behind the middle lamp. Both strips have the same size and lamp places,
  // so one can replace or cover the other.
  return fixed(
    w,
    h,
    (on ? '' : line(`M4,${h / 2 + 6}Q${w / 2},${h / 2 - 6},${w - 4},${h / 2 + 6}`, INK, 6)) + bulbs.join(''),
  )
}

/** A ledge under the tabs, from which the lamps hang. */
const ledge = () =>
  fixed(
    720,
    30,
    figure(
      shape(rrect(-10, 4, 740, 20, 4), STEEL, {
        shade: 6,
        in: hazard(-10, 4, 740, 20, lite('#ffce3a', 0.1), dark(INK, 0.1), 18),
      }),
      4,
    ),
  )

/** What can be learned, in the order of its table. */
const symbols = {
  common: [
    'flexed-biceps',
    'kitchen-knife',
    'coat',
    'bullseye',
    'running-shoe',
    'bone',
    'cooking',
    'adhesive-bandage',
  ],
  advanced: ['hammer-and-wrench', 'bus', 'four-leaf-clover', 'canned-food', 'bed'],
}

/**
 * Keys are made of the kind and the place in its list: 'kitchen-knife' becomes `common1` and 'bus'
 * becomes `advanced1`. Inserting or moving a name therefore gives other pictures to the keys after
 * it.
 */
const technologies = Object.entries(symbols).flatMap(([kind, names]) =>
  names.map((name, i): [string, Sprite] => [
    `${kind}${i}`,
    fixed(100, 100, drawSymbol(`fe:${name}`, { x: 50, y: 50, size: 84, line: 3 })),
  ]),
)

/**
 * The keys are the frame names of the atlas that index.ts builds from this record. The learned
 * things are spread in last, so one with the same key as an entry above would replace it.
 */
export const GYM: Record<string, Sprite> = {
  wheel: wheel(),
  rim: rim(),
  socket: socket(),
  lit: lit(),
  count: count(),
  chosen: chosen(),
  'lamps-off': lamps(false),
  'lamps-on': lamps(true),
  ledge: ledge(),
  idea: idea(),
  ...Object.fromEntries(technologies),
}
