import type { Id, SC_Base } from './messages'

/** One role of the account on the chosen server. */
export interface PlayerLoginInfo {
  pid: number
  name: string
  lv: number
  vip: number
  ff: number
}

export interface NumMap {
  key: number
  val: number
}

/** An enhanced first-purchase offer: table id, days whose reward was claimed, time of purchase in ms. */
export interface EnhancedFirstRecharge {
  cid: number
  draw: number[]
  bt: number
}

/** When the next one of a count that refills over time is there, in server ms. */
export interface RecoverTimeData {
  typ: number
  t: number
}

/** How often a product was bought. */
export interface ChargeInfo {
  cid: number
  times: number
}

/** The role as the server sends it at login. Role updates hold some of these fields. */
export interface PlayerInfo {
  /** "0" for none, a partner id, or the address of a picture. */
  head_pic: string
  pid: number
  name: string
  /** Reconnect key. */
  key: string
  lv: number
  /** Cash. */
  mny: number
  /** Gold. */
  tre: number
  /** Fighting force. */
  ff: number
  energy: number
  /** Attempts left in the endless tower. */
  endless_times: number
  lottery_ticket: number
  /** Number of the current login day. */
  day: number
  /** Login days whose prize was claimed. */
  loginprize: number[]
  vip: number
  vexp: number
  /** Guild id, 0 for none. */
  legion: number
  /** Time of creation in ms. */
  ct: number
  /** When the role last left a guild in server ms, 0 if never. */
  lgcd: number
  /** Kinds of funds owned. */
  fund: number[]
  /** 1 while the next rename is free. */
  change_name_free: number
  change_name_times: number
  /** The score reward reached, by kind of score. */
  score_cid: NumMap[]
  /** Supply-chest score. */
  box_score: number
  /** Relic-recruitment score. */
  holy_score: number
  handbook_score: number
  chocolate: number
  /** Tickets of the cross-server arena. */
  arena_times: number
  /** The last main-line reward claimed, 0 for none. */
  dup_reward: number
  /** VIP levels whose gift was claimed. */
  vgift: number[]
  /** First-purchase offers that were bought. */
  first_recharge: number[]
  enhanced_first_recharge: EnhancedFirstRecharge[]
  /** Guild coins. */
  lgmny: number
  /** Guild medals. */
  donation: number
  local_arena_times: number
  /** Darts of the lucky wheel. */
  wheel_times: number
  /** Experience and level of one battle pass; they come with role updates only. */
  wlo_exp?: number
  wlo_lv?: number
}

export const MsgId_Login = 101001 as Id<SC_Login>
export class CS_Login {
  mi = MsgId_Login
  constructor(
    public sid: number,
    public uid: string,
    public sig = 1,
  ) {}
}
export interface SC_Login extends SC_Base {
  pvo: PlayerLoginInfo[]
}

export const MsgId_UpdateRole = 101002 as Id<SC_UpdateRole>
export interface SC_UpdateRole extends SC_Base {
  pvo: Partial<PlayerInfo> & Record<string, unknown>
}

export const MsgId_CreateRole = 101003 as Id<SC_CreateRole>
export class CS_CreateRole {
  mi = MsgId_CreateRole
  constructor(
    public cid: number,
    public platform_uid: string,
    public share_player_sid = 0,
    public share_player_pid = 0,
  ) {}
}
export interface SC_CreateRole extends SC_Base {
  pvo: PlayerInfo
}

/** The account logged in elsewhere. */
export const MsgId_LoginElsewhere = 101004 as Id<SC_Base>

export const MsgId_LoginRole = 101015 as Id<SC_LoginRole>
export class CS_LoginRole {
  mi = MsgId_LoginRole
  constructor(public pid: number) {}
}
export interface SC_LoginRole extends SC_Base {
  pvo: PlayerInfo
}

export const MsgId_NotifyServerClose = 100006 as Id<SC_Base>

export const MsgId_RecoverTime = 101039 as Id<SC_ReceiveTime>
export class CS_RecoverTime {
  mi = MsgId_RecoverTime
}
export interface SC_ReceiveTime extends SC_Base {
  data: RecoverTimeData[]
}

export const MsgId_NotifyReceiveTime = 101040 as Id<SC_NotifyReceiveTime>
export interface SC_NotifyReceiveTime extends SC_Base, RecoverTimeData {}

export const MsgId_ReName = 101045 as Id<SC_ReName>
export class CS_ReName {
  mi = MsgId_ReName
  constructor(public name: string) {}
}
export interface SC_ReName extends SC_Base {
  change_name_free: number
  change_name_times: number
  name: string
}

export const MsgID_ChangeHeadIcon = 101047 as Id<SC_ChangeHead>
export class CS_ChangeHead {
  mi = MsgID_ChangeHeadIcon
  constructor(public head_pic: string) {}
}
export interface SC_ChangeHead extends SC_Base {
  head_pic: string
}

export const MsgID_ChargeTimes = 116019 as Id<SC_ChargeTimes>
export class CS_ChargeTimes {
  mi = MsgID_ChargeTimes
}
export interface SC_ChargeTimes extends SC_Base {
  info: ChargeInfo[]
}

export const MsgID_OnChargeSuccess = 116002 as Id<SC_ChargeSuccess>
export interface SC_ChargeSuccess extends SC_Base {
  cid: number
}

export const MsgID_OnAccountFrozen = 101052 as Id<SC_Base>
