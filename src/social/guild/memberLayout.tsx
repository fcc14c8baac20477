import type { Children } from '@/engine/jsx-runtime'
import type { NodeProps } from '@/engine/layout'
import { Shape } from '@/engine/pictures/shape'
import { Button } from '@/engine/widgets/button'
import { Icon } from '@/ui/kit/icons'
import { AmountText, LangTitle } from '@/ui/kit/labels'
import { Part, Piece } from '@/ui/kit/pictures'
import { INK } from '@/ui/kit/style'
import { Text } from '@/ui/kit/text'
import { MemberRow } from './memberRow'

interface MemberProps extends NodeProps {
  of?: new () => MemberRow
  children?: Children
}

/** The board that the tags are nailed to: between them nothing of the room is seen. */
const BOARD = 0x5c3550

/** Who somebody is, on a wooden tag; `children` stand on its right half. */
export const Member = ({ of: Row = MemberRow, children, w = 672, h = 116 }: MemberProps) => (
  <Row w={w} h={h}>
    <Shape w={w - 28} h={h + 4} color={BOARD} />
    <Part part="Guild:tag" w={w} h={h - 6} />
    <Button name="head" x={-276} y={1} w={96} h={96} onClick="openProfile">
      <Icon bind="face" y={9} w={82} h={82} />
    </Button>
    <Text bind="memberName" align="left" x={-212} y={25} w={230} h={34} size={27} fill={INK} />
    <AmountText bind="power" align="left" x={-212} y={-3} w={230} h={26} size={20} />
    <AmountText bind="seen" align="left" x={-212} y={-29} w={230} h={26} size={20} />
    <Piece bindNode="postPlate" piece="btn-yellow" x={-276} y={-42} w={104} h={30}>
      <LangTitle bind="post" y={2} w={90} h={26} size={17} />
    </Piece>
    {children}
  </Row>
)
