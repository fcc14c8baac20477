import { DataModel } from '@/core/dataModel'

declare module '@/core/dataModel' {
  interface DataModels {
    Activity: ActivityDataModel
  }
}

/** The activities that run and what the player has in them. */
export class ActivityDataModel extends DataModel {
  static readonly event = { REFRESH_PUSH_GIFT_INFO: 'activity.refresh_push_gift_info' } as const

  /** Does an activity group run right now? */
  hasActivityOpenTime(_group: number) {
    return false
  }

  /** The first gift of a kind that is pushed at the player. */
  getTypePushGift(_type: number): { cid: number } | null {
    return null
  }
}
