/*
 * Draws a travelling theatre: a stage frame with curtains, two tickets and a tall fairground
 * picture. The frame and tickets become sprites of an atlas, drawn once when the module loads,
 * while the fairground is handed over as a function to be called later. The right curtain is the
 * left one with its x values mirrored.
 */
import type { Sprite } from '../draw/atlas'
import { line } from '../draw/details'
import { dark, figure, lite, oval, randoms, rrect, shape } from '../draw/draw'
import type { Place } from '../draw/place'
import { skyline } from '../scenes/houses'
import { bunting, cloud, gradient, hills, lamp, stars } from '../scenes/scenery'
import { fixed, halo, nine } from '../ui/plates'

/** A travelling theatre: every event has its own play. */

const RED = '#e8493f'
/**
 * The sprite's size and the axis of the mirroring. The paths in frame() also contain 720 as plain
 * numbers, in eight scallops of 90 for example, so a new width has to be carried into them too.
 */
const [WIDTH, HEIGHT] = [720, 372]

/** Half a curtain, drawn aside; `side` is 1 for the left one. */
function curtain(side: 1 | -1): string {
  // Reflects a distance from the left edge: 78 stays 78 on the left and becomes 642 on the right.
  // -10 becomes 730, so both halves begin outside the picture.
  const x = (units: number) => (side === 1 ? units : WIDTH - units)
  // Folds are gathered towards the outer edge as they fall: the one at 108 ends at about 59.
  const folds = [26, 54, 82, 108]
    .map(fold => `M${x(fold)},40Q${x(fold - 8)},200,${x(fold * 0.55)},330`)
    .join('')
  return (
    figure(
      shape(`M${x(-10)},20H${x(140)}Q${x(134)},170,${x(78)},214Q${x(92)},270,${x(86)},346H${x(-10)}Z`, RED, {
        shade: 10,
        in: `<path d="${folds}" stroke="${dark(RED, 0.28)}" stroke-width="9" fill="none"/>`,
      }),
      5,
    ) +
    figure(
      shape(`M${x(-8)},196Q${x(50)},232,${x(88)},204L${x(86)},224Q${x(50)},252,${x(-8)},216Z`, '#ffd23e', {
        shade: 4,
      }),
      4,
    )
  )
}

/** The frame of the stage; the play shows through it. */
function frame(): string {
  // Written from left to right, but the outline in which it is used arrives at the right end
  // first. The replace below therefore mirrors each x: Q45,108,90,56 turns into Q675,108,630,56,
  // and the last curve ends at 0.
  const scallops = Array.from({ length: 8 }, (_, i) => `Q${i * 90 + 45},108,${(i + 1) * 90},56`).join('')
  const fringe = Array.from(
    { length: 8 },
    (_, i) => `M${i * 90 + 4},58Q${i * 90 + 45},108,${i * 90 + 86},58`,
  ).join('')
  const planks = Array.from({ length: 9 }, (_, i) => `M${i * 90 - 10},330l-14,46`).join('')
  // The curtains come first, so that the valance hides their upper ends and the stage floor, from
  // 328 down, hides their hems at 346.
  return (
    curtain(1) +
    curtain(-1) +
    figure(
      shape(
        `M-10,-10H730V56H720${scallops.replace(/Q(\d+),108,(\d+),56/g, (_, a, b) => `Q${WIDTH - a},108,${WIDTH - b},56`)}H-10Z`,
        lite(RED, 0.08),
        {
          shade: 8,
          light: 0,
        },
      ),
      5,
    ) +
    line(fringe, '#ffd23e', 7) +
    figure(
      shape('M-10,328H730V382H-10Z', '#c98346', {
        shade: 10,
        light: 6,
        in: `<path d="${planks}" stroke="${dark('#c98346', 0.3)}" stroke-width="4"/>`,
      }),
      5,
    )
  )
}

/** A ticket with a torn edge. */
const ticket = (color: string) => {
  // The bites are centred on the ticket's left and right edges, 4 and 92, so just half of each
  // circle falls inside the paper.
  const bites = [26, 48, 70].flatMap(y => [oval(4, y, 5), oval(92, y, 5)]).join('')
  return figure(
    shape(rrect(4, 4, 88, 88, 14), color, {
      shade: 8,
      light: 5,
      in: `<path d="${bites}" fill="${dark(color, 0.35)}"/><path d="${rrect(15, 12, 66, 66, 9)}" fill="none" stroke="${lite(color, 0.6)}" stroke-width="3" stroke-dasharray="7 6"/>`,
    }),
    4.5,
  )
}

/**
 * Shared by the sky, the hills and the entry in place, which must agree or the picture and its
 * declared height part ways.
 */
const FAIR_HEIGHT = 1700

/** The fairground at dusk. */
function fair(): string {
  // The sparks take 78 numbers (26 times three) before the skyline draws from the same generator,
  // so changing their count also changes the roofs.
  const random = randoms(31)
  const sparks = Array.from({ length: 26 }, (): [number, number, number] => [
    random() * 720,
    random() * 620,
    4 + random() * 8,
  ])
  return (
    gradient(0, FAIR_HEIGHT, '#3a2a78', '#7a4aa8', '#e0709a', '#ffb27a') +
    stars(sparks) +
    cloud(120, 470, 1.1, 0.25, '#e8a8d8') +
    cloud(600, 560, 1.3, 0.25, '#e8a8d8') +
    halo(360, 980, 420, '#ffd08a', 0.5) +
    skyline(1120, '#8a5aa8', random, 260, 19) +
    hills(1130, 60, '#5a8a6a', 2, FAIR_HEIGHT) +
    bunting(-20, 380, 620, 50, ['#ffd23e', '#5fcdbb', '#ff8fae']) +
    bunting(360, 760, 640, 46, ['#5fcdbb', '#ff8fae', '#ffd23e']) +
    lamp(60, 1180) +
    lamp(600, 1190)
  )
}

const frames: Record<string, Sprite> = {
  frame: fixed(WIDTH, HEIGHT, frame()),
  'ticket-on': nine(96, 96, 30, ticket('#ffc62e')),
  'ticket-off': nine(96, 96, 30, ticket('#8a6ad0')),
}

export const place: Place = {
  stills: { 'ui/Activity/texture/fair': { svg: fair, height: FAIR_HEIGHT, scale: 1 } },
  atlases: { 'atlas-Theatre': { frames } },
}
