/*
 * The whole background is painted from back to front, and garage sets that order: wall and beams,
 * the street seen through the gate, the gate's frame, the things on the walls, the floor, and last
 * what stands on it. Street, gate and floor all read GATE, so the opening, its posts and the light
 * on the ground move together. Wall and floor tiles repeat the foot's 668 as a plain number and
 * must be kept equal to it. The place's index passes garage on uncalled, as the source of its
 * still.
 */
import { bolt, hazard } from '../../draw/details'
import { dark, figure, lite, mix, newId, oval, poly, randoms, rrect, shape } from '../../draw/draw'
import { house } from '../../scenes/houses'
import { SCREEN } from '../../scenes/scene'
import { bunting, bush, cloud, gradient, haze, props, puddle, sun } from '../../scenes/scenery'
import { halo } from '../../ui/plates'

/** The workshop: a warm room that looks out on the sunny street, so that the vehicle stands before bright air. */

const WALL = '#f7d9a0'
/**
 * Also the colour of the drum, which therefore changes with the wall.
 */
const TILES = '#4fb3ad'
const FLOOR = '#b9aed6'
/**
 * Outline of beams, tool board and shelf. The gate brings its own darker one, while tyres and drum
 * leave the choice to figure.
 */
const LINE = '#5b4a70'

/** The open gate; the ground begins at its foot. */
const GATE = { left: 92, right: 628, top: 196, foot: 668 }

/**
 * Cuts a drawing to the opening, 536 wide and 472 high. Whatever is passed may run over the edges,
 * and the street does so on purpose to leave no gap there.
 */
const inside = (svg: string) => {
  // A clip path is found by its id, so each call needs a fresh one; with a shared id a drawing
  // could be cut by somebody else's shape.
  const id = newId()
  const { left, right, top, foot } = GATE
  return `<clipPath id="${id}"><rect x="${left}" y="${top}" width="${right - left}" height="${foot - top}"/></clipPath><g clip-path="url(#${id})">${svg}</g>`
}

function street(): string {
  // All three houses are handed this one source in turn, so putting another in front of them may
  // change how the later ones look.
  const random = randoms(21)
  const houses = [
    house(150, 628, 170, 250, '#f2a0b8', random, { awning: '#6c8fe0', sign: 'doughnut' }),
    house(350, 628, 190, 190, '#f5cf6a', random, { awning: '#f25a48' }),
    house(560, 628, 180, 280, '#9cc7e6', random, { awning: '#ffb52e', vines: true }),
  ]
  // What is farther off gets more haze, 0.34 for the houses and 0.2 for the bushes before them.
  // The pavement comes last and covers the feet of both, which stand at 628 to 634 while it starts
  // at 626.
  return inside(
    gradient(150, 640, '#4fc1f2', '#a4e4fa', '#fff4cf') +
      sun(500, 290, 150, '#fff3a8', 0.7) +
      cloud(210, 300, 0.8) +
      cloud(420, 360, 0.55, 0.9) +
      haze(houses.join(''), '#e4f6ff', 0.34) +
      haze(bush(250, 632, 0.8, '#8fd060') + bush(470, 634, 0.9, '#7fc950'), '#e4f6ff', 0.2) +
      `<rect x="80" y="626" width="560" height="50" fill="#f0dfc4"/><path d="M80,640H640" stroke="#d8c4a8" stroke-width="4"/>`,
  )
}

/** The gate is rolled up under the beam. */
function gate(): string {
  const { left, right, top, foot } = GATE
  // Every slat sits 17 lower than the one before but is 20 high, so they overlap by 3, and each is
  // 3 shorter at both ends and a bit lighter. The third one starts at 92, 196 and is 536 wide,
  // exactly the corner and width of the opening.
  const slats = [0, 1, 2].map(i =>
    shape(
      rrect(left - 6 + i * 3, top - 34 + i * 17, right - left + 12 - i * 6, 20, 6),
      mix('#8fa2c8', '#ffffff', i * 0.12),
      { shade: 5 },
    ),
  )
  // x is the middle of the post, so half of its 26 lies over the street and hides the cut edge. It
  // runs to 674, a little below the foot, where the floor covers the rest.
  const post = (x: number) =>
    shape(rrect(x - 13, top - 34, 26, foot - top + 40, 5), '#7384af', {
      shade: 0,
      light: 0,
      in: hazard(x - 13, foot - 130, 26, 140, '#ffce3a', '#3b2447', 13),
    })
  // The beam is last since it hides the upper ends of posts and slats: these begin at 162, and it
  // reaches down to 170.
  return figure(
    [
      slats,
      post(left),
      post(right),
      shape(rrect(left - 26, top - 52, right - left + 52, 26, 8), '#5a6a92', {
        shade: 6,
        in: bolt(left - 8, top - 39, 5) + bolt(right + 8, top - 39, 5),
      }),
    ],
    4,
    '#453a63',
  )
}

/** Tools on a board: each has its place, and one is missing. */
function toolBoard(): string {
  // Four columns and nine rows: the remainder of i gives the column, the quotient the row. The
  // last hole, 35, falls in column 3 and row 8, at 68, 412, still within the board that ends at
  // 78, 426.
  const holes = Array.from(
    { length: 36 },
    (_, i) => `<circle cx="${14 + (i % 4) * 18}" cy="${252 + Math.floor(i / 4) * 20}" r="2.2"/>`,
  ).join('')
  return (
    figure(
      shape(rrect(4, 236, 74, 190, 8), '#d99a5b', {
        shade: 8,
        in: `<g fill="${dark('#d99a5b', 0.35)}">${holes}</g>`,
      }),
      3.5,
      LINE,
    ) +
    props(
      ['wrench', 27, 310, 50, { turn: 90 }],
      ['hammer', 56, 336, 46],
      ['screwdriver', 26, 388, 46, { turn: 45 }],
    )
  )
}

function shelf(): string {
  // y is the line the pot stands on, so a pot and its board are given nearly the same number. The
  // lid overlaps the body by 5.
  const pot = (x: number, y: number, color: string) =>
    figure(
      [
        shape(rrect(x, y - 34, 30, 34, 5), '#dfe6f3', {
          shade: 5,
          in: `<rect x="${x}" y="${y - 24}" width="30" height="15" fill="${color}"/>`,
        }),
        shape(rrect(x - 2, y - 39, 34, 8, 4), color, { shade: 2, in: '' }),
      ],
      3,
      LINE,
    )
  // It runs to 732 and so leaves the room, which is 720 wide, at the right edge.
  const board = (y: number) => figure(shape(rrect(642, y, 90, 12, 4), '#c98a4b', { shade: 4 }), 3, LINE)
  return (
    pot(648, 290, '#f25a48') +
    pot(684, 290, '#3fa6f5') +
    board(290) +
    props(['potted-plant', 668, 392, 62]) +
    pot(694, 394, '#ffce3a') +
    board(392)
  )
}

function tyres(x: number, y: number, count: number): string {
  // Counted from the ground up: each tyre is 31 higher but 34 high, so it sits 3 deep on the one
  // below, and every second one is pushed 5 to the right. On the ground at 772 the first three
  // start at 738, 707 and 676.
  const tyre = (i: number) =>
    shape(rrect(x - 50 + (i % 2) * 5, y - 34 - i * 31, 96, 34, 15), '#625a82', {
      shade: 8,
      in: Array.from(
        { length: 9 },
        (_, k) =>
          `<path d="M${x - 48 + k * 12},${y - 34 - i * 31}l6,12-6,12" fill="none" stroke="#443b60" stroke-width="4"/>`,
      ).join(''),
    })
  return (
    `<ellipse cx="${x}" cy="${y}" rx="62" ry="10" fill="#3b2447" opacity=".25"/>` +
    figure(
      Array.from({ length: count }, (_, i) => tyre(i)),
      4,
    )
  )
}

function drum(x: number, y: number): string {
  // x is the middle and y the floor. The lid is centred on the body's upper edge, 104 above the
  // floor, and has to follow the body to cover it.
  return (
    `<ellipse cx="${x}" cy="${y}" rx="52" ry="10" fill="#3b2447" opacity=".25"/>` +
    figure(
      [
        shape(rrect(x - 40, y - 104, 80, 104, 9), TILES, {
          shade: 9,
          in: `<path d="M${x - 50},${y - 70}H${x + 50}M${x - 50},${y - 34}H${x + 50}" stroke="${dark(TILES, 0.3)}" stroke-width="5"/><circle cx="${x}" cy="${y - 52}" r="20" fill="#ffce3a"/><path d="M${x - 8},${y - 58}v4M${x + 8},${y - 58}v4M${x - 10},${y - 48}q10,10,20,0" stroke="#3b2447" stroke-width="4" fill="none" stroke-linecap="round"/>`,
        }),
        shape(oval(x, y - 104, 40, 10), lite(TILES, 0.3), { shade: 3 }),
      ],
      4,
    )
  )
}

function floor(): string {
  const { left, right, foot } = GATE
  // The rows get deeper towards the viewer, from 48 for the first to 190 for the fifth; the last
  // is simply cut by the lower edge.
  const rows = [668, 716, 786, 884, 1020, 1210, 1300]
  // Pushes a point away from the middle at 360, the more the nearer it is. At 668 the factor is 1
  // and columns keep their 90; at 1088 it is 2, and x 90 moves out to -180.
  const spread = (x: number, y: number) => 360 + (x - 360) * (1 + (y - 668) / 420)
  // Only tiles with an even sum of row and column are kept, which makes the chequered pattern.
  // Comparing with 0 also works for the negative columns, whose odd remainder is -1. All go into
  // one path, so a single opacity serves them.
  const tiles: string[] = []
  for (let r = 0; r + 1 < rows.length; r++)
    for (let c = -4; c < 12; c++)
      if ((r + c) % 2 === 0) {
        const [a, b] = [c * 90, c * 90 + 90]
        tiles.push(
          poly(
            [spread(a, rows[r]), rows[r]],
            [spread(b, rows[r]), rows[r]],
            [spread(b, rows[r + 1]), rows[r + 1]],
            [spread(a, rows[r + 1]), rows[r + 1]],
          ),
        )
      }
  return (
    gradient(668, SCREEN.height, lite(FLOOR, 0.25), FLOOR, dark(FLOOR, 0.18)) +
    `<path d="${tiles.join('')}" fill="#fff" opacity=".16"/>` +
    `<path d="${poly([left, foot], [right, foot], [right + 150, 960], [left - 150, 960])}" fill="#fff6c4" opacity=".4"/>` +
    hazard(left + 8, foot - 6, right - left - 16, 14, '#ffce3a', '#3b2447', 14) +
    puddle(212, 850, 54, '#8fd8e8')
  )
}

export function garage(): string {
  // The upright joints are drawn only at the two sides, because gate and street hide the tiles
  // between.
  const wall =
    gradient(0, 668, dark(WALL, 0.16), WALL, WALL) +
    `<rect y="470" width="720" height="200" fill="${TILES}"/><rect y="462" width="720" height="12" fill="#f2705a"/><path d="M0,520H720M0,570H720M0,620H720M30,474V520M66,520V570M30,570V620M66,620V670M660,474V520M694,520V570M660,570V620M694,620V670" stroke="${dark(TILES, 0.18)}" stroke-width="3"/><rect y="660" width="720" height="10" fill="${dark(TILES, 0.3)}"/>`
  const beams = figure(
    [
      shape(rrect(-20, 22, 760, 24, 4), '#c98a4b', { shade: 8 }),
      [60, 300, 540].map(x =>
        shape(`M${x},46L${x + 60},-20H${x + 82}L${x + 22},46Z`, '#b87a40', { shade: 0 }),
      ),
    ],
    3,
    LINE,
  )
  // The street must come before the gate's frame, and the floor after it. The cat follows the
  // drum, so it is in front of the lid.
  return (
    wall +
    beams +
    street() +
    gate() +
    toolBoard() +
    shelf() +
    floor() +
    bunting(-10, 730, 62, 34, ['#f25a48', '#ffce3a', '#3fa6f5', '#6ccb45']) +
    halo(360, 420, 360, '#fff6c4', 0.4) +
    drum(662, 806) +
    props(['black-cat', 660, 712, 92]) +
    tyres(70, 772, 3)
  )
}
