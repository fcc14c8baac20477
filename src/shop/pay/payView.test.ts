/*
 * Plays the pay page in a simulated client whose web app bridge and network are stubs, so that a
 * test reads back both the requests sent and the links opened. The helper opens the page and waits
 * for the order to be answered. A test then sets the deposit answer, taps a way to pay and checks
 * whether the page stays, shows its web part or closes.
 */
import { expect, test, vi } from 'vitest'
import { newPlayer } from '../../../testing/player'

/** A player in a messaging app, and a payment service that answers as it is told. */
async function atThePayPage(order: object, product = 'qbrm.product.1024') {
  const player = await newPlayer()
  const { host, app } = player.client
  const service = { deposit: {} as object, asked: [] as { url: string; body?: unknown }[] }
  host.webApp = { ready() {}, openLink: vi.fn(), openTelegramLink: vi.fn() }
  // A request without options is the order, one with options is the deposit. The deposit answer is
  // read at the moment of the call, so a test may change it between two taps.
  host.fetch = async (url, options) => {
    service.asked.push({ url, body: options?.body })
    return new Response(JSON.stringify(options ? service.deposit : order))
  }
  app.ui.Open('Pay', 'ui/SDK/PayView', false, product, '24,4,12')
  await player.seconds(1)
  const isOpen = () => app.ui.hasGroupOpen('Pay')
  return { player, service, isOpen, opened: vi.mocked(host.webApp.openLink) }
}

const dat = { uid: 'u', randNumber: 7, orderNo: 'n', callbackUrl: 'c', utcDateTime: 'now', token: 't' }

test('an order is paid by card on a page outside, by TON inside the game', async () => {
  const { player, service, isOpen, opened } = await atThePayPage({ err: 0, dat })
  const { pid } = player.app.datamodel.Get('Player').playerData
  expect(service.asked[0].url).toBe(
    `/payorder?uid=&currency=USD&money=4.99&sid=1&role_id=${pid}&ext=24%2C4%2C12`,
  )
  // A refused deposit leaves the page and its choices open, so the same order can be tried again
  // below.
  service.deposit = { RESULT: 'Broke' }
  await player.tap('xsolla')
  expect([isOpen(), player.shown('xsolla')]).toEqual([true, true])
  // The order was request 0, so the first deposit is request 1. Its JSON is compared as text,
  // which fixes the order of the keys too.
  const sent = new URLSearchParams(String(service.asked[1].body)).get('data')
  expect(sent).toBe(
    '{"UID":"u","RandNumber":7,"OrderNo":"n","GameTag":"TDL","CallBackUrl":"c","Currency":"USD","Amount":4.99,' +
      '"OrderNote":"qbrm.product.1024_24,4,12","UTCDateTime":"now","Token":"t","PayWay":4,"PayType":null}',
  )

  const links = { TONDepositLink: 'https://ton.example', DepositLink: 'https://card.example' }
  service.deposit = { RESULT: 'Success', DATA: { ...links, PayWay: 1 } }
  await player.tap('ton')
  expect([isOpen(), player.shown('xsolla'), player.shown('web')]).toEqual([true, false, true])
  await player.tap('close')
  expect([isOpen(), opened.mock.calls]).toEqual([false, []])

  player.app.ui.Open('Pay', 'ui/SDK/PayView', false, 'qbrm.product.1001', '1,0,1')
  await player.seconds(1)
  service.deposit = { RESULT: 'Success', DATA: { DepositLink: links.DepositLink, PayWay: 4 } }
  await player.tap('xsolla')
  expect([isOpen(), opened.mock.calls]).toEqual([false, [['https://card.example']]])
})

// An undefined product falls back to the default parameter, so the last two rows get past the
// product check and fail at the order's answer.
test.each([
  ['an unknown product', { err: 0, dat }, 'beans'],
  ['a refused order', { err: 5 }, undefined],
  ['an order that makes no sense', 'beans', undefined],
])('%s ends the payment', async (_, order, product) => {
  const { isOpen } = await atThePayPage(order as object, product)
  expect(isOpen()).toBe(false)
})
