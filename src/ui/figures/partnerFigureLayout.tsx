import { LoadNode } from '@/core/res/loadNode'
import type { NodeProps } from '@/engine/layout'
import { Piece } from '@/ui/kit/pictures'
import { PartnerStage } from './partnerStage'

/** A partner, large and on a podium. `bind` gives the `PartnerStage`. */
export const PartnerFigure = (props: NodeProps) => (
  <PartnerStage name="stage" {...props}>
    <Piece piece="podium" y={-20} w={330} h={106} />
    <LoadNode bind="sparks" y={150} scale={2.2} />
    <node name="height" scale={2.3}>
      <LoadNode name="Role" bind="figure" />
    </node>
    <LoadNode bind="arrows" y={20} scale={2.2} />
  </PartnerStage>
)
