import { expect, test } from 'vitest'
import { launchBrowser } from '../scripts/chromium'
import { livePage } from '../scripts/livePage'
import { enterCity, openScreen, openTitle } from '../scripts/playPage'
import { serve } from '../scripts/serve'
import { readSettings } from '../server/settings'
import type { PagePlayer } from '../testing/page'

declare const player: PagePlayer

// Keyboards of phones go on working on a word until a blank or another field ends it.
test('a button takes the word that the keyboard of a phone still works on', async () => {
  const game = await serve()
  const server = await livePage(game.address, { ...readSettings({}), port: 0 }, true)
  const browser = await launchBrowser()
  try {
    const page = await browser.newPage({
      viewport: { width: 390, height: 844 },
      hasTouch: true,
      isMobile: true,
    })
    page.setDefaultTimeout(0)
    const tap = async (name: string) => {
      // Nobody taps what he hasn't seen.
      await page.waitForTimeout(600)
      const { x, y } = await page.evaluate(target => player.place(target), name)
      await page.touchscreen.tap(x, y)
    }
    await openTitle(page, server.resolvedUrls!.local[0])
    await enterCity(page)
    await openScreen(page, 'ReNameBox', 'UserInfo')
    await tap('editName')
    // The name is full: each key cuts its end, and the next one goes on behind it.
    await page.keyboard.insertText('1234567890123456')
    await page.keyboard.press('Home')
    await page.keyboard.type('Anna')
    const keyboard = await page.context().newCDPSession(page)
    await keyboard.send('Input.imeSetComposition', { text: 'belle', selectionStart: 5, selectionEnd: 5 })
    await tap('btnCheck')
    const name = () => page.evaluate(() => player.app.datamodel.Get('Player').playerData.name)
    await expect.poll(name).toBe('Annabelle1234567')
  } finally {
    await browser.close()
    await server.close()
    await game.stop()
  }
})
