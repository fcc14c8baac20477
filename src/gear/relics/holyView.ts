/*
 * Switches between the wall of relics and the stage for a single one, both drawn from `allHolies`.
 * `listIndex` points into that list, so the two have to change together. The screen opens on the
 * wall, or looks up the relic named by `srcPartner` or `srcHolyCid`. Events about partners refill
 * the wall or, after a star-up, search for the relic again.
 */
import { app } from '@/core/app'
import { logger } from '@/core/logger'
import type { Node } from '@/engine/node'
import type { PartnerData } from '@/partner/partnerData'
import { partnerEvent } from '@/partner/partnerEvents'
import { UIView } from '@/ui/uiView'
import type { List } from '@/ui/widgets/list'
import { GetAllHolies, GetBagHolies, type HolyData } from './holyData'
import { HolyPageType } from './pageType'
import { RelicNiche } from './relicNiche'
import type { RelicStage } from './relicStage'

/** The museum: a wall of relics, and each of them in its place of honour. */
export class HolyView extends UIView {
  bagNode!: Node
  stage!: RelicStage
  holyList!: List
  private srcPartner: PartnerData | null = null
  private srcHolyCid?: number
  private allHolies: HolyData[] = []
  private listIndex = -1
  /** The way back leads to the wall. */
  private backToBag = false

  override onOpen(page = HolyPageType.PT_WEAR_STARUP, partner: PartnerData | null = null, relicId?: number) {
    this.srcPartner = partner
    this.srcHolyCid = relicId
    if (page === HolyPageType.PT_BAG) this.ShowHolyBag()
    else if (!this.showSource()) return
    // Listeners are added after the search, so a screen that closed itself for lack of a relic
    // adds none.
    const partners = app.datamodel.Get('Partner')
    partners.on(partnerEvent.HolyRemove, this.refill, this)
    partners.on(partnerEvent.HolyWear, this.refill, this)
    partners.on(partnerEvent.HolyStarUp, this.onStarUp, this)
  }

  override onClose() {
    // Opening the screen directly on one relic doesn't touch this flag, so a leftover true would
    // lead to the wall instead of out.
    this.backToBag = false
  }

  OnCloseClick() {
    if (this.backToBag) this.ShowHolyBag()
    else this.Back()
  }

  // ---- the wall

  private ShowHolyBag() {
    this.backToBag = false
    this.turnTo(HolyPageType.PT_BAG)
    this.allHolies = GetAllHolies()
    this.holyList.selectedId = -1
    this.holyList.fill(RelicNiche, this.allHolies)
  }

  onHolyItemSelected(_: Node | null, index: number) {
    this.listIndex = index
    this.ShowStarUpSwear()
    // Set here and nowhere else: closing goes back to the wall for a relic picked from it, and
    // leaves the screen for one that was opened directly.
    this.backToBag = true
  }

  private refill() {
    this.allHolies = this.srcPartner ? GetAllHolies() : GetBagHolies()
    this.holyList.fill(RelicNiche, this.allHolies)
  }

  // ---- one relic

  /** Shows the relic that the screen was opened for, unless it is gone. */
  private showSource() {
    this.UpdateAllHolies()
    if (this.listIndex >= 0) {
      this.ShowStarUpSwear()
      return true
    }
    logger.error('未找到伙伴的圣物！')
    this.Close()
    return false
  }

  private UpdateAllHolies() {
    const { srcPartner, srcHolyCid } = this
    // A given partner wins over a given relic id; the id counts when there is no partner.
    const isFromBag = !srcPartner && srcHolyCid !== undefined
    this.allHolies = isFromBag ? GetBagHolies() : GetAllHolies()
    // The result is -1 when nothing matches, which `showSource` takes as failure. The check of
    // `owner` matters when neither partner nor id was given: without it, null would equal null and
    // the first relic of the bag would match.
    this.listIndex = this.allHolies.findIndex(({ cid, owner }) =>
      isFromBag ? cid === srcHolyCid : !!owner && owner === srcPartner,
    )
  }

  private ShowStarUpSwear() {
    const { listIndex, allHolies } = this
    this.turnTo(HolyPageType.PT_WEAR_STARUP)
    this.stage.show(allHolies[listIndex], this.srcPartner)
    // `ToPreviousHoly` and `ToNextHoly` don't check the range, so hiding the arrows at the ends
    // keeps the index valid. With three relics, index 0 hides the left arrow and index 2 the right
    // one.
    this.stage.btnPrevious.active = listIndex > 0
    this.stage.btnNext.active = listIndex < allHolies.length - 1
  }

  ToPreviousHoly() {
    this.listIndex--
    this.ShowStarUpSwear()
  }

  ToNextHoly() {
    this.listIndex++
    this.ShowStarUpSwear()
  }

  /** The relic has another id now: its wearer knows it, or else the bag. */
  private onStarUp(partner: PartnerData | null, relicId: number | null) {
    // Both have to be set before the search, which reads them. The old index can't be kept, as the
    // list is sorted by stars among other things and the relic may have moved.
    this.srcPartner = partner
    this.srcHolyCid = relicId ?? undefined
    this.showSource()
  }

  private turnTo(page: HolyPageType) {
    this.bagNode.active = page === HolyPageType.PT_BAG
    this.stage.node.active = page === HolyPageType.PT_WEAR_STARUP
  }
}
