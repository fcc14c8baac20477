/*
 * Holds a loadable spine with a shade after it, inactive and at strength 0.
 */
import { LoadNode } from '@/core/res/loadNode'
import { Shade } from '@/ui/kit/panels'
import { MaskView } from '@/ui/overlays/maskView'

export default (
  <MaskView>
    <LoadNode bind="spine" />
    <node bind="maskNode" active={false}>
      <Shade strength={0} />
    </node>
  </MaskView>
)
