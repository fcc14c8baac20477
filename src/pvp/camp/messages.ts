import type { BattleResult } from '@/battle/battleResult'
import type { Drop, Id, SC_Base } from '@/net/messages'

/** Whose camp it is. */
export interface CampPlayer {
  pid: number
  name: string
  ff: number
  /** 1 while he is online. */
  stat: number
  /** When he was here last. */
  t: number
  /** Seat on the camp screen, from 0. */
  pos: number
  head_pic: string
}

export interface CampDailyDrawBox {
  cid: number
  /** Received today. */
  count: number
}

/** A box that somebody holds. */
export interface CampOccupyBox {
  /** Row of `camp_box`. */
  cid: number
  /** When it may be received. */
  camp_box_open: number
  /** Whose camp it stands in. */
  camp_pid: number
}

/** The box of a camp. */
export interface CampBoxInfo extends CampOccupyBox {
  /** 0 until it was received. */
  stat: number
  /** Who holds it, if anybody does. */
  pid?: number
}

export interface CampPlayerInfo extends CampPlayer {
  camp_box: CampBoxInfo
}

export interface CampPlayerRankInfo extends CampPlayerInfo {
  rank: number
}

/** One of those who guard something. */
export interface BoxOwnerFormation {
  cid: number
  lv: number
  star: number
  /** Place from 0. */
  i: number
  pet_skin: number
}

export interface BoxOwner {
  pid: number
  name: string
  ff: number
  pet: BoxOwnerFormation[]
  head_pic: string
}

/** A fight in the log. */
export interface CampRecordTopic {
  rec_id: number
  /** 1 when it was read. */
  stat: number
  t: number
  /** Of the other player. */
  name: string
  /** 1 when the log's owner won. */
  win: number
  /** Row of `camp_box`, 0 when it wasn't about a safe. */
  camp_box: number
}

export const MsgId_CampInfo = 153001 as Id<SC_CampInfo>
export class CS_CampInfo {
  mi = MsgId_CampInfo
}
export interface SC_CampInfo extends SC_Base {
  energy: number
  /** Milliseconds until the next energy comes. */
  next_recover_time: number
  camp_node: CampPlayer[]
  /** What the player holds. */
  camp_box: CampOccupyBox[]
  /** The box of the player's own camp. */
  data: CampBoxInfo
  /** Partners who guard boxes. */
  pet: number[]
  camp_node_amount: number
  camp_node_win_amount: number
  camp_daily_draw_box: CampDailyDrawBox[]
}

export const MsgId_ExploreCamp = 153003 as Id<SC_ExploreCamp>
export class CS_ExploreCamp {
  mi = MsgId_ExploreCamp
}
export interface SC_ExploreCamp extends SC_Base {
  data: CampBoxInfo
  friend_info: CampPlayerInfo[]
  rankInfo: CampPlayerRankInfo[]
}

export const MsgId_OccupiedInfo = 153005 as Id<SC_OccupiedInfo>
export class CS_OccupiedInfo {
  mi = MsgId_OccupiedInfo
  constructor(public camp_pid: number) {}
}
export interface SC_OccupiedInfo extends SC_Base {
  cid: number
  camp_box_open: number
  camp_pid: number
  /** Absent when nobody holds the box. */
  pvo?: BoxOwner
  /** All health of those who guard it. */
  hp: number
}

/** Sends partners to a box; whoever holds it has to be beaten. */
export const MsgId_OccupAndArraying = 153007 as Id<SC_OccupAndArraying>
export class CS_OccupAndArraying {
  mi = MsgId_OccupAndArraying
  constructor(
    public camp_pid: number,
    /** Five ids by place, 0 for nobody. */
    public pet: number[],
  ) {}
}
export interface SC_OccupAndArraying extends SC_Base {
  /** Absent when nobody held the box. */
  bd?: BattleResult
  data: CampBoxInfo
  pet: number[]
  next_recover_time: number
}

/** Attacks the owner of a camp. */
export const MsgId_CampOccup = 153009 as Id<SC_CampOccup>
export class CS_CampOccup {
  mi = MsgId_CampOccup
  constructor(public camp_pid: number) {}
}
export interface SC_CampOccup extends SC_Base {
  camp_pid: number
  bd: BattleResult
  win: number
  drop?: Drop[]
}

export const MsgId_ReceiveBox = 153011 as Id<SC_ReceiveBox>
export class CS_ReceiveBox {
  mi = MsgId_ReceiveBox
  constructor(
    public camp_pid: number,
    public cid: number,
    /** The price that the player saw; 0 when the time is over. */
    public num: number,
  ) {}
}
export interface SC_ReceiveBox extends SC_Base {
  camp_pid: number
  cid: number
  drop: Drop[]
  pet: number[]
}

export const MsgId_GiveUpBox = 153013 as Id<SC_GiveUpBox>
export class CS_GiveUpBox {
  mi = MsgId_GiveUpBox
  constructor(public camp_pid: number) {}
}
export interface SC_GiveUpBox extends SC_Base {
  camp_pid: number
  pet: number[]
}

export const MsgId_WatchCampPlayerInfo = 153027 as Id<SC_WatchCampPlayerInfo>
export class CS_WatchCampPlayerInfo {
  mi = MsgId_WatchCampPlayerInfo
  constructor(public camp_pid: number) {}
}
export interface SC_WatchCampPlayerInfo extends SC_Base {
  data: BoxOwner
}

/** Somebody took a box from the player. */
export const MsgId_NotifyOcciup = 153010 as Id<SC_NotifyOcciup>
export interface SC_NotifyOcciup extends SC_Base {
  camp_pid: number
  rob_pid: number
  camp_box_open: number
}

/** Something happened to the box of the player's own camp. */
export const MsgId_NotifyMyBoxOcciup = 153016 as Id<SC_NotifyMyBoxOcciup>
export interface SC_NotifyMyBoxOcciup extends SC_Base {
  data: CampBoxInfo
}

// ---- the log

export const MsgId_CampLogInfo = 153015 as Id<SC_CampLogInfo>
export class CS_CampLogInfo {
  mi = MsgId_CampLogInfo
}
export interface SC_CampLogInfo extends SC_Base {
  data: CampRecordTopic[]
}

/** Who the other one was. Asking makes the entry a read one. */
export const MsgId_CampLogDesc = 153017 as Id<SC_CampLogDesc>
export class CS_CampLogDesc {
  mi = MsgId_CampLogDesc
  constructor(public rec_id: number) {}
}
export interface SC_CampLogDesc extends SC_Base {
  rec_id: number
  data: BoxOwner
}

/** The fight, as the log's owner saw it: on his screen he stands on the left. */
export const MsgId_CampLogRec = 153019 as Id<SC_CampLogRec>
export class CS_CampLogRec {
  mi = MsgId_CampLogRec
  constructor(public rec_id: number) {}
}
export interface SC_CampLogRec extends SC_Base {
  rec_id: number
  bd: BattleResult
}

export const MsgId_CampLogDel = 153021 as Id<SC_CampLogDel>
export class CS_CampLogDel {
  mi = MsgId_CampLogDel
  constructor(public rec_id: number) {}
}
export interface SC_CampLogDel extends SC_Base {
  rec_id: number
}

/** Ids of all that were deleted, or read. */
interface CampLogIds extends SC_Base {
  data: number[]
}

/** Deletes all that was read. */
export const MsgId_CampLogOneDel = 153023 as Id<CampLogIds>
export class CS_CampLogOneDel {
  mi = MsgId_CampLogOneDel
}

/** Reads all. */
export const MsgId_CampLogOneRead = 153025 as Id<CampLogIds>
export class CS_CampLogOneRead {
  mi = MsgId_CampLogOneRead
}

export const MsgId_NotifyAddLog = 153014 as Id<SC_NotifyAddLog>
export interface SC_NotifyAddLog extends SC_Base {
  data: CampRecordTopic
}
