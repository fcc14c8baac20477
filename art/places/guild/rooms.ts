/*
 * Paints the hallway, the cork wall and the store, each as one SVG string 720 wide and ROOM_HEIGHT
 * high. The hallway borrows bricks, lamps and roof from the hall, while the other two build their
 * own walls. In all three, later layers cover the edges of earlier ones.
 */
import { line } from '../../draw/details'
import { figure, randoms, rrect, shape } from '../../draw/draw'
import { bunting, gradient, props } from '../../scenes/scenery'
import { box, halo } from '../../ui/plates'
import { bricks, hanging, rafters } from './hall'

/** The other rooms of the station, as high as the tallest phones. */
export const ROOM_HEIGHT = 1700

const FLAGS = ['#ffce3a', '#3fa6f5', '#fff4dc', '#6ccb45', '#f25a48']

/** The hallway with its hooks: whoever comes or stays hangs his things here. */
export function hallway(): string {
  const floor = 1120
  // The seam at 360 stays upright and the others spread, from 60 apart at the wall to 132 at the
  // bottom. The 1700 here has to match ROOM_HEIGHT.
  const seams = Array.from({ length: 13 }, (_, i) => `M${i * 60},${floor}L${360 + (i * 60 - 360) * 2.2},1700`)
  return (
    bricks(80, floor) +
    rafters() +
    hanging(62, 214) +
    hanging(658, 214) +
    bunting(-10, 370, 100, 20, FLAGS) +
    bunting(350, 730, 100, 20, FLAGS) +
    figure(
      shape(rrect(-20, floor - 30, 760, 40, 0), '#f6e3bd', {
        shade: 6,
        in: `<rect x="-20" y="${floor - 24}" width="760" height="12" fill="#e5493f"/>`,
      }),
      3,
      '#5c3560',
    ) +
    gradient(floor + 10, 1700, '#cb8872', '#ebb07c', '#9c6288') +
    line(seams.join(''), '#6a3560', 3, 0.28)
  )
}

/** A board of cork as large as the wall. */
export function cork(): string {
  const random = randoms(9)
  // Four draws for each speck: x, y, width and colour. Rounding keeps the text of 900 ellipses
  // short.
  const specks = Array.from({ length: 900 }, () => {
    const [x, y] = [random() * 720, random() * ROOM_HEIGHT]
    return `<ellipse cx="${x.toFixed()}" cy="${y.toFixed()}" rx="${(2 + random() * 5).toFixed(1)}" ry="2.5" fill="${random() < 0.5 ? '#a8683a' : '#f0c48a'}" opacity=".45"/>`
  })
  // Posts of 40, of which 16 show at either side: -24 to 16 and 704 to 744. They overrun by 20
  // above and below, so their ends stay out of sight.
  const frame = (x: number) =>
    figure(shape(rrect(x, -20, 40, 1740, 4), '#8f5238', { shade: 6, light: 5 }), 4, '#4a2c5c')
  return (
    gradient(0, ROOM_HEIGHT, '#d89a5c', '#cc8a50', '#b87848') +
    specks.join('') +
    halo(360, 420, 520, '#fff0b0', 0.3) +
    frame(-24) +
    frame(704)
  )
}

/** Shelves behind the counter, under a striped awning. */
export function store(): string {
  // Ten strips of 72 fill the 720. Each hangs to 148 and closes in half an ellipse 30 deep, ending
  // at 178.
  const stripes = Array.from(
    { length: 10 },
    (_, i) =>
      `<path d="M${i * 72},70h72v78a36,30 0 0 1 -72,0Z" fill="${i % 2 ? '#fff4dc' : '#2fa8a8'}" stroke="#3b2447" stroke-width="4"/>`,
  )
  // `y` is the top of the board, the same 330 that is given to the toys on it. `map` also passes
  // an index, so a second parameter here would receive that.
  const shelf = (y: number) =>
    box(0, y, 720, 16, 0, '#e0a060') + box(0, y + 16, 720, 10, 0, '#4a2277', 'opacity=".28"')
  // The awning follows the shelves and the glow, and the wooden board comes last to hide the
  // strips' upper edge at 70.
  return (
    gradient(0, ROOM_HEIGHT, '#8a4f6a', '#a8607a', '#7a4a78') +
    line(Array.from({ length: 10 }, (_, i) => `M${i * 80},0V${ROOM_HEIGHT}`).join(''), '#5a2a5e', 3, 0.35) +
    [330, 1530].map(shelf).join('') +
    props(
      ['teddy-bear', 70, 330, 110],
      ['lollipop', 160, 330, 80],
      ['wrapped-gift', 560, 330, 96],
      ['soccer-ball', 660, 330, 84],
    ) +
    halo(360, 300, 420, '#fff0b0', 0.35) +
    stripes.join('') +
    box(0, 0, 720, 74, 0, '#c07a48') +
    box(0, 62, 720, 12, 0, '#8f5238')
  )
}
