/*
 * Draws the street scene as the five SVG layers of a `Scene`. `street` sets out the sky, two
 * skylines with a fair between them, a row of houses, the ground and the things by the road, and
 * leaves most of the drawing to shared builders. One random stream goes through the far skyline,
 * the nearer skyline, the houses and then the ground, so a change in how many numbers one of them
 * takes alters the later ones.
 */
import { line } from '../draw/details'
import { mix, randoms } from '../draw/draw'
import { house, skyline } from './houses'
import type { Scene } from './scene'
import {
  bunting,
  bush,
  cloud,
  crack,
  gradient,
  haze,
  lamp,
  PROPS_HAZE,
  prop,
  props,
  puddle,
  SCENE_WIDTH,
  sun,
  tuft,
  wrap,
} from './scenery'

const CRACK = '#6a6792'

/**
 * The named fields place and colour a house, and whatever else an entry holds goes on to `house`
 * as its style. The houses share the random stream, so their order in the list matters as well as
 * their places. Wall colours are first mixed a little with a pale blue.
 */
const houses = (random: () => number) =>
  [
    { x: 105, w: 190, h: 300, color: '#f2a65a', vines: true, awning: '#f25a48' },
    { x: 300, w: 170, h: 230, color: '#7cc7c9', sign: 'chocolate-bar', broken: true, awning: '#3fa6f5' },
    {
      x: 500,
      w: 200,
      h: 262,
      color: '#f08f8f',
      sign: 'teddy-bear',
      signColor: '#8fe0f5',
      tilt: -1.5,
      awning: '#2fb3b5',
    },
    { x: 705, w: 170, h: 320, color: '#b9a4e6', vines: true, awning: '#ffb52e' },
    { x: 905, w: 190, h: 226, color: '#f5cf6a', sign: 'doughnut', signColor: '#ff9ab4', awning: '#f2709a' },
    { x: 1105, w: 180, h: 290, color: '#86c9a0', broken: true, tilt: 1.5, awning: '#f25a48' },
    {
      x: 1310,
      w: 190,
      h: 250,
      color: '#f2a0b8',
      sign: 'joystick',
      signColor: '#c9b0f5',
      vines: true,
      awning: '#6c8fe0',
    },
  ]
    .map(({ x, w, h, color, ...style }) => house(x, 582, w, h, mix(color, '#e8f4ff', 0.12), random, style))
    .join('')

/** Pavement, road with a crossing, and the lawn in front. */
function ground(random: () => number): string {
  const seams = Array.from({ length: 18 }, (_, i) => `M${i * 80 + 20},572L${i * 80 - 22},650`).join('')
  // Eight dashes 180 apart fill the 1440 exactly, so the rhythm holds over the seam. The first
  // starts at x 18 and the last ends at 1382, so no dash is cut.
  const dashes = Array.from(
    { length: 8 },
    (_, i) => `<path d="M${i * 180 + 30},826h92l-10,16h-94Z" fill="#fff2cf" opacity=".9"/>`,
  )
  // Stripes widen from 26 at the far side to 32 at the near one and lean left by 62, which lays
  // them flat on the road. They end at 986, inside the road.
  const crossing = [0, 1, 2, 3, 4].map(
    i => `<path d="M${1030 + i * 44},690h26l-62,296h-32Z" fill="#fff6e2" opacity=".82"/>`,
  )
  const drain = `<ellipse cx="700" cy="940" rx="52" ry="15" fill="${CRACK}"/><ellipse cx="700" cy="937" rx="46" ry="12" fill="#a8a6c8"/>${line('M672,937h56M684,931h32M684,943h32', CRACK, 3)}`
  const weeds: [number, number, number][] = [
    [160, 690, 0.6],
    [590, 734, 0.5],
    [950, 880, 0.6],
    [1240, 742, 0.5],
    [410, 960, 0.6],
  ]
  // Tufts root at 1016 to 1020, just below the kerb, and hide the straight edge of the lawn. The
  // last may stand at x 1430 and reach past 1440, which is why the lawn goes through `wrap`.
  const lawn = Array.from({ length: 26 }, (_, i) =>
    tuft(i * 56 + random() * 30, 1016 + random() * 4, 0.6 + random() * 0.4, i % 3 ? '#8fd058' : '#b5e070'),
  )
  const flowers = Array.from({ length: 22 }, (_, i) => {
    const [x, y] = [i * 66 + random() * 40, 1050 + random() * 200]
    return `<g transform="translate(${x} ${y})" fill="${['#fff', '#ffd84a', '#ff9ab4'][i % 3]}"><circle cx="-5" r="4"/><circle cx="5" r="4"/><circle cy="-5" r="4"/><circle cy="5" r="4"/><circle r="3.5" fill="#ff9a2e"/></g>`
  })
  // Painted from back to front with overlaps, so that no gap shows: the road starts at 664, over
  // the end of the pavement, and the kerb from 1000 to 1014 covers both the road's end at 1004 and
  // the lawn's start at 1012.
  return (
    gradient(570, 672, '#f0dfc4', '#d9c2b0') +
    line(seams, '#c4a99c', 3) +
    line(`M0,574H${SCENE_WIDTH}M0,612H${SCENE_WIDTH}`, '#c4a99c', 3) +
    `<rect y="650" width="${SCENE_WIDTH}" height="18" fill="#fff6e2"/>` +
    gradient(664, 1004, '#9a98bd', '#7f7da8') +
    `<rect y="664" width="${SCENE_WIDTH}" height="8" fill="${CRACK}"/>` +
    dashes.join('') +
    crossing.join('') +
    [
      crack(90, 720, 1, CRACK),
      crack(520, 930, 1.3, CRACK),
      crack(860, 750, 1.1, CRACK),
      crack(1320, 900, 1, CRACK),
    ].join('') +
    drain +
    puddle(296, 905, 58, '#a9dcf2') +
    gradient(1012, 1290, '#a4d65e', '#6fb84a') +
    `<rect y="1000" width="${SCENE_WIDTH}" height="14" fill="#fff6e2"/><rect y="1012" width="${SCENE_WIDTH}" height="8" fill="#b39f98"/>` +
    wrap(weeds.map(([x, y, k]) => tuft(x, y, k, '#8fd058')).join('') + lawn.join('') + flowers.join(''))
  )
}

/** A shopping street that nature takes back. */
export function street(): Scene {
  const random = randoms(7)
  // Both stand clear of the edges: the wheel needs 0.65 * 230 = 149.5 to each side of 300. They
  // are marked by `prop`, so `wrap` adds no copies of them.
  const fair = prop('ferris-wheel', 300, 560, 230) + prop('roller-coaster', 1010, 566, 210)
  // Flags are tied to the lamps at 30 and 742. The second string ends at 1470, where the copy of
  // the first lamp stands, so moving a lamp means moving the strings too.
  return {
    sky:
      gradient(0, 650, '#4fc1f2', '#9fe2fa', '#e9f9ee', '#fff1c9') +
      sun(560, 150, 190, '#fff3a8', 0.6) +
      [
        cloud(130, 170, 1.15),
        cloud(420, 96, 0.7, 0.9),
        cloud(640, 300, 0.9, 0.9),
        cloud(300, 300, 0.6, 0.8),
      ].join(''),
    far:
      wrap(skyline(560, '#b7dcf0', random, 250, 13)) +
      haze(wrap(fair), '#bfe4f5', 0.58) +
      wrap(skyline(572, '#9ccbe6', random, 130, 12)),
    mid:
      wrap(houses(random)) +
      wrap([402, 604, 1006, 1206].map((x, i) => bush(x, 584, 0.8, i % 2 ? '#7fc950' : '#98d558')).join('')),
    ground: ground(random),
    near: haze(
      wrap(
        lamp(30, 640) +
          lamp(742, 640) +
          bunting(84, 740, 420, 34, ['#f25a48', '#ffce3a', '#3fa6f5', '#6ccb45']) +
          bunting(796, 1470, 420, 34, ['#f2709a', '#ffce3a', '#2fb3b5', '#ff9a2e']) +
          props(
            ['construction', 216, 648, 84],
            ['taxi', 344, 656, 120, { turn: -4 }],
            ['fuel-pump', 500, 646, 96],
            ['oil-drum', 576, 648, 66],
            ['potted-plant', 652, 648, 60],
            ['bus-stop', 900, 646, 128],
            ['wheel', 1000, 650, 54],
            ['shopping-cart', 1110, 650, 76, { turn: 12 }],
            ['teddy-bear', 1290, 652, 84],
            ['oil-drum', 1376, 648, 62],
          ),
      ),
      '#d8ecf2',
      PROPS_HAZE,
    ),
  }
}
