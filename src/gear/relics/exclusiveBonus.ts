/*
 * Shows the bonus that a relic grants to one particular partner, or hides itself when the relic
 * has none. `show` takes the favoured partner from the relic's row, fills in icon, title and
 * lines, and then colours the lines by whether the wearer is that partner.
 */
import { ConfigUtil } from '@/config/config'
import type { TableRecord } from '@/config/schema'
import { tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import { bonuses } from '@/gear/attributes'
import type { PartnerData } from '@/partner/partnerData'
import type { AttributeLine } from '@/ui/growth/attributeLine'
import { showEach } from '@/ui/utils/content'

/** Of what counts for the one who wears it, and of what would count for somebody else. */
const ACTIVE = '#d2ca86'
const IDLE = '#a89cb0'

/** What a relic does for one partner only. */
export class ExclusiveBonus extends View {
  friend!: LoadSpriteAtlas
  exclusiveTitle!: LocalizationLable
  exclusiveList: AttributeLine[] = []

  show(relic: TableRecord<'holy'>, wearer?: PartnerData | null) {
    const { petCid } = relic
    this.node.active = petCid > 0
    // A `petCid` of 0 stands for no favoured partner. There is no pet row to read then, so the
    // hidden panel keeps its former content.
    if (!petCid) return
    const { name, initSkin } = tables.pet.get(petCid)!
    this.friend.Url = ConfigUtil.get_pet_icon(initSkin) ?? ''
    this.exclusiveTitle.SetLangId('Holy.exclusiveAtt', new LocalizationParams(name))
    const extra = bonuses(relic.extraAttTypes, relic.extraAttValues, relic.extraAttValueTypesShow)
    showEach(this.exclusiveList, extra)
    // The colours go on after `showEach` and are set anew at each call, since the same lines serve
    // one relic after another. Without a wearer the comparison is with undefined, which gives the
    // idle colour.
    for (const { attName, attValue } of this.exclusiveList) {
      for (const { lable } of [attName, attValue]) lable!.fill = wearer?.cid === petCid ? ACTIVE : IDLE
    }
  }
}
