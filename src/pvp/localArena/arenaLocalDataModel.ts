import { DataModel } from '@/core/dataModel'

declare module '@/core/dataModel' {
  interface DataModels {
    ArenaLocal: ArenaLocalDataModel
  }
}

/** The arena of this server. */
export class ArenaLocalDataModel extends DataModel {}
