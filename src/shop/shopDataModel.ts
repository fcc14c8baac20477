import { DataModel } from '@/core/dataModel'

declare module '@/core/dataModel' {
  interface DataModels {
    Shop: ShopDataModel
  }
}

/** What each shop sells and how often the player may still buy it. */
export class ShopDataModel extends DataModel {}
