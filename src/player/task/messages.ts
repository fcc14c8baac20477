import type { Drop, Id, SC_Base } from '@/net/messages'

export enum TASK_GROUP {
  TG_WEEKLY = 2,
  TG_DAILY = 3,
  TG_ACHIEVEMENT = 4,
}
/** What friends do who were invited: a group for each tab. */
export const INVITATION_GROUPS = [9, 10, 11]

export interface QuestData {
  cid: number
  /** Progress so far. */
  tgt: number
  /** 1 once the reward is claimed. */
  rwd: number
}

/** Activity points of a group. */
export interface QuestScoreReward {
  group: number
  score: number
  /** Positions of the claimed prizes. */
  data: number[]
}

export const MsgId_TaskInfo = 108001 as Id<SC_TASK_INFO>
export class CS_TASK_INFO {
  mi = MsgId_TaskInfo
}
export interface SC_TASK_INFO extends SC_Base {
  rwd: QuestScoreReward[]
  quest: QuestData[]
}

/** A task moved on. */
export const MsgId_TaskUpdate = 108002 as Id<SC_TASK_UPDATE>
export interface SC_TASK_UPDATE extends SC_Base {
  quest: QuestData
}

/** Claims a task. */
export const MsgId_GetReward = 108003 as Id<SC_GET_REWARD>
export class CS_GET_REWARD {
  mi = MsgId_GetReward
  constructor(public cid: number) {}
}
export interface SC_GET_REWARD extends SC_Base {
  cid: number
  drop: Drop[]
  /** New points of the group. */
  score: number
  group: number
  /** The achievement that follows. */
  quest?: QuestData
}

/** Claims the next prize of a group's points. */
export const MsgId_GetActiveReward = 108005 as Id<SC_GET_ACTIVE_REWARD>
export class CS_GET_ACTIVE_REWARD {
  mi = MsgId_GetActiveReward
  constructor(public group: number) {}
}
export interface SC_GET_ACTIVE_REWARD extends SC_Base {
  group: number
  data: number[]
  drop: Drop[]
}

/** The game was shared; nothing is read of the reply. */
export const MsgID_GetShareReward = 101049 as Id<SC_Base>
export class CS_GET_SHARE_REWARD {
  mi = MsgID_GetShareReward
}
