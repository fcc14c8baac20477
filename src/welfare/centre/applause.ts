import { app } from '@/core/app'
import type { Drop } from '@/net/messages'
import { showRewards } from '@/ui/reward/showRewards'

/** So many milliseconds the television celebrates, before rewards cover it. */
export const APPLAUSE = 600

/** Rewards that the player gets to see also when he has left the page by then. */
export const rewardAfterApplause = (drop: Drop[]) => app.timer.addTimer(APPLAUSE, 0, () => showRewards(drop))
