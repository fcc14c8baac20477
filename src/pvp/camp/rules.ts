import { ConfigUtil } from '@/config/config'
import { MINUTE } from '@/core/dates'

const LOG_CAPACITY = 9000543
const GOLD_PER_MINUTE = 9000544

/** How many fights the log of a camp tells. */
export const logCapacity = () => ConfigUtil.get_discrete_data_to_numbers(LOG_CAPACITY)[0]

/** Gold for a box that opens in so many ms: each minute that has begun counts. */
export function earlyPrice(left: number) {
  const [rate] = ConfigUtil.get_discrete_data_to_numbers(GOLD_PER_MINUTE)
  return rate * Math.max(0, Math.ceil(left / MINUTE))
}
