/*
 * Shows the idle loot that waits and lets the player claim it. The server is asked on opening and
 * at each recheck message; the model's update then fills the list, while a timer moves the words,
 * the bar and the heap each second. A claim keeps its drops here, bursts the chest and closes the
 * box, and closing shows the rewards.
 */
import { app } from '@/core/app'
import { formatTime } from '@/core/dates'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import { type Drop, MsgId_Recheck } from '@/net/messages'
import { GoodItem } from '@/ui/items/goodItem'
import { showRewards } from '@/ui/reward/showRewards'
import { UIView } from '@/ui/uiView'
import type { List } from '@/ui/widgets/list'
import type { FriendHelp } from './friendHelp'
import type { LootChest } from './lootChest'
import { CS_GetProfit, CS_ProfitInfo } from './messages'
import { ProfitDataModel } from './profitDataModel'

/** Time for the loot to burst out of the chest, in ms. */
const BURST = 650

/** What the squad gathered by itself, to be claimed. */
export class ProfitBoxView extends UIView {
  itemList!: List
  /** How long it has gathered, as words and as a bar. */
  tips!: LocalizationLable
  time!: ProgressBar
  empty!: Node
  chest!: LootChest
  adFriendHelp!: FriendHelp
  /** Claimed and not shown yet. */
  private loot: Drop[] | null = null

  private get Profit() {
    return app.datamodel.Get('Profit')
  }

  override onOpen() {
    this.chest.empty()
    this.itemList.scrollTo(0)
    app.net.hear(MsgId_Recheck, this.ask, this)
    this.ask()
    this.Profit.on(ProfitDataModel.event.PROFIT_INFO_UPDATE, this.profit_info_update, this)
    this.addTimer(0, 1000, () => this.upTimer())
  }

  private ask() {
    app.net.ask(new CS_ProfitInfo())
  }

  override onClose() {
    this.adFriendHelp.Hide()
    this.showLoot()
  }

  onClick_GetProfit() {
    // Once a claim is answered, further taps do nothing until its loot was shown.
    if (this.loot) return
    app.net.ask(new CS_GetProfit(), ({ drop }) => this.claimed(drop))
  }

  onClick_AD_AddTime() {
    this.adFriendHelp.Show()
  }

  private claimed(loot: Drop[]) {
    this.loot = loot
    // The answer can come after the box closed. onClose has then run without this loot, so it is
    // shown right here.
    if (!this.node.activeInHierarchy) return this.showLoot()
    this.chest.burst()
    this.addTimer(BURST, 0, () => this.Close())
  }

  private showLoot() {
    // This is null when the box closes without a claim. Clearing it afterwards keeps the next
    // closing from showing the same loot again.
    showRewards(this.loot)
    this.loot = null
  }

  private upTimer() {
    const { profitInfo } = this.Profit
    // Before the server's first answer there is no limit to divide by.
    if (!profitInfo) return
    const time = this.Profit.GetProfitTime()
    this.tips.SetParams(formatTime(time))
    this.time.progress = time / profitInfo.max
    // After a claim the pieces are flying out, so the heap is left alone.
    if (!this.loot) this.chest.fill(time / profitInfo.max)
  }

  private profit_info_update() {
    const { drop } = this.Profit.profitInfo!
    this.itemList.fill(GoodItem, drop)
    this.empty.active = !drop.length
  }
}
