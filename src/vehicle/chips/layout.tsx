import type { Children } from '@/engine/jsx-runtime'
import type { HandlerName, NodeProps } from '@/engine/layout'
import { GoodItem } from '@/ui/items/goodItem'
import { Icon } from '@/ui/kit/icons'
import { LangText } from '@/ui/kit/labels'
import { Part, Picture } from '@/ui/kit/pictures'
import { Row } from '@/ui/kit/rows'
import { SkillLine } from './skillLine'

/** A piece of the workbench. */
export const Board = (props: NodeProps & { children?: Children }) => <Part part="Garage:board" {...props} />

/** A chip in a socket. `bind` gives the `GoodItem`. */
export const Plugged = ({ children, ...props }: NodeProps & { children?: Children }) => (
  <GoodItem w={124} h={140} {...props}>
    <Part part="Garage:socket" />
    <Icon name="quality" y={-5} w={96} h={96} />
    <Icon name="icon" y={-4} w={80} h={80} />
    {children}
  </GoodItem>
)

/** What a chip knows. `bind` gives the `SkillLine`, of several lines all of them. */
export const Skill = ({ w = 560, ...props }: NodeProps & { onClick?: HandlerName }) => (
  <Row of={SkillLine} w={w} h={104} {...props}>
    <Icon bind="quality" x={54 - w / 2} y={2} w={78} h={78} />
    <Picture icon="atlas-Icons:g_xiaotubiao_jinengbei" x={54 - w / 2} y={2} w={50} h={50} />
    <LangText bind="skillName" align="left" x={106 - w / 2} y={29} w={w - 126} h={30} size={23} />
    <LangText
      bind="desp"
      align="left"
      x={106 - w / 2}
      y={-14}
      w={w - 126}
      h={50}
      size={19}
      lineHeight={22}
      fill="#80606c"
    />
  </Row>
)
