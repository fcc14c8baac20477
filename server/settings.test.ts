/*
 * Tests how the environment becomes settings: what counts as empty, what is refused, and which
 * time zones have an effect. Most call `readSettings` directly; the last one passes its result to
 * a server and sees there which pictures a player may choose.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { CS_ChangeHead } from '@/net/loginMessages'
import { TestClient, testServer } from '../testing/server'
import { Code } from './game/refusal'
import { readSettings } from './settings'

// `TZ` is stubbed for the whole process and would otherwise shift the dates of later tests.
afterEach(() => {
  vi.unstubAllEnvs()
})

test('what is empty takes its default, and nothing misspelt passes in silence', () => {
  // A single space is empty too, because values are trimmed before they are judged.
  const empty = { PORT: '', HOST: '', SAVE_DIR: ' ', GAME_MODE: '', CIPHER_KEY: '', AVATAR_HOSTS: '' }
  expect(readSettings(empty)).toEqual(readSettings({}))
  const hosts = ['*.pictures.example', 'a.example;b.example', 'pictures://ann']
  const wrong = [
    { PORT: '80a' },
    { GAME_MODE: 'Production' },
    ...hosts.map(AVATAR_HOSTS => ({ AVATAR_HOSTS })),
  ]
  // The error has to contain the name of the variable, so that one knows which to mend.
  for (const env of wrong) expect(() => readSettings(env)).toThrow(Object.keys(env)[0])
})

test('a zone that Node takes for UTC is refused, unless it has the same time', () => {
  const isTaken = (zone: string) => {
    // Handing over an object with `TZ` wouldn't do: `Date` follows the zone of the process, and
    // `checkZone` measures its offset.
    vi.stubEnv('TZ', zone)
    try {
      return !!readSettings(process.env)
    } catch {
      return false
    }
  }
  const zones = [
    'Asia/Shanghai',
    'posix/Asia/Tokyo',
    'CST-8',
    ':/etc/localtime',
    'UTC0',
    'Atlantic/Reykjavik',
  ]
  const wrong = ['Asia/Shangai', 'europe/berlin', 'CET-1CEST']
  // Filtering keeps the order, so this holds only if all of `zones` are taken and none of `wrong`.
  expect([...zones, ...wrong].filter(isTaken)).toEqual(zones)
})

test("players' pictures come from the hosts that are named", () => {
  const settings = readSettings({ AVATAR_HOSTS: 'pictures.example, http://localhost:9000' })
  const player = new TestClient(testServer(settings).server)
  player.login('ann')
  const asked = (address: string) => player.ask(new CS_ChangeHead(address)).code
  expect(asked('https://pictures.example/ann.png')).toBe(0)
  expect(asked('http://localhost:9000/ann.png')).toBe(0)
  // The host is allowed, so it is the length that is refused here.
  expect(asked(`https://pictures.example/${'a'.repeat(500)}`)).toBe(Code.BadHead)
})
