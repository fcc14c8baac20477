/*
 * Plays the battle screen with five partners and a drone for a number of simulated minutes and
 * prints what may pile up meanwhile: nodes, listeners, timeouts and heap. Every second step clicks
 * the drone, so its shots run along with the waves. With the default of 10 minutes the figures are
 * printed for m = 8 and m = 9, which lets two late readings be compared.
 */
import { test, vi } from 'vitest'
import v8 from 'node:v8'
import vm from 'node:vm'
import { seeded } from './rules/random'
import { TestRun } from './testRun'
import { samplePartner, TestScreen } from './testScreen'
import { screen } from '@/engine/screen'
import { director } from '@/engine/director'
import { app } from '@/core/app'
vi.spyOn(console, 'log').mockReturnValue()
vi.spyOn(console, 'warn').mockReturnValue()
v8.setFlagsFromString('--expose_gc')
/**
 * The flag has to be set first: only a context made after it has `gc` among its globals.
 */
const gc = vm.runInNewContext('gc')
const listeners = (t: any) => [...t.listeners.values()].reduce((s: number, l: any) => s + l.length, 0)
test('x', async () => {
  const run = new TestRun()
  const home = new TestScreen({
    partners: [3520001, 3520009, 3520102, 3520205, 3520310].map((cid, slot) => samplePartner(cid, slot, 40)),
    random: seeded(3), droneLevel: 20,
  })
  const t0 = performance.now()
  const minutes = Number(process.env.MIN ?? 10)
  for (let m = 0; m < minutes; m++) {
    for (let i = 0; i < 60 * 4; i++) { await run.frames(5, 50); if (i % 2) home.battle!.drone.onClick_Attack({} as never) }
    if ((m === 8 || m === minutes - 1)) {
    gc()
    if (m > 1) { const snap = `/tmp/battledemo/h${m}.heapsnapshot`; v8.writeHeapSnapshot(snap) }
    console.info(m, 'stage', home.mainLine.dup_cid - 6100000, 'results', home.results.length, 'nodes', [...screen.scene.walk()].length, 'director', listeners(director), 'bus', listeners(app.gameEvent), 'ui', listeners(app.ui), 'models', listeners(home.drone), listeners(home.mainLine), 'timeouts', (run.clock as any).timeouts.length, 'heap MB', Math.round(process.memoryUsage().heapUsed / 1e5) / 10, 's', Math.round(performance.now() - t0) / 1000)
    }
  }
}, 1000000)
