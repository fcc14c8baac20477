/*
 * Builds the welfare screen: two currency counters on top, the cabinet and keys, and a stack of
 * full-size pages. Each page is described in a list and handed to a `Later` component on its own
 * holder node.
 */
import { ActivityGroup } from '@/activity/group'
import * as goods from '@/config/goods'
import type { Layout } from '@/engine/layout'
import { Stretch } from '@/engine/widgets/stretch'
import { ItemCount } from '@/ui/kit/cells'
import { Page, Top } from '@/ui/kit/pages'
import { Later } from '@/ui/widgets/later'
import { CardsPage } from '@/welfare/cards/layout'
import { Cabinet, Keys } from '@/welfare/centre/layout'
import { WelfareView } from '@/welfare/centre/welfareView'
import { DealsPage } from '@/welfare/deals/layout'
import { FundPage } from '@/welfare/fund/layout'
import { PassProgramme } from '@/welfare/passes/layout'
import { WAR_ORDER_TYPE } from '@/welfare/rules'
import { SignInPage } from '@/welfare/signIn/layout'
import { TopUpsPage } from '@/welfare/topUps/layout'
import { VipPage } from '@/welfare/vip/layout'

/**
 * Pulled out by name because the four pass pages below use one layout and differ in this type
 * alone.
 */
const { WOT_ARENA, WOT_DUP, WOT_TOWER, WOT_BOSS } = WAR_ORDER_TYPE

/** In the order of `WELFATE_TYPE`. */
const pages: Layout[] = [
  <SignInPage />,
  <DealsPage />,
  <CardsPage />,
  <VipPage />,
  <TopUpsPage
    group={ActivityGroup.GOLDEN_FRIEND}
    title="Welfare.show.friend"
    line="Welfare.show.friendLine"
  />,
  <FundPage />,
  <PassProgramme type={WOT_ARENA} />,
  <PassProgramme type={WOT_DUP} />,
  <PassProgramme type={WOT_TOWER} />,
  <PassProgramme type={WOT_BOSS} />,
  <TopUpsPage group={ActivityGroup.TOP_UPS} title="Welfare.show.topUps" line="Welfare.show.topUpsLine" />,
]

/**
 * The holders keep the order of `pages` and all start inactive, so none shows until the view
 * activates it. Inserting or moving an entry shifts the index of those after it, which must stay
 * in step with the type numbers.
 */
export default (
  <WelfareView>
    <Page title="Activity.福利">
      <Top h={80}>
        <ItemCount goodID={goods.cash} x={62} w={186} onAdd="onAddMoneyBtnClicked" />
        <ItemCount goodID={goods.gold} x={258} w={186} onAdd="onAddGoldBtnClicked" />
      </Top>
      <Cabinet bind="television" />
      <Keys />
      {pages.map(page => (
        <node bind="pages" active={false} use={[<Stretch />, <Later page={page} />]} />
      ))}
    </Page>
  </WelfareView>
)
