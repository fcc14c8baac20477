import { Sprite } from '@/engine/pictures/sprite'
import { Stretch } from '@/engine/widgets/stretch'
import { HotUpdate } from '@/start/hotUpdate'
import { LoadingBar } from '@/start/loadingBar'
import { Title } from '@/ui/kit/text'
import { FullScreen } from '@/ui/widgets/fullScreen'

export default (
  <HotUpdate name="HotUpdate" use={<Stretch />}>
    <Sprite
      name="background"
      image="resources/ui/Loading/texture/background"
      sizeMode="fill"
      use={<FullScreen ratio={720 / 1280} />}
    />
    <LoadingBar />
    <Title bind="version" y={-500} size={20} edge={4} />
  </HotUpdate>
)
