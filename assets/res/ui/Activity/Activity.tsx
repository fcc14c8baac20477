/*
 * Lays out an event window with two pages, one for making a wish and one for a list of skins. The
 * file holds only structure, sizes and names; the page classes it wraps around the nodes are
 * imported. Nodes and clicks are tied to code by strings such as "entries" or "onBuy", so renaming
 * one here means changing its counterpart too.
 */
import { centre } from '@/activity/centre/floats'
import { EventParade } from '@/activity/centre/paradeLayout'
import { SkinEntry, SkinShop } from '@/activity/centre/skinShop'
import { WishPage } from '@/activity/centre/wishPage'
import { LoadNode } from '@/core/res/loadNode'
import type { NodeProps } from '@/engine/layout'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Stretch } from '@/engine/widgets/stretch'
import { PieceButton, YellowButton } from '@/ui/kit/buttons'
import { HeadCell } from '@/ui/kit/cells'
import { Bonus } from '@/ui/kit/growth'
import { Amount, LangText, LangTitle } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Bottom, Fill, Top } from '@/ui/kit/pages'
import { Part, Picture, Piece } from '@/ui/kit/pictures'
import { Row } from '@/ui/kit/rows'
import { QUIET } from '@/ui/kit/style'
import { Checkbox } from '@/ui/kit/toggles'
import { Grow } from '@/ui/widgets/grow'

/** Tells how many matches it takes. */
const MakeWish = ({
  color,
  langId,
  matches,
  ...props
}: NodeProps & { color: string; langId: string; matches: number }) => (
  <PieceButton piece={`btn-${color}`} w={308} h={104} {...props} onClick={['wish', matches]}>
    <LangTitle langId={langId} y={22} w={270} h={42} size={32} />
    <Picture icon="atlas-Icons:matches" x={-26} y={-20} w={38} h={38} />
    <Amount text={`${matches}`} align="left" x={0} y={-20} w={90} h={34} size={27} />
  </PieceButton>
)

/**
 * Both wish buttons send the same 'wish' click and differ in the number that goes with it, 1 or
 * 10, which is also the number printed beside the matches. They are 308 wide with centres 324
 * apart, which leaves a gap of 16. The flames are a child of the cake and move with it. The mask
 * starts inactive and is far larger than the page, 2000 by 3000.
 */
const Wish = () => (
  <WishPage name="wish" bindNode="wish" active={false} use={<Stretch />}>
    <Fill top={16} bottom={16} side={16}>
      <Part part="Birthday:wall" w={684} h={600} use={<Stretch />} />
      <Top top={8} h={90}>
        <Part part="Birthday:flags" />
      </Top>
      <node y={165} use={<Grow above={0.62} />}>
        <Part part="Birthday:moon" x={-170} />
        <Part part="Birthday:stars" x={170} />
      </node>
      <Bottom h={560}>
        <Part part="Birthday:party" bindNode="cake" y={-280} ay={0}>
          <LoadNode bind="flames" y={484} />
        </Part>
      </Bottom>
      <Bottom bottom={20} h={104}>
        <MakeWish name="once" color="green" langId="Activity.许愿1" matches={1} x={-162} />
        <MakeWish name="tenTimes" color="yellow" langId="Activity.许愿10" matches={10} x={162} />
      </Bottom>
      <Top top={18} h={56}>
        <Piece piece="row" x={214} w={222} h={56}>
          <Checkbox bind="skip" langId="Activity.跳过" w={206} onToggle="onSkip" />
        </Piece>
      </Top>
    </Fill>
    <node bind="mask" w={2000} h={3000} active={false} use={<BlockInput />} />
  </WishPage>
)

/**
 * The row under `item` is the pattern for each entry, and its binds belong to `SkinEntry`, not to
 * the shop. Two `Bonus` nodes carry the same bind, "bonuses", and stand 30 apart as two lines.
 */
const Skins = () => (
  <SkinShop name="skins" bindNode="skins" active={false} use={<Stretch />}>
    <Fill top={30} bottom={16} side={16}>
      <List
        bind="entries"
        fill
        stretch={1.4}
        item={
          <Row of={SkinEntry} w={684} h={150}>
            <HeadCell bind="head" x={-256} size={112} />
            <LangText bind="heading" align="left" x={-180} y={52} w={300} h={36} size={26} />
            <LangText bind="praise" align="left" x={-180} y={18} w={300} h={26} size={18} fill={QUIET} />
            <Bonus bind="bonuses" x={-70} y={-20} w={220} />
            <Bonus bind="bonuses" x={-70} y={-50} w={220} />
            <YellowButton bind="buy" bindText="price" x={212} w={190} h={84} onClick="onBuy" />
          </Row>
        }
      />
    </Fill>
  </SkinShop>
)

/**
 * The export is a finished element, not a component. Both pages start with `active={false}`, so
 * neither shows until code switches it on.
 */
export default (
  <EventParade floats={centre} title="Activity.限时活动">
    <Wish />
    <Skins />
  </EventParade>
)
