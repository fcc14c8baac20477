import { DataModel } from '@/core/dataModel'

declare module '@/core/dataModel' {
  interface DataModels {
    Guild: GuildDataModel
  }
}

/** The guild of the player. */
export class GuildDataModel extends DataModel {}
