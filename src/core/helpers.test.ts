/*
 * Checks the small helpers for text, ids, sorting and caught exceptions. Spies stand in for the
 * console, and `app` gets an event target of its own, so that the test sees both what is logged
 * and what is told.
 */
import { expect, test, vi } from 'vitest'
import { EventTarget } from '@/engine/events'
import { app } from './app'
import { GameEvent } from './gameEvent'
import { generateGuid } from './ids'
import { getSortValue } from './lists'
import { logger } from './logger'
import { pcall } from './pcall'
import { format, gblen } from './text'

test('text, ids and sorting', () => {
  expect(format('{0} of {1}, {0}', null)).toBe('null of {1}, null')
  expect([gblen('你好ab'), gblen('^')]).toEqual([6, 2])
  expect(generateGuid()).toMatch(/^[0-9A-F]{8}(-[0-9A-F]{4}){3}-[0-9A-F]{12}$/)
  expect(getSortValue([{ a: 3, b: null, p: 0 }])).toBe(-1)
  // The first criterion gives the second item 100.1, and the equal values of the other add
  // nothing, so the second item comes first.
  expect(
    getSortValue([
      { a: 1, b: 2, p: 100 },
      { a: 9, b: 2, p: 10 },
    ]),
  ).toBe(1)
  expect(getSortValue([{ a: 1, b: 1, p: 5 }])).toBe(0)
})

test('an exception is logged with its stack and told to developers once', () => {
  const errors = vi.spyOn(console, 'error').mockReturnValue()
  app.gameEvent = new EventTarget()
  const heard = vi.fn()
  app.gameEvent.on(GameEvent.DEBUG_ERROR, heard)
  const broken = () => {
    throw new Error('oops')
  }
  // `pcall` tells whether the call went through, not what it returned.
  expect([pcall(broken), pcall(Math.max, null, 1, 2)]).toEqual([false, true])
  expect(heard.mock.calls).toEqual([[expect.stringMatching(/^pcall: Error: oops Error: oops\n/)]])
  expect(errors.mock.calls).toEqual([['[error]  ', expect.any(Error), expect.stringMatching(/^\n.*at /s)]])
  const lines = vi.spyOn(console, 'log').mockReturnValue()
  // The percent sign is doubled, or the console would read it as a directive.
  logger.info('100%', 5)
  expect(lines).toHaveBeenCalledWith('%c[info]    %c100%%%c5', 'color: green', 'color: green', 'color: green')
})
