/*
 * Runs the cycle of a growth button: plan the next step, show its price, take it on a tap and plan
 * again. Subclasses supply the plan and the requests, while this class decides which of them is
 * due and keeps a second level request from starting before the first is answered. Changes of food
 * or of the bag redraw it while it is enabled.
 */
import { ConfigUtil } from '@/config/config'
import * as goods from '@/config/goods'
import { app } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import { Handlers } from '@/engine/handlers'
import type { Node } from '@/engine/node'
import type { AttributeData } from '@/player/attributes'
import { BagDataModel } from '@/player/bag/bagDataModel'
import type { UpLevelInfo } from '@/player/levelPlan'
import { playerEvent } from '@/player/playerEvents'
import { GuideItem } from '@/ui/guide/guideItem'
import { type ItemConfig, itemConfig } from '@/ui/items/goodsRecord'
import { SetGoodNumber } from '@/ui/utils/amounts'
import { colorButton } from '@/ui/utils/content'
import { tip } from '@/ui/utils/tip'
import type { AttTipsComp } from '@/ui/widgets/floatingTips'

/** Kinds of buttons whose last step is still on its way. The next one is planned with what it leaves. */
const waiting = new Set<unknown>()

/** Takes the next step of somebody's growth, levels or a breakthrough, and says what it costs. */
export abstract class LevelButton extends View {
  labelLvUp!: LocalizationLable
  labelMoney!: LocalizationCurrency
  imgCurrency!: LoadSpriteAtlas
  maxLv!: Node
  AttributeTips!: AttTipsComp
  /** Gets the level before. */
  readonly onLevelUp = new Handlers()

  abstract readonly level: number
  protected abstract readonly topLevel: number
  protected abstract plan(): UpLevelInfo
  protected abstract breakThrough(): void
  /** Asks the server; `done` gets the gains, or null when it refused. */
  protected abstract levelUp(levels: number, done: (gains: AttributeData[] | null) => void): void
  protected abstract lacks(item: ItemConfig): void

  /** Text id of what forbids the step, whatever the player has. */
  protected limitOf(_plan: UpLevelInfo): string | null {
    return null
  }

  override onEnable() {
    // The lock is shared by all buttons of one class, so a page that opens anew lifts it and can't
    // stay blocked by an answer that never came.
    waiting.delete(this.constructor)
    app.datamodel.Get('Player').on(playerEvent.FOOD_UPDATE, this.refresh, this)
    app.datamodel.Get('Bag').on(BagDataModel.event.REFRESH_ITEM, this.refresh, this)
    this.refresh()
  }

  override onDisable() {
    app.datamodel.Get('Player').targetOff(this)
    app.datamodel.Get('Bag').targetOff(this)
  }

  press() {
    const plan = this.plan()
    // The order of the checks matters: a limit is told before a lack, and a breakthrough is
    // reached only when its item suffices.
    if (waiting.has(this.constructor) || this.isAtEnd(plan)) return
    const limit = this.limitOf(plan)
    if (limit) tip(limit)
    else if (!isEnough(plan)) this.lacks(itemConfig(wantedBy(plan))!)
    else if (plan.isNeedBreakLv) this.breakThrough()
    else {
      // Kept for the listeners, who get the old level. At level 10 with `NextUpLevel` 15 the
      // request is for 5 levels, and 10 is emitted.
      const { level } = this
      waiting.add(this.constructor)
      this.levelUp(plan.NextUpLevel! - level, gains => {
        // Freed before anything else, so that a refusal or a closed page doesn't keep the lock.
        waiting.delete(this.constructor)
        if (!gains || !this.isRunning) return
        this.AttributeTips.Tips(gains)
        this.refresh()
        this.onLevelUp.emit(level)
      })
    }
  }

  refresh() {
    const plan = this.plan()
    const isAtEnd = this.isAtEnd(plan)
    for (const { node } of [this.labelLvUp, this.labelMoney, this.imgCurrency]) node.active = !isAtEnd
    this.maxLv.active = isAtEnd
    const breaks = plan.isNeedBreakLv
    // A limit greys the button even when the price could be paid.
    const isPossible = isEnough(plan) && !this.limitOf(plan)
    const color = !isPossible ? 'grey' : breaks ? 'yellow' : 'green'
    colorButton(this.node, color)
    const lesson = this.getComponent(GuideItem)
    // The tutorial must not point at a button whose tap would achieve nothing.
    if (lesson) lesson.hasValid = !!isPossible && !isAtEnd
    if (isAtEnd) return
    const item = wantedBy(plan)
    this.imgCurrency.Url = ConfigUtil.get_icon(item)
    const owned = app.datamodel.Get('Bag').GetGoodsNum(breaks ? item : goods.cash)
    SetGoodNumber(this.labelMoney.node, owned, breaks ? plan.CostItemNum : plan.CostCoinNum, true)
    if (breaks) this.labelLvUp.SetLangId('pView.Tupo')
    else this.nameStep(plan.NextUpLevel! - this.level)
  }

  protected nameStep(levels: number) {
    this.labelLvUp.SetLangId('PView.LvUp', levels)
  }

  private isAtEnd({ isNeedBreakLv }: UpLevelInfo) {
    // At the top level a breakthrough may still be due, and then the button stays usable.
    return this.level === this.topLevel && !isNeedBreakLv
  }
}

const isEnough = ({ isNeedBreakLv, IsItemEnough, IsMoneyEnough }: UpLevelInfo) =>
  isNeedBreakLv ? IsItemEnough : IsMoneyEnough

/** The item or currency that a step takes. */
const wantedBy = ({ isNeedBreakLv, BreakItemCid, CurrencyCid }: UpLevelInfo) =>
  (isNeedBreakLv ? BreakItemCid : CurrencyCid)!
