import { CHEST_SCORE, RELIC_SCORE } from '@/player/bag/messages'
import type { Tables } from '../../rows'

/** Steps of the supply chests, one after the other and round again: score and reward. */
const chestSteps = [
  [10, 8000101],
  [20, 8000101],
  [30, 8000102],
  [40, 8000103],
  [80, 8000103],
  [100, 8000103],
  [70, 8000102],
  [50, 8000103],
  [100, 8000104],
]

export const tables: Tables = {
  reward_score: [
    ...chestSteps.map(([score, dropId], i) => ({
      id: i + 1,
      next: i + 1 < chestSteps.length ? i + 2 : 1,
      score,
      dropId,
      type: CHEST_SCORE,
    })),
    { id: 10, next: 10, score: 20, dropId: 8000105, type: RELIC_SCORE },
  ],
}
