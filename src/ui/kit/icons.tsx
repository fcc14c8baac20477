import { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { NodeProps } from '@/engine/layout'
import { type SizeMode, Sprite } from '@/engine/pictures/sprite'

interface IconProps extends NodeProps {
  /** "atlas-Icons:gold"; left out when the screen sets it. */
  icon?: string
  sizeMode?: SizeMode
}

/** A picture that the screen changes by its reference; `bind` gives the `LoadSpriteAtlas`. */
export const Icon = ({ icon, bind, w = 64, h = 64, use, ...props }: IconProps) => (
  <Sprite w={w} h={h} sizeMode="fit" {...props} use={[<LoadSpriteAtlas bind={bind} Url={icon} />, use]} />
)
