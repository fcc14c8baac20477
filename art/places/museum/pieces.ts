/*
 * Draws the furniture of the museum as SVG strings and gathers it in one table of atlas frames.
 * The table is filled while the module loads, so the constants it reads must be set above it.
 * Arches and recesses come in three grades from one function each, which mixes its shades from a
 * single colour. The frame sizes in the table repeat measures that are fixed inside the drawings,
 * so the two must change together.
 */
import type { Sprite } from '../../draw/atlas'
import { bolt, glint, line } from '../../draw/details'
import { dark, figure, INK, lite, newId, oval, pole, rrect, shape } from '../../draw/draw'
import { GRADE } from '../../draw/palette'
import { blend, fixed, halo, nine, plate } from '../../ui/plates'
import { portrait } from './hall'

const BRASS = '#f5b83d'
const VELVET = '#c8324e'

/** Where a piece stands under glass. `wide` is the width of the foot. */
export function plinth(): string {
  const marble = '#f6ecf4'
  return figure(
    [
      shape(rrect(8, 98, 144, 22, 6), marble, { shade: 5 }),
      shape(rrect(22, 26, 116, 78, 3), marble, {
        shade: 0,
        in: line('M44,34V100M68,34V100M92,34V100M116,34V100', '#cdb8d6', 6, 0.8),
      }),
      shape(rrect(10, 8, 140, 24, 6), marble, { shade: 6 }),
      shape(rrect(28, -2, 104, 16, 8), VELVET, { shade: 5 }),
    ],
    4,
  )
}

/**
 * A glass cover with straight sides and a round top; h must be more than w / 2 + 6 or there are no
 * sides left. A larger `thick` widens the outline and thins the tint by its square: at 1.7 the ink
 * is 8.5 wide and the fill opacity drops from 0.26 to 0.09. Zero is not allowed, as it is a
 * divisor.
 */
export function dome(w: number, h: number, thick = 1): string {
  const d = `M6,${h - 6}V${w / 2}A${w / 2 - 6},${w / 2 - 6} 0 0 1 ${w - 6},${w / 2}V${h - 6}Z`
  // The white stroke runs down the middle of the wider ink stroke, so ink shows on both sides of
  // it. The brass knob comes last and covers the crown of the arch at y 6.
  return (
    `<path d="${d}" fill="#dff6ff" opacity="${0.26 / thick ** 2}"/><path d="${d}" fill="none" stroke="${INK}" stroke-width="${5 * thick}" opacity=".9"/><path d="${d}" fill="none" stroke="#fff" stroke-width="${2 * thick}" opacity=".9"/>` +
    line(
      `M${w * 0.2},${h * 0.62}V${w * 0.52}A${w * 0.3},${w * 0.3} 0 0 1 ${w * 0.36},${w * 0.24}`,
      '#fff',
      8 * thick,
      0.85,
    ) +
    '' +
    figure(shape(oval(w / 2, 6, 10, 8), BRASS, { shade: 3 }), 3)
  )
}

/** A hole in the museum's wall with its own lamp, lined in the colour of a grade. */
function niche(color: string): string {
  const inside = 'M24,216V96A80,80 0 0 1 184,96V216Z'
  // Three shades of the grade, from light to dark. `wall.def` has to go into the output as well,
  // because the recess is painted with `wall.fill`.
  const wall = blend(lite(color, 0.62), lite(color, 0.16), dark(color, 0.24))
  return (
    wall.def +
    figure(
      shape('M6,216V98A98,96 0 0 1 202,98V216Z', '#fff3dc', {
        shade: 0,
        light: 5,
        in: line('M24,216V96A80,80 0 0 1 184,96V216', '#e0b98a', 7),
      }),
      4,
      '#6d4160',
    ) +
    `<path d="${inside}" fill="${wall.fill}" stroke="${dark(color, 0.55)}" stroke-width="4"/>` +
    `<path d="M104,22L38,216H170Z" fill="#fff" opacity=".28"/>` +
    halo(104, 118, 74, '#ffffff', 0.6) +
    figure(shape('M88,14H120L128,32H80Z', BRASS, { shade: 4 }), 3)
  )
}

/** The place of honour, in the colour of a grade. */
function alcove(color: string): string {
  const d = 'M34,512V214A196,196 0 0 1 426,214V512Z'
  const deep = blend(dark(color, 0.34), color, lite(color, 0.4))
  const clip = newId()
  // Twelve rays start 30 degrees apart and are 0.26 radians wide, about 15 degrees, so light and
  // gap are nearly equal. With a length of 500 they overshoot the arch, and the clip path cuts
  // them to its outline.
  const rays = Array.from(
    { length: 12 },
    (_, i) =>
      `<path d="M230,300L${230 + 500 * Math.cos((i * Math.PI) / 6)},${300 + 500 * Math.sin((i * Math.PI) / 6)}L${230 + 500 * Math.cos((i * Math.PI) / 6 + 0.26)},${300 + 500 * Math.sin((i * Math.PI) / 6 + 0.26)}Z"/>`,
  ).join('')
  return (
    deep.def +
    figure(shape('M6,512V214A224,210 0 0 1 454,214V512Z', BRASS, { shade: 0, light: 7 }), 5) +
    `<path d="${d}" fill="${deep.fill}" stroke="${INK}" stroke-width="5"/><clipPath id="${clip}"><path d="${d}"/></clipPath><g clip-path="url(#${clip})"><g fill="#fff" opacity=".13">${rays}</g>${halo(230, 300, 240, '#fff6d0', 0.75)}</g>` +
    Array.from({ length: 11 }, (_, i) => {
      // Goes from pi to 2 pi, which is the upper half because y grows downwards, in steps of 18
      // degrees. Lamp 0 sits at 20,214, lamp 5 at the crown at 230,11 and lamp 10 at 440,214. The
      // radii 210 and 203 keep them on the brass band between the inner and the outer arch.
      const turn = Math.PI * (1 + i / 10)
      const [x, y] = [230 + 210 * Math.cos(turn), 214 + 203 * Math.sin(turn)]
      return `${halo(x, y, 20, '#fffbd0', 0.9)}<circle cx="${x}" cy="${y}" r="7" fill="#fffbe0" stroke="${dark(BRASS, 0.45)}" stroke-width="2.5"/>`
    }).join('')
  )
}

/** What stands in the museum, "atlas-Museum". */
export const MUSEUM: Record<string, Sprite> = {
  plinth: fixed(160, 124, plinth()),
  dome: fixed(300, 330, dome(300, 330, 1.7)),
  patrons: fixed(
    520,
    190,
    `<g transform="translate(0 96)">${portrait(80, 0, 104, 120, 'ratking', '#8fd0c0')}${portrait(260, 0, 124, 140, 'hulk', '#7cc4e8')}${portrait(440, 0, 104, 120, 'sultan', '#f5c9a0')}</g>`,
  ),
  brass: nine(
    120,
    44,
    [22, 16, 22, 16],
    plate(120, 44, 10, BRASS, '#ffe7a0', 4, 4) + bolt(14, 22, 3.5) + bolt(106, 22, 3.5),
  ),
  rope: fixed(
    240,
    130,
    figure(
      [
        pole('M20,118V28', BRASS, 9),
        pole('M220,118V28', BRASS, 9),
        shape(oval(20, 120, 18, 7), BRASS, { shade: 3 }),
        shape(oval(220, 120, 18, 7), BRASS, { shade: 3 }),
        pole('M22,38C70,96,170,96,218,38', VELVET, 13),
        shape(oval(20, 22, 12), BRASS, { shade: 4, in: glint(16, 18, 4, 3) }),
        shape(oval(220, 22, 12), BRASS, { shade: 4, in: glint(216, 18, 4, 3) }),
      ],
      4,
    ),
  ),
  dado: fixed(
    720,
    92,
    `<rect width="720" height="92" fill="${INK}"/><rect y="4" width="720" height="12" fill="${BRASS}"/><rect y="5" width="720" height="3" fill="#fff" opacity=".5"/><rect y="20" width="720" height="68" fill="#b8405e"/>` +
      Array.from(
        { length: 6 },
        (_, i) =>
          `<rect x="${10 + i * 120}" y="30" width="100" height="46" rx="5" fill="#9a3054"/><rect x="${10 + i * 120}" y="74" width="100" height="3" rx="1" fill="#e07a8e" opacity=".7"/>`,
      ).join(''),
  ),
  'alcove-4': fixed(460, 512, alcove(GRADE.purple)),
  'alcove-5': fixed(460, 512, alcove(GRADE.orange)),
  'alcove-6': fixed(460, 512, alcove(GRADE.red)),
  'niche-4': fixed(208, 218, niche(GRADE.purple)),
  'niche-5': fixed(208, 218, niche(GRADE.orange)),
  'niche-6': fixed(208, 218, niche(GRADE.red)),
}
