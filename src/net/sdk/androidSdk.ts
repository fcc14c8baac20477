/*
 * Passes login, advertisements and purchases to a native app and turns its answers into the SDK
 * events. Requests leave through host.bridge.sendToNative; answers arrive by name in onNative,
 * which Init hooks up, so Init must run first. The uid from the login answer is kept and goes into
 * later orders.
 */
import { app } from '@/core/app'
import { logger, maskedJson } from '@/core/logger'
import { host } from '@/engine/host'
import { settings } from '../settings'
import { fillUrl } from '../urlConfig'
import { SDK } from './sdk'

const ORDER = '/payorder?uid={0}&currency={1}&money={2}&sid={3}&roleId={4}&ext={5}'

/** In so many ms a second tap on a price is only haste. */
const HASTE = 2000

/** The native app below the game, reached through its bridge. */
export class Android_SDK extends SDK {
  private uid = ''
  /**
   * Lets the first order pass: now minus this is infinite, so not below HASTE.
   */
  private orderedAt = Number.NEGATIVE_INFINITY

  override isShare() {
    return false
  }

  override get_uid() {
    return this.uid
  }

  override Init() {
    host.bridge.onNative = (name, text) => this.onNative(name, text)
    host.bridge.sendToNative('Init')
  }

  override Login() {
    host.bridge.sendToNative('Login')
  }

  Logout() {
    host.bridge.sendToNative('Logout')
  }

  override enterGame() {}

  override AD(_adId: string | number, ext = '') {
    host.bridge.sendToNative('AD', ext)
  }

  /** The server confirms a purchase by a push. */
  override Pay(productId: string, ext: string) {
    const product = app.tables.product_stencil.get(productId)
    // After an order at 10000 ms a tap at 11999 is dropped and one at 12000 passes. The time is
    // noted before the server answers, so a refused order holds back the next tap too.
    if (!product || host.now() - this.orderedAt < HASTE) return
    this.orderedAt = host.now()
    const { productPrice, productName } = product
    const { sid, pid } = this.role
    const url = settings.loginHost + fillUrl(ORDER, this.uid, 'USD', productPrice, sid, pid, ext)
    app.http.get(url, text => {
      logger.error('text: ', maskedJson(text))
      const { err, dat } = JSON.parse(text)
      if (err !== 0) return logger.error('拉取订单错误', err)
      const order = {
        cpOrderNo: dat.cpOrderNo,
        channelProductId: product.channelProductId,
        productPrice,
        productName,
        roleInfo: JSON.stringify(this.role),
      }
      host.bridge.sendToNative('Pay', JSON.stringify(order))
    })
  }

  private onNative(name: string, text: string) {
    if (name === 'onInit') this.emit(SDK.event.Init)
    if (name === 'onADReward') this.emit(SDK.event.AD, text)
    if (name === 'onLogout') app.restart()
    // Only the login's text is parsed: that of onInit may be empty, on which JSON.parse would
    // throw.
    if (name !== 'onLogin') return
    logger.warn('onLogin: ', maskedJson(text))
    const { uid, token } = JSON.parse(text)
    this.uid = String(uid)
    this.emit(SDK.event.Login, { uid: this.uid, access_token: token })
  }
}
