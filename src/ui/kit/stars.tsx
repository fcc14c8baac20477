import type { NodeProps } from '@/engine/layout'
import { PictureText } from '@/engine/pictures/pictureText'
import { pictureFont } from './style'

/** The five places of a star rating. `SetStarText` of the screens' helpers fills it. */
export const Stars = ({ scale = 1, ...props }: NodeProps) => (
  <node name="star" scale={scale} {...props}>
    <PictureText name="emptySlot" font={pictureFont('stars')} overlap={4} text="#####" />
    <PictureText name="labelStar" font={pictureFont('stars')} overlap={4} />
  </node>
)
