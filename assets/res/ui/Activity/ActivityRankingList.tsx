import { ActivityRankView, contests } from '@/activity/ranking/activityRankView'
import { Ranked, Tiers } from '@/ui/activities/rankLayout'
import { BlueButton, GreenButton, YellowButton } from '@/ui/kit/buttons'
import { List } from '@/ui/kit/lists'
import { Bottom, Fill } from '@/ui/kit/pages'
import { ParadePage } from '@/ui/kit/parade'
import { Picture } from '@/ui/kit/pictures'

export default (
  <ActivityRankView>
    <ParadePage floats={contests.map(({ float }) => float)} title="battleUI001.活动排行榜" onBack="Close">
      <Fill top={30} bottom={226} side={28}>
        <List bind="ranks" fill item={<Ranked />} empty="Activity.nobodyRanked" />
      </Fill>
      <Bottom bottom={118} h={104}>
        <Ranked bind="own" />
      </Bottom>
      <Bottom bottom={18} h={92}>
        <YellowButton name="rewards" x={-280} w={104} h={88} onClick="SetRankRewardShow">
          <Picture icon="atlas-Icons:gift" y={4} w={60} h={60} />
        </YellowButton>
        <BlueButton name="shop" langId="Activity.排行礼包" x={-86} w={268} h={88} onClick="onJumpToBuyGift" />
        <GreenButton name="go" bindText="goLabel" x={196} w={280} h={88} onClick="OnJumpClicked" />
      </Bottom>
    </ParadePage>
    <Tiers onClose="onHideRewardShow" />
  </ActivityRankView>
)
