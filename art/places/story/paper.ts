import type { Sprite } from '../../draw/atlas'
import { figure, newId, pole } from '../../draw/draw'
import { fixed } from '../../ui/plates'

/** Things cut from paper with scissors, for a theatre in a cardboard box. */

/** Leaves a white edge round a picture, as scissors do, and the shadow of the paper. */
export function cutOut(svg: string, edge = 7): string {
  const id = newId()
  const flood = (color: string, opacity: number, inside: string, result: string) =>
    `<feFlood flood-color="${color}" flood-opacity="${opacity}"/><feComposite in2="${inside}" operator="in" result="${result}"/>`
  return (
    `<filter id="${id}" x="-20%" y="-20%" width="140%" height="140%" color-interpolation-filters="sRGB">` +
    `<feGaussianBlur in="SourceAlpha" stdDeviation="${edge * 0.62}"/>` +
    '<feComponentTransfer result="wide"><feFuncA type="linear" slope="14" intercept="-1.1"/></feComponentTransfer>' +
    flood('#fffaf0', 1, 'wide', 'paper') +
    `<feOffset in="wide" dx="0" dy="${edge * 0.9}" result="below"/>${flood('#3b2447', 0.34, 'below', 'shadow')}` +
    '<feMerge><feMergeNode in="shadow"/><feMergeNode in="paper"/><feMergeNode in="SourceGraphic"/></feMerge>' +
    `</filter><g filter="url(#${id})">${svg}</g>`
  )
}

/** Height of the stick below a puppet's feet. */
const STICK = 96

/** A paper figure on lolly sticks. `draw` stands on (0, 0); the sticks end at the lower edge. */
export function puppet(width: number, height: number, draw: string, sticks = [0], edge = 6): Sprite {
  const wood = sticks.map(x => pole(`M${x},-60V${STICK - 12}`, '#efc68c', 17))
  return fixed(
    width,
    height + STICK,
    `<g transform="translate(${width / 2} ${height})">${figure(wood, 3.4, '#6a4630')}${cutOut(draw, edge)}</g>`,
  )
}
