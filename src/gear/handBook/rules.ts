import { tables } from '@/core/app'
import type { PartnerData } from '@/partner/partnerData'

const sum = (rows: { score: number }[]) => rows.reduce((total, { score }) => total + score, 0)

/** Points for the stars that a partner has from `first` on. */
export const starScore = ({ quality, star }: PartnerData, first: number) =>
  sum(
    tables.pet_upstar
      .getDataList()
      .filter(row => row.quality === quality && row.star >= first && row.star <= star),
  )

/** The first `count` stars of a relic; fewer when it has no more. */
export const relicStars = (root: number, count: number) =>
  tables.holy
    .getDataList()
    .filter(({ rootId }) => rootId === root)
    .slice(0, Math.max(0, count))

export const relicScore = (root: number, count: number) => sum(relicStars(root, count))

/** The reward after the one that was claimed last. The last one comes again and again. */
export function nextReward(claimed: number) {
  const rows = tables.pet_score_reward.getDataMap()
  return (rows.get(claimed + 1) ?? rows.get(claimed))!
}
