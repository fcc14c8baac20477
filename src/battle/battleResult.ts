import type { Drop } from '@/net/messages'

/** A battle that the server fought. */
export interface BattleResult {
  /** 0 when the player won. */
  rc: number
  drop?: Drop[]
}

/** Where a recorded battle belongs. Its replay ends accordingly. */
export enum BattleType {
  DEFAULT,
  WORLD_BOSS,
  ARENA,
  TOWER,
  GUILD,
  /** Ends without a result box. */
  TEST,
}
