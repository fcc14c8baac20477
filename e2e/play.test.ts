import { once } from 'node:events'
import { type AddressInfo, connect, createServer } from 'node:net'
import { pipeline } from 'node:stream'
import type { Browser, Page } from 'playwright-core'
import sharp from 'sharp'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { launchBrowser } from '../scripts/chromium'
import { serve } from '../scripts/serve'
import { MsgId_CreateRole, MsgId_LoginRole, type SC_LoginRole } from '../src/net/loginMessages'
import { MsgId_Recheck } from '../src/net/messages'
import { StringProtocol } from '../src/net/stringProtocol'
import { MsgId_OfflineDup } from '../src/player/mainLine/messages'

let server: ReturnType<typeof serve>
let browser: Browser

/** Whoever comes while the server restarts waits for it: a page gives up after seconds, a busy machine needs more. */
const front = createServer(async line => {
  const { port } = await server
  pipeline(line, connect(Number(port), '127.0.0.1'), line, () => {})
})

beforeAll(async () => {
  server = serve()
  await server
  await once(front.listen(0, '127.0.0.1'), 'listening')
  browser = await launchBrowser()
})

afterAll(async () => {
  await browser?.close()
  front.close()
  await (await server).stop()
})

const reached = (page: Page, mark: string) =>
  page.waitForFunction(name => performance.getEntriesByName(name).length > 0, mark)

async function openTitle(page: Page) {
  // A busy machine takes its time.
  page.setDefaultTimeout(0)
  await page.goto(`http://127.0.0.1:${(front.address() as AddressInfo).port}`)
  await reached(page, 'start-button')
}

/** Opens the page and presses start. */
async function play(page: Page) {
  await openTitle(page)
  await page.mouse.click(360, 1070)
  await reached(page, 'role-entered')
}

test('a newcomer gets a role, keeps it while the server restarts, and finds it after a reload', async () => {
  const page = await browser.newPage({ viewport: { width: 720, height: 1280 } })
  const errors: string[] = []
  page.on('pageerror', error => errors.push(String(error)))
  // Exceptions that the game itself caught.
  page.on('console', line => /\b(Type|Reference)Error\b/.test(line.text()) && errors.push(line.text()))

  const protocol = new StringProtocol()
  const replies = new Map<number, SC_LoginRole>()
  page.on('websocket', socket =>
    socket.on('framereceived', ({ payload }) => {
      const reply = protocol.deserialize(String(payload))
      replies.set(reply.mi, reply as SC_LoginRole)
    }),
  )
  const answer = async (mi: number) => {
    await expect.poll(() => replies.get(mi)?.code).toBe(0)
    return replies.get(mi)!
  }

  await play(page)
  // The last question on the way to the main screen.
  await answer(MsgId_OfflineDup)
  const { pvo: role } = await answer(MsgId_CreateRole)

  server = server.then(async ({ stop, saves }) => {
    await stop('SIGKILL')
    return serve({ saves })
  })
  await answer(MsgId_Recheck)

  await play(page)
  const { pvo: found } = await answer(MsgId_LoginRole)
  expect(found).toEqual({ ...role, key: expect.any(String) })
  expect(errors).toEqual([])
})

test('the title shows its pictures', async () => {
  const page = await browser.newPage({ viewport: { width: 720, height: 1280 } })
  await openTitle(page)
  // The blurred title of the page itself has to be gone.
  await page.waitForFunction(() => getComputedStyle(document.getElementById('first')!).opacity === '0')
  // Words on an empty screen have next to no entropy, the title has 7.
  const { entropy } = await sharp(await page.screenshot()).stats()
  expect(entropy).toBeGreaterThan(5)
})

test('the game fits the window at once, also when the browser zooms the page', async () => {
  const page = await browser.newPage({ viewport: { width: 720, height: 1280 } })
  await openTitle(page)
  // Until the title is there, the canvas has nothing to show.
  await page.waitForSelector('#first.gone', { state: 'attached' })
  // A new size empties the canvas, and the next frame may take long.
  const brightness = await page.evaluate(() => {
    document.getElementById('game')!.style.height = '1000px'
    dispatchEvent(new Event('resize'))
    const copy = new OffscreenCanvas(1, 1).getContext('2d')!
    copy.drawImage(document.querySelector<HTMLCanvasElement>('#game canvas:last-child')!, 0, 0, 1, 1)
    document.getElementById('game')!.style.height = ''
    return Math.max(...copy.getImageData(0, 0, 1, 1).data.slice(0, 3))
  })
  expect(brightness).toBeGreaterThan(0)
  const zoom = await page.context().newCDPSession(page)
  const metrics = { width: 360, height: 640, deviceScaleFactor: 2, mobile: false }
  await zoom.send('Emulation.setDeviceMetricsOverride', metrics)
  const height = () => page.evaluate(() => document.querySelector('#game canvas:last-child')!.clientHeight)
  await expect.poll(height).toBe(640)
})
