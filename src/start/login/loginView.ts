/*
 * Leads a player from the news to an account, a server and the city. Closing the news shows the
 * account step, an answer from the login host brings the start step, and the server list can be
 * visited from there and left again. While the start step shows, a timer keeps the state of the
 * chosen server up to date in the login data. Entering checks that state and the agreement, asks
 * for a gate and connects; the role's arrival then changes the procedure. One flag keeps attempts
 * to enter from overlapping, and failures on the way release it.
 */
import { app } from '@/core/app'
import { MsgStyle } from '@/core/gameEvent'
import { generateGuid } from '@/core/ids'
import { logger } from '@/core/logger'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { Node } from '@/engine/node'
import type { Label } from '@/engine/pictures/label'
import type { EditBox } from '@/engine/widgets/editBox'
import type { Toggle } from '@/engine/widgets/toggle'
import { enterServer, type Gate } from '@/net/login/enterServer'
import {
  isClosed,
  LoginDataModel,
  type LoginUserData,
  type ServerGroupData,
} from '@/net/login/loginDataModel'
import { askHost, askServers } from '@/net/login/loginHost'
import { NetNode } from '@/net/netNode'
import { ACCOUNT, type LoginResult, SDK, sdk } from '@/net/sdk'
import { settings } from '@/net/settings'
import { fillUrl, urlConfig } from '@/net/urlConfig'
import type { ProtocolBox } from '@/player/settings/protocolBox'
import { type Server, ServerListView, stateIcon } from '@/ui/login/serverListView'
import { MessageBox } from '@/ui/overlays/messageBox'
import { UIID } from '@/ui/uiid'
import { UIModule } from '@/ui/uiModule'
import { tip } from '@/ui/utils/tip'
import { CityProcedure } from '../cityProcedure'

/**
 * Adds this screen to the shared table of arguments: it is opened with none.
 */
declare module '@/ui/uiid' {
  interface ScreenArguments {
    [UIID.LOGIN]: []
  }
}

/** What the player does: names the account, starts, picks a server. */
enum Step {
  Login,
  Start,
  Server,
}

const CHANNEL = 3
/** Milliseconds between two looks at the state of the server. */
const LOOK = 5000
const AGREED = 'aggre_protocol'

/**
 * A login by hand, with an account and a server of one's choice. No way leads here. It needs the layers of the
 * interface and goes straight to the city, in place of the main procedure.
 */
export class LoginView extends ServerListView {
  LoginWindow!: Node
  inputLoginWindow!: Node
  startGameWindow!: Node
  selectServerWindow!: Node
  login_user_input!: EditBox
  currentServerName!: Label
  currentServerStateIcon!: LoadSpriteAtlas
  agreement!: Toggle
  NoticeBox!: ProtocolBox
  override isRecovery = false
  private updateTimerId = 0
  /** An attempt to enter is under way. */
  private is_enter_game = false

  override onOpen() {
    super.onOpen()
    const { event } = LoginDataModel
    this.login.on(event.REFRESH_CURRENT_LOGIN_SERVER, this.showServer, this)
    this.login.on(event.ENTER_ROLE_OK, this.EnterRoleOK, this)
    app.net.node.on(NetNode.event.CLOSED, this.failed, this)
    app.ui.on(UIModule.event.ON_CLOSE, this.onScreenClosed, this)
    this.login_user_input.string = app.storage.get(ACCOUNT) || generateGuid()
    // onAgree stores the tick as 1 or 0, so only a stored 1 counts as agreed and a first visit
    // starts without it.
    this.agreement.setIsCheckedWithoutNotify(app.storage.getNumber(AGREED) === 1)
    app.ui.Open('FloatBox', UIID.NoticeBox, false)
  }

  override onClose() {
    sdk.targetOff(this)
  }

  /**
   * No step is chosen in onOpen. The account step waits for this event, so the news is seen first.
   */
  private onScreenClosed(_group: string, path: string) {
    if (path === UIID.NoticeBox) this.setWindowState(Step.Login)
  }

  /**
   * Leaves one window active for a step. The login step has two, and isOpenSDK picks between the
   * platform's login and the typed account. Activating a window also starts its work, so calling
   * this again with the same step starts that work again.
   */
  private setWindowState(step: Step) {
    const { isOpenSDK } = urlConfig
    this.LoginWindow.active = step === Step.Login && isOpenSDK
    this.inputLoginWindow.active = step === Step.Login && !isOpenSDK
    this.startGameWindow.active = step === Step.Start
    this.selectServerWindow.active = step === Step.Server
    if (this.LoginWindow.active) this.onClick_Login()
    if (this.startGameWindow.active) this.updateCurrentServerState()
  }

  // ---- account

  onClick_Login() {
    // An earlier try may have left its listener waiting. Without this, one login could send
    // several requests.
    sdk.targetOff(this)
    sdk.once(SDK.event.Login, this.onPlatformLogin, this)
    sdk.Login()
  }

  private onPlatformLogin({ uid, access_token }: LoginResult) {
    sdk.UpdateRoleInfo('uid', uid)
    this.requestLogin(uid, access_token)
  }

  TouristButton_onClick() {
    // Spaces go wherever they stand: 'bo b' becomes 'bob'. An input of spaces alone ends up empty
    // and sends nothing.
    const account = this.login_user_input.string.replaceAll(' ', '')
    if (!account) return
    this.login_user_input.string = account
    this.requestLogin(account)
  }

  private requestLogin(uid: string, token = '') {
    const url = fillUrl(urlConfig.loginUrl, uid, token, urlConfig.serverGroup, CHANNEL, '')
    const start = ({ dat }: { dat: LoginUserData }) => {
      this.login.set_current_server(dat)
      this.setWindowState(Step.Start)
      // Stored only after the host has answered, so an account whose request failed isn't offered
      // next time.
      app.storage.set(ACCOUNT, this.login_user_input.string)
    }
    askHost(url, start, () => this.unreadable())
  }

  // ---- server

  private showServer() {
    const server = this.login.login_user_data
    this.currentServerName.text = server.name
    this.currentServerStateIcon.Url = stateIcon(server)
  }

  /** The player sees when the server closes or opens again. */
  private updateCurrentServerState() {
    // The start step is entered again after each visit to the server list. Dropping the old timer
    // first keeps a single one running.
    this.delTimer(this.updateTimerId)
    const look = () => {
      // Nobody stops the timer when the player leaves the start step. It ends itself at its next
      // turn.
      if (!this.startGameWindow.active) return this.delTimer(this.updateTimerId)
      askServers(this.login.login_user_data.uid, groups => this.compare(groups), stop)
    }
    // One unreadable answer ends the looking, so the player gets one tip and not another every 5
    // seconds. It resumes when the start step is entered again.
    const stop = () => {
      this.delTimer(this.updateTimerId)
      this.unreadable()
    }
    this.updateTimerId = this.addTimer(LOOK, LOOK, look)
  }

  private compare(groups: ServerGroupData[]) {
    const own = this.login.login_user_data
    const now = groups.flatMap(({ details }) => details).find(({ server }) => server.id === own.id)
    // A server that is absent from the answer keeps its last known state.
    if (!now) return
    logger.warn('当前服务器状态: ', now.server.stat)
    // Written into the login data itself, because enterGame_onClick tests the same record with
    // isClosed. The label and icon are then redrawn by hand.
    own.stat = now.server.stat
    this.showServer()
  }

  onClick_OpenServers() {
    this.setWindowState(Step.Server)
    this.requestServers()
  }

  onClick_CloseServers() {
    this.setWindowState(Step.Start)
  }

  /**
   * The fields of the picked server replace the old ones, while the rest of the record, such as
   * the uid, is kept for the requests that follow.
   */
  protected pick({ id, level, name, regstat, stat }: Server) {
    this.login.set_current_server({ ...this.login.login_user_data, id, level, name, regstat, stat })
    this.setWindowState(Step.Start)
    sdk.DataReport(1)
  }

  // ---- agreements

  onAgree() {
    app.storage.set(AGREED, Number(this.agreement.isChecked))
  }

  /**
   * Every kind other than '1' shows the second protocol.
   */
  showProtocol(_link: string, kind: string) {
    this.NoticeBox.showProtocol(kind === '1' ? 1 : 2)
  }

  // ---- the game

  enterGame_onClick() {
    // Further taps do nothing until failed clears the flag. The flag is set only after both checks
    // below, so a refused tap doesn't lock the button. A closed server is reported before a
    // missing tick.
    if (this.is_enter_game) return
    if (isClosed(this.login.login_user_data)) return tip('服务器正在维护中')
    if (!this.agreement.isChecked) return tip('请勾选同意相关协议')
    this.is_enter_game = true
    const goOn = () => this.request_gate_link()
    // Only this server group has its version checked before entering. The others go straight to
    // the gate.
    if (urlConfig.serverGroup !== 'kx') return goOn()
    app.checkVersion(isLatest => (isLatest ? goOn() : askForRestart()), this.failed)
  }

  private request_gate_link() {
    const { uid, id: sid } = this.login.login_user_data
    const { developmentIp, developmentPort } = settings
    const enter = ({ dat }: { dat: Gate }) => {
      // Each setting wins on its own if it isn't empty or 0: with only developmentIp set, the port
      // still comes from the answer.
      const gate = { ...dat, ip: developmentIp || dat.ip, port: developmentPort || dat.port }
      enterServer(gate, { sid, uid, refused: this.failed })
    }
    // An answer that can't be read releases the lock and tells the player. The other failures here
    // release it without a tip of this view.
    const unreadable = () => {
      this.failed()
      this.unreadable()
    }
    askHost(fillUrl(urlConfig.gateUrl, uid), enter, unreadable, this.failed)
  }

  private EnterRoleOK() {
    sdk.enterGame()
    app.procedure.Change(CityProcedure)
  }

  /** The player may try again. */
  private readonly failed = () => {
    this.is_enter_game = false
  }

  protected unreadable() {
    tip('请求异常')
  }
}

const askForRestart = () => MessageBox({ style: MsgStyle.OK, yesCB: app.restart }, '当前客户端不是最新版本!')
