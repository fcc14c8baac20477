import type { RANKING_TYPE } from '@/social/ranking/messages'
import type { GameServer } from '../game/gameServer'
import { kept } from '../game/role'

// Who stands where on the leaderboards. Any feature may rank players, so this knows none.

/** Those of activities go by `ActivityRankType`. */
export type Board = RANKING_TYPE | `activity${number}`

export interface Place {
  /** A player, or a guild on the board of guilds. */
  id: number
  value: number
}

const MOST_PLACES = 1000

const boards = kept('board', () => ({ places: [] as Place[] }))
const boardOf = (server: GameServer, board: Board) => boards.get(server, board)

/** All places of a board, best first. */
export const placesOf = (server: GameServer, board: Board): readonly Place[] => boardOf(server, board).places

/** Gives somebody the place that his value earns, behind those who had it before him; 0 earns none. */
export function rank(server: GameServer, board: Board, id: number, value: number) {
  const kept = boardOf(server, board)
  if (kept.places.find(place => place.id === id)?.value === value) return
  const others = kept.places.filter(place => place.id !== id)
  const ahead = others.findLastIndex(place => place.value >= value) + 1
  if (value > 0) others.splice(ahead, 0, { id, value })
  kept.places = others.slice(0, MOST_PLACES)
}

/** Everybody begins anew. */
export const clearBoard = (server: GameServer, board: Board) => boards.remove(server, board)
