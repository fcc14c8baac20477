import { line } from '../draw/details'
import { figure, rrect, shape } from '../draw/draw'
import type { Place } from '../draw/place'
import { bunting, bush, cloud, gradient, props, sun, tuft } from '../scenes/scenery'

const HEIGHT = 1560
/** Where the lawn begins. */
const LAWN = 236

const picket = (x: number) =>
  shape(
    `M${x},${LAWN + 14}V${LAWN - 62}L${x + 15},${LAWN - 78}L${x + 30},${LAWN - 62}V${LAWN + 14}Z`,
    '#fff4dc',
    {
      shade: 5,
    },
  )

const fence = () =>
  figure(
    [
      shape(rrect(-10, LAWN - 46, 740, 13, 4), '#f3dfb6', { shade: 3 }),
      shape(rrect(-10, LAWN - 14, 740, 13, 4), '#f3dfb6', { shade: 3 }),
      ...Array.from({ length: 16 }, (_, i) => picket(6 + i * 46)),
    ],
    3,
    '#8d6a5c',
  )

/** Mown in stripes that come towards the player. */
const stripes = Array.from({ length: 7 }, (_, i) => {
  const [top, bottom] = [(i - 3.5) * 104, (i - 3.5) * 260]
  return i % 2 ? '' : `M${360 + top},${LAWN}H${464 + top}L${620 + bottom},${HEIGHT}H${360 + bottom}Z`
}).join('')

/** The squad lines up in front of its house. */
const garden = () =>
  gradient(0, LAWN, '#49b4f2', '#a8e2fa') +
  sun(600, 96, 120, '#fff3a8', 0.8) +
  cloud(120, 128, 0.7) +
  cloud(420, 108, 0.55, 0.9) +
  bush(70, LAWN, 1.3, '#4fae52') +
  bush(300, LAWN, 1.1, '#5cbb58') +
  bush(520, LAWN, 1.4, '#4fae52') +
  bush(690, LAWN, 1.1, '#5cbb58') +
  fence() +
  gradient(LAWN, HEIGHT, '#8fd66a', '#6cc454', '#4fa84a') +
  `<path d="${stripes}" fill="#fff" opacity=".12"/>` +
  line(`M0,${LAWN}H720`, '#3f8a48', 4, 0.6) +
  bunting(-20, 740, 92, 34, ['#f25a48', '#ffc22e', '#3fa6f5', '#6ccb45', '#b068f2']) +
  props(['sunflower', 34, 300, 66], ['tulip', 74, 306, 46], ['open-mailbox-with-raised-flag', 676, 306, 74]) +
  [
    [110, 690],
    [640, 640],
    [330, 560],
    [60, 640],
    [600, 470],
  ]
    .map(([x, y]) => tuft(x, y, 1, '#4fae52'))
    .join('')

export const place: Place = {
  stills: { 'ui/Formation/texture/garden': { svg: garden, height: HEIGHT, scale: 1 } },
}
