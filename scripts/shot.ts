import { mkdirSync } from 'node:fs'
import { parseArgs } from 'node:util'
import { readSettings } from '../server/settings'
import type { GroupName } from '../src/ui/groups'
import type { PagePlayer } from '../testing/page'
import { launchBrowser } from './chromium'
import { livePage } from './livePage'
import { enterCity, openScreen, openTitle } from './playPage'
import { prepare } from './prepare'
import { serve } from './serve'

declare const player: PagePlayer

// npm run shot -- SCREEN [--as veteran] [--tap NAME …] [--group Box] [--args '[1]'] [--command 'setAge 21' …] [--height 1280] [--wait 1000]
//   [--out FILE] [--at ADDRESS of a running server]
// SCREEN is a name of the catalogue src/ui/uiid.ts, "loading" or "city" (whatever the game shows after the login).
const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    as: { type: 'string', default: 'new' },
    tap: { type: 'string', multiple: true, default: [] },
    group: { type: 'string', default: 'Box' },
    command: { type: 'string', multiple: true, default: [] },
    args: { type: 'string', default: '[]' },
    height: { type: 'string', default: '1280' },
    wait: { type: 'string', default: '1000' },
    out: { type: 'string' },
    at: { type: 'string' },
  },
})
const [screen = 'city'] = positionals

await prepare()
const game = values.at ? null : await serve()
const server = game && (await livePage(game.address, { ...readSettings(process.env), port: 0 }, true))
const address = values.at ?? server!.resolvedUrls!.local[0]
const browser = await launchBrowser()
try {
  const page = await browser.newPage({ viewport: { width: 720, height: Number(values.height) } })
  page.setDefaultTimeout(60_000)
  // The game logs its login as errors too. Where a line was logged is of no use here.
  page.on('console', line => {
    if (line.type() === 'error') console.log(line.text().split(/\s+Error\n +at logger\./)[0])
  })
  page.on('pageerror', error => console.log(error.stack))
  await openTitle(page, `${address}?uid=${values.as}`)
  if (screen !== 'loading') await enterCity(page)
  for (const words of values.command) {
    await page.evaluate(command => player.command(command), words)
    // A new day closes what is open.
    await page.waitForTimeout(1500)
  }
  if (screen !== 'loading' && screen !== 'city') {
    await openScreen(page, screen, values.group as GroupName, ...JSON.parse(values.args)).catch(() => {
      console.warn(`${screen} did not open, or closed again`)
    })
  }
  await page.waitForTimeout(Number(values.wait))
  for (const name of values.tap) {
    await page.evaluate(target => player.tap(target), name)
    await page.waitForTimeout(Number(values.wait))
  }
  // A page that has waited long enough shows itself without some of its pictures.
  await page.waitForFunction(() => player.isComplete())
  mkdirSync('.shots', { recursive: true })
  const path = values.out ?? `.shots/${screen}.png`
  await page.screenshot({ path })
  console.log(path)
} finally {
  await browser.close()
  await server?.close()
  await game?.stop()
}
