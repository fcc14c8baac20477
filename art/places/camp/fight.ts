/*
 * Composes the night scene round the campfire from the camp's sprites and from drawn scenery. The
 * still background is one string painted from far to near, with haze that thins as things come
 * closer. The flame and the sleeper are left out of it and exported as moving pieces with the area
 * each one occupies, in the same coordinates as the background.
 */
import { line, placed } from '../../draw/details'
import { figure, randoms, shape } from '../../draw/draw'
import type { MovingPiece } from '../../draw/place'
import { HEADS } from '../../figures/heads'
import { drawSymbol } from '../../icons/icon'
import { fan, glow } from '../../scenes/arena'
import { cloud, gradient, haze, mountain, prop, props, stars, tuft } from '../../scenes/scenery'
import { halo } from '../../ui/plates'
import { PIECES } from './pieces'

/**
 * The air between the viewer and the distance: the far pines get it at 0.5, the tents before them
 * at 0.18.
 */
const AIR = '#8f7ac8'

/**
 * Names are plain strings to the type checker, so a misspelt one is found only when the drawing is
 * built and fails on the absent sprite.
 */
const piece = (name: string, x: number, y: number, size = 1) => placed(x, y, PIECES[name].svg, size)

/** Half a second ago all of them were asleep. */
function neighbours(): string {
  const tents = piece('home0', 60, 396, 1.2) + piece('home1', 262, 384, 1.08) + piece('home4', 452, 396, 1.24)
  return tents + fan('otto', 470, 566, 0.52, 3, true) + fan('mabel', 226, 572, 0.52, 5, false)
}

/** Round the fire, where everybody's light falls on whoever comes for the safes. */
export function campfire(): string {
  const random = randoms(9)
  // Of the 34 tufts, 12 are far and small. The other 22 start at 1050, just below the trodden
  // ground, which ends at 842 + 196 = 1038.
  const grass = Array.from({ length: 34 }, (_, i) => {
    const isFar = i % 3 === 0
    // The height is drawn before the place across, and near tufts take one number more than far
    // ones for their size. Another order would scatter the grass anew.
    const y = isFar ? 640 + random() * 40 : 1050 + random() * 190
    return tuft(random() * 720, y, isFar ? 0.5 : 0.8 + random() * 0.5, random() < 0.5 ? '#2f8478' : '#3f9a80')
  })
  // With a step of 62 this gives 13 trees from x 10 to 754, so the row runs past the right edge.
  // Height and size repeat after 3 and 4 trees, which hides the pattern until the thirteenth, and
  // no random number is used up.
  const pines = (y: number, size: number, step: number, shift: number) =>
    Array.from({ length: Math.ceil(720 / step) + 1 }, (_, i) =>
      prop('evergreen-tree', i * step + shift, y + (i % 3) * 6, size * (0.85 + (i % 4) * 0.1)),
    ).join('')
  // The sky starts at -200 and some stars lie above 0, so the picture goes on beyond its upper
  // edge. The glow on the ground follows the grass and lights it, and the logs follow the halo of
  // the fire.
  return (
    gradient(-200, 560, '#252a78', '#3b4bb0', '#7a68d0', '#e694b8') +
    stars(
      Array.from({ length: 40 }, (_, i): [number, number, number] => [
        (i * 211) % 720,
        ((i * 97) % 520) - 150,
        4 + (i % 4) * 2.6,
      ]),
    ) +
    `${halo(566, 300, 120, '#fffbe0', 0.6)}<circle cx="566" cy="300" r="46" fill="#fffbe6"/><circle cx="580" cy="288" r="8" fill="#efe2c0"/><circle cx="554" cy="316" r="6" fill="#efe2c0"/>` +
    cloud(160, 286, 0.9, 0.5, '#c9a8e0') +
    haze(mountain(150, 500, 480, 170, '#8a86d0') + mountain(610, 500, 460, 120, '#9a90d8'), '#b88ac8', 0.4) +
    haze(pines(496, 150, 62, 10), AIR, 0.5) +
    gradient(480, 1290, '#4f9f90', '#35897e', '#2a6f74', '#1f5468', '#1b4560') +
    halo(360, 560, 330, '#ffcf7a', 0.5) +
    haze(neighbours(), AIR, 0.18) +
    haze(props(['evergreen-tree', 6, 640, 240], ['evergreen-tree', 716, 646, 250]), '#4a58a8', 0.34) +
    piece('bulbs', 0, 338) +
    grass.join('') +
    glow(360, 850, 470, 260, '#ffb46a', 0.6, 0.3) +
    '<ellipse cx="360" cy="842" rx="420" ry="196" fill="#a56f6a"/><ellipse cx="360" cy="838" rx="404" ry="180" fill="#c98d74"/><ellipse cx="360" cy="834" rx="372" ry="158" fill="#dba47e"/>' +
    glow(360, 780, 340, 150, '#ffe2a0', 0.85, 0.1) +
    '<g fill="#8f5f5c" opacity=".4"><ellipse cx="96" cy="900" rx="14" ry="5"/><ellipse cx="610" cy="776" rx="12" ry="4"/><ellipse cx="470" cy="1000" rx="16" ry="6"/></g>' +
    halo(360, 610, 170, '#ffb85a', 0.85) +
    piece('logs', 282, 612, 0.86) +
    haze(props(['mushroom', 250, 1072, 40], ['wood', 506, 1090, 80]), '#2a5a78', 0.2)
  )
}

/** Sleeps through everything. */
function sleeper(): string {
  const bag = shape(
    'M330,1082C380,1066,450,1070,476,1092C496,1112,480,1140,440,1142H330C306,1140,306,1092,330,1082Z',
    '#3fa6f5',
    {
      shade: 12,
      light: 5,
      in: line('M372,1070C362,1092,362,1120,372,1146M420,1068C410,1092,410,1120,420,1146', '#1f6fc0', 4, 0.5),
    },
  )
  // The outer group shrinks the sleeper to 0.76 about the point 384,1110 and sets that point on
  // 376,1110. The sign drawn at 330,1022 thus ends up near 335,1043. The head comes before the
  // bag, which covers its neck.
  return (
    '<g transform="translate(376 1110) scale(.76) translate(-384 -1110)"><ellipse cx="388" cy="1142" rx="104" ry="12" fill="#142a40" opacity=".4"/>' +
    `<g transform="translate(344 1122) rotate(-80) scale(.78)">${HEADS.panda}</g>${figure(bag, 4.5)}` +
    `${drawSymbol('fe:zzz', { x: 330, y: 1022, size: 54, line: 3.4 })}</g>`
  )
}

/**
 * The area has to enclose the drawing. The flame's frame of 140 by 160 at 1.08 spans about 284 to
 * 435 and 462 to 635, within the area's 276 to 444 and 452 to 638.
 */
export const awakeAndAsleep: Record<string, MovingPiece> = {
  flame: { svg: piece('flame', 284, 462, 1.08), area: [276, 452, 168, 186], moves: 'flickers' },
  sleeper: { svg: sleeper(), area: [256, 1010, 224, 136], moves: 'breathes' },
}
