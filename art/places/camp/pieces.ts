/*
 * Draws the things of the camp as separate sprites: the spit over the fire, flame and logs, bulbs,
 * six shelters and the plates of a notice board. Helpers return bare SVG or shapes in their own
 * coordinates, and the table at the end gives each its frame. The shelters share one scheme of
 * shadow, glowing door and frame size, so a loop can wrap them alike. The campfire scene picks
 * several sprites from that table by name, so a renamed key has to change there too.
 */
import type { Sprite } from '../../draw/atlas'
import { bolt, line, tape } from '../../draw/details'
import { dark, figure, lite, newId, pole, rrect, type Shapes, shape } from '../../draw/draw'
import { drawSymbol } from '../../icons/icon'
import { fixed, halo, nine } from '../../ui/plates'

/** The camp: safes hang over the fire until they pop open, the neighbours sleep in whatever they found. */

const WOOD = '#c98a4b'

/**
 * Both strokes of the grain are fractions of the board's size. For 108 by 68 they start at heights
 * of about 24 and 45.
 */
const knots = (w: number, h: number) =>
  line(
    `M16,${h * 0.36}q${w * 0.2},-5,${w * 0.36},0M${w * 0.5},${h * 0.66}q${w * 0.16},5,${w * 0.36},0`,
    dark(WOOD, 0.3),
    2.5,
    0.6,
  )

/** Two forked posts and a pole; the safes hang from it. */
const spit = fixed(
  570,
  400,
  '<ellipse cx="34" cy="386" rx="34" ry="9" fill="#2a1a4a" opacity=".3"/><ellipse cx="538" cy="386" rx="34" ry="9" fill="#2a1a4a" opacity=".3"/>' +
    figure([
      pole('M34,384L52,40M52,84L24,22M536,384L518,40M518,84L548,22', WOOD, 20),
      pole('M12,52H558', lite(WOOD, 0.12), 17),
      shape(rrect(34, 38, 36, 30, 8), '#f3e3b0', { shade: 5 }),
      shape(rrect(500, 38, 36, 30, 8), '#f3e3b0', { shade: 5 }),
    ]),
)

/** Coloured bulbs on a wire between two trees. */
function bulbs(from: number, to: number, y: number, sag: number): string {
  // Thirteen parts make twelve bulbs, since no bulb hangs at either end of the wire.
  const count = 13
  const colors = ['#ffe07a', '#ff9a8a', '#8fe0ff', '#b8f08a']
  const lights = Array.from({ length: count - 1 }, (_, i) => {
    const part = (i + 1) / count
    // This is the wire's own curve, written out. Its control point lies halfway across and 2 * sag
    // down, so at a part t it hangs 4 * sag * t * (1 - t) low. From -10 to 730 with a sag of 17,
    // the first bulb hangs at 46.9 and 12.8, the middle of the wire at 25. A change to the wire
    // below must be made here as well.
    const [x, top] = [from + (to - from) * part, y + 4 * sag * part * (1 - part)]
    const color = colors[i % colors.length]
    return `${halo(x, top + 16, 34, color, 0.6)}<path d="M${x - 4},${top}h8v7h-8Z" fill="#3b2447"/><ellipse cx="${x}" cy="${top + 16}" rx="8.5" ry="11" fill="${color}" stroke="#4a3a6a" stroke-width="2.5"/><ellipse cx="${x - 2}" cy="${top + 12}" rx="3" ry="4" fill="#fff" opacity=".85"/>`
  })
  // The wire comes first, so the sockets cover it where they hang.
  return line(`M${from},${y}Q${(from + to) / 2},${y + sag * 2},${to},${y}`, '#4a3a6a', 3.5) + lights.join('')
}

/**
 * The bend starts at 66 while the shaft ends at 70, and the overlap of 4 closes the joint.
 */
const hook = fixed(
  60,
  96,
  figure([pole('M30,0V70', '#8fa2c8', 7), pole('M30,66C30,92,52,92,50,74', '#8fa2c8', 7)], 3.5) +
    line('M30,8V60', '#5a6a92', 3, 0.6),
)

const flame = (size: number) => {
  // The foot of the flame is at 0,0 and the tip 138 above it. Scaling therefore leaves the foot
  // where it is and only lowers the tip.
  const outer =
    'M0,0C-46,-2,-62,-40,-44,-74C-40,-58,-30,-54,-24,-58C-34,-92,-10,-120,8,-138C6,-112,26,-104,32,-78C38,-82,40,-90,40,-96C60,-66,54,-4,0,0Z'
  const part = (color: string, scale: number) =>
    `<path d="${outer}" transform="scale(${scale})" fill="${color}"/>`
  // The inner flames are the same outline at 0.76, 0.5 and 0.26, about 105, 69 and 36 high. They
  // go from large to small, as a larger one would hide those before it.
  return `<g transform="scale(${size})">${figure(shape(outer, '#ff7a2e', { shade: 0, light: 0, line: 0 }), 4)}${part('#ffb02e', 0.76)}${part('#ffe26a', 0.5)}${part('#fffbe0', 0.26)}</g>`
}

const logs = fixed(
  180,
  60,
  figure([pole('M26,40L146,20M36,18L156,42', '#a8683f', 20), pole('M58,46H124', '#b97a45', 20)]) +
    '<g fill="#ffb02e" opacity=".9"><circle cx="78" cy="40" r="4"/><circle cx="104" cy="48" r="3.5"/><circle cx="62" cy="30" r="3"/></g>',
)

/** Rays that fade outwards. */
function shine(): string {
  // The id is new for each call, so the rays do not pick up a gradient of another picture in the
  // same document.
  const id = newId()
  // Ten rays stand 36 degrees apart and each is about 26 wide, which leaves gaps of about 10
  // between them.
  const rays = Array.from(
    { length: 10 },
    (_, i) => `<path d="M120,120L92,0H148Z" transform="rotate(${i * 36} 120 120)"/>`,
  )
  // The gradient is measured in the drawing's own units, so the rays share one centre at 120,120
  // and not one each. It is gone at 120, before the outer corners of the rays at about 123, so
  // their ends do not show.
  return (
    `<radialGradient id="${id}" gradientUnits="userSpaceOnUse" cx="120" cy="120" r="120"><stop offset=".3" stop-color="#fff6b8" stop-opacity=".95"/><stop offset="1" stop-color="#ffd84a" stop-opacity="0"/></radialGradient>` +
    `${halo(120, 120, 104, '#ffe680', 0.9, 0.2)}<g fill="url(#${id})">${rays.join('')}</g>`
  )
}

const on = (svg: string, x: number, y: number) => `<g transform="translate(${x} ${y})">${svg}</g>`
/**
 * The shelters stand on this shadow: their feet lie near 134 and their middle is at 90.
 */
const ground = '<ellipse cx="90" cy="134" rx="84" ry="12" fill="#2a1a4a" opacity=".32"/>'
/**
 * The paler copy shrinks to 0.55 about 90,134, the middle of the threshold, so it stays on the
 * ground. A door tip at 52 comes down to about 89. A door in another place would have its inner
 * light shifted.
 */
const doorGlow = (d: string) =>
  `<path d="${d}" fill="#ffd86a"/><path d="${d}" fill="#fff6c4" transform="translate(90 134) scale(.55) translate(-90 -134)"/>`

/** Six ways to sleep outside. */
const HOMES: Record<string, Shapes> = {
  home0: shape('M6,134L82,22Q90,14,98,22L174,134Z', '#ff7a5c', {
    shade: 9,
    in: `<path d="M90,10L60,140H20Z" fill="#ffb08a" opacity=".7"/>${doorGlow('M62,136L90,52L118,136Z')}`,
  }),
  home1: [
    shape('M10,134C10,56,46,26,90,26C134,26,170,56,170,134Z', '#3fa6f5', {
      shade: 9,
      in: `<path d="M90,20C60,40,50,90,52,140H10V20Z" fill="#8fd0ff" opacity=".6"/>${doorGlow('M66,136C66,92,78,74,90,74C102,74,114,92,114,136Z')}`,
    }),
  ],
  // a cardboard box that says so
  home2: [
    shape(rrect(20, 50, 140, 84, 6), '#d8a467', {
      shade: 9,
      in: `${doorGlow(rrect(66, 78, 48, 60, 6))}${line('M20,66H160', '#a87440', 3, 0.5)}`,
    }),
    shape('M20,54L2,34L60,30L78,52ZM160,54L178,34L120,30L102,52Z', '#e8bd84', { shade: 4 }),
  ],
  // an umbrella and a blanket
  home3: [
    pole('M90,30V132', '#8a94b8', 7),
    shape(
      'M4,84C8,40,50,18,90,18C130,18,172,40,176,84C164,74,150,74,140,84C126,72,106,72,90,84C74,72,54,72,40,84C30,74,16,74,4,84Z',
      '#b068f2',
      {
        shade: 8,
        in: '<path d="M40,90C44,50,66,24,90,14C114,24,136,50,140,90Z" fill="#e0b8ff"/>',
      },
    ),
    shape('M30,134C30,110,54,104,90,104C126,104,150,110,150,134Z', '#ffce3a', { shade: 7 }),
  ],
  // a caravan that has seen better days
  home4: [
    shape('M14,118V66C14,40,34,30,60,30H120C150,30,166,56,166,82V118Z', '#8fe0c8', {
      shade: 9,
      in: '<path d="M0,84H180V98H0Z" fill="#fff6e2"/><rect x="36" y="50" width="44" height="28" rx="7" fill="#ffe07a"/><rect x="104" y="50" width="34" height="70" rx="7" fill="#ffd86a"/>',
    }),
    shape('M44,104a18,18 0 1 0 .1,0Z', '#5a4a72', { shade: 4 }),
  ],
  // a blanket over two chairs
  home5: [
    pole('M32,130V20M20,24H46M150,130V16M138,20H164', '#c98a4b', 9),
    shape('M10,134C24,100,24,64,30,34C70,56,112,56,152,30C158,62,158,102,172,134Z', '#6ccb45', {
      shade: 9,
      in: `<g fill="#fff6e2" opacity=".75"><circle cx="50" cy="66" r="8"/><circle cx="136" cy="64" r="8"/><circle cx="40" cy="108" r="8"/><circle cx="144" cy="106" r="8"/><circle cx="92" cy="62" r="8"/></g>${doorGlow('M66,136C66,102,78,86,92,86C106,86,116,102,116,136Z')}`,
    }),
  ],
}

/**
 * The flame, 1.05 * 138 = 144.9 high, stands with its foot at 154 and so fits into 160. The wire
 * of the bulbs runs 10 past both sides of its frame, which hides its ends. For the shelters the
 * order is glow, shadow, figure, and the keys of that table become the names of the sprites.
 */
export const PIECES: Record<string, Sprite> = {
  spit,
  bulbs: fixed(720, 90, bulbs(-10, 730, 8, 17)),
  hook,
  logs,
  flame: fixed(140, 160, on(flame(1.05), 70, 154)),
  /** Trodden earth, lit by the fire. */
  clearing: fixed(
    720,
    220,
    '<ellipse cx="360" cy="112" rx="356" ry="104" fill="#7a5a6e" opacity=".55"/><ellipse cx="350" cy="108" rx="326" ry="90" fill="#b5786a"/><ellipse cx="330" cy="104" rx="270" ry="68" fill="#d99a6c"/><ellipse cx="300" cy="100" rx="190" ry="42" fill="#f2bc7c" opacity=".8"/>' +
      '<g fill="#8f5f5c" opacity=".6"><ellipse cx="96" cy="150" rx="12" ry="5"/><ellipse cx="600" cy="76" rx="10" ry="4"/><ellipse cx="470" cy="168" rx="14" ry="5"/></g>',
  ),
  /** Behind a safe that is done. */
  shine: fixed(240, 240, shine()),
  warmth: fixed(400, 400, halo(200, 200, 200, '#ffb85a', 0.8, 0.05)),
  ...Object.fromEntries(
    Object.entries(HOMES).map(([name, home]) => [
      name,
      fixed(180, 150, halo(90, 110, 88, '#ffd86a', 0.4) + ground + figure(home, 4)),
    ]),
  ),
  /** A board nailed to a post. */
  board: nine(
    120,
    84,
    [36, 30, 36, 36],
    figure(shape(rrect(6, 6, 108, 68, 12), '#e0a564', { shade: 9, light: 4, in: knots(108, 68) }), 4.5) +
      bolt(22, 22, 5) +
      bolt(98, 22, 5),
  ),
  post: fixed(40, 150, figure(pole('M20,8V140', WOOD, 20), 4)),
  tape: fixed(70, 40, tape(35, 20, 44, 20, -10)),
  binoculars: fixed(96, 96, drawSymbol('gi:binoculars', { x: 48, y: 48, size: 84, color: '#fff1cf' })),
}
