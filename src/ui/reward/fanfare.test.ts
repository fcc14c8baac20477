/*
 * Plays sequences of greetings, half a second apart on a hand-driven clock, and counts the sounds.
 */
import { expect, test, vi } from 'vitest'
import { playSound } from '@/core/sounds'
import { host } from '@/engine/host'
import { fanfare } from './fanfare'

vi.mock('@/core/sounds')

let time = 0
host.now = () => time

test.each([
  ['each of several boxes that are tapped away', ['box', 'box', 'box'], 3],
  ['a find with its box, and the next box', ['find', 'box', 'box'], 2],
  ['a box with the find in it', ['box', 'find'], 1],
] as const)('%s: one fanfare each', (_, greeted, heard) => {
  vi.mocked(playSound).mockClear()
  // `fanfare` remembers its last greeting across tests; a minute's gap keeps one case from muting
  // the next.
  time += 60_000
  for (const one of greeted) {
    fanfare(one)
    time += 500
  }
  expect(playSound).toHaveBeenCalledTimes(heard)
})
