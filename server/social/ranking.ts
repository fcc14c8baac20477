/*
 * Answers what the client asks about leaderboards: the best places, and where the player himself
 * stands. Places hold just an id and a value, so each row is filled up from the player's role or,
 * for guilds, by flagOf. showGuilds has to set that function before a board with guilds on it is
 * asked for.
 */
import * as MSG_RANK from '@/social/ranking/messages'
import type { GameServer } from '../game/gameServer'
import { on } from '../game/handlers'
import { Code, checkCount, refuse } from '../game/refusal'
import type { Role } from '../game/role'
import { mainLine } from '../player/mainLine'
import { ownPlace, type Place, placesOf } from './places'

const { RT_FF, RT_TOWER, RT_LEGION, RT_WORLD_BOSS } = MSG_RANK.RANKING_TYPE
const types = [RT_FF, RT_TOWER, RT_LEGION, RT_WORLD_BOSS]
const activities = [1, 2, 3]
const MOST_SHOWN = 100
const MOST_SHOWN_OF_ACTIVITY = 200

type Flag = Omit<MSG_RANK.GuildRank, 'rankValue' | 'id'>
let flagOf: (server: GameServer, guild: number) => Flag

/** How a guild shows itself on its board. */
export const showGuilds = (flag: typeof flagOf) => {
  flagOf = flag
}

function playerRank(server: GameServer, { id, value }: Place): MSG_RANK.PlayerRank {
  // Whoever stands on such a board must have a role. Name, level and the rest are those of now,
  // while the value is the one he was ranked with.
  const role = server.role(id)!
  const { name, pid, lv, ff, head_pic } = role.info
  const { dup } = mainLine(role)
  return {
    rankValue: value,
    rankBaseInfo: { name, pid, lv, ff, ffm: ff, mc: 0, pet: [], dup, head_pic },
  }
}

/**
 * On the board of guilds the player's guild is looked up in his place.
 */
const own = (role: Role, type: MSG_RANK.RANKING_TYPE) =>
  ownPlace(role, type, type === RT_LEGION ? role.info.legion : role.pid)

on(MSG_RANK.CS_RankingInfos, (role, { id, rankSize }) => {
  if (!types.includes(id)) refuse(Code.BadMessage)
  const { server } = role
  const places = placesOf(server, id).slice(0, checkCount(rankSize, MOST_SHOWN))
  const rankInfo =
    id === RT_LEGION
      ? places.map(place => ({ ...flagOf(server, place.id), id: place.id, rankValue: place.value }))
      : places.map(place => playerRank(server, place))
  return { id, ...own(role, id), rankInfo }
})

on(MSG_RANK.CS_ActivityRankInfo, (role, { cid }) => {
  if (!activities.includes(cid)) refuse(Code.BadMessage)
  const { num, val } = ownPlace(role, `activity${cid}`)
  const places = placesOf(role.server, `activity${cid}`).slice(0, MOST_SHOWN_OF_ACTIVITY)
  // ownPlace gives 0 for no place, and this reply sends -1 instead; third place stays 3.
  return { cid, num: num || -1, val, rankInfo: places.map(place => playerRank(role.server, place)) }
})

// Goes through the known types, not the request, so a type named twice is answered once.
on(MSG_RANK.CS_UpdateMyRank, (role, { id }) => ({
  data: types
    .filter(type => Array.isArray(id) && id.includes(type))
    .map(type => ({ id: type, ...own(role, type) })),
}))
