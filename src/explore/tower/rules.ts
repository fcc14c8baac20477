import { app, tables } from '@/core/app'
import { RANKING_TYPE } from '@/social/ranking/messages'

/** Has the player beaten the last floor? His place on the board tells, also before he looks at the skyscraper. */
export function isOnTop() {
  const place = app.datamodel.Get('Ranking').GetMyRankData(RANKING_TYPE.RT_TOWER)
  return !!place && place.val >= tables.endless_duplication_stencil.last.floorCount
}
