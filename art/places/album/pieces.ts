/*
 * Draws the frames of the album's atlas as SVG markup wrapped by `fixed` or `nine`. All of it is
 * built once, while the module loads and `ALBUM` calls the functions above it. Pieces that belong
 * together share their measures: sticker, empty place and glow use `W` and `H`, the lying ruler
 * and worm use `RULER`, the upright pair uses `RUNG`. Literals such as the name strip at 152 to
 * 184 do not follow when those constants change.
 */
import type { Sprite } from '../../draw/atlas'
import { line } from '../../draw/details'
import { dark, figure, INK, lite, mix, newId, oval, pole, rrect, shape } from '../../draw/draw'
import { GRADE } from '../../draw/palette'
import { blend, box, fixed, nine } from '../../ui/plates'

/** The sticker album: places, stickers, and the bookworm who measures how much was collected. */

const [W, H] = [206, 268]
const WORM = '#8fd84a'

/** Rays behind whoever is on a sticker. */
const shine = (color: string, x: number, y: number) => {
  // Each of the 14 rays fills the first half of its share of the circle. The radius of 260 reaches
  // past the farthest corner of the sticker's window, about 181 away, and the clip path of
  // `sticker` cuts off the rest. Around 103,92 the first ray is M103,92L363,92L356,150Z.
  const wedges = Array.from({ length: 14 }, (_, i) => {
    const [from, to] = [i, i + 0.5].map(step => (step / 14) * Math.PI * 2)
    const at = (angle: number) =>
      `L${(x + 260 * Math.cos(angle)).toFixed()},${(y + 260 * Math.sin(angle)).toFixed()}`
    return `M${x},${y}${at(from)}${at(to)}Z`
  })
  const glow = newId()
  return (
    `<radialGradient id="${glow}" gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="130"><stop stop-color="#fffbe0" stop-opacity=".9"/><stop offset="1" stop-color="#fffbe0" stop-opacity="0"/></radialGradient>` +
    `<path d="${wedges.join('')}" fill="${lite(color, 0.5)}" opacity=".5"/><circle cx="${x}" cy="${y}" r="130" fill="url(#${glow})"/>`
  )
}

/** A sticker: white paper rim, a face in the colour of the grade, a strip for the name. */
function sticker(color: string): Sprite {
  // Four stickers are made here, so each clip path takes an id of its own; with a shared one,
  // stickers in the same SVG would all refer to the first.
  const clip = newId()
  const face = blend(lite(color, 0.3), dark(color, 0.08))
  // The white paper starts at 5 and the window at 13, which leaves a rim of 8 on all four sides.
  // Only what stands inside the clipped group may run over the window, as the rays and the
  // full-width bands do.
  return fixed(
    W,
    H,
    box(3, 8, W - 6, H - 10, 24, INK, 'opacity=".28"') +
      box(2, 2, W - 4, H - 10, 24, mix(INK, '#ffffff', 0.1)) +
      box(5, 5, W - 10, H - 16, 21, '#ffffff') +
      face.def +
      `<clipPath id="${clip}"><path d="${rrect(13, 13, W - 26, H - 32, 14)}"/></clipPath><g clip-path="url(#${clip})">` +
      `<rect width="${W}" height="${H}" fill="${face.fill}"/>${shine(color, W / 2, 92)}` +
      `<rect y="152" width="${W}" height="32" fill="#2a1636" opacity=".92"/>` +
      `<path d="M0,184H${W}V${H}H0Z" fill="${dark(color, 0.34)}"/>` +
      '</g>',
  )
}

/** A place that still waits for its sticker. */
function place(): Sprite {
  // Paper, window and name strip have the same measures as in `sticker`, so a sticker laid on top
  // covers the place exactly. There is no clip path here, so the strip itself has to stop at 13
  // and `W - 13`.
  return fixed(
    W,
    H,
    box(5, 5, W - 10, H - 16, 21, '#dccfc4') +
      box(13, 13, W - 26, H - 32, 14, '#c9bcb8') +
      `<path d="${rrect(5, 5, W - 10, H - 16, 21)}" fill="none" stroke="#8a7484" stroke-width="4" stroke-dasharray="13 9" stroke-linecap="round"/>` +
      `<path d="M13,152H${W - 13}V184H13Z" fill="#2a1636" opacity=".86"/>`,
  )
}

/** A corner that wants to be pressed down: it shows the page below it and its own white back. */
const peel = () =>
  '<path d="M16,-4H100V80Z" fill="#fff4dc"/>' +
  `<path d="M14,2L94,82Q76,66,46,70Q42,30,14,2Z" fill="${INK}" opacity=".25" transform="translate(-4 7)"/>` +
  `<path d="M14,2L94,82Q70,62,42,66Q40,30,14,2Z" fill="#fff" stroke="${INK}" stroke-width="4" stroke-linejoin="round"/>` +
  line('M30,24Q42,40,46,58', '#d8cfe4', 5)

/**
 * Bare markup from back to front, which `ALBUM` hands to `nine`. The tan sheet ends at 141 and the
 * cream one at 136, so 5 px of tan show below like the edges of more pages.
 */
const album = () =>
  box(0, 8, 160, 152, 30, INK, 'opacity=".3"') +
  box(0, 0, 160, 154, 30, INK) +
  box(5, 5, 150, 144, 25, '#e5493f') +
  box(7, 7, 146, 12, 12, '#fff', 'opacity=".25"') +
  box(13, 13, 134, 130, 18, dark('#e5493f', 0.4)) +
  box(16, 18, 128, 123, 15, '#d9b988') +
  box(16, 16, 128, 120, 15, '#fff4dc')

/** An index tab that sticks out of the album. */
const index = (color: string, top: number) =>
  nine(
    110,
    64,
    [28, 28, 28, 16],
    `<path d="M0,64V${top + 20}A20,20 0 0 1 20,${top}H90A20,20 0 0 1 110,${top + 20}V64Z" fill="${INK}"/>` +
      `<path d="M5,64V${top + 20}A15,15 0 0 1 20,${top + 5}H90A15,15 0 0 1 105,${top + 20}V64Z" fill="${color}"/>` +
      box(12, top + 9, 86, 8, 5, '#fff', 'opacity=".5"'),
  )

/**
 * Width of both `ruler` and `body`, so that the worm can be laid along the ruler at the same
 * scale.
 */
const RULER = 460

const ruler = () => {
  // 41 ticks make 40 steps of 10.5, from x = 20 to x = 440, which leaves 20 free at either end.
  // Every tenth is 20 long, the fives between them 14, the others 9: tick 10 stands at 125 and is
  // a long one.
  const ticks = Array.from(
    { length: 41 },
    (_, i) => `M${20 + i * 10.5},6v${i % 10 ? (i % 5 ? 9 : 14) : 20}`,
  ).join('')
  return fixed(
    RULER,
    60,
    figure(
      shape(rrect(5, 5, RULER - 10, 48, 7), '#ffd66a', {
        shade: 7,
        light: 3,
        line: 0,
        in: line(ticks, '#a8683f', 2.5, 0.9),
      }),
      4,
    ),
  )
}

/** The whole worm; the screen shows as much of it as was collected. */
const body = () => {
  // Segments are 36 wide but only 23 apart, so they overlap by 13 and read as one body. The outer
  // two reach beyond the frame, to -4 and 469. Each entry is a foot and its segment, and `figure`
  // takes such nested lists.
  const parts = Array.from({ length: 20 }, (_, i) => {
    const x = 14 + i * 23
    // The back rises and falls by 5 around 34, one wave in about 6.6 segments.
    const y = 34 + Math.sin(i * 0.95) * 5
    // Colours repeat after four segments: light green, green, yellow, green.
    return [
      shape(oval(x - 5, y + 19, 5, 5), '#ff9a5a', { shade: 0, light: 0 }),
      shape(oval(x, y, 18, 20), i % 4 === 2 ? '#ffe25a' : i % 2 ? WORM : lite(WORM, 0.25), {
        shade: 7,
        light: 4,
      }),
    ]
  })
  return fixed(RULER, 70, figure(parts, 4))
}

/**
 * Height of one upright piece of ruler and worm. Both patterns must repeat exactly after it, or a
 * seam shows where pieces are stacked.
 */
const RUNG = 140

/** A piece of the ruler that stands upright: any number of them make one. */
const rule = () => {
  // Ten ticks 14 apart fill the 140 exactly. The last stands at 133 and the first of the next
  // piece at 147, so the spacing runs on across the seam. They start at the right edge and point
  // left.
  const ticks = Array.from(
    { length: 10 },
    (_, i) => `M80,${14 * i + 7}h${i === 0 ? -40 : i === 5 ? -28 : -16}`,
  )
  // Ink and yellow both run the full height, so there is an outline at the sides only and none
  // across the joint.
  return fixed(
    84,
    RUNG,
    `<rect width="84" height="${RUNG}" fill="${INK}"/><rect x="4" width="76" height="${RUNG}" fill="#ffd66a"/><rect x="4" width="8" height="${RUNG}" fill="#fff0b0"/>${line(ticks.join(''), '#a8683f', 3, 0.9)}`,
  )
}

/** As much of the worm, which goes on above and below. */
const trunk = () => {
  // Nine segments where six fill the height: the extra ones stick out above and below, so that the
  // cut ends of two pieces complete each other.
  const parts = Array.from({ length: 9 }, (_, i) => {
    // The sway repeats after 2 segments and the colours after 6, and six steps are one `RUNG`.
    // Segment 0 at y = -23.3 and segment 6 at 116.7 therefore match in place and colour, exactly
    // 140 apart. Another divisor than 6 would break this.
    const [x, y] = [42 + (i % 2 ? 4 : -4), (i - 1) * (RUNG / 6)]
    return shape(oval(x, y, 23, 19), i % 3 === 2 ? '#ffe25a' : i % 2 ? WORM : lite(WORM, 0.25), {
      shade: 7,
      light: 4,
    })
  })
  return fixed(84, RUNG, figure(parts, 4))
}

/** Somebody drew on the empty pages. */
const doodle = () => {
  // Everything but `hat` is placed relative to the middle of the head. The hat is given in
  // coordinates of the whole doodle, so it must be redrawn when `x` or `y` changes.
  const man = (x: number, y: number, hat: string) =>
    `M${x - 26},${y}a26,26 0 1 0 52,0a26,26 0 1 0 -52,0M${x},${y + 26}v58M${x},${y + 42}l-30,20M${x},${y + 42}l32,-18M${x},${y + 84}l-22,40M${x},${y + 84}l24,38M${x - 10},${y - 4}v4M${x + 10},${y - 4}v4M${x - 10},${y + 9}q10,9,20,0${hat}`
  return fixed(
    600,
    330,
    [
      line(
        `${man(150, 150, 'M122,128h56M134,126q2,-30,16,-30t16,30')}${man(250, 170, 'M232,150q-2,-34,-8,-38M262,148q8,-34,16,-36')}`,
        '#e8a08a',
        7,
        0.55,
      ),
      line(man(352, 146, 'M328,130l24,-44l24,44'), '#8fb8d8', 7, 0.6),
      line(
        'M30,292q120,-16,240,-4t300,-6M60,290l-6,-22M72,290l4,-24M500,288l-6,-24M512,288l6,-22',
        '#9ccc8a',
        7,
        0.7,
      ),
      line(
        'M470,84a34,34 0 1 0 68,0a34,34 0 1 0 -68,0M504,36v-22M504,132v22M456,84h-22M552,84h22M470,50l-14,-14M538,50l14,-14M470,118l-14,14M538,118l14,14',
        '#f0c050',
        7,
        0.6,
      ),
      line('M440,282v-70l46,-36l46,36v70M472,282v-40h26v40', '#c8a0d8', 7, 0.55),
    ].join(''),
  )
}

const wormHead = () => {
  // The rims go on last so that they cover the edge of the white. Lenses at 41 and 74 with a
  // radius of 17 overlap by 1, which joins them into one pair of glasses.
  const lens = (x: number) =>
    `<circle cx="${x}" cy="52" r="17" fill="#fff"/><circle cx="${x + 4}" cy="52" r="7.500" fill="${INK}"/><circle cx="${x + 6.5}" cy="49" r="2.600" fill="#fff"/><circle cx="${x}" cy="52" r="17" fill="none" stroke="${INK}" stroke-width="5"/><circle cx="${x}" cy="52" r="17" fill="none" stroke="#f25a48" stroke-width="2"/>`
  // The whole head is moved down by 12, because the tips of the feelers with their outline would
  // otherwise reach above the frame.
  return fixed(
    110,
    122,
    `<g transform="translate(0 12)">${figure(
      [
        pole('M38,26Q32,12,22,10', WORM, 5),
        pole('M66,24Q72,10,82,8', WORM, 5),
        shape(oval(21, 10, 7), '#ffe25a', { shade: 3 }),
        shape(oval(84, 8, 7), '#ffe25a', { shade: 3 }),
        shape(oval(54, 60, 39, 38), WORM, { shade: 9, light: 5 }),
      ],
      4.5,
    )}` +
      '<ellipse cx="24" cy="74" rx="8" ry="5" fill="#ff8f8f" opacity=".7"/><ellipse cx="86" cy="74" rx="7" ry="5" fill="#ff8f8f" opacity=".7"/>' +
      `<path d="M42,76Q56,96,72,75Q56,82,42,76Z" fill="#7a2a3a" stroke="${INK}" stroke-width="3.500" stroke-linejoin="round"/>` +
      `<path d="M52,80h9v7h-9Z" fill="#fff"/>` +
      line('M20,48L26,50M88,50L94,48', INK, 5) +
      lens(41) +
      lens(74) +
      '</g>',
  )
}

/** The apple in which the worm lives; apples are the handbook's points. */
const apple = (hole: boolean) =>
  fixed(
    110,
    110,
    figure(
      [
        pole('M55,32Q54,16,64,8', '#8a5a3a', 7),
        shape('M62,20C70,4,90,4,98,10C92,24,76,28,62,20Z', '#6ccb45', { shade: 4 }),
        shape(
          'M55,32C66,22,100,22,100,58C100,86,80,104,68,102C60,100,50,100,42,102C30,104,10,86,10,58C10,22,44,22,55,32Z',
          '#f0463c',
          {
            shade: 10,
            light: 5,
            in: '<ellipse cx="30" cy="50" rx="8" ry="14" transform="rotate(20 30 50)" fill="#fff" opacity=".6"/>',
          },
        ),
      ],
      4.5,
    ) +
      (hole
        ? `<ellipse cx="80" cy="64" rx="17" ry="22" fill="${INK}"/><ellipse cx="82" cy="65" rx="12" ry="17" fill="#8a2a3a"/>`
        : ''),
  )

/** Lies round a sticker that can be pressed in. */
const glow = () =>
  fixed(
    W + 40,
    H + 40,
    box(2, 2, W + 36, H + 32, 42, '#ffb52e', 'opacity=".35"') +
      box(9, 9, W + 22, H + 18, 35, INK) +
      box(12, 12, W + 16, H + 12, 32, '#ffd93a') +
      box(16, 15, W + 8, 12, 8, '#fff', 'opacity=".7"'),
  )

/**
 * These calls run at import, so this table must stay below the constants it uses. The cream tab
 * begins at 0 and the coloured ones at 8, so it stands 8 px higher in a frame of equal size, in
 * the same cream as the page of `album`.
 */
export const ALBUM: Record<string, Sprite> = {
  sticker1: sticker(GRADE.purple),
  sticker2: sticker(GRADE.orange),
  sticker3: sticker(GRADE.red),
  sticker4: sticker(GRADE.gold),
  place: place(),
  peel: fixed(96, 96, peel()),
  glow: glow(),
  album: nine(160, 160, 44, album()),
  'index-on': index('#fff4dc', 0),
  'index-coral': index('#ff8f6a', 8),
  'index-teal': index('#3fbfb5', 8),
  'index-violet': index('#9a7ae6', 8),
  ruler: ruler(),
  worm: body(),
  rule: rule(),
  trunk: trunk(),
  doodle: doodle(),
  head: wormHead(),
  apple: apple(false),
  home: apple(true),
}
