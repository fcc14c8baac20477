/*
 * Lays out a battle pass and keeps no state of its own: names in `bind` and `bindNode` tie the
 * parts to the components around them, and taps are given as method names. `PassPage` puts a
 * header on top and starts `PassTracks` right below it, at 76, which is the header's offset of 12
 * plus its height of 64. `PassTracks` sets ribbons, the list and the buttons beneath each other,
 * and hands the list one `Level` as the pattern of its rows. The names are plain strings, so a
 * rename has to be made on both sides.
 */
import type { NodeProps } from '@/engine/layout'
import { Sprite } from '@/engine/pictures/sprite'
import { Arrange } from '@/engine/widgets/arrange'
import { Button } from '@/engine/widgets/button'
import { Stretch } from '@/engine/widgets/stretch'
import { PassCell, PassRow } from '@/ui/passes/passRow'
import { WarOrderComp } from '@/ui/passes/warOrderComp'
import type { WAR_ORDER_TYPE } from '@/welfare/rules'
import { Badge, Ribbon } from './badges'
import { Bar } from './bars'
import { BlueButton, Buttons, GreenButton } from './buttons'
import { Halo, ItemCell } from './cells'
import { LangTitle } from './labels'
import { List } from './lists'
import { Bottom, Fill, Top } from './pages'
import { Piece } from './pictures'
import { kit } from './style'

/**
 * Side of a reward. Two of them with 6 between take 166 of the 172 of the free track, so a larger
 * cell needs a wider track.
 */
const CELL = 80
/** Both tracks, and the lane with the signs between them. */
const FREE = { x: -234, w: 172 }
/**
 * Reaches from -58 to 318, inside the row's edge at 320. Three cells with 26 between take 292 of
 * the 376.
 */
const PAID = { x: 130, w: 376 }
/**
 * Middle of the gap that the tracks leave from -148 to -58. The pin is 86 wide and covers -147 to
 * -61, so it just clears both plates.
 */
const LANE = -104
/**
 * The plates are 96 high and leave 4 free above and below, while the lane is 8 higher than the row
 * and so runs 4 past each end, towards the neighbouring rows.
 */
const ROW = { w: 640, h: 104 }

/**
 * The props come last, so the `bind` from `Level` lands on the `PassCell`: two cells share the
 * name "free" and three share "paid". The inner names, such as "waiting" and "taken", repeat in
 * each cell. The check and the lock follow the item so that they lie over it.
 */
const Reward = (props: NodeProps) => (
  <PassCell w={CELL} h={CELL} {...props}>
    <Halo bindNode="waiting" size={CELL} />
    <ItemCell bind="item" size={CELL} />
    <Piece piece="check" bindNode="taken" x={26} y={22} w={50} h={43} />
    <Piece piece="lock" bindNode="lock" x={30} y={28} w={28} h={33} />
  </PassCell>
)

/** Free on the left, paid on the right, the level between them. */
const Level = () => (
  <PassRow {...ROW}>
    <Piece piece="pass-lane" x={LANE} w={58} h={ROW.h + 8} />
    <Piece piece="row" bind="freePlate" {...FREE} h={96} />
    <Piece piece="row-on" bind="paidPlate" {...PAID} h={96} />
    <Arrange fit={false} centered spacingX={6} {...FREE} h={CELL}>
      <Reward bind="free" />
      <Reward bind="free" />
    </Arrange>
    <Piece piece="pin-on" bind="pin" x={LANE} w={86} h={80}>
      <LangTitle bind="level" w={78} size={24} lineHeight={23} />
    </Piece>
    <Arrange fit={false} centered spacingX={26} {...PAID} h={CELL}>
      <Reward bind="paid" />
      <Reward bind="paid" />
      <Reward bind="paid" />
    </Arrange>
  </PassRow>
)

/** The levels of a pass and the buttons below them, in all the room of their parent, below a `WarOrderComp`. */
export const PassTracks = ({ top = 0, bottom = 16 }: { top?: number; bottom?: number }) => (
  <node name="tracks" use={<Stretch top={top} />}>
    <Top top={8} h={48}>
      <Ribbon color="blue" langId="Welfare.FreeTrack" x={FREE.x} w={190} h={50} />
      <Ribbon langId="Welfare.PaidTrack" x={PAID.x} w={350} h={50} />
    </Top>
    <Fill top={62} bottom={bottom + 104}>
      <List bind="orderList" fill item={<Level />} entrance={false} />
    </Fill>
    <Bottom bottom={bottom} h={92}>
      <Buttons w={660} h={92}>
        <GreenButton
          bind="rewardBtn"
          name="claim"
          langId="Public.canClaimed"
          w={310}
          h={90}
          size={34}
          onClick="RewardWarOrder"
        >
          <Badge bindNode="rewardBtnReddot" />
        </GreenButton>
        <Button
          bindNode="purchaseBtn"
          name="purchase"
          w={322}
          h={90}
          onClick="purchase"
          use={<Sprite image={kit('btn-yellow')} sizeMode="fill" />}
        >
          <Arrange direction="column" fit={false} centered y={4} w={300} h={76}>
            <LangTitle bind="purchaseLabel" w={290} h={38} size={28} />
            <LangTitle bind="buyDesp" langId="Welfare.StraightTo" w={290} h={26} size={19} fill="#fff3b0" />
          </Arrange>
        </Button>
      </Buttons>
    </Bottom>
  </node>
)

/**
 * `hasLevels` and `sellsLevels` are taken out here, and the rest goes on to the `WarOrderComp`.
 * `sellsLevels` has no effect without `hasLevels`, since its button stands inside that part of the
 * header.
 */
interface PassProps extends NodeProps {
  /**
   * Required, and handed to the `WarOrderComp` through the spread props.
   */
  warOrderType: WAR_ORDER_TYPE
  /** With experience. */
  hasLevels?: boolean
  /** Gold buys levels. */
  sellsLevels?: boolean
}

/** The page of a battle pass, in all the room of its parent. `bind` gives the `WarOrderComp`. */
export const PassPage = ({ hasLevels = false, sellsLevels = false, ...props }: PassProps) => (
  <WarOrderComp {...props} use={<Stretch />}>
    <Top top={12} h={64}>
      {hasLevels ? (
        <node name="levels">
          <LangTitle bind="orderLv" langId="Public.Lv" x={-270} w={100} h={40} size={30} />
          <Bar bind="expProg" color="yellow" x={-90} w={230} h={36} />
          <LangTitle bind="labelProg" langId="Pubiic.Prog" x={-90} y={1} w={200} h={28} size={21} edge={3} />
          {sellsLevels ? (
            <BlueButton
              bindNode="buyLevels"
              langId="Welfare.BuyLevels"
              x={118}
              w={160}
              h={60}
              onClick="onPurchaseWarOrderLv"
            />
          ) : null}
        </node>
      ) : null}
      <LangTitle bind="resetCD" langId="empty" align="right" x={312} w={110} h={30} size={22} />
    </Top>
    <PassTracks top={76} />
  </WarOrderComp>
)
