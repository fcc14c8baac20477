/*
 * Draws a small ghost as an SVG string in the two colours it is given. The shadow lies lowest, the
 * sheet comes after the shoes and hides their tops, and the face and bucket go over the sheet.
 */
import { line } from '../../draw/details'
import { dark, figure, INK, rrect, shape } from '../../draw/draw'
import { prop } from '../../scenes/scenery'

/** Somebody small under a bed sheet; 150 x 210, with one candy bucket. */
export function sheetGhost(sheet = '#f4f6ff', shoe = '#f25a48'): string {
  // White, pupil and gleam are shifted by fixed amounts and not mirrored, so both eyes look the
  // same way: for x 54 the pupil sits at 59,76, a little right and down.
  const eye = (x: number) =>
    `<ellipse cx="${x}" cy="72" rx="15" ry="17" fill="${INK}"/><ellipse cx="${x + 2}" cy="74" rx="10" ry="12" fill="#fff"/><circle cx="${x + 5}" cy="76" r="6" fill="#3b2447"/><circle cx="${x + 3}" cy="73" r="2.2" fill="#fff"/>`
  return (
    `<ellipse cx="75" cy="198" rx="62" ry="10" fill="${INK}" opacity=".3"/>` +
    figure(
      [
        shape(rrect(34, 178, 36, 22, 9), shoe, { shade: 5 }),
        shape(rrect(78, 178, 36, 22, 9), shoe, { shade: 5 }),
        shape(
          'M75,10C118,10,130,48,130,88C132,130,140,160,142,176Q128,192,114,178Q100,194,86,180Q74,194,62,180Q48,194,36,178Q22,192,8,176C14,150,18,130,20,88C20,48,32,10,75,10Z',
          sheet,
          {
            shade: 14,
            light: 5,
            in: `<path d="M44,120Q50,150,46,190M104,120Q98,150,104,190" fill="none" stroke="${dark(sheet, 0.16)}" stroke-width="5"/>`,
          },
        ),
      ],
      4.5,
    ) +
    eye(54) +
    eye(98) +
    line('M66,102Q76,110,88,102', INK, 4) +
    prop('jack-o-lantern', 28, 182, 62)
  )
}
