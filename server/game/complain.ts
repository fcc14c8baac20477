import { MINUTE } from '@/core/dates'

const quietUntil = new Map<string, number>()

/** Logs what outsiders can cause. The same complaint comes once a minute, or they could fill the disk with it. */
export function complain(about: string, ...details: unknown[]) {
  const now = Date.now()
  if (now < (quietUntil.get(about) ?? 0)) return
  quietUntil.set(about, now + MINUTE)
  console.warn(new Date(now).toISOString(), about, ...details)
}

/** Logs a fault of the game's own, which may concern one player. */
export function report(player: { pid: number } | undefined, ...what: unknown[]) {
  console.error(new Date().toISOString(), ...(player ? [`player ${player.pid}:`] : []), ...what)
}
