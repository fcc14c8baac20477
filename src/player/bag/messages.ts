import type { Drop, Id, SC_Base } from '@/net/messages'
import type { BagDataType, BagRecord } from './goods'

/** Asks for everything of one kind. */
export const MsgId_BagInfo = 102001 as Id<SC_BAG_INFO>
export class CS_BAG_INFO {
  mi = MsgId_BagInfo
  constructor(public typ: BagDataType) {}
}
export interface SC_BAG_INFO extends SC_Base {
  typ: BagDataType
  goods?: BagRecord[]
}

export interface BagAddData {
  typ: BagDataType
  goods: BagRecord[]
}

/** New count of a stack or record, which `updateKey` names; 0 removes it. */
export interface GoodsUpData {
  key: number
  val: number
}

export interface BagUpData {
  typ: BagDataType
  goods: GoodsUpData[]
}

/** What came, changed or went. */
export const MsgId_BagUpdate = 102002 as Id<SC_BAG_UPDATE>
export interface SC_BAG_UPDATE extends SC_Base {
  add: BagAddData[]
  up: BagUpData[]
}

export const MsgID_UseItem = 102003 as Id<SC_BAG_USE_ITEM>
export class CS_BAG_USE_ITEM {
  mi = MsgID_UseItem
  constructor(
    public cid: number,
    public num: number,
  ) {}
}
export interface SC_BAG_USE_ITEM extends SC_Base {
  cid: number
  drop?: Drop[]
}

/** Uses a box of which the player chooses one thing. */
export const MsgId_SelectItem = 102007 as Id<SC_BAG_SELECT_ITEM>
export class CS_BAG_SELECT_ITEM {
  mi = MsgId_SelectItem
  constructor(
    public cid: number,
    /** Position in the box's drop. */
    public idx: number,
    public num: number,
  ) {}
}
export interface SC_BAG_SELECT_ITEM extends SC_Base {
  drop: Drop[]
}

/** What a used item gave. */
export const MsgID_BagUseItemDrop = 102012 as Id<SC_USE_ITEM_REWARD>
export interface SC_USE_ITEM_REWARD extends SC_Base {
  drop?: Drop[]
}

/** What opened supply chests gave. */
export const MsgId_OpenSupplieChest = 102014 as Id<SC_OPEN_SUPPLY_CHEST>
export interface SC_OPEN_SUPPLY_CHEST extends SC_Base {
  drop: Drop[]
}

/** Kinds of score with rewards of their own. */
export const CHEST_SCORE = 23
export const RELIC_SCORE = 26

/** Claims the next reward of a score. */
export const MsgId_GetSupplyBoxScoreReward = 104037 as Id<SC_GET_SUPPLY_SCORE_REWARD>
export class CS_GET_SUPPLY_SCORE_REWARD {
  mi = MsgId_GetSupplyBoxScoreReward
  constructor(public typ: number) {}
}
export interface SC_GET_SUPPLY_SCORE_REWARD extends SC_Base {
  drop: Drop[]
  /** The reward claimed. */
  cid: number
  typ: number
}
