import { PrefixInteger } from './text'

// In milliseconds.
export const MINUTE = 60_000
export const HOUR = 60 * MINUTE
export const DAY = 24 * HOUR

/** When the day of a moment began, by the clock of this machine. */
export const midnight = (time: number) => new Date(time).setHours(0, 0, 0, 0)

/** Midnight so many days later. Where clocks skip one, that day begins at one o'clock, and no other does. */
export function addDays(day: number, count: number) {
  const date = new Date(day)
  return midnight(date.setDate(date.getDate() + count))
}

/**
 * The midnight by which this machine begins the day that a noted one began: it may have had another time zone then. Nearly
 * everywhere a day begins at most 13 hours before it does by UTC.
 */
export function dayOf(noted: number) {
  if (midnight(noted) === noted) return noted
  const date = new Date(noted + 13 * HOUR)
  return new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate()).getTime()
}

/** Writes a date by a pattern such as "yyyy-MM-dd hh:mm:ss"; `D` is the weekday, 0 for Sunday. */
export function formatDate(date: Date, pattern: string, utc = false) {
  const part = {
    M: utc ? date.getUTCMonth() + 1 : date.getMonth() + 1,
    d: utc ? date.getUTCDate() : date.getDate(),
    D: utc ? date.getUTCDay() : date.getDay(),
    h: utc ? date.getUTCHours() : date.getHours(),
    m: utc ? date.getUTCMinutes() : date.getMinutes(),
    s: utc ? date.getUTCSeconds() : date.getSeconds(),
  }
  const year = String(utc ? date.getUTCFullYear() : date.getFullYear())
  return pattern.replace(/yy+|M+|d+|D|h+|m+|s+/g, run =>
    run[0] === 'y' ? year.slice(-run.length) : PrefixInteger(part[run[0] as keyof typeof part], run.length),
  )
}

const units = [
  { key: 'd', name: 'day', ms: DAY },
  { key: 'h', name: 'hour', ms: HOUR },
  { key: 'm', name: 'minute', ms: MINUTE },
  { key: 's', name: 'second', ms: 1000 },
] as const

type TimeUnit = (typeof units)[number]['key']

/** A duration split into units; those that were not asked for are NaN. */
export class TimeData {
  day = Number.NaN
  hour = Number.NaN
  minute = Number.NaN
  second = Number.NaN

  getValue(key: TimeUnit) {
    return this[units.find(unit => unit.key === key)!.name]
  }

  /** The `count` units worth showing, from the largest that is not zero. */
  getFlag(count = 3): TimeUnit[] {
    const first = units.findIndex(({ name }, i) => this[name] > 0 || count === 4 - i)
    return units
      .slice(first === -1 ? 3 : first)
      .map(unit => unit.key)
      .slice(0, count)
  }
}

/** Splits a duration from `unitKey` downwards; that unit takes all that is above it. */
export function getTimeDate(ms: number, unitKey: TimeUnit = 'd') {
  const first = units.findIndex(unit => unit.key === unitKey)
  if (first === -1) throw new Error('getTimeDate Error')
  const time = new TimeData()
  let left = ms
  for (const unit of units.slice(first)) {
    time[unit.name] = Math.floor(left / unit.ms)
    left -= time[unit.name] * unit.ms
  }
  return time
}

/**
 * Writes a duration. A format holds fields such as "{hh}"; "^2" in it shows only two units, ">" at its start
 * rounds the last of them up. A group "({h}h| )" vanishes with its unit; what follows "|" stands only between
 * shown units.
 */
export function formatTime(ms: number, pattern = '{hh}:{mm}:{ss}') {
  const count = Number(/\^([1-4])/.exec(pattern)?.[1] ?? 4)
  const unlimited = pattern.replace(/\^[1-4]/g, '')
  const roundsUp = unlimited.startsWith('>')
  const fields = (unlimited.match(/\{.*?\}/gs) ?? []).join('')
  const largest = units.find(unit => fields.includes(unit.key))?.key ?? 'd'
  const exact = getTimeDate(ms, largest)
  const end = units.findIndex(unit => unit.key === exact.getFlag(count).at(-1))
  const next = units[end + 1]
  const isRounded = roundsUp && next && exact[next.name] > 0
  const time = isRounded ? getTimeDate(ms + units[end].ms, largest) : exact
  const shown = time.getFlag(count)

  const fill = (run: string) => {
    const key = run[0] as TimeUnit
    if (!shown.includes(key)) return '#'
    return PrefixInteger(time.getValue(key), run.length) + (key === shown.at(-1) ? '@' : '')
  }
  return (roundsUp ? unlimited.slice(1) : unlimited)
    .replace(/\{.*?\}/gs, field => field.replace(/d+|h+|m+|s+/g, fill))
    .replace(/\(.*?\)/gs, group => group.replace(/\{#\}[^{)]*[{)]/g, '').replace(/(@\}[^|)]*)\|[^)]*/, '$1'))
    .replace(/[{}@|()#]/g, '')
}
