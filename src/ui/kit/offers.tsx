/*
 * Builds the list of an activity's offers, the cells in it and the clock for the time left.
 * `OfferList` lays out one `OfferLine` and hands it to the `List` as the template that is
 * repeated, so a row holds no data here: its parts only carry the names under which `OfferRow`
 * gets hold of them. A change to a `bind` name therefore has to match the component around it.
 * `Slot` and `ActivityClock` follow the same pattern with `SlotCell` and `GroupClock`.
 */
import type { NodeProps } from '@/engine/layout'
import { Shape } from '@/engine/pictures/shape'
import { Button } from '@/engine/widgets/button'
import { Stretch } from '@/engine/widgets/stretch'
import { GroupClock } from '@/ui/activities/groupClock'
import { OfferRow } from '@/ui/activities/offerRow'
import { RenderActivityList } from '@/ui/activities/renderActivityList'
import { SlotCell } from '@/ui/activities/slotCell'
import { Beckon } from '@/ui/widgets/loops'
import { Badge } from './badges'
import { Bar } from './bars'
import { BlueButton, GreenButton, GreyButton, YellowButton } from './buttons'
import { ItemCell } from './cells'
import { Icon } from './icons'
import { LangText, LangTitle } from './labels'
import { List } from './lists'
import { Piece } from './pictures'
import { QUIET } from './style'
import { Title } from './text'

/** Something in a pack; empty slots have a plus. `bind` gives the `SlotCell`. */
export const Slot = ({ size = 84, ...props }: NodeProps & { size?: number }) => (
  <SlotCell w={size} h={size} {...props} use={<Button />}>
    <Piece piece="inner" bindNode="empty" w={size} h={size} active={false}>
      <Piece piece="plus" w={size * 0.5} h={size * 0.5} />
    </Piece>
    <ItemCell bind="item" size={size} />
  </SlotCell>
)

/**
 * At the default width of 552 the paper is 552 - 204 = 348 wide. Four cells of 86 side by side
 * take 344 of that; a fifth would make 430.
 */
const CELLS = 4
/**
 * Width of the stub. The paper stops this far from the right edge, the ticket is this wide, and
 * `OfferRow` gets the same number, so the two halves meet without a gap.
 */
const STUB = 204
/**
 * Shared by the four buttons, which lie on the same spot of the ticket and report to one handler.
 * A width of 184 leaves 10 free on either side of a stub of 204.
 */
const BUTTON = { w: 184, h: 76, onClick: 'onPress' }

/** A coupon; its stub goes to whoever gives the goods. */
const OfferLine = ({ w }: { w: number }) => {
  // Middle of the stub, measured from the middle of the row: for a `w` of 672 it is 234, so the
  // stub runs from 132 to 336, the row's right edge. The mark for a finished offer uses it too.
  const right = (w - STUB) / 2
  return (
    <OfferRow name="Row" w={w} h={132} stub={STUB}>
      <Piece piece="coupon" bind="paper" w={1} h={1} use={<Stretch right={STUB} />} />
      <Piece piece="stub" bind="ticket" x={right} w={STUB} h={1} use={<Stretch left={null} />}>
        <node bind="actions">
          <GreenButton bind="buttons" name="claim" bindText="captions" {...BUTTON} use={<Beckon />} />
          <YellowButton bind="buttons" name="buy" bindText="captions" {...BUTTON}>
            <Icon bind="coin" x={-62} y={4} w={42} h={42} />
          </YellowButton>
          <BlueButton bind="buttons" name="go" bindText="captions" {...BUTTON} />
          <GreyButton bind="buttons" name="wait" bindText="captions" {...BUTTON} />
        </node>
      </Piece>
      <LangText bind="heading" align="left" w={240} h={30} size={25} />
      <Bar bind="bar" bindText="progress" langId="Pubiic.Prog" w={190} h={32} />
      <LangText bind="limit" align="left" w={180} h={26} size={20} fill={QUIET} />
      {Array.from({ length: CELLS }, () => (
        <Slot bind="cells" size={86} />
      ))}
      <node bind="done" x={right}>
        <Shape y={14} w={92} h={92} radius={46} strength={0.4} />
        <Piece piece="check" y={16} w={76} h={66} angle={-8} />
        <Title langId="Activity.已领取" y={-40} w={180} h={30} size={22} />
      </node>
      <Badge bindNode="badge" x={w / 2 - 14} y={46} />
    </OfferRow>
  )
}

/** Rows and packs of an activity, in all the room of their parent. `bind` gives the `RenderActivityList`: set its `dataList`. */
export const OfferList = ({ w = 552, h = 600, ...props }: NodeProps) => (
  <RenderActivityList w={w} h={h} {...props} use={<Stretch />}>
    <List bind="activityList" fill stretch={1.6} item={<OfferLine w={w} />} />
  </RenderActivityList>
)

/** The time that an activity has left. `bind` gives the `GroupClock`: set its `group`. */
export const ActivityClock = ({ w = 210, units, ...props }: NodeProps & { units?: string }) => (
  <GroupClock w={w} h={44} units={units} {...props}>
    <Piece piece="capsule" w={w} h={44} />
    <Piece piece="clock" x={-w / 2 + 8} w={46} h={46} />
    <LangTitle bind="label" x={14} w={w - 60} h={32} size={22} />
  </GroupClock>
)
