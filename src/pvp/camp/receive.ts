import { app } from '@/core/app'
import { showRewards } from '@/ui/reward/showRewards'
import { CS_ReceiveBox } from './messages'

/** Takes what is in a safe; `num` is the price that the player saw. */
export function receive(camp: number, cid: number, num = 0, done?: () => void) {
  app.net.ask(new CS_ReceiveBox(camp, cid, num), ({ drop }) => {
    showRewards(drop)
    done?.()
  })
}
