/*
 * Shows one partner's relic slot and opens the screen that fits it. `SetHoly` must run before a
 * tap, because `press` reads the partner and the ownership that it stored. Somebody else's slot
 * can only be looked at.
 */
import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { HolyPageType } from '@/gear/relics/pageType'
import type { PartnerData } from '@/partner/partnerData'
import type { GroupName } from '@/ui/groups'
import { PLUS } from '@/ui/kit/style'
import { UIID } from '@/ui/uiid'
import { ItemQualityBKImg } from '@/ui/utils/quality'
import { SetStarText } from '@/ui/utils/stars'

/** The relic of a partner. A tap opens it, or the choice of one. */
export class HolyComp extends View {
  quality!: LoadSpriteAtlas
  icon!: LoadSpriteAtlas
  star!: Node
  label!: LocalizationLable
  reddot!: Node
  /** Where its screen opens. */
  group: GroupName = 'FloatBox'
  private partner!: PartnerData
  private isOwn = true

  SetHoly(partner: PartnerData, isOwn = true) {
    this.partner = partner
    this.isOwn = isOwn
    const relic = partner.holy ? tables.holy.get(partner.holy) : undefined
    // An empty slot takes the frame of quality 1.
    this.quality.Url = ItemQualityBKImg[relic?.quality ?? 1]
    this.icon.Url = relic?.icon ?? PLUS
    // The plus sign invites a choice, so an empty slot of somebody else shows no icon at all.
    this.icon.node.active = isOwn || !!relic
    this.star.active = this.label.node.active = !!relic
    if (!relic) return
    SetStarText(this.star, relic.star)
    this.label.SetLangId(relic.name)
  }

  press() {
    const { partner, isOwn } = this
    const { holy } = partner
    const { PT_BAG, PT_WEAR_STARUP } = HolyPageType
    // The owner lands on the star page when a relic is worn and in the bag otherwise. For others,
    // a tap on an empty slot does nothing.
    if (isOwn) app.ui.Open(this.group, UIID.Holy, true, holy ? PT_WEAR_STARUP : PT_BAG, partner)
    else if (holy) app.ui.Open('FloatBox', UIID.HolyInfoBox, false, holy, partner)
  }
}
