import type { NodeProps } from '@/engine/layout'
import { PictureText } from '@/ui/widgets/pictureText'

/** The five places of a star rating. `SetStarText` of the screens' helpers fills it. */
export const Stars = ({ scale = 1, ...props }: NodeProps) => (
  <node name="star" scale={scale} {...props}>
    <PictureText name="emptySlot" text="#####" />
    <PictureText name="labelStar" />
  </node>
)
