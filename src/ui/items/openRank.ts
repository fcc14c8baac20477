/*
 * Requests the first hundred places of a leaderboard and opens its box once a reply with code 0
 * arrives; nothing is sent while that box is open.
 */
import { app } from '@/core/app'
import {
  CS_RankingInfos,
  msgID_Rank_Infos,
  type RANKING_TYPE,
  type SC_RankingInfos,
} from '@/social/ranking/messages'
import { UIID } from '@/ui/uiid'

const PLACES = 100

/** Fetches a leaderboard and shows it. */
export function OpenRank(type: RANKING_TYPE) {
  if (app.ui.IsOpen('Box', UIID.Ranking)) return
  app.net.send(msgID_Rank_Infos, new CS_RankingInfos(type, PLACES), {
    callback: (_: 0, reply: SC_RankingInfos) => {
      if (reply.code === 0) app.ui.Open('Box', UIID.Ranking, true, reply)
    },
  })
}
