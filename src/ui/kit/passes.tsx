import type { NodeProps } from '@/engine/layout'
import { Sprite } from '@/engine/pictures/sprite'
import { Arrange } from '@/engine/widgets/arrange'
import { Stretch } from '@/engine/widgets/stretch'
import { PassCell, PassRow } from '@/ui/passes/passRow'
import { WarOrderComp } from '@/ui/passes/warOrderComp'
import type { WAR_ORDER_TYPE } from '@/welfare/rules'
import { Badge, Ribbon } from './badges'
import { Bar } from './bars'
import { BlueButton, GreenButton, YellowButton } from './buttons'
import { ItemCell } from './cells'
import { LangText, LangTitle } from './labels'
import { List } from './lists'
import { Bottom, Fill, Top } from './pages'
import { Piece } from './pictures'
import { Row } from './rows'
import { QUIET } from './style'

const CELL = 82

const TRACK = { h: CELL, fit: false, centered: true, spacingX: 8 }

const Reward = (props: NodeProps) => (
  <PassCell w={CELL} h={CELL} {...props}>
    <ItemCell bind="item" size={CELL} />
    <Piece piece="cell-on" bindNode="waiting" w={CELL + 12} h={CELL + 12} />
    <Piece piece="check" bindNode="taken" x={22} y={-22} w={50} h={43} />
    <Piece piece="lock" bindNode="lock" x={30} y={28} w={28} h={33} />
  </PassCell>
)

/** Free on the left, paid on the right, the level between them. */
const Level = () => (
  <Row of={PassRow} w={640} h={106}>
    <Arrange {...TRACK} x={-216} w={190}>
      <Reward bind="free" />
      <Reward bind="free" />
    </Arrange>
    <Piece piece="btn-yellow" x={-68} w={92} h={64} use={<Sprite bind="plate" />}>
      <LangTitle bind="level" y={3} w={80} h={40} size={25} />
    </Piece>
    <Arrange {...TRACK} x={144} w={300}>
      <Reward bind="paid" />
      <Reward bind="paid" />
      <Reward bind="paid" />
    </Arrange>
  </Row>
)

interface PassProps extends NodeProps {
  warOrderType: WAR_ORDER_TYPE
  /** With experience, and levels that gold buys. */
  hasLevels?: boolean
}

/** The page of a battle pass, in all the room of its parent. `bind` gives the `WarOrderComp`. */
export const PassPage = ({ hasLevels = false, ...props }: PassProps) => (
  <WarOrderComp {...props} use={<Stretch />}>
    <Top top={12} h={64}>
      {hasLevels ? (
        <node name="levels">
          <LangTitle bind="orderLv" langId="Public.Lv" x={-270} w={100} h={40} size={30} />
          <Bar bind="expProg" color="yellow" x={-90} w={230} h={36} />
          <LangTitle bind="labelProg" langId="Pubiic.Prog" x={-90} y={1} w={200} h={28} size={21} edge={3} />
          <BlueButton
            bindNode="buyLevels"
            langId="Welfare.BuyLevels"
            x={118}
            w={160}
            h={60}
            onClick="onPurchaseWarOrderLv"
          />
        </node>
      ) : null}
      <LangText bind="resetCD" langId="empty" align="right" x={312} w={110} h={30} size={21} />
    </Top>
    <Top top={84} h={48}>
      <Ribbon color="blue" langId="Welfare.FreeTrack" x={-216} w={200} h={50} />
      <Ribbon langId="Welfare.PaidTrack" x={144} w={330} h={50} />
    </Top>
    <Fill top={136} bottom={150} side={16}>
      <List bind="orderList" fill item={<Level />} entrance={false} />
    </Fill>
    <Bottom bottom={16} h={96}>
      <GreenButton
        bindNode="rewardBtn"
        name="claim"
        langId="Public.canClaimed"
        x={-160}
        w={300}
        h={92}
        onClick="RewardWarOrder"
      >
        <Badge bindNode="rewardBtnReddot" />
      </GreenButton>
      <YellowButton
        bind="purchaseBtn"
        name="purchase"
        bindText="purchaseLabel"
        x={160}
        w={300}
        h={92}
        onClick="purchase"
      />
      <LangText
        bind="buyDesp"
        langId="Welfare.StraightTo"
        x={160}
        y={62}
        w={300}
        h={26}
        size={19}
        fill={QUIET}
      />
    </Bottom>
  </WarOrderComp>
)
