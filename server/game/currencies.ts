import type { CurrencyField } from '@/player/currencies'
import { Code } from './refusal'

/** What a player hears who lacks a currency of the role record. */
export const missing: Record<CurrencyField, Code> = {
  tre: Code.NoGold,
  mny: Code.NoCash,
  lgmny: Code.NoGuildCoins,
  donation: Code.NoMedals,
  endless_times: Code.NoTowerKeys,
  chocolate: Code.NoChocolate,
  lottery_ticket: Code.NoLotteryTickets,
  arena_times: Code.NoArenaTickets,
  energy: Code.NoCampEnergy,
  local_arena_times: Code.NoArenaTickets,
  wheel_times: Code.NoDarts,
}
