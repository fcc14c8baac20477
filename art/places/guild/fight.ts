/*
 * Draws a ring as one SVG string from far to near, and a row of onlookers as a separate moving
 * piece. Sky, skyline, two rows of spectators, floor, hoses, mat, tyres, lamps and apron follow
 * each other, and each may cover the one before. The mat, the floor and the apron take their
 * heights from the same two numbers for its far and near edge, so these move together, while its
 * seams, buttons and hoses also have fixed heights of their own.
 */
import { line } from '../../draw/details'
import { figure, lite, mix, pole, rrect, shape } from '../../draw/draw'
import type { MovingPiece } from '../../draw/place'
import { beam, glow, silhouettes } from '../../scenes/arena'
import { bunting, gradient, haze, prop, stars } from '../../scenes/scenery'
import { halo } from '../../ui/plates'

/** In the ring behind the station, among mattresses, tyres and hoses. */

const MAT = '#a4d8ea'
/** The mat: its far and its near edge. */
const [FAR, NEAR] = [620, 1040]

/**
 * The stack grows upwards from y. A tyre is 0.9 of the size high but the step is only 0.86, so
 * neighbours overlap: with size 30 by 27 - 25.8 = 1.2 units. Odd ones stand 4 to the right, which
 * makes the stack look uneven.
 */
const tyres = (x: number, y: number, size: number, count: number) =>
  Array.from({ length: count }, (_, i) =>
    shape(
      rrect(x - size + (i % 2) * 4, y - (i + 1) * size * 0.86, size * 2, size * 0.9, size * 0.42),
      '#5f5a80',
      {
        shade: 6,
        light: 3,
      },
    ),
  )

const hose = (y: number, sag: number, color: string) => pole(`M110,${y}Q360,${y + sag},610,${y}`, color, 13)

/** Somebody's old mattresses, sewn together. */
function mat(): string {
  const across = [660, 716, 792, 896].map(y => `M-20,${y}H740`)
  // The seams are 60 apart at the far edge and 130 at the near one. The first goes from 120 to
  // -160, and the fifth stays at 360.
  const along = Array.from({ length: 9 }, (_, i) => `M${120 + i * 60},${FAR}L${-160 + i * 130},${NEAR}`)
  const buttons = [688, 752, 842, 966].flatMap((y, row) => {
    // Runs from 0 at the far edge to 1 at the near one. Times 70, the difference between 130 and
    // 60, it spreads the buttons as the seams spread, so each stays midway between two. For the
    // first button this gives 150 at the far edge and would give -95 at the near one, halfway
    // between -160 and -30.
    const near = (y - FAR) / (NEAR - FAR)
    return Array.from({ length: 8 }, (_, i) => {
      const x = 150 + i * 60 + (i - 3.5) * 70 * near
      return `<ellipse cx="${x.toFixed()}" cy="${y}" rx="${5 + row * 1.6}" ry="${2.4 + row}" fill="#7fb6d0" opacity=".55"/>`
    })
  })
  return `${figure(
    shape(`M110,${FAR}H610L900,${NEAR}H-180Z`, MAT, {
      shade: 0,
      light: 6,
      in: line([...across, ...along].join(''), '#78b4d0', 4, 0.36) + buttons.join(''),
    }),
    5,
  )}<path d="M110,${FAR}H610L632,${FAR + 30}H88Z" fill="#4a2277" opacity=".12"/>`
}

/**
 * The beam goes first, so the lamp covers its start. Which half of the screen x lies in decides
 * the tilt, -24 degrees on the left and 24 on the right.
 */
const spotlight = (x: number, to: number) => {
  const lamp = figure(
    [shape(rrect(-30, -36, 60, 54, 10), '#5a6a92'), shape('M-36,18H36L27,35H-27Z', '#fff6c0', { shade: 0 })],
    4.5,
  )
  return (
    beam(x, 236, to, 860, 200, 0.42) +
    `<g transform="translate(${x} 222) rotate(${x < 360 ? -24 : 24})">${lamp}</g>${halo(x, 240, 60, '#fff6c0', 0.7)}`
  )
}

/**
 * The stripes are 90 high and the band that takes them is 76, so they surely reach its lower edge.
 */
const APRON = Array.from(
  { length: 10 },
  (_, i) => `<path d="M${i * 80 - 20},${NEAR}h40v90h-40Z" fill="#fff1cf"/>`,
)

/** A full house on a warm evening. */
export function ring(): string {
  const crowd = 'walker tilly toadie mabel gobbo bao teddy lulu jack hank fungo'.split(' ')
  const others = 'panda ivy clerk otto jelly poppy ratty yuki washer nina chef pip'.split(' ')
  // The farther row of spectators is smaller, paler and drawn first. The hoses end at 110 and 610,
  // inside the tyre stacks round 106 and 614, which are painted later and hide the ends.
  return (
    gradient(-200, 640, '#231f60', '#2c2a72', '#4b3a9e', '#8a4fb4', '#f07a98') +
    stars([
      [60, 250, 8],
      [180, 290, 6],
      [560, 262, 7],
      [660, 330, 9],
      [330, 270, 6],
      [430, 320, 8],
      [120, 20, 8],
      [590, -20, 8],
    ]) +
    haze(prop('ferris-wheel', 200, 560, 300) + prop('tokyo-tower', 548, 560, 300), '#8a50b4', 0.6) +
    figure([pole('M140,190V640M580,190V640', '#6d7fae', 15)], 4, '#3a2a6a') +
    bunting(140, 580, 318, 36, ['#ffce3a', '#f25a48', '#3fa6f5', '#6ccb45']) +
    silhouettes(others, 470, 0.5, '#7a489e') +
    silhouettes(crowd, 530, 0.58, '#5c3888') +
    gradient(FAR - 56, 1290, '#5a3c88', '#43307a') +
    figure([hose(478, 16, '#f25a48'), hose(528, 16, '#fff1cf'), hose(578, 14, '#3fa6f5')], 4) +
    mat() +
    glow(360, 850, 330, 170, lite(MAT, 0.6), 0.75, 0.2) +
    figure([tyres(106, 650, 30, 8), tyres(614, 650, 30, 8)], 4.5) +
    spotlight(140, 210) +
    spotlight(580, 520) +
    figure(
      shape(`M-30,${NEAR}H750V${NEAR + 76}H-30Z`, '#e5493f', { shade: 12, light: 5, in: APRON.join('') }),
      5,
    ) +
    `<rect x="-10" y="${NEAR + 80}" width="740" height="200" fill="${mix('#2c1f66', '#43307a', 0.4)}"/>`
  )
}

/** They have come for the boss, and change sides as soon as he falls. */
export const firstRow: MovingPiece = {
  svg: silhouettes(['connor', 'bella', 'jack', 'hattie', 'hilda', 'chef'], 1160, 0.84, '#2e2068'),
  area: [0, 980, 720, 300],
  moves: 'hops',
}
