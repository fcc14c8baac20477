/*
 * Builds the face slots that many monster heads share. eyes and fangs return one drawing for each
 * expression under the slot names of people, so a head spreads them beside its own pifu头.
 * Positions are in the head's coordinates, and the caller has to place them on the skull.
 */
import { glint, line } from '../../draw/details'
import { figure, INK, rrect, shape } from '../../draw/draw'
import type { Parts } from '../people/person'

/** An eye at (x, y) of a radius. */
type Eye = [x: number, y: number, radius: number]
interface EyeStyle {
  /** Colour of the lids. */
  lid: string
  /**
   * Colour of the eyeball, which may be dark: teddy passes '#3b3450'.
   */
  white?: string
  /** Share of the eye that the pupil takes. */
  pupil?: number
  /** How far the lid hangs, from 0 to 1. */
  droop?: number
}

const ball = ([x, y, r]: Eye, look: number, white: string, pupil: number) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${white}" stroke="${INK}" stroke-width="3"/><circle cx="${x + look}" cy="${y + 1}" r="${r * pupil}" fill="${INK}"/>${glint(x + look - r * 0.15, y - r * 0.15, r * 0.13, r * 0.13)}`
/**
 * A half disc of radius r + 1 whose flat lower edge lies drop above the eye's centre, so a larger
 * drop uncovers more of the eye. With r = 20 and droop 0.25 the edge is 5 above the centre. It
 * turns about the middle of that edge.
 */
const lidOver = ([x, y, r]: Eye, drop: number, color: string, turn: number) =>
  `<path d="M${x - r - 1},${y - drop}A${r + 1},${r + 1} 0 0 1 ${x + r + 1},${y - drop}Z" fill="${color}" stroke="${INK}" stroke-width="2.5" transform="rotate(${turn} ${x} ${y - drop})"/>`

/** The eye slots of a monster; without a left eye it has a single one. */
export function eyes(right: Eye, left: Eye | null, style: EyeStyle): Parts {
  const { lid, white = '#fff8c9', pupil = 0.36, droop = 0.25 } = style
  const parts: Parts = {}
  for (const [side, eye, slant] of [
    ['右', right, 14],
    ['左', left, -14],
  ] as const) {
    // No left slots are made at all, and monster has already removed the human ones, so no second
    // eye turns up.
    if (!eye) continue
    const [x, y, r] = eye
    parts[`pifu${side}眼`] = ball(eye, 2, white, pupil) + lidOver(eye, r * droop, lid, 0)
    // The lid comes down almost to the centre and tips towards the other eye for a frown. A single
    // eye has no inner side and takes a fixed 10 degrees.
    parts[`pifu${side}眼气`] = ball(eye, 3, white, pupil) + lidOver(eye, r * 0.1, lid, left ? slant : 10)
    parts[`pifu${side}眼闭`] = line(`M${x - r},${y}Q${x},${y + r * 0.8},${x + r},${y}`, INK, 4.5)
    const arm = r * 0.75
    parts[`pifu${side}死眼`] = line(
      `M${x - arm},${y - arm}L${x + arm},${y + arm}M${x + arm},${y - arm}L${x - arm},${y + arm}`,
      INK,
      5,
    )
  }
  return parts
}

/** The mouth slots: crooked teeth in a box. */
export function fangs(x: number, y: number, w: number, h: number): Parts {
  // Placed by the full x and w, not by the box being drawn, so teeth stay put when the mouth
  // narrows or opens.
  const tooth = (share: number, top: number, height: number) =>
    `<rect x="${x + w * share}" y="${top}" width="${w * 0.17}" height="${height}" rx="3" fill="#fff6dc"/>`
  const mouth = (left: number, top: number, width: number, height: number, tongue = false) =>
    figure(
      shape(rrect(left, top, width, height, height / 2.2), '#6b1d3c', {
        shade: 0,
        light: 0,
        in: [
          tongue &&
            `<ellipse cx="${x + w / 2}" cy="${top + height}" rx="${w / 3}" ry="${height / 3}" fill="#ff7d8a"/>`,
          ...[0.1, 0.42, 0.7].map(share => tooth(share, top - 2, height * 0.46)),
          ...[0.28, 0.6].map(share => tooth(share, top + height * 0.64, height * 0.5)),
        ].join(''),
      }),
      2,
    )
  // For x = 10 and w = 34 the middle mouth runs from 16.8 and is 20.4 wide. The large one starts 3
  // higher, is 1.7 times as tall and shows the tongue.
  return {
    pifu嘴: mouth(x, y, w, h),
    pifu嘴咬: mouth(x, y, w, h),
    pifu嘴中: mouth(x + w * 0.2, y, w * 0.6, h * 1.1),
    pifu嘴大: mouth(x, y - 3, w, h * 1.7, true),
    pifu嘴死: line(`M${x},${y + h / 2}q${w / 4},-8,${w / 2},0t${w / 2},0`, INK, 4.5),
  }
}

/** Round spots, given as x, y, radius. */
export const spots = (color: string, ...list: Eye[]) =>
  `<g fill="${color}">${list.map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}"/>`).join('')}</g>`
