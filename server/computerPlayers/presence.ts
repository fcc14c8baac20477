import { DAY, HOUR, MINUTE } from '@/core/dates'
import type { Face } from '../game/faces'
import type { GameServer } from '../game/gameServer'
import type { Role } from '../game/role'

/** Computer players look in for so long. */
const VISIT = 50 * MINUTE

/** When a computer player was here last, and whether he still is. Each comes at hours of his own. */
export function visit(pid: number, now: number) {
  const rhythm = (2 + (pid % 7)) * HOUR
  const since = (now + pid * 17 * MINUTE) % rhythm
  return since < VISIT ? { stat: 1, t: now } : { stat: 0, t: now - since + VISIT }
}

export const isComputer = ({ record }: Role) => !record.uid

/** Whoever hasn't come for so long may never do so again. */
const GONE = 7 * DAY

/** Tells of each whether he is somebody to meet. */
export function whoIsAround({ now }: GameServer) {
  return ({ isComputer, seen }: Face) => isComputer || seen > now - GONE
}

/** Whether somebody plays now (`stat` 1), and when he was seen last. */
export function presence(server: GameServer, { pid, seen, isComputer }: Face) {
  if (isComputer) return visit(pid, server.now)
  return server.listener(pid)?.connection ? { stat: 1, t: server.now } : { stat: 0, t: seen }
}
