import { randoms } from '../../draw/draw'
import type { Animation, Body, BoneTrack, PointKey, Slot, SlotTrack } from '../rig/armature'
import type { PictureName } from './pictures'

/** One picture of an effect and how it moves. */
export interface Layer extends BoneTrack {
  picture: PictureName
  tint?: string
  glow?: boolean
  fade?: SlotTrack['fade']
  x?: number
  y?: number
}
export interface Play {
  frames: number
  loop?: boolean
  /** From back to front. */
  layers: Layer[]
}
/** The plays of an effect by animation name. */
export type Effect = Record<string, Play>

/** `scale` is 1 for effects that are drawn inside a figure and share its size. */
export function effectBody(effect: Effect, scale: number) {
  const plays = Object.entries(effect).map(([name, play]) => ({
    name,
    ...play,
    layers: play.layers.map((layer, i) => ({ ...layer, slot: `${name}/${i}` })),
  }))
  const all = plays.flatMap(play => play.layers)
  const animation = ({ name, frames, loop, layers }: (typeof plays)[number]): [string, Animation] => [
    name,
    {
      frames,
      loop,
      bones: Object.fromEntries(layers.map(({ slot, turn, move, size }) => [slot, { turn, move, size }])),
      slots: Object.fromEntries(
        all.map(({ slot, fade }) => [
          slot,
          layers.some(layer => layer.slot === slot) ? { show: [[0, 0]], fade } : { show: [[0, -1]] },
        ]),
      ),
    },
  ]
  const slots = all.map(
    ({ slot, tint, glow }): Slot => ({ name: slot, bone: slot, tint, glow, hidden: true }),
  )
  const body: Body = {
    bones: {
      root: [null, 0, 0, scale],
      ...Object.fromEntries(all.map(({ slot, x = 0, y = 0 }) => [slot, ['root', x, y]])),
    },
    slots,
    animations: Object.fromEntries(plays.map(animation)),
  }
  return { body, pictures: Object.fromEntries(all.map(({ slot, picture }) => [slot, picture])) }
}

interface Burst {
  count: number
  seed: number
  /** Frames of the flight. */
  from?: number
  life: number
  /** Directions in degrees, 0 to the right and -90 up. */
  angles?: [first: number, last: number]
  reach: [least: number, most: number]
  /** How far it has fallen at the end. */
  fall?: number
  size?: number
  /** Full turns in the flight. Without it the picture points where it flies. */
  spin?: number
  /** The picture points up, not to the right. */
  upright?: boolean
}

/** Copies of a layer that fly apart, slow down and vanish. The same seed gives the same burst. */
export function burst(layer: Layer, options: Burst): Layer[] {
  const {
    count,
    seed,
    from = 0,
    life,
    angles = [-180, 180],
    reach,
    fall = 0,
    size = 1,
    spin,
    upright,
  } = options
  const random = randoms(seed)
  return Array.from({ length: count }, (_, i) => {
    const angle = angles[0] + ((i + 0.2 + random() * 0.6) / count) * (angles[1] - angles[0])
    const distance = reach[0] + random() * (reach[1] - reach[0])
    const x = Math.cos((angle * Math.PI) / 180) * distance
    const y = Math.sin((angle * Math.PI) / 180) * distance
    const scale = size * (0.7 + random() * 0.6)
    const end = from + Math.round(life * (0.75 + random() * 0.25))
    const half = Math.round((from + end) / 2)
    const round = (value: number) => Math.round(value * 10) / 10
    const path: PointKey[] = [
      [from, 0, 0, 'out'],
      [half, round(x * 0.8), round(y * 0.8 + fall * 0.15), 'in'],
      [end, round(x), round(y + fall)],
    ]
    return {
      ...layer,
      move: path,
      turn: spin
        ? [0, 1, 2, 3].map(step => [
            from + Math.round(((end - from) * step) / 3),
            round(angle + step * 120 * spin),
            'line',
          ])
        : [[0, round(angle + (upright ? 90 : 0))]],
      size: [
        [0, 0, 0, 'step'],
        [from, round(scale), round(scale)],
        [half, round(scale), round(scale), 'in'],
        [end, 0, 0],
      ],
      fade: undefined,
    } satisfies Layer
  })
}
