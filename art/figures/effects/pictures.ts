/*
 * Builds the SVG markup of the effect pictures once, when the module loads, and keeps it as
 * strings under short names. A layer refers to a picture by that name, and `effectBody` pairs the
 * name with a slot, while place, turn, size and fade come from the layer. The drawings are
 * therefore laid out round the origin. Plain white markup takes its colour from a slot's tint;
 * outlined pictures carry their own colours and pass through `shape` and then `figure`. The small
 * helpers return parts that still need that last step.
 */
import { glint, line } from '../../draw/details'
import { dark, figure, lite, newId, oval, poly, rrect, type Shapes, shape, star } from '../../draw/draw'

/** A soft round light; white, so that a slot's tint colours it. */
function glow(): string {
  // The gradient and the circle's `url(#…)` must carry the same id, so it is fetched once and used
  // twice. SVG ids are looked up in the whole document, so a fixed name could pick up another
  // gradient there. The gradient spans the circle's own box: opacity is 0.65 at 21 of the 60 units
  // and reaches 0 exactly at the rim, which leaves no visible edge.
  const id = newId()
  return `<radialGradient id="${id}"><stop stop-color="#fff"/><stop offset=".35" stop-color="#fff" stop-opacity=".65"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient><circle r="60" fill="url(#${id})"/>`
}
/** A sweep that is thick in the middle and sharp at both ends. */
const crescent = (color: string) =>
  `<path d="M-40,-78C38,-78,74,-20,52,52C46,10,14,-40,-40,-78Z" fill="${color}"/>`
/**
 * The stars go from large to small, with outer radii of 62, 40 and 20, because SVG paints later
 * shapes over earlier ones; in the reverse order the large star would cover the others. The last
 * argument differs for each, so their points do not line up. Only the outermost leaves `line` at
 * its default, while the two inside set it to 0. The result is a list of shapes, which `pow` still
 * hands to `figure`.
 */
const comic = (outer: string, inner: string): Shapes => [
  shape(star(0, 0, 11, 62, 38, -84), outer, { shade: 0, light: 0 }),
  shape(star(0, 0, 11, 40, 25, -70), inner, { shade: 0, light: 0, line: 0 }),
  shape(star(0, 0, 9, 20, 12, -90), '#ffffff', { shade: 0, light: 0, line: 0 }),
]
/**
 * The tip lies at y = -24, which is up, since y grows downwards in SVG. `up` and `down` share this
 * path and differ only in colour, so a turn has to come from the layer that uses the picture. The
 * highlight is derived from `color` and its tip runs 6 units below the upper edge, at y = -18.
 */
const chevron = (color: string) =>
  shape('M0,-24L26,4V20L0,-4L-26,20V4Z', color, {
    shade: 5,
    in: line('M-22,4L0,-18L22,4', lite(color, 0.7), 3),
  })
/**
 * The origin lies inside the flame: its tallest tip is at y = -36 and its foot near 31, so a
 * layer's `y` places the middle and not the foot. `core` fills a smaller tongue in the lower part,
 * from about -8 downwards.
 */
const flame = (color: string, core: string) =>
  shape(
    'M-20,20C-32,0,-18,-14,-14,-36C-2,-30,2,-20,4,-12C10,-18,12,-26,12,-32C28,-18,32,6,20,22C12,34,-12,34,-20,20Z',
    color,
    {
      shade: 0,
      in: `<path d="M-10,24C-16,10,-6,2,-2,-8C10,2,16,12,10,26Z" fill="${core}"/>`,
    },
  )

/** Pictures of the effects round (0, 0). The white ones are tinted where they are used. */
export const PICTURES = {
  glow: glow(),
  ring: '<circle r="56" fill="none" stroke="#fff" stroke-width="9"/><circle r="48" fill="none" stroke="#fff" stroke-width="5" opacity=".4"/>',
  spark: `<path d="${star(0, 0, 4, 34, 6)}" fill="#fff"/>`,
  streak: '<path d="M-46,0Q0,-6,46,0Q0,6,-46,0Z" fill="#fff"/>',
  rays: Array.from(
    { length: 12 },
    (_, i) =>
      `<path d="M-1,-22L-6,-84H6L1,-22Z" fill="#fff" opacity="${i % 2 ? 0.35 : 0.8}" transform="rotate(${i * 30})"/>`,
  ).join(''),
  slash: `${crescent('#3b2447')}<g transform="translate(1 4) scale(.93)">${crescent('#fff')}</g>`,
  pow: figure(comic('#ff8a2b', '#ffe26a'), 4),
  puff: figure(
    [
      shape(oval(-14, 4, 17), '#f4ecf4', { shade: 5, line: 0 }),
      shape(oval(15, 5, 15), '#f4ecf4', { shade: 5, line: 0 }),
      shape(oval(1, -8, 20), '#f4ecf4', { shade: 7, line: 0 }),
    ],
    3.5,
    '#8a7aa0',
  ),
  rock: figure(
    shape(poly([-12, -4], [-3, -12], [10, -8], [13, 5], [2, 12], [-10, 8]), '#b8a8c8', {
      shade: 4,
      light: 2,
    }),
    3,
  ),
  lightning: figure(shape('M-8,-60L22,-60L6,-16L26,-16L-18,60L-2,4L-22,4Z', '#ffe26a', { shade: 0 }), 4),
  plus: figure(
    shape('M-8,-24H8V-8H24V8H8V24H-8V8H-24V-8H-8Z', '#62d84a', { shade: 5, in: glint(-2, -16, 4, 4) }),
    4,
  ),
  up: figure(chevron('#ffb52e'), 4),
  down: figure(chevron('#8a6ad8'), 4),
  star: figure(shape(star(0, 0, 5, 24, 11), '#ffce3a', { shade: 4, in: glint(-5, -8, 4, 3, -30) }), 4),
  flame: figure(flame('#ff7a2b', '#ffe26a'), 4),
  shell: figure(
    [
      shape('M-30,-8H6C24,-8,32,-3,34,0C32,3,24,8,6,8H-30Z', '#ffce3a', {
        shade: 3,
        in: '<path d="M-34,-10H-18V10H-34Z" fill="#f0693a"/>',
      }),
    ],
    3.5,
  ),
  bomb: figure(
    [
      shape(rrect(-7, -30, 14, 12, 4), '#6c7898'),
      shape(oval(0, 0, 21), '#4a4568', { shade: 6, in: glint(-8, -9, 6, 4, -40, 0.7) }),
      shape(star(10, -36, 6, 12, 6), '#ff8a2b', { shade: 0, light: 0 }),
    ],
    3.5,
  ),
  bubble: `<circle r="92" fill="#7fe0ff" opacity=".1"/><circle r="92" fill="none" stroke="#d8f8ff" stroke-width="7"/><circle r="84" fill="none" stroke="#4ab4f0" stroke-width="4" opacity=".7"/>${[
    [-40, -32],
    [0, -54],
    [40, -32],
    [-40, 14],
    [0, -8],
    [40, 14],
    [0, 38],
  ]
    .map(
      ([x, y]) =>
        `<path d="${star(x, y, 3, 24, 24, 0)}" fill="none" stroke="#fff" stroke-width="2.5" opacity=".22"/>`,
    )
    .join('')}${glint(-44, -54, 22, 10, -40, 0.85)}`,
  rocket: figure(
    [
      shape('M-34,-12L-20,-6V6L-34,12Z', '#3fa6f5', { shade: 0 }),
      shape('M-26,-12H14C28,-12,38,-4,42,0C38,4,28,12,14,12H-26Z', '#f5504a', {
        shade: 4,
        in: '<path d="M-8,-14H2V14H-8Z" fill="#fff4dc"/>',
      }),
    ],
    3.5,
  ),
  airbag: figure(
    shape(
      'M-66,-8C-72,-52,-40,-64,0,-62C40,-64,72,-52,66,-8C74,36,44,58,0,56C-44,58,-74,36,-66,-8Z',
      '#f4f8ff',
      {
        shade: 12,
        light: 6,
        in: line('M-44,-34C-20,-24,20,-24,44,-34M-44,28C-20,20,20,20,44,28', '#b8c6e4', 4),
      },
    ),
    4.5,
    '#6a6a98',
  ),
  note: figure(
    [
      shape('M-4,-30L26,-38V-24L6,-18V20H-4Z', '#ffce3a', { shade: 0 }),
      shape(oval(-10, 20, 16, 12), '#ffce3a', { shade: 4, in: glint(-15, 16, 4, 3) }),
    ],
    4,
  ),
  fumes: figure(
    [
      shape(oval(-22, 8, 26), '#6a5a78', { shade: 8, line: 0 }),
      shape(oval(22, 10, 24), '#6a5a78', { shade: 8, line: 0 }),
      shape(oval(0, -12, 30), '#7c6a8c', { shade: 10, line: 0 }),
    ],
    4,
    '#3b2447',
  ),
  aim: `<g fill="none" stroke="#3b2447" stroke-width="13"><circle r="34"/><path d="M0,-52V-20M0,20V52M-52,0H-20M20,0H52"/></g><g fill="none" stroke="#8af07a" stroke-width="7"><circle r="34"/><path d="M0,-50V-22M0,22V50M-50,0H-22M22,0H50"/></g>`,
  swirl: `<ellipse rx="70" ry="20" fill="none" stroke="#fff" stroke-width="7" stroke-dasharray="70 40"/>`,
  chip: figure(
    shape(rrect(-10, -5, 20, 10, 4), '#ffce3a', { shade: 2, light: 1 }),
    2.5,
    dark('#ffce3a', 0.6),
  ),
  cloud: figure(
    shape(
      'M-78,34C-108,30,-106,-8,-76,-12C-78,-44,-40,-58,-20,-40C-4,-66,44,-60,48,-28C78,-40,106,-14,90,12C104,36,72,46,56,38C36,54,4,48,-4,38C-24,54,-60,50,-78,34Z',
      '#f8f4ff',
      {
        shade: 14,
        light: 5,
      },
    ),
    4,
    '#8a7aa0',
  ),
  alarm: figure(
    [
      shape('M-10,-58Q0,-72,10,-58L62,36Q68,52,50,52H-50Q-68,52,-62,36Z', '#ffce3a', { shade: 9 }),
      shape('M-8,-30H8L5,16H-5Z', '#3b2447', { line: 0, shade: 0, light: 0 }),
      shape(oval(0, 33, 8), '#3b2447', { line: 0, shade: 0, light: 0 }),
    ],
    5,
  ),
  kettle: figure(
    [
      [-38, 30].map(x => shape(rrect(x, 36, 12, 26, 5), '#6c7898', { shade: 3 })),
      shape('M-62,-30H62C70,10,44,50,0,50C-44,50,-70,10,-62,-30Z', '#4a4568', {
        shade: 12,
        light: 5,
        in: glint(-40, 4, 8, 18, 14, 0.5),
      }),
      shape(rrect(-72, -44, 144, 20, 10), '#6c7898', { shade: 5 }),
      shape(oval(0, -36, 56, 9), '#ffb04a', { shade: 0, light: 0, line: 0 }),
    ],
    4.5,
  ),
}
/**
 * Derived from the object, so a new picture can be used in a layer as soon as its key exists, and
 * renaming a key fails to compile wherever the old name is still used. An annotation such as
 * `Record<string, string>` on `PICTURES` would widen this to `string` and lose that check. The
 * type does not tell white pictures from coloured ones.
 */
export type PictureName = keyof typeof PICTURES
