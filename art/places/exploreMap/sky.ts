/*
 * Paints a morning sky as one SVG string, from the back to the front: colour gradient, sunbeams
 * and sun, two loose clouds, hazy mountains, four rows of distant clouds and at last the balloon.
 * The spread of the cloud rows is worked out from plain arithmetic instead of random numbers.
 */
import { dark, figure, lite, newId, oval, pole, rrect, shape } from '../../draw/draw'
import { cloud, gradient, haze, mountain } from '../../scenes/scenery'
import { halo } from '../../ui/plates'
import { hero } from '../../ui/stills'

/** The morning sky behind the map: its lower edge lies behind the clouds, so tall phones see more of it. */
export const SKY = { width: 720, height: 760 }

/** A patched hot-air balloon with somebody asleep in the basket. */
function balloon(x: number, y: number, scale: number): string {
  const stripes = [-52, -18, 18, 52]
    .map((at, i) => {
      // One stripe from the crown to the neck and back. For at = 18 the lower edge runs from x 9
      // to 17.5, and the factors 1.5 and 1.9 make the sides bulge with the envelope.
      const d = `M0,-150C${at * 1.5},-150,${at * 1.9},-60,${at * 0.5},24L${(at + 17) * 0.5},24C${(at + 32) * 1.9},-60,${(at + 30) * 1.5},-150,0,-150Z`
      return `<path d="${d}" fill="${i % 2 ? '#ffce3a' : '#fff6e2'}" opacity=".95"/>`
    })
    .join('')
  const patch = `<g transform="translate(-40 -84) rotate(-14)"><rect x="-15" y="-13" width="30" height="26" rx="4" fill="#3fa6f5" stroke="#5a2a4a" stroke-width="2.4" stroke-dasharray="5 4"/></g>`
  const envelope = shape('M0,-152C92,-152,106,-56,24,26H-24C-106,-56,-92,-152,0,-152Z', '#f2705a', {
    shade: 12,
    light: 5,
    in: stripes + patch,
  })
  const ropes = pole('M-22,26L-26,66M22,26L26,66', '#a8764e', 4)
  const basket = shape(rrect(-32, 62, 64, 40, 8), '#d9a25a', {
    shade: 7,
    in: `<path d="M-32,74H32M-32,88H32M-16,62V102M0,62V102M16,62V102" stroke="${dark('#d9a25a', 0.3)}" stroke-width="3"/>`,
  })
  // The sleeper stands at y 108 but is cut off at 84. The basket covers 62 to 102 and is painted
  // afterwards, so it hides the cut.
  const clip = newId()
  const sleeper = `<clipPath id="${clip}"><path d="M-60,0H60V84H-60Z"/></clipPath><g clip-path="url(#${clip})">${hero('zed', { x: 0, y: 108, scale: 0.42 })}</g>`
  return `<g transform="translate(${x} ${y}) scale(${scale})">${figure([ropes, envelope], 3.6, '#5a3a6a')}${sleeper}${figure(basket, 3.6, '#5a3a6a')}</g>`
}

/** Clouds as far as the eye reaches. */
function farClouds(): string {
  // The row starts left of the picture and ends right of it: at y 606 with step 62 there are 14
  // clouds from x -5 to 801. The white is swapped by its text including the closing quote, so
  // longer colours that begin with #fff stay as they are.
  const row = (y: number, scale: number, step: number, color: string, shade: string) =>
    Array.from({ length: Math.ceil(760 / step) + 1 }, (_, i) =>
      cloud(i * step + ((y * 7) % step) - step / 2, y + ((i * 37) % 11), scale, 1, shade).replaceAll(
        '#fff"',
        `${color}"`,
      ),
    ).join('')
  return (
    row(606, 0.5, 62, '#ffe6d4', '#ffd2c0') +
    row(636, 0.68, 84, '#fff0e2', '#f8d8d4') +
    row(676, 0.9, 108, '#fff4ec', '#ecd6e6') +
    row(724, 1.15, 132, '#fbf3ff', '#dcd2f2')
  )
}

export function morning(): string {
  const [sunX, sunY] = [500, 560]
  // Nine wedges fan out upwards from the sun, the first at 186 degrees and the last at 346, since
  // y grows downwards. The length of 900 reaches past the farthest corner, which is about 751
  // away.
  const beams = Array.from({ length: 9 }, (_, i) => {
    const angle = Math.PI * (1 + (i + 0.3) / 9)
    const at = (turn: number) =>
      `L${(sunX + 900 * Math.cos(angle + turn)).toFixed()},${(sunY + 900 * Math.sin(angle + turn)).toFixed()}`
    return `M${sunX},${sunY}${at(0)}${at(0.15)}Z`
  }).join('')
  const range =
    mountain(90, 620, 340, 170, '#a9a0dc') +
    mountain(320, 620, 300, 110, '#b9aee4') +
    mountain(660, 620, 360, 150, '#b0a4de')
  return (
    gradient(0, SKY.height, '#5cabec', '#8fcdf4', '#ffe9c4', '#ffc9a8') +
    `<path d="${beams}" fill="#fff6d0" opacity=".2"/>` +
    halo(sunX, sunY, 300, '#fff3b8', 0.95) +
    `<path d="${oval(sunX, sunY, 62)}" fill="#fffbe6"/>` +
    cloud(110, 400, 0.9, 0.9, '#ffe0cc') +
    cloud(650, 340, 0.7, 0.85, '#ffe0cc') +
    haze(range, lite('#ffd9c0', 0.2), 0.35) +
    farClouds() +
    balloon(180, 505, 0.46)
  )
}
