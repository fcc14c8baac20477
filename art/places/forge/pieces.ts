/*
 * Draws the parts of a furnace with a face, and the smaller pieces around it, as frames of one
 * atlas. The body, the fire and the two faces use the same canvas of 560 by 620 and the same
 * coordinates, so they fit when stacked without any offset. The mouth outline ties them together:
 * it is the opening in the body, the clip of the flames and the shape of the closed lid. The
 * remaining pieces have canvases of their own and are drawn in their own coordinates.
 */
import type { Sprite } from '../../draw/atlas'
import { bolt, line } from '../../draw/details'
import {
  dark,
  detail,
  figure,
  INK,
  lite,
  moved,
  newId,
  oval,
  pole,
  rrect,
  type Shapes,
  shape,
} from '../../draw/draw'
import { UI } from '../../draw/palette'
import { drawSymbol } from '../../icons/icon'
import { blend, box, fixed } from '../../ui/plates'
import { dome, plinth } from '../museum/pieces'

const BRASS = '#f5b83d'
const ENAMEL = '#35b8b0'
const COPPER = '#e08a52'

const symbol = (name: string, x: number, y: number, size: number, turn = 0) =>
  drawSymbol(name, { x, y, size, turn, line: 3.2 })

/**
 * Mirrored around x 280, from y 388 down to 524. Teeth, moustache and flames have their own
 * numbers, so they must be moved by hand when this outline changes.
 */
const MOUTH =
  'M128,388H432C444,388,450,396,448,408C438,484,380,524,280,524C180,524,122,484,112,408C110,396,116,388,128,388Z'

/**
 * The list runs from the back to the front. Feet and ears come before the belly, which covers the
 * places where they join it; the mouth follows after the brass collar and the copper cap.
 */
function furnace(): string {
  const foot = (x: number) =>
    shape(`M${x - 34},560H${x + 34}L${x + 42},604C${x + 44},616,${x - 44},616,${x - 42},604Z`, BRASS, {
      shade: 9,
      in: line(`M${x - 14},590V612M${x + 14},590V612`, dark(BRASS, 0.45), 4),
    })
  const ear = (x: number) => [
    shape(`${oval(x, 292, 30, 52)}${oval(x, 292, 12, 30)}`, BRASS, { shade: 8, light: 4 }),
  ]
  // The outline is symmetrical around x 280: 86 on the left answers 474 on the right, and 38
  // answers 522. It spans y 76 to 582, so the feet, which go down to 616, carry it visibly.
  const belly =
    'M280,76C376,76,436,112,474,196C520,290,544,366,522,446C500,536,420,582,280,582C140,582,60,536,38,446C16,366,40,290,86,196C124,112,184,76,280,76Z'
  const cheek = (x: number) => `<ellipse cx="${x}" cy="352" rx="40" ry="27" fill="#ff8fa0"/>`
  // The bolts sit on curved seams, so their height depends on the distance from the middle. On the
  // upper seam the outer ones at x 118 land near y 172.7 and the inner ones at 168 near 176.8. On
  // the lower seam x 86 gives about 513 and x 134 about 524.
  return (
    figure(
      [
        foot(158),
        foot(402),
        ear(42),
        ear(518),
        shape(belly, ENAMEL, {
          shade: 24,
          light: 9,
          in:
            `<path d="M104,210C126,150,160,118,214,102C170,136,146,178,136,232C130,262,92,250,104,210Z" fill="#fff" opacity=".5"/>` +
            line('M96,176C170,212,390,212,464,176', dark(ENAMEL, 0.42), 5) +
            line('M96,182C170,218,390,218,464,182', lite(ENAMEL, 0.5), 3, 0.7) +
            line('M30,470C90,560,470,560,530,470', dark(ENAMEL, 0.42), 5) +
            line('M30,476C90,566,470,566,530,476', lite(ENAMEL, 0.5), 3, 0.7) +
            [118, 168, 392, 442]
              .map(x => bolt(x, 172 + (1 - Math.abs(x - 280) / 170) * 14, 6, BRASS))
              .join('') +
            cheek(82) +
            cheek(478),
          over: [86, 134, 426, 474].map(x => bolt(x, 556 - Math.abs(x - 280) * 0.22, 6, BRASS)).join(''),
        }),
        shape(rrect(176, 52, 208, 46, 18), BRASS, {
          shade: 9,
          light: 5,
          over: [200, 240, 280, 320, 360].map(x => bolt(x, 74, 5)).join(''),
        }),
        shape(rrect(206, 18, 148, 42, 12), COPPER, { shade: 9, light: 4 }),
        pole(MOUTH, BRASS, 20),
        shape(MOUTH, '#5a1f3a', { shade: 0, light: 0 }),
        shape(oval(280, 142, 31), BRASS, { shade: 5, light: 4 }),
      ],
      5.5,
    ) +
    // pressure, as always in the red
    `<circle cx="280" cy="142" r="22" fill="#fffdf2" stroke="${INK}" stroke-width="3"/><path d="M266,150A17,17 0 0 1 273,127" fill="none" stroke="${UI.green}" stroke-width="6"/><path d="M287,127A17,17 0 0 1 294,150" fill="none" stroke="${UI.red}" stroke-width="6"/>${line('M280,144L292,133', INK, 4.5)}<circle cx="280" cy="144" r="4" fill="${INK}"/>`
  )
}

/** What burns in the mouth. */
function fire(): string {
  // The clip keeps the flames inside the mouth. Its id must differ from others in the same
  // document, because references are looked up by id.
  const clip = newId()
  // The definition of the blend has to be written into the same drawing as the fill that refers to
  // it, so both parts are used below.
  const heat = blend('#c62f3a', '#ff7a2e', '#ffd24a')
  // The foot of a flame lies at y 540, below the mouth, so its flat edge is clipped away. The tip
  // is at 530 - h: the orange flames of 96 and 124 end at y 434 and 406, still under the upper
  // edge of the mouth at 388.
  const tongue = (x: number, h: number, w: number, color: string) =>
    `<path d="M${x - w},540C${x - w * 1.5},${530 - h * 0.45},${x - w * 0.1},${530 - h * 0.55},${x - w * 0.3},${530 - h}C${x + w * 0.7},${530 - h * 0.8},${x + w * 0.5},${530 - h * 0.5},${x + w * 0.75},${530 - h * 0.42}C${x + w * 1.5},${530 - h * 0.3},${x + w * 1.2},540,${x + w},540Z" fill="${color}"/>`
  // Three layers from the back to the front, each shorter, narrower and paler than the one before.
  // The orange ones are 40 wide to either side, the yellow 29 and the cream 17, and each layer
  // alternates between two heights so that the tips do not form a line.
  return (
    `${heat.def}<clipPath id="${clip}"><path d="${MOUTH}"/></clipPath><g clip-path="url(#${clip})">` +
    `<rect x="100" y="380" width="360" height="150" fill="${heat.fill}"/>` +
    [146, 212, 282, 352, 418].map((x, i) => tongue(x, 96 + (i % 2) * 28, 40, '#ffa62e')).join('') +
    [180, 250, 318, 386].map((x, i) => tongue(x, 66 + (i % 2) * 20, 29, '#ffe45a')).join('') +
    [214, 284, 352].map((x, i) => tongue(x, 34 + (i % 2) * 10, 17, '#fffbd0')).join('') +
    '</g>'
  )
}

const MOUSTACHE =
  'M280,330C250,292,186,292,152,332C136,351,108,350,98,328C88,382,150,404,206,388C242,378,262,362,280,354C298,362,318,378,354,388C410,404,472,382,462,328C452,350,424,351,408,332C374,292,310,292,280,330Z'

/**
 * Made once and used in both faces, already in the coordinates of the furnace. It therefore stays
 * in place when the frame changes from one face to the other.
 */
const moustache = shape(MOUSTACHE, '#5a3a6a', {
  shade: 10,
  light: 5,
  in: line('M262,346C230,362,190,372,150,358M298,346C330,362,370,372,410,358', dark('#5a3a6a', 0.4), 4, 0.7),
})

/**
 * Drawn around its own knot at 0,0 and moved to 280,548 as a whole. The second wing mirrors the
 * first, and the knot comes last to cover the point where they meet.
 */
const bow = moved(
  'translate(280 548)',
  shape('M0,0C-24,-30,-60,-36,-72,-26C-80,-10,-80,14,-72,28C-56,36,-24,28,0,4Z', UI.blue, {
    shade: 8,
    light: 4,
  }),
  shape('M0,0C24,-30,60,-36,72,-26C80,-10,80,14,72,28C56,36,24,28,0,4Z', UI.blue, { shade: 8, light: 4 }),
  shape(rrect(-17, -17, 34, 36, 11), lite(UI.blue, 0.25), { shade: 6 }),
)

/**
 * Both states share the brass rings, so only the inside of the eyes changes between the two
 * frames.
 */
function face(awake: boolean): string {
  // The left eye passes way 1 and the right eye -1. Awake, the pupils are both shifted 9 to the
  // right, so the gaze is shared and not mirrored, while the lids differ: the left edge runs from
  // 214 to 208, the right one lower from 224 to 226. Otherwise way flips the squeezed line, and
  // both points turn towards the middle.
  const eye = (x: number, way: number): Shapes => [
    shape(oval(x, 244, 64, 64), BRASS, { shade: 9, light: 5 }),
    shape(oval(x, 244, 49, 49), awake ? '#fffdf2' : '#ffe2a0', {
      shade: 0,
      light: 0,
      in: awake
        ? `<circle cx="${x + 9}" cy="258" r="26" fill="${INK}"/><circle cx="${x + 9}" cy="262" r="17" fill="#8a4a2a"/><circle cx="${x + 17}" cy="247" r="9" fill="#fff"/><circle cx="${x - 1}" cy="269" r="4.5" fill="#fff"/>` +
          `<path d="M${x - 60},180H${x + 60}V${way > 0 ? 208 : 226}L${x - 60},${way > 0 ? 214 : 224}Z" fill="${lite(ENAMEL, 0.12)}"/><path d="M${x - 60},${way > 0 ? 214 : 224}L${x + 60},${way > 0 ? 208 : 226}" stroke="${INK}" stroke-width="6"/>`
        : line(`M${x - way * 24},222L${x + way * 18},246L${x - way * 24},268`, INK, 11),
    }),
  ]
  return figure([eye(196, 1), eye(364, -1)], 4.5)
}

/**
 * Five teeth of 48 at steps of 52 leave gaps of 4 and run from x 152 to 408. They start at y 380,
 * a little above the mouth, and must be painted before the moustache, which hangs over them.
 * Lengths alternate between 52 and 44.
 */
const teeth = [176, 228, 280, 332, 384].map((x, i) =>
  shape(rrect(x - 24, 380, 48, i % 2 ? 44 : 52, 10), '#fff1cf', { shade: 7, light: 0 }),
)

/** Shut while it chews. */
const chewing = figure(
  [
    shape(MOUTH, dark(ENAMEL, 0.08), { shade: 14, light: 6 }),
    detail(line('M176,456q26,-24,52,0t52,0t52,0t52,0', INK, 11)),
    moustache,
    bow,
  ],
  4.5,
)

/**
 * The boxes start at -10 and are 20 longer than h, so both ends lie outside the frame and no ink
 * line closes the pipe at the top or bottom. Only the long sides show an edge of 5.
 */
function pipe(h: number): string {
  const wall = blend(lite(COPPER, 0.3), COPPER)
  return (
    wall.def +
    box(0, -10, 110, h + 20, 0, INK) +
    box(5, -10, 100, h + 20, 0, wall.fill) +
    `<rect x="16" y="-10" width="15" height="${h + 20}" fill="#fff" opacity=".5"/><rect x="82" y="-10" width="23" height="${h + 20}" fill="${dark(COPPER, 0.35)}" opacity=".6"/>`
  )
}

/** What the furnace is fed with. */
function heap(): string {
  // Each entry is x, y and radius, the height being 0.86 of the width. The five lumps at the
  // bottom come first, then three, then the one on top, so upper lumps overlap lower ones. The
  // lowest edge is at 132 + 38 * 0.86 = 164.7, which leaves room for the outline in the height of
  // 178.
  const lumps = [
    [40, 132, 38],
    [96, 128, 42],
    [156, 130, 40],
    [214, 130, 42],
    [250, 140, 26],
    [70, 92, 38],
    [128, 84, 40],
    [186, 92, 36],
    [114, 54, 32],
  ].map(([x, y, r], i) =>
    shape(oval(x, y, r, r * 0.86), ['#7a6aa8', '#8c7ab8', '#6c5c98'][i % 3], { shade: 9, light: 5 }),
  )
  // The thrown away things follow the lumps, so they lie on the heap. Among themselves the order
  // counts as well, since the telephone receiver comes after the teapot and the can and may cover
  // them.
  return (
    figure(lumps, 4.5) +
    symbol('fe:running-shoe', 52, 112, 76, -18) +
    symbol('fe:teapot', 182, 78, 74, 12) +
    symbol('fe:canned-food', 118, 42, 62, 14) +
    symbol('fe:telephone-receiver', 124, 124, 62) +
    symbol('fe:light-bulb', 226, 128, 54, 24)
  )
}

/** The parts of the furnace share one size and lie on top of each other. */
export const FORGE: Record<string, Sprite> = {
  furnace: fixed(560, 620, furnace()),
  fire: fixed(560, 620, fire()),
  awake: fixed(560, 620, figure([teeth, moustache, bow], 4.5) + face(true)),
  chewing: fixed(560, 620, chewing + face(false)),
  pipe: fixed(110, 160, pipe(160)),
  /** Something on its way upstairs. */
  gulp: fixed(
    170,
    150,
    figure(
      shape(
        'M30,-10C30,20,6,40,6,75C6,110,30,130,30,160H140C140,130,164,110,164,75C164,40,140,20,140,-10Z',
        COPPER,
        {
          shade: 0,
          light: 0,
          in: `<path d="M42,0C40,30,24,44,24,76C24,106,40,122,42,150H58C52,122,42,104,42,76C42,46,54,30,58,0Z" fill="#fff" opacity=".55"/><path d="M120,-10C124,30,142,44,142,76C142,106,124,126,120,160H180V-10Z" fill="${dark(COPPER, 0.35)}" opacity=".6"/>`,
        },
      ),
      5,
    ),
  ),
  plinth: fixed(160, 124, plinth()),
  dome: fixed(130, 150, dome(130, 150)),
  heap: fixed(280, 178, heap()),
  steam: fixed(
    150,
    120,
    figure(
      [
        shape(oval(34, 78, 24, 22), '#fff', { shade: 7, light: 0 }),
        shape(oval(74, 58, 34, 32), '#fff', { shade: 9, light: 0 }),
        shape(oval(116, 44, 26, 25), '#fff', { shade: 7, light: 0 }),
        shape(oval(96, 84, 22, 20), '#fff', { shade: 7, light: 0 }),
      ],
      4,
      '#7a5a96',
    ),
  ),
  bucket: fixed(
    96,
    100,
    figure(
      [
        pole('M14,34C14,-4,82,-4,82,34', '#8f7a9a', 6),
        shape('M8,30H88L80,92H16Z', '#d99a5b', {
          shade: 8,
          in: line('M28,30L32,92M48,30V92M68,30L64,92', dark('#d99a5b', 0.4), 3),
          over: line('M8,46H88M14,78H82', BRASS, 7),
        }),
        shape(oval(48, 30, 40, 9), '#8fdcf5', { shade: 3 }),
      ],
      4,
    ),
  ),
}
