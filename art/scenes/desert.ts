/*
 * Composes the desert as the five layers of a `Scene`, each a string of SVG markup. `desert`
 * places the props and passes its seeded generator to `ground`, where the sand ripples use it.
 * Mesas, wreck and drifts are drawn from their own measures, the other things come from the shared
 * scenery helpers. Heights tie the layers together: the ground starts at y 584, and what stands
 * behind it has its foot a little lower.
 */
import { line } from '../draw/details'
import { figure, randoms, rrect, shape } from '../draw/draw'
import type { Scene } from './scene'
import {
  billboard,
  cloud,
  gradient,
  haze,
  hills,
  PROPS_HAZE,
  props,
  puddle,
  SCENE_WIDTH,
  sun,
  tuft,
  wrap,
} from './scenery'

/**
 * (x, y) is the middle of the foot, and nearly all offsets are shares of w and h. With 200, 570,
 * 330, 220 the foot runs from 35 to 365 and the top lies at 350. The last path shades the right
 * flank and repeats the body's 0.22, 0.28 and 0.62, so these must change together.
 */
const mesa = (x: number, y: number, w: number, h: number, color: string) =>
  `<path d="M${x - w / 2},${y}L${x - w * 0.34},${y - h * 0.7}L${x - w * 0.3},${y - h}H${x + w * 0.22}L${x + w * 0.28},${y - h * 0.62}L${x + w / 2},${y}Z" fill="${color}"/>` +
  `<path d="M${x - w * 0.31},${y - h * 0.86}H${x + w * 0.24}l4,${h * 0.16}H${x - w * 0.34}Z" fill="#fff" opacity=".18"/>` +
  `<path d="M${x + w * 0.05},${y - h}H${x + w * 0.22}L${x + w * 0.28},${y - h * 0.62}L${x + w / 2},${y}H${x + w * 0.16}Z" fill="#a0448a" opacity=".13"/>`

/** An airliner that came down nose first. */
function wreck(x: number, y: number): string {
  // The red stripe runs from -160 to 230, past the hull at both ends, so no gap is left at its
  // slanted edges. The nine windows start at -88 and end at 133.
  const hull = shape(
    'M-150,-40C-150,-74,-120,-84,-70,-84H150L190,-150H216L204,-60C200,-30,170,-22,120,-20H-90C-130,-20,-150,-26,-150,-40Z',
    '#f4f0ea',
    {
      shade: 16,
      light: 5,
      in:
        '<path d="M-160,-46H230V-36H-160Z" fill="#f25a48"/>' +
        Array.from(
          { length: 9 },
          (_, i) => `<rect x="${-88 + i * 26}" y="-68" width="13" height="16" rx="6" fill="#5aa8d8"/>`,
        ).join(''),
    },
  )
  const wing = shape('M10,-40L96,-40L40,26H-20Z', '#c9d3e4', { shade: 8 })
  const patch = shape(rrect(96, -78, 40, 26, 5), '#d99a5b', { shade: 3 })
  // A negative turn lowers the left end: the nose at -150 sinks by about 34, while the fin at 216
  // rises by about 49.
  return `<g transform="translate(${x} ${y}) rotate(-13)">${figure([hull, patch, wing], 4, '#6a4a70')}</g>`
}

/** Sand with an old highway that the wind covers. */
function ground(random: () => number): string {
  const ripples = Array.from({ length: 40 }, () => {
    const [x, y, w] = [random() * 1340 + 20, 620 + random() * 640, 40 + random() * 90]
    // `t` mirrors the control point of `q`, so the first half of a ripple arches up and the second
    // half dips by the same amount.
    return line(`M${x},${y}q${w / 4},-9,${w / 2},0t${w / 2},0`, '#d08c50', 4, 0.45)
  })
  // Here w is half of the width: `drift(190, 748, 150)` reaches from 40 to 340. Its foot at y + 6
  // = 754 lies below the road's edge line, which ends at 752, so the sand buries that line.
  const drift = (x: number, y: number, w: number) =>
    `<path d="M${x - w},${y + 6}C${x - w * 0.5},${y - 26},${x + w * 0.4},${y - 30},${x + w},${y + 6}Z" fill="#f2c47a"/><path d="M${x - w * 0.6},${y - 8}C${x - w * 0.3},${y - 24},${x + w * 0.2},${y - 24},${x + w * 0.5},${y - 12}" stroke="#ffe3a4" stroke-width="6" stroke-linecap="round" fill="none"/>`
  // The dashes start at 50, 230 and so on up to 1310, and their lower edge is set back to the
  // left, which makes them slant.
  const dashes = Array.from(
    { length: 8 },
    (_, i) => `<path d="M${i * 180 + 50},850h86l-9,14h-88Z" fill="#ffe9b8" opacity=".85"/>`,
  )
  // The heights leave the road between 744 and 966 free; a stone moved in there would lie on the
  // asphalt.
  const stones = props(
    ['rock', 130, 706, 44],
    ['rock', 560, 1010, 52],
    ['rock', 990, 712, 40],
    ['rock', 1320, 1000, 56],
    ['bone', 420, 1090, 50, { turn: 30 }],
    ['bone', 1180, 1130, 44, { turn: -40 }],
    ['skull', 880, 1120, 46],
  )
  // The order matters: road over sand, then edge lines and dashes, then the drifts that bury parts
  // of them. The ripples come after the road and may cross it, as if sand had blown over.
  return (
    gradient(584, 1290, '#f7d38a', '#eeb96a', '#dc9a55') +
    gradient(744, 966, '#a793ab', '#8d7b99') +
    `<rect y="744" width="${SCENE_WIDTH}" height="8" fill="#ffe9b8" opacity=".7"/><rect y="958" width="${SCENE_WIDTH}" height="8" fill="#ffe9b8" opacity=".5"/>` +
    dashes.join('') +
    wrap(
      [
        drift(190, 748, 150),
        drift(760, 746, 210),
        drift(1250, 750, 170),
        drift(430, 970, 230),
        drift(1010, 972, 190),
      ].join(''),
    ) +
    ripples.join('') +
    wrap(
      stones +
        [
          tuft(300, 690, 0.8, '#a9c25a'),
          tuft(760, 1000, 0.9, '#a9c25a'),
          tuft(1140, 1040, 0.8, '#c2c25a'),
          tuft(60, 1030, 1, '#a9c25a'),
        ].join(''),
    )
  )
}

/** A theme park in the dunes, long after its last season. */
export function desert(): Scene {
  // Nothing but the ripples draws from this generator, so a change in their number leaves the
  // other things where they are.
  const random = randoms(21)
  const air = '#ffd9a0'
  // The hills of `mid` use 584 and #f7d38a, the upper edge and first colour of the ground's
  // gradient, so hills and sand run into each other; change both together. Things in `mid` have
  // their feet at 590 to 640. Where the ground is painted over them it hides whatever is below
  // 584, so the statue at 640 looks sunk deepest. The far props get a haze colour of their own,
  // the nearer ones share `air`.
  return {
    sky:
      gradient(0, 650, '#ff8f6b', '#ffb877', '#ffdf9e', '#fff3cf') +
      sun(250, 320, 240, '#fff0a0', 0.6) +
      [
        cloud(560, 130, 1, 0.75, '#ffd9c0'),
        cloud(140, 110, 0.7, 0.65, '#ffd9c0'),
        cloud(420, 230, 0.55, 0.6, '#ffd9c0'),
      ].join(''),
    far:
      wrap(
        [
          mesa(200, 570, 330, 220, '#f0a57c'),
          mesa(690, 570, 260, 160, '#f3b388'),
          mesa(1130, 570, 380, 250, '#f0a57c'),
          mesa(1380, 570, 200, 130, '#f3b388'),
        ].join(''),
      ) +
      haze(wrap(props(['ferris-wheel', 900, 572, 190], ['roller-coaster', 470, 572, 150])), '#f7c08f', 0.6) +
      hills(556, 8, '#f8cf94', 1),
    mid:
      haze(
        wrap(
          props(
            ['sauropod', 560, 604, 250],
            ['circus-tent', 170, 590, 220],
            ['statue-of-liberty', 1190, 640, 330, { turn: -14 }],
            ['moai', 1400, 606, 130, { turn: 10 }],
          ) + wreck(890, 598),
        ),
        air,
        PROPS_HAZE,
      ) +
      hills(584, 7, '#f7d38a', 2.4) +
      haze(
        wrap(
          props(
            ['cactus', 330, 596, 116],
            ['cactus', 1060, 592, 84],
            ['palm-tree', 720, 600, 150],
            ['satellite-antenna', 20, 596, 110],
          ),
        ),
        air,
        PROPS_HAZE,
      ),
    ground: ground(random) + puddle(620, 1150, 70, '#8fd8e8'),
    near: haze(
      wrap(
        billboard(430, 660, 'fe:soft-ice-cream', '#8fe0f5', -5) +
          billboard(1130, 660, 'fe:t-rex', '#ffb0c0', 4) +
          props(
            ['wheel', 90, 660, 84],
            ['wheel', 150, 668, 60],
            ['fuel-pump', 270, 664, 104],
            ['oil-drum', 560, 662, 74],
            ['pickup-truck', 680, 668, 130, { turn: 5 }],
            ['cactus', 850, 664, 104],
            ['construction', 960, 664, 84],
            ['joystick', 1256, 664, 66],
            ['oil-drum', 1330, 662, 70],
            ['kite', 1400, 560, 80],
          ),
      ),
      air,
      PROPS_HAZE,
    ),
  }
}
