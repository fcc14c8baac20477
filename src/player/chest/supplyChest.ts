/*
 * Runs the screen where supply chests are chosen, opened and claimed. A tab sets the index and
 * redraws the stage. An opening goes from onClickOpenBox() through the data model to burst(),
 * showLoot() and rewardsSeen(), which unlocks the navigation, sends the points flying and redraws.
 * While isOpening is set, bag changes aren't drawn, so the counts don't fall before the rewards
 * are shown. What was opened waits in loot, so that closing the screen midway can still show it.
 */
import { app } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import type { Button } from '@/engine/widgets/button'
import type { Toggle } from '@/engine/widgets/toggle'
import type { Drop } from '@/net/messages'
import { BagDataModel } from '@/player/bag/bagDataModel'
import { BagDataType } from '@/player/bag/goods'
import { ChestFigure } from '@/ui/figures/chestFigure'
import { jolt } from '@/ui/growth/showValue'
import type { GuideItem } from '@/ui/guide/guideItem'
import { showRewards } from '@/ui/reward/showRewards'
import { UIView } from '@/ui/uiView'
import type { FlyerComp } from '@/ui/widgets/flyerComp'
import type { ChestScore } from './chestScore'
import type { ChestStage } from './chestStage'
import type { ChestTab } from './chestTab'
import { CHEST_NUMBER } from './supplyChestDataModel'

const SKIP_ANIMATION = 'SupplyBoxSkipAnim'
/**
 * One request opens at most this many: of 23 chests first 10, then 10, then 3.
 */
const MOST_AT_ONCE = 10
/** Time for the chest to burst open, in ms. */
const OPENING = 1500
/** These earn no points. */
const BEST_CHEST = CHEST_NUMBER - 1

/** Where supply chests are opened. */
export class SupplyChest extends UIView {
  /**
   * In the order of the data model's kinds, so a tab's place is its kind.
   */
  tabs: ChestTab[] = []
  chestName!: LocalizationLable
  chestIntro!: LocalizationLable
  previousBtn!: Node
  nextBtn!: Node
  openBtn!: Button
  openLabel!: LocalizationLable
  openGuide!: GuideItem
  skipToggle!: Toggle
  stage!: ChestStage
  score!: ChestScore
  /** Carries a claimed chest to its kind. */
  flyer!: FlyerComp
  private index = 0
  /** From the request until the rewards were seen: the bag changes before the player knows why. */
  private isOpening = false
  /** The kind that is opened: the player may look at another one meanwhile. */
  private opened = 0
  /** Opened and not shown yet. */
  private loot: Drop[] | null = null

  private get chests() {
    return app.datamodel.Get('Chest')
  }

  private get chest() {
    return this.chests.GetChestInfos(this.index)!
  }

  override onOpen() {
    app.datamodel.Get('Bag').on(BagDataModel.event.REFRESH_ITEM, this.onItems, this)
    this.score.onClaimed = drop => this.claimed(drop)
    this.skipToggle.setIsCheckedWithoutNotify(app.storage.get(SKIP_ANIMATION) === '1')
    this.stage.close()
    this.index = 0
    // Without notice, since onToggleCheck() would draw the chest before its count is read;
    // refresh() below does both in order.
    this.tabs[0].toggle.setIsCheckedWithoutNotify(true)
    this.tabs.forEach((tab, kind) => {
      tab.chest.skin = kind + 1
      tab.chest.play('idle1')
    })
    this.score.UpdateChestProgress()
    this.refresh()
  }

  override onClose() {
    // Loot that is already here is shown at once, and rewardsSeen() lifts the lock later.
    // Otherwise the lock is lifted here, and an answer that comes afterwards goes through burst()
    // straight to the rewards.
    if (this.loot) this.showLoot()
    else if (this.isOpening) this.setOpening(false)
  }

  // ---- choosing a kind

  onToggleCheck({ isChecked }: Toggle, kind: number) {
    if (!isChecked) return this.tabs[kind].chest.play('idle1')
    this.index = kind
    this.updateSelectChestInfo()
  }

  onPreviousBtnClicked() {
    this.choose(this.index - 1)
  }

  onNextBtnClicked() {
    this.choose(this.index + 1)
  }

  private choose(kind: number) {
    // Before the first kind and after the last there is no tab, so nothing happens; checking one
    // leads on to onToggleCheck().
    const tab = this.tabs[kind]
    if (tab) tab.toggle.isChecked = true
  }

  // ---- what it shows

  private refresh() {
    // Counts come first: the chosen chest is drawn from the num that this writes into the shared
    // ChestInfo.
    this.updateChestNumber()
    this.updateSelectChestInfo()
  }

  private updateChestNumber() {
    this.tabs.forEach((tab, kind) => {
      const info = this.chests.GetChestInfos(kind)!
      info.num = app.datamodel.Get('Bag').GetGoodsNum(info.cid)
      tab.show(info.num)
    })
  }

  private updateSelectChestInfo() {
    const { index } = this
    const { propCfg, num = 0 } = this.chest
    this.previousBtn.active = index > 0
    this.nextBtn.active = index < BEST_CHEST
    this.chestName.Setl10Text(propCfg.name)
    this.chestIntro.Setl10Text(propCfg.intro)
    this.stage.show(index, num)
    // Drops the chest only for a new kind, so a mere refresh leaves it standing.
    this.stage.land(index)
    this.tabs[index].chest.play('idle2')
    this.openLabel.SetLangId(num ? 'Chest.RewardBtnName' : 'Chest.NoReward', Math.min(num, MOST_AT_ONCE))
    this.openBtn.gray = !num
    this.openGuide.hasValid = num > 0
  }

  private onItems(kind: BagDataType, cids: Set<number>) {
    // What is skipped during an opening is caught up by refresh() in rewardsSeen().
    if (this.isOpening || kind !== BagDataType.BT_GOODS) return
    if ([...cids].some(cid => this.chests.checkChestCid(cid))) this.refresh()
  }

  // ---- opening

  onClickOpenBox() {
    const { cid, num = 0 } = this.chest
    if (this.isOpening || !num) return
    this.setOpening(true)
    this.opened = this.index
    this.chests.open(
      cid,
      Math.min(num, MOST_AT_ONCE),
      drop => this.burst(drop),
      () => this.setOpening(false),
    )
  }

  OnSkipAnimToggleCheck({ isChecked }: Toggle) {
    app.storage.set(SKIP_ANIMATION, isChecked ? '1' : '0')
  }

  private burst(drop: Drop[]) {
    this.loot = drop
    if (this.skipToggle.isChecked || !this.isRunning) return this.showLoot()
    this.stage.open(this.opened, drop)
    this.addTimer(OPENING, 0, () => this.showLoot())
  }

  private showLoot() {
    const { loot, opened } = this
    // The timer and onClose() may both come here; whichever is first takes the loot, so the
    // rewards appear once.
    if (!loot) return
    this.loot = null
    const { cid } = this.chests.GetChestInfos(opened)!
    showRewards(loot, () => this.rewardsSeen(loot.length), cid)
  }

  private rewardsSeen(count: number) {
    this.setOpening(false)
    this.stage.close()
    if (this.opened !== BEST_CHEST) this.score.collect(count, this.stage.node)
    this.refresh()
  }

  /** Nobody leaves while a chest opens. */
  private setOpening(isOpening: boolean) {
    this.isOpening = isOpening
    app.gameEvent.emit(GameEvent.NAVIGATION_BAR_ENABLE, !isOpening)
  }

  /** The reward for points: a chest flies to its kind. */
  private claimed(drop: Drop[]) {
    // An empty drop has no key, so it finds index -1 and no tab, and goes to showRewards() as
    // several items do.
    const tab = this.tabs[this.chests.GetChestIdxByCid(drop[0]?.key)]
    if (drop.length === 1 && tab) {
      const { chest } = this.score
      const copy = this.flyer.Play(0.5, 50, 1, chest.node, tab.chest.node, () => jolt(tab.node, 1.15))
      copy.getComponent(ChestFigure)!.skin = this.tabs.indexOf(tab) + 1
    } else showRewards(drop)
    // Frees the claim button, which claim() disabled, and turns to the next reward.
    this.score.UpdateChestProgress()
    this.refresh()
  }
}
