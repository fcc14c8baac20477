/*
 * Paints the guild's hall as one long SVG string and lends its bricks, lamps and roof to the other
 * rooms. `fireHall` joins the layers from back to front, and what comes later hides what came
 * before; the gate is no hole in the wall but an evening view painted over it. GATE and FLOOR tie
 * the view, the boards and the light on the floor together. `brickwork` is the shared base for
 * walls, with colours chosen by the caller.
 */
import { line } from '../../draw/details'
import { figure, newId, pole, randoms, rrect, shape, star } from '../../draw/draw'
import { bunting, gradient, props, stars } from '../../scenes/scenery'
import { box, halo } from '../../ui/plates'

/** The old fire station where a guild lives. Tall phones see more of it above and below. */
export const HALL = { top: -210, height: 1700 }
const BOTTOM = 1700

/** Where the wall meets the floor. */
const FLOOR = 690
/** The opening of the gate, behind which the boss waits. */
const GATE = { x: 200, y: 300, w: 320, h: FLOOR - 300 }

/**
 * The station's usual colours, shared with the hallway. They are spread over whatever height is
 * asked for, so a taller wall has slower changes of colour.
 */
export const bricks = (from: number, to: number) =>
  brickwork(from, to, '#875090', '#c96f78', '#ec9874', '#f7bd88')

/** A wall of bricks whose colours run from `from` down to `to`. */
export function brickwork(from: number, to: number, ...colors: string[]): string {
  const random = randoms(31)
  // The pattern is found by this id, so every wall needs its own.
  const id = newId()
  const wall = gradient(from, to, ...colors)
  // One tile holds two courses of 22, with upright joints at 17 in the upper and 51 in the lower,
  // half a brick of 34 apart. `userSpaceOnUse` anchors the tiles to the picture's origin and not
  // to `from`, and the odd bricks below are reckoned from that.
  const grid = `<pattern id="${id}" width="68" height="44" patternUnits="userSpaceOnUse"><path d="M0,1H68M0,23H68M17,1V23M51,23V45" stroke="#5a2a5e" stroke-width="2.5" opacity=".2"/><path d="M0,4H68M0,26H68" stroke="#fff4d0" stroke-width="2" opacity=".14"/></pattern><rect y="${from}" width="720" height="${to - from}" fill="url(#${id})"/>`
  // Each odd brick takes its row, its column and its shade from `random`, in this order.
  const odd = Array.from({ length: 46 }, () => {
    const row = Math.floor((random() * (to - from)) / 22)
    // Odd rows have their joint at 51 and even rows at 17, as in the pattern. Taking off 68 lets a
    // brick begin left of the picture, so that the cut ones at the edge can be tinted too.
    const x = Math.floor(random() * 11) * 68 + (row % 2 ? 51 : 17) - 68
    // Rounding down to a whole tile keeps even rows on the tile's upper course. With `from` 80 the
    // count starts at 44, and row 3 gives 44 + 66 + 1 = 111, which is 23 into the tile that starts
    // at 88: a lower course.
    const y = Math.floor(from / 44) * 44 + row * 22 + 1
    // Two in from the joints on each side, 64 by 18 in a brick of 68 by 22, so the mortar stays
    // visible.
    return `<rect x="${x + 2}" y="${y + 2}" width="64" height="18" rx="3" fill="${random() < 0.5 ? '#fff0c8' : '#5a2a6e'}" opacity=".13"/>`
  })
  return wall + grid + odd.join('')
}

/** A house at the end of the street, from the ground up. Not everybody is in. */
export function tower(x: number, ground: number, w: number, h: number, color: string): string {
  // Window width and height, both taken from the width of the house.
  const [wide, high] = [w / 4, w / 3]
  // Each floor needs a window and a gap of the same height, and one more gap is kept free. A house
  // 52 wide and 130 high has windows of 17.3, so (130 - 17.3) / 34.7 = 3.25 gives 3 floors.
  const floors = Math.floor((h - high) / (2 * high))
  // Two windows to a floor, even `i` left and odd `i` right. Every third one stays dark, and `x`
  // decides which: at 196 these are 2 and 5. This needs a whole number for `x`, as a fraction
  // would hardly ever leave a remainder of 0.
  const windows = Array.from({ length: 2 * floors }, (_, i) =>
    (i * 7 + x) % 3
      ? box(
          x + w * (i % 2 ? 0.58 : 0.17),
          ground - h + high * (1 + 2 * Math.floor(i / 2)),
          wide,
          high,
          2,
          '#ffe08a',
          'opacity=".85"',
        )
      : '',
  )
  return box(x, ground - h, w, h, 4, color) + windows.join('')
}

/** Evening over the street, seen through the gate. */
function evening(): string {
  const { x, y, w, h } = GATE
  const clip = newId()
  // The clip trims what passes the gate: the first house starts at 196, left of 200, and the last
  // ends at 528, right of 520. The sky runs on to 610 beneath the street, which starts at 600, so
  // no seam shows between them.
  return (
    `<clipPath id="${clip}"><rect x="${x}" y="${y}" width="${w}" height="${h}"/></clipPath><g clip-path="url(#${clip})">` +
    gradient(y, 610, '#3d3f9c', '#7a5cc8', '#f08aa0', '#ffcf8f') +
    stars([
      [232, 420, 9],
      [300, 396, 6],
      [492, 470, 7],
    ]) +
    halo(460, 430, 70, '#fff6cf', 0.7) +
    '<circle cx="460" cy="430" r="27" fill="#fff8dc"/><circle cx="468" cy="422" r="5" fill="#f0e4c0"/>' +
    tower(196, 600, 52, 130, '#6a58b0') +
    tower(250, 600, 44, 90, '#7a62b8') +
    tower(420, 600, 46, 100, '#7a62b8') +
    tower(468, 600, 60, 150, '#6a58b0') +
    gradient(600, FLOOR, '#8d7bb0', '#6d5c98') +
    '<path d="M200,640H520V648H200Z" fill="#ffe9a8" opacity=".5"/>' +
    '</g>'
  )
}

/** A lamp that hangs from the ceiling, with its cone of light. */
export const hanging = (x: number, y: number) =>
  `<path d="M${x - 30},${y}L${x - 130},${y + 430}H${x + 130}L${x + 30},${y}Z" fill="#fff2b0" opacity=".13"/>` +
  halo(x, y + 8, 130, '#ffe9a0', 0.65) +
  `<g transform="translate(${x} ${y})">${figure(
    [
      pole('M0,-400V-30', '#6b5a8a', 5),
      shape('M-8,-36H8L12,-24C32,-20,42,-8,44,6H-44C-42,-8,-32,-20,-12,-24Z', '#e5493f', { shade: 5 }),
      shape('M-16,6H16A16,14 0 0 1 -16,6Z', '#fff6c0', { shade: 0 }),
    ],
    3.5,
    '#4a2c5c',
  )}</g>`

/**
 * The heavy beam across, from 66 to 96, is painted last because it hides the feet of the rafters,
 * the end of the planks at 84 and the top of the bricks, which both callers start at 80.
 */
export function rafters(): string {
  // The beam is drawn upright with its foot near the origin, then turned and moved, so it leans
  // about that foot. At 380 long even the slanted ones reach above HALL.top.
  const beam = (x: number, turn: number) =>
    `<g transform="translate(${x} 70) rotate(${turn})">${figure(shape(rrect(-11, -380, 22, 390, 4), '#a8683f', { shade: 0, light: 0 }), 3, '#4a2c5c')}</g>`
  const planks = Array.from({ length: 12 }, (_, i) => `M0,${-218 + i * 26}H720`).join('')
  return (
    gradient(HALL.top, 84, '#4a2c64', '#74406e') +
    line(planks, '#2f1a48', 3, 0.4) +
    beam(150, -38) +
    beam(570, 38) +
    beam(360, 0) +
    figure(
      shape(rrect(-20, 66, 760, 30, 4), '#c07a48', {
        shade: 8,
        in: line('M0,78H180M240,84H470M520,76H720', '#8f5238', 2.5, 0.6),
      }),
      4,
      '#4a2c5c',
    )
  )
}

/** Boards in perspective, worn where everybody walks, with the old parking lines. */
function boards(): string {
  // Boards are 60 apart at the wall and 150 at the bottom. Number 8 starts and ends at 360 and
  // stays upright; the others fan out from it, number 0 from -120 to -840.
  const lines = Array.from(
    { length: 17 },
    (_, i) => `M${-120 + i * 60},${FLOOR}L${360 + (i * 60 - 480) * 2.5},${BOTTOM}`,
  )
  const random = randoms(77)
  const seams = Array.from({ length: 26 }, () => {
    // The power of 1.4 crowds the seams towards the wall: a draw of 0.5 lands about 261 down, not
    // 345.
    const y = FLOOR + 16 + random() ** 1.4 * 690
    const x = random() * 720
    // Seams lengthen as they come nearer, from about 41 at the wall to 96 at the lowest.
    return `M${x.toFixed()},${y.toFixed()}h${(40 + (y - FLOOR) * 0.08).toFixed()}`
  })
  return (
    gradient(FLOOR, BOTTOM, '#cb8872', '#ebb07c', '#d4946c', '#9c6288') +
    line(lines.join(''), '#6a3560', 3, 0.28) +
    line(seams.join(''), '#6a3560', 3, 0.25) +
    `<path d="M170,${FLOOR}L-40,1180H-10L188,${FLOOR}ZM550,${FLOOR}L760,1180H730L532,${FLOOR}Z" fill="#ffd24a" opacity=".75"/>` +
    `<rect y="${FLOOR}" width="720" height="16" fill="#4a2277" opacity=".22"/>`
  )
}

/**
 * Each oval is a share of the full radii and covers the middle of the one before, so they must go
 * from large to small. The first is a shadow, slightly larger and 5 lower.
 */
function rug(x: number, y: number, rx: number, ry: number): string {
  const oval = (k: number, color: string, dy = 0) =>
    `<ellipse cx="${x}" cy="${y + dy}" rx="${rx * k}" ry="${ry * k}" fill="${color}"/>`
  return (
    oval(1.03, '#3b2447', 5) +
    oval(1, '#1f8f97') +
    oval(0.93, '#fff0c8') +
    oval(0.87, '#2fb3b5') +
    oval(0.6, '#f6c24a') +
    oval(0.54, '#35bdbd')
  )
}

/** Painted on the floor where the engine once stood, and worn. */
const crest = (x: number, y: number) =>
  `<g transform="translate(${x} ${y}) scale(1 .42)" opacity=".6"><circle r="196" fill="none" stroke="#fff1cf" stroke-width="16"/><path d="${star(0, 0, 8, 172, 112)}" fill="#e5604c"/><path d="${star(0, 0, 5, 96, 44)}" fill="#ffd24a"/></g>`

/** What nobody found another place for hangs from the roof, where tall phones see it. */
const stored = () =>
  line('M146,-220L158,-30M226,-220L214,-30M490,-220L500,-40M570,-220L560,-40', '#e0b070', 4) +
  props(['bicycle', 186, 0, 92], ['sled', 530, 0, 96])

export function fireHall(): string {
  // Runs across the whole width, gate included; `evening` is painted after it and covers that
  // part.
  const skirting = figure(
    shape(rrect(-20, 610, 760, 80, 0), '#f6e3bd', {
      shade: 6,
      in:
        `<rect x="-20" y="622" width="760" height="14" fill="#e5493f"/>` +
        line(Array.from({ length: 16 }, (_, i) => `M${i * 48},640V690`).join(''), '#c9a27a', 2.5, 0.7),
    }),
    3,
    '#5c3560',
  )
  // The boards must come before the light, rug and crest that lie on them. The light starts at the
  // gate's own width and spreads to 80 and 640.
  return (
    bricks(80, FLOOR) +
    skirting +
    evening() +
    rafters() +
    stored() +
    hanging(62, 214) +
    hanging(658, 214) +
    bunting(-10, 370, 100, 20, ['#ffce3a', '#3fa6f5', '#fff4dc', '#6ccb45']) +
    bunting(350, 730, 100, 20, ['#fff4dc', '#6ccb45', '#ffce3a', '#3fa6f5']) +
    boards() +
    // evening light falls through the gate
    `<path d="M${GATE.x},${FLOOR}H${GATE.x + GATE.w}L640,960H80Z" fill="#ffd0a0" opacity=".22"/>` +
    rug(360, 872, 276, 92) +
    crest(360, 1090) +
    halo(360, 1120, 330, '#fff0b0', 0.35) +
    props(
      ['basketball', 60, 1010, 52],
      ['fire-extinguisher', 680, 896, 74],
      ['wheel', 60, 1404, 92],
      ['toolbox', 650, 1404, 96],
    )
  )
}
