import { expect, test } from 'vitest'
import { readSettings } from './settings'

test('what is empty takes its default, and nothing misspelt passes in silence', () => {
  const empty = { PORT: '', HOST: '', SAVE_DIR: ' ', GAME_MODE: '', CIPHER_KEY: '', AVATAR_HOSTS: '' }
  expect(readSettings(empty)).toEqual(readSettings({}))
  for (const env of [{ PORT: '80a' }, { GAME_MODE: 'Production' }]) {
    expect(() => readSettings(env)).toThrow(Object.keys(env)[0])
  }
})
