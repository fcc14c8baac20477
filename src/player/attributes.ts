/** Keys of everything that raises or lowers a fighter's strength. */
export enum Attribute {
  ATTACK = 1,
  HP,
  ARMOR,
  SPEED,
  HIT,
  DODGE,
  CRIT,
  CRIT_FACTOR,
  BREAK_ARMOR_RATE,
  AVOID_CONTROL_RATE,
  INJURY_REDUCTION_RATE,
  HOLY_DAMAGE,
  ANGER,
  DMG_SHIELD_RESIST,
  DMG_MELEE_RESIST,
  DMG_RANGE_RESIST,
  DMG_ASSIST_RESIST,
  DAMAGE_RATIO = 100,
}

export interface AttributeData {
  key: Attribute
  val: number
}

/** The attributes that a table writes as a list of ids and a list of values. */
export const attributeList = (keys: number[], values: number[]): AttributeData[] =>
  keys.map((key, i) => ({ key, val: values[i] }))

/** 0 for an attribute that the list lacks. */
export const attributeOf = (list: AttributeData[], attribute: Attribute) =>
  list.find(({ key }) => key === attribute)?.val ?? 0
