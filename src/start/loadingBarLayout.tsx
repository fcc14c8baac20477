import { Sprite } from '@/engine/pictures/sprite'
import { ProgressBar } from '@/engine/widgets/progressBar'
import { Title } from '@/ui/kit/text'

/** A picture of the few that are there before all others. */
export const piece = (name: string) => `resources/ui/Loading/atlas-Loading:${name}`

/** How far the loading is. Fills the fields `prog` and `percent` of the view. */
export const LoadingBar = () => (
  <ProgressBar bind="prog" y={-450} totalLength={452} minLength={20} bar="@bar">
    <Sprite image={piece('bar-back')} sizeMode="fill" w={464} h={36} />
    <Sprite name="bar" image={piece('bar-yellow')} sizeMode="fill" x={-226} ax={0} w={452} h={24} />
    <Title bind="percent" size={20} edge={4} />
  </ProgressBar>
)
