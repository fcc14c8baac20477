import { app } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { Node } from '@/engine/node'
import type { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { get_guide_state } from '@/ui/guide/guideState'
import { RedDotConfig } from '@/ui/redDotConfig'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'

export const BATTLE_TAB = 'g_anniu006'

let activeName: string = BATTLE_TAB

/** The tab in front. It outlives the bar. */
export const GetNavigationBarActiveName = () => activeName

const show = (screen: string) => () => app.ui.Open('UI', screen, true)

/** What each tab does, by the name of its node. */
const jumpToUI: Partial<Record<string, () => void>> = {
  [BATTLE_TAB]() {
    app.gameEvent.emit(GameEvent.CILCK_GUIDE)
    app.ui.Close('UI')
    app.ui.Open('Background', UIID.CITY_BATTLE, true)
  },
  g_anniu004: show(UIID.PARTNER),
  g_anniu005: show(UIID.EQUIPMENT),
  g_anniu002: show(UIID.SUPPLY_CHEST),
  g_anniu003: show(UIID.BAG),
  g_anniu001: show(UIID.ExploreList),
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
      if (!jumpToUI[toggle.node.name]) toggle.interactable = false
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

  /** A tap on the tab that is open leads back to the battle. */
  Toggle_Selectd_Callback({ node: { name } }: Toggle) {
    if (name !== this.lastToggleName) {
      activeName = name
      app.gameEvent.emit(GameEvent.NAVIGATION_BAR_SELECTED, name)
      this.lastToggleName = name
      jumpToUI[name]?.()
    } else if (name !== BATTLE_TAB && !get_guide_state()) {
      this.onNavigationBarUpdate(1)
    }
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
