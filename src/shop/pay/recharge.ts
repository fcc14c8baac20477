import { app, tables } from '@/core/app'
import { CS_GM_COMMAND } from '@/net/gmMessages'
import { sdk } from '@/net/sdk'
import { urlConfig } from '@/net/urlConfig'
import type { CHARGE_GOODS_TYPE } from './messages'

// The only way to sell for money, imported as a namespace: `import * as RECHARGE from '@/shop/pay/recharge'`.

/** Without a platform that takes money, a development server gives the goods for nothing. */
export const USE_SDK_PAY = urlConfig.isOpenSDK

/** What a row of `charge_money` costs, as its button says it. */
export const priceOf = (chargeId: number) => (tables.charge_money.get(chargeId)!.rmb / 100).toFixed(2)

/**
 * Begins the payment of an offer: the store's product, the row of `charge_money` that prices it, and the goods.
 * They arrive by a push of the server; nothing else means that they were paid.
 */
export function PaymentBySDK(
  productId: string,
  chargeId: number,
  goodsType: CHARGE_GOODS_TYPE,
  goodsId: number,
) {
  const purchase = [chargeId, goodsType, goodsId]
  if (USE_SDK_PAY) sdk.Pay(productId, purchase.join(','))
  else app.net.ask(new CS_GM_COMMAND(['setProp', 'depo', ...purchase.map(String)]))
}
