/*
 * Checks when timers fire and what ends them, with faked time and frames stepped by hand, since a
 * timer without delay waits for a frame and the others for a timeout.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { Component } from './component'
import { director } from './director'
import { Node } from './node'
import { timer } from './timer'

beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  vi.useRealTimers()
})

test('a timer repeats until its callback returns a value', () => {
  const calls: string[] = []
  const timers = new timer()
  let left = 3
  // Ends with its third call, at 3000, as false counts as a value too.
  timers.addTimer(1000, 1000, () => {
    calls.push('thrice')
    return --left ? undefined : false
  })
  timers.addTimer(1000, 0, () => void calls.push('once'))
  // The push returns the new length, so this one ends after its first call despite the interval.
  timers.addTimer(0, 1000, () => calls.push('frame'))
  director.step(16)
  expect(calls).toEqual(['frame'])
  vi.advanceTimersByTime(9000)
  expect(calls.sort()).toEqual(['frame', 'once', 'thrice', 'thrice', 'thrice'])
})

test.each<[string, (timers: timer, id: number, node: Node) => void]>([
  ['deleted', (timers, id) => timers.delTimer(id)],
  ['cleared by a restart', () => director.restart()],
  ['gone with its node', (_timers, _id, node) => node.destroy()],
])('a timer %s calls no more', (_, end) => {
  const node = new Node()
  const timers = new timer(node.addComponent(Component))
  const callback = vi.fn()
  const id = timers.addTimer(10, 10, callback)
  timers.addTimer(0, 0, callback)
  // Ids count up, so this is the timer without delay. Deleted before any frame, it must stay
  // silent in the step below.
  timers.delTimer(id + 1)
  vi.advanceTimersByTime(15)
  expect(callback).toHaveBeenCalledTimes(1)
  end(timers, id, node)
  vi.advanceTimersByTime(100)
  director.step(16)
  expect(callback).toHaveBeenCalledTimes(1)
})
