/*
 * Layout of the update screen: title picture, loading bar and version, stretched over the whole
 * screen by `Stretch`.
 */
import { Stretch } from '@/engine/widgets/stretch'
import { HotUpdate } from '@/start/hotUpdate'
import { LoadingBar } from '@/start/loadingBarLayout'
import { TitlePicture } from '@/start/titleLayout'
import { Title } from '@/ui/kit/text'

export default (
  <HotUpdate name="HotUpdate" use={<Stretch />}>
    <TitlePicture />
    <LoadingBar />
    <Title bind="version" y={-500} size={20} edge={4} />
  </HotUpdate>
)
