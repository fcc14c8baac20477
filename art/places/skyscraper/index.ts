/*
 * Draws the tower as stacked floors with a bathtub for a lift, along with its evening sky, its
 * lift buttons and the arenas behind its rooms. `room` turns a `RoomStyle` into a sprite, and
 * `hall` from `./fight` turns a second set of styles into arenas, with `STYLES` giving both the
 * same colours. The lift's parts are plain strings, used once as separate frames and once joined
 * in the moving piece `lift`. The sprites are built on import, so the constants they use must be
 * declared above them.
 */
import type { Sprite } from '../../draw/atlas'
import { bolt, glint, hazard, line } from '../../draw/details'
import { dark, detail, figure, INK, lite, mix, newId, oval, rrect, type Shapes, shape } from '../../draw/draw'
import type { Arena, MovingPiece, Place } from '../../draw/place'
import { HEADS } from '../../figures/heads'
import { drawSymbol } from '../../icons/icon'
import { SCREEN } from '../../scenes/scene'
import { cloud, gradient, haze, prop, stars } from '../../scenes/scenery'
import { fixed, halo } from '../../ui/plates'
import { hall } from './fight'
import { chequers, type RoomStyle, wallpaper } from './room'

/** The skyscraper, cut open like a doll's house, and the bathtub that serves as its lift. */

/** A floor: the room, and below it the slab with the plates of those who live there. */
const FLOOR = { width: 588, height: 372, room: 288 }
/**
 * Of a floor's 372 units the room takes 288, and the slab below it gets the remaining 84.
 */
const { width: W, height: H, room: ROOM } = FLOOR
/** Edges of the back wall; floor, ceiling and side run from it to the picture's edge. */
const BACK = { left: 26, right: W - 26, top: 20, bottom: 206 }

/**
 * The lamp as it looks when off. The `light` frame lies over it, and its bright ellipse of 16 by 7
 * covers this dull one of 15 by 6, so both must keep their centre at y 52.
 */
const lampAt = (x: number) =>
  line(`M${x},0V30`, INK, 5) +
  figure(
    shape(`M${x - 24},50Q${x - 20},26,${x},26Q${x + 20},26,${x + 24},50Z`, '#f25a48', { shade: 5 }),
    3.4,
  ) +
  `<ellipse cx="${x}" cy="52" rx="15" ry="6" fill="#8a6a9a"/>`

/**
 * Shared by the lamps in each room and by the `light` frame, so that the glow falls where the
 * lamps hang. The two are mirrored about the middle: 150 and 438.
 */
const LAMPS = [150, W - 150]
/**
 * A cone that fades from opacity .62 at the lamp to nothing near the floor. For x 150 it is 40
 * units wide at y 52, from 130 to 170, and 236 wide at y 274, from 32 to 268.
 */
const lightFrom = (x: number) => {
  // Both cones end up in one sprite, so each needs its own gradient id.
  const id = newId()
  return `<linearGradient id="${id}" x2="0" y2="1"><stop stop-color="#fff8c8" stop-opacity=".62"/><stop offset="1" stop-color="#fff8c8" stop-opacity="0"/></linearGradient><path d="M${x - 20},52H${x + 20}L${x + 118},${ROOM - 14}H${x - 118}Z" fill="url(#${id})"/>`
}

/** The slab between two floors, with room for the name plates. */
function slab(): string {
  const id = newId()
  // One repeat holds two courses, 56 wide and 32 high. The upright joints at 14 and 42 are half a
  // repeat apart, which staggers the bricks.
  const bricks = `<pattern id="${id}" width="56" height="32" patternUnits="userSpaceOnUse"><path d="M0,1H56M0,17H56M14,1V17M42,17V33" stroke="#7a3f7c" stroke-width="2.6" opacity=".38"/></pattern>`
  // The ledge starts four units above `ROOM` and so overlaps the room, which is why `room` adds
  // the slab after the furniture. It also runs eight units past either side, which puts its ends
  // outside the picture. The ink strip at the foot closes the floor off from the one below.
  return (
    bricks +
    `<rect y="${ROOM}" width="${W}" height="${H - ROOM}" fill="#c9698f"/><rect y="${ROOM}" width="${W}" height="${H - ROOM}" fill="url(#${id})"/>` +
    `<rect y="${ROOM + 12}" width="${W}" height="9" fill="#4a2277" opacity=".3"/>` +
    `<rect x="-8" y="${ROOM - 4}" width="${W + 16}" height="18" fill="${INK}"/><rect x="-8" y="${ROOM}" width="${W + 16}" height="10" fill="#ffe9bf"/><rect x="-8" y="${ROOM}" width="${W + 16}" height="4" fill="#fffbe8"/>` +
    hazard(0, ROOM, 54, 10, '#ffce3a', INK, 9) +
    `<rect x="-8" y="${H - 5}" width="${W + 16}" height="5" fill="${INK}"/>`
  )
}

/**
 * Each floor is drawn in the same frame of `W` by `H`, with its slab included, so floors can be
 * stacked at steps of 372. Unlike in `hall`, the lamps are drawn unlit here, and their light is a
 * frame of its own.
 */
function room(style: RoomStyle): Sprite {
  const { wall, ground, tile, things, hung = '' } = style
  const side = dark(wall, 0.2)
  // The lower line is centred on y 206, and the floor, painted next, covers its lower half.
  const skirting = `<rect x="${BACK.left}" y="${BACK.bottom - 16}" width="${BACK.right - BACK.left}" height="16" fill="${lite(wall, 0.62)}"/><path d="M${BACK.left},${BACK.bottom - 16}H${BACK.right}M${BACK.left},${BACK.bottom}H${BACK.right}" stroke="${dark(wall, 0.5)}" stroke-width="2.5"/>`
  // The order matters. The tiles spread by 56 on each side, from x 26 at the back to -30 at the
  // front, while the side walls move out by just 26. The walls therefore have to come after the
  // tiles to cut them off along the slanting edge. The outer walls come last, because they run the
  // full height and must cover the ends of the slab.
  return fixed(
    W,
    H,
    `<rect width="${W}" height="${ROOM}" fill="${wall}"/>` +
      wallpaper(style, BACK, 34) +
      skirting +
      `<rect y="${BACK.bottom}" width="${W}" height="${ROOM - BACK.bottom}" fill="${ground}"/>` +
      `<path d="${chequers(BACK, 56, 14, [BACK.bottom, 222, 242, 266, ROOM])}" fill="${tile}"/>` +
      `<path d="M0,0H${W}L${BACK.right},${BACK.top}H${BACK.left}Z" fill="${dark(wall, 0.42)}"/>` +
      `<path d="M${W},0V${ROOM}L${BACK.right},${BACK.bottom}V${BACK.top}Z" fill="${side}"/><path d="M${BACK.right},${BACK.top}V${BACK.bottom}L${W},${ROOM}" fill="none" stroke="${dark(wall, 0.5)}" stroke-width="2.5"/>` +
      `<path d="M0,0L${BACK.left},${BACK.top}V${BACK.bottom}L0,${ROOM}Z" fill="${side}"/><path d="M${BACK.left},${BACK.top}V${BACK.bottom}L0,${ROOM}" fill="none" stroke="${dark(wall, 0.5)}" stroke-width="2.5"/>` +
      hung +
      things.map(thing => prop(...thing)).join('') +
      LAMPS.map(lampAt).join('') +
      slab() +
      `<rect x="${W - 13}" width="13" height="${H}" fill="${INK}"/><rect x="${W - 9}" width="9" height="${H}" fill="#e88aa6"/>` +
      `<rect width="5" height="${H}" fill="${INK}"/>`,
  )
}

/**
 * The place is the middle of the symbol, whereas the `things` of a style are placed by their foot.
 * Turn comes before colour, so a coloured symbol that hangs straight has to pass 0 for the turn,
 * as the vending machine does.
 */
const onWall = (name: string, x: number, y: number, size: number, turn = 0, color?: string) =>
  drawSymbol(name, { x, y, size, turn, color, line: 3 })

/** Colours of the rooms: a kitchen, an office, a disco, a bathroom. */
const STYLES = {
  room1: { wall: '#ffd27a', ground: '#fff3d8', tile: '#f08a6a', pattern: 'stripes' },
  room2: { wall: '#7fc4d8', ground: '#b8d8e8', tile: '#8ab4d4', pattern: 'dots' },
  room3: { wall: '#c88ae0', ground: '#f0c8f8', tile: '#9a6ae0', pattern: 'dots' },
  room4: { wall: '#8fe0c4', ground: '#e4fff4', tile: '#5fbfb4', pattern: 'tiles' },
} as const

/** Who works, eats, dances and washes here takes turns from floor to floor. */
const ROOMS: Record<string, Sprite> = {
  room1: room({
    ...STYLES.room1,
    hung:
      onWall('fe:framed-picture', 234, 84, 66, -5) +
      onWall('fe:mantelpiece-clock', 354, 90, 50) +
      onWall('gi:vending-machine', 530, 138, 124, 0, '#3fa6f5'),
    things: [
      ['gi:fridge', 62, 210, 130, { color: '#8fdcd0' }],
      ['potted-plant', 440, 208, 74],
    ],
  }),
  room2: room({
    ...STYLES.room2,
    hung: onWall('fe:chart-increasing', 236, 88, 70, 4) + onWall('fe:framed-picture', 440, 80, 56, 3),
    things: [
      ['file-cabinet', 80, 208, 104],
      ['desktop-computer', 330, 206, 88],
      ['printer', 520, 206, 80],
    ],
  }),
  room3: room({
    ...STYLES.room3,
    hung: onWall('fe:mirror-ball', 294, 66, 84) + onWall('fe:optical-disk', 196, 110, 46, 12),
    things: [
      ['drum', 90, 208, 92],
      ['speaker-high-volume', 420, 206, 80],
      ['guitar', 524, 208, 104],
    ],
  }),
  room4: room({
    ...STYLES.room4,
    hung: onWall('fe:shower', 220, 92, 78) + onWall('fe:mirror', 400, 92, 70),
    things: [
      ['toilet', 90, 208, 92],
      ['roll-of-paper', 156, 208, 40],
      ['gi:bathtub', 510, 212, 116, { color: '#f6a0c0' }],
    ],
  }),
}

/**
 * Drawn around the origin and then moved and scaled, so `size` thickens the brows too: 6 becomes
 * 6.9 at 1.15. The pupils sit two units right of and below the middle of each eye, which gives the
 * pair its sidelong look, and the brows fall towards the nose.
 */
const eyes = (x: number, y: number, size: number, color: string) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${halo(0, 0, 34, color, 0.35)}<ellipse cx="-11" rx="9" ry="10" fill="${color}"/><ellipse cx="12" rx="9" ry="10" fill="${color}"/><circle cx="-9" cy="2" r="4" fill="${INK}"/><circle cx="14" cy="2" r="4" fill="${INK}"/><path d="M-22,-12L-2,-5M24,-12L4,-5" stroke="${INK}" stroke-width="6"/></g>`

/** What hangs at the lift: twisted rope, tub, weight. */
const TUB = '#8fe0ec'
/**
 * One slanting strand for every 12 units, so 1200 gives 100 of them. `length` should be a multiple
 * of 12: at 1210 there would still be 100 strands, and the last ten units would stay bare.
 */
const rope = (length: number) =>
  fixed(
    16,
    length,
    `<rect x="1" width="14" height="${length}" fill="${INK}"/><rect x="4" width="8" height="${length}" fill="#e8b878"/>` +
      Array.from({ length: length / 12 }, (_, i) =>
        line(`M4.5,${i * 12 + 9}L11.5,${i * 12 + 3}`, '#a86f4a', 2.6),
      ).join(''),
  )

/**
 * The shade grows with the bubble, so that small and large ones look equally round: radius 13 gets
 * 3.9, radius 8 gets 2.4.
 */
const foam = (places: [number, number, number][]): Shapes =>
  places.map(([x, y, r]) => shape(oval(x, y, r), '#ffffff', { shade: r * 0.3, light: 0, line: 0 }))

/**
 * Painted from the feet upwards: the body covers the tops of the feet, the rim covers the body's
 * upper edge at y 20, and the foam lies over the rim. The feet reach y 94, which the 98 units of
 * the `tub` frame just hold along with the outline.
 */
const tubFront = figure(
  [
    shape('M26,74l-8,20h16l6,-14ZM122,74l8,20h-16l-6,-14Z', '#ffce3a', { shade: 3 }),
    shape('M10,20H138C138,58,126,84,104,84H44C22,84,10,58,10,20Z', TUB, {
      shade: 11,
      light: 0,
      in: glint(34, 44, 6, 15, 14, 0.7) + hazard(0, 58, 148, 13, '#ffce3a', INK, 10),
    }),
    shape(rrect(2, 10, 144, 16, 8), lite(TUB, 0.5), { shade: 4 }),
    foam([
      [28, 9, 11],
      [44, 5, 13],
      [60, 10, 9],
      [108, 8, 11],
      [122, 11, 8],
    ]),
  ],
  4,
)

/**
 * Kept apart from the front so that a rider can be drawn between the two.
 */
const tubBack = figure([shape(oval(74, 164, 66, 16), dark(TUB, 0.35), { shade: 0 }), detail('')], 4)

/**
 * Each rope is stroked twice, 12 wide in ink and then 5 wide in colour, which leaves an outline of
 * 3.5 on either side. The round hook comes last and hides the point where they meet. Their lower
 * ends, x 10 and 138, match the upper corners of the tub's body.
 */
const ropes =
  line('M74,20L10,166M74,20L138,166', INK, 12) +
  line('M74,20L10,166M74,20L138,166', '#e8b878', 5) +
  figure([shape(oval(74, 20, 17), '#8fa2c8', { shade: 5 }), detail(bolt(74, 20, 6))], 4)

/**
 * `light` and `eyes` are as large as a room without its slab, while `night` covers the slab as
 * well. They share the room's coordinates, so they fit when laid at the same corner.
 */
const LIFT: Record<string, Sprite> = {
  rope: rope(1200),
  /** Behind whoever rides: the ropes to the hook and the far edge. */
  'tub-back': fixed(148, 184, tubBack + ropes),
  tub: fixed(148, 98, tubFront),
  duck: fixed(44, 44, drawSymbol('fe:duck', { x: 22, y: 22, size: 36, line: 3.4 })),
  moon: fixed(
    200,
    200,
    `${halo(100, 100, 100, '#fffbe0', 0.7)}<circle cx="100" cy="100" r="42" fill="#fffbe6"/><circle cx="114" cy="90" r="8" fill="#efe6c8"/><circle cx="86" cy="114" r="6" fill="#efe6c8"/><circle cx="92" cy="82" r="4" fill="#efe6c8"/>`,
  ),
  cloud: fixed(180, 80, cloud(90, 46, 1, 1, '#d8bdf4')),
  /** Sticks out of the wall and holds the rope. */
  arm: fixed(
    132,
    84,
    figure(
      [
        shape('M140,80L96,38L110,34L140,62Z', '#5a6a92', { shade: 4 }),
        shape(rrect(14, 18, 126, 22, 6), '#8fa2c8', {
          shade: 5,
          in: hazard(14, 18, 60, 22, '#ffce3a', INK, 11),
        }),
        shape(oval(66, 34, 23), '#ffce3a', {
          shade: 7,
          light: 4,
          in: `<circle cx="66" cy="34" r="11" fill="#c9761e" opacity=".5"/>`,
        }),
        detail(bolt(66, 34, 7)),
      ],
      4,
    ),
  ),
  /** Of both lamps, for the floor where they burn. */
  light: fixed(
    W,
    ROOM,
    LAMPS.map(
      x =>
        `${lightFrom(x)}${halo(x, 54, 46, '#fffbe0', 0.8)}<ellipse cx="${x}" cy="52" rx="16" ry="7" fill="#fffef0"/>`,
    ).join(''),
  ),
  /** The house stands on it. */
  pavement: fixed(
    760,
    130,
    `<rect y="6" width="760" height="124" fill="#8f7fc0"/><rect y="6" width="760" height="30" fill="#cdbfe8"/><path d="M0,6H760M0,37H760" stroke="${INK}" stroke-width="5"/><path d="M90,8V36M250,8V36M410,8V36M570,8V36M730,8V36" stroke="#9a8ac8" stroke-width="4"/><path d="M30,84h110M230,84h110M430,84h110M630,84h110" stroke="#ffe9a8" stroke-width="9" stroke-linecap="round"/>`,
  ),
  /** Lies over a floor where nobody is at home to us. */
  night: fixed(W, H, `<rect width="${W}" height="${H}" fill="#2c1c6c" opacity=".6"/>`),
  eyes: fixed(
    W,
    ROOM,
    eyes(104, 176, 1, '#fff27a') +
      eyes(236, 196, 0.82, '#a8ff8a') +
      eyes(372, 170, 1.15, '#ffb05a') +
      eyes(496, 194, 0.8, '#9ae8ff'),
  ),
}

/**
 * Lit or not, the frame is 64 by 64 with the button in the same spot, so one can replace the other
 * without a jump. The lit one gains a halo behind it and loses shade on its face, 2 instead of 5.
 */
const button = (rim: string, face: string, lit: boolean) =>
  fixed(
    64,
    64,
    (lit ? halo(32, 32, 32, '#fff27a', 0.9, 0.5) : '') +
      figure(
        [
          shape(oval(32, 32, 25), rim, { shade: 5 }),
          shape(oval(32, 31, 18.5), face, { shade: lit ? 2 : 5, light: 2 }),
        ],
        3.6,
      ),
  )

/** The lift's buttons: one for each floor of ten, and the one where it stops now. */
const LIFT_BUTTONS = {
  g_xingxiangmu_wjt002: button('#8fa2c8', '#e4ebf8', false),
  g_xingxiangmu_wjt003: button('#ffce3a', '#fff6b8', true),
}

/** The evening above the clouds. */
function skyscraperSky(): string {
  // A fixed scatter from remainders: star 3 gets x 831 - 720 = 111, y 519 and size 14. The sizes
  // go round through 5, 8, 11 and 14.
  const places = Array.from({ length: 30 }, (_, i): [number, number, number] => [
    (i * 277) % 720,
    (i * 173) % 640,
    5 + (i % 4) * 3,
  ])
  // A far tower, centred on x with its left eave at y. The five steps of the roof must add up to
  // the full width, .2 + .16 + .2 + .12 + .32 = 1, or the right wall would stand in the wrong
  // place. The 16 windows fill two columns and eight rows: `i % 2` picks the column, `i >> 1` the
  // row. Those whose number divides by five, 0, 5, 10 and 15, are lit.
  const far = (x: number, y: number, w: number, color: string, lean = 0) =>
    `<g transform="translate(${x} ${y}) rotate(${lean})"><path d="M${-w / 2},600V0l${w * 0.2},-18 ${w * 0.16},10 ${w * 0.2},-40 ${w * 0.12},44 ${w * 0.32},8V600Z" fill="${color}"/>${Array.from({ length: 16 }, (_, i) => `<rect x="${-w / 2 + 10 + (i % 2) * (w / 2 - 4)}" y="${26 + (i >> 1) * 34}" width="${w / 2 - 18}" height="14" rx="3" fill="${(i * 7) % 5 ? mix(color, '#ffffff', 0.16) : '#ffe08a'}"/>`).join('')}</g>`
  // The clouds come last, so that they drift across the lower part of both towers.
  return (
    gradient(0, SCREEN.height, '#3b3a92', '#6a52c4', '#b77ada', '#ff9fb0', '#ffd0a8') +
    stars(places) +
    haze(far(36, 640, 96, '#8a68c8', -2) + far(118, 760, 70, '#9a74d0', 2), '#d89ad8', 0.3) +
    [
      cloud(10, 1110, 2, 1, '#f4d0e4'),
      cloud(420, 1100, 2.6, 1, '#f4d0e4'),
      cloud(660, 1060, 2.2, 1, '#f4d0e4'),
    ].join('')
  )
}

/** The lift stops wherever there is something to see. */
const lift: MovingPiece = {
  svg:
    `<path d="M360,232V300" stroke="${INK}" stroke-width="13"/><path d="M360,232V300" stroke="#e8b878" stroke-width="6"/>` +
    `<g transform="translate(286 276)">${tubBack}${ropes}<g transform="translate(72 100) scale(.72)">${HEADS.rex}</g><g transform="translate(0 94)">${tubFront}</g>${drawSymbol('fe:duck', { x: 32, y: 96, size: 34, line: 3.4 })}</g>`,
  area: [272, 244, 176, 228],
  moves: 'sways',
}

/**
 * Just the colours and the pattern carry over to the arenas. Places and sizes are given again,
 * because the back wall there is larger and ends at y 606 instead of 206: the fridge goes from 62,
 * 210 at size 130 to 116, 626 at size 210. `as const` on `STYLES` keeps each pattern a literal,
 * which `RoomStyle` demands.
 */
const { room1, room2, room3, room4 } = STYLES

/** Who fights on a floor stands in its room. */
const HALLS: Record<string, RoomStyle> = {
  room1: {
    ...room1,
    hung:
      onWall('gi:vending-machine', 566, 476, 250, 0, '#3fa6f5') +
      onWall('fe:mantelpiece-clock', 174, 392, 76),
    things: [
      ['gi:fridge', 116, 626, 210, { color: '#8fdcd0' }],
      ['potted-plant', 232, 624, 104],
    ],
  },
  room2: {
    ...room2,
    hung: onWall('fe:chart-increasing', 162, 380, 112, 4) + onWall('fe:framed-picture', 556, 372, 92, 3),
    things: [
      ['file-cabinet', 128, 626, 160],
      ['desktop-computer', 360, 622, 130],
      ['printer', 574, 624, 132],
    ],
  },
  room3: {
    ...room3,
    hung: onWall('fe:optical-disk', 160, 376, 84, 12) + onWall('fe:optical-disk', 560, 366, 64, -8),
    things: [
      ['drum', 134, 628, 136],
      ['speaker-high-volume', 352, 622, 112],
      ['guitar', 582, 626, 170],
    ],
  },
  room4: {
    ...room4,
    hung: onWall('fe:mirror', 160, 384, 110) + onWall('fe:shower', 570, 392, 120),
    things: [
      ['toilet', 130, 626, 150],
      ['roll-of-paper', 232, 624, 58],
      ['gi:bathtub', 566, 634, 190, { color: '#f6a0c0' }],
    ],
  },
}

/**
 * `hall` runs when `svg` is called, not on import, and takes fresh ids each time. The `lift` piece
 * is one object shared by all the arenas, so changing it for one would change it for the others.
 * Within the callback `room` is the style, not the function above.
 */
const arenas = Object.fromEntries(
  Object.entries(HALLS).map(([name, room]): [string, Arena] => [
    name,
    { svg: () => hall(room), pieces: { lift } },
  ]),
)

/**
 * The three groups of frames are merged into one atlas, where a name used twice would silently
 * keep the last one. The names in `ROOMS` also serve as arena names, but the arenas are kept in a
 * separate record, so they don't clash.
 */
export const place: Place = {
  stills: { 'ui/Tower/texture/evening': { svg: skyscraperSky, height: SCREEN.height } },
  arenas,
  atlases: { 'atlas-Tower': { frames: { ...LIFT_BUTTONS, ...LIFT, ...ROOMS } } },
}
