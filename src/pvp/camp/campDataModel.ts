import { DataModel } from '@/core/dataModel'

declare module '@/core/dataModel' {
  interface DataModels {
    camp: CampDataModel
  }
}

/** The camp of the player and those of others. */
export class CampDataModel extends DataModel {}
