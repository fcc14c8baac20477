/*
 * Plays the built game in Firefox and WebKit, from the title into the fight. Both are driven
 * through the same small page interface, so one test body serves both, and performance marks set
 * by the page tell when a step is done.
 */
import { afterAll, beforeAll, describe, expect, test } from 'vitest'
import { serve } from '../scripts/serve'
import type { DrivenPage } from './driven'
import { startFirefox } from './firefox'
import { areThere, start, stopAll } from './programs'
import { startWebKit } from './webkit'

const reached = (page: DrivenPage, mark: string) =>
  expect.poll(() => page.evaluate(`performance.getEntriesByName('${mark}').length`)).toBe(1)

async function tap(page: DrivenPage, part: { x: number; y: number }) {
  // The script runs in the page, so the fraction is of its own window: 0.5 of a width of 450 gives
  // 225.
  const x = await page.evaluate(`Math.round(innerWidth * ${part.x})`)
  const y = await page.evaluate(`Math.round(innerHeight * ${part.y})`)
  const touch = [
    { type: 'pointerMove', x, y },
    { type: 'pointerDown', button: 0 },
    { type: 'pointerUp', button: 0 },
  ]
  await page.perform([{ type: 'pointer', id: 'finger', actions: touch }])
}

// Where they can't be installed, Chromium alone must do.
describe.runIf(areThere())('other browsers', () => {
  let server: Awaited<ReturnType<typeof serve>>
  let env: object

  beforeAll(async () => {
    server = await serve()
    // Without a screen Firefox has no WebGL.
    const display = await start('Xvfb', ['-displayfd', '1', '-screen', '0', '450x900x24'], {}, /^\d+/m)
    // Xvfb chooses a free display and prints its number: 5 becomes `:5`.
    env = { DISPLAY: `:${display}` }
  })

  afterAll(async () => {
    await stopAll()
    // Undefined if `serve` failed, hence the question mark.
    await server?.stop()
  })

  test.each([
    ['Firefox', startFirefox],
    ['WebKit', startWebKit],
  ])('%s plays from the title into the fight', async (_, open) => {
    const page = await open(env)
    await page.open(server.address)
    await reached(page, 'start-button')
    await tap(page, { x: 0.5, y: 0.835 })
    await reached(page, 'fight-visible')
  })
})
