import type { RANKING_TYPE } from '@/social/ranking/messages'
import type { GameServer } from '../game/gameServer'
import { toItsPlace } from '../game/ladder'
import { kept, type Role } from '../game/role'
import { plain } from '../game/watched'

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
export const placesOf = (server: GameServer, board: Board) => plain(boardOf(server, board).places)

/** Gives somebody the place that his value earns, behind those who had it before him; 0 earns none. */
export function rank(server: GameServer, board: Board, id: number, value: number) {
  const { places } = boardOf(server, board)
  const seen = plain(places)
  const at = seen.findIndex(place => place.id === id)
  if (at < 0) enter(places, { id, value })
  else if (value <= 0) places.splice(at, 1)
  else if (value !== seen[at].value) {
    places[at].value = value
    toItsPlace(places, at, scoreOf)
  }
}

const scoreOf = ({ value }: Place) => value

/** On a full board the last one has to go. */
function enter(places: Place[], newcomer: Place) {
  const last = plain(places)[MOST_PLACES - 1]
  if (newcomer.value <= (last?.value ?? 0)) return
  if (last) places.pop()
  places.push(newcomer)
  toItsPlace(places, places.length - 1, scoreOf)
}

const amounts = new Map<Board, (role: Role) => number>()

/** Tells what a player has of what a board counts, for those who find no place on a full one. */
export const counts = (board: Board, amountOf: (role: Role) => number) => {
  amounts.set(board, amountOf)
}

export function ownPlace(role: Role, board: Board, id = role.pid) {
  const places = placesOf(role.server, board)
  const at = places.findIndex(place => place.id === id)
  return { num: at + 1, val: places[at]?.value ?? amounts.get(board)?.(role) ?? 0 }
}

/** Everybody begins anew. */
export const clearBoard = (server: GameServer, board: Board) => boards.remove(server, board)
