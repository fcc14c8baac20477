/*
 * Computes a still of an animation as SVG, using the same keys and curves as the export. `posed`
 * goes through the slots from back to front, picks the display that is due, and places it with the
 * transforms of its bone and that bone's parents. `at` reads a track at the frame and `eased`
 * bends the time between two keys. The pictures come from the caller through `draw`.
 */
import { newId } from '../../draw/draw'
import { type Body, CURVES, type Ease } from './armature'

/** Works out how an armature stands at one frame, for contact sheets and tests. */

function eased(ease: unknown, t: number): number {
  if (ease === 'step') return 0
  const [x1, y1, x2, y2] = CURVES[typeof ease === 'string' ? (ease as Exclude<Ease, 'step'>) : 'soft']
  const bezier = (a: number, b: number, s: number) =>
    3 * a * s * (1 - s) ** 2 + 3 * b * s * s * (1 - s) + s ** 3
  // The curve gives time and progress as functions of a third parameter. Twenty halvings find the
  // parameter whose time is `t`, to within a millionth; this relies on time rising along the
  // curve.
  let [low, high] = [0, 1]
  for (let i = 0; i < 20; i++) {
    const middle = (low + high) / 2
    if (bezier(x1, x2, middle) < t) low = middle
    else high = middle
  }
  return bezier(y1, y2, low)
}

type Key = [frame: number, ...values: unknown[]]
/** The values of a track at a frame, `rest` when there is no track. */
function at(keys: Key[] | undefined, frame: number, rest: number[]): number[] {
  if (!keys) return rest
  // The comparison is strict, so a frame exactly on a key counts from that key and yields its
  // value. -1 means past the last key, whose value holds.
  const next = keys.findIndex(key => key[0] > frame)
  if (next === 0) return keys[0].slice(1, 1 + rest.length) as number[]
  const from = keys[next < 0 ? keys.length - 1 : next - 1]
  const values = from.slice(1, 1 + rest.length) as number[]
  if (next < 0) return values
  const to = keys[next]
  const share = eased(from.at(-1), (frame - from[0]) / (to[0] - from[0]))
  // Angles are blended as plain numbers: -214 to -46 turns through 168 degrees.
  return values.map((value, i) => value + ((to[i + 1] as number) - value) * share)
}

function tinted(svg: string, tint: string): string {
  // Ids count for the whole page, so each tinted picture needs its own filter id.
  const id = newId()
  const [r, g, b] = tint.match(/\w\w/g)!.map(channel => Number.parseInt(channel, 16) / 255)
  const matrix = `${r} 0 0 0 0 0 ${g} 0 0 0 0 0 ${b} 0 0 0 0 0 1 0`
  return `<filter id="${id}" color-interpolation-filters="sRGB"><feColorMatrix values="${matrix}"/></filter><g filter="url(#${id})">${svg}</g>`
}

/** The armature as SVG. `draw` gives the SVG of a slot's picture at its bone, or nothing. */
export function posed(
  { bones, slots, animations }: Body,
  animation: string,
  frame: number,
  draw: (slot: string, index: number) => string | undefined,
): string {
  const { bones: tracks, slots: slotTracks = {} } = animations[animation]
  const transform = (bone: string): string => {
    const [parent, x, y, own = 1] = bones[bone]
    const { turn, move, size } = tracks[bone] ?? {}
    const [dx, dy] = at(move, frame, [0, 0])
    const [angle] = at(turn, frame, [0])
    const [scaleX, scaleY] = at(size, frame, [1, 1])
    // The offset comes first and so lies in the space of the parent; the scale comes last and
    // follows the bone's own turned axes.
    const local = `translate(${x + dx} ${y + dy}) rotate(${angle}) scale(${scaleX * own} ${scaleY * own})`
    return parent ? `${transform(parent)} ${local}` : local
  }
  return slots
    .map(({ name, bone, hidden, tint, glow }) => {
      const { show, fade } = slotTracks[name] ?? {}
      // Displays switch without blending: the latest key at or before the frame counts. A `show`
      // track therefore needs a key at 0, or early frames find nothing and this throws.
      const index = show ? show.findLast(([start]) => start <= frame)![1] : hidden ? -1 : 0
      const svg = index < 0 ? undefined : draw(name, index)
      if (!svg) return ''
      const [alpha] = at(fade, frame, [1])
      const style = glow ? ' style="mix-blend-mode:screen"' : ''
      return `<g transform="${transform(bone)}" opacity="${alpha}"${style}>${tint ? tinted(svg, tint) : svg}</g>`
    })
    .join('')
}
