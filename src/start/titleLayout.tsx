import { Sprite } from '@/engine/pictures/sprite'
import { BlockInput } from '@/engine/widgets/blockInput'
import { FullScreen } from '@/ui/widgets/fullScreen'
import { TitleIsThere } from './firstPicture'

/** The squad in the street, as large as the screen. */
export const TitlePicture = () => (
  <Sprite
    name="background"
    image="resources/ui/Loading/texture/background"
    sizeMode="fill"
    use={[<FullScreen ratio={720 / 1280} />, <BlockInput />, <TitleIsThere />]}
  />
)
