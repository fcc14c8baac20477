/*
 * Shows how many batteries of each kind are in stock, what the chosen kind does and how long the
 * running one lasts, and uses one on request. A kind is a position in `batteries` counted from 0,
 * while `batteryCid` and the rows of `player_battery` count from 1, so code that crosses over adds
 * or takes one. A tap and a long press both end in `UseBattery`, which refuses, asks first or
 * sends the request. Counts and countdown aren't touched by the reply there; they follow the
 * events of the Bag and Drone models that `onOpen` subscribes to.
 */
import { batteries } from '@/config/goods'
import { app, tables } from '@/core/app'
import { formatTime } from '@/core/dates'
import { MsgStyle } from '@/core/gameEvent'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import type { Touch } from '@/engine/touch'
import { tween } from '@/engine/tween'
import type { Button } from '@/engine/widgets/button'
import type { Toggle } from '@/engine/widgets/toggle'
import { BagDataModel } from '@/player/bag/bagDataModel'
import { BagDataType } from '@/player/bag/goods'
import { CS_BAG_USE_ITEM } from '@/player/bag/messages'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { MessageBox } from '@/ui/overlays/messageBox'
import type { Till } from '@/ui/purchase/till'
import { UIView } from '@/ui/uiView'
import { AttributeName } from '@/ui/utils/looks'
import { tip } from '@/ui/utils/tip'
import type { ButtonLongPress } from '@/ui/widgets/buttonLongPress'
import type { CommonTipsComp } from '@/ui/widgets/floatingTips'
import { DroneEvent } from './dronesDataModel'
import { CS_DRONE_INFO } from './messages'

const nameOf = (kind: number) => new LocalizationParams(tables.prop_stencil.get(batteries[kind])!.name)
const rowOf = (kind: number) => tables.player_battery.get(kind + 1)!
const countOf = (kind: number) => app.datamodel.Get('Bag').GetGoodsNum(batteries[kind])

/** Gives the drone a battery, with which it fires by itself for a while. */
export class BatteryView extends UIView {
  toggles: Toggle[] = []
  counts: LocalizationCurrency[] = []
  gains: CommonTipsComp[] = []
  /** What the chosen battery does: minutes, shots, speed, strength. */
  infos: LocalizationLable[] = []
  useBtn!: Button
  hold!: ButtonLongPress
  /** Sells more of them. */
  purchaseNode!: Node
  till!: Till
  /** The battery that runs. */
  batteryInfo!: Node
  batteryName!: LocalizationLable
  batteryCD!: LocalizationLable
  private batterySelectIdx = 0
  /**
   * The one timer in use, either the tick or the delayed request for fresh data. As both share
   * this field, `setBatteryCD` cancels whichever is pending.
   */
  private countdown = 0
  /** The player is asked whether to change the battery. */
  private msgBoxVisible = false
  /**
   * True while a use waits for its answer. Only the long press looks at it; a tap sends its
   * request regardless.
   */
  private isUsing = false

  private get drones() {
    return app.datamodel.Get('Drone')
  }

  override onOpen() {
    this.msgBoxVisible = false
    this.onClickClosePurchaseBox()
    app.datamodel.Get('Bag').on(BagDataModel.event.REFRESH_BAG, this.SetBatteryShow, this)
    this.drones.on(DroneEvent.BATTERY_TIME_UPDATE, this.onBatteryRemainUpdate, this)
    this.SetBatteryShow()
    this.setBatteryCD()
    // The toggle is set silently and `choose` called by hand, so the details are filled even if
    // the toggle was checked already.
    this.toggles[0].setIsCheckedWithoutNotify(true)
    this.choose(0)
  }

  onToggleCheck({ isChecked }: Toggle, kind: number) {
    if (isChecked) this.choose(kind)
  }

  /** The end of a long press is no tap. */
  onBatteryUseClicked() {
    if (!this.hold.count) this.UseBattery()
  }

  /** One after the other, as long as there are any. */
  onBatteryUsePress() {
    // A repeat during an open request is dropped, and an empty stock ends the series without the
    // tip that a tap would give.
    if (!this.isUsing && countOf(this.batterySelectIdx)) this.UseBattery()
  }

  // ---- buying more

  onClickOpenPurchaseBox(_: Touch, kind: number) {
    const item = batteries[kind]
    const { till } = this
    this.purchaseNode.active = true
    till.sell(item, BagDataType.BT_GOODS)
    till.goodsItem.setStyle(ITEM_STYLE.NAME | ITEM_STYLE.NUM)
    till.goodsItem.ItemNum = countOf(kind)
  }

  onClickClosePurchaseBox() {
    this.purchaseNode.active = false
  }

  // ---- using one

  private choose(kind: number) {
    this.batterySelectIdx = kind
    this.useBtn.gray = !countOf(kind)
    const { duration, frequency, multiple, attribute, value } = rowOf(kind)
    const [minutes, shots, speed, strength] = this.infos
    // The table holds seconds: 600 shows as 10 minutes.
    minutes.SetParams(duration[0] / 60)
    shots.SetParams(frequency[0])
    speed.SetParams(100 * multiple[0])
    // Hundredths are cut off, not rounded: 1250 shows as 12.
    strength.SetParams(Math.trunc(value[0] / 100), new LocalizationParams(AttributeName[attribute[0]]))
  }

  private SetBatteryShow() {
    // The place of a label in `counts` is its kind, so the labels must stand in the order of
    // `batteries`.
    this.counts.forEach((count, kind) => {
      count.SetGoodNumber(countOf(kind))
    })
    this.useBtn.gray = !countOf(this.batterySelectIdx)
  }

  /**
   * Asks only if another kind still has time left. With kind 0 running, `batteryCid` is 1:
   * choosing kind 0 compares 1 with 0 + 1 and goes straight to `use`, choosing kind 1 compares 1
   * with 2 and leads to the question.
   */
  private UseBattery() {
    const kind = this.batterySelectIdx
    const { batteryCid } = this.drones.GetDrone()
    if (!countOf(kind)) {
      tip('Shop.NotEnough', nameOf(kind))
    } else if (batteryCid && batteryCid !== kind + 1 && this.drones.GetBatteryRemainTime() > 0) {
      this.askToChange(batteryCid - 1, kind)
    } else {
      this.use(kind)
    }
  }

  private use(kind: number) {
    // Serves as both callbacks of the request, since a flag left at true would block the long
    // press.
    const done = () => {
      this.isUsing = false
    }
    this.isUsing = true
    app.net.ask(new CS_BAG_USE_ITEM(batteries[kind], 1), done, done)
  }

  /** Another kind takes the place of the one that runs. */
  private askToChange(running: number, kind: number) {
    // A held button keeps calling while the question is open, as `isUsing` is still false then;
    // this keeps boxes from piling up.
    if (this.msgBoxVisible) return
    this.msgBoxVisible = true
    const noCB = () => {
      this.msgBoxVisible = false
    }
    // `kind` is the one chosen when the question was asked, even if another toggle is checked by
    // now.
    const yesCB = () => {
      this.msgBoxVisible = false
      this.use(kind)
    }
    const options = { style: MsgStyle.YES_NO, yesCB, noCB }
    MessageBox(options, 'Battery.ChangeBattery', nameOf(running), nameOf(kind))
  }

  private onBatteryRemainUpdate(batteryId: number) {
    const kind = batteryId - 1
    this.setBatteryCD()
    tween(this.batteryCD.node).to(0.06, { scale: 1.5 }).to(0.1, { scale: 1 }).unTimeScale().start()
    // Names the minutes of a single battery of this kind, not the total that is left.
    this.gains[kind].Tips(app.localization.get_text('Battery.AddTime', rowOf(kind).duration[0] / 60))
  }

  private setBatteryCD() {
    const { batteryCid, batterryCD } = this.drones.GetDrone()
    // Comes before the early return, so that an old tick or delayed request doesn't outlive the
    // battery it was started for.
    this.delTimer(this.countdown)
    this.batteryInfo.active = !!batteryCid && !!batterryCD
    if (!this.batteryInfo.active) return
    this.batteryName.SetLangId('empty', nameOf(batteryCid! - 1))
    this.countdown = this.addTimer(0, 1000, () => this.tick())
  }

  /** Gives false when the battery is empty, which ends the countdown. A server whose clock is behind is asked with pauses. */
  private tick() {
    const left = this.drones.GetBatteryRemainTime()
    this.batteryCD.SetParams(formatTime(left))
    if (left > 0) return
    this.batteryInfo.active = false
    // If the answer still holds a battery with a duration, the model emits `BATTERY_TIME_UPDATE`,
    // which starts the countdown again; otherwise the display stays hidden.
    this.countdown = this.addTimer(1000, 0, () => app.net.ask(new CS_DRONE_INFO()))
    return false
  }
}
