/*
 * Builds the sprites of the mail screen: parts of the letter box's face, letters, stamps and what
 * lies around them. Small helpers return shapes or whole sprites, and POST gathers the results
 * under their frame names. Nearly everything is drawn while the module loads, so the constants
 * must stand above the sprites that use them. Within a sprite, later pieces cover earlier ones,
 * and several edges are hidden that way.
 */
import type { Sprite } from '../../draw/atlas'
import { bolt, glint, line } from '../../draw/details'
import { dark, figure, INK, lite, newId, oval, pole, rrect, type Shapes, shape } from '../../draw/draw'
import { drawSymbol } from '../../icons/icon'
import { blend, box, fixed, nine } from '../../ui/plates'

/** The post office: a letter box that eats the mail, and puts its tongue out when you want some of it back. */

const BLUE = '#3f93ee'
const TONGUE = '#ff8598'

/**
 * The lid is a share of the radius, measured down from the top of the eye: 0.6 with r = 52 covers
 * 31.2, and 1 would reach the middle. Pupil and highlight scale with r too, so eyes of different
 * sizes look the same way.
 */
const eye = (x: number, y: number, r: number, lid: number): Shapes => [
  shape(oval(x, y, r), '#ffffff', {
    shade: 6,
    in:
      `<circle cx="${x + r * 0.08}" cy="${y + r * 0.34}" r="${r * 0.5}" fill="#3b2447"/><circle cx="${x + r * 0.26}" cy="${y + r * 0.14}" r="${r * 0.17}" fill="#fff"/>` +
      `<rect x="${x - r}" y="${y - r}" width="${2 * r}" height="${r * lid}" fill="${dark(BLUE, 0.16)}"/><rect x="${x - r}" y="${y - r + r * lid}" width="${2 * r}" height="5" fill="#1f4a90"/>`,
  }),
]

/**
 * Hangs from y 258 and narrows by a fifth of its width on each side. The curve dips 2 deeper than
 * h, so a tooth of 30 ends at 290. In face the teeth come before the head and the lip, which hide
 * their flat upper ends.
 */
const tooth = (x: number, w: number, h: number, color = '#fffaf0'): Shapes =>
  shape(
    `M${x},258H${x + w}L${x + w * 0.8},${258 + h}Q${x + w / 2},${262 + h},${x + w * 0.2},${258 + h}Z`,
    color,
    {
      shade: 4,
      light: 0,
    },
  )

/** The upper half of its face: letters come out below the teeth. */
const face = fixed(
  720,
  310,
  figure([
    pole('M608,196V72', '#c9d3e4', 12),
    shape('M604,60H694L674,88L694,116H604Z', '#f25a48', { shade: 7 }),
    tooth(78, 52, 30),
    tooth(140, 44, 22),
    tooth(196, 58, 34),
    tooth(300, 46, 22),
    tooth(356, 56, 32, '#ffd24a'),
    tooth(424, 44, 22),
    tooth(530, 50, 30),
    tooth(590, 50, 26),
    shape('M104,268V138C104,52,196,20,360,20S616,52,616,138V268Z', BLUE, {
      shade: 0,
      light: 7,
      in:
        `<path d="M104,268V138C104,52,196,20,360,20H330C200,24,140,60,140,140V268Z" fill="#fff" opacity=".14"/>` +
        line('M130,196H590', '#2766b8', 4, 0.45),
    }),
    shape(
      'M34,262C34,226,60,214,100,214H620C660,214,686,226,686,262Q686,274,672,274Q360,252,48,274Q34,274,34,262Z',
      lite(BLUE, 0.14),
      {
        shade: 11,
        light: 5,
      },
    ),
  ]) +
    figure([eye(286, 134, 52, 0.6), eye(430, 126, 64, 0.3)], 5) +
    line('M232,72Q280,54,326,80M382,52Q440,30,486,62', INK, 11) +
    bolt(136, 226, 7) +
    bolt(584, 226, 7) +
    glint(196, 70, 26, 9, -28, 0.6) +
    // an envelope that he kept for himself
    drawSymbol('fe:postal-horn', { x: 168, y: 158, size: 58, turn: -8 }),
)

const throat = fixed(
  660,
  120,
  box(0, 0, 660, 120, 20, INK) + box(6, 0, 648, 112, 16, '#6b2450') + box(6, 0, 648, 40, 0, '#3f1638'),
)

/**
 * The outline starts at -20, above the sprite, so no line crosses the upper edge and the tongue
 * seems to come out of whatever lies over it.
 */
const tongue = nine(
  660,
  200,
  [60, 60, 60, 130],
  `${figure(
    shape('M6,-20H654V110Q650,196,540,192Q440,190,330,190T120,192Q10,196,6,110Z', TONGUE, {
      shade: 10,
      light: 0,
    }),
    5,
  )}<path d="M14,0H26V112Q26,150,52,168Q16,160,14,108Z" fill="#fff" opacity=".35"/>`,
)

/** Red and blue stripes all round, as airmail has them. */
function airmail(w: number, h: number): Sprite {
  // The id must be new for each envelope, because ids are shared by a whole SVG document and a
  // repeated one could pick the clip of another size.
  const clip = newId()
  const { def, fill } = blend('#fffdf6', '#fff4dc')
  // The stripes lean by h over the full height, so the first starts at -h below to reach the upper
  // left corner. For 608 by 151 there are 43 of them, and the last starts at 605 below, just
  // enough to fill the right corner. Each is 9 wide with 9 of cream after it.
  const stripes = Array.from({ length: Math.ceil((w + h) / 18) }, (_, i) => {
    const x = i * 18 - h
    return `<path d="M${x},${h}L${x + h},0h9L${x + 9},${h}Z" fill="${i % 2 ? '#f25a48' : '#3fa6f5'}"/>`
  })
  // The clip leaves a dark border, and the paper laid over the stripes leaves 11 of them showing
  // on all four sides. The last box shades the lower rim inside the clip's edge.
  return fixed(
    w,
    h,
    `<clipPath id="${clip}"><path d="${rrect(4, 4, w - 8, h - 11, 10)}"/></clipPath>${def}` +
      box(0, 0, w, h, 14, INK) +
      `<g clip-path="url(#${clip})"><rect width="${w}" height="${h}" fill="#fffaf0"/>${stripes.join('')}</g>` +
      box(15, 15, w - 30, h - 33, 6, fill) +
      box(4, h - 12, w - 8, 5, 3, '#4a2277', 'opacity=".2"'),
  )
}

/**
 * Has the outer size and paper inset of a new letter of 608 by 151, so one can take the other's
 * place without a shift.
 */
const opened =
  box(0, 0, 608, 151, 14, INK) + box(4, 4, 600, 140, 10, '#d9d0de') + box(15, 15, 578, 118, 6, '#ebe4ee')

/** A stamp with its teeth. */
function stamp(symbol: string, color: string): Sprite {
  const holes = Array.from({ length: 6 }, (_, i) => {
    const at = 8 + i * 13
    return `<circle cx="${at}" cy="4" r="4"/><circle cx="${at}" cy="90" r="4"/><circle cx="4" cy="${at + 7}" r="4"/><circle cx="76" cy="${at + 7}" r="4"/>`
  })
  // The first group outlines sheet and circles together. The sheet is then painted again without a
  // stroke, which wipes out the lines inside it and leaves only the outer bumps outlined.
  return fixed(
    80,
    94,
    `<g fill="#fff" stroke="#8f7f9c" stroke-width="3"><path d="${rrect(5, 5, 70, 84, 2)}"/>${holes.join('')}</g><g fill="#fff"><path d="${rrect(5, 5, 70, 84, 2)}"/></g>` +
      box(11, 11, 58, 72, 4, color) +
      drawSymbol(symbol, { x: 40, y: 48, size: 50, line: 2.6 }),
  )
}

const postmark = fixed(
  150,
  80,
  `<g fill="none" stroke="#6a5a98" stroke-width="3.5" opacity=".55"><circle cx="40" cy="40" r="32"/><circle cx="40" cy="40" r="22"/><path d="M76,22q12,-7,24,0t24,0t24,0M76,36q12,-7,24,0t24,0t24,0M76,50q12,-7,24,0t24,0t24,0"/></g>`,
)

const scribble = fixed(
  360,
  50,
  line(
    'M6,14q6,-12,12,0t12,0t12,0h18q6,-12,12,0t12,0t12,0t12,0h14q6,-12,12,0t12,0h20q6,-12,12,0t12,0t12,0t12,0h10q6,-12,12,0t12,0M6,38q6,-12,12,0t12,0t12,0t12,0h16q6,-12,12,0t12,0h18q6,-12,12,0t12,0t12,0',
    '#9b86b8',
    3.5,
    0.6,
  ),
)

const seal = fixed(
  96,
  96,
  `${figure(
    [
      shape(
        'M48,8C58,2,70,8,74,18C88,18,94,32,88,44C96,56,88,70,76,72C72,86,58,92,48,86C36,92,22,86,20,72C8,70,0,56,8,44C2,32,8,18,22,18C26,8,38,2,48,8Z',
        '#e8443c',
        { shade: 8 },
      ),
    ],
    4,
  )}<circle cx="48" cy="46" r="27" fill="none" stroke="#a82430" stroke-width="4" opacity=".6"/>`,
)

/** The counter with its brass edge. */
const counter = fixed(
  720,
  220,
  figure(
    shape('M-20,36H740V240H-20Z', '#b9683f', {
      shade: 0,
      light: 0,
      in:
        line(Array.from({ length: 9 }, (_, i) => `M${i * 90},50V230`).join(''), '#7a3a34', 4, 0.45) +
        '<rect x="-20" y="36" width="760" height="24" fill="#4a2277" opacity=".25"/>',
    }),
    5,
  ) + figure(shape(rrect(-20, 8, 760, 36, 8), '#ffc861', { shade: 9, light: 5 }), 5),
)

/**
 * The keys are the frame names in the atlas, so renaming one breaks whoever asks for it by name.
 */
export const POST: Record<string, Sprite> = {
  face,
  throat,
  tongue,
  'letter-new': airmail(608, 151),
  paper: airmail(640, 660),
  'letter-read': fixed(608, 151, opened),
  stamp0: stamp('fe:duck', '#8fd8f8'),
  stamp1: stamp('fe:sauropod', '#ffd98a'),
  stamp2: stamp('fe:pizza', '#b8e68a'),
  postmark,
  scribble,
  seal,
  counter,
  bin: fixed(96, 96, drawSymbol('fe:wastebasket', { x: 48, y: 48, size: 84 })),
  parcel: fixed(110, 110, drawSymbol('fe:package', { x: 55, y: 55, size: 98 })),
  drop: fixed(
    40,
    56,
    figure(shape('M20,4C30,20,36,28,36,38A16,14,0,0,1,4,38C4,28,10,20,20,4Z', '#a8e4ff', { shade: 5 }), 3),
  ),
}
