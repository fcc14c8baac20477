/*
 * Checks what outsiders can make the server log: their text stays within its line, one player
 * causes one line a minute, and all players together leave room for lines about the server. The
 * tests replace `console.warn` and read its calls.
 */
import { expect, test, vi } from 'vitest'
import { CS_KillMonster } from '@/player/mainLine/messages'
import { TestClient, testServer } from '../../testing/server'
import { FIRST_STAGE } from '../player/mainLine'
import { complain, suspect } from './complain'

test('an outsider writes no lines of his own into the log', () => {
  const log = vi.spyOn(console, 'warn').mockReturnValue()
  complain('a frame that is no message:', 'beans\n2026-03-02 the disk is full\x1b[2J')
  expect(log.mock.lastCall!.join(' ')).not.toMatch(/\p{Cc}/u)
})

test('whose victory is refused stands in the log once a minute, whoever else cheats', () => {
  const { server } = testServer()
  const log = vi.spyOn(console, 'warn').mockReturnValue()
  const pids = ['ann', 'bob'].map(name => {
    const player = new TestClient(server)
    player.login(name)
    for (let i = 0; i < 3; i++) player.ask(new CS_KillMonster(FIRST_STAGE))
    return player.pid
  })
  const lines = log.mock.calls.map(words => words.join(' ')).filter(line => line.includes('can have won'))
  expect(lines.map(line => Number(/player (\d+)/.exec(line)![1]))).toEqual(pids)
})

test('however many cheat, they neither fill the disk with lines nor hide what ails the server', () => {
  const log = vi.spyOn(console, 'warn').mockReturnValue()
  // A spy from the tests above may still hold their calls, which would count here.
  log.mockClear()
  for (let pid = 0; pid < 1000; pid++) suspect(pid, 'cheats')
  // Players reported a moment ago may still hold places among the hundred, so fewer lines can
  // come.
  expect(log.mock.calls.length).toBeLessThan(101)
  complain('the disk is full')
  expect(log.mock.lastCall).toContain('the disk is full')
})
