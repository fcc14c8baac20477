import type { EventId } from '@/engine/events'
import type { Drop } from '@/net/messages'
import type { LimitShopItem } from './messages'

/** Events of the activity model. */
export const activityEvent = {
  REFRESH_ACTIVITY_INFO: 'activity.refresh_activity_info' as EventId,
  /** What was open yesterday is closed. */
  DAY_BEGUN: 'activity.day_begun' as EventId,
  REFRESH_LOTTERY_INFO: 'activity.refresh_lottery_info' as EventId,
  REFRESH_PUSH_GIFT_INFO: 'activity.refresh_push_gift_info' as EventId,
  /** An offer was bought. */
  BUY_PUSH_GIFT: 'activity.buy_push_gift' as EventId<[cid: number, drop: Drop[]]>,
  /** An activity begins. */
  REFRESH_OPEN_ACTIVITY_ITEM: 'activity.refresh_open_activity_item' as EventId<[group: number]>,
  REFRESH_FREE_RECRUIT_INFO: 'activity.refresh_free_recruit_info' as EventId,
  /** Goods of a limited shop were bought: what was known of them before, if anything. */
  REFRESH_LIMIT_BUY_ITEM: 'activity.refresh_limit_buy_item' as EventId<[before?: LimitShopItem]>,
}
