/*
 * The backdrop of the crossing is assembled as one SVG text from back to front: sky and low sun,
 * the caller's skyline, a row of far houses, the road, and the damage on it. The skyline comes in
 * as finished SVG and is only hazed here, so it has to fit this picture's coordinates. The
 * helicopter is kept out of that text and exported as a piece of its own, because it moves.
 */
import { line, placed } from '../../draw/details'
import { dark, mix } from '../../draw/draw'
import type { MovingPiece } from '../../draw/place'
import { drawSymbol } from '../../icons/icon'
import { glow } from '../../scenes/arena'
import { bunting, cloud, gradient, haze, lamp, props } from '../../scenes/scenery'
import { halo } from '../../ui/plates'
import { type Houses, rays, row } from './town'

/** The crossing in town, where the squad stands at the boss's feet. */

const ROAD = '#8f80ae'
/**
 * Derived from the road, so crater, cracks and kerb line stay in tune when that colour changes.
 */
const INKY = dark(ROAD, 0.42)

/** He doesn't look where he treads. */
function crater(x: number, y: number): string {
  // Measured from the crater's middle. Each crack starts near the rim and goes outwards in
  // relative steps.
  const cracks =
    'M-196,6l-40,-8 -22,10 -44,-2M-150,34l-34,18 -8,16 -40,12M-60,50l-14,24 10,14 -18,22M64,50l20,22 -6,16 22,20M156,32l38,14 10,14 34,6M194,2l36,-10 20,6 40,-8M-172,-24l-30,-12M170,-26l34,-12'
  // The lighter floor is smaller and 7 lower than the dark ellipse. Thus 15 of the dark shows at
  // the far rim but only 1 at the near one, which makes the hole look deep.
  return (
    `<g transform="translate(${x} ${y})"><ellipse rx="200" ry="46" fill="${INKY}" opacity=".4"/><ellipse cy="7" rx="186" ry="38" fill="${mix(ROAD, '#c090a8', 0.4)}"/>` +
    `${line(cracks, INKY, 5, 0.7)}</g>`
  )
}

/** Nobody was in it. */
const flatCar =
  `<ellipse cx="530" cy="934" rx="96" ry="15" fill="#3b2447" opacity=".3"/>` +
  `<g transform="translate(530 918) scale(1.4 .4)">${drawSymbol('fe:taxi', { x: 0, y: 0, size: 112, line: 4 })}</g>` +
  line('M444,898l-14,-16M530,878v-20M616,898l14,-16', '#fff6e2', 6, 0.8)

/**
 * No house stands between 338 and 640, which keeps the sun's middle at 490 free. The third number
 * falls from 0.62 at both ends towards that gap.
 */
const FAR: Houses = [
  [38, 690, 0.62, 200, 360, '#e88a7a', { awning: '#3fa6f5', sign: 'hamburger' }],
  [150, 692, 0.56, 180, 270, '#7ac0c8', { awning: '#ffce3a' }],
  [246, 690, 0.5, 170, 220, '#f0b860', {}],
  [338, 690, 0.48, 170, 170, '#b89ae0', { awning: '#6ccb45' }],
  [640, 692, 0.56, 180, 250, '#f0a070', { sign: 'tooth', signColor: '#8fdcf5' }],
  [726, 690, 0.62, 170, 380, '#80b8e0', { awning: '#f25a48' }],
]

/**
 * The symbol sits in the middle of its area, 130 + 60 and 290 + 60, and its size of 104 leaves 8
 * on every side. Move both together.
 */
export const helicopter: MovingPiece = {
  svg: drawSymbol('fe:helicopter', { x: 190, y: 350, size: 104, line: 3.6 }),
  area: [130, 290, 120, 120],
  moves: 'floats',
}

export function crossing(skyline: string): string {
  // The fourth stripe is the middle one, and the others lean away from it by 6 more per step: the
  // first goes 18 to the left, the last 18 to the right.
  const stripes = Array.from(
    { length: 7 },
    (_, i) => `<path d="M${24 + i * 110},1024h62l${(i - 3) * 6},46h-68Z" fill="#f6ecd8" opacity=".5"/>`,
  )
  // The road starts at 684 and is painted after the houses, whose feet at 690 and 692 it hides.
  return (
    gradient(-200, 700, '#d8405e', '#e8506a', '#ff8a5a', '#ffc06a', '#ffe9a8') +
    rays(490, 380, '#fff2b0') +
    halo(490, 380, 430, '#fff6c4', 0.8) +
    '<circle cx="490" cy="380" r="246" fill="#fff3b8"/><circle cx="490" cy="380" r="220" fill="#fffbe0"/>' +
    cloud(96, 268, 1, 0.85, '#ffc8a0') +
    cloud(216, 480, 0.7, 0.7, '#ffd8b0') +
    haze(skyline, '#ffd08a', 0.3) +
    haze(row(FAR, 5), '#ffd9a0', 0.24) +
    gradient(684, 1290, '#d8a8a8', '#b594b0', ROAD, mix(ROAD, '#5a4a8a', 0.25)) +
    `<path d="M-10,684H730V706H-10Z" fill="#f6e2bc"/><path d="M-10,706H730V714H-10Z" fill="${INKY}" opacity=".5"/>` +
    glow(190, 868, 300, 170, '#ffe9d0', 0.55) +
    crater(500, 748) +
    stripes.join('') +
    placed(34, 724, lamp(0, 0), 0.62) +
    props(['evergreen-tree', 700, 752, 92], ['deciduous-tree', 24, 758, 84]) +
    bunting(-10, 330, 596, 20, ['#f25a48', '#ffce3a', '#3fa6f5', '#6ccb45']) +
    flatCar +
    props(['construction', 322, 1146, 74], ['police-car', 414, 1148, 90])
  )
}
