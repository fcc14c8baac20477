import { app } from '@/core/app'
import { RedDotConfig } from '@/ui/redDotConfig'
import { tip } from '@/ui/utils/tip'
import { ArenaHall } from '../arena/arenaHall'
import { ownServer } from '../arena/kind'

/** The cabins of the own server: everybody there may be challenged. */
export class AreanLocalHallView extends ArenaHall {
  protected readonly kind = ownServer

  override onOpen() {
    super.onOpen()
    // At the end of the day nobody is waiting for a fight any more.
    app.reddot.on(RedDotConfig.ArenaLocal(), this.onInfo, this)
  }

  protected override showInfo() {
    super.showInfo()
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
    this.showRivals(LocalPlayers, MySelf?.ff ?? 0)
  }
}
