/*
 * Runs the VIP page. `refresh` is the full redraw: it shows the experience, fills the levels,
 * chooses one and shows its details. It runs on opening, when the player's VIP level or experience
 * changes and after a purchase. A tap on a level takes the short way through chooseLevel to
 * showLevel and leaves the rest alone. The chosen level isn't kept here but read back from the
 * list through `selected`, which `buy` uses too.
 */
import { app, tables } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { Button } from '@/engine/widgets/button'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import { CS_VIP_BUY } from '@/player/messages'
import { playerEvent } from '@/player/playerEvents'
import type { SlotCell } from '@/ui/activities/slotCell'
import { RedDotConfig } from '@/ui/redDotConfig'
import { showRewards } from '@/ui/reward/showRewards'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import { type VipLevel, VipLevelRow } from './vipLevelRow'

/** Levels above the player's own that the list begins with. */
const LEAD = 3

/**
 * Takes hundredths of a percent: 1250 becomes "12.5%".
 */
const percent = (hundredths: number) => `${hundredths / 100}%`

/** What a level gives, in the order of the page. */
const perksOf = (row: VipLevel): [langId: string, value: number, ...args: unknown[]][] => [
  ['Vip.Preivilege0', row.blackMarket, row.blackMarket],
  ['Vip.Preivilege1', row.exchangeGold, row.exchangeGold],
  ['Vip.Preivilege2', row.profitRaio, percent(row.profitRaio)],
  ['Vip.Preivilege3', row.attackRaio, percent(row.attackRaio), percent(row.damageAddRaio)],
  ['Vip.Preivilege4', row.hpRaio, percent(row.hpRaio), percent(row.damageReduceRaio)],
  ['Vip.Preivilege5', row.friendsNum, row.friendsNum],
]

/** VIP levels, what each of them gives, and its gift. */
export class VIPComp extends View {
  curLevel!: LocalizationLable
  expBar!: ProgressBar
  expLabel!: LocalizationLable
  nextLevel!: LocalizationLable
  levels!: List
  /** There is more above and below. */
  upArrow!: Node
  downArrow!: Node
  detailTitle!: LocalizationLable
  /**
   * `perks[i]` lies inside `perkRows[i]`, and `waiting[i]` is the badge of `gift[i]`.
   */
  perks: LocalizationLable[] = []
  perkRows: Node[] = []
  gift: SlotCell[] = []
  waiting: Node[] = []
  /** The price before it, which a free gift never had. */
  discount!: Node
  originPrice!: LocalizationCurrency
  price!: LocalizationCurrency
  buyBtn!: Button
  caption!: LocalizationLable

  private get player() {
    return app.datamodel.Get('Player')
  }

  private get selected() {
    // `selectedId` is a position in the table's list, not the id of a level. Before anything is
    // chosen the first row stands in.
    return tables.vip_stencil.getDataList()[this.levels.selectedId ?? 0]
  }

  override onLoad() {
    // Registered once on load, unlike the player's events, which come and go with the page.
    this.levels.scrollView.onScroll.add(this.showArrows, this)
  }

  override onEnable() {
    this.player.on(playerEvent.VIP_EXP_UPDATE, this.refresh, this)
    this.player.on(playerEvent.VIP_LV_UPDATE, this.refresh, this)
    this.refresh()
  }

  override onDisable() {
    app.datamodel.targetOff(this)
  }

  chooseLevel() {
    this.showLevel(this.selected)
  }

  buy() {
    const { id } = this.selected
    if (this.player.playerData.vip < id) return tip('Vip.VipLvNeedUp')
    if (this.player.IsVIPGiftPurchased(id)) return tip('Vip.AlreadyExchanged')
    app.net.ask(new CS_VIP_BUY(id), ({ drop }) => {
      showRewards(drop)
      // Chooses anew, so after a purchase the page may move on to another level whose gift is
      // waiting.
      this.refresh()
    })
  }

  /** Chooses the lowest level with a gift to buy, else the player's own. */
  private refresh() {
    this.showProgress()
    const rows = tables.vip_stencil.getDataList()
    const { vip } = this.player.playerData
    this.levels.fill(VipLevelRow, rows)
    // With badges on the rows at 2 and 4 this gives 2. When there is none, `vip` itself is used as
    // a position, which holds as long as the levels start at 0 and leave no gap.
    const calling = rows.findIndex(({ id }) => app.reddot.getAllValue(RedDotConfig.VipLv(id)) > 0)
    const chosen = calling === -1 ? vip : calling
    this.levels.selectedId = chosen
    // At VIP 7 with no gift waiting the list scrolls to row 4, so that some lower levels stay in
    // view. Below 3 there aren't enough rows above, and it scrolls to the player's own.
    this.levels.scrollTo(calling === -1 && vip >= LEAD ? vip - LEAD : chosen)
    this.showArrows()
    this.showLevel(rows[chosen])
  }

  private showProgress() {
    const { vip, vexp } = this.player.playerData
    const rows = tables.vip_stencil.getDataMap()
    const next = rows.get(vip + 1)
    this.curLevel.SetLangId('Vip.VipLv', vip)
    this.nextLevel.node.active = !!next
    // Set before the return below, so that the highest level, which has no next one, shows a full
    // bar.
    this.expBar.progress = 1
    if (!next) return this.expLabel.SetLangId('pView.MaxLv')
    // `count` is a running total. With 100 for this level, 300 for the next and 150 gathered,
    // `done` is 50, `all` is 200 and the bar stands at a quarter.
    const base = rows.get(vip)!.count
    const [done, all] = [vexp - base, next.count - base]
    this.expBar.progress = done / all
    this.expLabel.SetLangId('Pubiic.Prog', done, all)
    // Measured from the total, not from `done`: in the same example 150 are left, and the text
    // gets 15.
    this.nextLevel.SetLangId('Vip.NextLvRemain2', Math.floor((next.count - vexp) / 10), vip + 1)
  }

  private showArrows() {
    const { scrollView } = this.levels
    const { y } = scrollView.getScrollOffset()
    // The margin of 1 keeps an arrow hidden when the list rests a fraction away from its end.
    this.upArrow.active = y > 1
    this.downArrow.active = y < scrollView.getMaxScrollOffset().y - 1
  }

  private showLevel(row: VipLevel) {
    const { id, extraRewardCost, extraRewardDrop } = row
    const isBought = this.player.IsVIPGiftPurchased(id)
    const isReached = this.player.playerData.vip >= id
    this.detailTitle.SetParams(id)
    // Perks of value 0 drop out and the others move up, so a level with just the second and the
    // fifth fills the first two rows.
    const perks = perksOf(row).filter(([, value]) => value > 0)
    this.perks.forEach((label, i) => {
      this.perkRows[i].active = i < perks.length
      if (!perks[i]) return
      // The skipped entry is the raw value, which served the filter alone; the rest are the text's
      // arguments.
      const [langId, , ...args] = perks[i]
      label.SetLangId(langId, ...args)
    })
    this.originPrice.SetCurrencyNum(extraRewardCost[1])
    this.price.SetCurrencyNum(extraRewardCost[2])
    // Index 1 is the price before the discount and index 2 the one after it.
    this.discount.active = extraRewardCost[1] > 0
    const { length } = tables.drop_c.get(extraRewardDrop)!.item
    this.gift.forEach((cell, i) => {
      cell.node.active = i < length
      // Cells beyond the drop's items are hidden and must not ask for an item that isn't there.
      // Items beyond the last cell aren't shown.
      if (i >= length) return
      cell.showDrop(extraRewardDrop, i)
      cell.item.setGray(isBought)
      this.waiting[i].active = !isBought && isReached
    })
    this.buyBtn.gray = isBought || !isReached
    this.buyBtn.deed = `buy ${id}`
    // A price of 0 makes the gift free, so the button speaks of claiming instead of exchanging.
    const offer = extraRewardCost[2] ? 'Vip.ExchangeGift' : 'Public.canClaimed'
    this.caption.SetLangId(isBought ? 'Vip.AlreadyExchanged' : offer)
  }
}
