/*
 * Draws the weapons as vector shapes and hands them out as finished SVG fragments by name. An
 * entry of the table is a function returning layers, and later layers cover earlier ones, so the
 * order inside an entry decides which joints are hidden. Small helpers build the parts that recur,
 * such as flames, spikes and the bat. Nothing is drawn until weapons() runs, which calls each
 * function once and passes its layers to figure with a common line width.
 */
import { bolt, glint, hazard, line, tape } from '../draw/details'
import {
  dark,
  detail,
  figure,
  lite,
  moved,
  oval,
  pole,
  poly,
  rrect,
  type Shapes,
  shape,
  star,
} from '../draw/draw'

/**
 * Lighter and darker tones are mixed from these with lite and dark, so changing one carries over
 * to its variants.
 */
const WOOD = '#c98a4b'
const STEEL = '#aab8d2'
const GREY = '#5b6488'
const RED = '#f0503c'
const ORANGE = '#ff8a2b'
const YELLOW = '#ffce3a'
const GREEN = '#62b84a'
const CREAM = '#fff3d9'

/**
 * Stands on (x, y) and is 2 * size wide and high, with the tip half a size left of the middle. It
 * points up, so it suits only weapons whose fire rises when held level.
 */
const flame = (x: number, y: number, size: number): Shapes => [
  shape(
    `M${x - size},${y}C${x - size},${y - size},${x - size * 0.4},${y - size},${x - size * 0.5},${y - size * 2}C${x + size * 0.2},${y - size * 1.5},${x + size},${y - size},${x + size},${y}Z`,
    ORANGE,
    {
      shade: 0,
      in: `<ellipse cx="${x}" cy="${y}" rx="${size * 0.5}" ry="${size * 0.8}" fill="${YELLOW}"/>`,
    },
  ),
]
/**
 * A spike is drawn pointing right with its base 3 behind its point of origin and its tip 12 ahead.
 * Translating comes before rotating in the list, so it turns about its own place: -90 points up,
 * 90 down.
 */
const spikes = (points: [x: number, y: number, turn: number][]): Shapes =>
  points.map(([x, y, turn]) =>
    moved(
      `translate(${x} ${y}) rotate(${turn})`,
      shape('M-3,-3L12,0L-3,3Z', STEEL, { line: 0, light: 0, shade: 0 }),
    ),
  )
/**
 * Starts at x 8, under which the handle has to reach, and swells from 5 to 13 on either side of
 * the axis.
 */
const bat = (color: string) =>
  shape('M8,-5C30,-8,56,-14,72,-13C86,-12,86,12,72,13C56,14,30,8,8,5Z', color, {
    in: line('M28,-2H48M40,4H60', dark(color, 0.3), 2.5),
  })
/**
 * The inner radius is the outer one times cos 22.5°, 0.924, which puts the inner points on the
 * middles of the sides: a plain octagon, not a star. The white rim keeps the ratio, as 0.84 *
 * 0.924 is 0.776. The turn of 22.5 lays a flat side towards the pole.
 */
const sign = (color: string, x: number, size: number): Shapes => [
  shape(star(x, 0, 8, size, size * 0.924, 22.5), color, {
    in: `<path d="${star(x, 0, 8, size * 0.84, size * 0.776, 22.5)}" fill="none" stroke="#fff" stroke-width="3.5"/><path d="M${x - 5},${-size * 0.58}H${x + 5}V${size * 0.58}H${x - 5}Z" fill="#fff"/>`,
  }),
]

/** Held weapons round the grip at (0, 0), pointing to the right. */
const SHAPES = {
  // The handle ends at 12, inside the wood that starts at 8, so no gap shows between them.
  bat: () => [pole('M-12,0H12', '#8a5a3a', 9), bat(WOOD), detail(tape(24, 0, 12, 16, 4, '#e7ecf5'))],
  // The spikes lie outside the scaled group, so their places are final units. The bat's end at
  // about 82.5 grows to 94, which lets the spike at 92 stick out to 104. Changing the scale means
  // moving the spikes too.
  nailbat: () => [
    pole('M-14,0H12', '#8a5a3a', 10),
    moved('scale(1.14)', bat('#d8603a')),
    spikes([
      [50, -15, -90],
      [68, -16, -80],
      [84, -13, -50],
      [92, 0, 0],
      [84, 13, 50],
      [68, 16, 80],
      [50, 15, 90],
    ]),
  ],
  // The jaw opens to the right: its outline cuts back from x 86 to 70 between the two prongs.
  wrench: () => [
    shape(rrect(-14, -6, 70, 12, 5), STEEL, {
      in: `<path d="M-14,-8H10V8H-14Z" fill="${RED}"/>${glint(34, -3, 12, 1.8)}`,
    }),
    shape('M48,-9C54,-24,76,-26,86,-15L70,-8V6L86,14C76,25,54,22,48,8Z', lite(STEEL, 0.15)),
  ],
  // Each x gives a tooth above and one below, 6 further left and turned by half a circle. So the
  // upper teeth lean forwards and the lower ones backwards, as on a chain running round the bar.
  // The housing comes after the bar and hides its rear end.
  chainsaw: () => [
    shape('M20,-11H84C96,-11,96,11,84,11H20Z', STEEL, { in: line('M28,0H80', dark(STEEL, 0.4), 3) }),
    spikes(
      [28, 42, 56, 70, 84].flatMap((x): [number, number, number][] => [
        [x, -12, -60],
        [x - 6, 12, 120],
      ]),
    ),
    shape(rrect(-24, -17, 50, 34, 9), ORANGE, {
      in: `${hazard(4, -17, 14, 34, YELLOW, '#3b2447', 6)}${bolt(-14, 4)}`,
    }),
    pole('M-16,-18Q0,-36,18,-18', '#3b2447', 6),
  ],
  pan: () => [
    pole('M-14,0H26', '#3b3450', 9),
    shape(oval(54, 0, 31, 27), GREY, {
      in: `<ellipse cx="54" cy="-2" rx="23" ry="19" fill="#454c6e"/><ellipse cx="56" cy="-1" rx="13" ry="11" fill="#fff"/><circle cx="58" cy="-2" r="6" fill="${YELLOW}"/>`,
    }),
  ],
  // The flames come last, over the food. The left one starts at -18 with size 14, so its tip at
  // -46 rises above the rim, whose highest point is -34.
  wok: () => [
    pole('M-16,0H24', '#3b3450', 10),
    shape(oval(60, 0, 39, 34), '#3b3450', {
      in: `<ellipse cx="60" cy="-3" rx="30" ry="24" fill="${RED}"/><ellipse cx="60" cy="-3" rx="22" ry="16" fill="${YELLOW}"/>`,
    }),
    flame(50, -18, 14),
    flame(72, -16, 12),
  ],
  plunger: () => [
    pole('M-16,0H50', WOOD, 9),
    shape('M46,-9C50,-24,66,-26,74,-26V26C66,26,50,24,46,9Z', RED, { in: glint(60, -14, 4, 6) }),
  ],
  turbo: () => [
    shape(rrect(-20, -9, 70, 18, 7), '#37b6c9', { in: hazard(4, -9, 16, 18, YELLOW, '#3b2447', 6) }),
    shape('M46,-12C52,-32,72,-34,82,-34V34C72,34,52,32,46,12Z', RED, { in: glint(62, -18, 5, 8) }),
    flame(-24, 6, 9),
  ],
  // The grip ends at 6 and the blade starts at 12; the guard from 4 to 13 bridges the two.
  sword: () => [
    pole('M-16,0H6', '#8a5a3a', 8),
    shape(rrect(4, -15, 9, 30, 4), YELLOW),
    shape('M12,-8H78L96,0L78,8H12Z', '#e8f0fb', {
      in: `<path d="M14,1H88" stroke="${STEEL}" stroke-width="3"/>`,
    }),
  ],
  beam: () => [
    shape(rrect(-18, -7, 32, 14, 6), GREY, { in: bolt(-8, 0) + bolt(4, 0) }),
    shape(rrect(14, -9, 90, 18, 9), '#6ff5e0', {
      shade: 0,
      in: '<path d="M18,0H96" stroke="#fff" stroke-width="7" stroke-linecap="round"/>',
    }),
  ],
  // The near side of the plate is at 78 - 33 * 0.924, about 47.5, so the pole up to 56 ends behind
  // it.
  sign: () => [pole('M-20,0H56', STEEL, 9), sign(RED, 78, 33), detail(bolt(78, -24) + bolt(78, 24))],
  meter: () => [
    pole('M-24,0H52', GREY, 11),
    shape(rrect(48, -24, 52, 48, 18), '#3fa6f5', {
      in: `<circle cx="76" cy="0" r="14" fill="${CREAM}" stroke="#3b2447" stroke-width="3"/><path d="M76,0L84,-8" stroke="${RED}" stroke-width="4" stroke-linecap="round"/>`,
    }),
    shape(oval(100, 0, 9, 14), RED),
  ],
  // The bands run from 50 to 90, a little past the head's 52 to 86, so that they reach both of its
  // edges.
  hammer: () => [
    pole('M-22,0H62', WOOD, 10),
    shape(rrect(52, -33, 34, 66, 9), '#ff9ab4', {
      in: `<path d="M50,-22H90V-12H50ZM50,12H90V22H50Z" fill="${CREAM}"/>`,
    }),
  ],
  anvil: () => [
    pole('M-24,0H62', '#8a5a3a', 11),
    shape('M50,-40H84C92,-24,92,-14,84,-8V8C92,14,92,24,84,40H50L58,12V-12Z', GREY, {
      in: glint(66, -28, 9, 3) + bolt(72, 0, 5),
    }),
  ],
  // The blade stands on the upper side only. The steel sleeve is drawn last to cover its root,
  // which spans 46 to 66 on the handle.
  axe: () => [
    pole('M-16,0H66', WOOD, 10),
    shape('M46,-6C44,-22,38,-32,30,-38C50,-44,74,-38,82,-26C74,-20,68,-14,66,-6Z', RED, {
      in: '<path d="M26,-40C50,-46,80,-40,86,-24L78,-22C70,-34,50,-38,30,-36Z" fill="#eef3fb"/>',
    }),
    shape(rrect(44, -8, 24, 16, 4), STEEL),
  ],
  // Held by the neck with the body as the striking end. The strings belong to the body's shape, so
  // they must stay in its options to lie over the red.
  guitar: () => [
    pole('M-26,0H36', '#8a5a3a', 8),
    shape(rrect(-42, -8, 20, 16, 4), '#3b3450', { in: bolt(-34, -3, 2.4) + bolt(-28, 4, 2.4) }),
    shape('M30,-14C44,-34,62,-18,70,-26C92,-44,100,-16,84,-4C96,14,86,36,66,22C58,16,44,32,30,14Z', RED, {
      in: `<circle cx="58" cy="0" r="8" fill="#3b2447"/>${line('M10,-2H80M10,2H80', CREAM, 1.5)}`,
    }),
  ],
  // Guns hang their grip below the origin and carry the barrel above it, so the muzzle here is
  // centred on y -9, not on the axis of the hand.
  pistol: () => [
    shape('M-6,-4H8L4,15H-9Z', WOOD),
    shape(rrect(-10, -17, 40, 17, 6), RED, { in: glint(0, -12, 7, 2.5) }),
    shape(rrect(28, -15, 9, 12, 4), ORANGE),
  ],
  soaker: () => [
    shape('M-8,-4H6L2,16H-10Z', YELLOW),
    shape(rrect(-26, -20, 74, 20, 8), GREEN, { in: `<path d="M-4,-22H10V2H-4Z" fill="${YELLOW}"/>` }),
    shape(rrect(-20, -42, 44, 24, 11), '#7ed8f7', { in: glint(-6, -36, 10, 3) }),
    shape(rrect(46, -16, 20, 11, 4), ORANGE),
  ],
  blaster: () => [
    shape('M-10,-14L-34,-16L-40,6L-26,8L-12,0Z', WOOD),
    shape('M-8,-4H6L2,16H-10Z', GREY),
    shape(rrect(-16, -20, 62, 20, 7), '#37b6c9', {
      in: hazard(22, -20, 12, 20, YELLOW, '#3b2447', 5) + glint(-4, -15, 8, 2.5),
    }),
    shape(rrect(44, -16, 22, 11, 4), STEEL),
    shape(rrect(62, -19, 11, 17, 4), ORANGE),
    shape(rrect(0, -30, 26, 10, 5), GREY, { in: glint(22, -25, 3, 3) }),
  ],
  // Three barrels lie 10 apart, the middle one lighter to set them off from each other. The yellow
  // clamp spans -26 to 10 and comes after them, so it crosses all three.
  minigun: () => [
    shape(rrect(-34, -24, 46, 30, 9), GREY, { in: bolt(-24, -10) + bolt(2, -10) }),
    shape(rrect(10, -22, 56, 8, 4), STEEL),
    shape(rrect(10, -12, 58, 9, 4), lite(STEEL, 0.3)),
    shape(rrect(10, -2, 56, 8, 4), STEEL),
    shape(rrect(46, -26, 9, 36, 4), YELLOW),
    pole('M-20,-26Q-8,-44,6,-26', '#3b2447', 6),
    shape(oval(-12, 10, 13, 12), RED),
  ],
  // Bow, string, stock and tip share the axis y -9: the bow's ends at -34 and 16 lie 25 to either
  // side. Moving one part means moving the others.
  crossbow: () => [
    shape('M-8,-4H6L2,15H-10Z', '#8a5a3a'),
    shape(rrect(-34, -15, 86, 12, 5), WOOD),
    pole('M26,-34Q48,-26,46,-9Q48,8,26,16', RED, 7),
    detail(line('M27,-34L2,-9L27,16', CREAM, 2.5)),
    shape('M46,-14L66,-9L46,-4Z', STEEL),
  ],
  // The three bolts are 10 apart round y -10, the axis of the stock and of the bow, whose ends are
  // at -46 and 26.
  ballista: () => [
    shape('M-8,-4H6L2,16H-10Z', '#8a5a3a'),
    shape(rrect(-40, -18, 96, 16, 6), GREY, { in: bolt(-28, -10) + bolt(10, -10) }),
    pole('M28,-46Q56,-32,54,-10Q56,12,28,26', YELLOW, 9),
    detail(line('M29,-46L-6,-10L29,26', CREAM, 3)),
    [-20, -10, 0].map(y => shape(`M50,${y - 5}L76,${y}L50,${y + 5}Z`, RED, { shade: 2 })),
  ],
  bazooka: () => [
    shape(rrect(-46, -28, 92, 22, 8), GREEN, {
      in: `<path d="M-20,-30H-8V0H-20Z" fill="${CREAM}"/>${glint(14, -23, 14, 3)}`,
    }),
    shape('M42,-32L62,-38V4L42,-2Z', dark(GREEN, 0.2)),
    shape('M62,-30C78,-30,84,-20,84,-17C84,-14,78,-4,62,-4Z', RED),
    shape('M-8,-8H6L2,14H-10Z', WOOD),
  ],
  // The tubes are 11 high and 12 apart, with each nose centred on its tube at y + 5.5. The colours
  // are picked by index, so a further tube needs a fourth colour. The wooden strap from -34 to 10
  // crosses the whole bundle, so it follows the tubes.
  fireworks: () => [
    [-30, -18, -6].map((y, i) => [
      shape(rrect(-40, y, 84, 11, 4), [RED, '#3fa6f5', '#b068f2'][i], {
        in: hazard(-20, y, 12, 11, CREAM, RED, 4),
      }),
      shape(`M42,${y - 2}L62,${y + 5.5}L42,${y + 13}Z`, YELLOW, { shade: 2 }),
    ]),
    shape(rrect(-14, -34, 12, 44, 4), WOOD),
    shape('M-8,4H6L2,18H-10Z', WOOD),
  ],
  can: () => [
    shape(rrect(-10, -22, 30, 36, 6), STEEL, {
      in: `<path d="M-12,-14H22V4H-12Z" fill="${RED}"/><circle cx="5" cy="-5" r="6" fill="${CREAM}"/>`,
    }),
    shape(oval(5, -22, 15, 5), lite(STEEL, 0.3), { shade: 2 }),
  ],
  // In the icing's edge T mirrors the last control point, so the arcs swing below and above -10 by
  // turns. The flame shares the candle's middle, 5 + 8 / 2 = 9.
  cake: () => [
    shape(rrect(-16, -18, 50, 30, 7), '#ffb4c4', {
      in: `<path d="M-18,-20H36V-10Q30,-2,24,-10T12,-10T0,-10T-18,-8Z" fill="#fff"/><path d="M-18,2H36" stroke="${RED}" stroke-width="4"/>`,
    }),
    shape(rrect(5, -36, 8, 19, 3), '#3fa6f5'),
    flame(9, -37, 6),
  ],
  boomerang: () => [
    shape(
      'M-8,-6C4,-20,28,-30,52,-22C56,-20,54,-12,48,-12C32,-14,20,-4,14,10C8,30,-4,34,-8,26C-4,12,-4,4,-8,-6Z',
      ORANGE,
      {
        in: line('M2,-8L10,2M20,-20L26,-10M-2,18L8,22', CREAM, 4),
      },
    ),
  ],
  hubcap: () => [
    shape(oval(14, -6, 28), STEEL, {
      in: `<circle cx="14" cy="-6" r="19" fill="${GREY}"/><path d="${star(14, -6, 6, 18, 8)}" fill="${lite(STEEL, 0.4)}"/>`,
    }),
    shape(oval(14, -6, 6), RED, { shade: 2 }),
  ],
  // One path holds both the rod and, after the second M, the thumb plate across its end. The green
  // filling stops at 14 of 30, which leaves the barrel half empty.
  syringe: () => [
    shape(rrect(-14, -10, 44, 20, 6), '#e8f7ff', {
      in: `<path d="M-16,-12H14V12H-16Z" fill="${GREEN}"/>${glint(2, -6, 10, 2)}`,
    }),
    pole('M-14,0H-28M-29,-9V9', STEEL, 5),
    pole('M30,0H52', STEEL, 4),
  ],
  horn: () => [
    shape('M-8,0H6L2,18H-10Z', GREY),
    shape(rrect(-22, -16, 30, 20, 7), CREAM),
    shape('M8,-16L50,-36V24L8,4Z', RED, { in: `<path d="M40,-40H46V30H40Z" fill="${CREAM}"/>` }),
  ],
  wand: () => [
    pole('M-18,0H44', '#8a5ac8', 8),
    shape(star(58, 0, 5, 21, 9, 0), YELLOW, { shade: 4 }),
    detail(glint(53, -5, 4, 2.5, -30)),
  ],
  // The orb spans 40 to 80; the collar and the cap are drawn after it to overlap its two ends.
  lamp: () => [
    pole('M-22,0H44', WOOD, 8),
    shape(oval(60, 0, 20), '#7ef0d0', { in: glint(53, -8, 7, 4, -30) }),
    shape(poly([40, -16], [50, -16], [50, 16], [40, 16]), YELLOW, { shade: 2 }),
    shape(rrect(76, -9, 9, 18, 4), YELLOW, { shade: 2 }),
  ],
  /** Held to the mouth by those who present a programme. */
  mike: () => [
    pole('M2,12L-7,-16', '#6a5a8a', 10),
    shape(oval(-10, -27, 14), GREY, {
      shade: 5,
      in: `<path d="M-26,-31L8,-22M-26,-23L8,-14M-18,-44L-8,-10M-8,-46L4,-12" stroke="#3b2447" stroke-width="2" opacity=".4"/>`,
    }),
    shape(rrect(-20, -20, 24, 7, 3), RED, { shade: 2 }),
  ],
} satisfies Record<string, () => Shapes>
/**
 * The table is checked with satisfies rather than given a Record type, which would widen these
 * names to any string.
 */
export type WeaponName = keyof typeof SHAPES

/** The drawing of every weapon. */
export const weapons = (): Record<string, string> =>
  Object.fromEntries(Object.entries(SHAPES).map(([name, draw]) => [name, figure(draw(), 3.5)]))
