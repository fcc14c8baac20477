/*
 * Turns the name of a garment, of a thing on the back or of a thing in the left hand into SVG,
 * using tables of small drawing functions. A top gets a strong and a light colour and gives markup
 * to lay inside the trunk, sometimes with extra shapes round it; the caller draws the trunk and
 * belt and reaches the table through `top`. BACKS entries take one colour and return shapes that
 * still have to pass through `figure`, while OFF_HAND entries take nothing and return finished
 * markup. The name types come from the table keys, so a new entry becomes a valid name in `Look`.
 */
import { bolt, glint, hazard, line, tape } from '../../draw/details'
import { dark, figure, lite, moved, oval, pole, poly, rrect, type Shapes, shape, star } from '../../draw/draw'

/** The pattern on the trunk (clipped to it) and what stands out from it. */
interface Top {
  /**
   * The trunk is already filled with the strong colour, so this draws just what differs from it.
   * Being clipped, it may overrun: many patterns reach x = ±40 although the trunk ends near ±31.
   */
  in: string
  /**
   * Listed after the trunk and before the scarf, so it covers the belt and can itself be covered
   * by the scarf.
   */
  out?: Shapes
  /**
   * The belt is appended after `in` and would cross the pattern at y -9 to 0. Set this for tops
   * with a sash, a skirt or a front that runs down over the waist.
   */
  noBelt?: boolean
}
/**
 * The gap between the two flaps lies round x = 12, not 0, because the figure is turned to the
 * right. Add them after the front panel and its edges, whose upper ends they cover.
 */
const lapels = (c: string) =>
  `<path d="M-10,-66L6,-46L8,-66ZM34,-66L20,-46L16,-66Z" fill="${lite(c, 0.25)}" stroke="${dark(c, 0.45)}" stroke-width="2"/>`
/**
 * Each point is a centre. The x values shift to follow a slanting front edge: the coat's run 0, 1,
 * 2 as y goes from -40 to -12.
 */
const buttons = (color: string, ...points: [number, number][]) =>
  points.map(([x, y]) => `<circle cx="${x}" cy="${y}" r="3" fill="${color}"/>`).join('')
/**
 * The edge is derived from `c` even when another `fill` is given, so the apron's pocket is filled
 * from the light colour but edged in the strong one.
 */
const pocket = (x: number, y: number, w: number, h: number, c: string, fill = dark(c, 0.15)) =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="3" fill="${fill}" stroke="${dark(c, 0.45)}" stroke-width="2"/>`
/**
 * Shared by `robe` and `dress`. It widens from 51 units at y -16 to 76 at y 18, well past the
 * trunk, so it has to go into `out`; in `in` the flare would be cut off.
 */
const SKIRT = 'M-25,-16C-10,-10,12,-10,26,-16C30,-4,36,10,38,18C16,26,-18,26,-38,18C-34,8,-28,-4,-25,-16Z'

/**
 * `satisfies` checks every entry's signature yet keeps the literal keys, which `TopName` needs; a
 * plain Record annotation would turn that type into `string`.
 */
const TOPS = {
  // The light panel narrows from 22 units at the neck to 16 at the hem, and the two dark lines
  // drawn next follow its sides.
  jacket: (c, d) => ({
    in: `<path d="M2,-66H24L20,8H4Z" fill="${d}"/>${line('M2,-62L6,8M24,-60L19,8', dark(c, 0.45), 3)}<path d="M-4,-66L10,-44L4,-66ZM28,-66L17,-44L16,-66Z" fill="${lite(c, 0.3)}" stroke="${dark(c, 0.45)}" stroke-width="2"/>${pocket(-20, -24, 17, 13, c)}`,
  }),
  hoodie: (c, d) => ({
    in: `<path d="M-18,-66Q6,-40,28,-66Z" fill="${dark(c, 0.25)}"/>${line('M4,-50V-38M14,-50V-36', '#fff6dc', 3)}<path d="M-8,-24H24L28,-4H-12Z" fill="${dark(c, 0.14)}" stroke="${dark(c, 0.4)}" stroke-width="2"/><rect x="-40" y="-36" width="80" height="7" fill="${d}"/>`,
  }),
  // The pockets start at y -36, above the light yoke's lower edge at y -30, so they must be drawn
  // after it.
  vest: (c, d) => ({
    in: `<path d="M-30,-66H-12L-6,-40H22L26,-66H40V-30H-40Z" fill="${d}"/>${pocket(-18, -36, 15, 15, c, lite(c, 0.22))}${pocket(2, -36, 20, 15, c, lite(c, 0.22))}${line('M-16,-31H-5M4,-31H20', dark(c, 0.5), 2)}`,
  }),
  // The strong colour is ignored here since the trunk fill supplies it. The octagon is a complete
  // `figure` inside the pattern, which gives it an outline of its own, and it is tilted by 6
  // degrees about the origin.
  plate: (_, d) => ({
    in: `<path d="M-30,-66H40V-50H-30Z" fill="${d}"/>${figure(
      moved(
        'rotate(-6)',
        shape(
          poly([-4, -52], [18, -52], [28, -42], [28, -20], [18, -10], [-4, -10], [-14, -20], [-14, -42]),
          '#f0503c',
          {
            in: '<path d="M-4,-48H18L24,-41V-21L18,-14H-4L-10,-21V-41Z" fill="none" stroke="#fff" stroke-width="2.5"/><path d="M-4,-35H18V-27H-4Z" fill="#fff"/>',
          },
        ),
      ),
      2,
    )}${bolt(-18, -50)}${bolt(26, -50)}`,
  }),
  // The straps end at (-6, -38) and (20, -38), exactly where the buttons are centred; move both
  // together.
  overall: (c, d) => ({
    in: `<path d="M-40,-66H40V-34H-40Z" fill="${d}"/>${line('M-12,-62L-6,-38M24,-62L20,-38', dark(c, 0.1), 7)}${pocket(-8, -42, 30, 20, c, lite(c, 0.14))}${buttons('#ffce3a', [-6, -38], [20, -38])}`,
  }),
  coat: (c, d) => ({
    in: `<path d="M4,-66H20L14,8H8Z" fill="${d}"/>${line('M4,-62L8,8M20,-60L14,8', dark(c, 0.45), 3)}${buttons('#ffce3a', [0, -40], [1, -26], [2, -12])}${lapels(c)}`,
  }),
  suit: (c, d) => ({
    in: `<path d="M-2,-66H26L13,-26Z" fill="#fff"/><path d="M9,-60H17L19,-54L16,-32L12,-26L9,-32L7,-54Z" fill="${d}" stroke="${dark(d, 0.5)}" stroke-width="1.5"/>${line('M13,-26V8', dark(c, 0.5), 2.5)}${lapels(c)}${buttons('#ffce3a', [8, -18])}`.replace(
      '1.500',
      '1.5',
    ),
  }),
  // The straps start at the upper corners of the bib, (-10, -52) and (24, -52). The cloth runs
  // down to y 8 across the waist, hence no belt.
  apron: (c, d) => ({
    in: `<path d="M-10,-52H24L28,8H-14Z" fill="${d}" stroke="${dark(d, 0.35)}" stroke-width="2"/>${line('M-10,-52L-18,-66M24,-52L28,-66', d, 4)}${pocket(-4, -28, 26, 16, c, lite(d, 0.3))}`,
    noBelt: true,
  }),
  // Stripes 8 high start 16 apart, so stripes and gaps are equal. The last spans y -10 to -2, and
  // the belt hides all but its first unit.
  stripes: (c, d) => ({
    in: `${[-58, -42, -26, -10].map(y => `<rect x="-40" y="${y}" width="80" height="8" fill="${d}"/>`).join('')}<path d="M-4,-68H24L10,-56Z" fill="${dark(c, 0.3)}"/>`,
  }),
  jersey: (_, d) => ({
    in: `<path d="M-40,-66H-20L-24,8H-40ZM40,-66H28L24,8H40Z" fill="${d}"/><path d="M2,-66L10,-54L18,-66Z" fill="${d}"/>${line('M-1,-42H18L6,-20', d, 6)}`,
  }),
  // Both collar bands are stroked twice along the same path, 9 wide in dark and then 5 in light,
  // which leaves an edge of 2 units on either side. The sash fills the trunk's width inside the
  // clip, while its loose ends hang below the trunk and so belong in `out`.
  gi: (c, d) => ({
    in: `<path d="M-6,-68L8,-30L24,-68Z" fill="#ffd2a6"/>${line('M-8,-68L16,-16M26,-68L2,-20', dark(c, 0.3), 9)}${line('M-8,-68L16,-16M26,-68L2,-20', lite(c, 0.4), 5)}<path d="M-40,-20H40V-9H-40Z" fill="${d}" stroke="${dark(d, 0.5)}" stroke-width="2"/>`,
    out: [pole('M8,-12Q6,0,0,8M12,-12Q18,-2,20,8', d, 7)],
    noBelt: true,
  }),
  // The light panel is drawn twice, in the trunk and again in the skirt, because the skirt covers
  // the lower trunk and would otherwise interrupt it.
  robe: (c, d) => ({
    in: `<path d="M4,-66H18L16,30H6Z" fill="${d}"/>${[
      [-16, -42],
      [-12, -16],
      [26, -30],
    ]
      .map(([x, y]) => `<path d="${star(x, y, 5, 6, 2.6)}" fill="#ffce3a"/>`)
      .join('')}`,
    out: [
      shape(SKIRT, c, {
        in: `<path d="M6,-20H16L18,30H4Z" fill="${d}"/><path d="${star(-16, 8, 5, 6, 2.6)}" fill="#ffce3a"/>`,
      }),
    ],
    noBelt: true,
  }),
  // The sash comes after the skirt: it spans y -19 to -10 and so hides the skirt's upper edge at y
  // -16.
  dress: (c, d) => ({
    in: `<path d="M-14,-68Q8,-44,28,-68Z" fill="${d}"/>${buttons(d, [7, -38], [7, -26])}`,
    out: [
      shape(SKIRT, c, {
        in: `<path d="M-44,10Q0,24,44,10V30H-44Z" fill="${d}"/>${line('M-14,-8L-20,18M6,-8V20M24,-8L28,16', dark(c, 0.3), 2.5)}`,
      }),
      shape(rrect(-26, -19, 54, 9, 4), d, { shade: 2 }),
    ],
    noBelt: true,
  }),
  hawaii: (c, d) => ({
    in: `<path d="M0,-68H24L14,8H8Z" fill="#fff6dc"/>${[
      [-16, -46],
      [-12, -20],
      [27, -38],
      [24, -10],
    ]
      .map(
        ([x, y]) =>
          `<path d="${star(x, y, 5, 9, 5)}" fill="${d}"/><circle cx="${x}" cy="${y}" r="2.6" fill="#ffce3a"/>`,
      )
      .join('')}${lapels(c)}`,
  }),
  // The coat tails repeat the strong colour so that they continue the trunk, and the notch up to
  // (9, 2) parts them in the middle.
  lab: (c, d) => ({
    in: `<path d="M2,-66H22L16,8H6Z" fill="${d}"/>${line('M2,-62L6,8M22,-60L16,8', dark(c, 0.3), 2.5)}${lapels(c)}${pocket(-20, -24, 16, 14, c, lite(c, 0.3))}${line('M-15,-26V-32M-10,-26V-31', '#f0503c', 3)}`,
    out: [shape('M-26,-6C-10,0,12,0,27,-6L30,16C20,20,14,19,12,18L9,2L5,18C-8,20,-22,20,-30,15Z', c)],
    noBelt: true,
  }),
  armour: (c, d) => ({
    in: `${line('M6,-62V-14', dark(c, 0.4), 3)}${line('M-30,-30Q6,-16,34,-30', dark(c, 0.4), 3)}${bolt(-17, -46, 3.5)}${bolt(25, -46, 3.5)}${hazard(-40, -16, 80, 8, '#ffce3a', '#3b2447', 6)}`,
    out: [shape('M-22,-64C-10,-56,16,-56,26,-64L24,-50C12,-44,-8,-44,-20,-50Z', d)],
  }),
  // The treads start at y -38, two units above the ring, so that the clip trims them flush with
  // its rim. The straps reach y -34 and overlap the ring by two units, which leaves no gap.
  tyre: (c, d) => ({
    in: `<path d="M-40,-66H40V-30H-40Z" fill="${d}"/>`,
    out: [
      shape(rrect(-33, -36, 68, 24, 12), '#565072', {
        in: [-26, -12, 2, 16, 28]
          .map(x => `<rect x="${x}" y="-38" width="6" height="9" rx="2" fill="#3b3352"/>`)
          .join(''),
      }),
      pole('M-16,-60L-20,-34M24,-60L26,-34', c, 6),
    ],
  }),
} satisfies Record<string, (strong: string, light: string) => Top>
export type TopName = keyof typeof TOPS
/**
 * The declared result lets callers read `out` and `noBelt` whichever top was picked; the table's
 * own entry types are narrower and often lack them.
 */
export const top = (name: TopName, strong: string, light: string): Top => TOPS[name](strong, light)

/** Worn on the back, behind the trunk. */
export const BACKS = {
  // The bag spans x -54 to -18 and the trunk starts near -31, so roughly the left two thirds stay
  // visible. The roll on top ends at y -60 and overlaps the bag by two units.
  pack: c => [
    shape(rrect(-54, -62, 36, 52, 12), c, { in: pocket(-54, -36, 30, 20, c, lite(c, 0.2)) }),
    shape(rrect(-56, -76, 40, 16, 8), lite(c, 0.45)),
  ],
  cape: c => [
    shape('M-10,-66C-34,-62,-44,-30,-62,14C-50,10,-44,18,-36,20C-28,12,-16,20,-8,14L12,-40Z', c, {
      in: line('M-18,-50Q-34,-20,-42,12M-8,-44Q-18,-16,-20,12', dark(c, 0.3), 2.5),
    }),
  ],
  // The second cylinder is darker and overlaps the first by four units, which keeps the two apart
  // to the eye.
  tank: c => [
    shape(rrect(-48, -68, 22, 56, 11), c, { in: glint(-41, -48, 3, 12, 0, 0.6) }),
    shape(rrect(-30, -66, 18, 54, 9), dark(c, 0.1)),
    pole('M-38,-70Q-36,-84,-18,-78', '#3b3450', 5),
  ],
  wings: c => [
    shape(
      'M-14,-52C-40,-86,-78,-84,-88,-66C-78,-66,-76,-58,-80,-50C-70,-50,-68,-42,-70,-34C-54,-26,-30,-28,-12,-36Z',
      c,
      {
        in: line('M-24,-50C-44,-66,-62,-68,-74,-62M-24,-44C-42,-52,-58,-52,-68,-46', dark(c, 0.25), 2.5),
      },
    ),
  ],
  tail: c => [
    shape(
      'M-16,-12C-50,-6,-64,-34,-58,-58C-54,-74,-36,-76,-34,-62C-42,-58,-46,-48,-40,-36C-34,-26,-20,-28,-14,-28Z',
      c,
    ),
  ],
  // The neck is listed first so that the head and the body cover its two ends. Its wood colour is
  // fixed; `c` colours the body and, darkened, the head.
  guitar: c => [
    pole('M-22,-40L-66,-96', '#8a5a3a', 8),
    shape('M-66,-90L-80,-102L-72,-112L-58,-98Z', dark(c, 0.3)),
    shape(
      'M-34,-48C-46,-44,-44,-30,-50,-22C-58,-6,-38,8,-22,0C-12,-6,-4,-12,-4,-24C-4,-38,-18,-40,-20,-50Z',
      c,
    ),
  ],
} satisfies Record<string, (color: string) => Shapes>
export type BackName = keyof typeof BACKS

/** Held in the left hand, round the grip at (0, 0). */
export const OFF_HAND = {
  roadsign: () =>
    figure([
      shape('M-34,-40C-10,-34,10,-34,34,-40C40,-6,28,30,0,44C-28,30,-40,-6,-34,-40Z', '#3a8fe0', {
        shade: 9,
        in: '<path d="M-27,-32C-8,-28,8,-28,27,-32C31,-6,22,23,0,35C-22,23,-31,-6,-27,-32Z" fill="none" stroke="#fff" stroke-width="4"/><path d="M0,-20L16,-2H7V18H-7V-2H-16Z" fill="#fff"/>',
        over: bolt(-27, -33, 4) + bolt(27, -33, 4) + tape(-16, 20, 26, 10, 40),
      }),
    ]),
  medkit: () =>
    figure([
      pole('M-12,-12Q0,-30,12,-12', '#5b6488', 6),
      shape(rrect(-26, -14, 52, 38, 8), '#fff6e6', {
        in: '<path d="M-5,-7H5V1H13V11H5V19H-5V11H-13V1H-5Z" fill="#f0503c"/>',
      }),
    ]),
  // The inner ring gives no centre and relies on SVG's default of (0, 0), which is the grip as
  // well as the middle of the lid.
  potlid: () =>
    figure([
      shape(oval(0, 0, 34), '#aab8d2', {
        shade: 9,
        in: `<circle r="24" fill="none" stroke="#7d8bb0" stroke-width="3"/>${glint(-16, -18, 9, 4, -40)}`,
      }),
      shape(oval(0, 0, 9), '#f0503c', { shade: 3 }),
    ]),
  // The window ends at y -7, so the hand at the origin holds the door just below it.
  door: () =>
    figure([
      shape(rrect(-27, -46, 54, 88, 7), '#f2b441', {
        shade: 9,
        in: `<path d="${rrect(-18, -37, 36, 30, 5)}" fill="#7ed8f7" stroke="#3b2447" stroke-width="3"/>${glint(-8, -26, 4, 9, 30, 0.7)}${line('M10,8H20', '#3b2447', 4)}${tape(-10, 26, 24, 10, -20)}`,
      }),
    ]),
  book: () =>
    figure([
      shape(rrect(-20, -24, 42, 50, 5), '#b068f2', {
        in: `<path d="${star(1, 0, 5, 12, 5)}" fill="#ffce3a"/><rect x="-20" y="-24" width="7" height="50" fill="#7a3fc0"/>`,
      }),
    ]),
  // Order matters: the head comes last and hides the lower part of the ears and the top of the
  // belly.
  teddy: () =>
    figure([
      shape(oval(-13, -30, 8), '#c98a4b'),
      shape(oval(13, -30, 8), '#c98a4b'),
      shape(oval(0, 10, 17, 20), '#c98a4b', { in: '<ellipse cy="12" rx="9" ry="11" fill="#f0cf9a"/>' }),
      shape(oval(0, -16, 19, 17), '#c98a4b', {
        in: '<circle cx="-6" cy="-18" r="2.6" fill="#3b2447"/><circle cx="8" cy="-18" r="2.6" fill="#3b2447"/><ellipse cx="1" cy="-10" rx="6" ry="4.5" fill="#f0cf9a"/><circle cx="1" cy="-12" r="2.2" fill="#3b2447"/>',
      }),
    ]),
} satisfies Record<string, () => string>
export type OffHandName = keyof typeof OFF_HAND
