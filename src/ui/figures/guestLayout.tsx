import { LoadNode } from '@/core/res/loadNode'
import type { NodeProps } from '@/engine/layout'
import { Piece } from '@/ui/kit/pictures'
import { Dweller } from './dweller'

interface GuestProps extends NodeProps {
  who: string
  action?: string
  ahead?: number
  holds?: string
  size: number
  /** Looks to the left. */
  left?: boolean
}

/** Somebody of the cast who stands on (x, y). `bind` gives the `Dweller`. */
export const Guest = ({ who, action, ahead, holds, size, left, bind, ...props }: GuestProps) => (
  <node {...props}>
    <Piece piece="shadow" w={96 * size} h={20 * size} />
    <LoadNode
      scale={size}
      scaleX={left ? -size : size}
      use={<Dweller bind={bind} who={who} action={action} ahead={ahead} holds={holds} />}
    />
  </node>
)
