/*
 * Runs `loadCode` against a faked server and a loader that fails a set number of times. The cases
 * show when failures lead to a restart, when they are merely retried, and when an error is passed
 * on at once.
 */
import { expect, test, vi } from 'vitest'
import { app } from '@/core/app'
import { host } from '@/engine/host'
import { loadCode } from './gameCode'

// Columns: the server's answers, the try that succeeds, the expected restarts. In the last row the
// failures count 1, 2, 0, 1, 2, so the limit of 3 is not reached.
test.each([
  ['comes late', [false, false, false, true], 5, 0],
  ['never comes though the server is there', [true, true, true], 4, 1],
  ['comes after a while of a bad line', [true, true, false, true, true], 6, 0],
])('code that %s', async (_, answers, comesAt, restarts) => {
  app.restart = vi.fn()
  // Timers fire as microtasks, so waits between tries take no real time.
  host.setTimeout = callback => Number(queueMicrotask(callback))
  vi.stubGlobal('location', { href: '/' })
  vi.stubGlobal('fetch', async () => ({ ok: answers.shift() }))
  let tries = 0
  const load = async () => {
    if (++tries < comesAt) throw new TypeError('Importing a module script failed.')
    return 'code'
  }
  expect(await loadCode(load)).toBe('code')
  expect(app.restart).toHaveBeenCalledTimes(restarts)
})

test('a mistake in the code is told at once', async () => {
  const load = vi.fn().mockRejectedValue(new TypeError("Cannot read properties of undefined (reading 'x')"))
  await expect(loadCode(load)).rejects.toThrow('of undefined')
  expect(load).toHaveBeenCalledOnce()
})
