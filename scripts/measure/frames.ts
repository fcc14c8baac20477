import type { Page } from 'playwright-core'
import type { PagePlayer } from '../../testing/page'

declare const player: PagePlayer

const FRAMES = 400
/** The first frames load pictures into the graphics card. */
const WARM_UP = 60
/** Milliseconds until all fighters have come on. */
const ENTRY = 4000

/** Milliseconds of script in each frame of the veteran's battle, and of the same picture drawn by PixiJS alone. */
export async function measureFrames(page: Page, address: string) {
  page.setDefaultTimeout(90_000)
  await page.goto(`${address}/?uid=veteran`)
  await page.waitForFunction(() => 'player' in globalThis && player.shown('btnEnterGame'))
  await page.evaluate(() => player.tap('btnEnterGame'))
  await page.waitForFunction(() => performance.getEntriesByName('fight-visible').length)
  await page.waitForTimeout(ENTRY)
  const scenes = await page.evaluateHandle(() => player.compareFrames())
  const { units, nodes } = await scenes.evaluate(({ units, nodes }) => ({ units, nodes }))
  const session = await page.context().newCDPSession(page)
  // Time that the page's thread worked: what else the machine does meanwhile doesn't count.
  await session.send('Performance.enable', { timeDomain: 'threadTicks' })
  const scriptTime = async () => {
    const { metrics } = await session.send('Performance.getMetrics')
    return metrics.find(({ name }) => name === 'ScriptDuration')!.value * 1000
  }
  const times = { nothing: [] as number[], game: [] as number[], bare: [] as number[] }
  for (let frame = -WARM_UP; frame < FRAMES; frame++) {
    // By turns, since a machine is now fast, now slow.
    for (const scene of ['nothing', 'game', 'bare'] as const) {
      const before = await scriptTime()
      await scenes.evaluate((all, name) => all[name](), scene)
      if (frame >= 0) times[scene].push((await scriptTime()) - before)
    }
  }
  const measuring = times.nothing.reduce((sum, time) => sum + time, 0) / FRAMES
  const without = (all: number[]) => all.map(time => Math.max(0, time - measuring))
  return { units, nodes, game: without(times.game), bare: without(times.bare) }
}
