import { app } from '@/core/app'
import type { Drop } from '@/net/messages'
import { UIID } from '@/ui/uiid'

/** So many milliseconds the television celebrates, before rewards cover it. */
export const APPLAUSE = 600

let isOn = false

/** Who claims more meanwhile would not see the rewards of it. */
export const isApplauding = () => isOn

/** Rewards that the player gets to see also when he has left the page by then. */
export function rewardAfterApplause(drop: Drop[], push: boolean) {
  isOn = true
  app.timer.addTimer(APPLAUSE, 0, () => {
    isOn = false
    app.ui.Open('RewardBox', UIID.REWARD_BOX, push, drop)
  })
}
