/*
 * Does nothing while the ranking box is open; otherwise asks for 100 places and opens the box with
 * the reply.
 */
import { app } from '@/core/app'
import { CS_RankingInfos, type RANKING_TYPE } from '@/social/ranking/messages'
import { UIID } from '@/ui/uiid'

const PLACES = 100

/** Fetches a leaderboard and shows it. */
export function OpenRank(type: RANKING_TYPE) {
  if (app.ui.IsOpen('Box', UIID.Ranking)) return
  app.net.ask(new CS_RankingInfos(type, PLACES), reply => app.ui.Open('Box', UIID.Ranking, true, reply))
}
