/*
 * Paints a morning above a wooden roof as one string, from back to front. Rays and halo share a
 * middle near 360,640; clouds, two hazed skylines and a helicopter follow, and then the roof
 * covers everything that reaches below it. The boards, the light and the props lie on the roof and
 * so come last.
 */
import { randoms } from '../../draw/draw'
import { skyline } from '../../scenes/houses'
import { bunting, cloud, gradient, haze, prop, props } from '../../scenes/scenery'
import { halo } from '../../ui/plates'

export const ROOFS_HEIGHT = 1700

/** Where the roof begins. */
const ROOF = 1000

/** A comic's morning: rays behind the one who is called. */
function burst(x: number, y: number): string {
  // A wedge fills the first half of its step, so 9 degrees of ray are followed by 9 degrees of
  // sky.
  const wedge = (i: number) => {
    // A step is a twentieth of a turn, or 18 degrees. Around 360,640, step 0 gives 1860,640 and
    // step 0.5 gives 1842,875. The reach of 1500 is more than the way to the farthest corner,
    // about 1119, so no ray ends inside the picture.
    const at = (step: number) => {
      const angle = (step / 20) * Math.PI * 2
      return `L${(x + 1500 * Math.cos(angle)).toFixed()},${(y + 1500 * Math.sin(angle)).toFixed()}`
    }
    return `M${x},${y}${at(i)}${at(i + 0.5)}Z`
  }
  return `<path d="${Array.from({ length: 20 }, (_, i) => wedge(i)).join('')}" fill="#fff" opacity=".16"/>`
}

/** The roof of the city's highest house, from which heroes are called. */
export function heroRoofs(): string {
  // The two skylines take their numbers from it one after the other, so swapping them changes
  // both.
  const random = randoms(47)
  const planks = Array.from(
    { length: 8 },
    (_, i) => `<path d="M-10,${ROOF + 60 + i * 84}H730" stroke="#b0603f" stroke-width="7" opacity=".45"/>`,
  )
  // The pale ledge runs from y 974 to 1008 and hides the seam at 992, where the roof meets the
  // sky.
  return [
    gradient(0, ROOF + 20, '#2a6fd8', '#3fa0ee', '#7fd0f5', '#ffe9a8'),
    burst(360, 640),
    halo(360, 660, 470, '#fff6c4', 0.85),
    cloud(96, 330, 1.2, 0.95),
    cloud(640, 250, 1, 0.9),
    cloud(610, 520, 0.8, 0.8),
    cloud(60, 610, 0.8, 0.8),
    haze(skyline(ROOF, '#6a8fd0', random, 420, 11), '#bfe4fb', 0.35),
    haze(skyline(ROOF, '#5878c0', random, 220, 15), '#a8d4f5', 0.2),
    haze(prop('helicopter', 590, 400, 92), '#7fb8ea', 0.3),
    gradient(ROOF - 8, ROOFS_HEIGHT, '#e89a62', '#d07a50', '#a8584a', '#7a4048'),
    `<rect y="${ROOF - 26}" width="720" height="34" fill="#f6c890"/><rect y="${ROOF + 4}" width="720" height="8" fill="#8a4a40"/>`,
    ...planks,
    `<g transform="translate(360 1046) scale(1 .26)">${halo(0, 0, 460, '#fff0b0', 0.7)}</g>`,
    bunting(6, 714, 960, 30, ['#f25a48', '#ffce3a', '#3fa6f5', '#6ccb45']),
    props(
      ['potted-plant', 40, 1064, 84],
      ['satellite-antenna', 684, 1070, 96],
      ['basketball', 30, 1210, 48],
      ['toolbox', 692, 1230, 62],
    ),
  ].join('')
}
