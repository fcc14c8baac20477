import type { NodeProps } from '@/engine/layout'
import { Icon } from '@/ui/kit/icons'
import { Amount, AmountText, LangText } from '@/ui/kit/labels'
import { Card } from '@/ui/kit/panels'
import { QUIET } from '@/ui/kit/style'

/** A value that grows, with what the next step adds: see `showValue`. */
export const ValueCard = ({ icon, langId, ...props }: NodeProps & { icon?: string; langId?: string }) => (
  <Card w={318} h={78} {...props}>
    <Icon name="Icon" icon={icon} x={-122} y={3} w={50} h={50} />
    <LangText
      name="Label"
      langId={langId}
      align="left"
      x={-88}
      y={18}
      w={150}
      h={26}
      size={20}
      fill={QUIET}
    />
    <AmountText name="Value" align="left" x={-88} y={-9} w={130} h={34} size={27} />
    <Amount name="Gain" align="right" x={144} y={3} w={110} h={32} size={24} fill="#8df06a" />
  </Card>
)
