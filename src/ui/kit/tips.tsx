import type { NodeProps } from '@/engine/layout'
import { AttTipsComp, CommonTipsComp } from '@/ui/widgets/floatingTips'
import { AlphaAnim } from '@/ui/widgets/loops'
import { Surround } from '@/ui/widgets/surround'
import { Icon } from './icons'
import { LangText, LangTitle } from './labels'
import { Glass } from './panels'
import { WHITE } from './style'
import { Title } from './text'

/** Where gains of attributes float up, and how far. `bind` gives the `AttTipsComp`. */
export const GainTips = (props: NodeProps & { rise?: number }) => (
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

/** Says that a tap anywhere closes the screen. It has a plate of its own: what lies below may be anything. */
export const CloseTips = (props: NodeProps) => (
  <node name="closeTips" {...props}>
    <Glass use={<Surround content="@closeHint" marginX={22} marginY={8} />} />
    <LangText
      name="closeHint"
      langId="Public.EmptyClickClose"
      fill={WHITE}
      use={<AlphaAnim duration1={0.7} duration2={0.7} duration3={0.3} alphaMin={110} />}
    />
  </node>
)

/** Where a short text floats up. `bind` gives the `CommonTipsComp`. */
export const TextTips = (props: NodeProps) => (
  <CommonTipsComp tipNode={<Title name="tip" size={28} />} {...props} />
)
