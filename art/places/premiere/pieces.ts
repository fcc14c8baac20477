/*
 * Draws the sprites of the premiere: a string of bulbs, a street lamp, cones with tape, a crowd
 * seen from behind and a crate in two states. Small helpers return SVG text, which PREMIERE wraps
 * in frames of fixed size when the module loads. Several drawings run past their frame on purpose,
 * so that wire, tape and shoulders seem to go on beyond the edge.
 */
import type { Sprite } from '../../draw/atlas'
import { bolt, line } from '../../draw/details'
import { figure, INK, moved, oval, pole, rrect, type Shapes, shape } from '../../draw/draw'
import { drawSymbol } from '../../icons/icon'
import { lamp } from '../../scenes/scenery'
import { fixed, halo } from '../../ui/plates'

/** Lamps on a slack wire. */
function lights(from: [number, number], to: [number, number], sag: number, count: number): string {
  // Gives the point at a share of the way from 0 to 1: the straight line between the ends, lowered
  // by a parabola that is 0 at both ends and reaches sag in the middle.
  const at = (part: number): [number, number] => [
    from[0] + (to[0] - from[0]) * part,
    from[1] + (to[1] - from[1]) * part + 4 * sag * part * (1 - part),
  ]
  // A quadratic curve passes halfway between its chord and its control point, so the control point
  // hangs 2 * sag below the middle. That makes the wire the same parabola as in at, and the bulbs
  // sit on it. For the garland the control point is (360, 112) and the wire's lowest point y 60.
  const [mx, my] = [(from[0] + to[0]) / 2, (from[1] + to[1]) / 2 + 2 * sag]
  const bulbs = Array.from({ length: count }, (_, i) => {
    // The half step keeps bulbs off the wire's ends: the first of 14 sits at 1/28 of the way, near
    // x 14.6 and y 15.2.
    const [x, y] = at((i + 0.5) / count)
    const color = ['#ffe27a', '#ff9ab4', '#8ff0e0', '#ffc27a'][i % 4]
    return `${halo(x, y + 11, 26, color, 0.75)}<rect x="${x - 4}" y="${y - 3}" width="8" height="8" rx="2" fill="#4a3568"/><ellipse cx="${x}" cy="${y + 12}" rx="7.5" ry="9" fill="${color}" stroke="#4a3568" stroke-width="2.5"/><ellipse cx="${x - 2}" cy="${y + 9}" rx="2.4" ry="3" fill="#fff" opacity=".9"/>`
  })
  return line(`M${from}Q${mx},${my},${to}`, '#4a3568', 3.5) + bulbs.join('')
}

const garland = () => lights([-12, 8], [732, 8], 52, 14)

const streetLamp = () => halo(75, 64, 70, '#fff3b0', 0.75) + lamp(20, 288, '#5a4a86', '#fff3b0')

/**
 * The origin is at the foot of the cone, so x and y say where it stands, and size scales it
 * upwards from there.
 */
const trafficCone = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${figure(
    [
      shape(rrect(-27, -9, 54, 12, 5), '#ff7a2e', { shade: 4 }),
      shape('M-18,-8L-6,-66Q0,-72,6,-66L18,-8Z', '#ff8a3a', {
        shade: 5,
        in: '<path d="M-30,-46H30V-32H-30ZM-30,-22H30V-12H-30Z" fill="#fff6e6"/>',
      }),
    ],
    4,
  )}</g>`
/** Warning tape that hangs from (x1, y1) to (x2, y2). */
function slackTape(x1: number, y1: number, x2: number, y2: number, sag: number): string {
  // sag moves the control point, measured from the lower end, and is not the depth of the dip.
  // Between heights 44 and 52 with a sag of 20 the control point is at 72, and the middle of the
  // tape passes at 60.
  const d = `M${x1},${y1}Q${(x1 + x2) / 2},${Math.max(y1, y2) + sag},${x2},${y2}`
  // One path is stroked three times: ink at 18, yellow at 11, then dashes of ink at 11. The
  // difference in width leaves 3.5 units of outline on either side.
  return (
    `<path d="${d}" fill="none" stroke="${INK}" stroke-width="18"/><path d="${d}" fill="none" stroke="#ffce3a" stroke-width="11"/>` +
    `<path d="${d}" fill="none" stroke="${INK}" stroke-width="11" stroke-dasharray="10 12"/>`
  )
}
/**
 * The cones follow the tapes because they hide the points where the tapes meet or end, at (128,
 * 52) and (262, 66).
 */
const barrier =
  slackTape(-10, 44, 128, 52, 20) +
  slackTape(128, 52, 262, 66, 20) +
  trafficCone(128, 104, 0.92) +
  trafficCone(262, 114, 1)

const DARK = '#4d3a7c'
function audience(): string {
  // The shoulders run down to 330, past the frame's height of 300, so their lower edge is cut off.
  // An extra is drawn first, and the head then covers its base.
  const head = (x: number, y: number, r: number, extra: Shapes = null, color = DARK) =>
    figure(
      [
        extra && moved(`translate(${x} ${y})`, extra),
        shape(
          `M${x - r * 1.5},330C${x - r * 1.5},${y + r * 1.1},${x - r * 0.7},${y + r * 0.8},${x},${y + r * 0.8}S${x + r * 1.5},${y + r * 1.1},${x + r * 1.5},330Z`,
          color,
          { shade: 0, light: 5, line: 0 },
        ),
        shape(oval(x, y, r, r * 0.94), color, { shade: 0, light: 6, line: 0 }),
      ],
      4.5,
    )
  // Parts are laid out around the middle of a head and do not scale with its radius. They fit the
  // front row's radii of 50 to 56; a much smaller head would leave the ears floating beside it.
  const part = (d: string) => shape(d, DARK, { shade: 0, light: 5, line: 0 })
  const back = '#5f4a94'
  const ears = [part(oval(-38, -36, 20)), part(oval(38, -36, 20))]
  const horns = [
    part('M-44,-22C-66,-40,-62,-66,-50,-74C-48,-54,-36,-48,-24,-44Z'),
    part('M44,-22C66,-40,62,-66,50,-74C48,-54,36,-48,24,-44Z'),
  ]
  const coneHat = part('M-30,-36L-8,-104Q0,-110,8,-104L30,-36Z')
  const bunny = [
    part('M-28,-34C-48,-90,-34,-116,-22,-112C-8,-106,-8,-70,-8,-40Z'),
    part('M28,-34C44,-84,62,-96,66,-84C70,-66,40,-54,8,-40Z'),
  ]
  const hand = (x: number, y: number, turn: number) =>
    `<g transform="translate(${x} ${y}) rotate(${turn})">${figure([pole('M0,30V130', back, 22), shape('M-20,34C-24,14,-26,0,-18,-2S-12,8,-10,12C-12,-10,-12,-18,-4,-18S4,-8,4,10C6,-8,10,-16,16,-12S16,8,14,16C20,8,28,6,28,14S20,40,4,44S-18,42,-20,34Z', back, { shade: 0, light: 4, line: 0 })], 4)}</g>`
  // The order sets the depth: back row, raised hands and sign, front row, then a dark fade over
  // the lower part. Hands and sign rise between the rows because the front row covers their lower
  // ends.
  return [
    head(120, 120, 42, null, back) +
      head(330, 126, 40, null, back) +
      head(500, 118, 44, null, back) +
      head(640, 128, 40, null, back),
    hand(238, 70, -8) + drawSymbol('fe:camera-with-flash', { x: 236, y: 42, size: 66, turn: -8, line: 3.6 }),
    hand(430, 66, 10),
    `<g transform="translate(66 48) rotate(-7)">${figure([pole('M0,30V120', '#c98a4b', 9), shape(rrect(-46, -32, 92, 66, 12), '#fff4dc', { shade: 7, light: 4 })], 4.5)}${drawSymbol('fe:red-heart', { x: 0, y: 0, size: 48, line: 3 })}</g>`,
    head(40, 152, 56, horns) +
      head(208, 166, 52, ears) +
      head(372, 172, 50, coneHat) +
      head(548, 164, 56, bunny) +
      head(700, 156, 54, ears),
    `<linearGradient id="floor" x2="0" y2="1"><stop stop-color="#3b2a66" stop-opacity="0"/><stop offset="1" stop-color="#3b2a66" stop-opacity=".85"/></linearGradient><rect y="150" width="720" height="160" fill="url(#floor)"/>`,
  ].join('')
}

/** Somebody is in it. `open` leaves the front, behind which he stands. */
function crate(open: boolean): string {
  const wood = '#e0a05c'
  const top = open ? 150 : 34
  // Planks above the top edge are dropped. The closed crate starts at 34 and keeps all four seams;
  // the open one starts at 150 and keeps 154 and 202. Both end at 246 in equal frames, so the
  // front can lie exactly over the closed crate's lower part.
  const planks = [58, 106, 154, 202].filter(y => y > top)
  return figure(
    [
      !open && shape('M4,20H206V46H4Z', '#f0b872', { shade: 6 }),
      shape(rrect(12, top, 186, 246 - top, 8), wood, {
        shade: 12,
        light: 6,
        in:
          line(planks.map(y => `M12,${y}H198`).join(''), '#a8683a', 4) +
          `<path d="M12,${top}H34V246H12ZM176,${top}H198V246H176Z" fill="#c98444"/>`,
        over: [top + 16, 230].flatMap(y => [23, 187].map(x => bolt(x, y, 5))).join(''),
      }),
      open && shape('M4,142H206V166H4Z', '#f0b872', { shade: 6 }),
      !open && shape(oval(105, 138, 52), '#6a3f9a', { shade: 8, light: 5 }),
    ],
    5,
  )
}

export const PREMIERE: Record<string, Sprite> = {
  /** Heads from behind, where the buttons lie. */
  audience: fixed(720, 300, audience()),
  /** Hang from edge to edge and shine on when the evening falls. */
  lamps: fixed(720, 120, garland()),
  /** For the left edge. */
  'street-lamp': fixed(160, 300, streetLamp()),
  crate: fixed(210, 250, crate(false)),
  'crate-front': fixed(210, 250, crate(true)),
  /** Cones with tape between them. */
  barrier: fixed(300, 120, barrier),
}
