/*
 * Draws trunks and limbs as SVG keyed by slot name, coloured from a Look. monster lays the result
 * over the clothes that person drew, so a slot returned here replaces the human one and a slot
 * left out keeps it. A boss gets bruteBody whatever its kind, and the trunk there looks up its
 * clothing in CHESTS by the look's top.
 */
import { bolt, hazard, line, tape } from '../../draw/details'
import { dark, figure, oval, pole, rrect, shape } from '../../draw/draw'
import type { Look } from '../people/look'
import type { Parts } from '../people/person'

/**
 * The robot head in things.ts writes out the same hex as its own constant, so change both to keep
 * head and legs one metal.
 */
const METAL = '#aab8d2'

/** Trunk and legs of a robot. */
export const robotBody = ({ skin }: Look): Parts => {
  // The pole ends at y 24 and the foot begins at about 20, so they overlap and leave no gap at the
  // ankle.
  const leg = figure([
    pole('M0,-4V24', METAL, 11),
    shape('M-16,40C-18,24,-6,20,4,20C18,20,26,28,26,40Z', skin, { in: bolt(2, 32, 3.5) }),
  ])
  return {
    yifu右脚: leg,
    yifu左脚: leg,
    yifu躯体: figure(
      shape('M-28,4L-30,-52Q-28,-62,-18,-62H24Q34,-62,34,-52L30,4Z', skin, {
        shade: 8,
        in: `<rect x="-12" y="-48" width="32" height="26" rx="5" fill="#243b5c"/>${line('M-7,-34h6l4,-8 5,14 4,-6h5', '#ffce3a', 2.5)}${hazard(-40, -14, 80, 9, '#ffce3a', '#3b2447', 6)}`,
      }),
    ),
  }
}

/** A bare trunk in the colour of the skin with a light belly: fur, bark, jelly. */
export const bareBody = ({ skin, c2, pants }: Look): Parts => ({
  yifu躯体: figure(
    shape('M-27,0C-33,-26,-29,-50,-18,-60C-4,-66,12,-66,22,-60C32,-48,34,-24,28,0C14,8,-12,8,-27,0Z', skin, {
      shade: 8,
      in: `<ellipse cx="12" cy="-24" rx="20" ry="24" fill="${c2}"/><path d="M-40,-8H40V10H-40Z" fill="${pants}"/>`,
    }),
  ),
})

const coat = (d: string, color: string) => `<path d="${d}" fill="${color}"/>`
/**
 * Its hem is the curve that tops the trousers in bruteBody, drawn the other way: -26 at the sides,
 * dipping to -16 in the middle. Change both together, or skin shows between coat and trousers.
 */
const WHOLE = 'M-80,-110H90V-26Q6,-6,-80,-26Z'

/** What a boss wears over its chest. */
const CHESTS: Partial<Record<Look['top'], (look: Look) => string>> = {
  jacket: ({ c1 }) => coat('M-80,-110H-26L-20,-52Q6,-36,34,-52L38,-110H90V-26Q6,-6,-80,-26Z', c1),
  // Both edges of a stripe sag by 9, which keeps it 11 high throughout. With starts 22 apart the
  // gaps are 11 as well: -84 to -73, then -62 to -51 at the sides.
  stripes: ({ c1, c2 }) =>
    coat(WHOLE, c1) +
    [-84, -62, -40]
      .map(y => coat(`M-80,${y}Q6,${y + 18},90,${y}V${y + 11}Q6,${y + 29},-80,${y + 11}Z`, c2))
      .join(''),
  suit: ({ c1, c2 }) =>
    coat(WHOLE, c1) +
    coat('M-24,-110H40L10,-38Z', '#fff6ee') +
    coat('M0,-98H18L15,-88L22,-58L10,-42L-2,-58L4,-88Z', c2) +
    line('M-24,-104L10,-36L40,-104M10,-36V-14', dark(c1, 0.45), 3),
  // The collar's lower edge sags to -59 in the middle, and the disc, centred at -44 with radius
  // 11, hangs just under it.
  robe: ({ c1, c2 }) =>
    coat(WHOLE, c1) +
    coat('M-80,-110H90L62,-74Q8,-44,-52,-74Z', '#fff6ee') +
    line('M-40,-80v5M-22,-70v5M-2,-64v5M18,-64v5M38,-70v5M54,-80v5', '#3b3450', 4) +
    `<circle cx="8" cy="-44" r="11" fill="${c2}" stroke="${dark(c2, 0.5)}" stroke-width="3"/>`,
  // Six lights in two rows of three: i = 4 gives column 1 and the second row, so x = 0 and y =
  // -60. The pale corner comes last to lie over them like a reflection.
  armour: ({ c1 }) =>
    coat(WHOLE, c1) +
    `<rect x="-30" y="-88" width="76" height="50" rx="8" fill="#243b5c" stroke="#3b2447" stroke-width="3"/>` +
    ['#f0503c', '#ffce3a', '#62b84a', '#5ac8f0', '#ff7ab0', '#ff8a2b']
      .map(
        (color, i) =>
          `<rect x="${-22 + (i % 3) * 22}" y="${i < 3 ? -82 : -60}" width="14" height="17" rx="4" fill="${color}"/>`,
      )
      .join('') +
    '<path d="M-30,-88H2L-30,-50Z" fill="#fff" opacity=".2"/>',
}

/** The wide trunk, armoured arms and short legs of a boss. */
export function bruteBody(look: Look): Parts {
  const { skin, pants, shoes, glove = '#f0503c', top } = look
  const upperArm = figure(
    [
      shape('M-18,-8C-20,-24,20,-24,20,-6L15,36C13,44,-13,44,-14,36Z', skin),
      shape('M-24,2C-26,-26,26,-26,26,4Q0,12,-24,2Z', '#4c5577', {
        in: line('M-24,-4Q0,6,26,-4', '#8a94b8', 3) + bolt(0, -10, 4),
      }),
    ],
    5,
  )
  // The fist is part of this drawing, and monster leaves the separate yifu右手前 out for a boss.
  const forearm = figure(
    [
      shape('M-13,-6C-13,-13,13,-13,14,-6L16,22H-16Z', skin, { shade: 0 }),
      shape(rrect(-18, 6, 36, 12, 5), glove, { shade: 3 }),
      shape(oval(0, 30, 20, 18), skin, { in: line('M-7,24V34M1,24V36M9,24V34', dark(skin, 0.45), 3) }),
    ],
    5,
  )
  const leg = figure(
    [
      shape('M-19,-14H18L17,20H-18Z', pants, { shade: 0 }),
      shape('M-20,18C-20,12,14,12,18,18C32,22,36,30,34,38H-20Z', shoes, {
        in: '<path d="M-24,32H40V42H-24Z" fill="#fff3d9"/>',
      }),
    ],
    5,
  )
  // A top without an entry in CHESTS adds an empty string, which leaves the chest bare. The
  // striped belt comes second in the list and hides the middle of the seam between coat and
  // trousers.
  const trunk = figure(
    [
      shape(
        'M-50,2C-68,-30,-62,-84,-40,-94C-14,-102,22,-102,44,-94C68,-82,72,-30,54,2C30,14,-24,14,-50,2Z',
        skin,
        {
          shade: 12,
          in: `${CHESTS[top]?.(look) ?? ''}<path d="M-80,-26Q6,-6,90,-26V20H-80Z" fill="${pants}"/><circle cx="8" cy="-30" r="4" fill="${dark(skin, 0.4)}"/>${tape(-34, -44, 30, 14, 24)}`,
        },
      ),
      shape('M-30,-30Q6,-14,44,-30L40,-6Q6,6,-26,-6Z', '#5b6488', {
        in: hazard(-40, -32, 100, 34, '#ffce3a', '#3b2447', 9),
      }),
    ],
    5,
  )
  return {
    yifu躯体: trunk,
    yifu右臂: upperArm,
    yifu左臂: upperArm,
    yifu右手: forearm,
    yifu左手: forearm,
    yifu右脚: leg,
    yifu左脚: leg,
  }
}
