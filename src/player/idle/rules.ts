import type { ProfitInfo } from './messages'

/** Milliseconds for which profit has gathered; it stops at the maximum. A clock that was put back takes nothing. */
export const profitTime = ({ t, max }: Pick<ProfitInfo, 't' | 'max'>, now: number) =>
  Math.min(Math.max(0, now - t), max)
