/*
 * Lists what an event's shop exchanges and lets the player buy one piece at a time. The view picks
 * the rows that belong to its event and fills the list with cells, and each cell works out from
 * the purchase record, the wardrobe and the bag whether its offer is sold out, too dear or open. A
 * tap sends a request, and the refresh event of the purchase record redraws the list. When the
 * event's clock ends, the shop closes itself.
 */
import { ActivityDataModel } from '@/activity/activityDataModel'
import { CS_LimitTimeBuy } from '@/activity/messages'
import { ConfigUtil } from '@/config/config'
import type { TableRecord } from '@/config/schema'
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import type { Sprite } from '@/engine/pictures/sprite'
import type { GoodItem } from '@/ui/items/goodItem'
import { itemConfig } from '@/ui/items/goodsRecord'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { INK } from '@/ui/kit/style'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import { ListItem } from '@/ui/widgets/listItem'
import type { GroupClock } from './groupClock'

/** A limit of so many is none. */
const UNLIMITED = 99_999
const SHORT = '#c42a1c'

type Goods = TableRecord<'limit_time_cfg'>

const nameOf = (item: number) => new LocalizationParams(itemConfig(item)?.name).text

/** Something that the shop of an event exchanges. */
export class ActivityShopCell extends ListItem<Goods> {
  reward!: GoodItem
  limit!: LocalizationLable
  /** The price hangs on it; a tap buys. */
  tag!: Sprite
  coin!: LoadSpriteAtlas
  price!: LocalizationCurrency

  show({ rewardId, rewardNum, rewardType, expendId, expendNum, buyTime }: Goods) {
    this.reward.setStyle(ITEM_STYLE.NAME | ITEM_STYLE.NUM)
    this.reward.SetDropItems([{ key: rewardId, val: rewardNum, typ: rewardType }], 0)
    const left = leftOf(this.data)
    this.reward.setGray(left <= 0)
    // At 99999 and above the text for no limit is shown. Below that, the text carries the number
    // left, which may be 0.
    if (buyTime < UNLIMITED) this.limit.SetLangId('Activity.剩余次数', left)
    else this.limit.SetLangId('Unlimited.tips')
    this.coin.Url = ConfigUtil.get_icon(expendId[0])
    // Only the first currency of the price is shown and compared, here and in buy.
    const isShort = app.datamodel.Get('Bag').GetGoodsNum(expendId[0]) < expendNum[0]
    this.price.SetCurrencyNum(expendNum[0])
    // Red means that coins are missing for something still on offer. A sold-out offer keeps the
    // normal ink even if the bag is short.
    this.price.lable!.fill = isShort && left > 0 ? SHORT : INK
    // Sold out goes before short, in the same order in which buy refuses.
    this.tag.image = `res/ui/atlas/atlas-Market:${left <= 0 ? 'price-off' : isShort ? 'price-short' : 'price'}`
  }

  /**
   * Checks everything again, because the list isn't redrawn when only the bag changes and the cell
   * may show an old state. Refusals name the goods if they are sold out and the currency if it is
   * short.
   */
  buy() {
    const { id, rewardId, expendId, expendNum } = this.data
    if (leftOf(this.data) <= 0) return tip('Shop.SoldOut', nameOf(rewardId))
    if (app.datamodel.Get('Bag').GetGoodsNum(expendId[0]) < expendNum[0]) {
      return tip('Shop.NotEnough', nameOf(expendId[0]))
    }
    app.net.ask(new CS_LimitTimeBuy(id, 1))
  }
}

/** Nobody needs clothes twice. An offer may have become rarer since the player bought. */
function leftOf({ id, buyTime, rewardId }: Goods) {
  if (app.datamodel.Get('Partner').ownsClothes(rewardId)) return 0
  // With 5 allowed and 2 bought, 3 are left. With 3 allowed and 5 bought, the difference of -2
  // becomes 0. No record counts as nothing bought.
  return Math.max(0, buyTime - (app.datamodel.Get('Activity').GetLimitBuyItem(id)?.times ?? 0))
}

/** A shop that is there as long as its event. */
export class ActivityShopComp extends View {
  groupID = 0
  shopList!: List
  clock!: GroupClock

  override onEnable() {
    const activity = app.datamodel.Get('Activity')
    activity.on(ActivityDataModel.event.REFRESH_LIMIT_BUY_ITEM, this.show, this)
    // Set before the group, so the handler is in place once the clock has something to count.
    this.clock.ended = () => app.ui.Close('Box')
    this.clock.group = this.groupID
    this.show()
  }

  override onDisable() {
    app.datamodel.targetOff(this)
  }

  private show() {
    // The rows of the table carry the event's oaid and not the group's number, so the group is
    // translated first.
    const shop = app.datamodel.Get('Activity').getGroupByOaid(this.groupID)
    this.shopList.fill(
      ActivityShopCell,
      tables.limit_time_cfg.getDataList().filter(({ oaid }) => oaid === shop),
    )
  }
}
