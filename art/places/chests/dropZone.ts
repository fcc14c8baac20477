/*
 * Paints the meadow as one SVG string, from the sky forward to the target. dropZone joins scenery
 * helpers with the tower, windsock and parachutes defined here; the rings and the test for grass
 * share X and GROUND, so tufts keep clear of the target. The three meadow layers end at 1560 by a
 * number in their paths and do not follow DROP_HEIGHT.
 */
import { figure, pole, randoms, rrect, shape } from '../../draw/draw'
import { skyline } from '../../scenes/houses'
import { bush, cloud, gradient, haze, mountain, props, sun, tuft } from '../../scenes/scenery'
import { halo } from '../../ui/plates'

/** The meadow on which supplies land. The picture stands on the lower edge; tall phones show more of its sky. */
export const DROP_HEIGHT = 1560
/** Where the chest stands. */
const X = 360
/**
 * Height of the target's centre. The rings, the glow and the test for tufts move with it; hills,
 * tower and windsock have numbers of their own.
 */
const GROUND = 1122

/** A parachute that is still far away. */
const far = (x: number, y: number, size: number, color: string) =>
  `<g transform="translate(${x} ${y}) scale(${size})"><path d="M-40,0L-8,44M40,0L8,44M-14,2L-4,44M14,2L4,44" stroke="#8fb4d8" stroke-width="2.5"/><path d="M-42,2C-42,-52,42,-52,42,2C30,-8,20,-8,14,2C8,-8,-8,-8,-14,2C-20,-8,-30,-8,-42,2Z" fill="${color}"/><path d="M-14,2C-16,-20,-8,-38,0,-38C8,-38,16,-20,14,2C8,-8,-8,-8,-14,2Z" fill="#fff" opacity=".5"/><rect x="-13" y="42" width="26" height="20" rx="4" fill="#c9966a"/></g>`

/** A caravan on stilts: from here somebody should have looked out. */
function tower(x: number, y: number): string {
  const legs = pole('M-44,0L-30,-170M44,0L30,-170M-40,-50L34,-120M40,-50L-34,-120', '#9a6a48', 9)
  // Listed from back to front, with the feet at 0 and heights as negative y. The plank from -180
  // to -166 comes last and covers the upper ends of the legs at -170.
  const cabin = [
    pole('M0,-292V-340', '#8a94b8', 6),
    shape(rrect(-66, -266, 132, 92, 24), '#3fb8b0', {
      shade: 9,
      in: `<rect x="-70" y="-206" width="140" height="12" fill="#fff6dc"/>`,
    }),
    shape(rrect(-50, -250, 100, 38, 10), '#bfeaf8', {
      shade: 0,
      in: '<path d="M-34,-256L-56,-200M10,-256L-14,-200" stroke="#fff" stroke-width="10" opacity=".7"/>',
    }),
    shape('M-78,-264L-56,-292H56L78,-264Z', '#f2705a', { shade: 6 }),
    shape(rrect(-80, -180, 160, 14, 5), '#b97a4c'),
  ]
  return `<g transform="translate(${x} ${y})">${figure([legs, cabin], 4, '#453a63')}</g>`
}

/**
 * The foot of the pole is the origin. The sock reaches 100 to the right, so at x 612 it ends at
 * 712, just within the width of 720.
 */
function windsock(x: number, y: number): string {
  const sock = shape('M4,-196L96,-182Q104,-168,96,-156L4,-146Z', '#ff8a3a', {
    in: '<path d="M26,-200H48V-140H26ZM70,-200H90V-140H70Z" fill="#fff6dc"/>',
  })
  return `<g transform="translate(${x} ${y})">${figure([pole('M0,0V-204', '#8a94b8', 8), sock], 4, '#453a63')}</g>`
}

/** The bullseye. */
const target = () =>
  [
    [338, 92, '#3b2447', 0.2, 8],
    [330, 86, '#fff6dc', 1, 0],
    [262, 68, '#f2604c', 1, 0],
    [190, 48, '#fff6dc', 1, 0],
  ]
    .map(
      ([rx, ry, fill, opacity, down]) =>
        `<ellipse cx="${X}" cy="${GROUND + Number(down)}" rx="${rx}" ry="${ry}" fill="${fill}" opacity="${opacity}"/>`,
    )
    .join('')

export function dropZone(): string {
  const random = randoms(21)
  // A skipped tuft takes two random numbers, a kept one four. A change to either test therefore
  // also shifts the tufts that follow.
  const grass = Array.from({ length: 46 }, () => {
    const [x, y] = [random() * 720, 960 + random() * 560]
    // This ellipse is larger than the outer ring of 338 by 92, which leaves a margin. A point at
    // 100, 1122 gives 0.52 and stays bare.
    const onTarget = ((x - X) / 360) ** 2 + ((y - GROUND) / 110) ** 2 < 1
    // Below 1150 the middle stays bare, while tufts right of it may stand down to 1290: 690, 1200
    // keeps its tuft, 690, 1300 loses it.
    const underNote = y > 1150 && ((x > 60 && x < 660) || (x > 500 && y > 1290))
    return onTarget || underNote
      ? ''
      : tuft(x, y, 0.6 + random() * 0.6, random() < 0.5 ? '#6fb83e' : '#c4ec86')
  })
  return (
    gradient(0, 960, '#2f9fe6', '#52bdf2', '#8fdcf8', '#fff3cf') +
    sun(612, 640, 190, '#fff3a8', 0.65) +
    cloud(130, 130, 1.3, 0.95) +
    cloud(560, 250, 1.7) +
    cloud(300, 330, 0.9, 0.85) +
    cloud(60, 420, 1.2, 0.9) +
    cloud(410, 560, 1, 0.7) +
    cloud(680, 470, 1.1, 0.9) +
    cloud(170, 700, 1.4, 0.95) +
    far(350, 236, 0.7, '#f7a48e') +
    far(60, 250, 0.5, '#b8a8ee') +
    haze(mountain(130, 900, 420, 190, '#8aa8d8') + mountain(600, 900, 480, 230, '#9ab4e0'), '#cfeefa', 0.45) +
    skyline(900, '#b9d8ef', randoms(5), 170, 13) +
    '<path d="M0,884C160,850,300,884,420,872C560,858,650,872,720,856V1560H0Z" fill="#bde678"/>' +
    haze(
      props(
        ['evergreen-tree', 214, 906, 96],
        ['deciduous-tree', 262, 902, 80],
        ['evergreen-tree', 500, 900, 90],
        ['deciduous-tree', 548, 902, 84],
      ),
      '#cfeefa',
      0.2,
    ) +
    '<path d="M0,936C160,906,420,950,720,912V1560H0Z" fill="#9bd65c"/>' +
    '<path d="M0,1230C200,1200,520,1200,720,1230V1560H0Z" fill="#83c64c"/>' +
    tower(92, 1010) +
    windsock(612, 1004) +
    bush(24, 1016, 0.9, '#6cbc44') +
    bush(690, 1020, 1, '#6cbc44') +
    halo(X, GROUND - 60, 420, '#fffbe0', 0.5) +
    grass.join('') +
    target()
  )
}
