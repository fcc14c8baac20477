import { instantiate, type Layout } from '@/engine/layout'
import type { Point } from '@/engine/math'
import type { Node } from '@/engine/node'
import { EffectLayer, showEffect } from '../effects/effects'
import { HeadBar } from '../hud/headBar'

/** Where units fight and skills are seen. The view of every battle is one; `groundLayers` fills its fields. */
export interface Ground {
  readonly isValid: boolean
  /** Units and what lies among them. */
  dynamic_draw: Node
  /** Effects above the units. */
  effect_draw: Node
  /** Head bars. */
  HP: Node
  /** What floats up over the units. */
  floating: Node
  /** Places of the two sides, one child each. */
  self: Node
  enemy: Node
  selfMCV: Node
  /** From where the two sides strike at several targets. */
  attack_point_01: Node
  attack_point_02: Node
  /** Where casts of the two sides show what fills the field. */
  castPoint01: Node
  castPoint02: Node
  headBarPrefab: Layout
  /** The squad runs on instead of standing. */
  readonly isMarching: boolean
}

interface EffectOptions {
  /** Mirrored. */
  flip?: boolean
  loop?: boolean
  onShown?: (node: Node) => void
  /** It can't be loaded. */
  onMissing?: () => void
}

export function addHeadBar({ headBarPrefab, HP, floating }: Ground) {
  const bar = instantiate(headBarPrefab).getComponent(HeadBar)!
  HP.addChild(bar.node)
  floating.addChild(bar.floating)
  return bar
}

/** Shows an effect at a point of the world. */
export function playEffect(
  ground: Ground,
  worldPosition: Point,
  effectId: number,
  { flip, loop = false, onShown, onMissing }: EffectOptions = {},
) {
  const place = (node: Node, { top }: { top: number }) => {
    if (!ground.isValid) return false
    const layer = top === EffectLayer.TOP ? ground.effect_draw : ground.dynamic_draw
    layer.addChild(node)
    if (flip) node.scaleX *= -1
    node.worldPosition = worldPosition
    onShown?.(node)
    return true
  }
  showEffect(effectId, loop, place, onMissing)
}
