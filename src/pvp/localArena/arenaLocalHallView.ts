/*
 * Shows the opponents of the own server in the shared arena hall. Requests are built by `kind`,
 * but the list is read from the data model and not from the reply.
 */
import { app } from '@/core/app'
import type { Button } from '@/engine/widgets/button'
import { tip } from '@/ui/utils/tip'
import { ArenaHall } from '../arena/arenaHall'
import { ownServer } from '../arena/kind'

/** The cabins of the own server: everybody there may be challenged. */
export class AreanLocalHallView extends ArenaHall {
  protected readonly kind = ownServer
  refreshBtn!: Button

  protected override showInfo() {
    super.showInfo()
    this.refreshBtn.gray = !this.kind.isOpen()
    this.showOpponents()
  }

  protected override askRivals() {
    app.net.ask(this.kind.info())
  }

  onRefreshArenePlayers() {
    if (this.isClosed()) return
    app.net.ask(this.kind.refresh(), () => {
      this.showOpponents()
      tip('Arena.RefreshTip')
    })
  }

  private showOpponents() {
    const { LocalPlayers, MySelf } = app.datamodel.Get('ArenaLocal')
    // MySelf is null until the info has arrived; 0 stands in for its value until then.
    this.showRivals(LocalPlayers, MySelf?.ff ?? 0)
  }
}
