/*
 * Checks opening days and closing times in a zone whose clocks change.
 */
import { afterAll, expect, test, vi } from 'vitest'
import { testServer } from '../../../testing/server'
import { endOfOpening, openWeekday } from './rules'

afterAll(() => {
  vi.unstubAllEnvs()
})

const BANK = 1

test('a shop closes at the midnight before its next day off, also when clocks change', () => {
  testServer()
  vi.stubEnv('TZ', 'Europe/Berlin')
  // A date without a zone is read as local midnight, hence the stubbed `TZ`. Hours are added as
  // plain milliseconds: 15 of them on the day clocks go back end at 14:00.
  const day = (date: string, hours = 0) => new Date(`${date}T00:00`).getTime() + hours * 3_600_000
  const ends = (date: string) =>
    [1, 2, 3].map(group => {
      const end = endOfOpening(group, day(date, 15))
      return end > 0 ? new Date(end).toString().slice(0, 21) : end
    })
  expect(ends('2026-10-19')).toEqual(['Tue Oct 20 2026 00:00', -1, -1])
  // On this Sunday clocks go back.
  expect(ends('2026-10-25')).toEqual([
    'Tue Oct 27 2026 00:00',
    'Mon Oct 26 2026 00:00',
    'Mon Oct 26 2026 00:00',
  ])
  // Sunday must come out as 7, not as the 0 of `getDay`, because 0 means closed.
  expect([openWeekday(BANK, day('2026-10-25')), openWeekday(BANK, day('2026-10-27'))]).toEqual([7, 0])
})
