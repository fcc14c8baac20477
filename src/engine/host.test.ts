/*
 * Checks that pageStore keeps refused writes in memory, where reads find them first, and that a
 * removal brings back what the browser's storage answers.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { memoryStore, pageStore } from './host'

afterEach(() => {
  vi.unstubAllGlobals()
})

const refuse = () => {
  throw new Error('refused')
}

test.each([
  ['full', { localStorage: { ...memoryStore(), getItem: () => 'old', setItem: refuse } }, 'old'],
  ['missing', { localStorage: null }, null],
  ['forbidden', Object.defineProperty({}, 'localStorage', { get: refuse }), null],
])('where the storage is %s, values last for the run', (_, window, before) => {
  vi.stubGlobal('window', window)
  // The stub comes first, because pageStore looks up its storage only once, when called.
  const store = pageStore()
  expect(store.getItem('volume')).toBe(before)
  store.setItem('volume', '7')
  expect(store.getItem('volume')).toBe('7')
  store.removeItem('volume')
  expect(store.getItem('volume')).toBe(before)
})
