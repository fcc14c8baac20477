/*
 * Lays out the shop screen: a stall with its keeper on top, goods below it, and a bar with three
 * tabs at the bottom. The goods area holds two lists, small slots three across and costume booths
 * two across, with a shutter that can cover both. Slot and Booth wrap the same ShopSlot and repeat
 * most of its bind names, so a renamed bind has to change in both layouts. Stall and goods area
 * grow by the same share on tall phones, which keeps their edges together.
 */
import * as goods from '@/config/goods'
import { LoadNode } from '@/core/res/loadNode'
import { Mask } from '@/engine/pictures/mask'
import { Sprite } from '@/engine/pictures/sprite'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Button } from '@/engine/widgets/button'
import { Stretch } from '@/engine/widgets/stretch'
import { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { ShopSlot } from '@/shop/market/shopSlot'
import { ShopView } from '@/shop/market/shopView'
import { Dweller } from '@/ui/figures/dweller'
import { GoodItem } from '@/ui/items/goodItem'
import { PieceButton } from '@/ui/kit/buttons'
import { ItemCount } from '@/ui/kit/cells'
import { Icon } from '@/ui/kit/icons'
import { Amount, Discount, LangText, LangTitle } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Bottom, Fill, Top } from '@/ui/kit/pages'
import { Part, Picture, Piece } from '@/ui/kit/pictures'
import { INK, PLAIN_FRAME } from '@/ui/kit/style'
import { Cover } from '@/ui/sight/cover'
import { FullScreen } from '@/ui/widgets/fullScreen'
import { Grow } from '@/ui/widgets/grow'

/** The price hangs below the board; a tap on it buys. */
const Price = ({ y, w = 156 }: { y: number; w?: number }) => (
  <Sprite bind="tag" name="buy" y={y} w={w} h={50} sizeMode="fill" use={<Button onClick="buy" />}>
    <Icon bind="coin" x={-w / 2 + 24} y={3} w={46} h={46} />
    <Amount bind="price" x={20} y={3} w={w - 62} h={32} size={27} fill={INK} edge={0} />
  </Sprite>
)

/**
 * Shared by Slot and Booth, which differ only in where they put it. The tilt of 12 is set on the
 * sprite, so the discount text inside turns with it.
 */
const Off = ({ x, y }: { x: number; y: number }) => (
  <Sprite bind="burst" x={x} y={y} w={76} h={76} angle={12} sizeMode="fill">
    <Discount bind="discount" w={66} h={30} size={23} />
  </Sprite>
)

/** A good on its shelf: lamp, item, name on the board, price below it. */
const Slot = () => (
  <ShopSlot w={213} h={190}>
    <Sprite bind="niche" w={214} h={190} sizeMode="fill" />
    <node bind="offer">
      <GoodItem bind="item" y={43} w={94} h={94} use={<Button onClick="tellMore" />}>
        <Icon name="quality" icon={PLAIN_FRAME} w={94} h={94} />
        <Icon name="icon" y={1} w={72} h={72} />
        <Amount name="num" align="right" x={42} y={-32} w={86} h={30} size={23} />
        <node name="name" y={-77}>
          <LangTitle name="title" w={206} h={26} size={19} edge={0} />
        </node>
      </GoodItem>
      <Price y={-69} />
      <Off x={-66} y={58} />
    </node>
  </ShopSlot>
)

/** A costume on somebody who shows it off. */
const Booth = () => (
  <ShopSlot w={320} h={300}>
    <Part bind="niche" part="Market:booth" w={320} h={300} />
    <node bind="offer">
      <GoodItem bind="item" y={36} w={180} h={180} use={<Button onClick="tellMore" />}>
        <Icon name="quality" icon={PLAIN_FRAME} w={172} h={172} />
        <node name="name" y={-122}>
          <LangTitle name="title" w={300} h={28} size={22} edge={0} />
        </node>
      </GoodItem>
      <node y={-50} scale={1.16}>
        <LoadNode bind="figure" />
      </node>
      <Price y={-124} w={190} />
      <Off x={-110} y={96} />
    </node>
  </ShopSlot>
)

/**
 * Pairs of keeper and title key. The keeper must also be the name of a picture in the HeadIcon
 * atlas, since both states of a tab build their icon from it.
 */
const TABS = [
  ['cheesy', 'Shop.BlackMarket'],
  ['luna', 'Shop.MysteryShop'],
  ['gala', 'Shop.SkinShop'],
]

/**
 * Indexes 0 to 2 give the names tab1 to tab3 and the positions -240, 0 and 240, so three tabs of
 * 240 fill the width of 720; a fourth would need other widths and another offset. Each tab holds
 * two complete looks, off and on, and the Toggle refers to them by name, which is why those child
 * names must stay.
 */
const Tabs = () => (
  <ToggleGroup bind="tabs" onChoose="choose">
    {TABS.map(([keeper, langId], i) => (
      <Toggle name={`tab${i + 1}`} x={(i - 1) * 240} w={240} h={132} checkMark="@on" background="@off">
        <node name="off">
          <Piece piece="nav-off" y={-12} w={226} h={96} />
          <Picture icon={`atlas-HeadIcon:${keeper}`} y={4} w={76} h={76} />
          <LangTitle langId={langId} y={-42} w={212} h={28} size={21} />
        </node>
        <node name="on" active={false}>
          <Piece piece="nav-on" y={9} w={244} h={150} />
          <Picture icon={`atlas-HeadIcon:${keeper}`} y={26} w={104} h={104} />
          <LangTitle langId={langId} y={-38} w={226} h={34} size={27} />
        </node>
      </Toggle>
    ))}
  </ToggleGroup>
)

/** New goods before their time. */
const Restock = () => (
  <PieceButton bind="restock" piece="btn-yellow" x={212} y={-446} w={244} h={84} onClick="refreshGoods">
    <Picture icon="atlas-Icons:restock" x={-84} y={5} w={58} h={58} />
    <LangTitle langId="shop.刷新" x={28} y={19} w={164} h={34} size={29} />
    <LangTitle
      bindNode="free"
      langId="Shop.FreeRefresh"
      x={28}
      y={-12}
      w={164}
      h={26}
      size={20}
      fill="#fff3a0"
    />
    <node bind="costNode" x={28} y={-12}>
      <Icon bind="costIcon" x={-62} w={30} h={30} />
      <Amount bind="cost" langId="Pubiic.Prog" x={14} w={120} h={28} size={20} />
    </node>
  </PieceButton>
)

/**
 * Parts with ay = 1 hang from their upper edge, so y runs downwards from the top of the stall: the
 * front covers 0 to -500, the hatch -140 to -410. The mask on the hatch cuts off whatever of the
 * keeper reaches outside it. In Restock the free label and the cost node share the spot (28, -12),
 * so showing both at once would print one over the other.
 */
const Stall = () => (
  <node name="stall">
    <Sprite bind="back" ay={1} y={212} w={720} h={1772} sizeMode="fill" use={<Cover />} />
    <node name="hatch" y={-140} ay={1} w={630} h={270} use={<Mask />}>
      <node x={-150} y={140}>
        <LoadNode use={<Dweller bind="keeper" />} />
      </node>
    </node>
    <Sprite bind="front" ay={1} w={720} h={500} sizeMode="fill" />
    <Part part="Market:marquee" x={-48} y={-52} w={360} h={76}>
      <LangTitle bind="heading" y={1} w={300} h={38} size={31} fill="#ffe48a" edge={0} />
    </Part>
    <Piece bindNode="bubble" piece="bubble" x={132} y={-250} w={330} h={110}>
      <LangText langId="Shop.Refreshed" y={10} w={290} h={64} size={23} />
    </Piece>
    <Piece bindNode="clock" piece="tag" y={-460} w={340} h={44}>
      <Piece piece="clock" x={-146} w={44} h={44} />
      <LangText bind="countdown" langId="Shop.autoRefresh" x={16} w={270} h={32} size={22} fill="#fff4dc" />
    </Piece>
    <Restock />
  </node>
)

/**
 * Together 21 × 38 = 798, more than the 606 of the goods area, because that area grows on tall
 * phones. The spare 192 lasts until the area's share of 56 % exceeds it, at about 342 of extra
 * screen height; beyond that a lowered shutter would leave a gap.
 */
const SLATS = 21
/**
 * Also the step between slats: with the shutter anchored at its lower edge, slat 0 is centred at
 * 19 and slat 20 at 779, which fills 0 to 798 without gaps. The shutter's resting place is just
 * above the masked area, so it is out of sight until it is moved down, and its BlockInput then
 * keeps taps from the goods behind it.
 */
const SLAT = 38

/** Rolls down from the upper edge of the shelves. */
const Shutter = () => (
  <node name="door" use={[<Stretch />, <Mask />]}>
    <Top w={640} h={0}>
      <node bind="shutter" ay={0} w={640} h={SLATS * SLAT} use={<BlockInput />}>
        {Array.from({ length: SLATS }, (_, i) => (
          <Part part="Market:slat" y={(i + 0.5) * SLAT} w={640} h={SLAT} />
        ))}
      </node>
    </Top>
  </node>
)

/** Of a tall phone's extra height the sky gets 44 %, the shelves the rest. */
const SKY = 0.44

/**
 * The goods area reaches from -157 - 303 = -460 up to 146, while the stall front ends at 640 - 500
 * = 140, so the two overlap by 6 and no gap shows. Both use the same value for above; changing
 * only one would pull them apart on tall phones. Three slots of 213 take 639 and two booths of 320
 * take 640 of the width of 640. The gold and chocolate counts stand at the same x, so only one of
 * them can be shown at a time.
 */
export default (
  <ShopView>
    <node name="Screen" use={[<FullScreen />, <BlockInput />]}>
      <Fill>
        <node y={640} use={<Grow above={SKY} />}>
          <Stall />
        </node>
        <node bind="hold" y={-157} w={640} h={606} use={<Grow above={SKY} share={1 - SKY} />}>
          <List bind="shelves" fill item={<Slot />} across={3} spacing={0} padding={0} />
          <List bind="booths" fill item={<Booth />} across={2} spacing={0} padding={0} />
          <Shutter />
        </node>
      </Fill>
      <Bottom h={180}>
        <Sprite image="res/ui/Shop/texture/tail" w={720} h={180} sizeMode="fill" />
      </Bottom>
      <Bottom h={132}>
        <Piece piece="nav-bar" w={720} h={132} use={<BlockInput />} />
        <Tabs />
      </Bottom>
      <Top h={80}>
        <PieceButton name="back" piece="back" x={-316} w={60} h={60} onClick="Back" />
        <ItemCount bindNode="goldCount" goodID={goods.gold} x={252} w={190} onAdd="addMoney" />
        <ItemCount bindNode="chocolateCount" goodID={goods.chocolate} x={252} w={190} onAdd="addMoney" />
      </Top>
    </node>
  </ShopView>
)
