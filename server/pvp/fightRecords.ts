import type { GameServer } from '../game/gameServer'
import { kept } from '../game/role'

/** Records of fights are large: each is kept once, until the last log forgets it. */
export function fightRecords<Fight extends object>(kind: string) {
  const records = kept<Fight & { logs: number }>(kind)
  return {
    find: records.find,
    keep(server: GameServer, id: number, fight: Fight, logs: number) {
      records.set(server, id, { ...fight, logs })
    },
    forget(server: GameServer, id: number) {
      const record = records.find(server, id)
      if (record && --record.logs === 0) records.remove(server, id)
    },
  }
}
