import * as goods from '../../content/goods'
import { Code } from './refusal'
import type { RoleInfo } from './world'

type Amount = { [F in keyof RoleInfo]-?: RoleInfo[F] extends number ? F : never }[keyof RoleInfo]

/** Currencies that stand in the role record instead of the bag, and what a player hears who lacks them. */
export const currencies = new Map<number, { field: Amount; missing: Code }>([
  [goods.gold, { field: 'tre', missing: Code.NoGold }],
  [goods.cash, { field: 'mny', missing: Code.NoCash }],
  [goods.guildCoin, { field: 'lgmny', missing: Code.NoGuildCoins }],
  [goods.medal, { field: 'donation', missing: Code.NoMedals }],
  [goods.towerKey, { field: 'endless_times', missing: Code.NoTowerKeys }],
  [goods.chocolate, { field: 'chocolate', missing: Code.NoChocolate }],
  [goods.lotteryTicket, { field: 'lottery_ticket', missing: Code.NoLotteryTickets }],
  [goods.arenaTicket, { field: 'arena_times', missing: Code.NoArenaTickets }],
  [goods.campEnergy, { field: 'energy', missing: Code.NoCampEnergy }],
  [goods.localArenaTicket, { field: 'local_arena_times', missing: Code.NoArenaTickets }],
  [goods.dart, { field: 'wheel_times', missing: Code.NoDarts }],
])
