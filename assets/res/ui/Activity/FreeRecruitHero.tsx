import { RewardBoxView } from '@/ui/reward/rewardBoxView'
import { RewardParts, rewardCell } from '@/ui/reward/rewardLayout'

/** Shows whom a free recruiting could bring. They aren't in the bag yet, so nobody is introduced. */
export default (
  <RewardBoxView item={rewardCell} showPartern={false}>
    <RewardParts title="Activity.freePickOffer" />
  </RewardBoxView>
)
