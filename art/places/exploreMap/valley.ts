/*
 * Paints the ground of the map in two stages. Everything flat comes first in a fixed order:
 * meadow, footpath, brook, road and bridge. Whatever stands upright is collected as pairs of a
 * depth and a drawing, sorted by that depth and laid on top, so near things cover far ones. One
 * seeded random sequence runs through the meadow and on into the houses.
 */
import { mix, randoms } from '../../draw/draw'
import { house } from '../../scenes/houses'
import { bush, gradient, prop, tuft } from '../../scenes/scenery'

/** The ground of an exploration map, one picture below the clouds: 9 by 18 tiles seen from above and in front. */
const TILE = { width: 80, height: 54 }
/**
 * Nine tiles of 80 make the width of 720, and 18 tiles of 54 make a height of 972.
 */
export const VALLEY = { width: 720, height: 18 * TILE.height }

/** Things that stand are drawn from the back to the front. */
type Standing = [y: number, svg: string]

/**
 * Both ways begin and end outside the picture, the road at y 1010 and -20, the brook at x -20 and
 * 740, so their round ends are not seen.
 */
const ROAD =
  'M560,1010C560,900,640,880,600,800C556,716,330,760,300,660C272,570,470,560,470,450C470,330,250,380,250,260C250,160,420,150,420,-20'
const BROOK = 'M-20,470C80,440,110,520,220,500C330,482,360,420,480,400C600,380,640,330,740,340'

const shadow = (x: number, y: number, w: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="${w}" ry="${w * 0.24}" fill="#3b2447" opacity=".2"/>`

/**
 * The foot line y doubles as the sorting key. The shadow is part of the same string, so it falls
 * over things farther back and under those in front.
 */
const tree = (x: number, y: number, size: number, kind = 'deciduous-tree'): Standing => [
  y,
  shadow(x, y - 2, size * 0.34) + prop(kind, x, y, size),
]
const thing = (name: string, x: number, y: number, size: number, turn = 0): Standing => [
  y,
  shadow(x, y - 2, size * 0.42) + prop(name, x, y, size, { turn }),
]

export function valley(): string {
  // All scattered parts draw from this one sequence, so the order of the calls is part of the
  // picture. Lawn, grass and flowers use 184 + 280 + 120 = 584 numbers before the first house gets
  // its turn; one more call up here changes everything after it.
  const random = randoms(21)
  // The house is drawn around 0,0 at full size and then moved and scaled. A width of 170 at k 0.5
  // becomes 85, and the shadow with its radius of 52.7 shows about 10 on either side.
  const home = (
    x: number,
    y: number,
    w: number,
    h: number,
    color: string,
    style: Parameters<typeof house>[6],
    k = 0.5,
  ): Standing => [
    y,
    `<ellipse cx="${x}" cy="${y}" rx="${w * k * 0.62}" ry="10" fill="#3b2447" opacity=".2"/><g transform="translate(${x} ${y}) scale(${k})">${house(0, 0, w, h, mix(color, '#fff4e0', 0.1), random, style)}</g>`,
  ]
  const lawn = Array.from({ length: 46 }, () => {
    const [x, y, r] = [random() * 720, random() * 980, 30 + random() * 50]
    return `<ellipse cx="${x.toFixed()}" cy="${y.toFixed()}" rx="${r.toFixed()}" ry="${(r * 0.4).toFixed()}" fill="${random() < 0.5 ? '#c3ea82' : '#86c74e'}" opacity=".38"/>`
  })
  const grass = Array.from({ length: 70 }, () =>
    tuft(random() * 720, random() * 980, 0.34 + random() * 0.26, random() < 0.5 ? '#78c046' : '#c8ee8a'),
  )
  const flowers = Array.from({ length: 60 }, (_, i) => {
    const [x, y] = [(random() * 720).toFixed(), (random() * 980).toFixed()]
    return `<g transform="translate(${x} ${y}) scale(.62)" fill="${['#fff', '#ffd84a', '#ff9ab4'][i % 3]}"><circle cx="-5" r="4"/><circle cx="5" r="4"/><circle cy="-5" r="4"/><circle cy="5" r="4"/><circle r="3.5" fill="#ff9a2e"/></g>`
  })
  const stroke = (d: string, color: string, width: number, extra = '') =>
    `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" ${extra}/>`
  // One path stroked again and again, each time narrower, so the wider strokes remain as edges: 62
  // under 54 leaves a green bank of 4 on each side. The light water is 6 narrower and 3 lower, so
  // on a level stretch the dark blue shows 6 at the top and nothing at the bottom.
  const brook =
    stroke(BROOK, '#5f9a48', 62) +
    stroke(BROOK, '#e9d59a', 54) +
    stroke(BROOK, '#3f9fd0', 42) +
    `<g transform="translate(0 3)">${stroke(BROOK, '#6fd0f2', 36)}</g>` +
    stroke(BROOK, '#d5f6ff', 4, 'stroke-dasharray="26 44" opacity=".8"')
  const road =
    stroke(ROAD, '#6a9a48', 66) +
    stroke(ROAD, '#fff2d4', 58) +
    stroke(ROAD, '#8583ae', 48) +
    `<g transform="translate(0 3)">${stroke(ROAD, '#a3a1c6', 44)}</g>` +
    stroke(ROAD, '#fff2cf', 5, 'stroke-dasharray="20 22"')
  /** The part of the road above the water. */
  const span = 'M470,476V450C470,414,450.2,393.3,422.5,378.7'
  // The span must follow ROAD: a straight piece from y 476 to 450, then the first 30 percent of
  // the curve from 470,450 to 250,260, split off exactly. If that curve moves, these points have
  // to be worked out anew. There is no round cap here, so the bridge ends square.
  const deck = (color: string, width: number, extra = '') =>
    `<path d="${span}" fill="none" stroke="${color}" stroke-width="${width}" ${extra}/>`
  const bridge =
    `<g transform="translate(0 12)" opacity=".25">${deck('#3b2447', 84)}</g>` +
    deck('#5f4a70', 86) +
    deck('#f2705a', 79) +
    deck('#ffb0a0', 79, 'stroke-dasharray="4 12"') +
    deck('#5f4a70', 60) +
    deck('#e0b080', 55) +
    deck('#b98a60', 55, 'stroke-dasharray="3 11"')
  // The first number of a pair decides only the painting order. The bushes give theirs by hand,
  // apart from the position in their drawing.
  const standing: Standing[] = [
    tree(60, 300, 84, 'evergreen-tree'),
    home(560, 262, 170, 200, '#f08f8f', { sign: 'teddy-bear', signColor: '#8fe0f5', awning: '#2fb3b5' }),
    thing('fountain', 460, 306, 62),
    tree(560, 336, 74),
    home(166, 404, 180, 190, '#f5cf6a', { sign: 'doughnut', signColor: '#ff9ab4', awning: '#f2709a' }, 0.46),
    tree(40, 392, 70),
    tree(350, 352, 62, 'evergreen-tree'),
    tree(384, 366, 52, 'evergreen-tree'),
    thing('playground-slide', 610, 534, 80),
    thing('hut', 372, 556, 76),
    tree(416, 566, 58),
    tree(690, 560, 78),
    tree(20, 700, 84),
    thing('fuel-pump', 440, 690, 62),
    thing('oil-drum', 484, 694, 40),
    thing('taxi', 470, 790, 66, -6),
    home(
      186,
      800,
      180,
      190,
      '#f2a65a',
      { vines: true, awning: '#f25a48', sign: 'joystick', signColor: '#c9b0f5' },
      0.54,
    ),
    tree(102, 812, 76),
    thing('teddy-bear', 262, 814, 40, 8),
    thing('shopping-cart', 312, 846, 42, 10),
    tree(690, 744, 80),
    [900, bush(690, 900, 0.6, '#7fc950')],
    [620, bush(250, 560, 0.42, '#7fc950')],
    [470, bush(560, 470, 0.42, '#98d558')],
    thing('rock', 402, 470, 30),
    tree(330, 448, 50),
    thing('sunflower', 236, 716, 34),
    thing('sunflower', 262, 724, 38),
    thing('sunflower', 212, 728, 34),
    tree(556, 760, 60),
    tree(300, 900, 60),
    thing('construction', 536, 660, 46),
    [880, bush(372, 880, 0.5, '#98d558')],
  ]
  // The footpath comes before the road, which covers its end near 300,664. Sorting is by number
  // and keeps the list order for equal depths: the taxi at 790 is painted before the house at 800,
  // and the shopping cart at 846 after both.
  return (
    gradient(-60, VALLEY.height + 60, '#d6efab', '#a9dc6c', '#8fd058') +
    lawn.join('') +
    grass.join('') +
    flowers.join('') +
    stroke('M150,700C210,716,250,690,300,664', '#d9b878', 30) +
    stroke('M150,700C210,716,250,690,300,664', '#f0d49a', 24) +
    brook +
    road +
    bridge +
    standing
      .sort(([a], [b]) => a - b)
      .map(([, svg]) => svg)
      .join('')
  )
}
