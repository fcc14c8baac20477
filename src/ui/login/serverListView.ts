/*
 * Drives a pair of linked lists for choosing a server. A subclass calls requestServers, whose
 * answer goes into the login model; the model's refresh event then fills the groups. Choosing a
 * group remembers it and fills the servers, and choosing a server hands it to the subclass through
 * pick. The row classes turn the data of one entry into labels and icons.
 */
import { app } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { Node } from '@/engine/node'
import type { Label } from '@/engine/pictures/label'
import { LoginDataModel, type ServerData, type ServerGroupData } from '@/net/login/loginDataModel'
import { askServers } from '@/net/login/loginHost'
import { UIView } from '@/ui/uiView'
import { GetHeadIcon } from '@/ui/utils/heads'
import type { List } from '@/ui/widgets/list'
import { ListItem } from '@/ui/widgets/listItem'

export type Server = ServerData['server']

/** By the state of a server: closed, quiet, busy, full, closed. */
const STATE_ICONS = ['Server_ash', 'Server_green', 'Server_red', 'Server_red', 'Server_ash']
/**
 * stat is the index into STATE_ICONS and has to be 0 to 4: 1 gives atlas-Login:Server_green.
 */
export const stateIcon = ({ stat }: Server) => `atlas-Login:${STATE_ICONS[stat]}`

export class ServerGroupRow extends ListItem {
  tag!: Label

  show({ tag }: ServerGroupData) {
    this.tag.text = tag
  }
}

export class ServerRow extends ListItem {
  serverName!: Label
  stateIcon!: LoadSpriteAtlas

  show({ server }: ServerData) {
    this.serverName.text = server.name
    this.stateIcon.Url = stateIcon(server)
  }
}

/** A server with the account's role there. */
export class HomeRow extends ServerRow {
  role!: Node
  roleHead!: LoadSpriteAtlas
  roleName!: Label
  roleForce!: LocalizationCurrency

  override show(data: ServerData) {
    super.show(data)
    const { loginPlayerLevel: role } = data
    // Set both ways, so that a row filled again for a server without a role hides the one it
    // showed before.
    this.role.active = !!role
    if (!role) return
    this.roleHead.Url = GetHeadIcon(role.headPic)
    this.roleName.text = role.playerName
    this.roleForce.SetFF(role.fightForce)
  }
}

/** A screen on which the player picks a server out of its group. */
export abstract class ServerListView extends UIView {
  severGroupList!: List
  serverList!: List
  /**
   * The class that fills serverList. A subclass whose layout shows roles sets HomeRow here.
   */
  protected row: typeof ServerRow = ServerRow
  protected login = app.datamodel.Get('login')
  private group!: ServerGroupData

  override onOpen() {
    this.login.on(LoginDataModel.event.REFRESH_SERVER_GROUP_LIST, this.refresh_server_group, this)
  }

  /**
   * Needs the uid of a logged-in user. onOpen does not call this.
   */
  protected requestServers() {
    const { login } = this
    const keep = (groups: ServerGroupData[]) => login.setServerGroupList(groups)
    askServers(login.login_user_data.uid, keep, () => this.unreadable())
  }

  refresh_server_group() {
    this.severGroupList.fill(ServerGroupRow, this.login.server_group_list)
    this.severGroupList.selectedId = 0
  }

  onServerGroupSelected(_: Node | null, index: number) {
    this.group = this.login.server_group_list[index]
    // Cleared before the new rows come: an index chosen in the last group would mean another
    // server in this one.
    this.serverList.selectedId = -1
    this.serverList.fill(this.row, this.group.details)
  }

  /**
   * The index counts within the remembered group, so onServerGroupSelected must have run before.
   */
  onServerListSelected(_: Node | null, index: number) {
    this.pick(this.group.details[index].server)
  }

  protected abstract pick(server: Server): void

  /** The login host gave an answer that makes no sense. */
  protected abstract unreadable(): void
}
