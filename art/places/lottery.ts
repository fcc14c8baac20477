import { glint } from '../draw/details'
import { figure, INK, oval, rrect, shape } from '../draw/draw'
import type { Place } from '../draw/place'
import { blend, box, fixed, halo } from '../ui/plates'

/** A sign with lamps tells the jackpot, and the numbers lie in egg cartons: somebody had many. */

const SIGN = { width: 684, height: 156 }

/** Places of the lamps on the sign's frame. */
const BULBS = [
  ...Array.from({ length: 17 }, (_, i) => [22 + i * 40, 14]),
  ...Array.from({ length: 17 }, (_, i) => [22 + i * 40, SIGN.height - 20]),
  ...[0, 1].flatMap(i => [
    [14, 54 + i * 42],
    [SIGN.width - 14, 54 + i * 42],
  ]),
]

function sign() {
  const { width, height } = SIGN
  const night = blend('#6a3fa0', '#43296f')
  return fixed(
    width,
    height,
    figure(
      shape(rrect(4, 4, width - 8, height - 14, 24), '#ffc62e', {
        shade: 7,
        light: 4,
        in:
          night.def +
          box(26, 25, width - 52, height - 56, 12, INK) +
          box(29, 29, width - 58, height - 63, 10, night.fill) +
          halo(190, 76, 170, '#ff9ad0', 0.5),
      }),
      4,
    ) + BULBS.map(([x, y]) => `<circle cx="${x}" cy="${y}" r="7" fill="#c9822a"/>`).join(''),
  )
}

const bulbs = (odd: number) =>
  fixed(
    SIGN.width,
    SIGN.height,
    BULBS.filter((_, i) => i % 2 === odd)
      .map(
        ([x, y]) =>
          `${halo(x, y, 13, '#fff3a8', 0.9, 0.3)}<circle cx="${x}" cy="${y}" r="6" fill="#fffbe0"/>`,
      )
      .join(''),
  )

const EDGE = 80

/** For a tint. */
const ball = () => fixed(EDGE, EDGE, figure(shape(oval(40, 40, 35), '#ffffff', { shade: 11, light: 0 }), 4))

/** The white spot for its number, and its shine. */
const spot = () =>
  fixed(
    EDGE,
    EDGE,
    `<circle cx="40" cy="41" r="24" fill="#fffdf6"/>` +
      glint(27, 15, 9, 4.5, -28, 0.8) +
      glint(52, 12, 3, 2, 20, 0.7),
  )

/** The front of an egg's place, before the ball. */
const carton = () =>
  fixed(
    96,
    56,
    figure(
      shape('M5,8Q14,4,20,13C30,32,66,32,76,13Q82,4,91,8V42Q91,50,83,50H13Q5,50,5,42Z', '#cfc0a6', {
        shade: 8,
        light: 4,
        in: '<path d="M22,50Q24,36,48,36T74,50Z" fill="#8a7460" opacity=".28"/>',
      }),
      4,
    ),
  )

export const place: Place = {
  atlases: {
    'atlas-Lottery': {
      frames: { sign: sign(), odd: bulbs(1), even: bulbs(0), ball: ball(), spot: spot(), carton: carton() },
    },
  },
}
