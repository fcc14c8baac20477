import { app } from '@/core/app'
import { showRewards } from '@/ui/reward/showRewards'
import { CS_BAG_SELECT_ITEM } from './messages'

/** Opens boxes of choice and shows what came of them; `idx` is the place of the chosen thing in the box. */
export function takeFromBox(cid: number, idx: number, count: number) {
  app.net.ask(new CS_BAG_SELECT_ITEM(cid, idx, count), ({ drop }) => {
    showRewards(drop)
  })
}
