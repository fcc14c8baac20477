import { newRival, oldRival } from '../computerPlayers/rivals'
import type { Role } from '../game/role'
import { some } from '../game/some'
import { plain } from '../game/watched'
import type { Arena } from './contest'
import { belongs, CROWD, join, leagueOf } from './league'

/** Opponents offered at once, one for each cabin. */
const OFFERED = 6

/** Fights are close only among equals: whoever has a tenth less power loses nine of ten. */
const isEqual = (ff: number, own: number) => ff > 0.95 * own && ff < 1.08 * own
/** How strong those become who are missing, next to the player. */
const SHARES = [0.97, 1, 1.03, 0.98, 1.06, 1.01]
/** He is no rival for a long while. */
const isOutgrown = (ff: number, own: number) => ff < 0.7 * own

/** Is a rival still one? Both may have grown since, and others train him too. */
export const isRival = ({ server, info }: Role, pid: number) =>
  isEqual(server.faces.of(pid)?.ff ?? 0, info.ff)

/**
 * Others of his league who are about as strong: those whom he has already, and more. Where they are too few, those who were
 * once made for him and fell behind come back as rivals, and newcomers fill the gaps.
 */
export function opponents(role: Role, arena: Arena, made: number[], known: number[]) {
  const { server, pid: own, info } = role
  const league = leagueOf(server, arena.league(role))
  const most = arena.most?.(role)
  const picked = [...known]
  const isMeant = ({ pid }: { pid: number }) => pid !== own && !known.includes(pid) && isRival(role, pid)
  for (const members of [plain(league.players), plain(league.reserve)])
    picked.push(...some(members, OFFERED - picked.length, server.random, isMeant).map(({ pid }) => pid))
  // Those of a group that he left behind still fight there.
  const outgrown = made.filter(pid => isOutgrown(server.faces.of(pid)!.ff, info.ff) && belongs(league, pid))
  while (picked.length < OFFERED) {
    const share = SHARES[picked.length]
    const former = oldRival(role, outgrown, share)
    const rival = former ?? newRival(role, arena.server(role), share)
    if (!former) made.push(rival.pid)
    picked.push(rival.pid)
  }
  for (const pid of picked) join(server, league, pid, most)
  while (league.players.length < CROWD) {
    join(server, league, newRival(role, arena.server(role), 0.4 + 1.2 * server.random()).pid)
  }
  return picked
}
