/*
 * Logs in with the launch data that a messaging app puts into the page's query, sells through a
 * payment screen and sends invitations through a share service. Init parses the data, and Login
 * takes the user and the inviter from it, so Init has to come first. Share builds on the same
 * user's UID and on the role.
 */
import { app } from '@/core/app'
import { formatDate } from '@/core/dates'
import { md5 } from '@/core/encryptUtil'
import { logger, maskedJson } from '@/core/logger'
import { pcall } from '@/core/pcall'
import { host } from '@/engine/host'
import type { UIID } from '@/ui/uiid'
import { settings } from '../settings'
import { type RoleInfo, SDK, type ShareOrigin } from './sdk'

/**
 * Spelled out here and typed by UIID, which is thus imported as a type only.
 */
const PAY_VIEW: typeof UIID.PayView = 'ui/SDK/PayView'

/** What the messaging app hands to the page. */
interface LaunchData {
  UID: string
  Token: string
  RandNumber: string
  UName: string
  LangCode: string
  UTCDateTime: string
  SHRExt?: string
}

/** The web view of a messaging app. */
export class TG_SDK extends SDK {
  private user: LaunchData | null = null
  private origin: ShareOrigin | null = null

  constructor() {
    super()
    // The payment page says that it is done; nobody else may close it.
    host.onPageMessage(origin => {
      if (settings.payOrigin && origin === settings.payOrigin) app.ui.Close('Pay')
    })
  }

  override isAD() {
    return false
  }

  override getAvatarUrl() {
    return null
  }

  override get_uid() {
    return this.user?.UID ?? ''
  }

  override get_share_ext() {
    // A pid or sid of 0 counts as no invitation: {pid: 9, sid: 0} gives null.
    return this.origin?.pid && this.origin.sid ? this.origin : null
  }

  override Init() {
    // Broken JSON leaves the user null. Init is still emitted, so the game can begin, and Login
    // then does nothing.
    pcall(() => {
      this.user = JSON.parse(host.query.get('data') ?? 'null')
    })
    this.emit(SDK.event.Init, true)
    host.webApp?.ready()
  }

  override Login() {
    const { user } = this
    if (!user) return
    const { UID, Token, RandNumber, UName, LangCode, UTCDateTime, SHRExt } = user
    pcall(() => {
      this.origin = JSON.parse(SHRExt || 'null')
    })
    const ext = JSON.stringify({ RandNumber, UName, LangCode, UTCDateTime })
    this.emit(SDK.event.Login, { uid: UID, access_token: Token, ext })
  }

  override Pay(productId: string, ext: string) {
    if (app.tables.product_stencil.get(productId)) app.ui.Open('Pay', PAY_VIEW, false, productId, ext)
  }

  /** Has the app's bot send the player a message to pass on. */
  override Share() {
    // The last four characters give way to RandNumber: 77001234 becomes 7700, and with 4345 the
    // request's UID is 77004345.
    const id = this.get_uid().slice(0, -4)
    // The remainder of 0 to 8999 plus 1000 has four digits in each case: 12345 leaves 3345 and
    // gives 4345.
    const RandNumber = String(1000 + (new DataView(host.random(4).buffer).getUint32(0) % 9000))
    const GameTag = 'TDL'
    const Type = 'SHL'
    const UTCDateTime = formatDate(new Date(host.date()), 'yyyy-MM-ddThh:mm:ssZ', true)
    const { pid, sid } = this.role
    // RandNumber and UTCDateTime stand in the request and in the token's hash, so both must be the
    // same values. The hash takes the shortened id, not the UID sent, and its parts have a fixed
    // order.
    const request = {
      UID: id + RandNumber,
      RandNumber,
      GameTag,
      Type,
      Text: `Press Button to Share <a href="${settings.shareBot}"><u>this game</u></a> to your friend。`,
      ShareText: '💰Welcome to Trandel!💰',
      SHRExt: JSON.stringify({ pid: Number(pid), sid: Number(sid) }),
      ImgUrl: settings.sharePicture,
      UTCDateTime,
      Token: md5(GameTag + RandNumber + Type + id + UTCDateTime + settings.shareSecret).toUpperCase(),
    }
    app.http.POST(`${settings.shareHost}/send_message`, { data: JSON.stringify(request) }, (ok, text) => {
      if (!ok || !text) return logger.error('分享异常')
      logger.warn('分享结果: ', maskedJson(text))
      const { RESULT, ShareLink } = JSON.parse(text)
      if (RESULT === 'OK') host.openLink(ShareLink)
    })
  }

  override Customer() {
    host.openLink(settings.customerLink)
  }

  protected override onChangeRoleInfoValue(key: keyof RoleInfo, old: unknown, value: unknown) {
    // The first value after an empty or zero one is the role being loaded, not progress. Level 0
    // to 5 reports nothing, 5 to 6 does.
    if (!old) return
    if (key === 'level') this.DataReport(4)
    if (key === 'dup') this.DataReport(6, 'newpass', JSON.stringify({ newpass: String(value) }))
  }
}
