import { serve } from '../../game/endpoints'

/** Lets developers see the pay page. Nobody can pay such an order. */
serve('/payorder', (server, { searchParams }) => {
  if (!server.isDevelopment) return { err: 1 }
  const order = { randNumber: '0', callbackUrl: '', utcDateTime: '', token: '' }
  return { err: 0, dat: { uid: searchParams.get('uid'), orderNo: String(server.newId()), ...order } }
})
