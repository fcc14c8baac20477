/*
 * Checks that a response begun early is handed out once, then fetched.
 */
import { afterEach, expect, test, vi } from 'vitest'

afterEach(() => {
  vi.unstubAllGlobals()
})

test('what the page has fetched early is for the first who asks; the next one gets it anew', async () => {
  // `early` is read while the module loads, so stubs precede the import.
  vi.resetModules()
  vi.stubGlobal('early', { '/title': Promise.resolve(new Response('early')) })
  vi.stubGlobal('fetch', async () => new Response('anew'))
  const { reach } = await import('./patiently')
  const words = async () => (await reach('/title')).text()
  expect([await words(), await words()]).toEqual(['early', 'anew'])
})
