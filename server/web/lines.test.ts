/*
 * Checks how hold keeps back what is written to a line, using a stream that records each batch it
 * passes on.
 */
import { Duplex } from 'node:stream'
import { afterEach, expect, test, vi } from 'vitest'
import { hold } from './lines'

afterEach(() => {
  vi.useRealTimers()
})

test('what can wait leaves with the next answer, or within a second, and nothing overtakes it', async () => {
  // Only setTimeout is faked: say needs the real setImmediate to give the stream time to write.
  vi.useFakeTimers({ toFake: ['setTimeout'] })
  const left: string[] = []
  const line = new Duplex({
    read() {},
    writev(chunks, done) {
      left.push(chunks.map(({ chunk }) => String(chunk)).join(''))
      done()
    },
  })
  const say = async (word: string, canWait: boolean) => {
    hold(line, canWait)
    line.write(word)
    await new Promise(setImmediate)
    return left.splice(0)
  }
  expect(await say('a', true)).toEqual([])
  expect(await say('b', true)).toEqual([])
  // One entry, not three: the waiting words leave together with the urgent one, in order.
  expect(await say('c', false)).toEqual(['abc'])
  expect(await say('d', true)).toEqual([])
  vi.advanceTimersByTime(1000)
  expect(left.splice(0)).toEqual(['d'])
  expect(await say('e', false)).toEqual(['e'])
  expect(await say('f', true)).toEqual([])
  // A word held after an earlier release gets its own second.
  vi.advanceTimersByTime(1000)
  expect(left).toEqual(['f'])
})
