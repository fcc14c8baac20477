import os from 'node:os'
import type { Page } from 'playwright-core'
import { build } from 'vite'
import type { PagePlayer } from '../testing/page'
import { measureBattles } from './benchBattles'
import { launchBrowser } from './chromium'
import { prepare } from './prepare'
import { serve } from './serve'

declare const player: PagePlayer

const FRAMES = 60
const TURNS = 10

/** What the built page loads until the start button, and how long that takes. */
async function measureStart(page: Page, address: string) {
  await page.goto(address)
  await page.waitForFunction(() => performance.getEntriesByName('start-button').length > 0)
  const { seconds, files } = await page.evaluate(() => ({
    seconds: performance.getEntriesByName('start-button')[0].startTime / 1000,
    files: performance.getEntriesByType('resource').map(entry => entry.toJSON()),
  }))
  const size = (list: PerformanceResourceTiming[]) => list.reduce((sum, f) => sum + f.transferSize, 0) / 1024
  await page.close()
  const script = files.filter((f: PerformanceResourceTiming) => f.name.endsWith('.js'))
  return { seconds, all: size(files), script: size(script) }
}

/** Script time of a frame in the veteran's battle, some seconds in, and of the same picture without the game. */
async function measureBattle(page: Page, address: string) {
  page.setDefaultTimeout(90_000)
  await page.goto(`${address}/?uid=veteran`)
  await page.waitForFunction(() => 'player' in globalThis && player.shown('btnEnterGame'))
  await page.evaluate(() => player.tap('btnEnterGame'))
  await page.waitForTimeout(8000)
  const scenes = await page.evaluateHandle(() => player.compareFrames())
  const { units, nodes } = await scenes.evaluate(({ units, nodes }) => ({ units, nodes }))
  const session = await page.context().newCDPSession(page)
  // Time that the page's thread worked: what else the machine does meanwhile doesn't count.
  await session.send('Performance.enable', { timeDomain: 'threadTicks' })
  const scriptTime = async () => {
    const { metrics } = await session.send('Performance.getMetrics')
    return metrics.find(({ name }) => name === 'ScriptDuration')!.value * 1000
  }
  const cost = { game: 0, bare: 0 }
  // By turns, since a machine is now fast, now slow. The first turn loads pictures into the graphics card.
  for (let turn = 0; turn <= TURNS; turn++) {
    for (const scene of ['game', 'bare'] as const) {
      const before = await scriptTime()
      await scenes.evaluate((all, [name, frames]) => all[name](frames), [scene, FRAMES] as const)
      if (turn) cost[scene] += ((await scriptTime()) - before) / FRAMES / TURNS
    }
  }
  return { units, nodes, ...cost }
}

await prepare()
await build({ logLevel: 'warn' })
const browser = await launchBrowser()
const rows: [what: string, figure: string, aim: string][] = []
const size = { viewport: { width: 720, height: 1280 } }
const built = await serve()
try {
  const start = await measureStart(await browser.newPage(size), built.address)
  rows.push(
    ['loaded until the start button', `${(start.all / 1024).toFixed(2)} MB`, 'under 4 MB'],
    ['script of it, compressed', `${start.script.toFixed(0)} KB`, 'under 450 KB'],
    ['page opened to start button', `${start.seconds.toFixed(2)} s`, 'under 2 s'],
  )
} finally {
  built.stop()
}
const live = await serve({ dev: true })
try {
  // Drawn without a graphics card, a larger page would get only a few frames a second.
  const page = await browser.newPage({ viewport: { width: 180, height: 320 } })
  const { game, bare, units, nodes } = await measureBattle(page, live.address)
  rows.push([
    `script time of a frame, ${units} animated units, ${nodes} nodes`,
    `${game.toFixed(2)} ms, PixiJS alone ${bare.toFixed(2)} ms: ${(game / bare).toFixed(1)} times`,
    'at most 2 times',
  ])
} finally {
  live.stop()
  await browser.close()
}
const battles = measureBattles()
rows.push([
  'battles that the server fights',
  `${battles.perSecond.toFixed(0)} a second, ${battles.size.toFixed(0)} KB each`,
  'over 100 a second',
])
console.log(`\n${new Date().toISOString().slice(0, 10)}, ${os.cpus().length} × ${os.cpus()[0].model}\n`)
console.log('| what | measured | aim |\n|---|---|---|')
for (const row of rows) console.log(`| ${row.join(' | ')} |`)
