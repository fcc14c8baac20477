import { View } from '@/engine/component'
import type { List } from '@/ui/widgets/list'
import { OfferRow } from './offerRow'
import type { Offer } from './offers'

/** Lists what an activity has, each with its button. */
export class RenderActivityList extends View {
  activityList!: List
  private list: Offer[] = []

  get dataList() {
    return this.list
  }

  set dataList(offers: Offer[]) {
    this.list = offers
    this.activityList.fill(OfferRow, offers)
  }
}
