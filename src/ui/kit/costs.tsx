/*
 * Lays a caption above a row of icon and amount on a stretched background; `CostButtonComp` gets
 * these parts through their `bind` names, and a `Button` on the same node takes the press. At the
 * default height of 88 the column has 78, enough for the caption's 34 and the cost's 36.
 */
import type { HandlerName, NodeProps } from '@/engine/layout'
import { Arrange } from '@/engine/widgets/arrange'
import { Button } from '@/engine/widgets/button'
import { CostButtonComp } from '@/ui/items/costButton'
import { Icon } from './icons'
import { Amount, LangTitle } from './labels'

/**
 * Other props go on to the `CostButtonComp`, but a `use` among them is replaced, since the button
 * is set after the spread.
 */
interface CostButtonProps extends NodeProps {
  langId?: string
  onClick?: HandlerName
}

/** A button that says what it costs. `bind` gives the `CostButtonComp`: call `SetCostShow` or `SetCommonShow`. */
export const CostButton = ({ langId, onClick, w = 240, h = 88, ...props }: CostButtonProps) => (
  <CostButtonComp w={w} h={h} {...props} use={<Button onClick={onClick} />}>
    <Icon
      bind="background"
      icon="atlas-Equipment:g_xingxiangmu_beijingdiban004"
      sizeMode="fill"
      w={w}
      h={h}
    />
    <Arrange direction="column" fit={false} centered y={4} w={w} h={h - 10}>
      <LangTitle bind="btnLabel" name="Label" langId={langId} w={w - 32} h={34} size={26} />
      <node bind="costNode" name="cost" w={w} h={36}>
        <Icon bind="icon" x={-34} w={36} h={36} />
        <Amount bind="costNum" name="num" align="left" x={-8} w={w / 2} h={30} size={23} />
      </node>
    </Arrange>
  </CostButtonComp>
)
