import { ActivityRankView, contests } from '@/activity/ranking/activityRankView'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Ranked, Tiers } from '@/ui/activities/rankLayout'
import { BlueButton, GreenButton, YellowButton } from '@/ui/kit/buttons'
import { List } from '@/ui/kit/lists'
import { Bottom, Fill, Page, Sheet, Top } from '@/ui/kit/pages'
import { Picture } from '@/ui/kit/pictures'
import { STAGE_HEIGHT, Stage, Tickets } from '@/ui/kit/theatre'

const BAR = 80
const SHEET = BAR + STAGE_HEIGHT + 106

export default (
  <ActivityRankView>
    <Page background="Activity/fair" stands="bottom" title="battleUI001.活动排行榜" onBack="Close">
      <Top top={BAR} h={STAGE_HEIGHT}>
        <Stage bind="stage" />
      </Top>
      <Top top={BAR + STAGE_HEIGHT + 2} h={104}>
        <Tickets bind="tickets" plays={contests.map(({ play }) => play)} />
        <YellowButton name="rewards" x={290} w={96} h={88} onClick="SetRankRewardShow">
          <Picture icon="atlas-Icons:gift" y={4} w={60} h={60} />
        </YellowButton>
      </Top>
      <Sheet top={SHEET} bottom={232} use={<BlockInput />}>
        <Fill top={12} bottom={12} side={14}>
          <List bind="ranks" fill item={<Ranked />} empty="Activity.nobodyRanked" />
        </Fill>
      </Sheet>
      <Bottom bottom={118} h={104}>
        <Ranked bind="own" />
      </Bottom>
      <Bottom bottom={16} h={92}>
        <BlueButton
          name="shop"
          langId="Activity.排行礼包"
          x={-160}
          w={300}
          h={88}
          onClick="onJumpToBuyGift"
        />
        <GreenButton name="go" bindText="goLabel" x={160} w={300} h={88} onClick="OnJumpClicked" />
      </Bottom>
      <Tiers onClose="onHideRewardShow" />
    </Page>
  </ActivityRankView>
)
