/*
 * Lays out a full-screen event with six pages over one background and a bar of six tabs. Each tab
 * carries the activity group it stands for, and most pages hand the same group to the list, boss
 * or shop inside them. Four of the pages share one look, a blue sheet with a hippo looking on.
 * Badges come from the red dot settings and texts from language ids, so nothing shown is written
 * here directly.
 */
import { ActivityGroup } from '@/activity/group'
import { ActivityChallengeHeroView } from '@/activity/heroChallenge/activityChallengeHeroView'
import * as goods from '@/config/goods'
import { ActivityBoss } from '@/explore/worldBoss/activityLayout'
import { EventGround, EventRecruiting } from '@/shop/recruit/eventLayout'
import { RecruitType } from '@/shop/recruit/messages'
import { PieceButton } from '@/ui/kit/buttons'
import { ItemCount } from '@/ui/kit/cells'
import { EventShop } from '@/ui/kit/eventShops'
import { GroupList, HubBar, HubPage, HubSheet, Saying } from '@/ui/kit/hubs'
import { Top } from '@/ui/kit/pages'
import { RedDotConfig } from '@/ui/redDotConfig'
import { FullScreen } from '@/ui/widgets/fullScreen'

/**
 * Gives each page's activity group a short name, the same as the `name` of its `HubPage`. Tabs and
 * page contents both read from here, so the two cannot drift apart. `recruiting` is used by its
 * tab alone, since that page is set up by a `RecruitType` instead.
 */
const groups = {
  recruiting: ActivityGroup.HERO_RECRUITING,
  gifts: ActivityGroup.HERO_PACKS,
  boss: ActivityGroup.HERO_CHALLENGE,
  logins: ActivityGroup.HERO_LOGINS,
  tasks: ActivityGroup.HERO_TASKS,
  exchange: ActivityGroup.HERO_SHOP,
}

/**
 * A number in the form 0xRRGGBB, not a string like the colours of the SVG drawings.
 */
const BLUE = 0x5a9cf0

/**
 * Builds the path of a picture from its bare name, without an ending: 'hippo' becomes
 * 'res/ui/Activity/texture/hippo'.
 */
const picture = (name: string) => `res/ui/Activity/texture/${name}`

/**
 * The back button and the bar stand beside the pages, not inside one, so they belong to the whole
 * screen. The counters for gold and coins sit inside their own page and go with it. A page names
 * no group and a tab names no page, so a new page needs an entry in `groups`, a `HubPage` and a
 * tab; both lists now run in the same order. The shop's tab is the one without a badge.
 */
export default (
  <ActivityChallengeHeroView>
    <node name="Page" use={<FullScreen />}>
      <EventGround image={picture('hero-roofs')} />
      <HubPage name="recruiting">
        <EventRecruiting
          recruitID={RecruitType.RT_HERO_CHALLENGE}
          badges={[RedDotConfig.HeroChallengeRecruitFree(), RedDotConfig.HeroChallengeRecruitTen()]}
          open={picture('hippo')}
          full={picture('hippo-chewing')}
          tongue={picture('tongue')}
        />
        <Top h={80}>
          <ItemCount name="gold" goodID={goods.gold} x={256} w={184} onAdd="onAddGold" />
        </Top>
      </HubPage>
      <HubPage name="gifts">
        <HubSheet onlooker={picture('hippo')} color={BLUE}>
          <GroupList group={groups.gifts} says="HeroChallenge.gifts" />
        </HubSheet>
      </HubPage>
      <HubPage name="boss">
        <ActivityBoss groupID={groups.boss} />
      </HubPage>
      <HubPage name="logins">
        <HubSheet onlooker={picture('hippo')} color={BLUE}>
          <GroupList group={groups.logins} says="HeroChallenge.logins" isDaily />
        </HubSheet>
      </HubPage>
      <HubPage name="tasks">
        <HubSheet onlooker={picture('hippo')} color={BLUE}>
          <GroupList group={groups.tasks} says="HeroChallenge.tasks" />
        </HubSheet>
      </HubPage>
      <HubPage name="exchange">
        <HubSheet onlooker={picture('hippo')} color={BLUE}>
          <Saying langId="HeroChallenge.exchange" />
          <EventShop groupID={groups.exchange} />
        </HubSheet>
        <Top h={80}>
          <ItemCount name="exchangeCoin1" goodID={goods.heroCoin} x={66} w={166} />
          <ItemCount name="exchangeCoin2" goodID={goods.championCoin} x={256} w={166} />
        </Top>
      </HubPage>
      <Top h={80}>
        <PieceButton name="back" piece="back" x={-316} w={60} h={60} onClick="Back" />
      </Top>
      <HubBar
        tabs={[
          {
            icon: 'feature_recruit',
            langId: 'Activity.招募',
            badge: RedDotConfig.HeroChallengeRecruit(),
            group: groups.recruiting,
          },
          {
            icon: 'feature_welfare',
            langId: 'Wheel.TogTxt2',
            badge: RedDotConfig.HeroChallengeGift(),
            group: groups.gifts,
          },
          {
            icon: 'feature_boss',
            langId: 'HeroChallenge.Boss',
            badge: RedDotConfig.HeroChallengeDmgTask(),
            group: groups.boss,
          },
          {
            icon: 'feature_sign_in',
            langId: 'Wheel.TogTxt4',
            badge: RedDotConfig.HeroChallengeLoginReward(),
            group: groups.logins,
          },
          {
            icon: 'feature_tasks',
            langId: 'Wheel.TogTxt5',
            badge: RedDotConfig.HeroChallengeActivityTask(),
            group: groups.tasks,
          },
          { icon: 'feature_exchange', langId: 'Activity.万圣节商店', group: groups.exchange },
        ]}
      />
    </node>
  </ActivityChallengeHeroView>
)
