/*
 * Composes an icon as an SVG fragment from up to three layers: a back, the symbol and a small mark
 * in the lower right corner. drawIcon sets the symbol's place and drawSymbol picks the source by
 * the prefix of the name: our own drawings, heads, or the symbol library, whose pictures are
 * coloured and given an outline here. Filters and gradients get fresh ids, because many fragments
 * can end up in one document, where equal ids would clash.
 */
import { dark, figure, INK, lite, mix, newId, oval, rrect, shape, star } from '../draw/draw'
import { HEADS } from '../figures/heads'
import { DRAWN } from './drawn'
import type { Icon } from './recipes'
import { symbol } from './symbols'

/** Icons are drawn in a square of this side. */
export const ICON_SIZE = 96
const MIDDLE = ICON_SIZE / 2
/** Height of a head in a low hat. */
const HEAD_SIZE = 154

/**
 * Gives any picture an outline, a shadow along its lower edges and light along the upper ones, made from
 * its own alpha: so symbols of different origin match. `unit` is the width of the outline in the picture's own units.
 */
export function glossy(body: string, unit: number, ink = INK): string {
  const filter = newId()
  // what lies inside the picture but outside its moved copy is a crescent along one edge
  const crescent = (dy: number, color: string, opacity: number, name: string) =>
    `<feOffset in="SourceAlpha" dy="${dy}" result="${name}0"/><feFlood flood-color="${color}" flood-opacity="${opacity}"/>` +
    `<feComposite in2="SourceAlpha" operator="in"/><feComposite in2="${name}0" operator="out" result="${name}"/>`
  // The blurred alpha is steepened into a hard, wider silhouette: it starts to show at 1.1 / 14,
  // about 0.08, and is full at 0.15. The copy moved up leaves the shadow at the bottom, the one
  // moved down the light at the top. In the merge the outline lies under the picture and both
  // crescents over it.
  return (
    `<filter id="${filter}" x="-20%" y="-20%" width="140%" height="140%" color-interpolation-filters="sRGB">` +
    `<feGaussianBlur in="SourceAlpha" stdDeviation="${unit * 0.62}"/>` +
    '<feComponentTransfer result="wide"><feFuncA type="linear" slope="14" intercept="-1.1"/></feComponentTransfer>' +
    `<feFlood flood-color="${ink}"/><feComposite in2="wide" operator="in" result="line"/>` +
    crescent(-unit * 1.1, '#4a2277', 0.34, 'shadow') +
    crescent(unit * 0.8, '#ffffff', 0.62, 'light') +
    '<feMerge><feMergeNode in="line"/><feMergeNode in="SourceGraphic"/><feMergeNode in="shadow"/><feMergeNode in="light"/></feMerge>' +
    `</filter><g filter="url(#${filter})">${body}</g>`
  )
}

const turnHue = (body: string, degrees: number) => {
  const filter = newId()
  return `<filter id="${filter}" color-interpolation-filters="sRGB"><feColorMatrix type="hueRotate" values="${degrees}"/></filter><g filter="url(#${filter})">${body}</g>`
}

/**
 * The gradient is measured in the symbol's own units from 0 to its size, so several paths share
 * one run of colour instead of each starting anew. Parts not painted in currentColor keep their
 * paint.
 */
function colored(body: string, color: string, size: number): string {
  const gradient = newId()
  return (
    `<linearGradient id="${gradient}" gradientUnits="userSpaceOnUse" x1="0" y1="0" x2="0" y2="${size}">` +
    `<stop stop-color="${lite(color, 0.35)}"/><stop offset=".55" stop-color="${color}"/><stop offset="1" stop-color="${dark(color, 0.22)}"/></linearGradient>` +
    body.replaceAll('currentColor', `url(#${gradient})`)
  )
}

interface Place {
  x: number
  y: number
  /** Side of the symbol. */
  size: number
  turn?: number
  /**
   * Used for library symbols only; own drawings and heads ignore it.
   */
  hue?: number
  /**
   * Reaches own drawings and library names starting with "gi:"; others keep their colours.
   */
  color?: string
  /** Width of the outline; 0 leaves the symbol as it is. */
  line?: number
}

/** One symbol, outlined and shaded, round (x, y). */
export function drawSymbol(name: string, place: Place): string {
  const { x, y, size, turn = 0, hue, color = '#9fb0cf', line = 3.6 } = place
  if (name.startsWith('own:')) {
    // The width is enlarged beforehand because the drawing is scaled afterwards: at size 76.8 a
    // line of 3.6 becomes 4.5 units, and 4.5 * 0.8 is 3.6 again.
    const drawing = figure(DRAWN[name.slice(4)](color), (line * ICON_SIZE) / size)
    return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size / ICON_SIZE}) translate(${-MIDDLE} ${-MIDDLE})">${drawing}</g>`
  }
  if (name.startsWith('head:')) {
    return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size / HEAD_SIZE}) translate(-4 67)">${HEADS[name.slice(5)]}</g>`
  }
  const { body, size: own } = symbol(name)
  const scale = size / own
  let drawn = name.startsWith('gi:') ? colored(body, color, own) : body
  // The hue is turned before the outline is added, otherwise ink and shadow would change colour
  // too.
  if (hue) drawn = turnHue(drawn, hue)
  if (line) drawn = glossy(drawn, line / scale)
  // Transforms work from right to left: the symbol's middle goes to the origin, then it is scaled,
  // turned and moved to its place.
  return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale}) translate(${-own / 2} ${-own / 2})">${drawn}</g>`
}

/**
 * Keyed by the shapes an icon may name, so a new shape does not compile until it has a drawing
 * here.
 */
const BACKS: Record<NonNullable<Icon['back']>['shape'], (color: string) => string> = {
  tile: color =>
    figure(
      shape(rrect(8, 8, 80, 80, 22), color, {
        shade: 7,
        light: 4,
        line: 0,
        in: `<path d="M8,62C40,58,66,40,72,8H8Z" fill="#fff" opacity=".16"/>`,
      }),
      4,
    ),
  disc: color => figure(shape(oval(MIDDLE, MIDDLE, 40), color, { shade: 7, light: 4, line: 0 }), 5),
  // A path holds one upright and one level bar across the whole chip. The body from 16 to 80
  // covers their middles and leaves stubs of 10 units on all four sides.
  chip: color => {
    const pins = [28, 48, 68]
      .map(at => `M${at - 5},6h10v84h-10ZM6,${at - 5}v10h84v-10Z`)
      .map(d => shape(d, '#ffd86b', { shade: 0, light: 0, line: 0 }))
    const core = `<rect x="29" y="29" width="38" height="38" rx="7" fill="${dark(color, 0.55)}"/>`
    return figure([pins, shape(rrect(16, 16, 64, 64, 12), color, { shade: 6, in: core })], 3.6)
  },
  glow: color => {
    const id = newId()
    return (
      `<radialGradient id="${id}"><stop stop-color="#fff" stop-opacity=".95"/><stop offset=".55" stop-color="${lite(color, 0.5)}" stop-opacity=".7"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>` +
      `<path d="${star(MIDDLE, MIDDLE, 12, 48, 38)}" fill="url(#${id})"/>`
    )
  },
}

/**
 * The arrow's box runs from 56 to 90 both ways, with its middle at 73, so turning it by 180 keeps
 * it in the same spot.
 */
const arrow = (color: string, turn: number) =>
  `<g transform="rotate(${turn} 73 73)">${figure(shape('M73,56L90,75H81V90H65V75H56Z', color, { shade: 3, light: 2, line: 0 }), 3.4)}</g>`

function mark({ symbol: name, color = '#ffcf33' }: NonNullable<Icon['mark']>): string {
  if (name === 'arrow:up') return arrow(color, 0)
  if (name === 'arrow:down') return arrow(mix(color, '#ffffff', 0.1), 180)
  if (name === 'star') return figure(shape(star(72, 72, 5, 20, 9.5), color, { shade: 4, line: 0 }), 3.4)
  return drawSymbol(name, { x: 71, y: 70, size: 44, color, line: 3.2 })
}

/** Draws an icon in its square. */
export function drawIcon(icon: Icon): string {
  const { size = 0.8, turn, hue, color, back } = icon
  // Fields left undefined fall back to the defaults in drawSymbol. The outline is thinner when
  // there is a back.
  const place = { x: MIDDLE, y: MIDDLE, size: ICON_SIZE * size, turn, hue, color, line: back ? 3 : 3.6 }
  return (
    (back ? BACKS[back.shape](back.color) : '') +
    drawSymbol(icon.symbol, place) +
    (icon.mark ? mark(icon.mark) : '')
  )
}
