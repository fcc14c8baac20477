/*
 * Paints a morning yard as one string, from the sky through houses and fence to grass, terrace and
 * flowers. The layers are drawn in coordinates of their own, and the finished picture is moved
 * down by 140 at the end. The sky therefore starts at -140, and what lies below 1560 falls outside
 * the picture.
 */
import { figure, pole, randoms, shape } from '../../draw/draw'
import { house, skyline } from '../../scenes/houses'
import { cloud, gradient, haze, prop, tuft } from '../../scenes/scenery'
import { halo } from '../../ui/plates'

/** Where the grass begins in the yard's picture, which is 720 x 1700, is 140 lower. */
const YARD_GROUND = 1060

/** 720 x 1700: a yard on a fresh morning. */
export const YARD_HEIGHT = 1700

export function yard(): string {
  // The two houses share this one in turn; the skyline gets its own, so changing it leaves the
  // houses as they are.
  const random = randoms(12)
  // Fifteen slats, 42 wide and 52 apart, run from x -20 to 750 with gaps of 10. Their feet at y
  // 1090 reach below the grass line at 1060, so the grass, which comes later, hides them.
  const slats = Array.from({ length: 15 }, (_, i) => {
    const x = i * 52 - 20
    // Slats 1, 5, 9 and 13 are a little darker, so the fence doesn't look like one flat strip.
    return shape(`M${x},1090V952L${x + 21},930L${x + 42},952V1090Z`, i % 4 === 1 ? '#f6e2c0' : '#fff4dc', {
      shade: 7,
      light: 4,
      line: 2,
    })
  })
  // The rails stand before the slats in their figure and so lie behind them. On the terrace each
  // row of boards has two joints, 360 apart, and the remainder by 720 shifts them from row to row:
  // 90 and 450 in row 0, 353 and 713 in row 1.
  const drawn = [
    gradient(-140, YARD_GROUND, '#3fb2f0', '#6cc9f8', '#a8e4fb', '#e2f8f4'),
    halo(430, 760, 460, '#fff8d0', 0.6),
    cloud(200, -20, 1, 0.8),
    cloud(130, 330, 1.2, 0.9),
    cloud(420, 470, 0.9, 0.8),
    cloud(640, 640, 1.1, 0.8),
    cloud(80, 720, 1, 0.7),
    cloud(330, 200, 0.9, 0.8),
    cloud(600, 120, 1, 0.8),
    skyline(1000, '#a6d6ee', randoms(4), 260, 19),
    haze(
      house(70, 1010, 200, 330, '#f4a0a0', random, { awning: '#f25a48', vines: true }) +
        house(660, 1010, 210, 290, '#9fc4f4', random, { awning: '#2fb3b5', vines: true }),
      '#d8f0fa',
      0.42,
    ),
    figure([pole('M-10,1040H730M-10,982H730', '#e8cfa0', 14), slats], 3, '#8a7a8a'),
    gradient(YARD_GROUND, 1700, '#a4dd62', '#84cc52', '#66b348'),
    `<path d="M-10,1066Q60,1044,130,1062T280,1060T440,1064T600,1058T740,1066V1090H-10Z" fill="#a4dd62"/>`,
    ...Array.from({ length: 9 }, (_, i) =>
      tuft(40 + ((i * 197) % 680), 1100 + i * 62, 0.8 + (i % 3) * 0.2, '#6cba4a'),
    ),
    // the terrace, where the button lies
    figure(
      shape('M-20,1288H740V1720H-20Z', '#f2c48c', {
        shade: 0,
        light: 8,
        in: Array.from(
          { length: 7 },
          (_, i) =>
            `<path d="M-20,${1352 + i * 60}H740" stroke="#c98a54" stroke-width="5"/><path d="M${(i * 263 + 90) % 720},${1292 + i * 60}v60M${(i * 263 + 450) % 720},${1292 + i * 60}v60" stroke="#c98a54" stroke-width="4"/>`,
        ).join(''),
      }),
      5,
    ),
    prop('sunflower', 36, 1090, 110),
    prop('tulip', 694, 1090, 90),
    prop('tulip', 650, 1100, 70),
  ]
  // After this shift the sky starts at y 0 and the grass at 1200. New pieces belong in the array,
  // with y values 140 less than in the picture.
  return `<g transform="translate(0 140)">${drawn.join('')}</g>`
}
