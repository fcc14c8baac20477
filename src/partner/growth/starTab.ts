/*
 * Shows what the next star brings and costs, and asks the server for it. show stores the partner
 * first, since showNextStar, showFragments and `needed` read him from there. A partner with all
 * stars is a case of its own throughout: no next head, a full bar and only a tip on a tap. The tap
 * on the button sends a request and opens the result box with the answer; the star itself is
 * written where the server's messages are heard.
 */
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import { Sprite } from '@/engine/pictures/sprite'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import type { HeadIcon } from '@/ui/items/headIcon'
import { kit } from '@/ui/kit/style'
import { RedDotConfig } from '@/ui/redDotConfig'
import { UIID } from '@/ui/uiid'
import { SetChildSprite } from '@/ui/utils/content'
import { GetSkinConfig } from '@/ui/utils/heads'
import { AttributeIcon } from '@/ui/utils/looks'
import { SetProgressAndPlayAnimation } from '@/ui/utils/progress'
import { SetStarText } from '@/ui/utils/stars'
import { tip } from '@/ui/utils/tip'
import { fragmentOf, GetNextStarConfig, GetStarConfig, packWith } from '../growthRules'
import { CS_UpStar } from '../messages'
import type { PartnerData } from '../partnerData'
import { isInFormation } from '../rules'
import { UpgradeType } from '../upgrade/upgradeType'
import { GrowthTab } from './growthTab'

/** Raises the partner's stars for his fragments. */
export class StarTab extends GrowthTab {
  CurStarHead!: HeadIcon
  NextStarHead!: HeadIcon
  arrow!: Node
  /** Lines with the children "icon" and "value": what the next star adds. */
  upStarAtts: Node[] = []
  /** Says of what they are percentages. */
  basis!: Node
  headFragments!: HeadIcon
  FragmentsPorgress!: ProgressBar
  fragments!: LocalizationCurrency
  addBadge!: Node
  upStarBtn!: Node
  starBadge!: Node
  private partner!: PartnerData

  private get model() {
    return app.datamodel.Get('Partner')
  }

  /** Fragments that the next star takes. */
  private get needed() {
    // The price stands in the row of the present star, not of the next. Callers rule out a partner
    // with all stars before they read it.
    return GetStarConfig(this.partner)!.cardNum[0]
  }

  show(partner: PartnerData) {
    this.partner = partner
    const pet = tables.pet.get(partner.cid)!
    this.CurStarHead.SetHeadIcon(pet, partner, false)
    this.headFragments.SetFragHeadIcon(pet)
    SetStarText(this.headFragments.starLabel, 0)
    this.showNextStar()
    this.showFragments()
    const isMax = this.model.IsMaxStar(partner)
    this.upStarBtn
      .getComponentInChildren(LocalizationLable)!
      .SetLangId(isMax ? 'pView.MaxStar' : 'pView.UpStar')
    this.upStarBtn.getComponent(Sprite)!.image = kit(
      this.model.IsPartnerCanStarUp(partner) ? 'btn-yellow' : 'btn-grey',
    )
    // Squad members have a red dot by their index `i`, the others by cid. `i` is read only after
    // isInFormation has said yes.
    const badge = isInFormation(partner)
      ? RedDotConfig.PartnerIdxStarUp(partner.i!)
      : RedDotConfig.SurviverCidStarUp(partner.cid)
    this.starBadge.active = app.reddot.getValue(badge) > 0
  }

  onClickPartnerStarUp() {
    const { partner, model } = this
    // Asked before the fragments, so that a partner with all stars is not told that he lacks some.
    if (model.IsMaxStar(partner)) return tip('pView.MaxStar')
    if (!model.IsPartnerCanStarUp(partner)) {
      const { name } = tables.prop_stencil.get(fragmentOf(partner.cid))!
      return tip('Public.NotEnoughItem', new LocalizationParams(name))
    }
    app.net.ask(new CS_UpStar(partner.id), ({ id, att }) => {
      const result = { upType: UpgradeType.UT_STARUP_RESULT as const, partnerID: id, prevAtts: att }
      app.ui.Open('RewardBox', UIID.ATT_UPGRADE_BOX, false, result)
    })
  }

  onAddFragments() {
    const { partner, model } = this
    if (model.IsMaxStar(partner)) return tip('pView.MaxStar')
    // Asks for what is missing, but for one at least: with 30 of 50 it is 20, with 60 of 50 it is
    // 1 instead of -10.
    const needNum = Math.max(1, this.needed - model.fragmentsFor(partner))
    app.ui.Open('FloatBox', UIID.ExchangeChip, false, { cid: fragmentOf(partner.cid), needNum })
  }

  private showNextStar() {
    const { partner } = this
    const next = GetNextStarConfig(partner)
    // All parts of the preview go together, the basis line included; with no next star nothing
    // below has a row to read.
    for (const node of [this.NextStarHead.node, this.arrow, this.basis, ...this.upStarAtts])
      node.active = !!next
    if (!next) return
    const { name, job } = tables.pet.get(partner.cid)!
    const { icon } = tables.model_stencil.get(GetSkinConfig(partner)!.model)!
    this.NextStarHead.SetHeadIconDetail(
      next.quality,
      icon,
      next.star,
      partner.lv,
      name,
      false,
      partner.section,
      job,
    )
    // Values are in hundredths of a percent and are rounded down: 1550 is shown as +15.
    this.upStarAtts.forEach((line, k) => {
      SetChildSprite(line, 'icon', AttributeIcon[next.attribute[k]])
      line
        .getChildByPathComponent('value', LocalizationLable)!
        .SetLangId('Public.AddPercent', `+${Math.floor(next.value[k] / 100)}`)
    })
  }

  private showFragments() {
    const { partner, model, FragmentsPorgress } = this
    const held = model.fragmentsFor(partner)
    const isMax = model.IsMaxStar(partner)
    // With all stars there is no price to measure against, so 1 of 1 fills the bar.
    SetProgressAndPlayAnimation(FragmentsPorgress, isMax ? 1 : held, isMax ? 1 : this.needed)
    this.fragments.SetLangId('Pubiic.Prog', held, isMax ? 'MAX' : this.needed)
    if (isMax) {
      this.addBadge.active = false
      return
    }
    // A pack from which the player can choose these fragments counts as a reserve, one fragment
    // for each pack held.
    const pack = packWith(fragmentOf(partner.cid))
    const more = pack ? app.datamodel.Get('Bag').GetGoodsNum(pack.cid) : 0
    // Lit only when the packs make the difference. With 30 held and 50 needed, 25 packs light it,
    // 10 do not, and neither does holding 50 already.
    this.addBadge.active = held < this.needed && held + more >= this.needed
  }
}
