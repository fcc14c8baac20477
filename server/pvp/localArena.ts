import { CS_ARENA_INFO } from '@/pvp/localArena/messages'
import { on } from '../game/handlers'
import { arenaPlayer } from './arena'
import { season } from './season'

on(CS_ARENA_INFO, role => ({
  ...season(role.server.now),
  data: [],
  me: arenaPlayer(role, 0, 0),
  free: 0,
}))
