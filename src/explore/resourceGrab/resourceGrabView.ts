/*
 * Shows the street of shops with their opening times, and the stages of the chosen one. `onOpen`
 * draws the shops at once and asks for the info; the refresh that follows writes the tries and
 * starts a timer, whose ticks redraw shutters and countdowns. The first tick with data also picks
 * the first open shop, and that choice fills the list through `toggle_selected_callback`.
 */
import { ConfigUtil } from '@/config/config'
import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { Toggle, type ToggleGroup } from '@/engine/widgets/toggle'
import { afterFight } from '@/ui/fights'
import { UIView } from '@/ui/uiView'
import { GetArrivalTimeCDString } from '@/ui/utils/time'
import type { List } from '@/ui/widgets/list'
import { CS_ResouceGrabInfo } from './messages'
import { RaidStage } from './raidStage'
import { ResourceGrabDataModel } from './resourceGrabDataModel'
import { triesOfDay } from './rules'

/** A shop of the street. Closed ones have their shutter down. */
export class RaidShop extends View {
  static requires = [Toggle]

  shopName!: LocalizationLable
  Times!: LocalizationLable
  Tips!: LocalizationLable
  shutter!: Node

  get toggle() {
    return this.getComponent(Toggle)!
  }

  /** `end` of its opening; none while it is closed. */
  show(end: number | null) {
    const isOpen = end !== null
    // A shop that never closes has an `end` of −2: it is open, but has no countdown to show.
    this.Times.node.active = isOpen && end > 0
    this.Tips.node.active = !isOpen
    this.shutter.active = !isOpen
    this.toggle.interactable = isOpen
    if (isOpen) this.Times.SetParams(GetArrivalTimeCDString(end, '{hh}:{mm}:{ss}'))
  }
}

/** The shopping street: each shop can be raided on its own days. */
export class ResourceGrabView extends UIView {
  tabroot!: ToggleGroup
  shops: RaidShop[] = []
  itemList!: List
  tries!: LocalizationLable
  private timerId = 0
  private isChosen = false

  private get raids() {
    return app.datamodel.Get('ResourceGrab')
  }

  private get groups() {
    return tables.resource_grab_group.getDataList()
  }

  override onOpen() {
    const { REFRESH_RESOUCE_GRAB_INFO } = ResourceGrabDataModel.event
    const refresh = () => afterFight(this.on_refresh_resouce_grab_info, this)
    this.raids.on(REFRESH_RESOUCE_GRAB_INFO, refresh, this)
    // Shops and groups are paired by index, so the table needs a row for every shop, in the same
    // order.
    this.shops.forEach((shop, i) => {
      shop.shopName.Setl10Text(this.groups[i].name)
      shop.Tips.Setl10Text(this.groups[i].tips)
    })
    // Until the answer comes, not the shop that was raided last.
    this.isChosen = false
    this.itemList.openAnew()
    this.up_timer()
    app.net.ask(new CS_ResouceGrabInfo())
  }

  private on_refresh_resouce_grab_info() {
    // Lets the next `up_timer` choose a shop again, which fills the list with the new state.
    this.isChosen = false
    this.tries.SetLangId('public.ChallageNumber', this.raids.data!.remain, triesOfDay())
    // The old timer goes first, or each refresh would add one more ticking beside it.
    this.delTimer(this.timerId)
    this.timerId = this.addTimer(0, 1000, () => this.up_timer())
  }

  private up_timer() {
    const open = this.groups.map(({ id }) => this.raids.has_open(id))
    this.shops.forEach((shop, i) => {
      shop.show(open[i] ? this.raids.get_end_time(this.groups[i].id) : null)
    })
    // If all are closed, `indexOf` gives −1 and `first` is undefined, so nothing is chosen.
    const first = this.shops[open.indexOf(true)]
    // The choice is made once per refresh. Without this, every tick would pull the player back
    // from a shop he picked himself.
    if (this.isChosen || !first || !this.raids.data) return
    this.isChosen = true
    // Checked silently and announced by hand, so the list is filled even if this toggle was
    // already on.
    first.toggle.setIsCheckedWithoutNotify(true)
    this.tabroot.notify(first.toggle)
  }

  toggle_selected_callback(_: unknown, index: number) {
    const group = this.groups[index]
    // Before the info has come a choice fills nothing, as the rows couldn't tell which stages are
    // cleared. A group without stages gives an empty list.
    if (this.raids.data) this.itemList.fill(RaidStage, ConfigUtil.get_resouce_grab_by_group(group.id) ?? [])
  }
}
