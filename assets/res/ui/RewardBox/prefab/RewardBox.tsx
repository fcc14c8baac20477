/*
 * Gives the reward view its cell template and the shared parts.
 */
import { RewardBoxView } from '@/ui/reward/rewardBoxView'
import { RewardParts, rewardCell } from '@/ui/reward/rewardLayout'

export default (
  <RewardBoxView item={rewardCell}>
    <RewardParts />
  </RewardBoxView>
)
