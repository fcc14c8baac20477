import type { TableRecord } from '@/config/schema'

/** Kinds of goods; the bag keeps a list of each. */
export enum BagDataType {
  BT_GOODS = 1,
  BT_EQUIP,
  BT_HOLY,
  /** Chips of the vehicle. */
  BT_FIRMWARE,
  /** Partners. */
  BT_PET,
  BT_SKIN,
  BT_VEHICLE,
  BT_GEM,
  BT_ARTIFACT,
  /** Closes the list of kinds. */
  BT_NUM,
}

/** Tabs of the bag screen. */
export enum BagTabType {
  BT_GIFT = 1,
  BT_MATERIAL,
  BT_FRAGMENT,
  BT_HOLY,
  BT_GEM,
}

/** What using a `prop_stencil` item does. */
export enum PropType {
  /** A pack with a random content. */
  PACK = 1,
  /** Enough of them become their partner. */
  FRAGMENT,
  /** A pack of which the player takes one thing. */
  CHOICE,
  SUPPLY_CHEST,
  BATTERY,
  /** The cash of some idle minutes. */
  IDLE_CASH,
}

/** What all records of the bag share. Partners, vehicles and chips hold more, but no count. */
export interface BagRecord {
  /** Stacks may lack it. */
  id?: number
  /** Item id. */
  cid: number
}

const { BT_EQUIP, BT_FIRMWARE, BT_PET } = BagDataType

/** Updates name partners, equipment and chips by their `id`, all else by its `cid`. */
export const updateKey = (kind: BagDataType, { id, cid }: BagRecord) =>
  [BT_EQUIP, BT_FIRMWARE, BT_PET].includes(kind) ? id! : cid

/** Some goods of one kind: a stack in the bag, or what a screen shows. */
export interface GoodsData extends BagRecord {
  num: number
  typ: BagDataType
  /** Set by screens before they sort. */
  weight?: number
}

export interface GoodsInfo {
  data: GoodsData
  config: TableRecord<'prop_stencil'> | TableRecord<'holy'> | TableRecord<'gem_stone'>
}

/** How many of so many can be used at once. */
export const mostAtOnce = ({ numLimit }: TableRecord<'prop_stencil'>, held: number) =>
  numLimit > 0 ? Math.min(held, numLimit) : held

/** What the screen for using items does. */
export enum UseMode {
  USE = 1,
  /** The player takes one entry of what the box holds. */
  CHOOSE = 3,
}

/** How the bag opens the screen for using items; null for what is used elsewhere. */
export const useModes: Partial<Record<number, UseMode | null>> = {
  [PropType.PACK]: UseMode.USE,
  [PropType.FRAGMENT]: null,
  [PropType.CHOICE]: UseMode.CHOOSE,
  [PropType.SUPPLY_CHEST]: null,
  [PropType.BATTERY]: null,
  [PropType.IDLE_CASH]: UseMode.USE,
} satisfies Record<PropType, UseMode | null>
