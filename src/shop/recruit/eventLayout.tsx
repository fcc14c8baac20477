/*
 * Lays out the recruiting page of an event and the ground behind it. The strings given to `bind`,
 * `bindNode` and `onClick` are the link to the code: they name fields and methods of the component
 * around them, so a rename there must be followed here. A name bound several times, such as
 * `rewardList` or `bars`, gathers its nodes in a list, in the order in which they stand here. The
 * draw buttons, the picker and the invitation to wish share one place at the bottom, and
 * `ActivityRecruitComp` shows one of them at a time.
 */
import { LoadNode } from '@/core/res/loadNode'
import type { Children } from '@/engine/jsx-runtime'
import type { HandlerName, NodeProps } from '@/engine/layout'
import { Sprite } from '@/engine/pictures/sprite'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Stretch } from '@/engine/widgets/stretch'
import { Badge } from '@/ui/kit/badges'
import { GreenButton, PieceButton } from '@/ui/kit/buttons'
import { HeadCell, ItemCell } from '@/ui/kit/cells'
import { Entry } from '@/ui/kit/entries'
import { BAR } from '@/ui/kit/hubs'
import { Icon } from '@/ui/kit/icons'
import { Amount, LangTitle } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Bottom, Top } from '@/ui/kit/pages'
import { Piece } from '@/ui/kit/pictures'
import { Checkbox } from '@/ui/kit/toggles'
import { Cover } from '@/ui/sight/cover'
import { Grow } from '@/ui/widgets/grow'
import { BreatheAnim, RotateAnim } from '@/ui/widgets/loops'
import { ActivityRecruitComp } from './activityRecruitComp'
import { FreeCountdown } from './freeCountdown'
import type { RecruitType } from './messages'
import { WishMachine } from './wishMachine'

/** Where it stands, from the lower edge. */
const GROUND = 486
/** The picture of the place reaches over tall phones; its ground begins so far above its lower edge. */
const PLACE = { w: 760, h: 1794, ground: 739 }

/**
 * What differs from one event's mouth to another's. Sizes and positions are fixed in `Mouth`, so
 * new pictures have to be drawn for the same frame: 684 by 720 for the head, 672 by 252 for the
 * tongue.
 */
interface MouthProps {
  /** Pictures of it with its mouth open and full, and of its tongue. */
  open: string
  /**
   * Lies exactly over the open picture, with the same size and offset, so that the head does not
   * jump when one replaces the other. It starts inactive and is bound as `shut`, together with the
   * large rays behind the head.
   */
  full: string
  /**
   * Hangs from its upper edge at 50 and is 252 high, so it reaches down to -202. The strip of
   * prizes at -116 therefore lies on it. It belongs to the nodes bound as `open`, along with the
   * question mark and the wished-for figure.
   */
  tongue: string
  /** Who lives there. */
  children?: Children
}

/** Four prizes of the event, and in their middle whoever is wished for. */
const Prizes = () => (
  <node bind="prizes" y={-116}>
    <Piece bindNode="promise" piece="capsule" y={96} w={372} h={46}>
      <LangTitle bind="mustGetPetTimes" w={340} h={32} size={23} />
    </Piece>
    {[-236, -128, 0, 128, 236].map((x, i) =>
      i === 2 ? (
        <node x={x} y={2}>
          <Piece piece="rays" w={220} h={220} use={<RotateAnim duration={18} />} />
          <ItemCell bind="rewardList" size={126} />
          <Piece piece="heart" x={-54} y={54} w={52} h={52} angle={12} />
        </node>
      ) : (
        <ItemCell bind="rewardList" x={x} y={i % 4 === 0 ? 12 : 2} size={94} />
      ),
    )}
  </node>
)

/** A large mouth, in which stands whoever is wished for. The prizes lie on its tongue. */
const Mouth = ({ open, full, tongue, children }: MouthProps) => (
  <WishMachine bind="machine" name="machine">
    <Piece
      bindNode="shut"
      piece="rays"
      y={330}
      w={1500}
      h={1500}
      opacity={190}
      active={false}
      use={<RotateAnim duration={14} />}
    />
    <Piece piece="shadow" w={700} h={70} />
    <node bind="head">
      <node use={<BreatheAnim duration={0.5} swell={0.012} />}>
        <Sprite bindNode="open" image={open} ay={0} y={-27} w={684} h={720} sizeMode="fill" />
        <Sprite bindNode="shut" image={full} ay={0} y={-27} w={684} h={720} sizeMode="fill" active={false} />
      </node>
    </node>
    {children}
    <node bind="open">
      <Sprite image={tongue} ay={1} y={50} w={672} h={252} sizeMode="fill" />
      <Piece piece="glow" y={150} w={310} h={330} opacity={170} />
      <node bind="question" y={172}>
        <Piece piece="rays-white" y={-16} w={330} h={330} use={<RotateAnim duration={24} />} />
        <LangTitle langId="Activity.???" w={280} h={200} size={130} fill="#ffd23a" />
      </node>
      <Piece piece="shadow" y={24} w={190} h={36} />
      <node y={24} scale={2.05}>
        <LoadNode bind="wish" />
      </node>
    </node>
  </WishMachine>
)

/**
 * What sets the single draw apart from the draw of ten. Position, size and `bind` come from
 * `NodeProps`, and `bind` has to name the button's field, because `setDrawing` locks the buttons
 * through it.
 */
interface DrawProps extends NodeProps {
  langId: string
  /**
   * Completes the name of the button's picture: `green` gives `btn-green`, so a piece of that name
   * has to exist.
   */
  color: string
  /**
   * This and `bindCost` name fields of `ActivityRecruitComp`. `showPrice` fills them anew whenever
   * the price changes between tickets and gold, which is why no picture or amount is given here.
   */
  bindIcon: string
  bindCost: string
  badge: string
  /**
   * The name of a method and not a function. It passes through the remaining props to the button.
   */
  onClick: HandlerName
  /**
   * Drawn over the price and under the badge. The single draw puts its label for a free draw here,
   * which `showPrices` shows in place of the icon and the cost.
   */
  children?: Children
}

/**
 * All heights follow from `h`, so both buttons keep the same proportions. With `h` 102 the title
 * sits 20.4 above the middle in a size of about 34, and the price as far below it with an icon of
 * about 39. The title is 36 narrower than the button, 276 for a width of 312. Both sizes have to
 * be given, since with the defaults of 0 the title's width would be -36.
 */
const Draw = ({ langId, color, bindIcon, bindCost, badge, w = 0, h = 0, children, ...props }: DrawProps) => (
  <PieceButton piece={`btn-${color}`} w={w} h={h} {...props}>
    <LangTitle langId={langId} y={h * 0.2} w={w - 36} h={h * 0.42} size={h * 0.33} />
    <Icon bind={bindIcon} x={-34} y={-h * 0.2} w={h * 0.38} h={h * 0.38} />
    <Amount bind={bindCost} align="left" x={-4} y={-h * 0.2} w={130} h={h * 0.34} size={h * 0.27} />
    {children}
    <Badge path={badge} />
  </PieceButton>
)

/** Somebody is wished for. */
const Recruiting = ({ badges }: { badges: [once: string, ten: string] }) => (
  <node bind="recruitHero">
    <Piece piece="tag" x={-180} y={76} w={230} h={34}>
      <LangTitle w={214} h={28} size={20} edge={0} use={<FreeCountdown bind="freeCD" />} />
    </Piece>
    <Piece piece="tag" x={174} y={76} w={260} h={34}>
      <LangTitle bind="GoldRecruitTimes" langId="Activity.goldRecruits" w={244} h={28} size={20} edge={0} />
    </Piece>
    <Draw
      bind="onceButton"
      langId="Public.RecruitOnce"
      color="green"
      bindIcon="recruitOnceIcon"
      bindCost="recruitOnceCost"
      badge={badges[0]}
      x={-180}
      w={312}
      h={102}
      onClick="onRecruitOnce"
    >
      <LangTitle bindNode="freeRecruitNode" langId="Cash.Free" y={-20} w={240} h={36} size={28} />
    </Draw>
    <Piece piece="glow-gold" x={168} w={500} h={230} opacity={150} />
    <Draw
      bind="tenButton"
      langId="Public.RecruitTen"
      color="yellow"
      bindIcon="recruitTenIcon"
      bindCost="recruitTenCost"
      badge={badges[1]}
      x={168}
      w={352}
      h={112}
      onClick="onRecruitTen"
    />
  </node>
)

/** The chosen one stands in the mouth at once. */
const Picker = () => (
  <node bind="selectHero" active={false}>
    <List
      bind="heroList"
      y={188}
      w={720}
      h={190}
      horizontal
      centered
      spacing={22}
      padding={14}
      repeat
      item={<HeadCell size={116} named />}
      onSelect="onHeroListItemSelected"
    />
    <PieceButton name="cancel" piece="btn-steel" x={-236} w={150} h={92} onClick="CloseSelectPartner">
      <Piece piece="close" y={4} w={58} h={58} />
    </PieceButton>
    <GreenButton
      name="confirm"
      langId="Activity.makeWish"
      x={92}
      w={470}
      h={108}
      size={42}
      onClick="onHeroConfirm"
    >
      <Piece piece="heart" x={-196} y={4} w={56} h={56} angle={10} />
    </GreenButton>
  </node>
)

/**
 * The invitation to make a wish, shown while nobody is selected. It starts hidden, and
 * `hidePicker` turns it on when the page finds no wish. Its button calls the same method as a tap
 * on the wish's cell in the strip, which fills the list before the picker is seen.
 */
const Prompt = () => (
  <node bind="choiceHero" active={false}>
    <Piece piece="glow-gold" w={640} h={230} opacity={150} />
    <GreenButton
      name="choose"
      langId="Activity.chooseWish"
      w={520}
      h={108}
      size={42}
      onClick="OnClickedSetWishParter"
    />
  </node>
)

/**
 * Everything one event has to supply for its page. Whatever else is passed goes to the root node
 * together with the component.
 */
interface EventProps extends MouthProps {
  /**
   * Set on the component as a field. It picks the row of `recruit` with the costs and prizes and
   * the candidates in `recruit_activity`, so the same layout serves several events.
   */
  recruitID: RecruitType
  /**
   * The order counts: the first path goes to the single draw, the second to the draw of ten. Both
   * are plain strings, so the compiler does not notice when they are swapped.
   */
  badges: [once: string, ten: string]
}

/** The place of an event, behind all of its pages. */
export const EventGround = ({ image }: { image: string }) => (
  <Bottom bottom={GROUND} h={0}>
    <node use={<Grow above={0.07} zoom={0.02} />}>
      <Sprite
        name="background"
        image={image}
        ay={0}
        y={-PLACE.ground - 16}
        w={PLACE.w}
        h={PLACE.h}
        sizeMode="fill"
        use={[<BlockInput />, <Cover />]}
      />
    </node>
  </Bottom>
)

/** The recruiting page of an event's hub, which fills the screen. */
export const EventRecruiting = ({
  recruitID,
  badges,
  open,
  full,
  tongue,
  children,
  ...props
}: EventProps & NodeProps) => (
  <ActivityRecruitComp name="recruiting" recruitID={recruitID} {...props} use={<Stretch />}>
    <Bottom bottom={GROUND} h={0}>
      <node use={<Grow above={0.07} />}>
        <node use={<Grow above={0.5} zoom={0.08} />}>
          <Mouth open={open} full={full} tongue={tongue}>
            {children}
          </Mouth>
          <node bind="bars">
            <Prizes />
          </node>
        </node>
      </node>
    </Bottom>
    <Top top={84} h={56}>
      <node bind="bars">
        <Piece piece="capsule" x={-242} w={204} h={44}>
          <Piece piece="clock" x={-88} w={46} h={46} />
          <LangTitle bind="activityCD" langId="Public.DayHour" x={16} w={150} h={32} size={22} />
        </Piece>
        <Piece piece="row" x={246} w={220} h={56} />
        <Checkbox bind="skipToggle" langId="Activity.跳过" x={246} w={200} />
        <Entry
          name="gifts"
          icon="atlas-Icons:feature_welfare"
          langId="Wheel.TogTxt2"
          x={-300}
          y={-92}
          onClick="gotoGiftShop"
        />
      </node>
    </Top>
    <Bottom bottom={BAR + 78} h={0}>
      <node bind="bars">
        <Recruiting badges={badges} />
        <Picker />
        <Prompt />
      </node>
    </Bottom>
  </ActivityRecruitComp>
)
