/*
 * Builds the fund page: a caption with the total it pays, the list of tasks and the purchase
 * button at the foot. Names in `bind` and `onClick` must match the members of `FundComp` and
 * `FundRow`, which fill and handle these parts.
 */
import { Stretch } from '@/engine/widgets/stretch'
import { Badge } from '@/ui/kit/badges'
import { Bar } from '@/ui/kit/bars'
import { BlueButton, GreenButton, YellowButton } from '@/ui/kit/buttons'
import { AmountText, LangText, LangTitle } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Slot } from '@/ui/kit/offers'
import { Fill } from '@/ui/kit/pages'
import { Picture, Piece } from '@/ui/kit/pictures'
import { Row } from '@/ui/kit/rows'
import { Caption, FOOT, Foot, LINE, Tray } from '../centre/layout'
import { FundComp } from './fundComp'
import { FundRow } from './fundRow'

/**
 * Shared by both buttons, which can lie on one spot because `FundRow` shows one only below the
 * target and the other only from the target on.
 */
const BUTTON = { x: 222, w: 170, h: 70 }

/**
 * The check mark takes the same `x`, so it stands where the buttons were. The text starts at −206,
 * clear of the slot, which ends at −264 + 42 = −222.
 */
const Task = () => (
  <Row of={FundRow} w={644} h={106}>
    <Slot bind="GoodsItem" x={-264} size={84} />
    <LangText bind="taskDesp" align="left" x={-206} y={22} w={330} h={32} size={23} />
    <Bar bind="bar" x={-76} y={-20} w={260} h={30} />
    <LangTitle bind="progress" langId="Pubiic.Prog" x={-76} y={-19} w={230} h={26} size={20} />
    <BlueButton bind="btnGoto" name="go" langId="Activity.Goto" {...BUTTON} onClick="go" />
    <GreenButton bind="btnReward" name="claim" langId="Public.canClaimed" {...BUTTON} onClick="claim">
      <Badge bindNode="reddot" />
    </GreenButton>
    <Piece piece="check" bindNode="received" x={BUTTON.x} w={70} h={60} />
  </Row>
)

/**
 * The list stops `FOOT` above the bottom, which keeps its rows clear of the purchase button.
 */
export const FundPage = () => (
  <FundComp use={<Stretch />}>
    <Caption title="Welfare.show.fund">
      <LangText langId="Welfare.PaysOut" {...LINE} w={130} />
      <Picture icon="atlas-Icons:canned_food" x={118} y={2} w={34} h={34} />
      <AmountText bind="canRewardNum" langId="empty" {...LINE} x={140} w={110} size={22} />
    </Caption>
    <Tray>
      <Fill top={12} bottom={FOOT} side={14}>
        <List bind="fundList" fill item={<Task />} />
      </Fill>
      <Foot>
        <YellowButton
          bind="btnPurchase"
          name="purchase"
          bindText="btnLabel"
          w={440}
          h={90}
          size={36}
          onClick="purchase"
        />
      </Foot>
    </Tray>
  </FundComp>
)
