import { LoadNode } from '@/core/res/loadNode'
import type { NodeProps } from '@/engine/layout'
import { Piece } from '@/ui/kit/pictures'
import { DroneStage } from './droneStage'

/** The drone, large and above its podium. `bind` gives the `DroneStage`. */
export const DroneFigure = (props: NodeProps) => (
  <DroneStage name="stage" {...props}>
    <Piece piece="podium" y={-176} w={340} h={109} />
    <Piece piece="shadow" y={-146} w={200} h={36} />
    <LoadNode bind="sparks" y={20} scale={1.8} />
    <node name="height" scale={3.3}>
      <LoadNode name="DroneSpine" bind="figure" />
    </node>
    <LoadNode bind="arrows" y={-150} scale={1.7} />
  </DroneStage>
)
