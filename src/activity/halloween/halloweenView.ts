import { EventHub } from '@/ui/activities/eventHub'

const GIFTS = 1

/** The hub of the Halloween event. */
export class HalloweenView extends EventHub {
  gotoGiftShop() {
    this.choose(GIFTS)
  }
}
