import { app } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { Node } from '@/engine/node'
import { Button } from '@/engine/widgets/button'
import type { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { get_guide_state } from '@/ui/guide/guideState'
import { RedDotConfig } from '@/ui/redDotConfig'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'

export const BATTLE_TAB = 'g_anniu006'

let activeName: string = BATTLE_TAB

/** The tab in front. It outlives the bar. */
export const GetNavigationBarActiveName = () => activeName

/** The page of each tab, by the name of its node. The battle lies below them all and is no page. */
const pages: Partial<Record<string, string>> = {
  [BATTLE_TAB]: '',
  g_anniu004: UIID.PARTNER,
  g_anniu005: UIID.EQUIPMENT,
  g_anniu002: UIID.SUPPLY_CHEST,
  g_anniu003: UIID.BAG,
  g_anniu001: UIID.ExploreList,
}

/** The six tabs below every main view. */
export class NavigationBarView extends UIView {
  toggles!: ToggleGroup
  boxRD!: Node
  boxCount!: LocalizationCurrency
  partnerRD!: Node
  partnerCount!: LocalizationCurrency
  equipRD!: Node
  equipCount!: LocalizationCurrency
  private lastToggleName = ''

  override onOpen() {
    for (const toggle of this.toggles.toggles) {
      if (!(toggle.node.name in pages)) toggle.interactable = false
      if (toggle.isChecked) this.toggles.notify(toggle)
    }
    const { reddot, gameEvent } = app
    const partners = RedDotConfig.PartnerRoot()
    const gear = RedDotConfig.EquipRoot()
    const chests = RedDotConfig.ChestRoot()
    this.count(partners, this.partnerRD, this.partnerCount, () => reddot.getActiveCount(`${partners}/*`))
    this.count(gear, this.equipRD, this.equipCount, () => reddot.getActiveCount(`${gear}/*`))
    this.count(chests, this.boxRD, this.boxCount, () => reddot.getAllValue(chests))
    gameEvent.on(GameEvent.UPDATE_NAVIGATION_BAR, this.onNavigationBarUpdate, this)
    gameEvent.on(GameEvent.NAVIGATION_BAR_ENABLE, this.onNavigationBarEnable, this)
  }

  /** A tap on the tab that is open leads back to the battle, unless its page is still to come. */
  Toggle_Selectd_Callback({ node: { name } }: Toggle) {
    if (name !== this.lastToggleName) {
      activeName = name
      app.gameEvent.emit(GameEvent.NAVIGATION_BAR_SELECTED, name)
      this.lastToggleName = name
      for (const { node, isChecked } of this.toggles.toggles)
        node.getComponent(Button)!.deed = isChecked ? 'leave' : 'enter'
      this.turnTo(pages[name])
    } else if (name !== BATTLE_TAB && !get_guide_state() && !app.ui.getGroup('UI')!.isAwaited) {
      this.onNavigationBarUpdate(1)
    }
  }

  private turnTo(page?: string) {
    const { ui, gameEvent } = app
    if (page) return ui.Open('UI', page, true).then(() => this.follow())
    gameEvent.emit(GameEvent.CILCK_GUIDE)
    ui.Close('UI')
    ui.Open('Background', UIID.CITY_BATTLE, true)
  }

  /** A page may never have come, or its player waited no longer. */
  private follow() {
    const page = app.ui.getGroup('UI')!.Current?.resName ?? ''
    const tab = this.toggles.toggles.find(({ node }) => pages[node.name] === page)
    if (this.isRunning && tab) tab.isChecked = true
  }

  /** Takes the tab's place, from 1; other numbers mean no tab. */
  private onNavigationBarUpdate(position: number) {
    const toggle = this.toggles.toggles[position - 1]
    if (toggle) toggle.isChecked = true
  }

  private onNavigationBarEnable(isEnabled: boolean) {
    for (const toggle of this.toggles.toggles) toggle.interactable = isEnabled
  }

  /** A badge with a number. */
  private count(path: string, badge: Node, label: LocalizationCurrency, read: () => number) {
    const refresh = () => {
      const number = read()
      badge.active = number > 0
      label.SetDotNum(number)
    }
    app.reddot.on(path, refresh, this)
    refresh()
  }
}
