import { app } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import { generateGuid } from '@/core/ids'
import { logger, masked } from '@/core/logger'
import { type EventId, EventTarget } from '@/engine/events'
import { host } from '@/engine/host'
import { settings } from '../settings'
import { fillUrl } from '../urlConfig'
import { keepAccount } from './ownAccount'

/** Where the device keeps the id of its own account. */
export const ACCOUNT = 'login_user_input'

/** Who is logged in on the platform. */
export interface LoginResult {
  uid: string
  access_token: string
  /** Further text for the login host. */
  ext?: string
  /** Server that the platform wants, 0 for none. */
  sid?: number
}

/** Who invited the player. */
export interface ShareOrigin {
  pid: number
  sid: number
}

/** What the platform may want to know of the role. */
const newRole = () => ({
  sid: 0,
  server_name: '',
  uid: '',
  pid: '',
  player_name: '',
  level: 0,
  dup: 0,
  coin: 0,
  diamond: 0,
  ff: 0,
  vip: 0,
  creator_role_time: undefined as number | undefined,
})
export type RoleInfo = ReturnType<typeof newRole>

/** The platform below the game. This one is a plain browser: it grants what others sell. */
export class SDK extends EventTarget {
  static readonly event = {
    Init: 'SDK.Init' as EventId<[isReady?: boolean]>,
    Login: 'SDK.Login' as EventId<[result: LoginResult]>,
    Pay: 'SDK.Pay' as EventId,
    /** An advertisement was watched: the text given to `AD`. */
    AD: 'SDK.AD' as EventId<[ext: string]>,
    AVATAR: 'SDK.AVATAR' as EventId,
  }

  role: RoleInfo = newRole()
  private query = new URLSearchParams()
  /** For a device that knows no account of its own. */
  private ownId = Promise.resolve(generateGuid())

  isAD() {
    return true
  }

  isShare() {
    return true
  }

  isPay() {
    return true
  }

  getAvatarUrl(): string | null {
    return '0'
  }

  get_uid() {
    return ''
  }

  get_share_ext(): ShareOrigin | null {
    const pid = this.query.get('share_pid')
    const sid = this.query.get('share_sid')
    return pid && sid ? { pid: Number.parseInt(pid, 10), sid: Number.parseInt(sid, 10) } : null
  }

  SetRoleInfo(role: RoleInfo) {
    this.role = role
  }

  /** Takes the value in the field's own type. */
  UpdateRoleInfo<K extends keyof RoleInfo>(key: K, value: string | number | null | undefined) {
    if (value === null || value === undefined || !(key in this.role)) return
    const old = this.role[key]
    const typed = typeof old === 'string' ? String(value) : typeof old === 'number' ? Number(value) : value
    this.role[key] = typed as RoleInfo[K]
    if (old !== typed) this.onChangeRoleInfoValue(key, old, typed)
  }

  Init() {
    if (host.platform !== 'native') {
      this.query = host.query
      for (const [key, value] of this.query) logger.warn('key: ', key, ' val: ', masked(value))
      const kept = keepAccount(app.storage.get(ACCOUNT) ?? '').catch(error => logger.error(error))
      this.ownId = kept.then(id => id || generateGuid())
    }
    this.emit(SDK.event.Init)
  }

  /** One account for each device, unless the page's address names one. That one is played, and the own one kept. */
  Login() {
    const named = this.query.get('uid')
    if (named) return this.enter(named, Number(this.query.get('sid') ?? 0))
    const own = app.storage.get(ACCOUNT)
    if (own) return this.enter(own)
    this.ownId.then(uid => {
      app.storage.set(ACCOUNT, uid)
      keepAccount(uid)
      this.enter(uid)
    })
  }

  private enter(uid: string, sid = 0) {
    logger.warn('login user: ', masked(uid))
    this.emit(SDK.event.Login, { uid, access_token: '', sid } satisfies LoginResult)
  }

  enterGame() {
    this.DataReport(3)
  }

  /** The base platform has no advertisements: the reward is granted at once. */
  AD(_adId: string | number, ext = '') {
    this.emit(SDK.event.AD, ext)
  }

  Pay(_productId: string, _ext: string) {}

  DataReport(_code: number, _name = '', _value = '') {}

  /** Copies a link that names the player as the one who invited. */
  Share() {
    const { pid, sid } = this.role
    const link = settings.shareLink + fillUrl('?share_pid={0}&share_sid={1}', pid, sid)
    const isCopied = host.clipboard.write(link)
    logger.warn(isCopied ? '复制成功' : '复制失败')
    if (isCopied) app.gameEvent.emit(GameEvent.TIPS, 'Share.copied')
  }

  /** Where players find help. */
  Customer() {
    app.gameEvent.emit(GameEvent.TIPS, 'Setting.ServiceTips')
  }

  /** Asks the platform whether a text may be shown to others. */
  MsgCheck(_text: string, ok: () => void, _fail?: () => void) {
    ok()
  }

  protected onChangeRoleInfoValue(_key: keyof RoleInfo, _old: unknown, _value: unknown) {}
}
