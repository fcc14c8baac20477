import { DataModel } from '@/core/dataModel'

declare module '@/core/dataModel' {
  interface DataModels {
    HandBook: HandBookDataModel
  }
}

/** Which partners, relics and skins the player has collected. */
export class HandBookDataModel extends DataModel {}
