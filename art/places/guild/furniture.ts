/*
 * Draws each thing in a room as a sprite of its own and collects them in one record when the
 * module loads. Within a sprite, shapes go through a helper that outlines them, and ready-made
 * symbols are joined before or after, so list order and string order together decide what covers
 * what. Many drawings are laid out round a handy origin and then shifted into the sprite, to leave
 * room for the outline. Lists of shapes may be nested, which lets small helpers return several
 * parts at once.
 */
import type { Sprite } from '../../draw/atlas'
import { bolt, glint, hazard, line, placed, tape } from '../../draw/details'
import {
  dark,
  detail,
  figure,
  INK,
  lite,
  moved,
  oval,
  pole,
  rrect,
  type Shapes,
  shape,
  star,
} from '../../draw/draw'
import { UI } from '../../draw/palette'
import { drawSymbol } from '../../icons/icon'
import { fixed, halo, nine, plate } from '../../ui/plates'

/** The furniture of the fire station where a guild lives. Whoever looks for a feature finds it as a thing in the room. */

const WOOD = '#c98a4b'
/**
 * Gives the symbols one outline width, 3.2. Places that need another width, or none for chalk,
 * call drawSymbol themselves.
 */
const symbol = (name: string, x: number, y: number, size: number, turn = 0, color?: string) =>
  drawSymbol(name, { x, y, size, turn, color, line: 3.2 })

/** The frame of the gate with the plate for the boss's name. */
function gate(): Sprite {
  const steel = '#7486b4'
  // The hazard pattern gets the same four numbers as the post around it. Change both together, or
  // the stripes no longer fill the post.
  const jamb = (x: number) =>
    shape(rrect(x, 60, 34, 386, 4), UI.yellow, {
      shade: 0,
      light: 0,
      in: hazard(x, 60, 34, 386, '#ffce3a', '#4a3560', 20),
    })
  // Each slat is 19 high but only 17 below the last, so the two overlap by 2. They reach from 30
  // to 362, which puts 4 units at either end behind the posts.
  const slats = [0, 1].map(i => shape(rrect(30, 100 + i * 17, 332, 19, 3), '#a9b8d8', { shade: 4, light: 2 }))
  // Comes last in the figure and so hides the tops of the posts, which start at 60, and the upper
  // edge of the first slat.
  const lintel = shape(rrect(-4, 4, 400, 100, 14), steel, {
    shade: 8,
    light: 4,
    in: `<path d="${rrect(8, 14, 376, 76, 10)}" fill="${dark(steel, 0.5)}"/>`,
    over: [2, 390].map(x => bolt(x, 54, 5)).join(''),
  })
  // The lintel begins at -4, so the whole drawing moves 6 to the right: it then lies between 2 and
  // 402 in a sprite 404 wide.
  return fixed(404, 470, placed(6, 0, figure([slats, jamb(0), jamb(358), lintel], 4)))
}

/** What the guild piled up before the gate. It hops when the boss knocks. */
function barricade(): Sprite {
  // The stripes run from 98 up to 64, 2 units past the bar at both edges, so no white sliver is
  // left along them.
  const barrier = shape(rrect(6, 66, 352, 30, 6), '#fff6e6', {
    shade: 5,
    in: Array.from(
      { length: 8 },
      (_, i) => `<path d="M${12 + i * 50},98l20,-34h24l-20,34Z" fill="#f25a48"/>`,
    ).join(''),
  })
  // The bar is turned round (182, 81), its own middle, so it tilts without moving away. The two
  // posts are not turned and lie over it. The symbols come after the figure and therefore stand in
  // front of the bar.
  return fixed(
    374,
    186,
    placed(
      5,
      0,
      figure([moved('rotate(-3 182 81)', barrier), pole('M50,154V56M316,154V56', '#8a94b8', 10)], 4) +
        symbol('fe:couch-and-lamp', 102, 86, 164) +
        symbol('fe:chair', 212, 102, 104, -12) +
        symbol('fe:construction', 290, 104, 92) +
        symbol('own:cone', 342, 128, 60, 0, '#ff9a2e'),
    ),
  )
}

function counter(): Sprite {
  // Seven strips of 24 cover x 4 to 172. The even ones are teal, so with an odd number of strips
  // both ends have the same colour. Each ends in a shallow arc, 9 deep.
  const stripes = Array.from({ length: 7 }, (_, i) =>
    shape(`M${4 + i * 24},10h24v34a12,9 0 0 1 -24,0Z`, i % 2 ? '#fff6e6' : '#2fb3b5', { shade: 4, light: 3 }),
  )
  const front = shape(rrect(6, 122, 164, 66, 8), WOOD, {
    shade: 8,
    in: line('M38,122V190M70,122V190M104,122V190M138,122V190', dark(WOOD, 0.3), 3, 0.6),
  })
  // The goods on the inner shelf are drawn before the awning and the counter, those on the counter
  // after it. The counter's slab, from 112 to 130, comes last in its figure and hides both the
  // upper edge of the front and the lower edge of the back wall.
  return fixed(
    184,
    200,
    placed(
      4,
      0,
      figure([shape(rrect(14, 30, 148, 100, 4), '#7a4a78', { shade: 0, light: 0 })], 4) +
        figure(shape(rrect(14, 74, 148, 8, 2), '#a8683f', { shade: 2 }), 2) +
        symbol('fe:canned-food', 44, 60, 36) +
        symbol('fe:teddy-bear', 88, 57, 40) +
        symbol('fe:gem-stone', 132, 60, 36) +
        figure([stripes, front, shape(rrect(0, 112, 176, 18, 7), lite(WOOD, 0.35), { shade: 4 })], 4) +
        symbol('fe:chocolate-bar', 44, 96, 44, 10) +
        symbol('fe:wrapped-gift', 92, 92, 46) +
        symbol('fe:backpack', 138, 94, 42) +
        symbol('fe:shopping-cart', 88, 156, 46),
    ),
  )
}

function piggy(): Sprite {
  const crate = shape(rrect(22, 122, 124, 66, 6), '#b9763f', {
    shade: 8,
    in:
      line('M22,144H146M22,166H146', dark(WOOD, 0.4), 3, 0.7) +
      line('M28,186L140,126', lite(WOOD, 0.3), 9, 0.8),
  })
  const pig = '#ff9ab8'
  const leg = (x: number) => shape(rrect(x, 102, 20, 26, 7), dark(pig, 0.1), { shade: 5 })
  // The ear is drawn round its own origin, turned there and only then moved, so that the turn does
  // not shift it. The two ears use different turns.
  const ear = (x: number, turn: number) =>
    moved(
      `translate(${x} 46) rotate(${turn})`,
      shape('M-13,10C-16,-12,-2,-22,8,-20C14,-8,14,4,10,12Z', dark(pig, 0.08)),
    )
  // Tail and legs come before the trunk, which covers their upper ends: the legs reach from 102 to
  // 128 and the trunk ends at 118, so 10 units show. Ears, snout and face need the trunk beneath
  // them.
  const body: Shapes = [
    pole('M24,70C10,66,8,54,18,52', pig, 7),
    leg(44),
    leg(98),
    shape('M84,34C122,34,146,56,146,80C146,106,118,118,84,118C48,118,22,106,22,78C22,52,48,34,84,34Z', pig, {
      shade: 11,
      light: 6,
    }),
    ear(104, 6),
    ear(134, 26),
    shape(oval(138, 82, 19, 15), lite(pig, 0.35), { shade: 4 }),
    detail(
      `<ellipse cx="132" cy="82" rx="3.4" ry="5" fill="${INK}"/><ellipse cx="145" cy="82" rx="3.4" ry="5" fill="${INK}"/>` +
        `<ellipse cx="112" cy="66" rx="6" ry="8" fill="${INK}"/><circle cx="114" cy="63" r="2.6" fill="#fff"/>` +
        `<ellipse cx="112" cy="86" rx="9" ry="5" fill="#f0507a" opacity=".4"/>` +
        line('M62,42H90', '#8a3a5e', 6) +
        glint(50, 62, 12, 6, -30, 0.6) +
        tape(62, 92, 30, 13, -18),
    ),
  ]
  // The upper coin is painted between crate and pig. It reaches down to 43 and the back begins at
  // 34, so its lower part vanishes behind the pig, right above the slot, whose middle is x 76 as
  // well. The legs end 6 units below the top edge of the crate and so stand on it.
  return fixed(
    168,
    200,
    figure(crate, 4) +
      symbol('fe:coin', 76, 22, 42, 12) +
      figure(body, 4) +
      symbol('fe:coin', 36, 134, 30) +
      symbol('fe:coin', 136, 136, 32),
  )
}

/**
 * The content is added after the figure and not clipped, so tape may lie over the wood. The face
 * leaves 14 units free on each side: in a sprite of 156 by 136 it covers 14 to 142 and 14 to 122.
 * The dark band ends at 20 and so throws a shadow 6 deep on the face.
 */
const frame = (w: number, h: number, face: string, inside: string) =>
  figure(
    [
      shape(rrect(4, 4, w - 8, h - 8, 8), WOOD, { shade: 6, light: 4 }),
      shape(rrect(14, 14, w - 28, h - 28, 4), face, {
        shade: 0,
        light: 0,
        in: `<path d="M0,0H${w}V20H0Z" fill="#4a2277" opacity=".2"/>`,
      }),
    ],
    4,
  ) + inside

/** What happened: papers, photos and a thread between them, as in a detective's room. */
function log(): Sprite {
  // The sheet is drawn round (0, 0), so it turns on its middle and then moves to (x, y). Its three
  // lines sit 12, 20 and 28 below the upper edge whatever the height, so a sheet must be higher
  // than 28.
  const paper = (x: number, y: number, w: number, h: number, turn: number, color: string) =>
    `<g transform="translate(${x} ${y}) rotate(${turn})"><rect x="${-w / 2}" y="${-h / 2}" width="${w}" height="${h}" rx="2" fill="${color}" stroke="#8a5a48" stroke-width="2"/>` +
    line(
      `M${-w / 2 + 6},${-h / 2 + 12}H${w / 2 - 6}M${-w / 2 + 6},${-h / 2 + 20}H${w / 2 - 10}M${-w / 2 + 6},${-h / 2 + 28}H${w / 2 - 8}`,
      '#b89a90',
      2.5,
    ) +
    '</g>'
  const pin = (x: number, y: number) =>
    `<circle cx="${x}" cy="${y}" r="5" fill="#f25a48" stroke="${INK}" stroke-width="2"/>`
  // The thread and the pins name the same four points, and a point that moves has to be changed in
  // both. The pins come last to cover the corners of the thread. The heads lie over the photos'
  // coloured panes but below the thread.
  return fixed(
    156,
    136,
    frame(
      156,
      136,
      '#e6b577',
      paper(44, 48, 38, 44, -6, '#fffaf0') +
        paper(112, 92, 40, 42, 5, '#fff0b0') +
        `<g transform="translate(104 44) rotate(6)"><rect x="-22" y="-20" width="44" height="42" rx="2" fill="#fff" stroke="#8a5a48" stroke-width="2"/><rect x="-17" y="-15" width="34" height="28" fill="#8fd0f0"/></g>` +
        drawSymbol('head:jet', { x: 104, y: 44, size: 34 }) +
        `<g transform="translate(50 96) rotate(-5)"><rect x="-22" y="-18" width="44" height="38" rx="2" fill="#fff" stroke="#8a5a48" stroke-width="2"/><rect x="-17" y="-13" width="34" height="25" fill="#ffc0c8"/></g>` +
        drawSymbol('head:momo', { x: 50, y: 95, size: 32 }) +
        line('M44,28L104,24L50,78L112,72', '#e0402f', 2.5) +
        [pin(44, 28), pin(104, 24), pin(50, 78), pin(112, 72)].join(''),
    ),
  )
}

/** What the guild learns: a plan in chalk. */
function plan(): Sprite {
  // The grid is thin and faint and comes first, so the drawings stay readable on it. A line width
  // of 0 leaves gears and rocket without an outline, as flat chalk, while the wrench keeps one and
  // looks like a real thing lying on top. The strips of tape mirror each other: x 22 and 156 - 22
  // = 134, turned by -35 and 35.
  return fixed(
    156,
    136,
    frame(
      156,
      136,
      '#2f7f9e',
      line('M24,42H132M24,68H132M24,94H132M50,22V114M78,22V114M106,22V114', '#8fe0f0', 1.5, 0.35) +
        drawSymbol('gi:gears', { x: 56, y: 62, size: 64, color: '#e8fbff', line: 0 }) +
        drawSymbol('gi:rocket', { x: 110, y: 54, size: 46, color: '#ffe08a', line: 0 }) +
        line('M84,100C96,88,104,98,108,84M101,86L109,82L112,91', '#fff', 3) +
        line('M28,108H70', '#fff', 3, 0.8) +
        tape(22, 18, 34, 13, -35) +
        tape(134, 18, 34, 13, 35) +
        drawSymbol('fe:wrench', { x: 126, y: 108, size: 40, line: 3 }),
    ),
  )
}

/** A door on two tyres, laid for the whole guild. */
function table(): Sprite {
  // Two tyres, one on the other. The upper one ends at 88 and the lower one begins at 84, so they
  // overlap by 4, and the lower is 3 narrower on each side. Its position in the list puts it over
  // the upper one.
  const tyre = (x: number) => [
    shape(rrect(x, 62, 78, 26, 13), '#5a5674', {
      shade: 6,
      in: line(`M${x + 12},62V90M${x + 28},62V90M${x + 44},62V90M${x + 60},62V90`, '#3f3b58', 4),
    }),
    shape(rrect(x + 3, 84, 72, 26, 13), '#66628a', {
      shade: 6,
      in: line(`M${x + 14},84V112M${x + 30},84V112M${x + 46},84V112M${x + 60},84V112`, '#3f3b58', 4),
    }),
  ]
  // The far edge is 320 long and the near edge 368, which shows the top from slightly above. The
  // two panels widen in the same way and need adjusting with it.
  const door = shape('M30,30H350L374,62H6Z', '#7fc8b8', {
    shade: 0,
    light: 4,
    in: line('M62,36H180L174,54H46ZM204,36H322L336,54H208Z', '#5aa898', 4),
  })
  // The door follows the tyres and covers their tops. Its front edge, from 60 to 74, comes after
  // the door and hides its lower outline. Food and drinks are added at the end so that they stand
  // on the surface.
  return fixed(
    380,
    118,
    figure([tyre(44), tyre(258), door, shape(rrect(4, 60, 372, 14, 5), '#5aa898', { shade: 5 })], 4) +
      `<circle cx="352" cy="55" r="5" fill="#ffce3a" stroke="${INK}" stroke-width="2"/>` +
      symbol('fe:pizza', 190, 32, 56) +
      symbol('fe:cup-with-straw', 108, 30, 52) +
      symbol('fe:popcorn', 268, 28, 50) +
      symbol('fe:hot-beverage', 322, 36, 38) +
      symbol('fe:game-die', 56, 42, 28, 14),
  )
}

/** The alarm bell, which calls the guild together once a day. */
function bell(): Sprite {
  const gold = '#ffc22e'
  // The bell is drawn round an origin near its middle, and halo and bell are moved to (100, 92)
  // together. The clapper comes first: it reaches from 51 to 81 and the rim ends at 68, so only 13
  // units hang out. The loop at the top ends 10 below the peak of the dome, which hides the joint.
  return fixed(
    200,
    190,
    placed(100, 92, halo(0, 0, 98, '#fff3a8', 0.9)) +
      placed(
        100,
        92,
        figure(
          [
            shape(oval(0, 66, 16, 15), '#d98a2a', { shade: 5 }),
            shape('M-14,-66C-14,-88,14,-88,14,-66V-56H-14Z', '#d98a2a', { shade: 3 }),
            shape(
              'M0,-66C-50,-64,-50,-14,-56,14C-60,34,-74,42,-78,58C-78,66,-70,68,0,68C70,68,78,66,78,58C74,42,60,34,56,14C50,-14,50,-64,0,-66Z',
              gold,
              {
                shade: 12,
                light: 6,
                in: `<path d="M-80,34H80V44H-80Z" fill="${dark(gold, 0.22)}" opacity=".7"/><path d="M-80,-32H80V-26H-80Z" fill="${dark(gold, 0.22)}" opacity=".5"/>`,
                over: glint(-30, -8, 8, 30, 10, 0.75) + glint(-36, 40, 5, 4, 0, 0.75),
              },
            ),
          ],
          4.5,
        ) +
          `<path d="${star(6, 2, 5, 21, 10)}" fill="#fff6c8" stroke="${dark(gold, 0.5)}" stroke-width="2.5" stroke-linejoin="round"/>`,
      ),
  )
}

/** Where the bell hangs: two ladders and a pipe. */
function bellFrame(): Sprite {
  // The way is -1 for a ladder that leans to the left and 1 for the right. The rails move 30
  // sideways over 192 units of height, which is about 5 for each step of 34 between rungs, so the
  // rungs shift by 5i + 4 to stay between them. The rungs come first, and the rails cover their
  // ends. With a different slant both numbers have to change.
  const ladder = (x: number, way: number) => [
    pole([0, 1, 2, 3, 4].map(i => `M${x - 11 + way * (i * 5 + 4)},${46 + i * 34}h22`).join(''), '#b8743f', 7),
    pole(`M${x - 11},22L${x - 11 + way * 30},214M${x + 11},22L${x + 11 + way * 30},214`, '#e0a05a', 9),
  ]
  // The pipe lies over both ladders at y 26, and the bolts mark the two crossings. The ladders
  // stand at 64 and 276, equally far from the sides.
  return fixed(
    340,
    224,
    figure([ladder(64, -1), ladder(276, 1), pole('M24,26H316', '#8fa2c8', 15)], 4) +
      bolt(64, 26, 6) +
      bolt(276, 26, 6),
  )
}

/** The one who was here first. */
function dog(): Sprite {
  const coat = '#fffaf2'
  // Takes middles and radii and makes ovals a little flatter than wide. They are passed as the
  // inside of a shape, so body, legs and head each carry their own.
  const spots = (...list: [number, number, number][]) =>
    list
      .map(([x, y, r]) => `<ellipse cx="${x}" cy="${y}" rx="${r}" ry="${r * 0.85}" fill="#4a3a5c"/>`)
      .join('')
  // Each x is multiplied by way, so -1 gives the mirrored left ear from the same numbers. The
  // heights are the same for both.
  const ear = (way: number) =>
    shape(
      `M${way * 26},-128C${way * 54},-134,${way * 64},-104,${way * 54},-84C${way * 42},-80,${way * 34},-98,${way * 30},-112Z`,
      '#4a3a5c',
      { shade: 5 },
    )
  const leg = (x: number) => shape(rrect(x, -42, 19, 44, 9), coat, { shade: 5, in: spots([x + 5, -22, 4]) })
  // The origin is on the floor between the paws, so heights are negative. The order does the
  // joining: haunches, trunk, legs, collar, head, ears, muzzle, face, helmet. The head ends at -74
  // and covers the upper part of the collar, which begins at -80. The brim, from -137 to -125,
  // covers the roots of the ears at -128. A part moved elsewhere in the list would show the ends
  // that are now hidden.
  const parts: Shapes = [
    pole('M30,-10C56,-8,62,-28,54,-42', coat, 11),
    shape(oval(-27, -11, 17, 13), coat, { shade: 5 }),
    shape(oval(27, -11, 17, 13), coat, { shade: 5 }),
    shape('M-32,-4C-40,-44,-26,-78,0,-78C26,-78,40,-44,32,-4Z', coat, {
      shade: 8,
      in: spots([-24, -34, 7], [22, -46, 6], [26, -20, 5], [-14, -58, 4]),
    }),
    leg(-21),
    leg(2),
    shape(rrect(-24, -80, 48, 13, 6), '#f25a48', { shade: 3 }),
    shape(oval(0, -64, 8, 8), '#ffce3a', { shade: 2 }),
    shape(
      'M0,-146C30,-146,44,-126,42,-106C40,-84,22,-74,0,-74C-22,-74,-40,-84,-42,-106C-44,-126,-30,-146,0,-146Z',
      coat,
      {
        shade: 8,
        in: spots([22, -112, 15], [-30, -92, 5], [-22, -84, 3]),
      },
    ),
    ear(-1),
    ear(1),
    shape(oval(0, -91, 19, 14), '#fff', { shade: 4, line: 1.5 }),
    detail(
      `<ellipse cx="-17" cy="-111" rx="6.5" ry="9" fill="${INK}"/><ellipse cx="18" cy="-111" rx="6.5" ry="9" fill="${INK}"/><circle cx="-15" cy="-115" r="2.8" fill="#fff"/><circle cx="20" cy="-115" r="2.8" fill="#fff"/>` +
        `<path d="M-6,-86H6V-78A6,7 0 0 1 -6,-78Z" fill="#ff7a94" stroke="${INK}" stroke-width="2"/>` +
        line('M0,-94V-88M-10,-89Q-5,-84,0,-88Q5,-84,10,-89', INK, 2.6) +
        `<ellipse cx="0" cy="-98" rx="8" ry="6" fill="${INK}"/><ellipse cx="-2" cy="-100" rx="3" ry="1.6" fill="#fff" opacity=".7"/>`,
    ),
    shape('M-34,-132C-32,-166,32,-166,34,-132Z', '#f0483c', {
      shade: 6,
      in: line('M0,-170V-130M-18,-164Q-22,-146,-22,-130M18,-164Q22,-146,22,-130', '#b82e38', 3),
    }),
    shape(rrect(-46, -137, 92, 12, 6), '#f0483c', { shade: 4 }),
    shape('M-10,-156H10V-144L0,-134L-10,-144Z', '#ffce3a', { shade: 3 }),
  ]
  // Moves the origin to (68, 166). The legs go 2 below it, to 168, which leaves 4 units for the
  // outline.
  return fixed(140, 172, placed(68, 166, figure(parts, 4)))
}

/**
 * A link is 16 high and the next one starts 11 lower, so they overlap by 5. The fourth reaches
 * down to 47. The boards that hang here begin higher and follow in the list, so they cover its
 * end.
 */
const chain = (x: number) =>
  Array.from({ length: 4 }, (_, i) =>
    shape(oval(x, 6 + i * 11, 5, 8), '#a9b8d8', {
      shade: 0,
      light: 0,
      in: `<ellipse cx="${x}" cy="${6 + i * 11}" rx="1.6" ry="4" fill="#4a2c5c"/>`,
    }),
  )

/** The name of another room. */
const sign = () =>
  fixed(
    400,
    124,
    figure(
      [
        chain(70),
        chain(330),
        shape('M12,42L388,36L394,60L388,116L16,120L6,92Z', WOOD, {
          shade: 9,
          light: 5,
          in: line('M10,66C120,60,260,72,390,64M10,98C160,104,300,92,390,98', dark(WOOD, 0.25), 3, 0.55),
          over: [bolt(376, 54, 5), bolt(26, 104, 5)].join(''),
        }),
      ],
      4.5,
    ),
  )

/** The guild's name hangs on two chains; the flag hangs before its left end. */
function nameBoard(): Sprite {
  // The chains hang at 80 and 390, each 80 from its side of the sprite, and come before the board.
  return fixed(
    470,
    156,
    figure(
      [
        chain(80),
        chain(390),
        shape('M14,44L450,38L462,66L456,148L20,152L6,118Z', WOOD, {
          shade: 9,
          light: 5,
          in: line(
            'M10,72C120,66,300,80,470,70M10,124C200,130,380,116,470,124M330,44C350,60,380,60,410,46',
            dark(WOOD, 0.25),
            3,
            0.55,
          ),
          over: [bolt(440, 56, 5), bolt(438, 134, 5), bolt(32, 134, 5)].join(''),
        }),
      ],
      4.5,
    ),
  )
}

/** Ropes of fire hose and posts of tyres, before the fighter. */
function ropes(): Sprite {
  const tyre = (x: number, y: number) =>
    shape(rrect(x - 31, y, 62, 26, 12), '#5f5a80', {
      shade: 6,
      light: 3,
      in: line([-18, -6, 6, 18].map(dx => `M${x + dx},${y}v28`).join(''), '#3f3b58', 4),
    })
  // The pole is listed first, so the uppermost tyre, at 172 - 6 * 24 = 28, covers its foot. A tyre
  // is 26 high and the step is 24, an overlap of 2. They lean in turn 2 to the left and 3 to the
  // right.
  const post = (x: number) => [
    pole(`M${x},4V30`, '#ffce3a', 14),
    Array.from({ length: 7 }, (_, i) => tyre(x + (i % 2 ? 3 : -2), 172 - i * 24)),
  ]
  // A curve of this kind dips by half of what its control point does: 26 here gives 13 units of
  // sag in the middle.
  const hose = (y: number, color: string) => pole(`M30,${y}Q360,${y + 26},690,${y}`, color, 13)
  // The hoses have a figure of their own before the posts, which hide their ends at 30 and 690.
  return fixed(
    720,
    204,
    figure([hose(74, '#f25a48'), hose(122, '#fff1cf')], 4) + figure([post(34), post(686)], 4),
  )
}

/** Bulbs round a dark board. */
function scoreboard(): Sprite {
  const [w, h] = [560, 168]
  // The bulbs are stored in pairs, upper then lower, later left then right. Their place in the
  // list decides their look below: even ones get a halo and a pale fill, odd ones are plain
  // orange. Pushing a single bulb would swap the look of those after it.
  const bulbs: [number, number][] = []
  // The step divides the 508 units between 26 and 534 into 14 gaps. It is tied to the width of 560
  // and has to be worked out anew if that changes.
  for (let x = 26; x <= w - 26; x += 508 / 14) bulbs.push([x, 46], [x, h - 16])
  for (const y of [74, 101, 128]) bulbs.push([20, y], [w - 20, y])
  return fixed(
    w,
    h,
    figure(
      [
        shape(rrect(6, 32, w - 12, h - 38, 24), '#e5493f', {
          shade: 8,
          light: 5,
          in: `<path d="${rrect(34, 60, w - 68, h - 92, 12)}" fill="#3a2560"/>`,
        }),
      ],
      4.5,
    ) +
      bulbs
        .map(
          ([x, y], i) =>
            `${i % 2 ? '' : halo(x, y, 15, '#fff3a0', 0.8)}<circle cx="${x}" cy="${y}" r="6" fill="${i % 2 ? '#ffb84a' : '#fff8c8'}" stroke="#7a2a48" stroke-width="2"/>`,
        )
        .join(''),
  )
}

/** What the fighters win. */
function prizes(): Sprite {
  const crate = shape(rrect(14, 74, 92, 40, 6), '#b9763f', {
    shade: 7,
    in: line('M14,93H106', dark(WOOD, 0.4), 3, 0.7),
  })
  // The crate is drawn first, so the prizes cover its upper edge at 74. The trophy comes last and
  // stands in front of the other two.
  return fixed(
    120,
    120,
    figure(crate, 4) +
      symbol('fe:wrapped-gift', 28, 66, 40) +
      symbol('fe:money-bag', 94, 66, 42) +
      symbol('fe:trophy', 60, 44, 80),
  )
}

/** Everybody whom the guild has met, glued into an album. */
function handbook(): Sprite {
  const cover = '#7a4fc0'
  // The pages are as large as a cover would need, but lie 6 to the right and 6 lower, so they show
  // along two edges. Book and disc turn together by -5 degrees round the middle of the sprite,
  // while the head is added outside that group and stays upright.
  return fixed(
    120,
    120,
    `<g transform="rotate(-5 60 60)">${figure(
      [
        shape(rrect(20, 14, 88, 96, 8), '#fff6e0', {
          shade: 6,
          in: line('M24,104H108M24,99H108', '#d8c0a0', 2),
        }),
        shape(rrect(14, 8, 88, 94, 8), cover, {
          shade: 6,
          light: 4,
          in: `<rect x="14" y="8" width="15" height="94" fill="${dark(cover, 0.35)}"/>`,
        }),
        shape(oval(66, 55, 29), '#ffd24a', { shade: 4 }),
      ],
      4,
    )}</g>${drawSymbol('head:kingcone', { x: 64, y: 50, size: 62 })}`,
  )
}

/**
 * Keys and functions often have different names: shop is drawn by counter, donate by piggy,
 * technology by plan. The record accepts any string as a key, so the compiler does not report a
 * misspelt name.
 */
export const FURNITURE: Record<string, Sprite> = {
  gate: gate(),
  barricade: barricade(),
  shop: counter(),
  donate: piggy(),
  log: log(),
  technology: plan(),
  table: table(),
  bell: bell(),
  'bell-frame': bellFrame(),
  dog: dog(),
  'name-board': nameBoard(),
  sign: sign(),
  ropes: ropes(),
  scoreboard: scoreboard(),
  prizes: prizes(),
  handbook: handbook(),
  /** Fights, where they are counted. */
  glove: fixed(96, 96, symbol('fe:boxing-glove', 48, 48, 80)),
  /** The name of a thing in the room. */
  tag: nine(64, 44, [18, 14, 18, 18], plate(64, 42, 12, WOOD, '#fff1cf', 4, 4)),
}
