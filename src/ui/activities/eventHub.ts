import { app } from '@/core/app'
import type { Node } from '@/engine/node'
import type { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import type { ActivityOpenCheckComp } from './activityOpenCheckComp'

/** An event of several pages, with a bar of tabs below them. */
export class EventHub extends UIView {
  tabs!: ToggleGroup
  pages: Node[] = []
  /** For tabs that come and go with an activity. */
  checks: ActivityOpenCheckComp[] = []
  /** In the order of the pages, wherever they stand on the bar. */
  protected toggles: Toggle[] = []

  override onInit(...args: unknown[]) {
    super.onInit(...args)
    this.toggles = this.tabs.toggles
  }

  override onOpen() {
    this.choose(0)
  }

  /** Each page begins anew when it is shown again. */
  override onClose() {
    for (const page of this.pages) page.active = false
  }

  onToggleCheck(toggle: Toggle) {
    const chosen = this.toggles.indexOf(toggle)
    this.pages.forEach((page, i) => {
      page.active = i === chosen
    })
  }

  onAddGold() {
    app.ui.Open('Box', UIID.ChargeMoneyView, true)
  }

  protected choose(page: number) {
    this.tabs.choose(this.toggles[page], true)
  }
}
