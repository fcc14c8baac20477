/*
 * Draws the sprites for a supply drop and gathers them in DROP, which the index beside it passes
 * on as atlas frames. They are built while the module loads, the five canopies from one drawing
 * with different colours. Pieces are joined as SVG text, and later text covers earlier text, so
 * the order of the pieces is their depth. The plane and the flattened figure use coordinates of
 * their own and are shifted into the tile by a group.
 */
import type { Sprite } from '../../draw/atlas'
import { glint, line } from '../../draw/details'
import { dark, figure, INK, moved, oval, pole, rrect, shape, star } from '../../draw/draw'
import { HEADS } from '../../figures/heads'
import { drawSymbol } from '../../icons/icon'
import { box, fixed, nine } from '../../ui/plates'

/** Where supplies land: parachutes, the plane with its banner, and whom they hit. */

/** A parachute over its chest; 132 wide. */
function canopy(color: string, stripe: string): Sprite {
  // The hem swings between seams at x 4, 42, 90 and 128. The strings start at or near these seams,
  // so whoever moves a seam must move its string too.
  const dome = 'M4,84C4,-14,128,-14,128,84C116,70,100,70,90,84C82,70,50,70,42,84C32,70,16,70,4,84Z'
  // Strings come before the dome, which then covers their upper ends. They gather between x 50 and
  // 82 at y 182, 8 above the lower edge of the tile.
  return fixed(
    132,
    190,
    line('M7,84L50,182M42,82L58,182M90,82L74,182M125,84L82,182', INK, 3, 0.75) +
      figure(
        shape(dome, color, {
          shade: 9,
          light: 5,
          in: `<path d="M42,90C36,50,48,14,66,6C84,14,96,50,90,90Z" fill="${stripe}"/><path d="M4,90C2,40,30,12,66,8C30,24,16,56,18,90ZM128,90C130,40,102,12,66,8C102,24,116,56,114,90Z" fill="${dark(color, 0.16)}" opacity=".6"/>`,
          over: glint(34, 36, 12, 5, -44, 0.7),
        }),
        4.5,
      ),
  )
}

/** The fat post plane; it flies to the left. */
function plane(): Sprite {
  const parts = [
    pole('M150,66L190,66', '#8a94b8', 5),
    shape('M134,52L150,8Q168,4,170,18L164,66Z', '#f25a48'),
    shape(
      'M24,62C24,34,62,30,100,36C140,42,168,54,168,64C168,82,120,100,76,100C40,100,24,88,24,62Z',
      '#ffc52e',
      {
        shade: 10,
        in: `<path d="M20,84C60,92,120,90,172,62V110H20Z" fill="#f25a48"/>`,
        over: glint(86, 46, 26, 4, 5, 0.6),
      },
    ),
    shape(rrect(16, 48, 18, 36, 8), '#8fa2c8'),
  ]
  // Kept apart from parts because it is painted after them: wing and star must lie over the
  // fuselage.
  const front = [
    shape('M58,76H132Q146,76,144,86T128,96H64Q50,96,50,86T58,76Z', '#ff8f52', { shade: 6 }),
    shape(star(120, 60, 5, 15, 7), '#fff6dc', { shade: 3 }),
  ]
  // The fuselage follows the head and hides what reaches below its upper edge, so the pilot seems
  // to sit inside. The shift by 34 makes room for him: the goggles reach up to -26, which becomes
  // 8, and the propeller's lowest point 112 becomes 146 of 152.
  return fixed(
    196,
    152,
    `<g transform="translate(0 34)">` +
      `<ellipse cx="12" cy="66" rx="7" ry="46" fill="#fff" opacity=".75"/><ellipse cx="12" cy="66" rx="7" ry="46" fill="none" stroke="${INK}" stroke-width="2.5" opacity=".5"/>` +
      figure(shape('M96,36Q128,16,150,30T176,20L172,38Q150,46,130,38T98,50Z', '#f25a48', { shade: 4 }), 3.6) +
      drawSymbol('fe:dog-face', { x: 78, y: 8, size: 74, line: 3.8 }) +
      figure(
        [
          shape(rrect(44, -19, 68, 9, 4), '#7a4a3a', { shade: 2 }),
          shape(oval(64, -15, 13, 11), '#bfeaf8', { shade: 3 }),
          shape(oval(92, -15, 13, 11), '#bfeaf8', { shade: 3 }),
        ],
        3.4,
      ) +
      figure(parts, 4.5) +
      figure(front, 4) +
      figure(shape(oval(12, 66, 8, 8), '#f25a48'), 3.6) +
      '</g>',
  )
}

/** The cloth behind the plane. */
const banner = (): Sprite =>
  nine(
    120,
    90,
    [30, 24, 30, 24],
    `<path d="M8,4Q4,4,4,8V82Q4,86,8,86H112Q116,86,116,82V8Q116,4,112,4Z" fill="#fffaf0" stroke="${INK}" stroke-width="5"/><rect x="7" y="7" width="106" height="9" fill="#f25a48"/><rect x="7" y="74" width="106" height="9" fill="#f25a48"/><path d="M7,7H16V83H7Z" fill="${dark('#f25a48', 0.2)}"/>`,
  )

/** What sticks on every parcel. */
function note(): Sprite {
  const [w, h] = [560, 118]
  // Stripes 12 wide stand 24 apart and lean 24 to the left on their way down. The first starts at
  // -60 and the last has its foot at 612, so the slant leaves no bare corner within the width of
  // 560.
  const stripes = Array.from(
    { length: 30 },
    (_, i) => `<path d="M${i * 24 - 60},0h12l-24,${h}h-12Z" fill="${i % 2 ? '#f2604c' : '#3fa6f5'}"/>`,
  ).join('')
  // The striped border is what two layers leave over. Stripes are clipped to 4 to 556 across and 4
  // to 110 down, then the cream box covers 14 to 546 and 14 to 100, which leaves 10 on each side.
  return fixed(
    w,
    h,
    box(0, 4, w, h - 4, 18, INK, 'opacity=".3"') +
      `<clipPath id="note"><path d="${rrect(4, 4, w - 8, h - 12, 14)}"/></clipPath>` +
      box(0, 0, w, h - 4, 18, INK) +
      `<g clip-path="url(#note)"><rect width="${w}" height="${h}" fill="#fffaf0"/>${stripes}</g>` +
      box(14, 14, w - 28, h - 32, 8, '#fffaf0') +
      `<g transform="translate(54 54) rotate(-7)"><rect x="-25" y="-29" width="50" height="58" fill="#fff" stroke="${INK}" stroke-width="3" stroke-dasharray="5 3"/><rect x="-19" y="-23" width="38" height="46" fill="#8fd8f4"/>${drawSymbol('fe:dog-face', { x: 0, y: 2, size: 34, line: 3 })}</g>` +
      `<g transform="translate(506 54) rotate(-14)" fill="none" stroke="#8a6ac8" stroke-width="3.5" opacity=".55"><circle r="29"/><circle r="21"/><path d="${star(0, 0, 5, 13, 6)}" fill="#8a6ac8"/></g>`,
  )
}

/** Somebody stood on the bullseye. The chest covers the middle; the ground is 58 below the middle. */
function flat(): Sprite {
  const [shirt, skin] = ['#f2705a', '#a5d65c']
  // Drawn around its own origin and moved afterwards, so that turn tips the shoe about a point
  // near its lower end and x places that point.
  const shoe = (x: number, turn: number) =>
    moved(
      `translate(${x} 176) rotate(${turn})`,
      shape('M-17,6V-26Q-17,-50,2,-50T21,-26V6Z', '#6a5478', {
        shade: 6,
        in: '<path d="M-9,-40H13M-11,-28H15M-11,-16H15" stroke="#3b2447" stroke-width="4" opacity=".35"/>',
      }),
    )
  const hand = (x: number) =>
    shape(`M${x - 21},182Q${x - 24},156,${x},156T${x + 23},182Z`, skin, {
      shade: 4,
      in: line(`M${x - 7},166V186M${x + 7},166V186`, dark(skin, 0.45), 2.6),
    })
  // One outline serves as trousers, belt and shirt: blue goes to x 150, brown lies over it from
  // 144 to 162, and the rest keeps the shirt colour. The overlap of 6 lets no gap show between
  // blue and brown.
  const body = shape('M92,180C66,180,66,128,96,124C130,120,470,120,500,124C530,128,530,180,504,180Z', shirt, {
    shade: 10,
    in: '<path d="M50,110H150V190H50Z" fill="#5a78b8"/><path d="M60,152H146" stroke="#3b2447" stroke-width="5" opacity=".45"/><path d="M144,110H162V190H144Z" fill="#6a4230"/><path d="M112,150Q122,140,120,128M196,176Q214,160,210,146M440,178Q424,164,430,146" stroke="#3b2447" stroke-width="4" fill="none" stroke-linecap="round" opacity=".28"/>',
  })
  // Rows hold x, y, outer radius and turn. The inner radius is half the outer one, so the middle
  // star has 18 and 9. Drawing at the origin makes a star turn about its own centre.
  const sparks = [
    [486, 2, 13, 0],
    [540, 16, 18, 14],
    [582, -2, 12, -10],
  ].map(([x, y, r, turn]) =>
    moved(`translate(${x} ${y}) rotate(${turn})`, shape(star(0, 0, 5, r, r * 0.5), '#ffce3a', { shade: 3 })),
  )
  // Hands follow the body and the head, so they lie in front, and the stars cover the arc on which
  // they circle. The shift by 26 brings the highest star from about -14 to 12, within the tile.
  return fixed(
    620,
    232,
    `<g transform="translate(0 26)"><ellipse cx="306" cy="180" rx="290" ry="22" fill="${INK}" opacity=".28"/>` +
      figure([shoe(42, -26), shoe(88, -8), body], 4.5) +
      `<g transform="translate(526 176) rotate(6) scale(1.2)">${HEADS.walker}</g>` +
      figure([hand(468), hand(590)], 4.5) +
      line('M478,4A58,13 0 0 0 592,4', '#ffe27a', 4) +
      figure(sparks, 4) +
      '</g>',
  )
}

export const DROP: Record<string, Sprite> = {
  'canopy-1': canopy('#e89a52', '#fff0d0'),
  'canopy-2': canopy('#9fb4dc', '#ffffff'),
  'canopy-3': canopy('#3fa6f5', '#e4f4ff'),
  'canopy-4': canopy('#b068f2', '#ffe27a'),
  'canopy-5': canopy('#f5504a', '#ffd84a'),
  'post-plane': plane(),
  'post-banner': banner(),
  'post-note': note(),
  flattened: flat(),
}
