/*
 * Builds the page of deals: a caption, three tabs and a list with two cards side by side. The
 * `bind` names must match the fields of `DealCard` and `DailyDealComp`, and the handler names
 * their methods, because the layout refers to them only by string.
 */
import { Sprite } from '@/engine/pictures/sprite'
import { Arrange } from '@/engine/widgets/arrange'
import { Stretch } from '@/engine/widgets/stretch'
import { Badge } from '@/ui/kit/badges'
import { GreenButton } from '@/ui/kit/buttons'
import { LangText, LangTitle } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Slot } from '@/ui/kit/offers'
import { Fill, Top } from '@/ui/kit/pages'
import { Piece } from '@/ui/kit/pictures'
import { kit, QUIET } from '@/ui/kit/style'
import { Tabs } from '@/ui/kit/tabs'
import { RedDotConfig } from '@/ui/redDotConfig'
import { Caption, LINE, Tray } from '../centre/layout'
import { DailyDealComp } from './dailyDealComp'
import { DealCard } from './dealCard'

/**
 * Two cards side by side take 2 × 316 = 632, which the width of the tray has to hold.
 */
const CARD = { w: 316, h: 272 }

/**
 * The three slots share the name `cells` and fill that array in order, so a card shows three drops
 * at most. With their gaps they take 3 × 88 + 2 × 10 = 284 of the 300 available.
 */
const Deal = () => (
  <DealCard {...CARD} use={<Sprite image={kit('row')} sizeMode="fill" />}>
    <LangTitle bind="heading" y={106} w={290} h={36} size={26} />
    <Arrange fit={false} centered spacingX={10} y={38} w={300} h={88}>
      <Slot bind="cells" size={88} />
      <Slot bind="cells" size={88} />
      <Slot bind="cells" size={88} />
    </Arrange>
    <LangText bind="counter" langId="Activity.限购" y={-28} w={280} h={26} size={20} fill={QUIET} />
    <GreenButton bind="buyBtn" name="buy" bindText="price" y={-84} w={230} h={74} size={30} onClick="buy">
      <Badge bindNode="reddot" />
    </GreenButton>
  </DealCard>
)

/**
 * The order of the tabs carries meaning: `choosePeriod` turns index 0, 1, 2 into period 1, 2, 3.
 * Moving a tab would show another period's packs under its label.
 */
export const DealsPage = () => (
  <DailyDealComp use={<Stretch />}>
    <Caption title="Welfare.DailyDeal.title">
      <LangText langId="Welfare.DailyDeal.tips" {...LINE} />
    </Caption>
    <Tray>
      <Top top={14} h={58}>
        <Tabs
          bind="periods"
          w={600}
          h={58}
          onChoose="choosePeriod"
          tabs={[
            { name: 'daily', langId: 'WelfareView.Daygift', badge: RedDotConfig.DailyGift() },
            { name: 'weekly', langId: 'WelfareView.Weekgift' },
            { name: 'monthly', langId: 'WelfareView.Monthgift' },
          ]}
        />
      </Top>
      <Fill top={68} bottom={12} side={10}>
        <Piece piece="inner" w={1} h={1} use={<Stretch />} />
        <Fill top={6} bottom={8} side={6}>
          <List bind="packs" fill across={2} item={<Deal />} />
        </Fill>
      </Fill>
    </Tray>
  </DailyDealComp>
)
