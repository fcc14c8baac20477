/*
 * Shows either the parcel or the current starter pack, sells it, and hands out the parcel's daily
 * shares. The checked tab and day are the view's state: offer, day and claim state are derived
 * from them on each read. Purchases and claims come back as player events, which show the rewards
 * and run refresh. Refresh first settles which day and tab are checked and then draws, an order
 * the derived values depend on.
 */
import { ConfigUtil } from '@/config/config'
import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadNode } from '@/core/res/loadNode'
import type { Node } from '@/engine/node'
import type { Button } from '@/engine/widgets/button'
import type { ToggleGroup } from '@/engine/widgets/toggle'
import { BagDataType } from '@/player/bag/goods'
import { CS_FirstGift } from '@/player/messages'
import { playerEvent } from '@/player/playerEvents'
import { enhancedFirstCharge, FirstGiftState } from '@/player/rules'
import { askFight, watchFight } from '@/ui/fights'
import { showFigure } from '@/ui/figures/showFigure'
import { GoodItem } from '@/ui/items/goodItem'
import { RedDotConfig } from '@/ui/redDotConfig'
import { showRewards } from '@/ui/reward/showRewards'
import { UIView } from '@/ui/uiView'
import { GetSkinConfig } from '@/ui/utils/heads'
import { PartnerQualityColor } from '@/ui/utils/quality'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import { CHARGE_GOODS_TYPE, CS_TestHero } from './messages'
import * as RECHARGE from './recharge'

const { NOT_BOUGHT, DRAWN, READY } = FirstGiftState
const { UPDATE_FIRST_RECHARGE, UPDATE_ENHANCED_FIRST_RECHARGE } = playerEvent
/** A `BattleType`. */
const TRIAL = 5

/** Sells starter packs, one after the other, and a parcel that pays on three days. */
export class FirstChargeView extends UIView {
  /** The parcel, then the packs. */
  tabs!: ToggleGroup
  days!: ToggleGroup
  dayBadges: Node[] = []
  figure!: LoadNode
  partnerName!: LocalizationLable
  intro!: LocalizationLable
  tryBtn!: Node
  /** Stands where the parcel has its days. */
  packTips!: Node
  rewards!: List
  buyBtn!: Button
  price!: LocalizationLable
  claimBtn!: Button
  claimLabel!: LocalizationLable
  later!: Node

  private get player() {
    return app.datamodel.Get('Player')
  }

  private get isParcel() {
    return this.tabs.toggles[0].isChecked
  }

  /**
   * The assertions hold as long as the checked tab is one that refresh left visible: it hides the
   * parcel when it is over and the packs when the id is 0.
   */
  private get offer() {
    return this.isParcel ? enhancedFirstCharge()! : tables.first_recharge.get(this.player.getFirstChargeId())!
  }

  /**
   * Days count from 1, so the second toggle gives 2. With no toggle checked the result is 0.
   */
  private get day() {
    return this.days.toggles.findIndex(({ isChecked }) => isChecked) + 1
  }

  /**
   * A pack on show is the next one to buy and is never claimed, so it counts as not bought.
   */
  private get state() {
    return this.isParcel ? this.player.check_receive_enhanced_first_recharge(this.day) : NOT_BOUGHT
  }

  /** Who pays may have closed the offer when the goods come. */
  override onInit() {
    super.onInit()
    // The event for packs passes its drop as the second argument, the one for the parcel as the
    // first.
    this.player.on(UPDATE_FIRST_RECHARGE, (_, drop) => showRewards(drop), this)
    // A purchase of the parcel brings nothing by itself.
    this.player.on(UPDATE_ENHANCED_FIRST_RECHARGE, drop => showRewards(drop), this)
  }

  override onOpen() {
    this.player.on(UPDATE_FIRST_RECHARGE, this.refresh, this)
    this.player.on(UPDATE_ENHANCED_FIRST_RECHARGE, this.refresh, this)
    this.refresh()
  }

  buy() {
    const { offer, isParcel } = this
    const { CGT_FIRST_RECHARGE, CGT_FIRST_RECHARGE_2 } = CHARGE_GOODS_TYPE
    // The charge_money row gives the product and the price; the kind and the offer's own id say
    // what is being bought.
    const { productId, id } = tables.charge_money.get(offer.rechargeCid)!
    RECHARGE.PaymentBySDK(productId, id, isParcel ? CGT_FIRST_RECHARGE_2 : CGT_FIRST_RECHARGE, offer.id)
  }

  claim() {
    // The state is read again at the tap, so a claim button that is grey leads to a tip and not to
    // a request.
    if (this.state === READY) app.net.ask(new CS_FirstGift(this.offer.id, this.day))
    else tip('不能领取')
  }

  tryHero() {
    askFight(new CS_TestHero(1), reply => watchFight(reply, { battleType: TRIAL }))
  }

  private refresh() {
    // Comes before show, which draws the rewards and buttons of whichever day is checked.
    this.callForDays()
    const [parcel, packs] = this.tabs.toggles
    parcel.node.active = this.player.check_enhanced_first_recharge()
    packs.node.active = this.player.getFirstChargeId() !== 0
    const shown = [parcel, packs].filter(({ node }) => node.active)
    // With the parcel finished and no pack left there is nothing to sell, so the view goes back.
    if (!shown.length) return this.Back()
    // The player's tab stays if it is still offered; otherwise the first visible one takes over,
    // for instance the packs after the parcel's last day. It is checked silently because show
    // follows anyway.
    if (!shown.some(({ isChecked }) => isChecked)) shown[0].setIsCheckedWithoutNotify(true)
    this.show()
  }

  /** A day that can be claimed comes to the front. */
  private callForDays() {
    this.dayBadges.forEach((badge, i) => {
      badge.active = app.reddot.getAllValue(RedDotConfig.FirstChargeDayTab(i + 1)) > 0
    })
    // The badges just set are read back to find the earliest day that can be claimed. If there is
    // none, the player's own choice of day stays.
    const ready = this.dayBadges.findIndex(({ active }) => active)
    if (ready >= 0) this.days.toggles[ready].setIsCheckedWithoutNotify(true)
  }

  show() {
    const { offer, isParcel, day, state } = this
    // The parcel shows the share of the checked day, so day 2 takes dropId[1]. A pack shows all
    // its drops together.
    const drops = ConfigUtil.get_drop_items(isParcel ? [offer.dropId[day - 1]] : offer.dropId)
    this.rewards.fill(GoodItem, drops, (cell, { typ }, i) =>
      cell.SetDropItems(drops, i, true, typ === BagDataType.BT_PET ? 'UserInfo' : 'FloatBox'),
    )
    this.intro.Setl10Text(offer.intro)
    this.price.Setl10Text(tables.charge_money.get(offer.rechargeCid)!.name)
    this.days.node.active = isParcel
    this.packTips.active = !isParcel
    // One state decides between the buttons: not bought shows buy, ready shows claim, drawn shows
    // a grey claim, and later shows a note in place of both.
    this.buyBtn.node.active = state === NOT_BOUGHT
    this.buyBtn.deed = `buy ${offer.id}`
    this.claimBtn.node.active = state === DRAWN || state === READY
    this.claimBtn.gray = state === DRAWN
    this.claimLabel.SetLangId(state === DRAWN ? 'Activity.已领取' : 'Activity.领取')
    this.later.active = state === FirstGiftState.LATER
    this.showPartner()
  }

  /** Whoever comes with the offer, or else somebody of the squad, shows it to the player. */
  private showPartner() {
    // All drops of the offer are searched, not just the checked day's, so the same partner stands
    // there whichever day is looked at.
    const newcomer = ConfigUtil.get_drop_items(this.offer.dropId).find(
      ({ typ }) => typ === BagDataType.BT_PET,
    )
    const [host] = app.datamodel.Get('Partner').GetPartnersInFormation()
    showFigure(this.figure, GetSkinConfig(newcomer?.key ?? host.cid)!)
    this.tryBtn.active = this.isParcel
    // The name belongs to a partner who can be won; a host from the player's own squad stands
    // there without one.
    this.partnerName.node.active = !!newcomer
    if (!newcomer) return
    const { name, quality } = tables.pet.get(newcomer.key)!
    this.partnerName.Setl10Text(name)
    this.partnerName.lable!.fill = PartnerQualityColor[quality]
  }
}
