/*
 * Lists the partners who have joined, filtered by race, and opens the growth screen for the one
 * tapped. Each refresh weighs the partners, sorts them into a new array and draws the heads from
 * it. A tap hands over the index, the filter and that same array, so the growth screen can find
 * the partner by his place in it.
 */
import { app, tables } from '@/core/app'
import { getSortValue } from '@/core/lists'
import type { Node } from '@/engine/node'
import type { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { HeadIcon } from '@/ui/items/headIcon'
import { RedDotConfig } from '@/ui/redDotConfig'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { raceOf } from '@/ui/utils/raceFilter'
import type { List } from '@/ui/widgets/list'
import { PartnerGrowComeFrom, PartnerGrowViewType } from '../growth/comeFrom'
import type { PartnerData, PartnerRace } from '../partnerData'
import { isInFormation } from '../rules'

const STAR_TAB = 2

/** Everybody who has joined, those first who can gain a star. */
export class PartnerListView extends UIView {
  PartnerList!: List
  nobody!: Node
  toggles!: ToggleGroup
  private raceFliter: PartnerRace | null = null
  /** The filter outlives a look at a partner. */
  private toggleReset = true
  private partnerDataList: PartnerData[] = []

  override onOpen() {
    // Skipped once after a visit to the growth screen, so the former raceFliter and its toggle
    // stay. The flag is raised again right after, and the next opening starts without a filter.
    if (this.toggleReset) {
      this.raceFliter = null
      this.toggles.toggles[0].setIsCheckedWithoutNotify(true)
    }
    this.toggleReset = true
    this.RefreshPartnerList()
  }

  onPartnerItemSelected(_: Node | null, index: number) {
    const { cid } = this.partnerDataList[index]
    const tab = app.reddot.getValue(RedDotConfig.SurviverCidStarUp(cid)) > 0 ? STAR_TAB : null
    const { PGV_IN_PARTNER_LIST } = PartnerGrowViewType
    const comeFrom = new PartnerGrowComeFrom(index, PGV_IN_PARTNER_LIST, this.raceFliter, tab)
    this.toggleReset = false
    app.ui.Open('Box', UIID.PARTNER_GROW, true, JSON.stringify(comeFrom), this.partnerDataList)
  }

  onProfessionToggleCheck({ node }: Toggle) {
    this.raceFliter = raceOf(node.name)
    this.RefreshPartnerList()
  }

  private RefreshPartnerList() {
    const partners = app.datamodel.Get('Partner')
    // Weighed once for each partner, before sorting. One of quality 4 who can gain a star and
    // stands in the formation gets 1000 + 100 + 40 = 1140, and one who only stands there 140. The
    // steps stay apart as long as quality is below 10.
    const weights = new Map(
      partners
        .GetPartnerListFliterByRace(this.raceFliter)
        .map(partner => [
          partner,
          (partners.IsPartnerCanStarUp(partner) ? 1000 : 0) +
            (isInFormation(partner) ? 100 : 0) +
            10 * partner.quality,
        ]),
    )
    // Weight decides first, then ff, then cid. The cids are swapped, so they run against the
    // direction of the other two.
    this.partnerDataList = [...weights.keys()].sort((a, b) =>
      getSortValue([
        { a: weights.get(a), b: weights.get(b), p: 4 },
        { a: a.ff, b: b.ff, p: 2 },
        { a: b.cid, b: a.cid, p: 1 },
      ]),
    )
    this.PartnerList.fill(HeadIcon, this.partnerDataList, (head, partner) => {
      const isCalling = app.reddot.getValue(RedDotConfig.SurviverCidStarUp(partner.cid)) > 0
      head.SetHeadIcon(tables.pet.get(partner.cid)!, partner, isInFormation(partner), false, isCalling)
    })
    this.nobody.active = !this.partnerDataList.length
  }
}
