import { DataModel } from '@/core/dataModel'

declare module '@/core/dataModel' {
  interface DataModels {
    Tower: TowerDataModel
  }
}

/** How high the player has climbed the Skyscraper. */
export class TowerDataModel extends DataModel {}
