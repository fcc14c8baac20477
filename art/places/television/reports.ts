/*
 * Paints the outdoor programmes as SVG text, from the sky down to the floor. Each programme is a
 * function that television/index.ts calls once while it loads, cutting out the part from y = 140
 * to y = 640. The front row of the arena is shared: CROWD draws it for the arena and also for a
 * strip of its own.
 */
import { line } from '../../draw/details'
import { figure, INK, newId, pole, randoms, rrect, shape } from '../../draw/draw'
import { drawSymbol } from '../../icons/icon'
import { skyline } from '../../scenes/houses'
import {
  billboard,
  bunting,
  cloud,
  gradient,
  haze,
  hills,
  lamp,
  mountain,
  props,
  stars,
  sun,
} from '../../scenes/scenery'
import { halo } from '../../ui/plates'
import { rope } from '../laundry/clothes'
import { FLOOR, floor } from './floor'

/** Programmes from outside. */

const FANS = 'walker clerk diva momo walker kai diva clerk bella walker connor'.split(' ')

/** A row of heads. */
function fans(y: number, size: number, shift: number, from: number): string {
  // The number passed as from does two jobs: it starts the generator and picks the first head.
  // With 7 the row opens with clerk, and the fifth head wraps round to the first walker in the
  // list.
  const random = randoms(from)
  // Ten heads stand 80 apart. With numbers from 0 to 1, a head sinks by up to 14 and leans by up
  // to 8 degrees either way.
  return Array.from({ length: 10 }, (_, i) =>
    drawSymbol(`head:${FANS[(i + from) % FANS.length]}`, {
      x: i * 80 + shift,
      y: y + random() * 14,
      size,
      turn: (random() - 0.5) * 16,
    }),
  ).join('')
}

/** Night of the fights: floodlights and a crowd that has come back from the dead for it. */
function arena(): string {
  // A mast whose beam falls to the right for way = 1 and to the left for -1. The mast at 44 lights
  // the floor from 194 to 524, the one at 676 from 526 to 196, so the beams cross. The gradient
  // turns round as well, which keeps the bright end at the lamp.
  const light = (x: number, way: number) => {
    const id = newId()
    return (
      `<linearGradient id="${id}" x1="${way > 0 ? 0 : 1}" x2="${way > 0 ? 1 : 0}" y2="1"><stop stop-color="#fff6c0" stop-opacity=".75"/><stop offset="1" stop-color="#fff6c0" stop-opacity="0"/></linearGradient>` +
      `<path d="M${x - 30},330L${x + 30},330L${x + way * 480},640H${x + way * 150}Z" fill="url(#${id})"/>` +
      figure([
        pole(`M${x},600V330`, '#8a94b8', 8),
        shape(rrect(x - 46, 300, 92, 44, 8), '#5a6a92', {
          in: [0, 1, 2].map(i => `<circle cx="${x - 28 + i * 28}" cy="322" r="11" fill="#fff8d0"/>`).join(''),
        }),
      ])
    )
  }
  // Each rope is drawn twice, 12 wide in ink and then 6 wide in colour, which leaves an outline of
  // 3 on both sides.
  const ropes = [566, 588].map(
    (y, i) => line(`M-10,${y}H730`, INK, 12) + line(`M-10,${y}H730`, i ? '#fff6e0' : '#f25a48', 6),
  )
  // The rows of fans come nearer with less haze: 0.5, 0.3 and then 0.08 for the front one. The
  // ring is painted after the masts and hides their feet. CROWD is defined further down, which
  // works because this function is not called until the module has loaded.
  return (
    gradient(0, FLOOR, '#4a3a9a', '#7a52b8', '#d8709a', '#ffae7a') +
    stars([
      [80, 90, 8],
      [210, 190, 6],
      [420, 80, 9],
      [600, 170, 7],
      [660, 60, 6],
    ]) +
    haze(fans(372, 84, 30, 7), '#c86a9a', 0.5) +
    haze(fans(424, 98, -6, 1), '#c0609a', 0.3) +
    props(
      ['triangular-flag', 262, 420, 74, { turn: -8 }],
      ['triangular-flag', 566, 426, 78, { turn: 10 }],
      ['party-popper', 420, 432, 60],
    ) +
    CROWD.draw() +
    light(44, 1) +
    light(676, -1) +
    `<rect y="546" width="720" height="100" fill="#6a58b0"/><rect y="546" width="720" height="7" fill="#a898e0"/>` +
    ropes.join('') +
    floor('#5a8fd8')
  )
}

/** Breaking news: somebody large looks over the roofs. */
function news(): string {
  const random = randoms(11)
  // The head comes before the skyline, so the roofs cover its lower part.
  return (
    gradient(0, FLOOR, '#3a3a8a', '#8a5ac0', '#ff9a8a') +
    halo(480, 420, 280, '#ffe0a0', 0.8) +
    drawSymbol('head:hulk', { x: 470, y: 408, size: 262 }) +
    skyline(600, '#5a4a9a', random, 110, 13) +
    lamp(660, 610) +
    floor('#8a86b8') +
    props(['construction', 320, 618, 76], ['police-car-light', 420, 618, 60])
  )
}

/** The travel show: one road, many stages. */
function road(): string {
  // The road widens from 26 at y = 500 to 450 at y = 640, and its dashes grow from 14 to 36 to
  // match. There is no floor() here: the road itself reaches the lower edge.
  return (
    gradient(0, 520, '#4fb8f0', '#a8e4fa', '#fff0c0') +
    sun(620, 350, 110, '#ffe27a') +
    cloud(400, 330, 0.8) +
    mountain(380, 500, 300, 150, '#9a8ad0') +
    mountain(600, 500, 360, 120, '#b09ada') +
    hills(506, 18, '#a4dc62', 1) +
    `<path d="M430,500H456L700,640H250Z" fill="#6a6484"/>` +
    line('M443,506V520M446,530V548M450,562V590M456,604V640', '#fff', 7) +
    billboard(610, 590, 'fe:national-park', '#3fa6f5', 5) +
    props(['camping', 330, 540, 84], ['pickup-truck', 470, 610, 130], ['cactus', 690, 610, 74])
  )
}

/** How it is built: the skyscraper, today floor by floor. */
function works(): string {
  const random = randoms(17)
  // Storeys are 52 high and meet without a gap: the first spans 542 to 594, the second 490 to 542,
  // and the seventh ends at 230. The four windows of each draw from the generator before the
  // skyline does, so another storey also changes the roofs behind.
  const floors = Array.from({ length: 7 }, (_, i) => {
    const y = 590 - i * 52
    const panes = Array.from(
      { length: 4 },
      (_, k) =>
        `<rect x="${422 + k * 36}" y="${y - 38}" width="26" height="30" rx="4" fill="${random() < 0.3 ? '#fff0a8' : '#5a86c8'}"/>`,
    )
    return (
      figure(shape(rrect(410, y - 48, 160, 52, 4), i % 2 ? '#e8a060' : '#f0b478', { shade: 4 }), 3) +
      panes.join('')
    )
  })
  // The crane follows the storeys and stands in front of them. Its cable ends at y = 330, with the
  // brick below it at the same x = 400.
  return (
    gradient(0, FLOOR, '#56c8d8', '#a8ecea', '#fff0d0') +
    cloud(330, 340, 0.8) +
    cloud(650, 410, 0.9) +
    skyline(600, '#8ac8d0', random, 130, 16) +
    floors.join('') +
    figure([
      pole('M650,610V250', '#f2b13a', 12),
      pole('M690,270H360', '#f2b13a', 10),
      pole('M400,270V330', '#8a94b8', 5),
    ]) +
    floor('#b88a5a') +
    props(['brick', 400, 372, 58], ['construction', 330, 620, 80], ['toolbox', 600, 622, 70])
  )
}

/** Washing day, seven days a week. */
function yard(): string {
  // The rope comes from the laundry and is only moved down by 386. The clothes have their own
  // coordinates, so both must be moved together.
  return (
    gradient(0, FLOOR, '#6ac8f4', '#c0ecfa', '#fff6d8') +
    cloud(380, 320, 0.9) +
    cloud(620, 350, 0.7) +
    hills(540, 20, '#8fd058', 2) +
    `<g transform="translate(0 386)">${rope()}</g>` +
    props(
      ['shorts', 330, 486, 92],
      ['briefs', 430, 490, 90],
      ['t-shirt', 540, 500, 104],
      ['socks', 640, 486, 84],
    ) +
    floor('#7ab84a') +
    props(['basket', 470, 616, 110], ['sunflower', 660, 610, 90])
  )
}

/** Live from the fair. */
function fair(): string {
  return (
    gradient(0, FLOOR, '#3a2a78', '#a04aa0', '#ffa07a') +
    stars([
      [330, 270, 8],
      [420, 330, 6],
      [650, 280, 9],
    ]) +
    halo(480, 460, 260, '#ffd08a', 0.6) +
    bunting(-10, 730, 330, 30, ['#ffd23e', '#5fcdbb', '#ff8fae']) +
    props(['ferris-wheel', 560, 600, 250], ['circus-tent', 370, 606, 190]) +
    floor('#c98346')
  )
}

/** The front row once more, which jumps for joy. */
export const CROWD = {
  /** Where the ring hides them. */
  bottom: 546,
  height: 130,
  // Calls fans with the same numbers each time, so the strip shows the same heads as the arena.
  // The strip covers y = 416 to 546, which lies 276 below the top of the arena's picture.
  draw: () => haze(fans(490, 116, 22, 4), '#b05a98', 0.08),
}

/**
 * The keys become part of the atlas names, such as atlas-Show-arena. They are merged over those of
 * the studio, so a name used in both would replace the studio's programme.
 */
export const REPORTS = { arena, news, road, works, yard, fair }
