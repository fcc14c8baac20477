/*
 * Builds the snack bar's sprites when the module loads: three photo frames, two receipts and a
 * counter. Frames and receipts each share one builder and differ in colour, the frames also in
 * their symbol.
 */
import type { Sprite } from '../../draw/atlas'
import { bolt, line } from '../../draw/details'
import { dark, figure, INK, lite, pole, rrect, shape } from '../../draw/draw'
import { drawSymbol } from '../../icons/icon'
import { blend, box, fixed, nine } from '../../ui/plates'

/** A photo frame on its nail, 220 × 290. */
function frame(color: string, symbol: string): Sprite {
  const [w, h, top] = [220, 290, 44]
  const { def, fill } = blend('#d8f0ff', '#9fd4f4')
  // The cord is drawn first, so the frame hides its ends at y 52 and the nail covers its peak. The
  // symbol comes last because it straddles the frame's upper edge.
  return fixed(
    w,
    h,
    figure([pole(`M40,${top + 8}L110,10L180,${top + 8}`, '#8a5a3c', 5)], 3) +
      bolt(110, 12, 8) +
      figure(
        shape(rrect(8, top, w - 16, h - top - 8, 18), color, {
          shade: 10,
          light: 6,
          in: `<path d="${rrect(18, top + 10, w - 36, h - top - 28, 12)}" fill="none" stroke="${lite(color, 0.5)}" stroke-width="4"/>`,
        }),
        5,
      ) +
      def +
      box(28, top + 20, w - 56, 138, 8, INK) +
      box(32, top + 24, w - 64, 130, 5, fill) +
      drawSymbol(symbol, { x: 110, y: top + 2, size: 56, line: 3.6 }),
  )
}

/** Torn off at both ends. */
function receipt(paper: string): Sprite {
  const [w, h] = [120, 104]
  // Even points stick out by 7 and odd ones return to x. With way 1 the teeth run down from (117,
  // 6) to (110, 90), with -1 up from (3, 94) to (10, 10), so the outline goes round once without
  // crossing itself.
  const teeth = (x: number, way: number) =>
    Array.from(
      { length: 8 },
      (_, i) => `L${x + (i % 2 ? 0 : way * 7)},${way < 0 ? 94 - i * 12 : 6 + i * 12}`,
    ).join('')
  const d = `M10,4H110${teeth(110, 1)}L110,98H10${teeth(10, -1)}Z`
  return nine(
    w,
    h,
    [24, 40, 24, 40],
    `<path d="${d}" transform="translate(0 5)" fill="${INK}" opacity=".3"/><path d="${d}" fill="${paper}" stroke="${INK}" stroke-width="4.5" stroke-linejoin="round"/>` +
      line('M22,86H98', dark(paper, 0.2), 3, 0.5),
  )
}

/**
 * The boxes reach 10 units past both sides of the 120 wide frame, so no outline or rounded corner
 * shows where the counter is stretched or cut.
 */
const counter = nine(
  120,
  180,
  [20, 60, 20, 20],
  box(-10, 24, 140, 170, 0, INK) +
    box(-10, 28, 140, 170, 0, '#2f9c9e') +
    box(-10, 40, 140, 16, 0, '#1f7a80') +
    box(-10, 0, 140, 34, 8, INK) +
    box(-10, 5, 140, 24, 5, '#ffe7b8'),
)

export const DINER: Record<string, Sprite> = {
  frame1: frame('#ffc22e', 'fe:crown'),
  frame2: frame('#b9c6e4', 'fe:fork-and-knife'),
  frame3: frame('#e8965a', 'fe:french-fries'),
  receipt: receipt('#fffaf0'),
  'receipt-own': receipt('#ffefa8'),
  counter,
}
