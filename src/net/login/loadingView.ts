import type { PackedTable } from '@/config/pack'
import type { L10n } from '@/config/schema'
import { Tables } from '@/config/tables'
import { app, setTables } from '@/core/app'
import { GameEvent, type MsgBoxOptions } from '@/core/gameEvent'
import { logger } from '@/core/logger'
import type { LoadNode } from '@/core/res/loadNode'
import { JsonAsset, SpriteAtlas } from '@/engine/assets'
import { View } from '@/engine/component'
import { host } from '@/engine/host'
import type { Node } from '@/engine/node'
import type { Label } from '@/engine/pictures/label'
import type { Sprite } from '@/engine/pictures/sprite'
import { RESIZE, screen } from '@/engine/screen'
import { Skeleton } from '@/engine/skeleton/skeleton'
import { tween } from '@/engine/tween'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import { NetNode } from '../netNode'
import { type LoginResult, SDK, sdk } from '../sdk'
import { settings } from '../settings'
import { fillUrl, urlConfig } from '../urlConfig'
import { enterServer, type Gate } from './enterServer'
import { isClosed, LoginDataModel, type LoginUserData } from './loginDataModel'
import { askHost } from './loginHost'

/** Why the player can't go on. */
export enum Notice {
  Error = 1,
  Maintenance = 2,
  Region = 3,
}

const REGION_REFUSED = 900043
const TRIES = 3
/** Milliseconds until the login host is asked once more when it did not answer even the last try. */
const PAUSE = 1000
/** Part of the bar that the pictures fill; the data fills the rest. */
const PICTURES = 0.8

/** The loading screen: from a cold start to a role in the game. */
export class LoadingView extends View {
  /** Of the files that a native app fetched. */
  version!: Label
  title!: Sprite
  prog!: ProgressBar
  percent!: Label
  btnEnterGame!: Node
  /** Clouds that hide the picture while the role enters. */
  curtain!: LoadNode
  notice!: Node
  /** The words of each kind of notice. */
  err_tips!: Node
  maintenance!: Node
  maintenanceText!: Label
  Tips1!: Node
  message!: Label
  /** Called when everything is ready and the player looks at the title. */
  onReady?: () => void
  /** Called when the role is in the game. From then on the screen is only a picture. */
  callback?: () => void
  private login = app.datamodel.Get('login')
  private server_id = 0
  private failures = { login: 0, gate: 0, version: 0 }

  override start() {
    this.prog.progress = 0
    this.arrange()
    screen.on(RESIZE, this.arrange, this)
    app.net.node.once(NetNode.event.CONNECT_ERROR, () => this.showMsgBox(Notice.Error), this)
    app.net.node.once(NetNode.event.CLOSED, app.restart, this)
    this.login.once(LoginDataModel.event.ENTER_ROLE_OK, this.enterRoleOk, this)
    app.gameEvent.on(GameEvent.MSG_BOX, this.onMessage, this)
    app.gameEvent.on(GameEvent.TIPS, this.onTip, this)
    sdk.once(SDK.event.Init, this.loadPictures, this)
    sdk.Init()
  }

  override onDestroy() {
    this.stopListening()
    screen.targetOff(this)
  }

  private stopListening() {
    for (const source of [app.net.node, this.login, app.gameEvent, sdk]) source.targetOff(this)
  }

  /** Each part keeps its place in the picture, whatever the height of the window. */
  private arrange() {
    this.title.node.y = screen.height * 0.31
    this.prog.node.y = screen.height * -0.35
    this.btnEnterGame.y = screen.height * -0.335
  }

  // ---- loading

  private loadPictures() {
    logger.warn('SDK Inited')
    logger.warn('loadbundle res')
    app.res.loadDir(
      'res',
      'ui/atlas',
      SpriteAtlas,
      (finished, total) => this.show((finished / total) * PICTURES),
      error => {
        if (error) logger.error(error)
        this.loadConfig()
      },
    )
  }

  private loadConfig() {
    logger.warn('loadConfig')
    app.res.loadDir(
      'data',
      '',
      JsonAsset,
      (finished, total) => this.show(PICTURES + (finished / total) * (1 - PICTURES)),
      (error, tables) => {
        if (error) return this.fail(error)
        try {
          this.publish(tables)
        } catch (fault) {
          return this.fail(fault)
        }
        this.checkVersion()
      },
    )
  }

  private publish(assets: JsonAsset[]) {
    const packed = new Map(assets.map(asset => [asset.name, () => asset.json as PackedTable]))
    for (const asset of assets) asset.free()
    const tables = new Tables(name => {
      const found = packed.get(name)
      if (!found) logger.debug('没找到该文件: ', name)
      return found ?? null
    })
    setTables(tables)
  }

  /** A check that keeps failing does not keep the player out. */
  private checkVersion() {
    app.checkVersion(
      () => this.showStart(),
      () => (++this.failures.version > TRIES ? this.showStart() : this.checkVersion()),
    )
  }

  private showStart() {
    performance.mark('start-button')
    this.btnEnterGame.active = true
    this.curtain.onDone = ({ attachNode }) => {
      attachNode!.getComponent(Skeleton)!.prepare()
      // On a slow line the player may be quicker than the clouds.
      if (!this.btnEnterGame.active) this.closeCurtain()
    }
    this.curtain.Url = 'effect/curtain'
    tween(this.btnEnterGame)
      .set({ scale: 0.6, opacity: 0 })
      .to(0.3, { scale: 1, opacity: 255 }, { easing: 'backOut' })
      .start()
    this.prog.node.active = false
    sdk.targetOff(this)
    sdk.once(SDK.event.Login, this.onPlatformLogin, this)
    this.onReady?.()
  }

  // ---- login

  onClickEnter() {
    sdk.Login()
  }

  private closeCurtain() {
    this.btnEnterGame.active = false
    const clouds = this.curtain.attachNode?.getComponent(Skeleton)
    clouds?.setAnimation('000')
    clouds?.addAnimation('001', true)
  }

  private onPlatformLogin({ uid, access_token, ext, sid }: LoginResult) {
    this.closeCurtain()
    sdk.UpdateRoleInfo('uid', uid)
    this.server_id = sid ?? 0
    const { loginUrl, serverGroup } = urlConfig
    this.ask<LoginUserData>(
      'login',
      fillUrl(loginUrl, uid, access_token, serverGroup, 'vm', ext ?? ''),
      ({ err, dat }) => {
        if (err === REGION_REFUSED) return this.showMsgBox(Notice.Region)
        this.login.set_current_server(dat)
        this.enterGame()
      },
    )
  }

  private enterGame() {
    const server = this.login.login_user_data
    if (isClosed(server)) {
      app.gameEvent.emit(GameEvent.TIPS, '服务器正在维护中')
      return this.showMsgBox(Notice.Maintenance)
    }
    const goOn = () => this.request_gate_link(server.uid)
    if (urlConfig.serverGroup !== 'kx') return goOn()
    app.checkVersion(isLatest => (isLatest ? goOn() : this.say('当前客户端不是最新版本!')), goOn)
  }

  private request_gate_link(uid: string) {
    this.ask<Gate>('gate', fillUrl(urlConfig.gateUrl, uid), ({ dat }) =>
      enterServer(dat, {
        sid: this.server_id || this.login.login_user_data.id,
        uid,
        share: sdk.get_share_ext(),
        refused: () => this.showMsgBox(Notice.Error),
      }),
    )
  }

  private enterRoleOk() {
    performance.mark('role-entered')
    sdk.enterGame()
    this.stopListening()
    // Until the city is there to do so.
    app.net.node.once(NetNode.event.CLOSED, app.restart, this)
    this.notice.active = false
    this.callback?.()
  }

  // ---- notices

  onClick_kefu() {
    sdk.Customer()
  }

  onClick_OK() {
    app.restart()
  }

  showMsgBox(kind: Notice) {
    this.notice.active = true
    this.err_tips.active = kind === Notice.Error
    this.maintenance.active = kind === Notice.Maintenance
    this.Tips1.active = kind === Notice.Region
    this.message.node.active = false
    if (kind === Notice.Error) logger.error('网络异常')
    if (kind !== Notice.Maintenance) return
    app.http.get(`${settings.noticeHost}/remote/notice.txt?${host.date()}`, text => {
      if (this.isValid && text) this.maintenanceText.text = text
    })
  }

  /** Message boxes don't exist yet: what they would say stands here. */
  private onMessage(_: MsgBoxOptions, text: string | L10n, ...args: unknown[]) {
    this.say(app.localization.get_text(typeof text === 'string' ? text : text.key, ...args))
  }

  /** Nor tips: the notice gives the answers to its own buttons. */
  private onTip(text: string) {
    if (this.notice.active) this.say(text)
  }

  private say(text: string) {
    this.showMsgBox(Notice.Error)
    this.err_tips.active = false
    this.message.node.active = true
    this.message.text = app.localization.get_text(text)
  }

  private fail(error: unknown) {
    logger.error(error)
    this.showMsgBox(Notice.Error)
  }

  private show(progress: number) {
    if (!this.isValid) return
    this.prog.progress = progress
    this.percent.text = `${Math.floor(progress * 100)}%`
  }

  /**
   * Asks again at once after no answer or an unreadable one, such as that of a proxy, three times in all. When the line comes
   * back after that, the login goes on by itself.
   */
  private ask<T>(kind: 'login' | 'gate', url: string, answer: (reply: { err: number; dat: T }) => void) {
    const ask = () => this.ask(kind, url, answer)
    const again = () => {
      const failures = ++this.failures[kind]
      if (failures < TRIES) return ask()
      this.addTimer(PAUSE, 0, ask)
      if (failures > TRIES) return
      logger.error('请求登录异常')
      this.showMsgBox(Notice.Error)
    }
    askHost(url, answer, again, again)
  }
}
