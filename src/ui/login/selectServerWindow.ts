/*
 * Asks the host to move the account to the picked server, and restarts the game only once the host
 * agrees.
 */
import { app } from '@/core/app'
import { askHost } from '@/net/login/loginHost'
import { sdk } from '@/net/sdk'
import { fillUrl, urlConfig } from '@/net/urlConfig'
import { tip } from '@/ui/utils/tip'
import { HomeRow, type Server, ServerListView } from './serverListView'

declare module '@/ui/uiid' {
  interface ScreenArguments {
    [UIID.SelectServerBoxView]: []
  }
}

/** Moves the account to another server, where the game then begins anew. */
export class SelectServerWindow extends ServerListView {
  protected override row = HomeRow

  override onOpen() {
    super.onOpen()
    this.requestServers()
  }

  protected pick({ id, name, level, regstat, stat }: Server) {
    const account = this.login.login_user_data
    sdk.DataReport(1)
    askHost<{ stat: number }>(
      fillUrl(urlConfig.switchServerUrl, id, account.uid),
      ({ dat }) => {
        // A refusal changes nothing, and the window stays open.
        if (dat.stat !== 0) return
        // Must precede the restart. The server's five fields replace the account's, the others
        // stay.
        this.login.set_current_server({ ...account, id, name, level, regstat, stat })
        app.restart()
        this.Back()
      },
      () => this.unreadable(),
    )
  }

  /**
   * The answer may come after the window has closed, hence the check before `Back`.
   */
  protected unreadable() {
    tip('请求异常')
    if (this.node.active) this.Back()
  }
}
