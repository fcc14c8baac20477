/*
 * Holds symbols built from code as functions from the icon's colour to shapes, so one drawing
 * serves in many colours. The gems come from two builders: stone shades facets between an outer
 * and an inner ring of points, and brilliant sets fixed facets side by side. The other symbols
 * stack shapes, the later ones on top, and mix their tones from the given colour. Coordinates
 * assume a box from 0 to 96 with the middle at 48.
 */
import type { Shapes } from '../draw/draw'
import { dark, lite, mix, oval, poly, rrect, shape, star } from '../draw/draw'

type Point = [x: number, y: number]

/** Points on an oval round the middle of the 96 px box, the first at the top. */
const ring = (count: number, rx: number, ry: number, y = 48, turn = 0): Point[] =>
  Array.from({ length: count }, (_, i) => {
    // A quarter turn is taken off because angle 0 points right. The turn counts in steps between
    // points: 0.5 with 8 points is 22.5 degrees, which brings a flat side to the top.
    const angle = ((i + turn) / count) * Math.PI * 2 - Math.PI / 2
    return [48 + rx * Math.cos(angle), y + ry * Math.sin(angle)]
  })

/** A cut stone seen from above: a bright table inside facets that darken downwards. */
function stone(color: string, corners: Point[], inner: Point[]): Shapes {
  // Both rings need the same number of points in the same order, since a facet joins corners i and
  // i + 1 of one to those of the other. The remainder closes the ring after the last corner.
  const facets = corners.map((corner, i) => {
    const next = (i + 1) % corners.length
    const height = (corner[1] + corners[next][1]) / 2
    // Height is a y value, so small means high up. With corners at 14 and 48 it is 31 and the
    // facet is lightened by 0.15 + 17 / 70, about 0.39; with 48 and 82 it is 65 and darkened by 17
    // / 85, 0.2.
    const tone = height < 48 ? lite(color, 0.15 + (48 - height) / 70) : dark(color, (height - 48) / 85)
    return `<path d="${poly(corner, corners[next], inner[next], inner[i])}" fill="${tone}"/>`
  })
  const table = `<path d="${poly(...inner)}" fill="${lite(color, 0.34)}"/>`
  // The points run clockwise from the top, so the first and the last two enclose the left side of
  // the table. This needs at least three points.
  const gleam = `<path d="${poly(inner[0], inner[inner.length - 1], inner[inner.length - 2])}" fill="#fff" opacity=".55"/>`
  return shape(poly(...corners), color, { shade: 0, light: 0, line: 0, in: facets.join('') + table + gleam })
}

/**
 * The table is centred at 46 instead of 48, which makes the lower facets deeper: with ry 34 the
 * rim is 13 high at the top and 17 at the bottom.
 */
const cut = (color: string, sides: number, rx: number, ry: number, turn = 0) =>
  stone(color, ring(sides, rx, ry, 48, turn), ring(sides, rx * 0.56, ry * 0.56, 46, turn))

/** A brilliant seen from the side. */
function brilliant(color: string): Shapes {
  // The facets are painted in the order listed; the white one comes last because it lies over the
  // table.
  const facet = (points: Point[], tone: string) => `<path d="${poly(...points)}" fill="${tone}"/>`
  const inside = [
    facet(
      [
        [26, 20],
        [70, 20],
        [62, 40],
        [34, 40],
      ],
      lite(color, 0.55),
    ), // table
    facet(
      [
        [26, 20],
        [34, 40],
        [8, 40],
      ],
      lite(color, 0.28),
    ),
    facet(
      [
        [70, 20],
        [88, 40],
        [62, 40],
      ],
      mix(color, '#ffffff', 0.12),
    ),
    facet(
      [
        [8, 40],
        [34, 40],
        [48, 86],
      ],
      color,
    ),
    facet(
      [
        [34, 40],
        [62, 40],
        [48, 86],
      ],
      lite(color, 0.2),
    ),
    facet(
      [
        [62, 40],
        [88, 40],
        [48, 86],
      ],
      dark(color, 0.28),
    ),
    facet(
      [
        [26, 20],
        [40, 20],
        [34, 40],
      ],
      '#ffffff',
    ),
  ].join('')
  // Follows the outer corners of the facets, so a corner moved above has to be moved here as well.
  const outline = poly([26, 20], [70, 20], [88, 40], [48, 86], [8, 40])
  return shape(outline, color, { shade: 0, light: 0, line: 0, in: inside })
}

/**
 * The hole takes two half circles, because an SVG arc that ends where it starts draws nothing.
 * Under the nonzero fill rule it stays open only while it runs against the direction of the outer
 * oval.
 */
const ringPath = (x: number, y: number, outer: number, inner: number) =>
  oval(x, y, outer) +
  `M${x + inner},${y}A${inner},${inner} 0 1 0 ${x - inner},${y}A${inner},${inner} 0 1 0 ${x + inner},${y}Z`

const RIBBON = '#ffdf7a'

/** Symbols of our own, drawn in a 96 px box in the icon's colour. */
export const DRAWN: Record<string, (color: string) => Shapes> = {
  // Only the liquid takes the icon's colour; glass, collar and cork keep theirs.
  potion: color => [
    shape(
      'M38,12H58V36C76,42,84,54,82,66C80,80,66,86,48,86C30,86,16,80,14,66C12,54,20,42,38,36Z',
      '#e4f4ff',
      {
        shade: 0,
        in:
          `<path d="M10,58C26,50,40,64,56,57C68,52,78,55,88,59V92H10Z" fill="${color}"/>` +
          `<path d="M10,72C30,84,66,84,88,72V92H10Z" fill="${dark(color, 0.24)}"/>` +
          `<g fill="#fff" opacity=".6"><circle cx="58" cy="68" r="5"/><circle cx="42" cy="74" r="3.5"/><circle cx="66" cy="62" r="2.5"/></g>`,
        over: '<path d="M22,64C20,54,27,45,36,42" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round"/>',
      },
    ),
    shape(rrect(34, 26, 28, 9, 4), '#ffe6a8', { shade: 3, light: 2 }),
    shape(rrect(39, 6, 18, 15, 5), '#c98a4b', { shade: 4 }),
  ],
  gem_1: color => cut(color, 4, 30, 34),
  gem_2: color => cut(color, 6, 34, 38),
  gem_3: color => cut(color, 8, 39, 39, 0.5),
  gem_4: color => brilliant(color),
  gem_5: color => [
    brilliant(color),
    [
      [18, 18, 13],
      [80, 66, 16],
    ].map(([x, y, size]) =>
      shape(star(x, y, 4, size, size * 0.3), '#ffffff', { shade: 0, light: 0, line: 0 }),
    ),
  ],
  cone: color => [
    shape('M40,12Q48,6,56,12L74,72H22Z', color, {
      shade: 5,
      in: '<path d="M10,34H86V46H10ZM10,58H86V68H10Z" fill="#fff6e6"/>',
    }),
    shape(rrect(10, 70, 76, 15, 6), dark(color, 0.12), { shade: 5 }),
  ],
  // The middle is a painted disc, not a hole, so a background does not show through.
  tape_roll: color => [
    shape(oval(44, 46, 34), color, {
      shade: 8,
      in: `<circle cx="44" cy="46" r="24" fill="none" stroke="${dark(color, 0.22)}" stroke-width="2.5"/>`,
    }),
    shape('M40,80H86L82,74L86,68H62Z', lite(color, 0.2), { shade: 3 }),
    shape(oval(44, 46, 15), '#7c6a94', { shade: 0, light: 0 }),
  ],
  gift: color => {
    const ribbon = (d: string) => `<path d="${d}" fill="${RIBBON}"/>`
    // The way is 1 for the left loop and -1 for its mirror image about x 48: the far control
    // points fall at 10 and 86.
    const loop = (way: number) =>
      shape(
        `M48,30C${48 - 10 * way},4,${48 - 38 * way},4,${48 - 34 * way},20C${48 - 30 * way},32,${48 - 12 * way},33,48,30Z`,
        RIBBON,
      )
    // The loops come first so that the lid, starting at y 29, covers the point at 30 where they
    // meet.
    return [
      [loop(1), loop(-1)],
      shape(rrect(15, 40, 66, 46, 8), color, { shade: 8, in: ribbon('M40,36H56V92H40Z') }),
      shape(rrect(9, 29, 78, 19, 7), lite(color, 0.15), { shade: 5, in: ribbon('M40,26H56V52H40Z') }),
    ]
  },
  ingots: color => {
    const ingot = (x: number, y: number) => [
      shape(`M${x + 8},${y}H${x + 32}L${x + 42},${y + 27}H${x - 2}Z`, color, {
        shade: 6,
        in: `<path d="M${x + 12},${y + 5}H${x + 28}L${x + 30},${y + 11}H${x + 10}Z" fill="#fff" opacity=".6"/>`,
      }),
    ]
    // An ingot reaches from x - 2 to x + 42, so the lower two meet at 47, and the third is centred
    // on that seam.
    return [ingot(5, 54), ingot(49, 54), ingot(27, 24)]
  },
  // Lever and neck are drawn before the body, which hides their lower ends.
  grenade: color => [
    shape('M50,14C70,12,80,24,80,46L72,48C72,34,66,26,52,26Z', '#aab8d2', { shade: 3 }),
    shape(rrect(34, 12, 22, 18, 5), '#8fa2c8', { shade: 4 }),
    shape(oval(44, 57, 28, 31), color, {
      shade: 9,
      in: `<path d="M12,46H78M12,66H78M34,24V92M54,24V92" fill="none" stroke="${dark(color, 0.35)}" stroke-width="3.5"/>`,
    }),
    shape(ringPath(20, 22, 11, 5), '#ffce3a', { shade: 0, light: 0 }),
  ],
}
