/*
 * Fills the shop page for clothes. While the page is enabled, each purchase update fills the list
 * again with the packs of the skin shop, and an entry looks up its set, the skin on show, the pet
 * that wears it and whether the player owns it. Buying only starts the purchase; the entry changes
 * with the update that follows.
 */
import { ActivityGroup } from '@/activity/group'
import type { Pack } from '@/activity/rules'
import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import { View } from '@/engine/component'
import type { Button } from '@/engine/widgets/button'
import * as RECHARGE from '@/shop/pay/recharge'
import { buyPack } from '@/ui/activities/offers'
import type { AttributeLine } from '@/ui/growth/attributeLine'
import type { HeadIcon } from '@/ui/items/headIcon'
import { UIID } from '@/ui/uiid'
import { RegClick } from '@/ui/utils/content'
import type { List } from '@/ui/widgets/list'
import { ListItem } from '@/ui/widgets/listItem'
import { welfareEvent } from '@/welfare/welfareEvents'

/** A set of clothes with whom it fits. */
export class SkinEntry extends ListItem<Pack> {
  heading!: LocalizationLable
  praise!: LocalizationLable
  head!: HeadIcon
  bonuses: AttributeLine[] = []
  buy!: Button
  price!: LocalizationLable

  show(pack: Pack, index: number) {
    // A pack names its clothes indirectly: its dropId leads to a row of drop_c, whose first item
    // is the id of the set. Both rows must exist.
    const set = tables.pet_skin_bag.get(tables.drop_c.get(pack.dropId)!.item[0])!
    this.heading.Setl10Text(set.name)
    // Praise goes by the place in the list, not by the set: the first entry takes tips1, the
    // second tips2.
    this.praise.SetLangId(`Activity.皮肤.tips${index + 1}`)
    const skin = set.shopShow ? tables.pet_skin.get(set.shopShow) : undefined
    this.head.node.active = !!skin
    this.bonuses.forEach((line, i) => {
      line.node.active = !!skin && i < skin.attTypes.length
      if (!line.node.active) return
      // The three columns run in parallel, so index i picks type, value and value type of the same
      // bonus.
      const [attType, attValue, attValueType] = [skin!.attTypes, skin!.attValues, skin!.attValueTypes].map(
        all => all[i],
      )
      line.show({ attType, attValue, attValueType })
    })
    if (skin) {
      const pet = tables.pet.get(skin.petId)!
      this.head.SetHeadIconDetail(pet.quality, set.icon, 0, 1, pet.name, false, 0, pet.job)
      RegClick(this.head.node, () => app.ui.Open('FloatBox', UIID.HandBookPartnerView, false, pet, set.model))
    }
    const isOwned = app.datamodel.Get('Partner').ownsClothes(set.id)
    this.buy.gray = isOwned
    this.buy.interactable = !isOwned
    if (isOwned) this.price.SetLangId('Public.Owned')
    else this.price.SetLangId('Vip.ChargePrice', RECHARGE.priceOf(pack.rechargeCid))
  }

  onBuy() {
    buyPack(this.data)
  }
}

/** Clothes that are sold for a while. */
export class SkinShop extends View {
  entries!: List

  override onEnable() {
    app.datamodel.Get('WelFare').on(welfareEvent.BUY_UPDATE, this.show, this)
    this.show()
  }

  override onDisable() {
    // Undoes the listening of onEnable, so that a hidden page isn't filled and enabling it again
    // doesn't listen twice.
    app.datamodel.targetOff(this)
  }

  private show() {
    this.entries.fill(
      SkinEntry,
      app.datamodel.Get('Activity').getActivityBuyList(ActivityGroup.SKIN_SHOP, false),
    )
  }
}
