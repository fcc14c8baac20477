/*
 * Lays out two pages of an event, an exchange with a grid of offers and a single look sold with
 * its extras. The activity group goes through the spread props to `ActivityShopComp` or
 * `ActivitySkinGiftComp`, which get their parts by `bind` name. Both pages have the clock at the
 * top edge. Names repeat on purpose in the second: two lines share `attNode` and three cells share
 * `OtherItems`, so that one name stands for all of them.
 */
import { LoadNode } from '@/core/res/loadNode'
import type { NodeProps } from '@/engine/layout'
import { Sprite } from '@/engine/pictures/sprite'
import { Arrange } from '@/engine/widgets/arrange'
import { Button } from '@/engine/widgets/button'
import { Stretch } from '@/engine/widgets/stretch'
import { ActivityShopCell, ActivityShopComp } from '@/ui/activities/activityShopComp'
import { ActivitySkinGiftComp } from '@/ui/activities/activitySkinGiftComp'
import { Grow } from '@/ui/widgets/grow'
import { YellowButton } from './buttons'
import { ItemCell } from './cells'
import { Bonus } from './growth'
import { Icon } from './icons'
import { Amount, LangText } from './labels'
import { List } from './lists'
import { ActivityClock } from './offers'
import { Bottom, Fill, Top } from './pages'
import { Piece } from './pictures'
import { Row } from './rows'
import { QUIET } from './style'

/**
 * Shared by both pages. A `use` passed along is replaced by the `Stretch` set after the spread.
 */
interface EventProps extends NodeProps {
  /** The activity group. */
  groupID: number
}

/**
 * One offer in the grid, unlike the `Goods` of the cells, which is a whole list. Only the price
 * plate takes a press, as the `Button` sits on `tag` and not on the row. The heights are tight:
 * the named cell of 104 is about 152 high and ends near -42, the limit begins at -44, and the
 * plate reaches from -71 to -127 in a row that ends at -131.
 */
const Goods = () => (
  <Row of={ActivityShopCell} w={216} h={262}>
    <ItemCell bind="reward" y={34} size={104} named />
    <LangText bind="limit" langId="Activity.剩余次数" y={-56} w={190} h={24} size={18} fill={QUIET} />
    <Sprite bind="tag" name="buy" y={-99} w={178} h={56} sizeMode="fill" use={<Button onClick="buy" />}>
      <Icon bind="coin" x={-58} y={3} w={46} h={46} />
      <Amount bind="price" x={22} y={3} w={106} h={36} size={28} edge={0} />
    </Sprite>
  </Row>
)

/** The exchange of an event, in all the room of its parent. */
export const EventShop = (props: EventProps) => (
  <ActivityShopComp {...props} use={<Stretch />}>
    <Top top={-20} h={44}>
      <ActivityClock bind="clock" units="^3" w={230} />
    </Top>
    <Fill top={30} bottom={16} side={16}>
      <List bind="shopList" fill stretch={1.35} item={<Goods />} across={3} spacing={10} centered />
    </Fill>
  </ActivityShopComp>
)

/** A look with what comes with it, in all the room of its parent. */
export const SkinGift = (props: EventProps) => (
  <ActivitySkinGiftComp {...props} use={<Stretch />}>
    <Top top={-20} h={44}>
      <ActivityClock bind="clock" units="^3" w={230} />
    </Top>
    <node y={20} use={<Grow above={0.5} zoom={0.07} />}>
      <Piece piece="glow-gold" x={-163} w={560} h={620} />
      <Piece piece="podium" x={-163} y={-196} w={280} h={92} />
      <LoadNode bind="figure" x={-163} y={-176} scale={2.1} />
      <node x={148}>
        <Piece piece="row" y={38} w={310} h={480} />
        <ItemCell bind="skinItem" y={150} size={130} named />
        <Bonus bind="attNode" y={22} w={240} h={30} />
        <Bonus bind="attNode" y={-12} w={240} h={30} />
        <Arrange fit={false} centered spacingX={8} y={-104} w={300} h={92}>
          {[1, 2, 3].map(() => (
            <ItemCell bind="OtherItems" size={92} />
          ))}
        </Arrange>
      </node>
    </node>
    <Bottom bottom={16} h={92}>
      <YellowButton bind="purchaseBtn" bindText="price" w={340} h={92} onClick="purchase" />
    </Bottom>
  </ActivitySkinGiftComp>
)
