/*
 * Draws one box of the free pick as sealed or opened, with the partner found in it. The owner
 * calls show on each refresh, which stores the drop; the handlers that open further windows read
 * that stored drop, so they depend on the last show. Who the partner is gets worked out anew on
 * each read.
 */
import { ConfigUtil } from '@/config/config'
import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadNode } from '@/core/res/loadNode'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { Button } from '@/engine/widgets/button'
import type { Drop } from '@/net/messages'
import { bestPartner } from '@/shop/recruit/rules'
import { showFigure } from '@/ui/figures/showFigure'
import { UIID } from '@/ui/uiid'
import { RaceImageURL, RaceText } from '@/ui/utils/looks'

/** One of the boxes of a free pick, and whoever was found in it. */
export class BlindBox extends View {
  sealed!: Node
  opened!: Node
  isNew!: Node
  /** The monthly card doubles what is in it. */
  double!: Node
  figure!: LoadNode
  partnerName!: LocalizationLable
  job!: LocalizationLable
  jobIcon!: LoadSpriteAtlas
  claimBtn!: Button
  drop: Drop[] = []

  /**
   * An undefined drop means a sealed box, while an empty list counts as opened. Without a partner
   * the method stops early, so the name, job and figure keep what they had.
   */
  show(drop: Drop[] | undefined, canClaim: boolean, isDouble: boolean) {
    this.drop = drop ?? []
    this.double.active = isDouble
    this.sealed.active = !drop
    this.opened.active = !!drop
    const { partner } = this
    if (!partner) return
    this.isNew.active = !app.datamodel.Get('Partner').GetPartnerByCID(partner.id)
    this.partnerName.Setl10Text(partner.name)
    this.job.SetLangId(RaceText[partner.job])
    this.jobIcon.Url = RaceImageURL[partner.job]
    this.claimBtn.gray = !canClaim
    showFigure(this.figure, tables.pet_skin.get(partner.initSkin)!)
  }

  /**
   * Goods without a pet config are dropped first, so bestPartner chooses among partners.
   */
  private get partner() {
    return bestPartner(this.drop.filter(({ key }) => ConfigUtil.hasPetConfig(key)))
  }

  tellMore() {
    app.ui.Open('UserInfo', UIID.HandBookPartnerView, false, this.partner!)
  }

  showOffer() {
    app.ui.Open('RewardBox', UIID.FreeRecruitHero, false, this.drop)
  }
}
