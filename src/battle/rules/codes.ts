/** What the numbers in the battle tables mean. */

/** `actionType` of a buff: what it does. */
export enum BuffKind {
  HEALTH = 1,
  ANGER,
  ATTRIBUTE,
  STATE,
  REMOVE_HELP,
  REMOVE_HARM,
  DAMAGE_RATIO,
  /** Enough marks set off a skill. */
  MARK,
  SHIELD,
}

/** `actionTime` of a buff: when it acts. */
export enum BuffTime {
  ONCE = 1,
  EACH_ROUND_END,
  AT_ONCE_AND_EACH_ROUND_END,
  WHILE_IT_LASTS,
}

/** `buffType` of a buff: whether its unit likes it. */
export enum BuffType {
  HELP = 1,
  HARM,
}

/** `stype` of a passive skill: what sets it off. */
export enum Trigger {
  HEALTH_BELOW = 1,
  EACH_NTH_CAST,
  EACH_NTH_HIT,
  WAVE_STARTS,
  DYING,
  HEALTH_ABOVE,
  /** Buffs that mark a unit count them. */
  MARKS,
  KILLING,
  ROUND_ENDS,
}

/** Whom skills and buffs are for. */
export enum Side {
  ENEMIES = 1,
  ALLIES,
  SELF,
  LAST_TARGETS = 5,
}

/** `selectorType` of skills and buffs: who of a side comes first. */
export enum First {
  LEAST_HEALTH = 1,
  MOST_HEALTH,
  MOST_ATTACK,
  LEAST_ATTACK,
  MOST_ARMOR,
  LEAST_ARMOR,
  FASTEST,
  SLOWEST,
  ANYBODY,
  NEAREST = 11,
  MOST_CRIT,
  LEAST_CRIT,
  MOST_HIT,
  LEAST_HIT,
  MOST_DODGE = 18,
  LEAST_DODGE,
  ANGRIEST,
  CALMEST,
  FRONT_ROW,
  BACK_ROW,
}

/** `type` of a monster. */
export enum MonsterType {
  ORDINARY = 1,
  BOSS,
  /** Bears the name of a partner. */
  DOUBLE,
  CHEST,
}
