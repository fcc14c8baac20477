/*
 * Checks how durations and dates are written and split, and that a noted day keeps its date when
 * the time zone of the machine changes. The zones are set through `TZ`, which is put back after
 * each test.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { dayOf, formatDate, formatTime, getTimeDate } from './dates'

afterEach(() => {
  vi.unstubAllEnvs()
})

const time = (d: number, h: number, m: number, s: number) => (((d * 24 + h) * 60 + m) * 60 + s) * 1000
const grouped = '({d}d|, )({h}h|, )({m}m|, )({s}s)'

// With "^2>", 3 h 5 min 7 s has seconds left over, so a minute is added: "3h, 6m". The same minute
// turns 23:59:07 into "1d, 0h". Minus 500 ms is rounded down to hour -1, which leaves 59 minutes
// and 59 seconds.
test.each([
  [0, undefined, '00:00:00'],
  [time(1, 3, 4, 5), undefined, '27:04:05'],
  [time(0, 0, 0, 5), '{h}:{mm}:{ss}', '0:00:05'],
  [time(2, 23, 0, 0), '{dd}', '02'],
  [-500, undefined, '-1:59:59'],
  [time(0, 3, 5, 7), `^2${grouped}`, '3h, 5m'],
  [time(0, 3, 5, 7), `^2>${grouped}`, '3h, 6m'],
  [time(2, 0, 5, 7), `^3>${grouped}`, '2d, 0h, 6m'],
  [time(0, 13, 59, 7), `^2>${grouped}`, '14h, 0m'],
  [time(5, 23, 7, 0), `^2>${grouped}`, '6d, 0h'],
  [time(0, 23, 59, 7), `^2>${grouped}`, '1d, 0h'],
  [time(0, 0, 5, 7), `^3${grouped}`, '0h, 5m, 7s'],
  [0, `^1${grouped}`, '0s'],
  [time(0, 3, 5, 7), `^1${grouped}`, '3h'],
])('a duration of %i ms by "%s" reads "%s"', (ms, pattern, text) => {
  expect(formatTime(ms, pattern)).toBe(text)
})

test('dates and split durations', () => {
  const date = new Date(Date.UTC(2024, 0, 7, 9, 8, 3))
  expect(formatDate(date, 'yyyy-MM-ddThh:mm:ssZ', true)).toBe('2024-01-07T09:08:03Z')
  expect(formatDate(date, 'yy/M/d D h', true)).toBe('24/1/7 0 9')
  // Hours are the largest unit asked for and take in the day: 24 + 2 = 26.
  expect(getTimeDate(time(1, 2, 3, 4), 'h')).toEqual({ day: Number.NaN, hour: 26, minute: 3, second: 4 })
  expect(() => getTimeDate(1, 'w' as 'd')).toThrow('getTimeDate Error')
})

test('a day that was noted is the same in any time zone, and on days that clocks shorten', () => {
  const zones = ['Pacific/Honolulu', 'America/Santiago', 'UTC', 'Asia/Beirut', 'Pacific/Auckland']
  const days = ['2026-01-01', '2026-03-29', '2026-09-06', '2026-10-25']
  // Text without a zone is read in the zone set at that moment, so each zone gives its own number.
  const begin = (day: string) => Date.parse(`${day}T00:00`)
  for (const zone of zones) {
    vi.stubEnv('TZ', zone)
    const noted = days.map(begin)
    for (const other of zones) {
      vi.stubEnv('TZ', other)
      expect([zone, other, ...noted.map(dayOf)]).toEqual([zone, other, ...days.map(begin)])
    }
  }
  // Nowhere a day begins earlier.
  vi.stubEnv('TZ', 'Pacific/Kiritimati')
  expect(dayOf(begin(days[0]))).toBe(begin(days[0]))
})
