/*
 * Leads a purchase through two requests: opening the view asks for an order, and choosing a way to
 * pay asks for a deposit link. The order's answer fills `payment`, and only then do the choices
 * appear, so `pay` has something to send. The deposit's answer either shows its link in the
 * embedded page, where the view stays open, or hands it to the host and closes the view.
 */
import { app, tables } from '@/core/app'
import { logger } from '@/core/logger'
import { host } from '@/engine/host'
import type { Node } from '@/engine/node'
import type { Touch } from '@/engine/touch'
import type { WebPage } from '@/engine/widgets/webPage'
import { sdk } from '@/net/sdk'
import { settings } from '@/net/settings'
import { fillUrl } from '@/net/urlConfig'
import { UIView } from '@/ui/uiView'

declare module '@/ui/uiid' {
  interface ScreenArguments {
    [UIID.PayView]: [productId: string, ext: string]
  }
}

const ORDER = '/payorder?uid={0}&currency={1}&money={2}&sid={3}&role_id={4}&ext={5}'
const DEPOSIT = '/payment/deposit'
const CURRENCY = 'USD'
/** A way to pay whose page opens inside the game. */
const TON = 1

/** Takes an order to the payment service, in the web view of a messaging app. */
export class PayView extends UIView {
  override isRecovery = false
  waiting!: Node
  choices!: Node
  web!: Node
  page!: WebPage
  /** What the payment service wants to know, all but the way to pay. */
  private payment = {}

  override onOpen(productId: string, ext: string) {
    const product = tables.product_stencil.get(productId)
    if (!product) return this.Close()
    const { productPrice } = product
    const { sid, pid } = sdk.role
    // The values fill the places {0} to {5} in this order, and `ext` ends up escaped: `24,4,12` is
    // sent as `24%2C4%2C12`.
    const url = settings.payOrderHost + fillUrl(ORDER, sdk.get_uid(), CURRENCY, productPrice, sid, pid, ext)
    this.waiting.active = true
    // The answer can come after the view was closed, so both callbacks check `isValid` before they
    // touch it. Product `qbrm.product.1024` with ext `24,4,12` gives the note
    // `qbrm.product.1024_24,4,12`.
    app.http.get(
      url,
      text => this.ordered(text, Number(productPrice), `${productId}_${ext}`),
      () => this.isValid && this.Close(),
    )
  }

  pay(_: Touch, PayWay: number) {
    this.waiting.active = true
    // The way to pay is added to a copy, so `payment` stays as it was and can be sent again with
    // another choice.
    const data = JSON.stringify({ ...this.payment, PayWay, PayType: null })
    app.http.POST(settings.depositHost + DEPOSIT, { data }, (ok, text) => this.deposited(ok, text))
  }

  pageLoading() {
    this.waiting.active = true
  }

  pageLoaded() {
    this.waiting.active = false
  }

  private ordered(text: string, Amount: number, OrderNote: string) {
    if (!this.isValid) return
    this.waiting.active = false
    const { err, dat } = read(text)
    // An unreadable answer has no `err` at all, and undefined is refused here like any other code.
    // Below this check `dat` is needed.
    if (err !== 0) {
      logger.error('拉取订单错误', err)
      return this.Close()
    }
    this.payment = {
      UID: dat.uid,
      RandNumber: dat.randNumber,
      OrderNo: dat.orderNo,
      GameTag: 'TDL',
      CallBackUrl: dat.callbackUrl,
      Currency: CURRENCY,
      Amount,
      OrderNote,
      UTCDateTime: dat.utcDateTime,
      Token: dat.token,
    }
    this.choices.active = true
  }

  private deposited(ok: boolean, text = '') {
    if (!this.isValid) return
    this.waiting.active = false
    // Only the waiting sign has gone by now. The choices are still there for another try, after
    // this failure as after the next one.
    if (!ok) return logger.error('请求支付订单异常')
    const { RESULT, DATA } = read(text)
    if (RESULT !== 'Success') return logger.error('交易结果失败')
    // A TON link wins over a card link when both are given, but `PayWay` in the answer decides
    // where it opens.
    const link = DATA.TONDepositLink || DATA.DepositLink
    if (!host.webApp) return
    if (DATA.PayWay === TON) return this.showPage(link)
    host.openLink(link)
    this.Close()
  }

  private showPage(link: string) {
    this.choices.active = false
    this.web.active = true
    this.page.url = link
  }
}

/** An answer that makes no sense counts as a refusal. */
function read(text: string) {
  try {
    // The text `null` is valid JSON, yet the callers could not destructure it.
    return JSON.parse(text) ?? {}
  } catch {
    return {}
  }
}
