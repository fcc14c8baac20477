import { ConfigUtil } from '@/config/config'

const PRICES = 9000004

/** The shortest name; wide letters count two. */
export const NARROWEST_NAME = 6

/** Gold for another name after so many changes; the last price holds from there on. */
export function namePrice(changes: number) {
  const prices = ConfigUtil.get_discrete_data_to_numbers(PRICES)
  return prices[changes] ?? prices.at(-1) ?? 0
}
