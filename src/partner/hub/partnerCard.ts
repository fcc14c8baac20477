import { app, tables } from '@/core/app'
import type { Node } from '@/engine/node'
import type { PartnerStage } from '@/ui/figures/partnerStage'
import { RedDotConfig } from '@/ui/redDotConfig'
import { UIID } from '@/ui/uiid'
import { GetSkinConfig } from '@/ui/utils/heads'
import { namePartner } from '@/ui/utils/sectionName'
import { SetStarText } from '@/ui/utils/stars'
import { PartnerGrowComeFrom, PartnerGrowViewType } from '../growth/comeFrom'
import { breakBand } from '../growthRules'
import type { PartnerData } from '../partnerData'
import { HubCard } from './hubCard'
import type { CardLevelButton } from './levelButtons'

/** The sign in front of a room, by quality. */
const QualityIcon = ['atlas-House:sign4', 'atlas-House:sign5', 'atlas-House:sign6', 'atlas-House:sign7']

/** What may call for the player, with the tab of the growth screen where he answers. */
const CALLS: [badge: (slot: number) => string, tab: number][] = [
  [RedDotConfig.PartnerIdxStarUp, 2],
  [RedDotConfig.GeneRoot, 4],
  [RedDotConfig.GemRoot, 3],
]

/** A partner of the formation. */
export class PartnerCard extends HubCard {
  declare stage: PartnerStage
  LabelStar!: Node
  /** Something besides levels calls. */
  growthDot!: Node
  declare BtnUpLv: CardLevelButton
  private partner!: PartnerData
  private index = 0

  /** `index` is his place in the formation, counted without gaps. */
  show(partner: PartnerData, index: number) {
    this.partner = partner
    this.index = index
    const { id, cid, star, lv, ff } = partner
    const pet = tables.pet.get(cid)!
    this.ImgQuality.Url = QualityIcon[pet.quality - 1]
    namePartner(this.LabelName, partner)
    SetStarText(this.LabelStar, star, true)
    this.showNumbers(id, lv, breakBand(partner), ff)
    this.stage.show(GetSkinConfig(partner)!)
    this.BtnUpLv.setPartner(partner)
    this.showBadges()
  }

  showBadges() {
    const { i = -1 } = this.partner
    this.growthDot.active = !!this.call
    this.redDot.active = app.reddot.getValue(RedDotConfig.PartnerIdxLvUp(i)) > 0
  }

  onPartnerCardClick() {
    const { PGV_IN_FORMATION } = PartnerGrowViewType
    const comeFrom = new PartnerGrowComeFrom(this.index, PGV_IN_FORMATION, null, this.call?.[1] ?? null)
    app.ui.Open('Box', UIID.PARTNER_GROW, true, JSON.stringify(comeFrom))
  }

  private get call() {
    return CALLS.find(([badge]) => app.reddot.getAllValue(badge(this.partner.i!)) > 0)
  }
}
