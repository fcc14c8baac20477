import type { BattleResult } from '@/battle/battleResult'
import type { Id, SC_Base } from '@/net/messages'
import type { PartnerData } from '@/partner/partnerData'

export interface FirmwareSkillData {
  quality: number
  cid: number
}

export interface FirmwareDetail {
  cid: number
  /** Slot, from 1. */
  pos: number
  quality: number
  skillDetailList: FirmwareSkillData[]
}

export interface CarArrageSkillData {
  /** Slot, from 1. */
  pos: number
  /** Row of `car_skill`. */
  cid: number
}

export interface CarInfo {
  cid: number
  lv: number
  firmwareDetailList: FirmwareDetail[]
  carSkillDetailList: CarArrageSkillData[]
}

/** What everybody may know of a player. */
export const MsgId_UserInfo = 101055 as Id<SC_UserInfo>
export class CS_UserInfo {
  mi = MsgId_UserInfo
  constructor(public pid: number) {}
}
export interface SC_UserInfo extends SC_Base {
  pid: number
  name: string
  level: number
  fightForce: number
  headPic: string
  serverId: number
  legionId: number
  legionName?: string
  /** The last stage cleared; absent when none is. */
  maxDupCid?: number
  /** The formation. */
  petDetailList: PartnerData[]
  /** Absent without a vehicle. */
  carDetail?: CarInfo
}

/** A battle against another player that changes nothing. */
export const MsgId_PracticeBattle = 101013 as Id<SC_PracticeBattle>
export class CS_PracticeBattle {
  mi = MsgId_PracticeBattle
  constructor(public pid: number) {}
}
export interface SC_PracticeBattle extends SC_Base {
  result: BattleResult
}
