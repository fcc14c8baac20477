import { DataModel } from '@/core/dataModel'

declare module '@/core/dataModel' {
  interface DataModels {
    Recruit: RecruitDataModel
  }
}

/** What the player has drawn and when the next draw is free. */
export class RecruitDataModel extends DataModel {
  /** Milliseconds until a draw of this kind is free; 0 or less for now. */
  GetFreeRecruitRemainTime(_kind: number) {
    return Number.POSITIVE_INFINITY
  }
}
