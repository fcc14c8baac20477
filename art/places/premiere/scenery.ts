/*
 * Paints the premiere's backdrop as two stills, the evening sky with its houses and the ground
 * with the red carpet. Both use the same screen coordinates and overlap a little at HORIZON, so
 * either can be placed by its top. Chance comes from generators started with fixed numbers, and
 * these are handed down to the helpers that need them.
 */
import { line } from '../../draw/details'
import { newId, poly, randoms } from '../../draw/draw'
import type { Still } from '../../draw/place'
import { house, skyline } from '../../scenes/houses'
import { SCREEN } from '../../scenes/scene'
import { cloud, crack, gradient, haze, prop, stars, tuft } from '../../scenes/scenery'
import { halo } from '../../ui/plates'

/** Both pictures reach over the screen, for tall phones. Light fills the sky between them when somebody steps out. */
const OVER = 200
const [TOP, BOTTOM] = [-OVER, SCREEN.height + OVER]
const HORIZON = 742
/**
 * The sky reaches from -200 to 772, a height of 972, and so runs 30 units past the top of the
 * ground at 742. Without that overlap a seam could show between the pictures.
 */
export const EVENING: Still = { svg: () => evening(), top: TOP, height: HORIZON + 30 - TOP }
/**
 * The arrow function delays the drawing until CARPET below has its value; calling ground right
 * here would throw. Each drawing starts a new generator with 5.
 */
export const GROUND: Still = { svg: () => ground(randoms(5)), top: HORIZON, height: BOTTOM - HORIZON }
/** Where the truck's steps meet the ground. */
const CARPET = { y: 944, half: 100 }

function rays(x: number, y: number): string {
  const fade = newId()
  const wedges = Array.from({ length: 13 }, (_, i) => {
    const at = (step: number): [number, number] => {
      // With y pointing down, angles from half a turn to a full turn lie above the centre. A wedge
      // fills half of its step, and the offset of 0.25 leaves equal margins at both ends of the
      // fan. The gradient is clear from radius 900, so the cut ends at 1300 stay unseen.
      const angle = Math.PI * (1 + (step + 0.25) / 13)
      return [x + 1300 * Math.cos(angle), y + 1300 * Math.sin(angle)]
    }
    return poly([x, y], at(i), at(i + 0.5))
  })
  return (
    `<radialGradient id="${fade}" gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="900"><stop stop-color="#fff2c0" stop-opacity=".6"/><stop offset="1" stop-color="#ffd0c0" stop-opacity="0"/></radialGradient>` +
    `<path d="${wedges.join('')}" fill="url(#${fade})"/>${halo(x, y, 520, '#fff0b0', 0.85)}`
  )
}

function carpet(): string {
  const id = newId()
  const end = 250
  const { y, half } = CARPET
  // Takes the same share of the half width at both ends, so a trim line narrows with the carpet.
  // At 0.87 the left line goes from x 273 at the top to 142.5 at the bottom.
  const edge = (part: number) =>
    `M${360 - half * part},${y}L${360 - end * part},${BOTTOM}M${360 + half * part},${y}L${360 + end * part},${BOTTOM}`
  return (
    `<linearGradient id="${id}" x2="0" y2="1"><stop stop-color="#e0483c"/><stop offset="1" stop-color="#c23a4a"/></linearGradient>` +
    `<path d="M${360 - half},${y}L${360 - end},${BOTTOM}H${360 + end}L${360 + half},${y}Z" transform="translate(0 7)" fill="#3b2447" opacity=".3"/>` +
    `<path d="M${360 - half},${y}L${360 - end},${BOTTOM}H${360 + end}L${360 + half},${y}Z" fill="url(#${id})" stroke="#3b2447" stroke-width="5"/>` +
    line(edge(0.87), '#ffc22e', 7) +
    line(edge(0.76), '#ff8a6a', 3, 0.5)
  )
}

function ground(random: () => number): string {
  // The steps between the lines grow from 62 per unit at the far end to 172 at the near end, and a
  // line widens from 7 to 26. Nothing lies between -2.8 and 2.8, which keeps the middle free for
  // the carpet.
  const bays = [-5.4, -4.1, -2.8, 2.8, 4.1, 5.4].map(
    i =>
      `<path d="M${360 + i * 62},${HORIZON + 34}h${7}L${360 + i * 172 + 20},${BOTTOM}h-26Z" fill="#fff0d8" opacity=".5"/>`,
  )
  const weeds: [number, number, number][] = [
    [40, 862, 0.7],
    [688, 880, 0.8],
    [18, 1120, 0.9],
    [706, 1100, 0.8],
    [60, 1290, 1],
    [668, 1330, 1.1],
  ]
  // The dark strip covers the join of the two gradients. Every weed takes one random number in
  // list order, so a new weed in the middle can recolour those after it.
  return (
    gradient(HORIZON, HORIZON + 34, '#f0c8b8', '#d8a8b4') +
    gradient(HORIZON + 30, BOTTOM, '#a88fcc', '#8672b4', '#65549a') +
    `<rect y="${HORIZON + 28}" width="720" height="7" fill="#6a558e"/>` +
    bays.join('') +
    crack(70, 980, 1, '#6a558e') +
    crack(560, 1190, 1.2, '#6a558e') +
    crack(40, 1380, 1.2, '#6a558e') +
    `<g transform="translate(360 960) scale(1 .3)">${halo(0, 0, 420, '#ffe9a8', 0.7)}</g>` +
    carpet() +
    weeds.map(([x, y, k]) => tuft(x, y, k, random() < 0.5 ? '#7fc46a' : '#a4d878')).join('')
  )
}

/** A car park at dusk that plays first night. */
function evening(): string {
  const random = randoms(23)
  // Remainders scatter the stars without the generator. Star 3 lands at x 151 and y -187 with size
  // 12.5, and y stays between -200 and 239.
  const places = Array.from({ length: 22 }, (_, i): [number, number, number] => [
    (i * 277 + 40) % 720,
    TOP + ((i * 151) % 440),
    5 + (i % 4) * 2.5,
  ])
  // The houses get the generator before the two skylines do. Moving this into the list below would
  // hand out the numbers in another order and change the buildings.
  const homes =
    house(44, HORIZON + 4, 190, 330, '#e8909a', random, { awning: '#f25a48', vines: true }) +
    house(672, HORIZON + 4, 200, 290, '#8f8fe0', random, { awning: '#2fb3b5', sign: 'popcorn' })
  return [
    gradient(TOP, HORIZON + 10, '#41359c', '#6a48b8', '#b060c8', '#f584ae', '#ffb28a', '#ffe0a0'),
    stars(places),
    rays(360, 620),
    cloud(90, 250, 1, 0.75, '#e8a8d0'),
    cloud(640, 170, 0.8, 0.7, '#e0a0d4'),
    cloud(600, -60, 1, 0.5, '#b890e0'),
    cloud(120, -100, 0.8, 0.5, '#b890e0'),
    skyline(HORIZON, '#e08ec0', random, 330, 17),
    haze(prop('ferris-wheel', 70, 640, 250), '#f09ac0', 0.5),
    skyline(HORIZON, '#c878bc', random, 190, 15),
    haze(homes, '#f08ab0', 0.22),
  ].join('')
}
