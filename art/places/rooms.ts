import { dark, figure, lite, mix, oval, shape } from '../draw/draw'
import type { Place } from '../draw/place'
import { drawSymbol } from '../icons/icon'
import { haze } from '../scenes/scenery'

/** The picture keeps its middle where the partner's feet are. */
const HEIGHT = 1800
const FEET = HEIGHT / 2
const WALL_END = FEET - 76

type Thing = [symbol: string, x: number, y: number, size: number, turn?: number]

interface Room {
  paper: string
  stripe: string
  floor: string
  rug: string
  /** On the floor; `y` is where it stands, counted from the feet upwards. */
  things: Thing[]
  hung: Thing[]
}

/** The rooms of the squad's house, as the house shows them from outside. */
const rooms: Room[] = [
  {
    paper: '#7fd4c8',
    stripe: '#95e0d2',
    floor: '#e2a468',
    rug: '#f2705a',
    things: [['couch-and-lamp', 360, 60, 470]],
    hung: [
      ['framed-picture', 590, 350, 118, 3],
      ['framed-picture', 128, 380, 86, -4],
    ],
  },
  {
    paper: '#ffc56e',
    stripe: '#ffd488',
    floor: '#c98a5e',
    rug: '#4fa8e0',
    things: [
      ['guitar', 118, 64, 230],
      ['potted-plant', 610, 60, 210],
    ],
    hung: [['window', 360, 260, 230]],
  },
  {
    paper: '#f7a3bd',
    stripe: '#fcb8cc',
    floor: '#dba070',
    rug: '#8d6fd0',
    things: [
      ['bed', 330, 60, 430],
      ['teddy-bear', 640, 52, 130],
    ],
    hung: [['mantelpiece-clock', 600, 330, 120]],
  },
  {
    paper: '#8fc4f4',
    stripe: '#a6d2f8',
    floor: '#d69a68',
    rug: '#f7d154',
    things: [
      ['bathtub', 350, 56, 430],
      ['duck', 640, 46, 100],
    ],
    hung: [['mirror', 590, 330, 150]],
  },
  {
    paper: '#a9d977',
    stripe: '#bce48e',
    floor: '#cf9262',
    rug: '#e5508e',
    things: [
      ['television', 126, 70, 230],
      ['chair', 606, 60, 230],
    ],
    hung: [['trophy', 600, 380, 110]],
  },
]

const stripes = ({ paper, stripe }: Room) => {
  const bands = Array.from({ length: 8 }, (_, i) => `M${45 + i * 90},0V${WALL_END}`).join('')
  return `<rect width="720" height="${WALL_END}" fill="${paper}"/><path d="${bands}" stroke="${stripe}" stroke-width="38"/>`
}

/** Boards that run towards whoever looks in. */
const floor = ({ floor: wood }: Room) => {
  const boards = Array.from({ length: 15 }, (_, i) => {
    const x = (i - 7) * 66
    return `M${360 + x},${WALL_END}L${360 + x * 5},${HEIGHT}`
  }).join('')
  return (
    `<rect y="${WALL_END}" width="720" height="${HEIGHT}" fill="${wood}"/>` +
    `<path d="${boards}" stroke="${dark(wood, 0.3)}" stroke-width="4" opacity=".5"/>` +
    `<rect y="${WALL_END - 30}" width="720" height="32" fill="#fff1cf"/>` +
    `<path d="M0,${WALL_END - 31}H720M0,${WALL_END + 2}H720" stroke="${dark(wood, 0.45)}" stroke-width="4"/>`
  )
}

const rug = ({ rug: color }: Room) =>
  figure(
    [
      shape(oval(360, FEET + 8, 236, 54), color, {
        shade: 9,
        in: `<ellipse cx="360" cy="${FEET + 4}" rx="196" ry="40" fill="none" stroke="${lite(color, 0.45)}" stroke-width="9"/>`,
      }),
    ],
    4.5,
  )

function draw(room: Room) {
  const put = ([symbol, x, y, size, turn]: Thing, middle: number) =>
    drawSymbol(`fe:${symbol}`, { x, y: middle - y, size, turn, line: 5 })
  return (
    stripes(room) +
    `<rect width="720" height="70" fill="#4a2277" opacity=".16"/>` +
    floor(room) +
    haze(
      room.hung.map(thing => put(thing, FEET)).join('') +
        room.things.map(thing => put(thing, FEET - thing[3] / 2 + 30)).join(''),
      mix(room.paper, '#ffffff', 0.3),
      0.24,
    ) +
    rug(room)
  )
}

/** Where each of the squad lives: large, for whoever is at home. */
export const place: Place = {
  stills: Object.fromEntries(
    rooms.map((room, i) => [
      `ui/Partner/texture/room${i + 1}`,
      { svg: () => draw(room), height: HEIGHT, scale: 1 },
    ]),
  ),
}
