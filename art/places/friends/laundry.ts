/*
 * Each helper here joins SVG text into one picture and hands it to fixed with the picture's width
 * and height; LAUNDRY gives the results their frame names, and index.ts puts them into an atlas at
 * scale 2. In this text what comes later is painted over what came before, so the order of the
 * pieces decides what hides what. The helpers that are const arrows must stand above their first
 * use, because the sprites are built as soon as the module loads. Sheets, socks and shirts hang
 * from the same peg, placed in the coordinates of the cloth it holds.
 */
import type { Sprite } from '../../draw/atlas'
import { bolt, glint, line } from '../../draw/details'
import { dark, figure, lite, moved, oval, pole, rrect, type Shapes, shape } from '../../draw/draw'
import { drawSymbol } from '../../icons/icon'
import { fixed, halo } from '../../ui/plates'

/** The friends' alley: neighbours in their windows, and what hangs on the lines between. */

const WOOD = '#e0a564'
/**
 * The peg is drawn around its own origin and only then turned and moved, so turn tilts it in place
 * and x, y is a point near its middle. It reaches from 14 above y to 16 below: before the tilt, a
 * peg at y 17 covers 3 to 33 and so grips the upper hem of a sheet.
 */
const peg = (x: number, y: number, turn = 0): Shapes =>
  moved(
    `translate(${x} ${y}) rotate(${turn})`,
    shape(rrect(-5.5, -14, 11, 30, 4), WOOD, {
      shade: 3,
      in: '<rect x="-6" y="-3" width="12" height="4" fill="#8fa2c8"/>',
    }),
  )

/** A bed sheet that tells who the neighbour is. */
const sheet = (color: string) =>
  fixed(
    338,
    136,
    figure(
      [
        shape(
          'M10,14Q90,21,169,17Q250,21,328,14L334,118Q306,130,278,120Q246,110,214,121Q178,131,142,120Q106,110,74,121Q40,131,4,118Z',
          '#fffaf0',
          {
            shade: 7,
            in:
              `<path d="M0,102Q40,115,74,105Q106,94,142,104Q178,115,214,105Q246,94,278,104Q306,114,338,102V150H0Z" fill="${color}"/>` +
              line('M26,22Q34,60,22,116M312,22Q304,64,316,116', '#b9a6c8', 6, 0.22),
          },
        ),
        peg(19, 17, -4),
        peg(319, 17, 4),
      ],
      4,
    ),
  )

/** Gifts travel in socks. */
function sock(color: string, stripe: string, inside = '', top = '', drop = 0): Sprite {
  // The foot points to the right and reaches past x 100. That is why the round badge made by disc,
  // centred at 88, 112, comes to lie on the toes.
  const leg = 'M30,38H74V84C74,92,84,94,94,100C108,110,104,130,86,131H48C32,131,24,121,25,106Z'
  // The background goes in first and the badge last, both outside the moved group, so drop changes
  // the sock and its pegs alone. Shift and scale are matched: the point 63, 140 stays where it is
  // for every drop, and the sock shrinks towards its foot. With 14 the group gets translate(6.3
  // 14) scale(0.9), which lowers the leg's upper edge from 38 to 48.2 and lets the gift behind it
  // show. With 0 nothing changes; drop has to stay below 140, where the scale would reach zero.
  return fixed(
    120,
    144,
    `${inside}<g transform="translate(${drop * 0.45} ${drop}) scale(${1 - drop / 140})">` +
      figure(
        [
          shape(leg, color, {
            shade: 8,
            in:
              `<path d="M20,56H80V66H20ZM20,78H80V88H20Z" fill="${stripe}"/>` +
              `<path d="M82,90C100,96,112,112,104,136H84C92,122,92,104,82,90ZM20,104C30,102,42,110,46,136H20Z" fill="${stripe}"/>`,
          }),
          shape(rrect(23, 24, 58, 22, 9), lite(stripe, 0.35), { shade: 5 }),
          peg(30, 20, -5),
          peg(74, 20, 5),
        ],
        4,
      ) +
      `</g>${top}`,
  )
}

/**
 * A badge in the coordinates of the sock's frame, not its own, so it fits only as the top argument
 * of sock. The symbol is laid on after figure and so stays out of the badge's outline and shade;
 * its size of 27 leaves a rim within the 44 wide disc.
 */
const disc = (color: string, symbol: string) =>
  figure(shape(oval(88, 112, 22), color, { shade: 5 }), 4) +
  drawSymbol(symbol, { x: 87, y: 112, size: 27, turn: 90, color: '#ffffff', line: 0 })

/**
 * x is the left edge. Seven slats follow at steps of 12, from y 36 to y 108, and each runs from x
 * + 6 to x + 21, which leaves 6 free on both sides of the 27 wide board.
 */
const shutter = (x: number, color: string) =>
  shape(rrect(x, 22, 27, 98, 5), color, {
    shade: 5,
    in: line(
      Array.from({ length: 7 }, (_, i) => `M${x + 6},${36 + i * 12}h15`).join(''),
      dark(color, 0.35),
      3.5,
      0.7,
    ),
  })

/**
 * The lit and the dark window differ only in what fills the opening; frame, shutters and size are
 * shared, so one can take the place of the other without a jump.
 */
function pane(lit: boolean, color: string): Sprite {
  // Both fillings cover 30 to 130 across and 10 to 130 down, more than the opening of 36 to 124 by
  // 20 to 126, so no bare edge remains around them.
  const inside = lit
    ? `<rect x="30" y="10" width="100" height="120" fill="#ffe08a"/>${halo(80, 64, 66, '#fffbe0', 0.95)}<path d="M30,10H52C50,40,44,66,30,84ZM130,10H108C110,40,116,66,130,84Z" fill="#ff9a8a" opacity=".85"/>`
    : '<rect x="30" y="10" width="100" height="120" fill="#5d6cae"/><path d="M30,10H130V30H30Z" fill="#45508e"/><path d="M40,120L84,20H106L62,120Z" fill="#fff" opacity=".1"/>'
  // The shutters come last because they overlap the frame by 2 on either side: the left one ends
  // at 30 where the frame starts at 28, the right one starts at 130 where it ends at 132.
  return fixed(
    160,
    146,
    figure(
      [
        shape(rrect(28, 12, 104, 116, 12), '#fff6e2', { shade: 0 }),
        shape(rrect(36, 20, 88, 106, 7), '#ffe08a', { shade: 0, light: 0, in: inside }),
        shutter(3, color),
        shutter(130, color),
      ],
      4,
    ),
  )
}

/** A flower box before the neighbour. */
const sill = (...flowers: string[]) =>
  fixed(
    134,
    62,
    flowers
      .map((name, i) => drawSymbol(`fe:${name}`, { x: i ? 114 : 20, y: 20, size: 36, line: 3 }))
      .join('') +
      figure(
        [
          shape('M12,34H122L116,56H18Z', '#d9704e', { shade: 6, in: line('M20,44H114', '#ffb08a', 3, 0.7) }),
          shape(rrect(5, 28, 124, 12, 5), '#fff1cf', { shade: 3 }),
        ],
        4,
      ),
  )

/** A wheel in the wall across the alley. */
const pulley = fixed(
  60,
  60,
  figure([pole('M30,30H58', '#5a6a92', 10), shape(oval(28, 30, 21), '#ffc22e', { shade: 5 })], 4) +
    '<circle cx="28" cy="30" r="12" fill="none" stroke="#a8641e" stroke-width="4" opacity=".55"/>' +
    bolt(28, 30, 5),
)

/**
 * The cut is a mirror image around x 116, half the width, and the pegs keep to that with 54 on
 * either side. The trim lines for cuffs and hem begin and end a little outside the cloth, so they
 * reach its very edge.
 */
const shirt = (color: string, trim: string) =>
  fixed(
    232,
    126,
    figure(
      [
        shape(
          'M64,16Q116,34,168,16L196,20L226,62L196,80L190,70L192,116Q116,124,40,116L42,70L36,80L6,62L36,20Z',
          color,
          {
            shade: 8,
            light: 4,
            in:
              `<path d="M60,10Q116,48,172,10L164,10Q116,36,68,10Z" fill="${trim}"/>` +
              line('M2,56L38,76M230,56L194,76M36,108Q116,116,196,108', trim, 6),
          },
        ),
        peg(62, 18, -6),
        peg(170, 18, 6),
      ],
      4,
    ),
  )

/** Everybody's socks go round in here, together with the presents. */
const machine = fixed(
  190,
  220,
  '<ellipse cx="95" cy="208" rx="92" ry="11" fill="#3b2447" opacity=".28"/>' +
    figure([
      shape(rrect(14, 22, 162, 182, 18), '#eef4ff', {
        shade: 12,
        in: '<rect x="10" y="18" width="170" height="42" fill="#9fc4f4"/><rect x="10" y="58" width="170" height="4" fill="#5a7ab8" opacity=".5"/>',
      }),
      shape(oval(95, 130, 58), '#8fa2c8', { shade: 6, light: 4 }),
      shape(oval(95, 130, 45), '#3f7fd0', {
        shade: 0,
        in:
          '<path d="M40,128Q68,112,95,126T150,122V190H40Z" fill="#7fd0f8"/>' +
          drawSymbol('fe:socks', { x: 76, y: 122, size: 50, turn: -24, line: 2.5 }) +
          drawSymbol('fe:wrapped-gift', { x: 116, y: 140, size: 46, turn: 18, line: 2.5 }) +
          '<g fill="#fff" opacity=".85"><circle cx="66" cy="152" r="8"/><circle cx="82" cy="163" r="6"/><circle cx="94" cy="156" r="5"/><circle cx="116" cy="104" r="5"/></g>',
      }),
      shape(oval(44, 41, 10), '#ffc22e', { shade: 3 }),
      shape(oval(72, 41, 10), '#f25a48', { shade: 3 }),
    ]) +
    glint(72, 104, 14, 7, -36, 0.7) +
    '<rect x="100" y="34" width="62" height="15" rx="5" fill="#3b2447"/><rect x="105" y="39" width="34" height="5" rx="2" fill="#8ff08a"/>',
)

/** The roof terrace where the lines end. */
const terrace = fixed(
  720,
  260,
  figure(
    [
      ...Array.from({ length: 19 }, (_, i) => pole(`M${i * 40},30V84`, '#5d7fc0', 7)),
      pole('M-20,26H740', '#7fa2e0', 13),
    ],
    3.5,
  ) +
    figure(
      shape('M-20,78H740V300H-20Z', '#e88a5c', {
        shade: 0,
        light: 6,
        in: `${Array.from({ length: 44 }, (_, i) => {
          const [column, row] = [i % 11, Math.floor(i / 11)]
          const [w, h] = [84, 38 + row * 5]
          const x = column * w - 60 + (row % 2) * 42
          const y = 88 + row * 40 + row * row * 2.5
          return `<path d="${rrect(x + 2, y + 2, w - 5, h - 5, 6)}" fill="${(column + row) % 3 ? '#f4a878' : '#fbbd8c'}"/><path d="M${x + 10},${y + 7}h${w - 24}" stroke="#fff" stroke-width="3" stroke-linecap="round" opacity=".35"/>`
        }).join('')}<rect x="-20" y="78" width="760" height="16" fill="#4a2277" opacity=".2"/>`,
      }),
      4,
    ),
)

/**
 * The keys are the frame names, so renaming one breaks whoever asks for it. Frames for the states
 * of one thing come from the same helper and share its size. Only the full sock uses a background
 * and a drop. The rope draws one curve twice, 8.5 wide in dark and 3.6 in light, which leaves a
 * dark rim of 2.45 on both sides. A sill puts its first flower at x 20 and a later one at x 114,
 * so a third would land on the second.
 */
export const LAUNDRY: Record<string, Sprite> = {
  sheet0: sheet('#8fc8ff'),
  sheet1: sheet('#ffb3a0'),
  sheet2: sheet('#b8e68a'),
  rope: fixed(
    600,
    30,
    line('M0,8Q280,30,600,10', '#3b2447', 8.5) + line('M0,8Q280,30,600,10', '#fff1cf', 3.6),
  ),
  pulley,
  'sock-send': sock('#ffffff', '#4fb0f0', '', disc('#6ccb45', 'gi:plain-arrow')),
  'sock-full': sock(
    '#ff7a5c',
    '#ffd24a',
    halo(58, 70, 58, '#fff3a8', 1, 0.4) + drawSymbol('fe:wrapped-gift', { x: 53, y: 28, size: 62, turn: 8 }),
    '',
    14,
  ),
  'sock-done': sock('#d5cfdf', '#b3aac4'),
  'pane-lit0': pane(true, '#2fb3a8'),
  'pane-lit1': pane(true, '#5a8fe0'),
  'pane-dark0': pane(false, '#2fb3a8'),
  'pane-dark1': pane(false, '#5a8fe0'),
  sill0: sill('tulip'),
  sill1: sill('sunflower', 'potted-plant'),
  sill2: sill('cactus'),
  'shirt-on': shirt('#ffc22e', '#f2743a'),
  'shirt-off': shirt('#8fb4ea', '#ffffff'),
  machine,
  cat: fixed(110, 110, drawSymbol('fe:cat', { x: 55, y: 55, size: 98 })),
  basket: fixed(
    130,
    110,
    drawSymbol('fe:socks', { x: 40, y: 30, size: 50, turn: -20 }) +
      drawSymbol('fe:wrapped-gift', { x: 84, y: 28, size: 50, turn: 12 }) +
      figure(
        [
          shape('M12,48H118L108,98Q65,106,22,98Z', '#e8b06a', {
            shade: 7,
            in: line(
              'M16,64H114M20,80H110M36,50L42,100M58,50L61,102M80,50L76,102M102,50L92,100',
              '#a8703c',
              3.5,
              0.55,
            ),
          }),
          shape(rrect(5, 40, 120, 16, 8), '#f6cc8c', { shade: 4 }),
        ],
        4,
      ),
  ),
  terrace,
}
