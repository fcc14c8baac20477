/*
 * Draws the armour for four places on a vehicle, one picture for each colour in GRADE_COLORS.
 * `partDrawings` hands each place's function the colour and its grade, counted from 1, and the
 * functions add pieces as the grade rises. `partSlot` names the pictures here and the slots in the
 * vehicle's skeleton, so both sides find each other only while they share it.
 */
import { dark } from '../../draw/color'
import { bolt, glint, hazard, line } from '../../draw/details'
import { detail, figure, oval, poly, rrect, type Shapes, shape, star } from '../../draw/draw'
import { GRADE_COLORS } from '../../draw/palette'

const STEEL = '#9fb0cf'
const GUNMETAL = '#6c7898'

/** Armour of a vehicle by its place: Q ram in front, C side plate, H engine at the back, D turret on the roof. */
const DRAWINGS: Record<string, (color: string, grade: number) => Shapes> = {
  // The number of spikes is ceil(grade / 3) + 1: two up to grade 3, three up to 6, four at 7. Each
  // sits 14 lower and 8 further right, along the slanted front.
  Q: (c, grade) => [
    shape('M-8,-50L30,-44L54,0H-8Z', c, { shade: 8, in: line('M8,-48L22,0M24,-45L40,0', dark(c, 0.35), 4) }),
    Array.from({ length: Math.ceil(grade / 3) + 1 }, (_, i) =>
      shape(
        poly([28 + i * 8, -40 + i * 14], [50 + i * 9, -38 + i * 14], [32 + i * 8, -28 + i * 14]),
        '#eef3fb',
        { shade: 2 },
      ),
    ),
    shape(rrect(-12, -10, 70, 12, 5), STEEL),
  ],
  // Stripes come at grade 4 and the star at 6. The filter drops the conditions that failed, since
  // `join` would write the word "false" into the markup.
  C: (c, grade) =>
    shape(poly([-70, -20], [-62, -30], [52, -30], [62, -20], [58, 18], [-66, 18]), c, {
      shade: 8,
      in: [
        bolt(-56, -18, 4) + bolt(48, -18, 4) + bolt(-56, 8, 4) + bolt(48, 8, 4),
        grade > 3 && hazard(-40, -6, 76, 12, '#fff4dc', dark(c, 0.3), 9),
        grade > 5 && `<path d="${star(-4, -5, 5, 21, 10)}" fill="#fff4dc"/>`,
      ]
        .filter(Boolean)
        .join(''),
    }),
  // The second pipe comes at grade 3 and the box at the back at grade 5.
  H: (c, grade) => [
    shape(rrect(-34, -56, 40, 50, 9), STEEL, {
      shade: 8,
      in: line('M-26,-42H-4M-26,-32H-4M-26,-22H-4', '#5b6488', 4),
    }),
    shape('M-30,-52V-82C-30,-90,-16,-90,-16,-82V-52Z', c),
    grade > 2 && shape('M-10,-52V-74C-10,-82,4,-82,4,-74V-52Z', c),
    grade > 4 && shape(rrect(-52, -36, 22, 24, 8), c),
  ],
  // Barrel and muzzle both grow by 3 a grade, which keeps them joined: at grade 5 the barrel ends
  // at x 91 and the muzzle spans 85 to 98. From grade 4 there is a second barrel, and the muzzle
  // grows from 21 to 33 high to cover both.
  D: (c, grade) => [
    shape(rrect(-28, -16, 56, 18, 8), STEEL, { in: bolt(-18, -7) + bolt(18, -7) }),
    shape(rrect(10, -44, 66 + grade * 3, 13, 5), GUNMETAL),
    grade > 3 && shape(rrect(10, -30, 60 + grade * 3, 11, 5), GUNMETAL),
    shape(rrect(70 + grade * 3, -48, 13, grade > 3 ? 33 : 21, 5), c),
    shape('M-30,-16C-32,-46,-14,-56,4,-56C24,-56,32,-40,30,-16Z', c, {
      shade: 9,
      in: glint(-12, -42, 6, 8, 30, 0.6),
    }),
    shape(oval(6, -30, 8), '#fff4dc', { shade: 2 }),
    detail('<circle cx="6" cy="-30" r="2.5" fill="#f25a48"/>'),
    grade > 5 && shape('M-4,-56L2,-72L10,-60L20,-70L18,-52Z', '#ffce3a'),
  ],
}
export type PartPlace = 'Q' | 'C' | 'H' | 'D'

/** The name of a part's slot and picture: "Q1" is the ram of grade 1. */
export const partSlot = (place: PartPlace, grade: number) => `${place}${grade}`

/** The pictures of all parts by slot name. */
export const partDrawings = (): Record<string, string> =>
  Object.fromEntries(
    (['Q', 'C', 'H', 'D'] as const).flatMap(place =>
      GRADE_COLORS.map((color, i) => [partSlot(place, i + 1), figure(DRAWINGS[place](color, i + 1))]),
    ),
  )
