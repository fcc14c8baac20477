/** What the units of a replay tell on its node, with their side. */
export const ReplayEvent = {
  REFRESH_HP: 'refresh_hp',
  REFRESH_ANGER: 'refresh_anger',
} as const
