import { tables } from '@/core/app'
import { CHEST_SCORE, CS_GET_SUPPLY_SCORE_REWARD, RELIC_SCORE } from '@/player/bag/messages'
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
  const current = claimed
    ? tables.reward_score.get(claimed.val)
    : tables.reward_score.getDataList().find(({ type }) => type === typ)
  const { id, score, dropId } = tables.reward_score.get(current!.next)!
  if (info[field] < score) refuse(Code.NoPoints)
  info[field] -= score
  info.score_cid = [...info.score_cid.filter(({ key }) => key !== typ), { key: typ, val: id }]
  return { drop: role.giveDrop(dropId), cid: id, typ }
})
