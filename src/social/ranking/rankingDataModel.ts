import { DataModel } from '@/core/dataModel'

declare module '@/core/dataModel' {
  interface DataModels {
    Ranking: RankingDataModel
  }
}

/** The leaderboards. */
export class RankingDataModel extends DataModel {}
