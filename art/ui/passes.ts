/*
 * Draws a stretchable strip of road and one six-sided pin in three colours, which differ in
 * nothing else.
 */
import { figure, INK, shape } from '../draw/draw'
import { UI } from '../draw/palette'
import { fixed, nine } from './plates'

/** The road of a battle pass and the signs of its levels. */

const pin = (color: string) =>
  fixed(
    84,
    84,
    figure(
      shape('M42,6L74,22V58L42,78L10,58V22Z', color, {
        shade: 8,
        light: 4,
        in: `<path d="M42,14L66,27V54L42,69L18,54V27Z" fill="none" stroke="#fff" stroke-width="3" opacity=".5"/>`,
      }),
      4.5,
    ),
  )

/**
 * The white lines lie at 10 to 14 and 50 to 54, inside the side borders of 14, so they stay 4
 * wide.
 */
export const PASSES = {
  'pass-lane': nine(
    64,
    40,
    [14, 10, 14, 10],
    `<rect width="64" height="40" fill="${INK}"/><rect x="4" width="56" height="40" fill="#e8694e"/><rect x="10" width="4" height="40" fill="#fff" opacity=".8"/><rect x="50" width="4" height="40" fill="#fff" opacity=".8"/>`,
  ),
  'pin-on': pin(UI.yellow),
  'pin-off': pin('#b9aec9'),
  'pin-now': pin(UI.green),
}
