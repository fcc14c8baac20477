/*
 * Looks up the row of one relic by its id and hands it to the display of the relic, the list of
 * its general bonuses and the panel for its favoured partner.
 */
import { tables } from '@/core/app'
import { bonuses } from '@/gear/attributes'
import type { PartnerData } from '@/partner/partnerData'
import { AttributeLine } from '@/ui/growth/attributeLine'
import { UIView } from '@/ui/uiView'
import type { List } from '@/ui/widgets/list'
import type { ExclusiveBonus } from './exclusiveBonus'
import type { RelicOnShow } from './relicOnShow'

/** Tells about a relic, and about whoever wears it. */
export class HolyInfoView extends UIView {
  relic!: RelicOnShow
  holyAttList!: List
  exclusive!: ExclusiveBonus

  override onOpen(relicId: number, partner?: PartnerData) {
    const relic = tables.holy.get(relicId)!
    this.relic.show(relic)
    this.holyAttList.fill(AttributeLine, bonuses(relic.attTypes, relic.attValues, relic.attValueTypesShow))
    // Without a partner the bonus is still listed, but in its idle colour.
    this.exclusive.show(relic, partner)
  }
}
