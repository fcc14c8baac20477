/*
 * Runs the page of one battle pass. While the page is enabled, events from the data models and the
 * network lead to refresh, which redraws the buttons, the experience, the list and the stage from
 * the welfare data. Opening the page, claiming and buying the paid track go through begin, which
 * also scrolls the list. The countdown runs beside this on a timer of its own and, for passes that
 * reset, asks the server for the next round when the time is up.
 */
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationLable } from '@/core/localizationLable'
import { View } from '@/engine/component'
import type { EventId } from '@/engine/events'
import type { Node } from '@/engine/node'
import type { Button } from '@/engine/widgets/button'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import { MainLineDataModel } from '@/player/mainLine/mainLineDataModel'
import { playerEvent } from '@/player/playerEvents'
import { CHARGE_GOODS_TYPE } from '@/shop/pay/messages'
import * as RECHARGE from '@/shop/pay/recharge'
import { showRewards } from '@/ui/reward/showRewards'
import { GetArrivalTimeCDString, GetServerTime } from '@/ui/utils/time'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import { CS_REWARD_WARORDER, CS_WAR_ORDER_INFO, msgID_WarOrderInfo } from '@/welfare/messages'
import { levelsOf, WAR_ORDER_TYPE } from '@/welfare/rules'
import { welfareEvent } from '@/welfare/welfareEvents'
import { PassRow } from './passRow'

const { WOT_ARENA, WOT_SEVENDAY, WOT_DUP, WOT_TOWER, WOT_BOSS, WOT_WHEEL } = WAR_ORDER_TYPE

/** What tells of experience and of levels. */
const events: Record<WAR_ORDER_TYPE, EventId[]> = {
  [WOT_ARENA]: [welfareEvent.WARORDER_ARENA_EXP, welfareEvent.WARORDER_ARENA_LV],
  [WOT_SEVENDAY]: [welfareEvent.WARORDER_SEVEN_EXP, welfareEvent.WARORDER_SEVEN_LV],
  [WOT_DUP]: [welfareEvent.WARORDER_DUP_LV],
  [WOT_TOWER]: [welfareEvent.WARORDER_TOWER_LV],
  [WOT_BOSS]: [welfareEvent.WARORDER_BOSS_EXP, welfareEvent.WARORDER_BOSS_LV],
  [WOT_WHEEL]: [welfareEvent.WARORDER_WHEEL_EXP, welfareEvent.WARORDER_WHEEL_LV],
}

/**
 * For a claim that finds nothing. Passes that are not listed get the general text.
 */
const nothingYet: Partial<Record<WAR_ORDER_TYPE, string>> = {
  [WOT_ARENA]: 'Welfare.ArenaWarOrderCantReward',
  [WOT_SEVENDAY]: 'Welfare.SevenWarOrderCantReward',
}

/** The page of a battle pass: its two tracks, what waits there, and the way to the paid one. */
export class WarOrderComp extends View {
  /**
   * Selects the table row, the levels and the events. onEnable subscribes by it, so it has to be
   * set before the page is enabled.
   */
  warOrderType = WOT_ARENA
  /** Milliseconds in which the place celebrates, before rewards cover it. */
  applause = 0
  orderList!: List
  purchaseBtn!: Node
  purchaseLabel!: LocalizationLable
  /** The level to which the purchase lifts the pass. */
  buyDesp!: LocalizationLable
  rewardBtn!: Button
  rewardBtnReddot!: Node
  resetCD!: LocalizationLable
  passTitle: LocalizationLable | null = null
  /** Passes that follow stages or floors have neither. */
  expProg: ProgressBar | null = null
  labelProg: LocalizationLable | null = null
  orderLv: LocalizationLable | null = null
  buyLevels: Node | null = null
  /** The stage that the squad fights. */
  warOrdeInfo: LocalizationLable | null = null
  private timer = 0

  private get welfare() {
    return app.datamodel.Get('WelFare')
  }

  private get row() {
    return tables.zhan_cfg.get(this.warOrderType)!
  }

  override onEnable() {
    // An expired pass gets no listeners, no redraw and no countdown.
    if (this.welfare.IsWarOrderExpired(this.warOrderType)) return
    const { datamodel } = app
    // Calls begin and not refresh, because owning the pass changes which track decides where the
    // list stands.
    datamodel.Get('Player').on(playerEvent.WAR_ORDER_PURCHASED, this.begin, this)
    for (const event of events[this.warOrderType]) this.welfare.on(event, this.refresh, this)
    app.net.hear(msgID_WarOrderInfo, this.refresh, this)
    datamodel.Get('MainLine').on(MainLineDataModel.event.REFRESH_MAIN_LINE_INFO, this.SetOrderInfo, this)
    this.passTitle?.Setl10Text(this.row.title)
    this.begin()
    this.SetOrderCDTime()
  }

  /**
   * Undoes what onEnable set up, which would otherwise be subscribed a second time when the page
   * is shown again.
   */
  override onDisable() {
    app.datamodel.targetOff(this)
    app.net.node.targetOff(this)
    this.delTimer(this.timer)
  }

  /** Claims all that waits. */
  RewardWarOrder() {
    const { warOrderType } = this
    if (!this.welfare.CanWarOrderReward(warOrderType)) {
      return tip(nothingYet[warOrderType] ?? 'Welfare.WarOrderNoReward')
    }
    app.net.ask(new CS_REWARD_WARORDER(warOrderType), ({ drop }) => {
      // The page shows the claimed state first, and the rewards cover it after the applause.
      this.begin()
      // This delay is not kept in this.timer, so onDisable does not cancel it.
      app.timer.addTimer(this.applause, 0, () => showRewards(drop))
    })
  }

  /**
   * Only starts the payment. The page changes when WAR_ORDER_PURCHASED arrives.
   */
  purchase() {
    if (this.welfare.IsWarOrderExpired(this.warOrderType)) return tip('Activity.Expired', '')
    const { productId, id } = tables.charge_money.get(this.row.recharge)!
    RECHARGE.PaymentBySDK(productId, id, CHARGE_GOODS_TYPE.CGT_WAR_ORDER, this.warOrderType)
  }

  /** At the reward that was claimed last. */
  private begin() {
    // The list is filled before it is scrolled. An owner's place is looked up on the paid track,
    // that of others on the free one. With levels 1, 2, 3 and 2 claimed last, the index is 1; if
    // no level matches, findIndex gives -1 and the list starts at the top.
    const { welfare, warOrderType } = this
    this.refresh()
    const last = welfare.GetWarOrderLastRewardLv(warOrderType, welfare.IsWarOrderOwned(warOrderType))
    this.orderList.scrollTo(
      Math.max(
        0,
        levelsOf(warOrderType).findIndex(({ level }) => level === last),
      ),
    )
  }

  private refresh() {
    this.SetPurchaseBtn()
    this.SetWarOrderExp()
    this.SetOrderList()
    this.SetOrderInfo()
  }

  private SetPurchaseBtn() {
    const { lv = 0 } = this.welfare.GetWarOrderData(this.warOrderType) ?? {}
    const isOwned = this.welfare.IsWarOrderOwned(this.warOrderType)
    const { recharge, chargeLevel } = this.row
    this.purchaseBtn.active = !isOwned
    this.purchaseLabel.SetLangId('Welfare.UnlockPrice', RECHARGE.priceOf(recharge))
    // Stays undefined when no level of the pass equals chargeLevel; then there is no lift to
    // advertise.
    const lift = levelsOf(this.warOrderType).find(({ level }) => level === chargeLevel)
    // With a chargeLevel of 10 the hint shows at level 4 and is gone from level 10 on, where
    // buying would lift nothing.
    this.buyDesp.node.active = !isOwned && !!lift && lv < chargeLevel
    // Passes without an experience bar follow stages or floors, so their text names a place.
    const text = this.expProg ? 'Welfare.StraightTo' : 'Welfare.StraightToPlace'
    if (lift) this.buyDesp.SetLangId(text, new LocalizationParams(lift.showlv))
  }

  private SetWarOrderExp() {
    const { welfare, warOrderType } = this
    const pass = welfare.GetWarOrderData(warOrderType)
    this.rewardBtn.node.active = !welfare.isAllWarOrderRewared(warOrderType)
    this.orderLv?.SetParams(pass?.lv ?? 0)
    if (!this.expProg) return
    const isTop = welfare.IsWarOrderLvMax(warOrderType)
    if (this.buyLevels) this.buyLevels.active = !isTop
    // At the top there is no further experience to count towards, so the bar is simply full.
    if (isTop) {
      this.expProg.progress = 1
      this.labelProg!.SetLangId('pView.MaxLv')
      return
    }
    const levels = levelsOf(warOrderType)
    // The row of the current level holds the experience that it needs. Without a pass, or with a
    // level that is not in the table, the first row serves. With 30 of 120 the bar stands at 0.25.
    const { exp: need } = levels.find(({ level }) => level === pass?.lv) ?? levels[0]
    const exp = pass?.exp ?? 0
    this.expProg.progress = exp / need
    this.labelProg!.SetLangId('Pubiic.Prog', exp, need)
  }

  private SetOrderList() {
    const { welfare, warOrderType } = this
    this.rewardBtnReddot.active = welfare.CanWarOrderReward(warOrderType)
    // Follows the red dot, so it has to come after the line that sets it.
    this.rewardBtn.gray = !this.rewardBtnReddot.active
    this.orderList.fill(PassRow, levelsOf(warOrderType))
  }

  /**
   * Also called by itself when the main line moves on, since no other part of the page depends on
   * the stage.
   */
  private SetOrderInfo() {
    if (this.warOrderType !== WOT_DUP) return
    const stage = tables.main_dup.get(app.datamodel.Get('MainLine').dup_cid)
    this.warOrdeInfo?.SetParams(new LocalizationParams(stage?.name))
  }

  private SetOrderCDTime() {
    const { activityId, resetDays } = this.row
    // A pass bound to no activity and without resets has no end to count down to.
    this.resetCD.node.active = !!(activityId || resetDays)
    if (!this.resetCD.node.active) return
    // May be called again after a reset; without this two countdowns could run at once.
    this.delTimer(this.timer)
    this.timer = this.addTimer(0, 500, () => this.showTime())
  }

  /**
   * Runs at once and then twice a second. As long as the end lies ahead it returns nothing, and
   * the timer goes on.
   */
  private showTime() {
    const end = this.welfare.GetWarOrderEnd(this.warOrderType)
    if (end > GetServerTime()) {
      const pattern = `^2${app.localization.get_text('Public.DayHour')}`
      this.resetCD.SetLangId('empty', GetArrivalTimeCDString(end, pattern))
      return
    }
    // Without resets the end is final, and the text stays.
    if (!this.row.resetDays) this.resetCD.SetLangId('Activity.Expired', '')
    else {
      app.net.ask(new CS_WAR_ORDER_INFO(), () => {
        // The answer may come after the page was closed. A timer started then would miss the
        // cleanup in onDisable.
        if (!this.isRunning) return
        // The pause of a second keeps the requests apart if the new end still lies in the past.
        // The id goes into this.timer, so closing the page cancels the pause too.
        this.timer = this.addTimer(1000, 0, () => this.SetOrderCDTime())
      })
    }
    // Ends the repeating timer; otherwise the request above would go out again every half second.
    return true
  }
}
