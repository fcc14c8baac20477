/*
 * Builds the SVG of one place and exports it as a Place: a tall background still, an arena with a
 * helicopter piece, and an atlas of three sprites. Each picture is a chain of joined strings in
 * which later strings paint over earlier ones, so the order of the operands is the depth of the
 * scene. The atlas sprites are made once, when the module loads, while the still and the arena are
 * handed over as functions. Still and arena share their skyline by repeating the same seed and
 * arguments, not by sharing a string.
 */
import type { Sprite } from '../../draw/atlas'
import { line, placed } from '../../draw/details'
import { dark, lite, randoms } from '../../draw/draw'
import type { Place } from '../../draw/place'
import { drawSymbol } from '../../icons/icon'
import { skyline } from '../../scenes/houses'
import { SCREEN } from '../../scenes/scene'
import { bunting, bush, cloud, gradient, haze, lamp, props, puddle } from '../../scenes/scenery'
import { fixed, halo } from '../../ui/plates'
import { crossing, helicopter } from './fight'
import { rays, row } from './town'

/** A town that comes up to the world boss's knees. */

/** Where the ground begins behind him. */
const HORIZON = 742
/** Behind the boss. */
function giantTown(): string {
  // Only the skyline draws from this generator. The houses of the row get their own from seed 5,
  // so editing them leaves the skyline as it was.
  const random = randoms(21)
  // The ground starts at 742 and is painted after the sky and the skyline, so it hides whatever of
  // them reaches lower. The stripes of the crossing fan out from the middle: for i = 0 the top
  // edge runs from 150 to 186 and the lower edge from 129 to 171, for i = 6 from 546 to 582 and
  // from 555 to 597.
  return (
    gradient(0, HORIZON + 20, '#e8506a', '#ff8a5a', '#ffc06a', '#ffe9a8') +
    rays(372, 400, '#fff2b0') +
    halo(372, 400, 420, '#fff6c4', 0.8) +
    `<circle cx="372" cy="400" r="206" fill="#fff3b8"/><circle cx="372" cy="400" r="182" fill="#fffbe0"/>` +
    cloud(90, 330, 1, 0.85, '#ffc8a0') +
    cloud(640, 270, 1.15, 0.85, '#ffc8a0') +
    cloud(600, 520, 0.7, 0.7, '#ffd8b0') +
    haze(placed(-40, HORIZON - 20, skyline(0, '#e8865a', random, 360, 15), 0.62), '#ffd08a', 0.3) +
    gradient(HORIZON, SCREEN.height, '#e8c48a', '#d8a878', '#b8809a') +
    haze(
      row(
        [
          [40, 760, 0.62, 200, 330, '#e88a7a', { awning: '#3fa6f5', sign: 'hamburger' }],
          [156, 762, 0.56, 180, 250, '#7ac0c8', { awning: '#ffce3a' }],
          [252, 760, 0.5, 170, 210, '#f0b860', {}],
          [500, 760, 0.52, 180, 230, '#b89ae0', { awning: '#6ccb45' }],
          [602, 762, 0.6, 190, 300, '#f0a070', { sign: 'tooth', signColor: '#8fdcf5' }],
          [704, 760, 0.62, 170, 360, '#80b8e0', { awning: '#f25a48' }],
        ],
        5,
      ),
      '#ffd9a0',
      0.16,
    ) +
    // the crossing on which he stands
    `<path d="M-10,800C200,776,520,776,730,800V1290H-10Z" fill="#8d7aa8"/><path d="M-10,800C200,776,520,776,730,800V812C520,788,200,788,-10,812Z" fill="#f6e2bc"/>` +
    Array.from(
      { length: 7 },
      (_, i) => `<path d="M${150 + i * 66},900h36l${(i - 3) * 5},44h-42Z" fill="#f6ecd8" opacity=".75"/>`,
    ).join('') +
    line('M250,868l34,10 18,-14 40,18 22,-10 46,14 30,-16 44,12', dark('#8d7aa8', 0.45), 5, 0.8) +
    puddle(120, 870, 44, '#a8d8f0')
  )
}

/** Before the boss's feet: what he hasn't trodden on yet. */
function front(): string {
  // Joined between the lamp and the bushes further down: trees and vehicles cover houses and lamp,
  // and the bushes cover them in turn.
  const trees = props(
    ['evergreen-tree', 150, 226, 76],
    ['deciduous-tree', 596, 186, 66],
    ['police-car', 548, 206, 54],
    ['fire-engine', 590, 240, 66],
  )
  return (
    row(
      [
        [58, 226, 0.5, 190, 300, '#f08a9a', { awning: '#2fb3b5', sign: 'doughnut' }],
        [664, 230, 0.5, 190, 290, '#8ac87a', { awning: '#ffce3a', sign: 'teddy-bear', signColor: '#8fdcf5' }],
      ],
      8,
    ) +
    placed(604, 240, lamp(0, 0), 0.5) +
    trees +
    placed(30, 250, bush(0, 0, 1, '#8fce5a'), 0.5) +
    placed(690, 252, bush(0, 0, 1, '#8fce5a'), 0.5)
  )
}

/**
 * The sizes are the room each drawing has: the helicopter of 84 in a square of 96 keeps 6 units
 * free on each side for its outline.
 */
const TOWN: Record<string, Sprite> = {
  town: fixed(720, 270, front()),
  helicopter: fixed(96, 96, drawSymbol('fe:helicopter', { x: 48, y: 48, size: 84, line: 3.6 })),
  /** Torn off two houses as he came. */
  flags: fixed(
    520,
    90,
    bunting(6, 514, 8, 34, ['#f25a48', '#ffce3a', '#3fa6f5', '#6ccb45', lite('#b068f2', 0.2)]),
  ),
}

/** The boss is larger than its town. */
export const place: Place = {
  stills: { 'ui/WorldBoss/texture/town': { svg: giantTown, height: SCREEN.height } },
  arenas: {
    giantTown: {
      // The generator is made inside the arrow function, so each call starts the sequence for seed
      // 21 afresh. One made outside would run on, and a second call could get a different skyline.
      // Only the height differs from the still: 680 here, 722 there.
      svg: () => crossing(placed(-40, 680, skyline(0, '#e8865a', randoms(21), 360, 15), 0.62)),
      pieces: { helicopter },
    },
  },
  atlases: { 'atlas-Giant': { frames: TOWN } },
}
