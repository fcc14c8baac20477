/** The fixed numbers of a battle. */
export const Constant = {
  /** Rates and skill ratios are in ten-thousandths. */
  GAME_BASE: 10000,
  /** What a skill of full anger costs. */
  ANGER_FULL: 100,
  /** For an ordinary skill. */
  HIT_ADD_ANGER: 50,
  /** For being struck. */
  STRUCK_ADD_ANGER: 5,
  DEFAULT_INIT_ANGER: 50,
  /** The last round as the label tells it; the battle goes on after it. */
  MAX_ROUND: 20,
} as const

/** Every landed hit deals at least this share of the attack. */
export const LEAST_HIT = 0.1
