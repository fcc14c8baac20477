/** What a skeleton is made of, before it is written as DragonBones JSON. */

export type Bones = Record<string, [parent: string | null, x: number, y: number, size?: number]>

export interface Slot {
  name: string
  bone: string
  /** Shows nothing until an animation or the game asks for it. */
  hidden?: boolean
  /** Has no picture of its own; the game dresses it. */
  free?: boolean
  /** Colour that the slot's pictures are multiplied with. */
  tint?: string
  /** Adds its light to what is behind it. */
  glow?: boolean
}

export type Ease = 'soft' | 'out' | 'in' | 'line' | 'step'
export type TurnKey = [frame: number, angle: number, ease?: Ease]
export type PointKey = [frame: number, x: number, y: number, ease?: Ease]
export interface BoneTrack {
  turn?: TurnKey[]
  move?: PointKey[]
  size?: PointKey[]
}
export interface SlotTrack {
  /** Index of the shown picture, -1 for none. */
  show?: [frame: number, index: number][]
  fade?: [frame: number, alpha: number, ease?: Ease][]
}

/** Keys are frames of 1/30 s. */
export interface Animation {
  frames: number
  loop?: boolean
  events?: [frame: number, name: string][]
  bones: Record<string, BoneTrack>
  slots?: Record<string, SlotTrack>
}

/** A picture in a slot, with its middle relative to the bone. */
export interface Display {
  picture: string
  x: number
  y: number
  size: number
}
/** The pictures of each slot. */
export type Skin = Record<string, (Display | null)[]>

/** A skeleton without its pictures. */
export interface Body {
  bones: Bones
  /** From back to front. */
  slots: Slot[]
  animations: Record<string, Animation>
}
export interface Armature extends Body {
  skins: Record<string, Skin>
}

/** Control points of the curve between two keys. */
export const CURVES: Record<Exclude<Ease, 'step'>, [number, number, number, number]> = {
  soft: [0.35, 0, 0.65, 1],
  out: [0.1, 0.6, 0.3, 1],
  in: [0.6, 0, 0.9, 0.5],
  line: [0.33, 0.33, 0.67, 0.67],
}
