/*
 * Lays out the hub of a Halloween event: one full screen with four pages on a common ground, a top
 * row for the way back and the gold, and a bar of tabs. HalloweenView holds the pages and takes
 * the taps of the top row. The recruiting page has a scene of its own, while gifts, costumes and
 * exchange put their lists on the same kind of sheet with a pumpkin looking on.
 */
import { ActivityGroup } from '@/activity/group'
import { HalloweenView } from '@/activity/halloween/halloweenView'
import * as goods from '@/config/goods'
import { EventGround, EventRecruiting } from '@/shop/recruit/eventLayout'
import { RecruitType } from '@/shop/recruit/messages'
import { Guest } from '@/ui/figures/guestLayout'
import { PieceButton } from '@/ui/kit/buttons'
import { ItemCount } from '@/ui/kit/cells'
import { EventShop, SkinGift } from '@/ui/kit/eventShops'
import { GroupList, HubBar, HubPage, HubSheet, Saying } from '@/ui/kit/hubs'
import { LangTitle } from '@/ui/kit/labels'
import { Top } from '@/ui/kit/pages'
import { Part } from '@/ui/kit/pictures'
import { RedDotConfig } from '@/ui/redDotConfig'
import { FullScreen } from '@/ui/widgets/fullScreen'
import { BreatheAnim } from '@/ui/widgets/loops'

/**
 * Colour of the three sheets, kept in one place so that they match.
 */
const PURPLE = 0xa878e8

/**
 * Takes a bare name without folder: 'tongue' gives res/ui/Activity/texture/tongue.
 */
const picture = (name: string) => `res/ui/Activity/texture/${name}`

/** Little Jack and two bed sheets wait for sweets. */
const Children = () => (
  <>
    <Guest who="jack" x={-284} y={-18} size={1.62} />
    <node x={308} y={26} use={<BreatheAnim duration={1.2} swell={0.02} />}>
      <Part part="Halloween:ghost-mint" ay={0} w={104} h={146} />
    </node>
    <node x={244} y={-22} use={<BreatheAnim duration={1.4} swell={0.02} />}>
      <Part part="Halloween:ghost-white" ay={0} w={134} h={188} />
    </node>
  </>
)

/** Beside the gold: what this page takes. */
const Coins = ({ name, goodID }: { name: string; goodID: number }) => (
  <Top h={80}>
    <ItemCount name={name} goodID={goodID} x={66} w={166} />
  </Top>
)

/**
 * Tabs stand in the order of the pages: recruiting, gifts, costumes, exchange. Keep both in step
 * when one is added or moved. The gold belongs to the top row and stays on whichever page is open,
 * but Coins sits inside recruiting and exchange, because each takes a different good. At x 66 it
 * ends at 149, and the gold begins at 164, so a wider count would run into it.
 */
export default (
  <HalloweenView>
    <node name="Page" use={<FullScreen />}>
      <EventGround image={picture('pumpkin-night')} />
      <HubPage name="recruiting">
        <EventRecruiting
          recruitID={RecruitType.RT_HALLOWEEN}
          badges={[RedDotConfig.HalloweenRecruitFree(), RedDotConfig.HalloweenRecruitTen()]}
          open={picture('pumpkin')}
          full={picture('pumpkin-chewing')}
          tongue={picture('tongue')}
        >
          <Children />
        </EventRecruiting>
        <Coins name="assetTicketNum" goodID={goods.eventTicket} />
      </HubPage>
      <HubPage name="gifts">
        <HubSheet onlooker={picture('pumpkin')} color={PURPLE}>
          <GroupList group={ActivityGroup.HALLOWEEN_PACKS} says="Halloween.gifts" />
        </HubSheet>
      </HubPage>
      <HubPage name="costumes">
        <HubSheet onlooker={picture('pumpkin')} color={PURPLE}>
          <Saying langId="Halloween.costumes" />
          <SkinGift groupID={ActivityGroup.HALLOWEEN_SKINS} />
        </HubSheet>
      </HubPage>
      <HubPage name="exchange">
        <HubSheet onlooker={picture('pumpkin')} color={PURPLE}>
          <Saying langId="Halloween.exchange" />
          <EventShop groupID={ActivityGroup.HALLOWEEN_SHOP} />
        </HubSheet>
        <Coins name="pumpkinCoinNum" goodID={goods.pumpkinCoin} />
      </HubPage>
      <Top h={80}>
        <PieceButton name="back" piece="back" x={-316} w={60} h={60} onClick="Back" />
        <LangTitle langId="Activity.万圣节标题" align="left" x={-276} w={200} h={46} size={33} />
        <ItemCount name="assetGoldNum" goodID={goods.gold} x={256} w={184} onAdd="onAddGold" />
      </Top>
      <HubBar
        tabs={[
          { icon: 'feature_recruit', langId: 'Activity.招募', badge: RedDotConfig.HalloweenRecruit() },
          { icon: 'feature_welfare', langId: 'Activity.万圣节礼包', badge: RedDotConfig.HalloweenGift() },
          { icon: 'feature_skins', langId: 'Activity.万圣节皮肤' },
          { icon: 'feature_exchange', langId: 'Activity.万圣节商店' },
        ]}
      />
    </node>
  </HalloweenView>
)
