import { View } from '@/engine/component'
import type { PartnerData } from '../partnerData'

/** What a tab of the growth screen shows of the partner. */
export abstract class GrowthTab extends View {
  /**
   * Also when something about the partner changed. Other players' partners are there to look at; `ofSquad` says that
   * the player came to his squad, not to all his partners.
   */
  abstract show(partner: PartnerData, isOwn: boolean, ofSquad: boolean): void
}
