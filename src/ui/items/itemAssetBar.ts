import { ConfigUtil } from '@/config/config'
import { app } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import type { EventId } from '@/engine/events'
import { Tween } from '@/engine/tween'
import { BagDataModel } from '@/player/bag/bagDataModel'
import { playerEvent } from '@/player/playerEvents'
import { rollNumber } from '@/ui/utils/rollNumber'
import { bounce } from '@/ui/widgets/motions'

/** Events of the role's fields that hold what others keep in the bag. */
const roleEvents: Partial<Record<number, EventId<[number]>>> = {
  2000000: playerEvent.MONEY_UPDATE,
  2000001: playerEvent.FOOD_UPDATE,
  2000003: playerEvent.GUILD_COIN,
  2000004: playerEvent.GUILD_CONTRIBUTION,
  2000006: playerEvent.CHOCOLATE_UPDATE,
  2000008: playerEvent.LOTTERY_TICKET_UPDATE,
  2000009: playerEvent.ARENA_TIMES_UPDATE,
  2000013: playerEvent.LOCAL_ARENA_TIMES_UPDATE,
  2000015: playerEvent.LUCK_WHEEL_TIME,
}

/** Always shows how many of an item the player has, and counts up what comes in. */
export class ItemAssetBarComp extends View {
  goodID = 0
  icon: LoadSpriteAtlas | null = null
  num: LocalizationCurrency | null = null
  private shown = Number.POSITIVE_INFINITY

  override onEnable() {
    if (this.icon) this.icon.Url = ConfigUtil.get_icon(this.goodID)
    if (!this.num) return
    this.show()
    const event = roleEvents[this.goodID]
    if (event) app.datamodel.Get('Player').on(event, this.show, this)
    else app.datamodel.Get('Bag').on(BagDataModel.event.REFRESH_ITEM, this.refresh, this)
  }

  override onDisable() {
    this.shown = Number.POSITIVE_INFINITY
    app.datamodel.Get('Player')?.targetOff(this)
    app.datamodel.Get('Bag')?.targetOff(this)
  }

  private refresh(_kind: number, changed: Set<number>) {
    if (changed.has(this.goodID)) this.show()
  }

  private show() {
    const { num, icon } = this
    const owned = app.datamodel.Get('Bag').GetGoodsNum(this.goodID)
    const last = this.shown
    this.shown = owned
    if (!num || owned === last) return
    Tween.stopAll(num.node)
    if (owned <= last) return num.SetCurrencyNum(owned)
    rollNumber(num.node, last, owned, amount => num.SetCurrencyNum(amount))
    if (icon) bounce(icon.node)
  }
}
