import type { BattleResult } from '@/battle/battleResult'
import type { Drop, Id, SC_Base } from '@/net/messages'

/** Lower is higher. */
export enum GuildPos {
  GP_LEADER = 1,
  GP_VICE_PRESIDENT = 2,
  GP_MEMBER = 3,
}

export enum GUILD_LOG_TYPE {
  GT_JOIN = 1,
  GT_QUIT = 2,
  GT_TRANSFER = 3,
  GT_DEMOTION = 4,
  GT_PROMOTION = 5,
}

/** Places of sign and cloth in the lists of flags. */
export interface GuildFlag {
  logo: number
  bg: number
}

/** What a leader may change. */
export interface GuildSettings extends GuildFlag {
  legion_name: string
  notice: string
}

/** A guild as those see it who look for one. */
export interface GuildData extends GuildFlag {
  id: number
  legion_name: string
  mem_size: number
  mem_max_size: number
  /** 1 when the player has asked to join. */
  stat: number
}

export interface GuildMember {
  pid: number
  mem_name: string
  /** Fighting force. */
  ff: number
  /** 1 while online. */
  stat: number
  /** Last seen. */
  t: number
  /** An ordinary member may lack it. */
  pos?: GuildPos
  head_pic: string
}

export interface LogPlayerData {
  pid: number
  name: string
}
interface GuildLogBase {
  t: number
}
export interface LogChange extends GuildLogBase {
  type: Exclude<GUILD_LOG_TYPE, GUILD_LOG_TYPE.GT_TRANSFER>
  data: LogPlayerData
}
export interface LogTransfer extends GuildLogBase {
  type: GUILD_LOG_TYPE.GT_TRANSFER
  from: LogPlayerData
  to: LogPlayerData
}
export type GuildLog = LogChange | LogTransfer

/** A technology of the player; level 0 is not learned. */
export interface GuildSkill {
  cid: number
  lv: number
}

export interface BossDmgRank {
  pid: number
  mem_name: string
  ff: number
  dmg: number
  head_pic: string
}
export interface BossData {
  /** `legion_boss` row. */
  cid: number
  hp: number
  mhp: number
  rank: BossDmgRank[]
}

export interface PosChangeData {
  pid: number
  pos: GuildPos
}

/** All about the player's guild. */
export interface GuildRecord extends SC_Base, GuildSettings {
  id: number
  lv: number
  /** Within the level. */
  exp: number
  /** 1 when the player signed in today. */
  stat: number
  data: GuildMember[]
  /** Today's donations in gold and by advertisement. */
  donation_tre: number
  donation_adv: number
  /** Today's fights with the boss. */
  boss_times: number
  /** How often the player has reset technologies. */
  skill_reset: number
}

interface GuildList extends SC_Base {
  /** Absent when there is none. */
  data?: GuildData[]
}
interface AboutGuild extends SC_Base {
  id: number
}
interface AboutMember extends SC_Base {
  pid: number
}
/** Somebody is gone. */
interface Gone extends SC_Base {
  data: number
}

// ---- finding one

export const msgID_Recommand_Guilds = 121001 as Id<GuildList>
export class CS_RECOMMAND_GUILDS {
  mi = msgID_Recommand_Guilds
}

export const msgID_Apply = 121003 as Id<AboutGuild>
export class CS_APPLY_GUILD {
  mi = msgID_Apply
  constructor(public id: number) {}
}

export const msgID_Search = 121005 as Id<GuildList>
export class CS_SEARCH_GUILD {
  mi = msgID_Search
  constructor(public legion_name: string) {}
}

export const msgID_Create = 121007 as Id<GuildRecord>
export class CS_CREATE_GUILD implements GuildSettings {
  mi = msgID_Create
  constructor(
    public logo: number,
    public bg: number,
    public legion_name: string,
    public notice: string,
  ) {}
}

// ---- living in it

export const msgID_GuildInfo = 121009 as Id<GuildRecord>
export class CS_GUILD_INFO {
  mi = msgID_GuildInfo
}

export const msgID_Sign = 121027 as Id<SC_GUILD_SIGN>
export class CS_GUILD_SIGN {
  mi = msgID_Sign
}
interface SC_GUILD_SIGN extends SC_Base {
  drop: Drop[]
}

export const msgID_Log = 121045 as Id<SC_GUILD_LOG>
export class CS_GUILD_LOG {
  mi = msgID_Log
}
export interface SC_GUILD_LOG extends SC_Base {
  data: GuildLog[]
}

export const msgID_GoldDonate = 121049 as Id<SC_GUILD_DONATE>
export class CS_GUILD_GOLD_DONATE {
  mi = msgID_GoldDonate
}
/** The clip is paid by its own message; the server tells the guild's part unasked. */
export const msgID_AdvDonate = 121051 as Id<SC_GUILD_DONATE>
export interface SC_GUILD_DONATE extends SC_Base {
  drop: Drop[]
  /** Of the guild, after the donation. */
  lv: number
  exp: number
}

export const msgID_Quit = 121019 as Id<SC_Base>
export class CS_QUIT_GUILD {
  mi = msgID_Quit
}

// ---- running it

export const msgID_Setting = 121011 as Id<SC_GUILD_SETTING>
/** Names only what changed. */
export class CS_GUILD_SETTING {
  mi = msgID_Setting
  constructor(changes: Partial<GuildSettings>) {
    Object.assign(this, changes)
  }
}
export type SC_GUILD_SETTING = SC_Base & Partial<GuildSettings>

export const msgID_ApplyList = 121013 as Id<SC_APPLY_LIST>
export class CS_APPLY_LIST {
  mi = msgID_ApplyList
}
export interface SC_APPLY_LIST extends SC_Base {
  data: GuildMember[]
}

export const msgID_AgreeApply = 121023 as Id<AboutMember>
export class CS_AGREE_APPLY {
  mi = msgID_AgreeApply
  constructor(public pid: number) {}
}

export const msgID_RejectApply = 121025 as Id<AboutMember>
export class CS_REJECT_APPLY {
  mi = msgID_RejectApply
  constructor(public pid: number) {}
}

export const msgID_ChangePos = 121017 as Id<SC_CHANGE_POS>
export class CS_CHANGE_POS {
  mi = msgID_ChangePos
  constructor(
    public pid: number,
    public pos: GuildPos,
  ) {}
}
type SC_CHANGE_POS = SC_Base & PosChangeData

export const msgID_Transfer = 121047 as Id<SC_Transfer>
export class CS_Transfer {
  mi = msgID_Transfer
  constructor(public pid: number) {}
}
interface SC_Transfer extends SC_Base {
  from_pid: number
  to_pid: number
}

export const msgID_KickMember = 121021 as Id<AboutMember>
export class CS_KICK_MEMBER {
  mi = msgID_KickMember
  constructor(public pid: number) {}
}

export const msgID_Disband = 121015 as Id<SC_Base>
export class CS_DISBAND {
  mi = msgID_Disband
}

// ---- the boss

export const msgID_BossList = 121029 as Id<SC_GET_BOSS_LIST>
export class CS_GET_BOSS_LIST {
  mi = msgID_BossList
}
export interface SC_GET_BOSS_LIST extends SC_Base {
  /** Bosses that are beaten. */
  data: number[]
  info: BossData
}

export const msgID_ChallengeBoss = 121031 as Id<SC_CHALLENGE_BOSS>
export class CS_CHALLENGE_BOSS {
  mi = msgID_ChallengeBoss
}
interface SC_CHALLENGE_BOSS extends SC_Base {
  bd: BattleResult
}

// ---- technology

export const msgID_GuildSkill = 121053 as Id<SC_GUILD_SKILL_INFO>
export class CS_GUILD_SKILL_INFO {
  mi = msgID_GuildSkill
}
export interface SC_GUILD_SKILL_INFO extends SC_Base {
  /** Those that are learned. */
  data: GuildSkill[]
}

export const msgID_GuildUpSkill = 121055 as Id<SC_GUILD_UPGRADE_SKILL>
export class CS_GUILD_UPGRADE_SKILL {
  mi = msgID_GuildUpSkill
  constructor(public cid: number) {}
}
export type SC_GUILD_UPGRADE_SKILL = SC_Base & GuildSkill

export const msgID_GuildResetSkill = 121057 as Id<SC_GUILD_SKILL_RESET>
export class CS_GUILD_SKILL_RESET {
  mi = msgID_GuildResetSkill
  constructor(public job: number) {}
}
export interface SC_GUILD_SKILL_RESET extends SC_Base {
  job: number
}

// ---- news from the others

export const msgID_BeenChangePos = 121002 as Id<SC_BEEN_CHANGE_POS>
export interface SC_BEEN_CHANGE_POS extends SC_Base {
  data: PosChangeData[]
}
/** An application is gone. The applicant himself hears of which guild. */
export const msgID_ApplierDelete = 121004 as Id<Gone & { id?: number }>
/** A member left. */
export const msgID_MemberExit = 121006 as Id<Gone>

/** Members come, go and get posts: the whole guild is told again when somebody joins. */
export const memberNews: Id<SC_Base>[] = [msgID_GuildInfo, msgID_MemberExit, msgID_BeenChangePos]
