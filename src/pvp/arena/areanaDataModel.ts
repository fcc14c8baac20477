import { DataModel } from '@/core/dataModel'

declare module '@/core/dataModel' {
  interface DataModels {
    Arena: AreanaDataModel
  }
}

/** The arena of all servers. */
export class AreanaDataModel extends DataModel {}
