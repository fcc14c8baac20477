/*
 * Drives the update screen with a fake updater whose events the tests send by hand through `tell`.
 * Timers are faked and the storage lives in memory, so a whole update with its delayed restart
 * runs at once. What counts in the end is whether `launch` was called, or a restart happened, and
 * which search paths are left.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { assets, Prefab } from '@/engine/assets'
import { director, RESTART } from '@/engine/director'
import { host, memoryStore } from '@/engine/host'
import type { UpdateEvent, Updater, UpdaterOptions } from '@/engine/nativeFiles'
import { screen } from '@/engine/screen'
import layout from '../../assets/resources/ui/HotUpdate'
import { HotUpdate, updateFiles } from './hotUpdate'

let options: UpdaterOptions
let updater: Updater
const launch = vi.fn()
const tell = (event: UpdateEvent) => updater.onEvent?.(event)

beforeEach(() => {
  vi.useFakeTimers()
  for (const level of ['log', 'warn', 'error'] as const) vi.spyOn(console, level).mockReturnValue()
  launch.mockClear()
  screen.clear()
  host.storage = memoryStore()
  const prefab = new Prefab('HotUpdate', layout)
  // Any other asset stays pending for ever, so nothing but the update screen can appear.
  const load = (path: string) =>
    path === 'ui/HotUpdate' ? Promise.resolve(prefab) : new Promise<never>(() => {})
  assets.addBundle('resources', () => ({ list: () => [], load }))
  updater = {
    onEvent: null,
    loadManifest: () => true,
    check: vi.fn(),
    update: vi.fn(),
    searchPaths: () => ['new/'],
  }
  host.files = {
    writablePath: '/data/',
    searchPaths: ['app/'],
    createUpdater: given => {
      options = given
      return updater
    },
  }
})

/**
 * The first call puts the screen into the scene; the step then runs its `onLoad` and `start`.
 * Before that there are no `options` and no event handler to test.
 */
async function start() {
  await updateFiles(launch)
  director.step(16)
}

test('a browser begins at once', () => {
  // Nothing is awaited here: without native files `launch` has to run before the first await.
  host.files = null
  updateFiles(launch)
  expect(launch).toHaveBeenCalled()
})

// Parts compare as numbers: 2 - 10 gives -8, whereas as text '1.0.2' would come after '1.0.10'.
test.each([
  ['1.0.2', '1.0.10', -8],
  ['1.0', '1.0.1', -1],
  ['1.0.1', '1.0', 1],
  ['1.2', '1.2', 0],
])('version %s against %s', async (local, remote, result) => {
  await start()
  expect(options.compare(local, remote)).toBe(result)
  expect(HotUpdate.version).toBe(remote)
})

test.each<[string, UpdateEvent['code'][]]>([
  ['nothing is new', ['upToDate']],
  ['the remote list is out of reach', ['noRemoteManifest']],
  ['a file can not be fetched', ['newVersion', 'failed']],
])('the game begins with what it has when %s', async (_, codes) => {
  await start()
  for (const code of codes) tell({ code } as UpdateEvent)
  // A late event must have no effect, because the handler was removed when the game went on.
  tell({ code: 'finished' })
  expect(launch).toHaveBeenCalledTimes(1)
  expect(host.files!.searchPaths).toEqual(['app/'])
})

test('new files come first after a restart, and only whole ones count', async () => {
  const restarted = vi.fn()
  director.once(RESTART, restarted)
  await start()
  expect(options.folder).toBe('/data/zaverizad-remote-asset')
  // The digest is in capitals on purpose, while the computed one is in small letters; `verify`
  // must accept it all the same.
  const digest = 'BA7816BF8F01CFEA414140DE5DAE2223B00361A396177A9CB410FF61F20015AD'
  const isWhole = (text: string) => options.verify(new TextEncoder().encode(text), digest)
  expect([isWhole('abc'), isWhole('abd')]).toEqual([true, false])
  tell({ code: 'newVersion' })
  tell({ code: 'progress', fraction: 0.5 })
  tell({ code: 'finished' })
  expect(JSON.parse(host.storage.getItem('HotUpdateSearchPaths')!)).toEqual(['new/', 'app/'])
  // As long as the restart delay. The game must not also be launched, since the restart begins it
  // anew.
  vi.advanceTimersByTime(1000)
  expect([restarted.mock.calls.length, launch.mock.calls.length]).toEqual([1, 0])
})
