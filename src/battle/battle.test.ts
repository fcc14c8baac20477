import { expect, test, vi } from 'vitest'
import { seeded } from './rules/random'
import { TestRun } from './testRun'
import { samplePartner, TestScreen } from './testScreen'

vi.spyOn(console, 'log').mockReturnValue()

test('stages', async () => {
  const run = new TestRun()
  const home = new TestScreen({
    partners: [3520001, 3520009].map((cid, slot) => samplePartner(cid, slot, 10)),
    random: seeded(1),
  })
  const t = performance.now()
  await run.until(() => home.results.length === 1, 600)
  console.info(
    'game s',
    (run.clock.time - Date.parse('2026-03-02T10:00:00')) / 1000,
    'real ms',
    performance.now() - t,
  )
  expect([home.results, home.sent]).toEqual([[2], [{ mi: 104017, cid: 6100000 }]])
}, 60000)
