import { app } from '@/core/app'
import { AFTER_UPDATE, director, RESTART } from '@/engine/director'
import { UIID } from '@/ui/uiid'
import type { Again } from './again'
import type { RewardEntry } from './rewardCells'

/** What was won and not shown yet, the oldest first. */
const line: (() => void)[] = []

export const hasRewards = () => line.length > 0

/**
 * Shows what the player has won, once he has seen what he won before. `seen` runs when he is done with it, also when
 * there was nothing. `again` is offered to him, `hasMore` says that he claims one thing after the other.
 */
export function showRewards(
  drops: RewardEntry[] | null | undefined,
  seen?: (() => void) | null,
  again?: Again,
  hasMore = false,
) {
  if (!drops?.length) return seen?.()
  line.push(() => app.ui.Open('RewardBox', UIID.REWARD_BOX, false, drops, again, hasMore).then(seen))
  showNext()
}

function showNext() {
  if (!app.ui.hasGroupOpen('RewardBox')) line.shift()?.()
  if (line.length) director.on(AFTER_UPDATE, showNext)
  else director.off(AFTER_UPDATE, showNext)
}

director.on(RESTART, () => {
  line.length = 0
})
