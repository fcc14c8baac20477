/** Events of the activity model. */
export const activityEvent = {
  REFRESH_ACTIVITY_INFO: 'activity.refresh_activity_info',
  REFRESH_LOTTERY_INFO: 'activity.refresh_lottery_info',
  REFRESH_PUSH_GIFT_INFO: 'activity.refresh_push_gift_info',
  /** An offer was bought: its row and the reward. */
  BUY_PUSH_GIFT: 'activity.buy_push_gift',
  /** An activity begins: its group. */
  REFRESH_OPEN_ACTIVITY_ITEM: 'activity.refresh_open_activity_item',
  REFRESH_FREE_RECRUIT_INFO: 'activity.refresh_free_recruit_info',
  /** Goods of a limited shop were bought: what was known of them before, if anything. */
  REFRESH_LIMIT_BUY_ITEM: 'activity.refresh_limit_buy_item',
} as const
