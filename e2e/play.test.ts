import type { Browser, Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { launchBrowser } from '../scripts/chromium'
import { serve } from '../scripts/serve'

let server: Awaited<ReturnType<typeof serve>>
let browser: Browser

beforeAll(async () => {
  server = await serve()
  browser = await launchBrowser()
})

afterAll(async () => {
  await browser?.close()
  server?.stop()
})

const reached = (page: Page, mark: string) =>
  page.waitForFunction(name => performance.getEntriesByName(name).length > 0, mark)

/** Opens the page, presses start and notes the frames of the game's socket. */
async function play(page: Page) {
  const frames = { sent: 0, received: 0 }
  page.on('websocket', socket => {
    socket.on('framesent', () => frames.sent++)
    socket.on('framereceived', () => frames.received++)
  })
  await page.goto(server.address)
  await reached(page, 'start-button')
  // The button takes a moment to pop up.
  await page.waitForTimeout(600)
  await page.mouse.click(360, 1070)
  await reached(page, 'role-entered')
  return frames
}

test('a newcomer opens the page, presses start and is in the game, also after a reload', async () => {
  const page = await browser.newPage({ viewport: { width: 720, height: 1280 } })
  const errors: string[] = []
  page.on('pageerror', error => errors.push(String(error)))
  const first = await play(page)
  await expect.poll(() => first.received, { timeout: 20_000 }).toBeGreaterThan(20)
  const saved = await page.evaluate(() => Object.values(localStorage).length)
  await play(page)
  expect(await page.evaluate(() => Object.values(localStorage).length)).toBeGreaterThanOrEqual(saved)
  expect(errors).toEqual([])
})
