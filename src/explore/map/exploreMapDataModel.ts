import { DataModel } from '@/core/dataModel'

declare module '@/core/dataModel' {
  interface DataModels {
    ExploreMap: ExploreMapDataModel
  }
}

/** The map that the player explores and what is done on it. */
export class ExploreMapDataModel extends DataModel {
  /** An event point is done: the event's id. */
  static readonly event = { FINISH_EVENT_POINT: 'exploremap.finish_event_point' } as const

  /** 1 while the tutorial has an event point to lead to, -1 when that point is done, else 0. */
  check_open_guide() {
    return 0
  }
}
