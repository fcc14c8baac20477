import type { BattleResult } from '@/battle/battleResult'
import type { Drop, Id, SC_Base } from '@/net/messages'

/** A place in the garden where somebody can stand. */
export interface PetExploreNode {
  /** `TASK`, or nothing to do. */
  typ: number
  /** From 1 on. */
  pos: number
  /** Partner who stands there. */
  pet: number
}

export const TASK = 3

/** Something happens there, step by step. */
export interface PetExploreTaskNode extends PetExploreNode {
  energy: number
  /** `curr_event` is 0 when nothing is left to do. */
  event: { curr_event: number }
}

export type PetExplorePoint = PetExploreNode & Partial<PetExploreTaskNode>

export const MsgId_PetExploreInfo = 149001 as Id<SC_PetExploreInfo>
export class CS_PetExploreInfo {
  mi = MsgId_PetExploreInfo
}
export interface SC_PetExploreInfo extends SC_Base {
  data: PetExplorePoint[]
}

export const MsgId_EnterPetExplorePoint = 149003 as Id<SC_EnterPetExplorePoint>
export class CS_EnterPetExplorePoint {
  mi = MsgId_EnterPetExplorePoint
  constructor(public pos: number) {}
}
export interface SC_EnterPetExplorePoint extends SC_Base {
  pos: number
  typ: number
  curr_event: number
}

/** Does what the point is about now; `idx` is the answer of a talk. */
export const MsgId_FinishPetExplorePoint = 149005 as Id<SC_FinishPetExplorePoint>
export class CS_FinishPetExplorePoint {
  mi = MsgId_FinishPetExplorePoint
  constructor(
    public pos: number,
    public idx: number,
  ) {}
}
export interface SC_FinishPetExplorePoint extends SC_Base {
  pos: number
  typ: number
  curr_event: number
  bd?: BattleResult
  drop?: Drop[]
}

export const MsgId_ChangePetExplorePoint = 149007 as Id<SC_ChangePetExplorePoint>
export class CS_ChangePetExplorePoint {
  mi = MsgId_ChangePetExplorePoint
  constructor(
    public idx1: number,
    public idx2: number,
  ) {}
}
export interface SC_ChangePetExplorePoint extends SC_Base {
  idx1: number
  idx2: number
}
