/*
 * Runs the browser, native and messaging-app adapters on a faked host and checks the events they
 * emit and the requests they send. Each test starts with fresh storage, query, bridge and HTTP
 * client. A test sets the page's query or `answer` first, then calls the adapter as the game
 * would, and reads the outcome from `asked`, the mocks and the events that `heard` collects.
 */
import { once } from 'node:events'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { beforeEach, expect, test, vi } from 'vitest'
import { app } from '@/core/app'
import { md5 } from '@/core/encryptUtil'
import { host, memoryStore } from '@/engine/host'
import { ownAccount } from '../../../server/web/ownAccount'
import { FakeServer } from '../../../testing/fakeServer'
import { sampleTables } from '../../../testing/sampleTables'
import { HttpClient } from '../httpClient'
import { settings } from '../settings'
import { Android_SDK, SDK, TG_SDK } from '.'

const origin = { pid: 12, sid: 3 }
const launch = {
  UID: '77001234',
  Token: 't',
  RandNumber: '5',
  UName: 'Ann',
  LangCode: 'en',
  UTCDateTime: 'now',
  SHRExt: JSON.stringify(origin),
}
let asked: { url: string; body?: string }[]
let answer: object

/** Notes what the adapter tells the game. */
function heard(sdk: SDK) {
  // Listeners hear nothing of what was emitted before them, so `heard` has to be called before
  // Init.
  const events: unknown[][] = []
  for (const name of ['Init', 'Login', 'AD'] as const) {
    sdk.on(SDK.event[name], (...args: unknown[]) => events.push([name, ...args]))
  }
  return events
}

beforeEach(() => {
  new FakeServer(
    sampleTables({ product_stencil: [{ product_id: 'beans', productPrice: '0.99', productName: 'Beans' }] }),
  )
  vi.useRealTimers()
  app.http = new HttpClient()
  app.restart = vi.fn()
  app.ui = { Open: vi.fn(), Close: vi.fn() } as never
  asked = []
  answer = {}
  host.storage = memoryStore()
  host.query = new URLSearchParams()
  host.bridge = { sendToNative: vi.fn(), onNative: null }
  host.openLink = vi.fn()
  // Reads `answer` when the request arrives, so a test can change it between two requests.
  host.fetch = async (url, options) => {
    asked.push({ url, body: options?.body as string })
    return new Response(JSON.stringify(answer))
  }
})

const page = (query: string | object) => {
  host.query = new URLSearchParams(query as string)
}

test('a browser keeps one account for each device, also when it forgot it, unless its address names one', async () => {
  const server = createServer(ownAccount).listen(0, '127.0.0.1')
  await once(server, 'listening')
  const { port } = server.address() as AddressInfo
  // Node's fetch keeps no cookies, so the test carries this one from answer to request as a
  // browser would.
  let cookie = ''
  const ask = async (headers: object) => {
    const answer = await fetch(`http://127.0.0.1:${port}`, {
      method: 'POST',
      headers: { ...headers, cookie },
    })
    // Only the name and value before the first semicolon go back; an answer that sets no cookie
    // leaves the last one in place.
    cookie = answer.headers.get('Set-Cookie')?.split(';')[0] ?? cookie
    return answer
  }
  host.fetch = (_, options) => ask(options!.headers!)
  const login = async (query = '') => {
    page(query)
    // A new adapter for each login acts like a reloaded page: only host.storage and the cookie
    // outlive it.
    const sdk = new SDK()
    const events = heard(sdk)
    sdk.Init()
    sdk.Login()
    // Init comes first and Login second. Without a stored id, Login waits for the server's answer,
    // hence the poll.
    await expect.poll(() => events).toHaveLength(2)
    return { result: events[1][1] as { uid: string; sid: number }, origin: sdk.get_share_ext() }
  }
  const first = await login()
  expect(first.result.uid).toHaveLength(36)
  // The second login finds the id in storage. No address names a server or an inviter, so sid is 0
  // and the origin null.
  expect(await login()).toEqual({ result: { uid: first.result.uid, access_token: '', sid: 0 }, origin: null })
  // A named account returns from Login before anything is stored, so the device's own id survives
  // for the steps below.
  expect(await login('uid=ann&sid=2&share_pid=12&share_sid=3')).toEqual({
    result: { uid: 'ann', access_token: '', sid: 2 },
    origin,
  })
  // Login does not wait until the server has kept the id. Emptying the storage before the cookie
  // is there would lose the account.
  await expect.poll(() => cookie).toContain(first.result.uid)
  // With the storage empty, Init sends an empty id and gets back the one in the cookie, which
  // Login then uses instead of a new one.
  host.storage = memoryStore()
  expect((await login()).result.uid).toBe(first.result.uid)
  // What a link or another site can bring about.
  expect((await ask({})).status).toBe(403)
  server.close()
})

test('the role information keeps its types', () => {
  const sdk = new SDK()
  sdk.UpdateRoleInfo('pid', 123)
  sdk.UpdateRoleInfo('coin', '5')
  sdk.UpdateRoleInfo('coin', null)
  sdk.UpdateRoleInfo('nothing' as never, 1)
  // A field's starting value decides its type: pid begins as '' and turns 123 into '123', coin
  // begins as 0 and turns '5' into 5. The null after it changes nothing.
  expect(sdk.role).toMatchObject({ pid: '123', coin: 5 })
  expect(sdk.role).not.toHaveProperty('nothing')
})

test('the native app logs in, shows advertisements and logs out', () => {
  const sdk = new Android_SDK()
  const events = heard(sdk)
  sdk.Init()
  sdk.Login()
  sdk.AD(7, 'chest')
  // The advertisement's id 7 stays behind; only the ext text crosses the bridge.
  expect(vi.mocked(host.bridge.sendToNative).mock.calls).toEqual([['Init'], ['Login'], ['AD', 'chest']])
  // Init has put its handler here; calling it plays the native side.
  const { onNative } = host.bridge
  onNative!('onInit', '')
  onNative!('onLogin', '{"uid":42,"token":"secret"}')
  onNative!('onADReward', 'chest')
  expect(events).toEqual([['Init'], ['Login', { uid: '42', access_token: 'secret' }], ['AD', 'chest']])
  // The login text is logged, so its token has to be masked there.
  expect(JSON.stringify(vi.mocked(console.warn).mock.calls)).not.toContain('secret')
  onNative!('onLogout', '')
  expect(app.restart).toHaveBeenCalled()
})

test('a native payment begins with one order; a refused one ends there', async () => {
  const sdk = new Android_SDK()
  sdk.UpdateRoleInfo('pid', 9)
  const paid = vi.mocked(host.bridge.sendToNative)
  answer = { err: 3 }
  // Unencoded, this ext would add a second uid to the address. The one uid found below is empty
  // because no onLogin came before.
  sdk.Pay('beans', 'a&uid=1')
  sdk.Pay('beans', 'a second tap')
  // The refusal has to be handled first; checked earlier, an unused bridge would prove nothing.
  await expect.poll(() => app.http.requestCount).toBe(0)
  expect(asked).toHaveLength(1)
  expect(new URL(asked[0].url, 'http://x').searchParams.getAll('uid')).toEqual([''])
  expect(paid).not.toHaveBeenCalled()
  answer = { err: 0, dat: { cpOrderNo: 'order' } }
  // The real clock is taken out before the spy replaces it; calling host.now inside the spy would
  // recurse without end. Exactly 2000 ms more is enough, since only a shorter gap counts as haste.
  const { now } = host
  vi.spyOn(host, 'now').mockImplementation(() => now() + 2000)
  sdk.Pay('beans', '')
  await expect.poll(() => paid).toHaveBeenCalled()
  const [name, order] = paid.mock.calls[0]
  expect([name, JSON.parse(order!)]).toMatchObject(['Pay', { cpOrderNo: 'order', productPrice: '0.99' }])
})

test('the messaging app hands over its player', () => {
  page({ data: JSON.stringify(launch) })
  const sdk = new TG_SDK()
  const events = heard(sdk)
  sdk.Init()
  sdk.Login()
  // Compared as text, so the order of the fields matters as well.
  const ext = '{"RandNumber":"5","UName":"Ann","LangCode":"en","UTCDateTime":"now"}'
  expect(events).toEqual([
    ['Init', true],
    ['Login', { uid: launch.UID, access_token: 't', ext }],
  ])
  // The inviter is read from SHRExt during Login, so it is not known after Init alone.
  expect(sdk.get_share_ext()).toEqual(origin)
})

test.each([
  ['none', ''],
  ['broken', 'data={'],
])('launch data that is %s lets the game begin without a login', (_, query) => {
  page(query)
  const sdk = new TG_SDK()
  const events = heard(sdk)
  sdk.Init()
  sdk.Login()
  // Missing data parses as null and broken data throws inside pcall; both leave no user, so Login
  // emits nothing.
  expect(events).toEqual([['Init', true]])
})

test('only the payment page closes the payment screen', () => {
  let post!: (from: string) => void
  // Replaced before the adapter is built, because its constructor registers the listener.
  host.onPageMessage = listener => {
    post = listener
  }
  const sdk = new TG_SDK()
  sdk.Pay('beans', 'x')
  sdk.Pay('nothing', 'x')
  expect(vi.mocked(app.ui.Open).mock.calls).toEqual([['Pay', 'ui/SDK/PayView', false, 'beans', 'x']])
  // While payOrigin is still empty, an equal origin of '' must not close the screen.
  post('')
  settings.payOrigin = 'https://pay.example'
  post('https://other.example')
  expect(app.ui.Close).not.toHaveBeenCalled()
  post('https://pay.example')
  expect(app.ui.Close).toHaveBeenCalledWith('Pay')
})

test('an invitation in the messaging app proves where it comes from', async () => {
  settings.shareSecret = '0123456789'
  page({ data: JSON.stringify(launch) })
  const sdk = new TG_SDK()
  sdk.Init()
  sdk.UpdateRoleInfo('pid', 9)
  answer = { RESULT: 'OK', ShareLink: 'https://link.example' }
  sdk.Share()
  await expect.poll(() => host.openLink).toHaveBeenCalledWith('https://link.example')
  // The body is form text that holds the whole request as JSON under `data`.
  const request = JSON.parse(new URLSearchParams(asked[0].body).get('data')!)
  const { RandNumber, UTCDateTime, UID, SHRExt, Token } = request
  // 77001234 loses its last four digits and gets RandNumber in their place. The pid, stored as
  // '9', goes out as a number.
  expect([UID, SHRExt]).toEqual([`7700${RandNumber}`, '{"pid":9,"sid":0}'])
  expect(UTCDateTime).toMatch(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\dZ$/)
  expect(Token).toBe(md5(`TDL${RandNumber}SHL7700${UTCDateTime}0123456789`).toUpperCase())
})
