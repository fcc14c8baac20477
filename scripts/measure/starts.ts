import type { Browser, Page } from 'playwright-core'
import type { PagePlayer } from '../../testing/page'

declare const player: PagePlayer
declare const tasks: { startTime: number; duration: number }[]

/** A phone and its line. */
export interface Conditions {
  /** So many times slower than this machine. */
  slower: number
  mbits: number
  /** Milliseconds until an answer begins. */
  latency: number
}

export interface Start {
  /** Bytes that came before the start button. */
  loaded: number
  script: number
  /** Seconds from the opening of the page to the start button, and from the tap on it to the fight. */
  button: number
  fight: number
  /** Milliseconds of the longest task while the fight and each screen open; browsers tell only of those over 50. */
  tasks: Record<string, number>
}

/** Milliseconds that a newcomer looks at the title before he taps. */
const LOOK = 1000
/** Milliseconds in which the fight and each new screen should run smoothly. */
const WATCH = 1500
/** What newcomers open first: the tab below "Partners", then what buttons lead to. Each runs in the page. */
const SCREENS: Record<string, () => unknown> = {
  Partners: () => player.tap('g_anniu004'),
  'Line-up': () => player.open('FORMATION'),
  Tasks: () => player.open('TASK_UI'),
  'Top-up': () => player.open('ChargeMoneyView'),
}

const FIGHT = 'the fight'
/** What a phone is busy with when its longest tasks are measured. */
export const TASKS = [FIGHT, ...Object.keys(SCREENS)]

async function slowDown(page: Page, { slower, mbits, latency }: Conditions) {
  const session = await page.context().newCDPSession(page)
  const bytes = (mbits * 1e6) / 8
  await session.send('Emulation.setCPUThrottlingRate', { rate: slower })
  await session.send('Network.emulateNetworkConditions', {
    offline: false,
    latency,
    downloadThroughput: bytes,
    uploadThroughput: bytes,
  })
}

/** Seconds from the opening of the page to a mark that the game sets. */
async function timeOf(page: Page, mark: string) {
  const found = await page.waitForFunction(name => performance.getEntriesByName(name)[0]?.startTime, mark)
  return (await found.jsonValue())! / 1000
}

/** A newcomer's first minute: how long he waits, what it loads, and when the page stands still. */
export async function measureStart(
  browser: Browser,
  address: string,
  conditions?: Conditions,
): Promise<Start> {
  // Small and dense like a phone's, where no edges are smoothed. Without a graphics card, more pixels would
  // measure the drawing.
  const context = await browser.newContext({ viewport: { width: 180, height: 320 }, deviceScaleFactor: 2 })
  const page = await context.newPage()
  page.setDefaultTimeout(120_000)
  if (conditions) await slowDown(page, conditions)
  await page.addInitScript(() => {
    Object.assign(window, { tasks: [] })
    // Somebody reads the log here, which costs more than the game that writes it.
    console.log = console.warn = () => {}
    new PerformanceObserver(list => tasks.push(...list.getEntries())).observe({ type: 'longtask' })
  })
  await page.goto(address)
  const button = await timeOf(page, 'start-button')
  const files = await page.evaluate(
    end =>
      (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
        .filter(({ startTime }) => startTime < end)
        .map(({ name, transferSize }) => ({ name, size: transferSize })),
    button * 1000,
  )
  const bytes = (ending: string) =>
    files.reduce((sum, { name, size }) => sum + (name.endsWith(ending) ? size : 0), 0)
  /** The longest task of what the player does and then watches. 0 when none took over 50 ms. */
  const longest = async (act: () => Promise<unknown>) => {
    const from = await page.evaluate(() => performance.now())
    await act()
    await page.waitForTimeout(WATCH)
    return page.evaluate(
      begin => Math.max(0, ...tasks.filter(t => t.startTime >= begin).map(t => t.duration)),
      from,
    )
  }

  await page.waitForFunction(() => 'player' in globalThis)
  await page.waitForTimeout(LOOK)
  let fight = 0
  const longestTasks: Start['tasks'] = {}
  longestTasks[FIGHT] = await longest(async () => {
    const tap = await page.evaluate(() => {
      player.skipGuide()
      player.tap('btnEnterGame')
      return performance.now() / 1000
    })
    fight = (await timeOf(page, 'fight-visible')) - tap
  })
  for (const [screen, open] of Object.entries(SCREENS)) {
    longestTasks[screen] = await longest(() => page.evaluate(`(${open})()`))
  }
  await context.close()
  return { loaded: bytes(''), script: bytes('.js'), button, fight, tasks: longestTasks }
}
