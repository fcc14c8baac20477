/*
 * Draws two tall rooms as SVG strings, an open front door and a kitchen. Both are built in the
 * same way: bricks down to a floor line, things on or in the wall, a skirting, planks from the
 * floor line to the lower edge of the room, and last what stands on the planks. Later strings
 * cover earlier ones, and several helpers rely on that to hide their rough ends. The floor line is
 * chosen in each room and passed down, while x runs over a width of 720 with its middle at 360.
 */
import { bolt, line } from '../../draw/details'
import { dark, figure, lite, newId, oval, pole, rrect, shape, star } from '../../draw/draw'
import { gradient, haze, props, stars } from '../../scenes/scenery'
import { halo } from '../../ui/plates'
import { bricks, tower } from './hall'
import { ROOM_HEIGHT } from './rooms'

/** Where people come in and where they eat. Both stand on the lower edge of the screen. */

const WOOD = '#b9763f'

/**
 * The joints are 60 apart at the wall and 1.9 times as far apart at the lower edge, spreading from
 * x 360, which gives the floor its depth. The first joint runs from 0 to -324, the middle one
 * stays at 360, and the last goes from 720 to 1044.
 */
const planks = (from: number, ...colors: string[]) =>
  gradient(from, ROOM_HEIGHT, ...colors) +
  line(
    Array.from(
      { length: 13 },
      (_, i) => `M${i * 60},${from}L${360 + (i * 60 - 360) * 1.9},${ROOM_HEIGHT}`,
    ).join(''),
    '#6a3560',
    3,
    0.28,
  )

/**
 * The board reaches from 34 above the floor line to 6 below it. Planks painted afterwards cover
 * those 6 units, so no gap opens between wall and floor; drawn in the other order, the board would
 * lie on the planks.
 */
const skirting = (y: number) =>
  figure(
    shape(rrect(-20, y - 34, 760, 40, 0), '#f6e3bd', {
      shade: 6,
      in: `<rect x="-20" y="${y - 26}" width="760" height="12" fill="#e5493f"/>`,
    }),
    3,
    '#5c3560',
  )

/** A lantern on an arm, lit. */
const lantern = (x: number, y: number) =>
  halo(x, y, 150, '#ffe9a0', 0.75) +
  figure(
    [
      pole(`M${x},${y - 62}V${y - 40}`, '#5a6a92', 8),
      shape(`M${x - 26},${y - 30}H${x + 26}L${x + 18},${y + 34}H${x - 18}Z`, '#fff3b0', { shade: 6 }),
      shape(`M${x - 32},${y - 28}L${x},${y - 54}L${x + 32},${y - 28}Z`, '#5a6a92', { shade: 4 }),
      shape(rrect(x - 22, y + 30, 44, 12, 4), '#5a6a92', { shade: 4 }),
    ],
    4,
  )

/** The front door stands open: whoever would like to join waits in it. */
export function doorstep(): string {
  const floor = 1452
  // The top is a measure for the curve and not its highest point. Both control points lie at 870
  // and both ends at 1090, so the arch peaks at y 925. The doors hang from the same numbers.
  const [left, right, top] = [104, 616, 900]
  const arch = `M${left},${floor}V${top + 190}C${left},${top - 30},${right},${top - 30},${right},${top + 190}V${floor}Z`
  // The id ties the clip path to the group that uses it. A fresh one per call keeps two drawings
  // in one document from taking each other's clip.
  const clip = newId()
  // The wing is hinged at x and opens outwards, to the left with way -1 and to the right with 1.
  // The left one goes from x 100 to x 26. Its outer edge starts 40 lower and ends 34 lower than
  // the hinge side, as it comes nearer to the viewer.
  const wing = (x: number, way: number) =>
    figure(
      shape(`M${x},${top + 150}L${x + way * 74},${top + 190}V${floor + 34}L${x},${floor}Z`, '#e5493f', {
        shade: 8,
        light: 5,
        in: `<path d="M${x + way * 14},${top + 200}L${x + way * 60},${top + 224}V${top + 370}L${x + way * 14},${top + 356}Z" fill="${dark('#e5493f', 0.35)}"/><path d="M${x + way * 14},${top + 386}L${x + way * 60},${top + 400}V${floor - 4}L${x + way * 14},${floor - 24}Z" fill="${dark('#e5493f', 0.2)}"/>`,
        over: bolt(x + way * 62, top + 392, 7, '#ffce3a'),
      }),
      4.5,
    )
  // The frame of the arch is stroked first, on both sides of the path. The view through the door
  // is then clipped to the same path and covers the inner half of those strokes. Its sky ends at
  // 1380, where the towers stand and the street begins. The planks follow the wings and cover what
  // hangs below the floor line, and the carpet and the light from the door need the planks beneath
  // them.
  return (
    bricks(0, floor) +
    // the crest of the station, bleached by the sun; only tall phones show it whole
    `<g transform="translate(360 770)" opacity=".6">${figure(
      [
        shape(oval(0, 0, 92), '#e5493f', { shade: 10, light: 6 }),
        shape(oval(0, 0, 70), '#fff1cf', { shade: 0, light: 0 }),
        shape(star(0, 2, 8, 60, 34), '#ffce3a', { shade: 6, light: 4 }),
      ],
      4.5,
    )}</g>` +
    skirting(floor) +
    figure(shape(arch, '#f6c98a', { shade: 0, light: 0 }), 22, '#4a2c5c') +
    `<path d="${arch}" fill="none" stroke="#ffe0a8" stroke-width="26" stroke-dasharray="58 5"/>` +
    `<clipPath id="${clip}"><path d="${arch}"/></clipPath><g clip-path="url(#${clip})">` +
    gradient(top, 1380, '#3d3f9c', '#7a5cc8', '#f08aa0', '#ffcf8f') +
    stars([
      [220, 1060, 10],
      [330, 990, 7],
      [520, 1090, 8],
    ]) +
    halo(450, 1050, 90, '#fff6cf', 0.7) +
    '<circle cx="450" cy="1050" r="36" fill="#fff8dc"/>' +
    tower(110, 1380, 84, 190, '#6a58b0') +
    tower(206, 1380, 70, 120, '#7a62b8') +
    tower(420, 1380, 74, 140, '#7a62b8') +
    tower(506, 1380, 100, 220, '#6a58b0') +
    gradient(1380, floor, '#8d7bb0', '#6d5c98') +
    '</g>' +
    wing(left - 4, -1) +
    wing(right + 4, 1) +
    planks(floor, '#cb8872', '#ebb07c', '#9c6288') +
    // a carpet for those who come
    `<path d="M${left + 90},${floor}H${right - 90}L${right + 20},${ROOM_HEIGHT}H${left - 20}Z" fill="#7d2f58"/><path d="M${left + 104},${floor}H${right - 104}L${right - 8},${ROOM_HEIGHT}H${left + 8}Z" fill="#a8405e"/>` +
    line(
      `M${left + 120},${floor + 3}L${left + 34},${ROOM_HEIGHT}M${right - 120},${floor + 3}L${right - 34},${ROOM_HEIGHT}`,
      '#ffce3a',
      6,
      0.85,
    ) +
    `<path d="M${left},${floor}H${right}L${right + 80},${ROOM_HEIGHT}H${left - 80}Z" fill="#ffd0a0" opacity=".16"/>` +
    lantern(50, 960) +
    lantern(670, 960)
  )
}

/**
 * The shadow is as wide as the board but lies 8 further right and ends 12 below it, so it has to
 * be drawn first.
 */
const shelf = (x: number, y: number, w: number) =>
  `<rect x="${x + 8}" y="${y + 18}" width="${w}" height="14" fill="#4a2277" opacity=".25"/>` +
  figure(shape(rrect(x, y, w, 20, 5), WOOD, { shade: 6, light: 4 }), 4, '#4a2c5c')

/** The kitchen: a mug for everybody, and chairs for those who are still to come. */
export function kitchen(): string {
  const floor = 1420
  const air = '#f0a884'
  const cups = ['#f25a48', '#ffc22e', '#6ccb45', '#3fa6f5', '#b068f2', '#fff4dc', '#2fb3b5']
  // Here y is the board on which the mug stands: the curve of its bottom just touches y, and the
  // rim is 48 above. The handle comes first, so the mug hides where it joins.
  const cup = (x: number, y: number, color: string) =>
    figure(
      [
        pole(`M${x + 22},${y - 36}C${x + 44},${y - 40},${x + 44},${y - 12},${x + 20},${y - 14}`, color, 8),
        shape(`M${x - 24},${y - 48}H${x + 24}L${x + 20},${y - 4}Q${x},${y + 4},${x - 20},${y - 4}Z`, color, {
          shade: 7,
          light: 4,
        }),
      ],
      3.5,
      '#4a2c5c',
    )
  // Only x varies. The back reaches from 1336 to 1576, so each chair begins above the floor line
  // at 1420 and ends on the planks.
  const chair = (x: number) =>
    figure(
      [
        shape(rrect(x - 50, 1336, 100, 240, 22), lite(WOOD, 0.2), {
          shade: 8,
          light: 5,
          in: line(`M${x - 20},1364V1560M${x + 20},1364V1560`, dark(WOOD, 0.3), 9),
        }),
      ],
      4,
      '#4a2c5c',
    )
  // The hooks start at 936, the lower edge of a shelf at 916 that is 20 thick. They have to move
  // with it.
  const hook = (x: number) => figure(pole(`M${x},936V956`, '#c9d3e4', 8), 3, '#4a2c5c')
  // The haze wraps just the things on the wall and their shelves, which sets them back from the
  // skirting and the chairs. Each hook shares its x with one thing below it, at steps of 108. The
  // mugs stand at 96 + 88i, from 96 to 624, which leaves 56 units of shelf at both ends. The
  // chairs are 128 apart and 100 wide, so they do not overlap, and they cover part of the oval
  // behind them.
  return (
    bricks(0, floor) +
    haze(
      props(
        ['framed-picture', 120, 830, 150],
        ['mantelpiece-clock', 360, 800, 130],
        ['framed-picture', 600, 836, 140],
      ) +
        shelf(40, 916, 640) +
        [90, 198, 306, 414, 522, 630].map(hook).join('') +
        props(
          ['coat', 90, 1076, 128],
          ['backpack', 198, 1062, 108],
          ['top-hat', 306, 1046, 88],
          ['umbrella', 414, 1070, 120],
          ['scarf', 522, 1076, 122],
          ['guitar', 630, 1092, 138],
        ) +
        shelf(40, 1216, 640) +
        cups.map((color, i) => cup(96 + i * 88, 1216, color)).join(''),
      air,
      0.3,
    ) +
    skirting(floor) +
    planks(floor, '#cb8872', '#ebb07c', '#9c6288') +
    `<ellipse cx="360" cy="1610" rx="350" ry="86" fill="#1f8f97"/><ellipse cx="360" cy="1606" rx="326" ry="76" fill="#fff0c8"/><ellipse cx="360" cy="1605" rx="310" ry="70" fill="#2fb3b5"/>` +
    [360, 232, 488, 104, 616].map(chair).join('')
  )
}
