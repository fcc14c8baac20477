/*
 * Paints the three backs of a paper theatre and the cut-outs that stand before them, as SVG text
 * in which later pieces cover earlier ones. The backs are functions and do no work until somebody
 * calls them. PUPPETS is filled while the module loads, by way of strip for ground that spans the
 * picture and puppet for figures on sticks. The constants and arrow functions it uses must
 * therefore stay above it.
 */
import type { Sprite } from '../../draw/atlas'
import { dark, figure, oval, pole, randoms, rrect, shape } from '../../draw/draw'
import { drawSymbol } from '../../icons/icon'
import { house, skyline } from '../../scenes/houses'
import { gradient, haze, hills, lamp, props, stars } from '../../scenes/scenery'
import { fixed, halo } from '../../ui/plates'
import { droneStill, foe, hero, vehicleStill } from '../../ui/stills'
import { cutOut, puppet } from './paper'

/** What the three pages of the story show. Their painted backs end on the floor of the stage. */
export const BACK = { width: 720, height: 1120 }
/** Where houses and hills stand. */
const GROUND = 890

const paper = (x: number, y: number, r: number, color: string) => halo(x, y, r, color, 0.8)

/** Monday: houses in the pink light of too early. */
function monday(): string {
  // One generator serves the skyline and then the houses, in the order in which they are written.
  // Moving or adding a call that draws from it changes the numbers that all later ones receive.
  const random = randoms(31)
  return (
    gradient(0, BACK.height, '#7cc4ff', '#a4d4ff', '#e8d4f4', '#ffd0cc', '#ffc09a') +
    paper(520, 420, 380, '#fff3c0') +
    skyline(GROUND, '#f2b8b8', random, 420, 16) +
    cutOut(
      house(70, GROUND, 200, 400, '#f0956a', random, { awning: '#2fb3b5', sign: 'doughnut' }) +
        house(640, GROUND, 190, 330, '#9a8fe6', random, {
          awning: '#ffb02e',
          sign: 'scissors',
          signColor: '#ff9ab4',
        }),
      7,
    ) +
    cutOut(house(280, GROUND, 190, 300, '#5fc4b4', random, { awning: '#f25a48', sign: 'hot-beverage' }), 7) +
    cutOut(house(466, GROUND, 160, 230, '#f7c35a', random, { awning: '#3fa6f5' }), 7)
  )
}

/** A car park at night, lit by one lamp. */
function night(): string {
  const random = randoms(12)
  // The multipliers scatter the stars without a generator: i = 0 gives (60, 90) with size 9, i = 1
  // gives (271, 227) with size 14, and i = 4 wraps round to (204, 638). The remainders keep x
  // below 700 and y from 90 to 649.
  const foil = Array.from({ length: 16 }, (_, i): [number, number, number] => [
    (i * 211 + 60) % 700,
    90 + ((i * 137) % 560),
    9 + (i % 3) * 5,
  ])
  // The house is cut out first and hazed afterwards, so the haze covers its paper edge too. The
  // last halo comes after the lamp and shines over it.
  return (
    gradient(0, BACK.height, '#2f2c86', '#4a3fae', '#7a56c8', '#b072d0') +
    stars(foil) +
    paper(200, 420, 330, '#c9b8ff') +
    skyline(GROUND, '#5a46ac', random, 430, 15) +
    haze(
      cutOut(
        house(590, GROUND, 330, 250, '#5a78d8', random, { awning: '#f25a48', sign: 'shopping-cart' }),
        7,
      ),
      '#4a3fae',
      0.22,
    ) +
    cutOut(lamp(70, GROUND + 6, '#7a72b8', '#fff3b0'), 6) +
    halo(126, 668, 120, '#fff0a8', 0.75)
  )
}

/** The road out of town at sunrise. */
function sunrise(): string {
  const random = randoms(8)
  // The layers run from far to near: roofs on 830, hills from 770, then hills from 840 which cover
  // the foot of the first ones, then the trees.
  return (
    gradient(0, BACK.height, '#ff8a6a', '#ffa46a', '#ffc86e', '#ffe690', '#fff2b8') +
    paper(360, 470, 420, '#fff6c4') +
    skyline(GROUND - 60, '#f5a878', random, 260, 15) +
    cutOut(hills(GROUND - 120, 34, '#8fd0a0', 1.1, 1140), 6) +
    cutOut(hills(GROUND - 50, 26, '#7cc45a', 3.4, 1140), 6) +
    cutOut(
      props(
        ['evergreen-tree', 90, GROUND - 60, 150],
        ['deciduous-tree', 640, GROUND - 60, 140],
        ['evergreen-tree', 560, GROUND - 50, 110],
      ),
      6,
    )
  )
}

/**
 * The values are the functions themselves, not their drawings; each call paints the back anew.
 */
export const BACKS = { 'story-monday': monday, 'story-night': night, 'story-sunrise': sunrise }

/** A strip of card from side to side, cut by hand along its upper edge. */
function strip(height: number, color: string, edge: (x: number) => number, inside = ''): Sprite {
  // 49 points, 16 apart, run from x = -24 to x = 744 and so pass both sides of the 720 wide
  // sprite. The edge function receives the index of the point, not its x, and its result is added
  // to a base line at y = 20.
  const points = Array.from({ length: 49 }, (_, i) => `L${i * 16 - 24},${(20 + edge(i)).toFixed(1)}`).join('')
  // The sides and the bottom lie outside the sprite, 40 below its height, so only the upper edge
  // shows an outline and a paper border.
  const d = `M-40,${height + 40}${points}V${height + 40}Z`
  return fixed(
    720,
    height,
    cutOut(figure(shape(d, color, { shade: 0, light: 7, line: 0, in: inside }), 3, dark(color, 0.5)), 6),
  )
}
/**
 * Swings by 4 at most, which keeps the edge between y = 16 and y = 24.
 */
const wavy = (i: number) => Math.sin(i * 0.7) * 4
/**
 * Odd points stay at y = 20 and form the tips; even ones drop by 14 to 30. The first two points
 * lie at y = 42 and y = 20, which makes a row of blades.
 */
const grassy = (i: number) => (i % 2 ? 0 : 22 + Math.sin(i * 2.3) * 8)
const flat = (i: number) => Math.sin(i * 0.35) * 2

/**
 * Marks start every 140 and are 78 wide, which leaves gaps of 62. The first begins at -30 and the
 * last ends at 748, so the row runs off both sides.
 */
const dashes = (y: number, color: string, h = 12) =>
  Array.from(
    { length: 6 },
    (_, i) => `<rect x="${i * 140 - 30}" y="${y}" width="78" height="${h}" rx="5" fill="${color}"/>`,
  ).join('')
/**
 * Each joint moves 64 to the left on its way down from y = 20 to y = 280.
 */
const tiles = (color: string) =>
  Array.from(
    { length: 10 },
    (_, i) =>
      `<path d="M${i * 84 - 20},20L${i * 84 - 84},280" stroke="${color}" stroke-width="3.5" opacity=".5"/>`,
  ).join('')
/**
 * A line is 9 wide at the top and 15 at the bottom, and leans to the left, so the ground seems to
 * come nearer.
 */
const bays = Array.from(
  { length: 6 },
  (_, i) => `<path d="M${i * 150 - 10},20h9l-50,260h-15Z" fill="#fff6d8" opacity=".85"/>`,
).join('')

const cup = drawSymbol('fe:hot-beverage', { x: 12, y: -16, size: 62, turn: 24, line: 4 })
const news = drawSymbol('fe:rolled-up-newspaper', { x: 20, y: -4, size: 74, turn: 0, line: 4 })
const cell = drawSymbol('fe:battery', { x: 24, y: 0, size: 76, turn: 70, line: 4 })
const soup = drawSymbol('fe:pot-of-food', { x: 26, y: 0, size: 92, turn: 24, line: 4 })

/**
 * Common placing for single figures: puppet expects the feet at (0, 0). It is spread first, so
 * keys written after it win.
 */
const still = { x: 0, y: 0, shadow: false }

/** A balloon for symbols; its tail points down, to the left or right. */
function balloon(w: number, h: number, side: number, inside: string): string {
  // The tail starts 12 above the lower edge, where the body painted after it covers the seam. Its
  // tip reaches h + 34: with h = 88 that is 122, and the sprite around the balloon must be tall
  // enough for it.
  const tail = side < 0 ? `M${w * 0.2},${h - 12}l-14,46l52,-40Z` : `M${w * 0.8},${h - 12}l14,46l-52,-40Z`
  return (
    figure(
      [
        shape(tail, '#ffffff', { shade: 0, light: 0, line: 0 }),
        shape(rrect(0, 0, w, h, 34), '#ffffff', { shade: 8, light: 0, line: 0 }),
      ],
      5,
    ) + inside
  )
}

const sign = (name: string, x: number, y: number, size: number) =>
  drawSymbol(name, { x, y, size, color: '#b068f2', line: 3 })

/** What the drone says when it wakes up. */
const grumble = () =>
  fixed(
    290,
    140,
    `<g transform="translate(12 10)">${balloon(260, 88, -1, sign('fe:high-voltage', 48, 44, 60) + sign('fe:skull', 104, 44, 52) + sign('fe:cyclone', 160, 44, 52) + sign('fe:bomb', 214, 42, 54))}</g>`,
  )

const alarmed = () =>
  fixed(
    110,
    130,
    `<g transform="translate(10 8)">${balloon(84, 78, -1, figure([shape('M32,14H52L48,44H36Z', '#f25a48', { shade: 3, light: 0, line: 0 }), shape(oval(42, 56, 8), '#f25a48', { shade: 3, light: 0, line: 0 })], 0))}</g>`,
  )

function busStop(): string {
  // The board reaches from -330 to -238 and the pole up to -250, so the board covers the end of
  // the pole. The bus sits at -284, the middle of the board.
  const board = shape(rrect(-46, -330, 92, 92, 16), '#3fa6f5', {
    shade: 8,
    light: 5,
    in: '<rect x="-38" y="-322" width="76" height="76" rx="10" fill="none" stroke="#fff" stroke-width="4"/>',
  })
  return (
    figure([pole('M0,0V-250', '#8fa2c8', 12), board], 4.5) +
    drawSymbol('fe:bus', { x: 0, y: -284, size: 62, line: 0 })
  )
}

/** The drone sulks in a shopping trolley. */
function trolley(): string {
  // The drone comes first, so the cart is painted over it. The battery stays outside the mirrored
  // group and keeps its own direction.
  return (
    `<g transform="translate(-8 -226) rotate(-6) scale(1.5)">${droneStill()}</g>` +
    `<g transform="scale(-1 1)">${drawSymbol('fe:shopping-cart', { x: 0, y: -100, size: 226, line: 5 })}</g>` +
    drawSymbol('fe:low-battery', { x: 128, y: -130, size: 76, turn: 12, line: 4 })
  )
}

/**
 * The driver is painted before the car, which hides the lower part of the body. The symbol is
 * raised by 0.36 of its size: 250 gives y = -90.
 */
const car = (name: string, size: number, who: string) =>
  `${who}${drawSymbol(name, { x: 0, y: -size * 0.36, size, line: 5 })}`

/** Everybody rides on the roof. */
function squad(): string {
  // The riders stand outside the scaled group of the bus. If its scale of 1.24 changes, these
  // heights must be changed by hand to keep them on the roof.
  const on = (x: number, y: number) => ({ x, y, scale: 0.92, shadow: false })
  return (
    hero('momo', { ...on(-168, -184), action: 'win', frame: 10 }) +
    hero('jet', { ...on(98, -182) }) +
    hero('greta', { ...on(-42, -182), held: soup }) +
    `<g transform="scale(1.24)">${vehicleStill('bus', 0)}</g>`
  )
}

/**
 * Widths and heights given to puppet leave out the stick, which adds 96 below: the bus stop
 * becomes 130 by 446, with its feet at (65, 350). The list of numbers after a drawing holds the x
 * of each stick, measured from the middle.
 */
export const PUPPETS: Record<string, Sprite> = {
  // Monday
  pavement: strip(260, '#e9c9b0', flat, tiles('#b98a86')),
  road: strip(130, '#8d84b4', wavy, dashes(66, '#fff0c8')),
  'queue-1': puppet(240, 360, foe('diva', { ...still, mirrored: false, scale: 1.26, held: cup })),
  'queue-2': puppet(240, 360, hero('ollie', { ...still, scale: 1.26, held: cup, frame: 2 })),
  'queue-3': puppet(240, 360, foe('clerk', { ...still, mirrored: false, scale: 1.26, held: news })),
  'queue-4': puppet(240, 360, foe('walker', { ...still, mirrored: false, scale: 1.26 })),
  'bus-stop': puppet(130, 350, busStop()),
  cat: puppet(
    190,
    170,
    `<g transform="scale(-1 1)">${drawSymbol('fe:cat', { x: 0, y: -70, size: 150, line: 5 })}</g>`,
  ),
  alarmed: alarmed(),
  // the car park
  tarmac: strip(260, '#6a62a8', flat, bays),
  kerb: strip(120, '#564c94', wavy, dashes(52, '#ffd86a', 14)),
  finder: puppet(400, 420, hero('rosa', { ...still, scale: 1.55, held: cell })),
  trolley: puppet(400, 420, trolley(), [-50, 60]),
  'peep-1': puppet(
    320,
    330,
    car('fe:automobile', 250, hero('jet', { x: -30, y: -70, scale: 0.9, shadow: false })),
    [-60, 60],
  ),
  'peep-2': puppet(
    320,
    330,
    car(
      'fe:sport-utility-vehicle',
      240,
      hero('momo', { x: 20, y: -64, scale: 0.9, shadow: false, mirrored: true }),
    ),
    [-60, 60],
  ),
  grumble: grumble(),
  // the road
  street: strip(260, '#8a7fb8', flat, dashes(92, '#fff0c8', 14)),
  grass: strip(120, '#6cbc4a', grassy),
  squad: puppet(700, 560, squad(), [-150, 150], 7),
  'away-1': puppet(200, 250, foe('walker', { ...still, scale: 0.95, action: 'run01', frame: 4 })),
  'away-2': puppet(200, 250, foe('clerk', { ...still, scale: 0.95, action: 'run01', frame: 11 })),
}
