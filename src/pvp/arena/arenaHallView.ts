/*
 * Adds to the common hall the player's group, its leading three and a list of challengers that
 * stays hidden until it is asked for. Group and refresh counts are read from the `Arena` model at
 * each repaint and not kept here. Challengers come by a first request or by a refresh, and both
 * replies redraw the refresh button before the cells. Starting a fight hides the list again.
 */
import { app, tables } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadNode } from '@/core/res/loadNode'
import type { Node } from '@/engine/node'
import type { Button } from '@/engine/widgets/button'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import { ArenaGroupName } from './arenaDataModel'
import { ArenaHall } from './arenaHall'
import { ArenaRow, showPlayer } from './arenaRow'
import { crossServer } from './kind'
import { CS_CHANLLENGE_LIST } from './messages'

/** The pool where players of all servers meet. */
export class ArenaHallView extends ArenaHall {
  protected readonly kind = crossServer
  areneGroup!: LocalizationLable
  goupList!: List
  /** The three best on their starting blocks. */
  champions: LoadNode[] = []
  hasGroup!: Node
  noGroup!: Node
  noGroupText!: LocalizationLable
  chanllengBtn!: Button
  chanllengeList!: Node
  refreshBtn!: Button
  free!: Node
  cost!: Node
  costNum!: LocalizationCurrency

  private get arena() {
    return app.datamodel.Get('Arena')
  }

  override onOpen() {
    this.Hide()
    super.onOpen()
  }

  protected override showInfo() {
    super.showInfo()
    const { GroupInfo, HasGroup } = this.arena
    const players = GroupInfo?.data ?? []
    this.hasGroup.active = HasGroup
    this.noGroup.active = !HasGroup
    this.noGroupText.SetLangId(this.isSeasonOver ? 'Arena.seaonCompleted' : 'Arena.noGroup')
    this.areneGroup.SetLangId(GroupInfo ? ArenaGroupName[GroupInfo.section] : 'Arena.noGroup')
    // Grey for the same reasons that `OnChanllengeBtnClicked` tells by a tip.
    this.chanllengBtn.gray = !HasGroup || !this.kind.isOpen() || this.isSeasonOver
    this.goupList.fill(ArenaRow, players)
    // Takes the first players as they come, so the group data must be ordered best first. With two
    // players in the group the third figure is hidden.
    this.champions.forEach((figure, i) => {
      figure.node.active = !!players[i]
      if (players[i]) showPlayer(figure, players[i].head_pic)
    })
  }

  // ---- the cabins, where challengers wait

  OnChanllengeBtnClicked() {
    if (this.isClosed()) return
    if (!this.arena.HasGroup) return tip('Arena.noGroupTips')
    this.askRivals()
  }

  /**
   * Also runs when the server refuses a rival with `Code.NoRival`. `attack` has hidden the list by
   * then, so the reply has to open it again.
   */
  protected override askRivals() {
    app.net.ask(new CS_CHANLLENGE_LIST(), ({ data }) => {
      this.chanllengeList.active = true
      this.showRefresh()
      this.showRivals(data)
    })
  }

  Hide() {
    this.chanllengeList.active = false
  }

  protected override attack(pid: number) {
    this.Hide()
    super.attack(pid)
  }

  OnRefreshButtonClicked() {
    // Read before the request goes out, because the number of free refreshes may have changed when
    // the reply is handled.
    const isPaid = !this.arena.FreeTime
    app.net.ask(this.kind.refresh(), ({ data }) => {
      if (isPaid) tip('Arena.RefreshTip')
      this.showRefresh()
      this.showRivals(data)
    })
  }

  private showRefresh() {
    const { FreeTime, ItemTime } = this.arena
    const prices = tables.buy_arena_times_cost.getDataList()
    // `ItemTime` picks the row and stays at the last one beyond the end of the table: with 4 rows,
    // 2 picks index 2 and 9 picks index 3. The table must have at least one row.
    const [, price] = prices[Math.min(ItemTime, prices.length - 1)].cost
    this.refreshBtn.deed = FreeTime > 0 ? 'free' : `pay ${price}`
    this.free.active = FreeTime > 0
    this.cost.active = FreeTime <= 0
    this.costNum.SetGoodNumber(price)
  }
}
