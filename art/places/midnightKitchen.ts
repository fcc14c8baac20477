/*
 * Draws a restaurant room with a lit doorway, and apart from it one leaf of the swing door. The
 * room is joined back to front from small functions, walls and floor first, then window, rail,
 * doorway and sign, all inside one clip with round corners. The sizes of doorway and leaf derive
 * from the same constants, so that the leaf fits the opening.
 */
import { line } from '../draw/details'
import { dark, figure, INK, newId, oval, rrect, shape } from '../draw/draw'
import type { Place } from '../draw/place'
import { drawSymbol } from '../icons/icon'
import { gradient, stars } from '../scenes/scenery'
import { box, fixed, halo } from '../ui/plates'

/** A restaurant that never closes. Its cook comes out through the swing doors at last. */

const W = 600
const H = 480
/**
 * Wall, doorway and leaf all end or measure from here. The floor's inner rows at 412 and 436 are
 * fixed, so this has to stay above them.
 */
const FLOOR = 396
const DOORWAY = { x: 186, y: 92, w: 228, h: FLOOR - 92 }
/**
 * Two leaves of 114 fill the doorway's 228 side by side, and each is 8 shorter than its 304.
 */
const LEAF = { w: DOORWAY.w / 2, h: DOORWAY.h - 8 }

function tiles() {
  // A fresh id keeps this pattern from clashing with others in the same document.
  const id = newId()
  return `<pattern id="${id}" width="40" height="40" patternUnits="userSpaceOnUse"><path d="M0,1H40M1,0V40" stroke="#7fd6cc" stroke-width="3"/></pattern><rect y="250" width="${W}" height="${FLOOR - 250}" fill="#49a8a4"/><rect y="250" width="${W}" height="${FLOOR - 250}" fill="url(#${id})" opacity=".6"/><rect y="244" width="${W}" height="12" fill="${INK}"/><rect y="247" width="${W}" height="6" fill="#ffd76a"/>`
}

/** Black and white, larger towards the guest. */
function chequers() {
  const rows = [FLOOR, 412, 436, H]
  // Column 6 stays at the middle, x 300, and a column's width grows from 52 at the back to about
  // 87 at the front. At the back the twelve columns reach from -12 to 612, just past both walls,
  // and nearer rows reach further.
  const at = (column: number, y: number) => W / 2 + (column - 6) * (52 + (y - FLOOR) * 0.42)
  let d = ''
  // Without its first entry the list gives the lower edges, so rows[row] is the matching upper
  // one. Starting at row % 2 shifts every other row by a column, which makes the chequers.
  rows.slice(1).forEach((bottom, row) => {
    for (let column = row % 2; column < 12; column += 2) {
      const top = rows[row]
      d += `M${at(column, top)},${top}L${at(column + 1, top)},${top}L${at(column + 1, bottom)},${bottom}L${at(column, bottom)},${bottom}Z`
    }
  })
  return `<rect y="${FLOOR}" width="${W}" height="${H - FLOOR}" fill="#f4ecff"/><path d="${d}" fill="#6a5a92"/>`
}

/** The night outside, where everybody else sleeps. */
const night = () =>
  figure(
    shape(rrect(34, 96, 118, 116, 12), '#2c2a6e', {
      shade: 0,
      light: 0,
      in: stars([
        [60, 126, 6],
        [84, 176, 4],
        [66, 196, 5],
      ]),
    }),
    5,
  ) +
  `<circle cx="116" cy="136" r="20" fill="#fff3b0"/><circle cx="107" cy="130" r="17" fill="#2c2a6e"/>` +
  line('M93,98V210M36,156H150', '#c98a5a', 6)

/** Pans hang from a rail over the herbs. */
const rail = () =>
  line('M440,104H576', INK, 9) +
  line('M440,103H576', '#c9d3e4', 4) +
  (
    [
      ['fe:cooking', 464, 138, 50],
      ['fe:fork-and-knife', 512, 136, 42],
      ['fe:cooking', 556, 138, 44],
      ['fe:potted-plant', 466, 208, 46],
      ['fe:hot-pepper', 512, 212, 36],
      ['fe:garlic', 554, 212, 38],
    ] as const
  )
    .map(([name, x, y, size]) => drawSymbol(name, { x, y, size, line: 2.6 }))
    .join('') +
  box(436, 231, 144, 13, 5, INK) +
  box(439, 234, 138, 6, 3, '#e0a060')

/** Behind the doors it is warm, and something boils. */
function doorway() {
  // The frame has no lower side: it ends on the floor line with the opening. Pot and bowl come
  // before the counter, which covers their feet and is itself cut off at the floor by the clip.
  // That clip has a fixed id, so one document can hold only one doorway.
  const { x, y, w, h } = DOORWAY
  return (
    box(x - 14, y - 14, w + 28, h + 14, 16, INK) +
    box(x - 9, y - 9, w + 18, h + 9, 12, '#c9d3e4') +
    `<clipPath id="kitchen"><path d="${rrect(x, y, w, h, 8)}"/></clipPath><g clip-path="url(#kitchen)">` +
    gradient(y, y + h, '#ff9a4a', '#ffd76a', '#fff0b8') +
    halo(x + w / 2, y + h * 0.55, 150, '#fff8d8', 0.9) +
    drawSymbol('fe:pot-of-food', { x: x + 40, y: y + 236, size: 74, line: 3 }) +
    drawSymbol('fe:steaming-bowl', { x: x + 190, y: y + 240, size: 66, line: 3 }) +
    `<rect x="${x}" y="${y + 270}" width="${w}" height="40" fill="#d98a4a"/></g>`
  )
}

const sign = () =>
  halo(300, 44, 120, '#ff6ab0', 0.7) +
  figure(shape(rrect(212, 12, 176, 60, 18), '#4a2a7a', { shade: 5 }), 4.5) +
  drawSymbol('fe:crescent-moon', { x: 252, y: 42, size: 38, line: 2.4 }) +
  drawSymbol('fe:cooking', { x: 300, y: 42, size: 44, line: 2.4 }) +
  drawSymbol('fe:sun', { x: 348, y: 42, size: 38, line: 2.4 })

const room = () =>
  `<clipPath id="room"><path d="${rrect(0, 0, W, H, 24)}"/></clipPath><g clip-path="url(#room)">` +
  gradient(0, 250, '#8a5ac8', '#c07ad8') +
  tiles() +
  chequers() +
  night() +
  rail() +
  doorway() +
  sign() +
  '</g>'

/** One of the two leaves; its hinge is on the left. */
const leaf = () =>
  figure(
    [
      shape(rrect(2, 2, LEAF.w - 4, LEAF.h - 4, 6), '#e5685f', {
        shade: 7,
        in: `<rect y="${LEAF.h - 74}" width="${LEAF.w}" height="74" fill="#c9d3e4"/><rect y="${LEAF.h - 78}" width="${LEAF.w}" height="5" fill="${dark('#e5685f', 0.5)}"/>`,
      }),
      shape(oval(LEAF.w / 2, 84, 32, 32), '#c9d3e4', { shade: 4 }),
      shape(oval(LEAF.w / 2, 84, 23, 23), '#ffe08a', { shade: 0, light: 4 }),
    ],
    4,
  ) + line(`M${LEAF.w - 20},150V196`, '#fff0d0', 7)

/**
 * Both frames are drawn as soon as the module loads. The leaf is a frame of its own, so it can
 * move without the room being redrawn.
 */
export const place: Place = {
  atlases: {
    'atlas-Kitchen': { frames: { room: fixed(W, H, room()), leaf: fixed(LEAF.w, LEAF.h, leaf()) } },
  },
}
