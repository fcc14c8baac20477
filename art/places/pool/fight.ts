/*
 * Paints the pool's two fight backgrounds as SVG text, one on the water and one on the boards,
 * along with the small pieces that move in them. Both scenes join their parts back to front, so a
 * later string covers an earlier one and the order is part of the picture. Distant parts go
 * through haze with the shared AIR colour, while the rope, the cabins and the ring are taken from
 * ARENA.
 */
import { line, placed } from '../../draw/details'
import { figure, lite, mix, rrect, shape } from '../../draw/draw'
import type { MovingPiece } from '../../draw/place'
import { HEADS } from '../../figures/heads'
import { drawSymbol } from '../../icons/icon'
import { fan, glow } from '../../scenes/arena'
import { bunting, cloud, gradient, haze, prop, props, sun } from '../../scenes/scenery'
import { halo } from '../../ui/plates'
import { duck, roof, stand, tower } from './bath'
import { ARENA } from './pieces'

const AIR = '#d2f1fb'
const WATER = '#45cbe2'
const BED = '#fff0c2'
/** The bed's far and near edge. */
const [FAR, NEAR] = [606, 1034]

/**
 * Three linked arcs of w / 4 make the stroke, so it covers three quarters of w: wave(180, 1180,
 * 160) runs from x 180 to 300. The first arc bows up and each t mirrors the one before.
 */
const wave = (x: number, y: number, w: number) =>
  line(`M${x},${y}q${w / 8},${-w / 14},${w / 4},0t${w / 4},0t${w / 4},0`, '#fff', 5, 0.5)

/** An air bed for ten and their vehicles, which stand below its pillow. */
function airbed(): string {
  const fold = (i: number) => 48 + i * 89
  const folds = Array.from({ length: 8 }, (_, i) => `M${fold(i)},${FAR}L${-96 + i * 130},${NEAR}`)
  // Tints every other strip between two folds. The near corners repeat the formula of the folds,
  // as 34 is -96 + 130, so both must change together: strip 2 spans 226 to 315 at the far edge and
  // 164 to 294 at the near one.
  const stripes = [0, 2, 4, 6].map(
    i =>
      `<path d="M${fold(i)},${FAR}H${fold(i + 1)}L${34 + i * 130},${NEAR}H${-96 + i * 130}Z" fill="#ffe19a" opacity=".5"/>`,
  )
  const pillow = shape(rrect(-14, FAR - 28, 748, 46, 23), '#ff9a6c', { shade: 11, light: 6 })
  const bed = shape(
    `M4,${FAR}H716L756,${NEAR - 20}Q756,${NEAR},730,${NEAR}H-10Q-36,${NEAR},-36,${NEAR - 20}Z`,
    BED,
    {
      shade: 22,
      light: 6,
      in: stripes.join('') + line(folds.join(''), '#e0b05e', 4, 0.36),
    },
  )
  return `<ellipse cx="360" cy="${NEAR + 10}" rx="420" ry="44" fill="#168aa8" opacity=".5"/>${figure([bed, pillow], 5)}`
}

/** Out on the water, before a full stand. */
export function raft(): string {
  // The roof is not part of this hazed group. It is added after the haze at the same offset of 78,
  // so stand and roof must move together.
  const back =
    placed(0, 78, stand()) +
    '<rect x="-10" y="450" width="740" height="60" fill="#25b3b8"/><rect x="-10" y="450" width="740" height="9" fill="#fff" opacity=".5"/>' +
    '<rect x="-10" y="490" width="740" height="24" fill="#fff3dc"/>'
  return (
    gradient(-200, 400, '#2a9fe8', '#4fbcf2', '#a4e6fa', '#e9f9ee') +
    haze(back, AIR, 0.26) +
    placed(0, 78, roof(172)) +
    gradient(512, 1290, '#7fe2ec', WATER, '#2fb4d4', '#27a0c6') +
    `<path d="M-10,513H730" stroke="#1f6f8c" stroke-width="5"/>` +
    placed(40, 536, ARENA.rope.svg) +
    haze(placed(566, 538, fan('finn', 0, -180, 0.6, 4, false) + tower(0, 0), 0.86), AIR, 0.12) +
    wave(330, 568, 90) +
    airbed() +
    glow(360, 846, 330, 160, '#fffdf0', 0.8, 0.2) +
    [
      wave(40, 1096, 130),
      wave(330, 1080, 150),
      wave(560, 1130, 140),
      wave(180, 1180, 160),
      wave(440, 1220, 160),
    ].join('')
  )
}

/**
 * Each area encloses its drawing as x, y, width and height. The swimmer's ring, 120 by 110 at
 * scale 1.3, reaches from (300, 1048) to (456, 1191), inside 290 to 470 and 1016 to 1196.
 */
export const floating: Record<string, MovingPiece> = {
  duck: { svg: haze(duck(178, 572, 1.2), AIR, 0.08), area: [60, 390, 250, 200], moves: 'floats' },
  /** Has the best seat. */
  swimmer: {
    svg: placed(
      300,
      1048,
      ARENA['ring-far'].svg + placed(60, 52, HEADS.toadie, 0.62) + ARENA['ring-near'].svg,
      1.3,
    ),
    area: [290, 1016, 180, 180],
    moves: 'floats',
  },
}

/** Boards from edge to edge that get wider towards the viewer. */
function planks(top: number, bottom: number, color: string, count = 9) {
  const seam = mix(color, '#4a2277', 0.26)
  return Array.from({ length: count }, (_, i) => {
    // The exponent above 1 crowds the seams at the far end. From 606 to 1050 with nine boards they
    // start at 606.0 and 628.9, and the last lies at 984.7. i stays below count, so no seam falls
    // on the bottom edge.
    const y = top + (bottom - top) * (i / count) ** 1.35
    return `<path d="M-10,${y.toFixed(1)}H730" stroke="${seam}" stroke-width="${(2 + i * 0.35).toFixed(1)}" opacity=".4"/>`
  }).join('')
}

/** The neighbours look out of their cabins. */
export function boardwalk(): string {
  const row = [
    ['cabin2', '', 0],
    ['cabin0', 'mabel', 180],
    ['cabin1', 'pigeon', 360],
    ['cabin2', 'gus', 540],
    ['cabin0', '', 720],
  ] as const
  // x is the middle of a cabin: half its width of 212, scaled by 0.94, is taken off, so 180 puts
  // the left edge at 80.36. An empty name makes inside an empty string and leaves the cabin
  // vacant. The scaled frame ends at 616, and the boards painted later from 606 cover its foot.
  const cabins = row.map(([cabin, who, x], i) => {
    const inside = who && placed(106, 226, fan(who, 0, 0, 0.62, i, who === 'pigeon'))
    return placed(x - 106 * 0.94, 334, ARENA[cabin].svg + inside, 0.94)
  })
  const wood = '#f3cfa0'
  return (
    gradient(-200, 430, '#2a9fe8', '#35aef0', '#8fe0fa', '#fff1c9') +
    sun(560, 250, 170, '#fff3a8', 0.6) +
    cloud(130, 290, 1) +
    cloud(400, 240, 0.7, 0.9) +
    gradient(404, 560, '#3cc6d8', '#8fe8e4') +
    gradient(540, 620, '#ffe7b4', '#f6cf94') +
    line('M40,440h90M300,456h130M560,442h80', '#fff', 5, 0.6) +
    haze(
      props(['sailboat', 190, 420, 74], ['palm-tree', 694, 600, 300], ['palm-tree', 18, 600, 270]),
      AIR,
      0.2,
    ) +
    haze(cabins.join(''), AIR, 0.16) +
    bunting(-10, 730, 336, 26, ['#f25a48', '#ffce3a', '#3fa6f5', '#6ccb45']) +
    gradient(606, 1060, mix(wood, '#c98458', 0.2), wood, lite(wood, 0.2)) +
    planks(606, 1050, wood) +
    '<rect x="-10" y="606" width="740" height="20" fill="#4a2277" opacity=".16"/>' +
    glow(360, 850, 340, 170, '#fffbe6', 0.7, 0.1) +
    gradient(1050, 1290, '#ffe7b4', '#f6cf94') +
    `<rect x="-10" y="1040" width="740" height="24" fill="#b3744c"/><rect x="-10" y="1040" width="740" height="7" fill="#ffe0b0"/><path d="M-10,1040H730M-10,1064H730" stroke="#6b3a5c" stroke-width="4"/>` +
    halo(360, 1180, 300, '#fff6d8', 0.5) +
    props(['spiral-shell', 290, 1130, 38])
  )
}

/** Counts the hits. */
export const crab: MovingPiece = {
  svg:
    drawSymbol('fe:triangular-flag', { x: 424, y: 1082, size: 58, line: 3.4, turn: 10 }) +
    prop('crab', 372, 1144, 96),
  area: [310, 1040, 150, 116],
  moves: 'hops',
}
