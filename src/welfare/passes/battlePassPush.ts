import { ConfigUtil } from '@/config/config'
import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { Node } from '@/engine/node'
import type { Dweller } from '@/ui/figures/dweller'
import { GoodItem } from '@/ui/items/goodItem'
import { Jump } from '@/ui/jump'
import { whenSeen } from '@/ui/sight/whenSeen'
import { UIView } from '@/ui/uiView'
import type { List } from '@/ui/widgets/list'
import { levelsOf, type WAR_ORDER_TYPE } from '../rules'

declare module '@/ui/uiid' {
  interface ScreenArguments {
    [UIID.PushBattlePass]: [type?: WAR_ORDER_TYPE]
  }
}

/** Milliseconds before the player can close it, in `discrete_data`. */
const CLOSE_DELAY = 9000920

/** Height of a shelf, and the width of what stands on it. */
const SHELF = 150
const ROOM = 600
const CELL = 104

/** Advertises a battle pass that the player doesn't own: what waits there already, and what the purchase brings. */
export class BattlePassPush extends UIView {
  backgroud!: LoadSpriteAtlas
  model!: Dweller
  title!: LocalizationLable
  desp1!: LocalizationLable
  desp2!: LocalizationLable
  free!: Node
  lvList!: List
  paid!: Node
  /** Behind what the purchase brings, when nothing else is there to see. */
  spotlight!: Node
  paidHeading!: LocalizationLable
  purchaseList!: List
  private jump = 0
  private canClose = false

  override onOpen(type?: WAR_ORDER_TYPE) {
    // The player may have bought it since it was chosen.
    if (!type || app.datamodel.Get('WelFare').IsWarOrderOwned(type)) return this.Back()
    const row = tables.zhan_cfg.get(type)!
    this.jump = row.jump
    this.backgroud.Url = row.back
    this.model.who = tables.model_stencil.get(row.model)!.model
    this.title.Setl10Text(row.title)
    this.desp1.Setl10Text(row.desp1)
    this.desp2.node.active = !!row.desp2
    if (row.desp2) this.desp2.Setl10Text(row.desp2)
    this.showRewards(type, row.chargeLevel)
    whenSeen(this, () => this.wait())
  }

  /** He shouldn't tap it away unseen. */
  private wait() {
    this.canClose = false
    const [delay] = ConfigUtil.get_discrete_data_to_numbers(CLOSE_DELAY)
    this.addTimer(delay, 0, () => {
      this.canClose = true
    })
  }

  override onClose() {
    this.clearTimer()
  }

  OnDelayClose() {
    if (this.canClose) this.Back()
  }

  onGotoClicked() {
    Jump.leave(this, this.jump)
  }

  private showRewards(type: WAR_ORDER_TYPE, chargeLevel: number) {
    const now = app.datamodel.Get('WelFare').GetWarOrderData(type)?.lv ?? 0
    const levels = levelsOf(type).filter(({ level }) => level <= chargeLevel)
    const free = levels.filter(({ level, drop1 }) => drop1 && level >= now)
    const paid = ConfigUtil.get_drop_items(levels.map(({ drop2 }) => drop2))
    this.free.active = free.length > 0
    this.spotlight.active = !free.length
    this.paid.height = free.length ? SHELF : 2 * SHELF
    this.paidHeading.node.y = this.paid.height / 2 - 19
    this.purchaseList.node.scale = free.length ? 1 : Math.min(1.7, ROOM / (paid.length * CELL))
    this.lvList.fill(GoodItem, ConfigUtil.get_drop_items(free.map(({ drop1 }) => drop1)))
    this.purchaseList.fill(GoodItem, paid)
  }
}
