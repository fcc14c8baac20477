import type { Sprite } from '../../draw/atlas'
import { line } from '../../draw/details'
import { dark, detail, figure, INK, lite, oval, poly, rrect, shape } from '../../draw/draw'
import { UI } from '../../draw/palette'
import { drawSymbol } from '../../icons/icon'
import { blend, box, fixed, halo, nine } from '../../ui/plates'

/** Packages of a toy shop: partners and their gear are sold in them. */

/** A comic burst; a `power` below 1 makes it boxy, so that it frames a button. */
function burst(w: number, h: number, color: string, points: number, power = 0.55): string {
  const corners = Array.from({ length: points * 2 }, (_, i): [number, number] => {
    const angle = (i * Math.PI) / points
    const far = i % 2 ? 0.82 : i % 4 ? 0.95 : 1
    const bulge = (part: number) => Math.sign(part) * Math.abs(part) ** power * far
    return [w / 2 + bulge(Math.cos(angle)) * (w / 2 - 6), h / 2 + bulge(Math.sin(angle)) * (h / 2 - 6)]
  })
  return figure(shape(poly(...corners), color, { shade: 7, light: 4, line: 0 }), 4)
}

/** The hollow that something lies in. */
const hollow = () => {
  const { def, fill } = blend('#fff6d8', '#ffe9b0')
  return (
    def +
    box(2, 2, 116, 116, 26, fill, 'opacity=".82"') +
    `<path d="M2,42V28A26,26 0 0 1 28,2H92A26,26 0 0 1 118,28V42A26,26 0 0 0 92,14H28A26,26 0 0 0 2,42Z" fill="#a8326a" opacity=".3"/>`
  )
}

/** Clear plastic: all of its gleam lies in the corners, so that it stretches. */
const plastic = () =>
  box(2, 2, 116, 116, 26, '#dff6ff', 'opacity=".05"') +
  box(2, 2, 116, 116, 26, 'none', `stroke="${INK}" stroke-width="4"`) +
  box(6.5, 6.5, 107, 107, 22, 'none', 'stroke="#fff" stroke-width="4" opacity=".85"') +
  line('M15,42V34A19,19 0 0 1 34,15H42', '#fff', 7, 0.95) +
  line('M105,80V87A18,18 0 0 1 88,105H82', '#fff', 4, 0.7)

/** A box with a window, as high as a child's hand. */
function toyBox(color: string, inside: string): Sprite {
  const room = blend(lite(inside, 0.25), inside)
  const window =
    room.def +
    box(11, 21, 110, 92, 12, dark(color, 0.5)) +
    box(14, 24, 104, 86, 10, room.fill) +
    `<ellipse cx="66" cy="104" rx="40" ry="8" fill="${INK}" opacity=".2"/>`
  return fixed(
    132,
    164,
    figure(
      [
        shape('M46,2H86L92,18H40Z', lite(color, 0.2), { shade: 0, in: box(56, 7, 20, 7, 3.5, INK) }),
        shape(rrect(5, 14, 122, 145, 12), color, { shade: 6, light: 4, line: 0, in: window }),
      ],
      4,
    ) + box(9, 114, 114, 41, 8, '#2a1636'),
  )
}

/** Rim of the big card; its middle is open. */
const cardRim = () => {
  const ring = (inset: number, r: number) => rrect(inset, inset, 160 - 2 * inset, 160 - 2 * inset, r)
  return (
    `<path d="${ring(0, 34)}${ring(15, 20)}" fill-rule="evenodd" fill="${INK}"/>` +
    `<path d="${ring(4, 30)}${ring(12, 23)}" fill-rule="evenodd" fill="#fffaf0"/>` +
    `<path d="M4,134V126A30,30 0 0 0 34,148H126A30,30 0 0 0 156,126V128A30,30 0 0 1 126,156H34A30,30 0 0 1 4,134Z" fill="#d9b988"/>`
  )
}

/** Toys are not for the very young, and the very young here bite. */
const notForBabies = () =>
  figure(shape(oval(48, 48, 40), '#fffaf0', { shade: 5, line: 0 }), 4) +
  drawSymbol('head:hulk', { x: 48, y: 48, size: 56, line: 0 }) +
  `<circle cx="48" cy="48" r="35" fill="none" stroke="#f0463c" stroke-width="9"/>` +
  line('M24,24L72,72', '#f0463c', 9)

const coupon = () =>
  box(0, 3, 120, 69, 12, INK) +
  box(3, 3, 114, 62, 10, '#fff4dc') +
  box(9, 9, 102, 50, 6, 'none', `stroke="${UI.soft}" stroke-width="3" stroke-dasharray="9 6"`)

/** Where a name is printed large. */
const logo = () => {
  const d = 'M16,8L184,2L194,66L6,74Z'
  return figure(
    [
      shape(d, '#ffd23a', { shade: 6, light: 3, line: 0 }),
      detail(
        '<path d="M22,15L178,9.500L186,59L14,66.500Z" fill="#34184e"/><path d="M22,15L178,9.500L181,28L19,34Z" fill="#fff" opacity=".14"/>',
      ),
    ],
    4.5,
  )
}

/** Wire that keeps a toy in its place: it leaves and enters the card through two holes. */
const tie = () => {
  const wire = 'M9,17C34,25,86,25,111,17M57,22L47,8M63,22L74,9M56,21L64,15'
  const hole = (x: number) => `<ellipse cx="${x}" cy="16" rx="8" ry="6" fill="${INK}"/>`
  return hole(9) + hole(111) + line(wire, INK, 9) + line(wire, '#fffdf4', 4.5)
}

export const TOYS: Record<string, Sprite> = {
  hollow: nine(120, 120, 44, hollow()),
  plastic: nine(120, 120, 44, plastic()),
  'box-on': toyBox('#ffb52e', '#fff0b0'),
  'box-off': toyBox('#7a6ad0', '#b9d4f6'),
  rim: nine(160, 160, 42, cardRim()),
  logo: nine(200, 78, [30, 38, 30, 38], logo()),
  burst: fixed(460, 150, burst(460, 150, '#ffe14a', 26)),
  /** Printed behind the head. */
  boom: fixed(260, 260, burst(260, 260, '#49c0f2', 16, 1)),
  /** Light under an icon of the same colour as its frame. */
  shine: fixed(96, 96, halo(48, 48, 46, '#ffffff', 0.95, 0.25)),
  plate: nine(60, 48, 16, box(0, 0, 60, 48, 11, '#2a1636')),
  babies: fixed(96, 96, notForBabies()),
  coupon: nine(120, 72, 30, coupon()),
  tie: fixed(120, 32, tie()),
  label: nine(
    80,
    56,
    16,
    box(0, 0, 80, 56, 12, INK) + box(3, 3, 74, 50, 9, '#fffaf0') + box(3, 44, 74, 9, 6, '#f3dfb6'),
  ),
  scissors: fixed(96, 96, drawSymbol('fe:scissors', { x: 48, y: 48, size: 78 })),
}
