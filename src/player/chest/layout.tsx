import { LoadNode } from '@/core/res/loadNode'
import type { NodeProps } from '@/engine/layout'
import { ChestFigure } from '@/ui/figures/chestFigure'

/** A chest that stands on its y; the view above it gets the `ChestFigure` as `chest`. */
export const Chest = ({ size, ...props }: NodeProps & { size: number }) => (
  <node scale={size} {...props}>
    <LoadNode name="5chest" use={<ChestFigure bind="chest" />} />
  </node>
)
