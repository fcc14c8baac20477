/*
 * Holds what the client learns about the account around login: the chosen server, the server list,
 * the roles and how often a product was bought. onInit ties server messages to handlers that
 * update this state before an event goes out, so a listener can read the new values at once.
 * Logging in to a role and creating one both end in enter, which hands the role to the Player
 * model. Purchase counts are requested after a role login and then kept up to date locally.
 */
import { app } from '@/core/app'
import { DataModel } from '@/core/dataModel'
import { GameEvent } from '@/core/gameEvent'
import { logger } from '@/core/logger'
import type { EventId } from '@/engine/events'
import * as MSG_LOGIN from '../loginMessages'
import { sdk } from '../sdk'

/** The server that the account plays on. */
export interface LoginUserData {
  /** Account id. */
  uid: string
  name: string
  /** 0 and 4: closed for maintenance. */
  stat: number
  regstat: number
  level: number
  id: number
}

/** A server that lets nobody in. */
export const isClosed = ({ stat }: LoginUserData) => stat === 0 || stat === 4

export interface ServerData {
  server: Omit<LoginUserData, 'uid'>
  /** The account's role there. */
  loginPlayerLevel: { headPic: string; playerName: string; fightForce: number } | null
}

export interface ServerGroupData {
  tag: string
  details: ServerData[]
}

declare module '@/core/dataModel' {
  interface DataModels {
    login: LoginDataModel
  }
}

/** What is known of the account beside its role; ends the run when the server says so. */
export class LoginDataModel extends DataModel {
  static readonly event = {
    REFRESH_PLAYER: 'Login.refresh_palyer' as EventId,
    ENTER_ROLE_OK: 'Login.enter_role_ok' as EventId,
    REFRESH_CURRENT_LOGIN_SERVER: 'login.refresh_current_login_server' as EventId,
    REFRESH_SERVER_GROUP_LIST: 'login.refresh_server_group_list' as EventId,
    /** A purchase is confirmed. */
    CHARGE_SUCCESSFULLY: 'charge.succ' as EventId<[cid: number]>,
  }

  /**
   * Undefined until set_current_server has run, which the type does not show.
   */
  login_user_data!: LoginUserData
  server_group_list: ServerGroupData[] = []
  /** Roles of the account on its server. */
  Players: MSG_LOGIN.PlayerLoginInfo[] = []
  /**
   * Purchases by cid. A missing entry reads as 0 through GetChargeTimes.
   */
  private charges = new Map<number, number>()

  override onInit() {
    this.hear(MSG_LOGIN.MsgId_Login, this.onLogin)
    this.hear(MSG_LOGIN.MsgId_LoginRole, this.onLoginRole)
    this.hear(MSG_LOGIN.MsgId_CreateRole, this.onCreateRole)
    this.hear(MSG_LOGIN.MsgId_NotifyServerClose, app.restart)
    this.hear(MSG_LOGIN.MsgID_ChargeTimes, this.onChargeTimes)
    this.hear(MSG_LOGIN.MsgID_OnChargeSuccess, this.onCharged)
    this.hear(MSG_LOGIN.MsgID_OnAccountFrozen, () => this.end('你的账号已冻结!'))
    this.hear(MSG_LOGIN.MsgId_LoginElsewhere, () => this.end('你的账号被登录!'))
  }

  set_current_server(server: LoginUserData) {
    this.login_user_data = server
    this.emit(LoginDataModel.event.REFRESH_CURRENT_LOGIN_SERVER)
    sdk.UpdateRoleInfo('sid', server.id)
    sdk.UpdateRoleInfo('server_name', server.name)
  }

  setServerGroupList(list: ServerGroupData[]) {
    this.server_group_list = list
    this.emit(LoginDataModel.event.REFRESH_SERVER_GROUP_LIST)
  }

  GetChargeTimes(productId: number) {
    return this.charges.get(productId) ?? 0
  }

  private onLogin(reply: MSG_LOGIN.SC_Login) {
    this.Players = reply.pvo
    this.emit(LoginDataModel.event.REFRESH_PLAYER)
  }

  private onLoginRole(reply: MSG_LOGIN.SC_LoginRole) {
    this.enter(reply.pvo)
    // Goes out after ENTER_ROLE_OK, so until the reply arrives GetChargeTimes still reads the old
    // map, which is empty at the start.
    app.net.ask(new MSG_LOGIN.CS_ChargeTimes())
  }

  private onCreateRole(reply: MSG_LOGIN.SC_CreateRole) {
    logger.error('收到角色创建消息: ', reply.code)
    sdk.DataReport(2)
    this.enter(reply.pvo)
  }

  private enter(role: MSG_LOGIN.PlayerInfo) {
    app.datamodel.Get('Player').initPlayerData(role)
    this.emit(LoginDataModel.event.ENTER_ROLE_OK)
  }

  private onChargeTimes(reply: MSG_LOGIN.SC_ChargeTimes) {
    // Replaces the whole map: a product that the reply leaves out falls back to 0, and of two
    // entries with the same cid the later one counts.
    this.charges = new Map(reply.info.map(({ cid, times }) => [cid, times]))
  }

  private onCharged(reply: MSG_LOGIN.SC_ChargeSuccess) {
    // Counts without asking the server again: a product with no entry goes from 0 to 1, one at 2
    // goes to 3.
    this.charges.set(reply.cid, this.GetChargeTimes(reply.cid) + 1)
    this.emit(LoginDataModel.event.CHARGE_SUCCESSFULLY, reply.cid)
  }

  /** The account may not go on; the player's OK begins anew. */
  private end(reason: string) {
    app.gameEvent.emit(GameEvent.TIPS, reason)
    // Closing through the node also forgets the wanted connection. A socket that was merely lost
    // would be tried again while the message box is still open.
    app.net.close()
    app.gameEvent.emit(GameEvent.MSG_BOX, { style: 0, yesCB: app.restart }, reason)
  }
}
