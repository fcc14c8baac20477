/*
 * Pays the next reward for box or relic points, spending the points it costs and noting its id in
 * score_cid.
 */
import { CHEST_SCORE, CS_GET_SUPPLY_SCORE_REWARD, RELIC_SCORE } from '@/player/bag/messages'
import { firstScoreReward, nextScoreReward } from '@/player/rules'
import { on } from '../game/handlers'
import { Code, refuse } from '../game/refusal'

/** The points of each score, by the type that its table rows have. */
const scores = new Map([
  [CHEST_SCORE, 'box_score'],
  [RELIC_SCORE, 'holy_score'],
] as const)

on(CS_GET_SUPPLY_SCORE_REWARD, (role, { typ }) => {
  const { info } = role
  const field = scores.get(typ as 23) ?? refuse(Code.NotClaimable)
  const claimed = info.score_cid.find(({ key }) => key === typ)
  // The last paid id leads to the next reward; before a first claim firstScoreReward stands in for
  // it.
  const { id, score, dropId } = nextScoreReward(claimed?.val ?? firstScoreReward(typ))!
  if (info[field] < score) refuse(Code.NoPoints)
  info[field] -= score
  // The old entry is dropped first, so a type keeps one entry.
  info.score_cid = [...info.score_cid.filter(({ key }) => key !== typ), { key: typ, val: id }]
  return { drop: role.giveDrop(dropId), cid: id, typ }
})
