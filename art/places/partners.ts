/*
 * Draws a house seen from its open side: rooms that stretch, a roof, loose furniture, and two tall
 * backgrounds for the outside and the hall. The frames are built while the module loads, so the
 * helpers written as constants must stand above the table that calls them. A room is one picture
 * cut into nine parts, and what is drawn in it is placed so that only plain wall and straight
 * lines fall into the parts that stretch. The backgrounds are handed over as functions and share
 * one height.
 */
import type { Sprite } from '../draw/atlas'
import { glint, line } from '../draw/details'
import { dark, figure, INK, lite, newId, oval, pole, rrect, shape } from '../draw/draw'
import { GRADE_COLORS } from '../draw/palette'
import type { Place } from '../draw/place'
import { drawSymbol } from '../icons/icon'
import { cloud, gradient, sun } from '../scenes/scenery'
import { fixed, halo, nine } from '../ui/plates'

const BEAM = '#fff1cf'
const ROOF = '#f2705a'

/** Between two floors and at their foot: where the walls don't stretch. */
const FLOOR = 212

/** Stands before each room; names and buttons lie on it. */
const cupboard = (w: number, top: number, bottom: number, color: string) =>
  `<rect y="${top}" width="${w}" height="${bottom - top}" fill="${color}"/><rect y="${top}" width="${w}" height="9" fill="${lite(color, 0.35)}"/><path d="M0,${top}H${w}M0,${top + 10}H${w}" stroke="${dark(color, 0.5)}" stroke-width="3"/>` +
  [24, 127]
    .map(
      x =>
        `<path d="${rrect(x, top + 22, 95, bottom - top - 34, 9)}" fill="${lite(color, 0.12)}" stroke="${dark(color, 0.45)}" stroke-width="3.5"/><path d="M${x + 9},${top + 27}h77" stroke="#fff" stroke-opacity=".35" stroke-width="3" stroke-linecap="round"/>`,
    )
    .join('')

/** A room of 246 x 320; its wall grows above the skirting board. */
function room(paper: string, stripe: string, floor: string): Sprite {
  const [w, h] = [246, 320]
  const clip = newId()
  // Six stripes 37 apart. The third ends at x 111.5 and the fourth begins at 133.5, so none
  // touches the column from 121 to 125 that stretches when a room gets wider.
  const stripes = Array.from({ length: 6 }, (_, i) => `M${30 + i * 37},0V${h}`).join('')
  // 320 - 212 = 108 is where the floor meets the wall. Measured from the bottom, it keeps its
  // distance to the foot when the wall grows.
  const ground = h - FLOOR
  // Seams lean outwards from the middle to give depth: the first goes 18 to the left, the last 18
  // to the right. The one at 123 stands upright because it lies in the column that stretches. They
  // end at y 148, just behind the cupboard, which starts at 146.
  const boards = [18, 74, 123, 172, 228].map((x, i) => `M${x},${ground}l${(i - 2) * 9},40`).join('')
  // The insets leave a strip 4 wide, from 121 to 125, and one 38 high, from 40 to 78. The first
  // falls into the gap between the two cupboard doors. The second lies between the shadow under
  // the ceiling, which ends at 22, and the skirting line at 91. Moving a door, the shadow or the
  // skirting into these strips would distort it in bigger rooms.
  return nine(
    w,
    h,
    [121, 40, 121, FLOOR + 30],
    `<path d="${rrect(0, 0, w, h, 10)}" fill="${INK}"/><path d="${rrect(4, 4, w - 8, h - 8, 7)}" fill="${BEAM}"/>` +
      `<path d="M4,${h - 12}H${w - 4}V${h - 4}H4Z" fill="#d9b988"/><path d="${rrect(11, 11, w - 22, h - 22, 6)}" fill="${INK}"/>` +
      `<clipPath id="${clip}"><path d="${rrect(14, 14, w - 28, h - 28, 4)}"/></clipPath><g clip-path="url(#${clip})">` +
      `<rect width="${w}" height="${h}" fill="${paper}"/><path d="${stripes}" stroke="${stripe}" stroke-width="15"/>` +
      `<rect width="${w}" height="22" fill="#4a2277" opacity=".2"/>` +
      `<rect y="${ground - 16}" width="${w}" height="18" fill="${BEAM}"/><path d="M0,${ground - 17}H${w}" stroke="${dark(paper, 0.45)}" stroke-width="3"/>` +
      `<rect y="${ground}" width="${w}" height="${FLOOR}" fill="${floor}"/><path d="M0,${ground}H${w}" stroke="${dark(floor, 0.5)}" stroke-width="3"/>` +
      `<path d="${boards}M0,${ground + 17}H${w}" fill="none" stroke="${dark(floor, 0.35)}" stroke-width="2.5" opacity=".55"/>` +
      `${cupboard(w, ground + 38, h - 14, dark(floor, 0.34))}</g>`,
  )
}

/** The attic with the roof around it; chimney and aerial stand in the sky of tall phones. */
function roof(): Sprite {
  // Nine rows of tiles, 28 apart, with odd rows shifted by half a tile. A row is 27 x 28 = 756
  // wide, so it spans the 720 of the picture with or without the shift.
  const rows = Array.from({ length: 9 }, (_, row) => {
    const y = 106 + row * 28
    return Array.from({ length: 27 }, (_, i) => `M${i * 28 + (row % 2) * 14 - 14},${y}q14,20,28,0`).join('')
  }).join('')
  const outer = 'M6,346L112,106Q116,96,128,96H592Q604,96,608,106L714,346Z'
  // Used for the violet wall, the clip path and both outlines at the end, so the opening has to be
  // changed only here.
  const inner = 'M66,344L152,138Q155,130,164,130H556Q565,130,568,138L654,344Z'
  // Boards of the back wall, 25 apart. The last ones, from y 325 on, disappear under the attic
  // floor, which is painted later from 320 down.
  const planks = Array.from({ length: 9 }, (_, i) => `M0,${150 + i * 25}H720`).join('')
  const clip = newId()
  // Chimney, aerial, bird and cat come before the roof, which hides their lower ends: the chimney
  // goes down to 104 while the roof begins at 96. The beam round the opening is drawn after the
  // clipped inside and covers its cut edge. The thin ink line repeats the opening, shrunk about
  // 360,240, so that it runs just within the beam: the corner at x 66 moves to about 72.5.
  return fixed(
    720,
    350,
    figure(
      [
        pole('M566,100V34M540,44H592M548,58H584', '#8fa2c8', 6),
        shape('M150,104V30H206V104Z', '#e58a6a', {
          in: line('M146,52H210M146,74H210M168,32V52M188,52V74M168,74V98', '#a8503c', 3, 0.6),
        }),
        shape(rrect(142, 18, 72, 18, 5), BEAM, { shade: 4 }),
      ],
      4,
    ) +
      drawSymbol('fe:bird', { x: 450, y: 76, size: 46, line: 3.4 }) +
      drawSymbol('fe:black-cat', { x: 684, y: 204, size: 62, turn: 66, line: 3.4 }) +
      figure(
        [
          shape(outer, ROOF, { shade: 0, in: line(rows, dark(ROOF, 0.35), 3.5, 0.75) }),
          shape(inner, '#b79ae8', { shade: 0, light: 0 }),
        ],
        4.5,
      ) +
      `<clipPath id="${clip}"><path d="${inner}"/></clipPath><g clip-path="url(#${clip})"><rect width="720" height="350" fill="#a98be0"/>` +
      `<path d="${planks}" stroke="#7f62bd" stroke-width="3" opacity=".6"/>${halo(228, 216, 150, '#fff3c0', 0.85)}` +
      `<rect y="320" width="720" height="30" fill="#d99a62"/><path d="M0,320H720" stroke="#7a4a3a" stroke-width="3"/>` +
      `<rect y="130" width="720" height="12" fill="#4a2277" opacity=".22"/></g>` +
      `<path d="${inner}" fill="none" stroke="${BEAM}" stroke-width="9" stroke-linejoin="round"/><path d="${inner}" fill="none" stroke="${INK}" stroke-width="3" transform="translate(360 240) scale(.978 .965) translate(-360 -240)"/>`,
  )
}

/** Where the drone sleeps, on its batteries. */
const nest = fixed(
  210,
  96,
  drawSymbol('fe:battery', { x: 64, y: 36, size: 50, turn: -18, line: 3.4 }) +
    drawSymbol('fe:battery', { x: 146, y: 34, size: 50, turn: 16, line: 3.4 }) +
    figure(
      [
        pole('M30,52L14,40M180,52L196,38M60,50L50,42M150,50L164,40', '#b87a40', 5),
        shape('M18,48Q60,56,105,54T192,48Q190,86,140,90H70Q20,86,18,48Z', '#d09450', {
          shade: 9,
          in: line(
            'M22,60Q80,78,186,58M34,74Q100,92,176,72M44,54L78,90M92,56L70,90M132,56L160,88M170,52L128,90',
            '#8a5430',
            3.5,
            0.7,
          ),
        }),
      ],
      4,
    ),
)

/** The front door: somebody would like to come in. */
const door = fixed(
  176,
  330,
  figure(
    [
      shape(rrect(6, 6, 164, 330, 18), BEAM, { shade: 0 }),
      shape(rrect(20, 20, 136, 320, 10), '#2fb0a0', {
        shade: 0,
        in: line('M34,200H142V318H34Z', dark('#2fb0a0', 0.35), 4, 0.7),
      }),
      shape(oval(88, 82, 50), BEAM, { shade: 4 }),
      shape(oval(88, 82, 41), '#8fdcf8', { shade: 0, light: 0 }),
      shape(rrect(44, 151, 88, 25, 8), '#ffc93e', {
        shade: 4,
        in: `<path d="${rrect(52, 157, 72, 12, 5)}" fill="${INK}"/>`,
      }),
      [60, 72, 84, 96].map(x => shape(rrect(x, 160, 10, 21, 5), '#8fd08a', { shade: 3, light: 2 })),
    ],
    4,
  ),
)

/**
 * Only two streaks of light and no background, so whatever lies beneath stays visible.
 */
const glass = fixed(100, 100, `${glint(30, 30, 18, 7, -40, 0.8)}${glint(70, 74, 9, 4, -40, 0.5)}`)

/** The board in front of each room, with the name: its edge tells the grade. */
const sign = (grade: string) =>
  nine(
    70,
    64,
    24,
    `<path d="${rrect(0, 0, 70, 64, 16)}" fill="${INK}"/><path d="${rrect(4, 4, 62, 56, 12)}" fill="${grade}"/>` +
      `<path d="M14,7H56" stroke="#fff" stroke-opacity=".6" stroke-width="2.5" stroke-linecap="round"/><path d="${rrect(9, 9, 52, 46, 8)}" fill="#2a1735"/>`,
  )

/** Pictures hang below it. */
const rail = nine(
  48,
  22,
  10,
  `<path d="${rrect(0, 0, 48, 22, 7)}" fill="${INK}"/><path d="${rrect(3.5, 3.5, 41, 15, 4)}" fill="#d9b988"/><path d="${rrect(3.5, 3.5, 41, 9, 4)}" fill="${BEAM}"/>`,
)

/**
 * The slant grows with the distance from the middle: the seam at 40 leans 53 to the left, the one
 * at 680 as far to the right, and those next to the middle only 7.5. They start at 26, under the
 * skirting, and end at the lower edge at 74. `room` has a local of the same name that hides this
 * one.
 */
const boards = [40, 130, 225, 315, 405, 495, 590, 680].map(x => `M${x},26l${(x - 360) / 6},48`).join('')

/** Where the wall of the hall ends. */
const floor = fixed(
  720,
  74,
  `<rect width="720" height="74" fill="#d99a62"/><path d="${boards}" stroke="${dark('#d99a62', 0.35)}" stroke-width="3" opacity=".55"/>` +
    `<rect width="720" height="26" fill="${BEAM}"/><rect y="17" width="720" height="9" fill="#d9b988"/><path d="M0,2H720M0,26H720" stroke="${dark('#d99a62', 0.5)}" stroke-width="3.5"/>`,
)

/**
 * The frame is 12 larger than the symbol, which leaves 6 on each side for the outline: a couch of
 * 190 gets a frame of 202.
 */
const thing = (symbol: string, size: number) =>
  fixed(size + 12, size + 12, drawSymbol(symbol, { x: size / 2 + 6, y: size / 2 + 6, size, line: 3.4 }))

/**
 * The keys are the names of the frames in the atlas. Signs are numbered from 1 in the order of
 * GRADE_COLORS, so a colour put in at the front would rename those behind it. `hall` is a
 * stretching room here, not the tall background made by the function of that name.
 */
const house: Record<string, Sprite> = {
  room1: room('#7fd4c8', '#95e0d2', '#e2a468'),
  room2: room('#ffc56e', '#ffd488', '#c98a5e'),
  room3: room('#f7a3bd', '#fcb8cc', '#dba070'),
  room4: room('#8fc4f4', '#a6d2f8', '#d69a68'),
  room5: room('#a9d977', '#bce48e', '#cf9262'),
  hall: room('#c9a8ec', '#d6baf2', '#d99a62'),
  roof: roof(),
  nest,
  door,
  glass,
  rail,
  floor,
  ...Object.fromEntries(GRADE_COLORS.map((color, i) => [`sign${i + 1}`, sign(color)])),
  couch: thing('fe:couch-and-lamp', 190),
  bath: thing('fe:bathtub', 190),
  bed: thing('fe:bed', 190),
  guitar: thing('fe:guitar', 84),
  plant: thing('fe:potted-plant', 78),
  teddy: thing('fe:teddy-bear', 64),
  tv: thing('fe:television', 96),
  clock: thing('fe:mantelpiece-clock', 60),
  picture: thing('fe:framed-picture', 58),
  window: thing('fe:window', 74),
  mirror: thing('fe:mirror', 70),
  duck: thing('fe:duck', 46),
  trophy: thing('fe:trophy', 56),
  chair: thing('fe:chair', 110),
}

/**
 * Height of both backgrounds. The nails in the hall are set out with plain numbers, the last row
 * at 276 + 5 x 218.8 = 1370, and don't follow a change made here.
 */
const HEIGHT = 1560

/** Round the squad's house on a fine morning. */
const home = () =>
  gradient(0, HEIGHT, '#49b4f2', '#8ad8fa', '#c8f0f4', '#8fd66a', '#5cb85a') +
  sun(640, 90, 150, '#fff3a8', 0.8) +
  cloud(70, 190, 0.8) +
  cloud(330, 60, 0.7, 0.9) +
  cloud(690, 260, 0.7, 0.9)

/** The paper of its hall, in whose middle the light falls. Nails wait for those who will join. */
const hall = () => {
  const free = Array.from({ length: 24 }, (_, i) => {
    // Four columns and six rows, filled from left to right. Place 5 is column 1 in row 1, at
    // 276,494.8. The columns go from 108 to 612, which leaves the same margin on both sides.
    const [x, y] = [108 + (i % 4) * 168, 276 + Math.floor(i / 4) * 218.8]
    // A faint square of 128 round the place, with the nail 20 below its upper edge.
    return (
      `<path d="${rrect(x - 64, y - 64, 128, 128, 20)}" fill="#6a3fb0" opacity=".1"/>` +
      `<circle cx="${x}" cy="${y - 44}" r="5" fill="#6a3fb0" opacity=".35"/>`
    )
  }).join('')
  const stripes = Array.from({ length: 10 }, (_, i) => `M${36 + i * 72},0V${HEIGHT}`).join('')
  // The light lies over the paper but under the squares, so these keep their tint. The dark strip
  // at the top ends at 148, well above the first squares at 212.
  return (
    `<rect width="720" height="${HEIGHT}" fill="#cdb8f4"/><path d="${stripes}" stroke="#d8c8f8" stroke-width="34"/>` +
    halo(360, 560, 640, '#fff3d0', 0.7) +
    free +
    `<rect width="720" height="148" fill="#4a2277" opacity=".34"/>`
  )
}

/** The squad's house, open at the front like a doll's house. */
export const place: Place = {
  stills: {
    'ui/Partner/texture/home': { svg: home, height: HEIGHT, scale: 1 },
    'ui/Partner/texture/hall': { svg: hall, height: HEIGHT, scale: 1 },
  },
  atlases: { 'atlas-House': { frames: house } },
}
