import type { TextObject } from '@/core/localization'
import type { Node } from '@/engine/node'

/** What a unit of the battle shows above its head. */
export interface HeadBar {
  readonly node: Node
  readonly angerProgressBar: { readonly node: Node } | null
  /** 1 for the squad, 2 for its enemies. */
  setType(side: number): void
  setProgress(hp: number, maximum: number): void
  setShieldProgress(value: number, maximum: number): void
  setAngerProgress(anger: number, maximum: number): void
  tlak(text: TextObject): void
  /** Gives the id under which the icon can be taken away. */
  add_buff_icon(picture: string): number
  del_buff_icon(id: number): void
  /** `type` holds bits of `DAMAGE_TYPE`. */
  damage_tips(text: string, type: number): void
  cure_tips(text: string): void
  buff_tips(text: string, colour: number): void
}

/** Lets coins burst from a point and fly to another, both in the world. */
export interface CoinFlight {
  playCoinFlyAnim(count: number, start: { x: number; y: number }, target: { x: number; y: number }): void
}
