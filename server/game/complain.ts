import { MINUTE } from '@/core/dates'

/** More lines a minute help nobody, whoever causes them. */
const MOST = 100
const quietUntil = new Map<string, number>()

/** The same comes once a minute: whoever causes it could fill the disk with it. */
function isRepeated(about: string) {
  const now = performance.now()
  for (const [known, until] of quietUntil) if (until <= now) quietUntil.delete(known)
  if (quietUntil.has(about)) return true
  quietUntil.set(about, now + MINUTE)
  return false
}

/** What an outsider wrote begins no line of its own, and commands no terminal. */
const inLine = (detail: unknown) =>
  typeof detail === 'string' ? detail.replace(/[\p{Cc}\p{Zl}\p{Zp}]+/gu, ' ') : detail

/** Logs what outsiders can cause. */
export function complain(about: string, ...details: unknown[]) {
  if (isRepeated(about) || quietUntil.size > MOST) return
  console.warn(new Date().toISOString(), about, ...details.map(inLine))
}

/** The line of code that an error comes from. Its message may hold what a player wrote. */
const placeOf = ({ stack = '', message }: Error) => stack.replace(message, '').split('\n')[1]

/** Logs a fault of the game's own, which may concern one player. */
export function report(player: { pid: number } | undefined, ...what: unknown[]) {
  const error = what.find(one => one instanceof Error)
  if (isRepeated(error ? placeOf(error) : String(what[0]))) return
  console.error(new Date().toISOString(), ...(player ? [`player ${player.pid}:`] : []), ...what)
}
