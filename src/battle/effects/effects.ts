import type { TableRecord } from '@/config/schema'
import { app, tables } from '@/core/app'
import type { Node } from '@/engine/node'
import { Skeleton } from '@/engine/skeleton/skeleton'

type EffectRow = TableRecord<'effect_stencil'>

/** Where an effect belongs, by `top`. */
export const EffectLayer = { UNIT: 0, TOP: 1, CAST_POINT: 2 } as const

/**
 * Loads an effect and plays it once, or for ever. `place` puts it into the scene; when it answers false, nobody
 * wants it any more. `missing` hears that it can't be loaded. Gives the id with which the node service ends it.
 */
export function showEffect(
  effectId: number,
  loop: boolean,
  place: (node: Node, row: EffectRow) => boolean,
  missing?: () => void,
) {
  const row = effectId ? tables.effect_stencil.get(effectId) : null
  if (!row) return 0
  return app.node.CreateNode(`effect/${row.name}`, {
    errorCallBack: missing,
    callback(node) {
      const play = place(node, row) && node.getComponent(Skeleton)?.setAnimation('run01', loop)
      if (!play) node.destroy()
      else if (!loop) play.onComplete = () => node.destroy()
    },
  })
}
