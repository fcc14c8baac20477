import type { NodeProps } from '@/engine/layout'
import { AttTipsComp, CommonTipsComp } from '@/ui/widgets/floatingTips'
import { Icon } from './icons'
import { LangTitle } from './labels'
import { Title } from './text'

/** Where gains of attributes float up. `bind` gives the `AttTipsComp`. */
export const GainTips = (props: NodeProps) => (
  <AttTipsComp
    tipNode={
      <node name="tip">
        <Icon name="ImgAtt" x={-80} w={40} h={40} />
        <LangTitle name="TipsLabel" langId="Public.attGain" align="left" x={-52} size={26} />
      </node>
    }
    {...props}
  />
)

/** Where a short text floats up. `bind` gives the `CommonTipsComp`. */
export const TextTips = (props: NodeProps) => (
  <CommonTipsComp tipNode={<Title name="tip" size={28} />} {...props} />
)
