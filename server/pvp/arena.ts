import { CS_ARENA_INFO } from '@/pvp/arena/messages'
import { on } from '../game/handlers'
import type { Role } from '../game/role'
import { season } from './season'

/** How others see a player in an arena. */
export const arenaPlayer = ({ info, record, pid }: Role, idx: number, score: number) => {
  const { lv, ff, name, head_pic } = info
  return { idx, pid, lv, ff, name, sid: record.sid, score, head_pic }
}

on(CS_ARENA_INFO, role => ({
  ...season(role.server.now),
  stat: 0,
  section: 0,
  data: [],
  me: arenaPlayer(role, 0, 0),
  free: 0,
  num: 0,
  fight_free: 0,
}))
