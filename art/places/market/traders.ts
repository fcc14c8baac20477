/** Each trader sells from the back of a truck of its own. */
interface Trader {
  sky: string[]
  /** Skyline behind the roof. */
  town: string
  paint: string
  awning: string
  /** Wall behind the keeper, wall behind the goods, and the light on both. */
  hall: string
  room: string
  light: string
  wood: string
  /** On the two boards behind the keeper: symbol, x, size. */
  stock: [upper: [string, number, number][], lower: [string, number, number][]]
  /** On the counter: symbol, x, size. */
  counter: [string, number, number][]
  /** Painted on the rolling door. */
  sign: string
  /** Hangs on the wall: whose head, and what is paid for it. */
  wanted?: [head: string, reward: string]
}

export const TRADERS: Record<string, Trader> = {
  black: {
    sky: ['#39307e', '#6b4bb0', '#f08a9a'],
    town: '#54429c',
    paint: '#3f7f96',
    awning: '#f25a48',
    hall: '#96405a',
    room: '#c06a50',
    light: '#ffd978',
    wood: '#c98a4b',
    stock: [
      [
        ['television', 420, 66],
        ['mantelpiece-clock', 500, 62],
        ['guitar', 574, 70],
        ['money-bag', 640, 54],
      ],
      [
        ['package', 404, 70],
        ['radio', 486, 64],
        ['toolbox', 566, 64],
        ['teddy-bear', 636, 60],
      ],
    ],
    counter: [
      ['cheese-wedge', 92, 74],
      ['bellhop-bell', 400, 46],
    ],
    sign: 'cheese-wedge',
    wanted: ['cheesy', 'cheese-wedge'],
  },
  mystery: {
    sky: ['#2b2a78', '#4a56c0', '#8ac8f0'],
    town: '#4048a0',
    paint: '#6a4fc0',
    awning: '#8e5be0',
    hall: '#5650b0',
    room: '#5650b0',
    light: '#9af0e0',
    wood: '#8a6ad0',
    stock: [
      [
        ['alembic', 420, 64],
        ['owl', 500, 66],
        ['candle', 574, 62],
        ['amphora', 640, 58],
      ],
      [
        ['open-book', 404, 66],
        ['teapot', 486, 58],
        ['old-key', 566, 56],
        ['black-cat', 636, 66],
      ],
    ],
    counter: [
      ['crystal-ball', 92, 84],
      ['bellhop-bell', 400, 46],
    ],
    sign: 'crystal-ball',
  },
  skin: {
    sky: ['#3f8fe0', '#8fd0f8', '#ffe0c8'],
    town: '#7fb4e8',
    paint: '#f08ab0',
    awning: '#2fb3b5',
    hall: '#d0789f',
    room: '#3fa0a8',
    light: '#fff0c0',
    wood: '#f0b070',
    stock: [
      [
        ['top-hat', 420, 62],
        ['dress', 500, 68],
        ['lab-coat', 574, 66],
        ['crown', 640, 54],
      ],
      [
        ['high-heeled-shoe', 404, 58],
        ['kimono', 486, 68],
        ['clutch-bag', 566, 56],
        ['mirror', 636, 66],
      ],
    ],
    counter: [
      ['mirror-ball', 92, 80],
      ['bellhop-bell', 400, 46],
    ],
    sign: 'ample-dress',
  },
}
