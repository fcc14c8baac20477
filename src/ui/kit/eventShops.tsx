import type { NodeProps } from '@/engine/layout'
import { Arrange } from '@/engine/widgets/arrange'
import { Stretch } from '@/engine/widgets/stretch'
import { ActivityShopCell, ActivityShopComp } from '@/ui/activities/activityShopComp'
import { ActivitySkinGiftComp } from '@/ui/activities/activitySkinGiftComp'
import { GreenButton, YellowButton } from './buttons'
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

interface EventProps extends NodeProps {
  /** The activity group. */
  groupID: number
}

const Goods = () => (
  <Row of={ActivityShopCell} w={206} h={262}>
    <ItemCell bind="reward" y={34} size={104} named />
    <LangText bind="limit" langId="Activity.剩余次数" y={-56} w={190} h={24} size={18} fill={QUIET} />
    <GreenButton y={-99} w={178} h={56} onClick="buy">
      <Icon bind="coin" x={-52} y={3} w={42} h={42} />
      <Amount bind="price" x={22} y={3} w={100} h={34} size={25} />
    </GreenButton>
  </Row>
)

/** The exchange of an event, in all the room of its parent. */
export const EventShop = (props: EventProps) => (
  <ActivityShopComp {...props} use={<Stretch />}>
    <Top top={10} h={50}>
      <ActivityClock bind="clock" units="^3>" w={250} />
    </Top>
    <Fill top={70} bottom={10} side={14}>
      <List bind="shopList" fill item={<Goods />} across={3} spacing={10} centered />
    </Fill>
  </ActivityShopComp>
)

/** A look with what comes with it, in all the room of its parent. */
export const SkinGift = (props: EventProps) => (
  <ActivitySkinGiftComp {...props} use={<Stretch />}>
    <Top top={10} h={50}>
      <ActivityClock bind="clock" units="^3" w={250} />
    </Top>
    <node y={70}>
      <Piece piece="glow-gold" w={480} h={480} />
      <ItemCell bind="skinItem" size={220} named />
    </node>
    <Bottom bottom={240} h={60}>
      <Bonus bind="attNode" y={16} w={300} h={28} />
      <Bonus bind="attNode" y={-16} w={300} h={28} />
    </Bottom>
    <Bottom bottom={122} h={104}>
      <Arrange fit={false} centered spacingX={18} w={348} h={98}>
        {[1, 2, 3].map(() => (
          <ItemCell bind="OtherItems" size={98} />
        ))}
      </Arrange>
    </Bottom>
    <Bottom bottom={16} h={92}>
      <YellowButton bind="purchaseBtn" bindText="price" w={340} h={92} onClick="purchase" />
    </Bottom>
  </ActivitySkinGiftComp>
)
