import type { PlayerInfo } from '@/net/loginMessages'
import type { BagRecord } from '@/player/bag/goods'

/** What concerns all, kept as "world". */
export interface World {
  /** When the server opened, in ms. */
  opened: number
  /** The id that the first thing of this world follows. */
  lastId: number
}

/** Kept as "account/ID". */
export interface AccountRecord {
  /** The platform's id of the player. */
  platform: string
  /** Server that he plays on. */
  sid: number
  /** His roles by server. */
  roles: Record<number, number>
  frozen?: boolean
}

/** Experience and levels of the battle passes travel with role updates only, never with the role at login. */
type PassField =
  | 'awo_exp'
  | 'awo_lv'
  | 'sv_exp'
  | 'sv_lv'
  | 'dup_wo_lv'
  | 'el_wo_lv'
  | 'wwo_exp'
  | 'wwo_lv'
  | 'wlo_exp'
  | 'wlo_lv'
export type RoleInfo = Omit<PlayerInfo, 'key'> & Partial<Record<PassField, number>>

/** Kept as "role/PID". */
export interface RoleRecord {
  /** Account that it belongs to; computer players have none. */
  uid: string
  sid: number
  info: RoleInfo
  /** Lists of what it owns, by kind of goods. */
  bag: Record<number, BagRecord[]>
  /** What each feature keeps, by feature. */
  parts: Record<string, object>
  /** Midnight that began the last day it lived through. */
  day: number
  /** When its player last did something. */
  seen: number
  /** Digest of the key that takes the login over to a new connection. */
  key: string
}

// Ways to find a player without looking at all of them. Each holds the id that it leads to.

export const accountKey = (uid: string) => `account/${uid}`
export const roleKey = (pid: number) => `role/${pid}`
/** By the platform's id. */
export const platformKey = (platform: string) => `platform/${platform}`
export const nameKey = (name: string) => `name/${name}`
/** By the digest of a reconnect key. */
export const loginKey = (digest: string) => `login/${digest}`
