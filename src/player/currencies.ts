import * as goods from '@/config/goods'

const fields = {
  [goods.gold]: 'tre',
  [goods.cash]: 'mny',
  [goods.guildCoin]: 'lgmny',
  [goods.medal]: 'donation',
  [goods.towerKey]: 'endless_times',
  [goods.chocolate]: 'chocolate',
  [goods.lotteryTicket]: 'lottery_ticket',
  [goods.arenaTicket]: 'arena_times',
  [goods.campEnergy]: 'energy',
  [goods.localArenaTicket]: 'local_arena_times',
  [goods.dart]: 'wheel_times',
} as const

export type CurrencyField = (typeof fields)[keyof typeof fields]

/** Fields of the role that hold currencies, by item; all others lie in the bag. */
export const currencyFields: Partial<Record<number, CurrencyField>> = fields
