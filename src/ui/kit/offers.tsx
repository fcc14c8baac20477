import type { NodeProps } from '@/engine/layout'
import { Button } from '@/engine/widgets/button'
import { Stretch } from '@/engine/widgets/stretch'
import { GroupClock } from '@/ui/activities/groupClock'
import { OfferRow } from '@/ui/activities/offerRow'
import { RenderActivityList } from '@/ui/activities/renderActivityList'
import { SlotCell } from '@/ui/activities/slotCell'
import { Badge } from './badges'
import { Bar } from './bars'
import { BlueButton, GreenButton, GreyButton, YellowButton } from './buttons'
import { ItemCell } from './cells'
import { Icon } from './icons'
import { LangText, LangTitle } from './labels'
import { List } from './lists'
import { Piece } from './pictures'
import { Row } from './rows'
import { QUIET } from './style'

/** Something in a pack; empty slots have a plus. `bind` gives the `SlotCell`. */
export const Slot = ({ size = 84, ...props }: NodeProps & { size?: number }) => (
  <SlotCell w={size} h={size} {...props} use={<Button />}>
    <Piece piece="inner" bindNode="empty" w={size} h={size} active={false}>
      <Piece piece="plus" w={size * 0.5} h={size * 0.5} />
    </Piece>
    <ItemCell bind="item" size={size} />
  </SlotCell>
)

const CELLS = 4
const BUTTON = { y: -18, w: 186, h: 70, onClick: 'onPress' }

const OfferLine = ({ w }: { w: number }) => {
  const right = w / 2 - 110
  const left = -w / 2
  return (
    <Row of={OfferRow} w={w} h={140}>
      <LangText bind="heading" align="left" x={left + 18} y={44} w={w - 240} h={32} size={23} />
      <Bar bind="bar" bindText="progress" langId="Pubiic.Prog" x={right} y={44} w={186} h={30} />
      <LangText bind="limit" x={right} y={44} w={190} h={28} size={19} fill={QUIET} />
      {Array.from({ length: CELLS }, (_, i) => (
        <Slot bind="cells" x={left + 58 + i * 88} y={-18} size={80} />
      ))}
      <GreenButton bind="buttons" name="claim" bindText="captions" x={right} {...BUTTON} />
      <YellowButton bind="buttons" name="buy" bindText="captions" x={right} {...BUTTON}>
        <Icon bind="coin" x={-62} y={4} w={42} h={42} />
      </YellowButton>
      <BlueButton bind="buttons" name="go" bindText="captions" x={right} {...BUTTON} />
      <GreyButton bind="buttons" name="wait" bindText="captions" x={right} {...BUTTON} />
      <Piece piece="check" bindNode="done" x={right} y={-18} w={70} h={60} />
      <Badge bindNode="badge" x={right + 88} y={14} />
    </Row>
  )
}

/** Rows and packs of an activity, in all the room of their parent. `bind` gives the `RenderActivityList`: set its `dataList`. */
export const OfferList = ({ w = 552, h = 600, ...props }: NodeProps) => (
  <RenderActivityList w={w} h={h} {...props} use={<Stretch />}>
    <List bind="activityList" fill stretch={1.35} item={<OfferLine w={w} />} />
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
