import type { PlayerInfo } from '@/net/loginMessages'
import type { BagRecord } from '@/player/bag/goods'

/** All that the server keeps: plain records, saved as they are. */
export interface World {
  /** When the server opened, in ms. */
  opened: number
  lastId: number
  /** By account id. */
  accounts: Record<string, AccountRecord>
  /** By role id. */
  roles: Record<string, RoleRecord>
  /** What features keep for all players together, by feature. */
  shared: Record<string, object>
}

export interface AccountRecord {
  /** The platform's id of the player. */
  platform: string
  /** Server that he plays on. */
  sid: number
  frozen?: boolean
}

/** Experience and levels of the battle passes travel with role updates only, never with the role at login. */
type PassField = 'awo_exp' | 'awo_lv' | 'sv_exp' | 'sv_lv' | 'dup_wo_lv' | 'el_wo_lv' | 'wwo_exp' | 'wwo_lv'
export type RoleInfo = Omit<PlayerInfo, 'key'> & Partial<Record<PassField, number>>

export interface RoleRecord {
  /** Account that it belongs to. */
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
  /** The last frames and their replies. */
  answered: AnsweredFrame[]
}

export interface AnsweredFrame {
  time: number
  frame: string
  reply: object
}

export const newWorld = (now: number): World => ({
  opened: now,
  lastId: 100_000,
  accounts: {},
  roles: {},
  shared: {},
})
