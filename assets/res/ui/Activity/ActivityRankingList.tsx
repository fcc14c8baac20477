/*
 * Lays out a ranking page whose contests become the floats of a parade page. The list bound to
 * ranks shows the places, and one more Ranked row, bound to own, stays below it, so both share a
 * single layout. Under them a strip of buttons leads to the rewards, the shop and the contest.
 */
import { ActivityRankView, contests } from '@/activity/ranking/activityRankView'
import { Ranked, Tiers } from '@/ui/activities/rankLayout'
import { BlueButton, GreenButton, YellowButton } from '@/ui/kit/buttons'
import { List } from '@/ui/kit/lists'
import { Bottom, Fill } from '@/ui/kit/pages'
import { ParadePage } from '@/ui/kit/parade'
import { Picture } from '@/ui/kit/pictures'

/**
 * The foot is stacked by hand: the own row reaches up to 100 + 82 = 182, so the list stops at 186,
 * one spacing of 4 above it. Change the three numbers together.
 */
export default (
  <ActivityRankView>
    <ParadePage
      floats={contests.map(({ float }) => float)}
      title="battleUI001.活动排行榜"
      onBack="Close"
      units="^3"
    >
      <Fill top={28} bottom={186} side={28}>
        <List bind="ranks" fill item={<Ranked />} spacing={4} empty="Activity.nobodyRanked" />
      </Fill>
      <Bottom bottom={100} h={82}>
        <Ranked bind="own" />
      </Bottom>
      <Bottom bottom={14} h={80}>
        <YellowButton name="rewards" x={-280} w={104} h={80} onClick="SetRankRewardShow">
          <Picture icon="atlas-Icons:gift" y={4} w={54} h={54} />
        </YellowButton>
        <BlueButton name="shop" langId="Activity.排行礼包" x={-86} w={268} h={80} onClick="onJumpToBuyGift" />
        <GreenButton name="go" bindText="goLabel" x={196} w={280} h={80} onClick="OnJumpClicked" />
      </Bottom>
    </ParadePage>
    <Tiers onClose="onHideRewardShow" />
  </ActivityRankView>
)
