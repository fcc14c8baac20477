import { app } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import { logger, maskedJson } from '@/core/logger'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { Node } from '@/engine/node'
import type { Label } from '@/engine/pictures/label'
import { LoginDataModel, type ServerData, type ServerGroupData } from '@/net/login/loginDataModel'
import { sdk } from '@/net/sdk'
import { fillUrl, urlConfig } from '@/net/urlConfig'
import { UIView } from '@/ui/uiView'
import { GetHeadIcon } from '@/ui/utils/heads'
import type { List } from '@/ui/widgets/list'
import { ListItem } from '@/ui/widgets/listItem'

declare module '@/ui/uiid' {
  interface ScreenArguments {
    [UIID.SelectServerBoxView]: []
  }
}

/** By the state of a server: closed, quiet, busy, full, closed. */
const STATE_ICONS = ['Server_ash', 'Server_green', 'Server_red', 'Server_red', 'Server_ash']

export class ServerGroupRow extends ListItem {
  tag!: Label

  show({ tag }: ServerGroupData) {
    this.tag.text = tag
  }
}

export class ServerRow extends ListItem {
  serverName!: Label
  stateIcon!: LoadSpriteAtlas
  /** The account's role there. */
  role!: Node
  roleHead!: LoadSpriteAtlas
  roleName!: Label
  roleForce!: LocalizationCurrency

  show({ server, loginPlayerLevel: role }: ServerData) {
    this.serverName.text = server.name
    this.stateIcon.Url = `atlas-Login:${STATE_ICONS[server.stat]}`
    this.role.active = !!role
    if (!role) return
    this.roleHead.Url = GetHeadIcon(role.headPic)
    this.roleName.text = role.playerName
    this.roleForce.SetFF(role.fightForce)
  }
}

/** Moves the account to another server, where the game then begins anew. */
export class SelectServerWindow extends UIView {
  severGroupList!: List
  serverList!: List
  private login = app.datamodel.Get('login')
  private group!: ServerGroupData

  override onOpen() {
    this.login.on(LoginDataModel.event.REFRESH_SERVER_GROUP_LIST, this.refresh_server_group, this)
    const { loginServerListUrl, serverGroup } = urlConfig
    const url = fillUrl(loginServerListUrl, this.login.login_user_data.uid, serverGroup)
    this.ask<ServerGroupData[]>(url, groups => this.login.setServerGroupList(groups))
  }

  refresh_server_group() {
    this.severGroupList.fill(ServerGroupRow, this.login.server_group_list)
    this.severGroupList.selectedId = 0
  }

  onServerGroupSelected(_: Node | null, index: number) {
    this.group = this.login.server_group_list[index]
    this.serverList.selectedId = -1
    this.serverList.fill(ServerRow, this.group.details)
  }

  onServerListSelected(_: Node | null, index: number) {
    this.moveTo(this.group.details[index].server)
  }

  private moveTo({ id, name, level, regstat, stat }: ServerData['server']) {
    const account = this.login.login_user_data
    sdk.DataReport(1)
    this.ask<{ stat: number }>(fillUrl(urlConfig.switchServerUrl, id, account.uid), answer => {
      if (answer.stat !== 0) return
      this.login.set_current_server({ ...account, id, name, level, regstat, stat })
      app.restart()
      this.Back()
    })
  }

  /** An answer that makes no sense ends the visit. */
  private ask<T>(url: string, answer: (dat: T) => void) {
    app.http.get(url, text => {
      logger.error('http text: ', maskedJson(text))
      try {
        answer(JSON.parse(text).dat)
      } catch (error) {
        logger.error(error)
        app.gameEvent.emit(GameEvent.TIPS, '请求异常')
        if (this.node.active) this.Back()
      }
    })
  }
}
