/*
 * Checks how `StorageManager` gives back values of several kinds and keeps users apart, on a
 * memory store that is renewed before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { host, memoryStore } from '@/engine/host'
import { StorageManager } from './storage'

function storageOf(user: string) {
  const storage = new StorageManager()
  storage.setUser(user)
  return storage
}

beforeEach(() => {
  host.storage = memoryStore()
  vi.spyOn(console, 'warn').mockReset()
  vi.spyOn(console, 'error').mockReset()
})

test('values come back as they are read', () => {
  const storage = storageOf('sys_0.1')
  const record = { t: 1 }
  storage.set('number', 5)
  storage.set('no', false)
  storage.set('record', record)
  storage.set('broken', '{')
  storage.set('zero', 0)
  // Values are stored as text, so 5 comes back as `'5'` unless it is read as a number.
  expect([storage.get('number'), storage.getNumber('number')]).toEqual(['5', 5])
  expect([storage.getBoolean('no'), storage.getBoolean('number')]).toEqual([false, true])
  expect(storage.getJson('record')).toEqual(record)
  // `{` does not parse and `0` parses to a false value, so both give 9; a key that was never set
  // gives 7.
  expect([storage.getJson('broken', 9), storage.getJson('zero', 9), storage.getNumber('never', 7)]).toEqual([
    9, 9, 7,
  ])
  storage.set('number', null)
  expect(storage.get('number', 'gone')).toBe('gone')
  // A function is refused before anything is written, so the earlier record stays.
  storage.set('record', () => 0)
  expect(storage.getJson('record')).toEqual(record)
})

test('users do not see each other, and log lines show no account', () => {
  const device = storageOf('sys_0.1')
  const role = storageOf('123450.1')
  device.set('login_user_input', 'A1B2-C3D4')
  expect(role.get('login_user_input')).toBeNull()
  expect(device.get('login_user_input')).toBe('A1B2-C3D4')
  // The key contains `login`, which makes the log mask its value.
  expect(JSON.stringify(vi.mocked(console.warn).mock.calls)).not.toContain('C3D4')
})
