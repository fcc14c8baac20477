import { DataModel } from '@/core/dataModel'
import type { Active } from './messages'

declare module '@/core/dataModel' {
  interface DataModels {
    Activity: ActivityDataModel
  }
}

/** An offer for a short time. */
export interface PushGiftItem {
  typ: number
  cid: number
  /** Its end in server ms. */
  t: number
}

/** The free hero that waits at a stage. */
export interface FreeRecruitInfo {
  /** Row of `free_choice_cfg`. */
  cid: number
  /** 0 until it is taken. */
  stat: number
}

/** The activities that run and what the player has in them. */
export class ActivityDataModel extends DataModel {
  static readonly event = {
    REFRESH_ACTIVITY_INFO: 'activity.refresh_activity_info',
    /** An activity begins: its group. */
    REFRESH_OPEN_ACTIVITY_ITEM: 'activity.refresh_open_activity_item',
    REFRESH_FREE_RECRUIT_INFO: 'activity.refresh_free_recruit_info',
    REFRESH_PUSH_GIFT_INFO: 'activity.refresh_push_gift_info',
  } as const

  /** A gift that waits for a good moment to be offered. */
  static waitingPushGift: PushGiftItem | null = null

  /** Absent until the server tells it. */
  activityInfo?: { act: Active[] }

  freeRecruitInfo: FreeRecruitInfo | null = null

  /** Does an activity group run right now? */
  hasActivityOpenTime(_group: number) {
    return false
  }

  /** Start and end of a group in server ms; an end of -1 is none. */
  getActivityOpenTime(_group: number): [start: number, end: number] | null {
    return null
  }

  /** Is there something for the player's first week? */
  checkSevenActivity() {
    return false
  }

  /** Milliseconds until the draw. */
  getLotteryOpenTime() {
    return 0
  }

  /** The first gift of a kind that is pushed at the player. */
  getTypePushGift(_type: number): PushGiftItem | null {
    return null
  }
}
