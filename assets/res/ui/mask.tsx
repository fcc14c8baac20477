import { LoadNode } from '@/core/res/loadNode'
import { Shade } from '@/ui/kit/panels'
import { MaskView } from '@/ui/overlays/maskView'

export default (
  <MaskView>
    <LoadNode name="spine" bind="spine" />
    <node name="maskNode" bind="maskNode" active={false}>
      <Shade strength={0} />
    </node>
  </MaskView>
)
