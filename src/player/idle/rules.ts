import type { ProfitInfo } from './messages'

/** Milliseconds for which profit has gathered; it stops at the maximum. */
export const profitTime = ({ t, max }: Pick<ProfitInfo, 't' | 'max'>, now: number) => Math.min(now - t, max)
