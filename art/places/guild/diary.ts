/*
 * Draws the board, the calendar and the desk of a diary as SVG. The board is one tall string laid
 * from back to front: cork, photos, threads, pins, and last the lower wall. The calendar comes as
 * three sprites, a head, a stretch of plain paper and a torn end, which meet without a seam
 * because they agree on where border, paper and shadow lie. Desk, stickers and small things are
 * separate sprites, all made once when the module loads and kept by name in one record.
 */
import type { Sprite } from '../../draw/atlas'
import { glint, line } from '../../draw/details'
import { dark, figure, INK, lite, oval, pole, rrect, type Shapes, shape } from '../../draw/draw'
import { drawSymbol } from '../../icons/icon'
import { gradient } from '../../scenes/scenery'
import { box, fixed, halo, nine } from '../../ui/plates'
import { cork, ROOM_HEIGHT } from './rooms'

/** The guild's diary. The dog writes it, below the one case that he never solved. */

const PAPER = '#fff6e0'
/**
 * The disc is centred on the point itself, so the caller has to work out where the top of a photo
 * is.
 */
const pin = (x: number, y: number, color = '#f25a48') =>
  figure(shape(oval(x, y, 10), color, { shade: 4, light: 2 }), 3)

/** A photo with its middle at (x, y). */
const photo = (x: number, y: number, size: number, turn: number, color: string, symbol: string, fill = 0.8) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">` +
  box(-size / 2 + 5, -size / 2 + 8, size, size * 1.16, 4, '#4a2277', 'opacity=".28"') +
  figure(shape(rrect(-size / 2, -size / 2, size, size * 1.16, 4), '#fffaf0', { shade: 4, light: 0 }), 3) +
  box(-size / 2 + 9, -size / 2 + 9, size - 18, size - 18, 3, color) +
  drawSymbol(symbol, { x: 0, y: 2, size: size * fill, line: 3 }) +
  '</g>'

/** Where the board ends, counted from the lower edge of the screen. */
const RAIL = 338

/** The lower frame of the board, and the wall behind the desk. */
const wainscot = (y: number) =>
  gradient(y, ROOM_HEIGHT, '#8a4f7a', '#6a3f78', '#54336c') +
  line(Array.from({ length: 13 }, (_, i) => `M${i * 60},${y}V${ROOM_HEIGHT}`).join(''), '#3b2447', 3, 0.3) +
  halo(110, ROOM_HEIGHT - 130, 260, '#ffe9a0', 0.4) +
  `<rect y="${y + 30}" width="720" height="16" fill="#3b2447" opacity=".3"/>` +
  figure(
    shape(rrect(-20, y, 760, 32, 4), '#a8623f', {
      shade: 8,
      light: 6,
      in: line(`M0,${y + 14}H220M300,${y + 20}H560`, '#7a4238', 3, 0.6),
    }),
    4,
    '#4a2c5c',
  )

/** Who ate the guild's pizza? Everybody is on the board but one. */
export function caseBoard(): string {
  // These are the middles of the photos, used three times: for the photo, for the ends of its
  // threads and for its pin. Moving a photo here moves all three together.
  const [jet, momo, mabel, pizza, cat, paw]: [number, number][] = [
    [118, 1062],
    [132, 1262],
    [606, 1052],
    [360, 1150],
    [590, 1266],
    [360, 880],
  ]
  const thread = (...ends: [number, number][]) =>
    line(`M${ends.map(([x, y]) => `${x},${y - 62}`).join('L')}`, '#b8303a', 5) +
    line(`M${ends.map(([x, y]) => `${x},${y - 64}`).join('L')}`, '#f25a48', 3)
  // Threads have to follow the photos and pins have to follow the threads, or the ends of the
  // threads would show on top of the pins. The two photos without a thread are 128 in size, so
  // their pins are set by hand 58 above the middle: 830 - 58 = 772 and 820 - 58 = 762. The wall
  // comes last and covers the lower part of the cork.
  return (
    cork() +
    photo(...jet, 140, -7, '#8fd0f0', 'head:jet') +
    photo(...momo, 132, 5, '#c8e88a', 'head:momo') +
    photo(...mabel, 140, 6, '#ffc0c8', 'head:mabel') +
    photo(...cat, 132, -6, '#ffd88a', 'fe:cat-face') +
    photo(...paw, 150, 4, '#d8c0f4', 'fe:paw-prints', 0.66) +
    photo(...pizza, 178, -3, '#ffe9a8', 'fe:pizza') +
    photo(150, 830, 128, 6, '#bfe6d8', 'fe:magnifying-glass-tilted-left') +
    photo(580, 820, 128, -5, '#ffd0a0', 'fe:footprints', 0.7) +
    thread(jet, pizza, mabel) +
    thread(momo, pizza, cat) +
    thread(pizza, paw) +
    [jet, momo, mabel, cat, pizza, paw].map(([x, y]) => pin(x, y - 63)).join('') +
    pin(150, 772, '#3fa6f5') +
    pin(580, 762, '#3fa6f5') +
    wainscot(ROOM_HEIGHT - RAIL)
  )
}

/** A leaf of the calendar: its top with the date, a piece for each line, and where it was torn. */
const W = 672
/**
 * The outline has only a left and a right side, none above or below, so that pieces can be set one
 * under another without a line between them. For a width of 672 the dark strip covers 0 to 664,
 * the paper 4 to 660, and the shadow peeps out on the right as far as 672.
 */
const leaf = (w: number, from: number, to: number) =>
  box(8, from, w - 8, to - from, 0, '#4a2277', 'opacity=".22"') +
  box(0, from, w - 8, to - from, 0, INK) +
  box(4, from, w - 16, to - from, 0, PAPER)

/**
 * The leaf starts only at 40, since the red head with its round corners covers what is above. The
 * head runs from 4 to 660, just as wide as the paper. The strip of paper from 78 to 88 wipes out
 * the head's lower outline and passes the sprite's edge at 84, so the next piece joins on without
 * a line. Each ring is a dark stroke of 11 under a light one of 5, which leaves 3 units of outline
 * on either side.
 */
const top = () =>
  fixed(
    W,
    84,
    leaf(W, 40, 84) +
      figure(
        shape(`M4,84V26a14,14 0 0 1 14,-14H${W - 26}a14,14 0 0 1 14,14V84Z`, '#f25a48', {
          shade: 7,
          light: 5,
        }),
        4,
      ) +
      box(4, 78, W - 16, 10, 0, PAPER) +
      [120, 230, 434, 544]
        .map(
          x =>
            `<circle cx="${x}" cy="30" r="9" fill="${INK}"/>${line(`M${x},30V4`, INK, 11)}${line(`M${x},30V4`, '#c9d3e4', 5)}`,
        )
        .join(''),
  )

/**
 * The same leaf at a width of 60: paper from 4 to 48, outline to 52, shadow to 60. The drawing is
 * the same at every height, so the piece shows no pattern when it is made taller.
 */
const middle = () => nine(60, 24, [16, 4, 24, 4], leaf(60, 0, 24))

/**
 * The torn edge is one closed path, used first as a shadow shifted by (8, 7) and then as the paper
 * itself.
 */
const end = () => {
  // Each tooth goes 30 units to the left, so 22 of them cover the 660 units from x 664 to x 4.
  // Even teeth end 6 lower than they began and odd ones 6 higher: from 14 the line goes to 24, 20,
  // 10 and back to 14. An even count is needed to finish at the height of the start, and another
  // width needs another count.
  const teeth = Array.from({ length: 22 }, (_, i) => `l-15,${i % 2 ? -10 : 10}l-15,${i % 2 ? 4 : -4}`).join(
    '',
  )
  // The path begins at -10, above the sprite, so that its upper outline stays out of the picture
  // and no line shows below the paper before it.
  const edge = `M${W - 8},-10V14${teeth}V-10Z`
  return fixed(
    W,
    34,
    `<path d="${edge}" transform="translate(8 7)" fill="#4a2277" opacity=".22"/><path d="${edge}" fill="${PAPER}" stroke="${INK}" stroke-width="4" stroke-linejoin="round"/>` +
      box(4, -10, W - 16, 14, 0, PAPER),
  )
}

/**
 * The card reaches from 4 to 60 and the blue pane from 10 to 54, which leaves an even white rim of
 * 6 round the pane.
 */
const frame = () =>
  fixed(
    64,
    64,
    figure(shape(rrect(4, 4, 56, 56, 8), '#fffaf0', { shade: 4, light: 0 }), 3.5) +
      box(10, 10, 44, 44, 4, '#a8d8ec'),
  )

/** What happened to somebody, as a sticker. */
const sticker = (symbol: string, color: string) =>
  fixed(
    44,
    44,
    figure(shape(oval(22, 22, 18), color, { shade: 4 }), 3) +
      drawSymbol(symbol, { x: 22, y: 21, size: 30, line: 1.5 }),
  )

/** The dog's desk. He hides behind the typewriter, and the box is none of his business. */
function desk(): Sprite {
  // The red is shared by the typewriter and the stripe of the box, and each darker or lighter wood
  // tone is derived from the one brown, so one change recolours them together.
  const wood = '#b9763f'
  const red = '#e5493f'
  const machine: Shapes = [
    pole('M474,52L500,34', '#c9d3e4', 7),
    pole('M262,62H458', '#5a6a92', 22),
    shape(rrect(244, 48, 22, 28, 7), '#3d4769', { shade: 4 }),
    shape(rrect(454, 48, 22, 28, 7), '#3d4769', { shade: 4 }),
    shape('M274,70H446L474,148Q476,160,462,160H258Q244,160,246,148Z', red, {
      shade: 10,
      light: 6,
      in: `<path d="M290,84H430L440,112H280Z" fill="${dark(red, 0.35)}"/>`,
      over: glint(286, 120, 5, 16, 14, 0.6),
    }),
  ]
  // The desk top comes first, then the lamp's glow, lamp, typewriter, page and box, each over the
  // one before. The page has to follow the machine, because it hangs from above the roller down
  // over the red body. The boards run from -10 to 730, past both sides of the 720 wide sprite, so
  // their end outlines fall outside it.
  return fixed(
    720,
    236,
    figure(
      [
        shape(rrect(-10, 152, 740, 26, 6), lite(wood, 0.3), { shade: 6, light: 4 }),
        shape(rrect(-10, 176, 740, 80, 0), wood, {
          shade: 0,
          in: line('M0,196H200M260,210H520M560,194H720M40,224H320', dark(wood, 0.35), 3, 0.6),
        }),
      ],
      4,
    ) +
      halo(104, 96, 110, '#fff2b0', 0.55) +
      figure(
        [
          pole('M60,150V96L88,44', '#5a6a92', 8),
          shape(oval(60, 150, 32, 9), '#5a6a92', { shade: 4 }),
          shape('M66,48L98,22Q132,40,134,74L70,86Q62,66,66,48Z', '#2fb3b5', { shade: 7, light: 5 }),
        ],
        4,
      ) +
      figure(machine, 4.5) +
      // the page falls over the roller, signed
      figure(
        shape('M302,52Q360,44,418,52L424,122Q392,134,360,126Q328,118,296,130Z', '#fffaf0', {
          shade: 5,
          light: 0,
          in: line('M314,68H404M313,82H396M312,96H360', '#b89a90', 4),
        }),
        3.5,
      ) +
      drawSymbol('fe:paw-prints', { x: 396, y: 106, size: 30, line: 0 }) +
      // an empty box with crumbs round it
      figure(
        [
          shape('M536,122L560,56H690L672,122Z', '#f3dfb6', { shade: 6, light: 4 }),
          shape(rrect(526, 120, 152, 32, 5), '#fff4dc', {
            shade: 6,
            in: `<rect x="526" y="130" width="152" height="10" fill="${red}"/>`,
          }),
        ],
        4,
      ) +
      drawSymbol('fe:pizza', { x: 624, y: 90, size: 46, turn: 8, line: 2 }) +
      ['506,158', '518,164', '690,162', '500,166']
        .map(
          at =>
            `<circle cx="${at.split(',')[0]}" cy="${at.split(',')[1]}" r="4" fill="#ffc22e" stroke="${INK}" stroke-width="2"/>`,
        )
        .join(''),
  )
}

/**
 * The rounded pad keeps 5 units free on all sides for its outline of 4.5. Two short strokes at the
 * lower edge part it into toes.
 */
const paw = () =>
  fixed(
    56,
    48,
    figure(
      shape(rrect(5, 5, 46, 38, 18), '#fffaf2', {
        shade: 7,
        in: line('M20,30V42M34,30V42', '#a890a8', 3),
      }),
      4.5,
    ),
  )

/** His reading glasses. */
const glasses = () =>
  fixed(
    92,
    44,
    `<g fill="#dff5ff" fill-opacity=".35" stroke="${INK}" stroke-width="5"><circle cx="24" cy="22" r="18"/><circle cx="68" cy="22" r="18"/></g>` +
      line('M42,20Q46,15,50,20', INK, 5) +
      glint(18, 14, 5, 3, -30, 0.9) +
      glint(62, 14, 5, 3, -30, 0.9),
  )

/**
 * The five stickers come from one helper and share one size, 44 by 44, so one can stand in for
 * another without a change of layout.
 */
export const DIARY: Record<string, Sprite> = {
  top: top(),
  middle: middle(),
  end: end(),
  frame: frame(),
  join: sticker('fe:waving-hand', '#bdeb9a'),
  quit: sticker('fe:door', '#c9d3e4'),
  lead: sticker('fe:crown', '#d8b8f8'),
  demote: sticker('fe:broom', '#ffd0a0'),
  promote: sticker('fe:sports-medal', '#bfe4ff'),
  desk: desk(),
  paw: paw(),
  glasses: glasses(),
}
