/*
 * Supplies the street of shops outside a fight: a tall night backdrop, an atlas of shop sprites
 * with their overlays, and the arena taken from `./fight`. The sprites are built while the module
 * loads, whereas `night` and `closingTime` are handed over as functions and draw when called. The
 * three shops repeat the colours and signs of the arena's houses, so a change to one belongs in
 * both places.
 */
import type { Sprite } from '../../draw/atlas'
import { hazard, line } from '../../draw/details'
import { dark, figure, INK, lite, randoms, rrect, shape } from '../../draw/draw'
import type { Place } from '../../draw/place'
import { drawSymbol } from '../../icons/icon'
import { house, skyline } from '../../scenes/houses'
import { gradient, haze, lamp, stars } from '../../scenes/scenery'
import { fixed, halo } from '../../ui/plates'
import { closingTime, passersby } from './fight'

/**
 * Used twice, as the height of the still and to end the road: 1560 - 470 leaves 1090 units of
 * road.
 */
const HEIGHT = 1560
/** Where the pavement begins. */
const STREET = 470
const SHOP = { width: 232, height: 330 }

/** A street after closing time. */
function night(): string {
  // Multiplying by 211 and 97 and taking the remainder scatters the stars the same way at each
  // call. Star 4 lands at x 844 - 720 = 124, y 388 - 220 = 168, with size 4.
  const places = Array.from({ length: 24 }, (_, i): [number, number, number] => [
    (i * 211) % 720,
    (i * 97) % 220,
    4 + (i % 4) * 2,
  ])
  // The pavement strip reaches down to 474, and the road, painted after it, covers the last four
  // units, so no gap shows at 470.
  return (
    gradient(0, STREET, '#2c2a78', '#5a4bb0', '#a06ac8', '#f09ab0') +
    stars(places) +
    `${halo(590, 96, 96, '#fffbe0', 0.5)}<circle cx="590" cy="96" r="34" fill="#fffbe6"/><circle cx="602" cy="88" r="6" fill="#efe6c8"/>` +
    haze(
      `<g transform="translate(-60 0) scale(.6 .7)">${skyline(640, '#6a58b8', randoms(4), 330, 15)}</g>`,
      '#b07ad0',
      0.3,
    ) +
    `<rect y="${STREET - 30}" width="720" height="34" fill="#b9a6d8"/><path d="M0,${STREET - 30}H720" stroke="${INK}" stroke-width="4"/><rect y="${STREET}" width="720" height="${HEIGHT - STREET}" fill="#5f5590"/><path d="M0,${STREET}H720" stroke="${INK}" stroke-width="5"/>` +
    `<path d="M30,${STREET + 52}h120M250,${STREET + 52}h120M470,${STREET + 52}h120M690,${STREET + 52}h60" stroke="#ffe9a8" stroke-width="9" stroke-linecap="round" opacity=".7"/>` +
    lamp(12, STREET - 4) +
    lamp(708, STREET - 4)
  )
}

/**
 * `sign` is the name of a symbol, and the other three are colours.
 */
interface Shop {
  color: string
  awning: string
  sign: string
  signColor: string
}

/**
 * Each shop gets a generator of its own, so adding or reordering shops leaves the others as they
 * were. The house is centred at x 116 and stands six units above the sprite's lower edge.
 */
const shop = ({ color, awning, sign, signColor }: Shop, seed: number): Sprite =>
  fixed(
    SHOP.width,
    SHOP.height,
    house(SHOP.width / 2, SHOP.height - 6, 196, 222, color, randoms(seed), { sign, signColor, awning }),
  )

/** Comes down before a closed shop. */
const shutter = fixed(
  196,
  96,
  figure(
    [
      shape(rrect(3, 3, 190, 90, 7), '#8fa2c8', {
        shade: 0,
        in:
          line('M3,20H193M3,37H193M3,54H193M3,71H193', dark('#8fa2c8', 0.35), 3, 0.8) +
          hazard(3, 80, 190, 13, '#ffce3a', INK, 12),
      }),
    ],
    4,
  ) + drawSymbol('fe:locked', { x: 98, y: 42, size: 46, line: 3 }),
)

/**
 * Wider than a shop sprite, 300 against 232, so it reaches 34 units past each side when both are
 * centred.
 */
const lit = fixed(
  300,
  220,
  `${halo(150, 110, 130, '#fff3a8', 0.75)}<ellipse cx="150" cy="196" rx="120" ry="16" fill="#fff3a8" opacity=".35"/>`,
)

/** A van with room for the loot. */
const crate = fixed(
  92,
  86,
  `${figure(
    shape(rrect(5, 5, 82, 76, 8), '#d9a25a', {
      shade: 8,
      in: line('M5,24H87M5,62H87M22,24L70,62M70,24L22,62', dark('#d9a25a', 0.32), 4, 0.7),
    }),
    4,
  )}<circle cx="46" cy="43" r="25" fill="${lite('#d9a25a', 0.65)}" stroke="${INK}" stroke-width="3.6"/>`,
)

/** Shops that can be raided on some days of the week. */
export const place: Place = {
  stills: { 'ui/SurvivorChallenge/texture/street': { svg: night, height: HEIGHT, scale: 1 } },
  arenas: { closingTime: { svg: closingTime, pieces: passersby } },
  atlases: {
    'atlas-Raid': {
      frames: {
        shop1: shop({ color: '#f5cf6a', awning: '#3fa6f5', sign: 'money-bag', signColor: '#8fe0f5' }, 5),
        shop2: shop({ color: '#8fd08a', awning: '#f25a48', sign: 'canned-food', signColor: '#fff2b8' }, 11),
        shop3: shop({ color: '#f09a7a', awning: '#b068f2', sign: 'wrench', signColor: '#c9d3e4' }, 17),
        shutter,
        lit,
        crate,
      },
    },
  },
}
