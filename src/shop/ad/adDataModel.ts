import { DataModel } from '@/core/dataModel'

declare module '@/core/dataModel' {
  interface DataModels {
    AD: ADDataModel
  }
}

/** How many clips the player has watched today. */
export class ADDataModel extends DataModel {}
