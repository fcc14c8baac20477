import { MINUTE } from '@/core/dates'

/** Lines about players in a minute. More help nobody, whoever causes them. */
const MOST = 100
/** Until when lines about the server and about players stay away: none of these hides one of the others. */
const ofServer = new Map<string, number>()
const ofPlayers = new Map<number, number>()

/** The same comes once a minute: whoever causes it could fill the disk with it. */
function isRepeated<Subject>(about: Subject, quietUntil: Map<Subject, number>) {
  const now = performance.now()
  for (const [known, until] of quietUntil) if (until <= now) quietUntil.delete(known)
  if (quietUntil.has(about)) return true
  quietUntil.set(about, now + MINUTE)
  return false
}

/** What an outsider wrote begins no line of its own, and commands no terminal. */
const inLine = (detail: unknown) =>
  typeof detail === 'string' ? detail.replace(/[\p{Cc}\p{Zl}\p{Zp}]+/gu, ' ') : detail

const warn = (...what: unknown[]) => console.warn(new Date().toISOString(), ...what.map(inLine))

/** Logs what outsiders can cause. */
export function complain(about: string, ...details: unknown[]) {
  if (!isRepeated(about, ofServer)) warn(about, ...details)
}

/** The same about one player. */
export function suspect(pid: number, ...what: unknown[]) {
  if (!isRepeated(pid, ofPlayers) && ofPlayers.size <= MOST) warn(`player ${pid}:`, ...what)
}

/** The line of code that an error comes from. Its message may hold what a player wrote. */
const placeOf = ({ stack = '', message }: Error) => stack.replace(message, '').split('\n')[1]

/** Logs a fault of the game's own, which may concern one player. */
export function report(player: { pid: number } | undefined, ...what: unknown[]) {
  const error = what.find(one => one instanceof Error)
  if (isRepeated(error ? placeOf(error) : String(what[0]), ofServer)) return
  console.error(new Date().toISOString(), ...(player ? [`player ${player.pid}:`] : []), ...what)
}
