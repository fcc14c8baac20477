/*
 * Builds a tall moonlit scene by joining layers from back to front: sky, moon, skyline, hazed
 * houses, trees and bats, then the ground with its patch of light and its tufts. The horizon
 * constant ties them together, and the layers behind reach a little below it so that the ground
 * can cover their feet.
 */
import { randoms } from '../../draw/draw'
import { skyline } from '../../scenes/houses'
import { cloud, gradient, haze, prop, props, stars, tuft } from '../../scenes/scenery'
import { halo } from '../../ui/plates'

/**
 * The ground gradient ends at a literal 1700, which has to change along with this.
 */
export const NIGHT_HEIGHT = 1700

/** Where the ground begins. */
const NIGHT_GROUND = 1000

export function pumpkinNight(): string {
  const random = randoms(31)
  // Scattered by remainders instead of the random function, so the number of stars can change
  // without touching the skyline. Star 0 is at 30,60 with size 5; star 4 is at 154,608 with size 5
  // again, as the sizes repeat after four.
  const sky = Array.from({ length: 34 }, (_, i): [number, number, number] => [
    (i * 211 + 30) % 720,
    60 + ((i * 137) % 640),
    5 + (i % 4) * 2.4,
  ])
  // The foot of the trunk is at 0,0, so a flip of -1 mirrors the tree about its own trunk. With x
  // 694 and k 1.25 the branch tip at 84 lands 105 to the left, at 589.
  const tree = (x: number, y: number, k: number, flip: number) =>
    `<g transform="translate(${x} ${y}) scale(${k * flip} ${k})" fill="none" stroke="#1d4f72" stroke-linecap="round"><path d="M0,0Q-8,-90,8,-160" stroke-width="30"/><path d="M4,-120Q40,-160,84,-170M60,-166Q76,-190,74,-214M8,-156Q-20,-210,-62,-222M-34,-212Q-38,-240,-28,-262M8,-156Q24,-210,22,-260" stroke-width="13"/></g>`
  // The light on the ground is a halo squashed to 0.26 of its height, about 120 instead of 460. It
  // is drawn at 0,0 and moved afterwards, since the scale would otherwise shift its middle too.
  return [
    gradient(0, NIGHT_GROUND + 20, '#1b2360', '#23408a', '#2a78a0', '#52b8a6', '#b6eea6'),
    stars(sky),
    halo(360, 700, 560, '#fff3a8', 0.75),
    `<circle cx="360" cy="640" r="306" fill="#fff2b4"/><circle cx="360" cy="640" r="290" fill="#fffbdc"/>`,
    `<g fill="#f3dc96" opacity=".65"><circle cx="180" cy="520" r="34"/><circle cx="560" cy="600" r="44"/><circle cx="500" cy="440" r="22"/><circle cx="250" cy="420" r="16"/></g>`,
    cloud(70, 480, 1.1, 0.5, '#7ab0d8'),
    cloud(660, 420, 0.9, 0.45, '#7ab0d8'),
    cloud(640, 250, 0.8, 0.3, '#6a90c8'),
    skyline(NIGHT_GROUND, '#2f7f9c', random, 300, 13),
    haze(prop('derelict-house', 40, 1000, 240) + prop('derelict-house', 690, 1000, 210), '#2f7f9c', 0.45),
    tree(28, 1010, 1.3, 1),
    tree(694, 1010, 1.25, -1),
    haze(
      props(['bat', 110, 480, 80, { turn: -12 }], ['bat', 620, 500, 64, { turn: 14 }], ['bat', 560, 330, 44]),
      '#1d3f72',
      0.35,
    ),
    gradient(NIGHT_GROUND - 8, 1700, '#7a5ac0', '#5a409c', '#3d2c78', '#33246a'),
    `<rect y="${NIGHT_GROUND - 10}" width="720" height="7" fill="#3b2a78"/>`,
    `<g transform="translate(360 1040) scale(1 .26)">${halo(0, 0, 460, '#ffd070', 0.6)}</g>`,
    props(['candy', 28, 1172, 46, { turn: -20 }], ['lollipop', 694, 1186, 56, { turn: 16 }]),
    ...(
      [
        [30, 1050, 0.9],
        [700, 1056, 0.9],
        [12, 1250, 1.2],
        [704, 1240, 1.2],
        [30, 1440, 1.2],
        [690, 1420, 1.2],
      ] as const
    ).map(([x, y, k]) => tuft(x, y, k, '#5fc0a0')),
  ].join('')
}
