/*
 * Offers the next step of the drone, shows its price and carries it out. `refresh` draws the
 * button from the plan of the Drone model, again after each breakthrough and each change of cash
 * or items that the models report. `press` fetches the plan anew, so it acts on the state at the
 * tap and not on what was drawn. Levels are requested from the server here and end in `replied`,
 * while a breakthrough only opens a box.
 */
import { ConfigUtil } from '@/config/config'
import { app } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import { Handlers } from '@/engine/handlers'
import type { Node } from '@/engine/node'
import { Sprite } from '@/engine/pictures/sprite'
import { UpgradeType } from '@/partner/upgrade/upgradeType'
import { BagDataModel } from '@/player/bag/bagDataModel'
import { playerEvent } from '@/player/playerEvents'
import type { ItemConfig } from '@/ui/items/goodsRecord'
import { kit } from '@/ui/kit/style'
import { UIID } from '@/ui/uiid'
import { SetGoodNumber } from '@/ui/utils/amounts'
import type { AttTipsComp } from '@/ui/widgets/floatingTips'
import { DroneEvent, DronesDataModel } from './dronesDataModel'
import { CS_DRONE_LVUP, MsgId_DroneLvUp, type SC_DRONE_LVUP } from './messages'

const CASH = 2000001

type Plan = ReturnType<DronesDataModel['GetNextCanLevelUp']>

/** The item or currency that a step takes. */
const wantedBy = ({ isNeedBreakLv, BreakItemCid, CurrencyCid }: Plan) =>
  (isNeedBreakLv ? BreakItemCid : CurrencyCid)!

/** Takes the drone's next step, levels or a breakthrough, and says what it costs. */
export class DroneLevelButton extends View {
  labelLvUp!: LocalizationLable
  labelMoney!: LocalizationCurrency
  imgCurrency!: LoadSpriteAtlas
  maxLv!: Node
  AttributeTips!: AttTipsComp
  /** Gets the level before. */
  readonly onLevelUp = new Handlers()
  /**
   * Keeps a second request from going out before the first is answered.
   */
  private isWaiting = false

  private get drones() {
    return app.datamodel.Get('Drone')
  }

  override onEnable() {
    // A reply that never came must not leave the button dead when it is shown again.
    this.isWaiting = false
    this.drones.on(DroneEvent.LV_BREAK, this.refresh, this)
    app.datamodel.Get('Player').on(playerEvent.FOOD_UPDATE, this.refresh, this)
    app.datamodel.Get('Bag').on(BagDataModel.event.REFRESH_ITEM, this.refresh, this)
    this.refresh()
  }

  override onDisable() {
    // The same three models that `onEnable` listens to; a model added there has to be added here
    // too.
    for (const model of [this.drones, app.datamodel.Get('Player'), app.datamodel.Get('Bag')])
      model.targetOff(this)
  }

  press() {
    const plan = this.drones.GetNextCanLevelUp()
    const { lv, section } = this.drones.GetDrone()
    // The end is checked before the price, because the plan at the top level counts as not payable
    // and would lead to a tip about a missing item.
    if (this.isWaiting || this.isAtEnd) return
    if (!(plan.isNeedBreakLv ? plan.IsItemEnough : plan.IsMoneyEnough)) {
      const missing = ConfigUtil.get_by_id_data(wantedBy(plan)) as ItemConfig
      const name = new LocalizationParams(missing.name)
      app.gameEvent.emit(GameEvent.TIPS, app.localization.get_text('Public.NotEnoughItem', name))
    } else if (plan.isNeedBreakLv) {
      const upType = UpgradeType.UT_DRONE_BREAKUP
      app.ui.Open('RewardBox', UIID.ATT_UPGRADE_BOX, false, { section, upType })
    } else {
      this.isWaiting = true
      // The message carries the levels to gain, not the target: from 5 to 15 it sends 10. `lv` is
      // kept for the reply, when the model may already hold the new level.
      app.net.send(MsgId_DroneLvUp, new CS_DRONE_LVUP(plan.NextUpLevel! - lv), {
        callback: (_: 0, reply: SC_DRONE_LVUP) => this.replied(lv, reply),
      })
    }
  }

  private replied(lastLv: number, reply: SC_DRONE_LVUP) {
    this.isWaiting = false
    // The flag is released before this check, so a refused request leaves the button usable.
    // Nothing is shown after a refusal or once the button no longer runs.
    if (reply.code !== 0 || !this.isRunning) return
    const [before, now] = [lastLv, reply.lv].map(level => this.drones.GetPlayerLvAttributeData(level))
    this.AttributeTips.Tips(this.drones.GetAttributeDiff(before, now))
    this.refresh()
    this.onLevelUp.emit(lastLv)
  }

  /**
   * Being at the top level isn't enough: a breakthrough due there still has to be offered.
   */
  private get isAtEnd() {
    const isTop = this.drones.GetDroneLv() === DronesDataModel.MAX_DRONE_LV
    return isTop && !this.drones.GetNextCanLevelUp().isNeedBreakLv
  }

  private refresh() {
    const plan = this.drones.GetNextCanLevelUp()
    const { isAtEnd } = this
    for (const { node } of [this.labelLvUp, this.labelMoney, this.imgCurrency]) node.active = !isAtEnd
    this.maxLv.active = isAtEnd
    const breaks = plan.isNeedBreakLv
    // Grey wins over the kind of step: yellow and green appear only when the breakthrough or the
    // levels can be paid.
    const color = !(breaks ? plan.IsItemEnough : plan.IsMoneyEnough) ? 'grey' : breaks ? 'yellow' : 'green'
    this.getComponent(Sprite)!.image = kit(`btn-${color}`)
    // Comes after the colour, so the button at the top is still drawn, but before the price, as no
    // further step has one.
    if (isAtEnd) return
    const item = wantedBy(plan)
    this.imgCurrency.Url = ConfigUtil.get_icon(item)
    // A breakthrough is measured against the item it takes, levels against the cash.
    const owned = app.datamodel.Get('Bag').GetGoodsNum(breaks ? item : CASH)
    SetGoodNumber(this.labelMoney.node, owned, breaks ? plan.CostItemNum : plan.CostCoinNum, true)
    if (breaks) this.labelLvUp.SetLangId('pView.Tupo')
    else this.labelLvUp.SetLangId('PView.LvUp', plan.NextUpLevel! - this.drones.GetDroneLv())
  }
}
