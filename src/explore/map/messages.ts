import type { BattleResult } from '@/battle/battleResult'
import type { Drop, Id, SC_Base } from '@/net/messages'

/** Something on a tile of the map that wants attention. */
export interface ExploreNode {
  /** `ELITE`, or an ordinary point. */
  typ: number
  /** Tile: row × 9 + column. */
  pos: number
  /** What it costs to enter for the first time. */
  energy: number
  event: { init_event: number; curr_event: number }
}

export const ELITE = 2

/** A point that is explored step by step until its boss shows up. */
export interface ExploreEliteNode extends ExploreNode {
  /** In percent. */
  explore: number
  /** 1 while the boss is there. */
  stat: number
  cid: number
  /** `monster_stencil` row. */
  boss: number
  hp: number
  /** Its event runs by itself when the panel shows the point. */
  flag: boolean
}

export type EliteUpdateInfo = Pick<ExploreEliteNode, 'explore' | 'stat'> &
  Partial<Pick<ExploreEliteNode, 'boss' | 'hp' | 'flag'>>

/** Somebody who came along. He belongs to the map, not to the player's partners. */
export interface ExplorePet {
  petId: number
  cid: number
  lv: number
  section: number
  hp: number
  mhp: number
  /** Place in the line-up from 0, −1 for none. */
  pos: number
  ff: number
}

export type FormationItem = Pick<ExplorePet, 'petId' | 'pos'>

export const MsgId_ExploreMapInfo = 148001 as Id<SC_ExploreMapInfo>
export class CS_ExploreMapInfo {
  mi = MsgId_ExploreMapInfo
}
export interface SC_ExploreMapInfo extends SC_Base {
  dup: number
  main: number
  /** 0 until the first talk is over. */
  stat: number
  open: number[]
  cloud: number[]
  info: ExploreNode[]
  pet: ExplorePet[]
  /** Tiles that can be opened. */
  count: number
  finish: number
  dup_reward: number
  /** Revivals so far. */
  reborn: number
  total_energy: number
  done: number[]
}

export const MsgId_EnterExplorePoint = 148003 as Id<SC_EnterExplorePoint>
export class CS_EnterExplorePoint {
  mi = MsgId_EnterExplorePoint
  constructor(public pos: number) {}
}
export interface SC_EnterExplorePoint extends SC_Base {
  typ: number
  pos: number
  curr_event: number
  explore?: number
  stat?: number
  cid?: number
  total_energy?: number
}

/** Does what the point is about now; `idx` is the answer of a talk. */
export const MsgId_FinishExplorePoint = 148005 as Id<SC_FinishExplorePoint>
export class CS_FinishExplorePoint {
  mi = MsgId_FinishExplorePoint
  constructor(
    public pos: number,
    public idx: number,
  ) {}
}
export interface SC_FinishExplorePoint extends SC_Base {
  typ: number
  pos: number
  /** 0 when the point is done. */
  curr_event?: number
  bd?: BattleResult
  drop?: Drop[]
  new_main?: ExploreNode
  cloud?: number[]
  new_normal?: ExploreNode[]
  elite_update?: EliteUpdateInfo
  /** Somebody new. */
  data?: ExplorePet
  /** After a battle. */
  pet?: Pick<ExplorePet, 'petId' | 'hp'>[]
  finish?: number
  total_energy?: number
  done: number[]
}

export const MsgId_OepnCloud = 148007 as Id<SC_OpenCloud>
export class CS_OpenCloud {
  mi = MsgId_OepnCloud
  constructor(public pos: number) {}
}
export interface SC_OpenCloud extends SC_Base {
  pos: number
  info?: ExploreNode
  cloud?: number[]
}

export const MsgId_StartExplore = 148009 as Id<SC_StartExpolore>
export class CS_StartExplore {
  mi = MsgId_StartExplore
}
export interface SC_StartExpolore extends SC_Base {
  pet: ExplorePet[]
}

export const MsgId_EliteChallageBoss = 148011 as Id<SC_EliteChallageBoss>
export class CS_EliteChallageBoss {
  mi = MsgId_EliteChallageBoss
  constructor(public pos: number) {}
}
export interface SC_EliteChallageBoss extends SC_Base {
  /** Only when the point is done. */
  pos?: number
  bd: BattleResult
}

export const MsgId_LineUpPet = 148013 as Id<SC_LineUpPet>
export class CS_LineUpPet {
  mi = MsgId_LineUpPet
  constructor(public pet: FormationItem[]) {}
}
export interface SC_LineUpPet extends SC_Base {
  pet: FormationItem[]
}

export const MsgId_RebornPet = 148015 as Id<SC_RebornPet>
export class CS_RebornPet {
  mi = MsgId_RebornPet
  constructor(public petId: number) {}
}
export interface SC_RebornPet extends SC_Base {
  petId: number
}

export const MsgId_FinishMainMission = 148017 as Id<SC_FinishMainMission>
export class CS_FinishMainMission {
  mi = MsgId_FinishMainMission
}
export interface SC_FinishMainMission extends SC_Base {
  drop: Drop[]
}
