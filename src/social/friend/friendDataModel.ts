import { DataModel } from '@/core/dataModel'

declare module '@/core/dataModel' {
  interface DataModels {
    Friend: FriendDataModel
  }
}

/** The friends of the player and those who want to be. */
export class FriendDataModel extends DataModel {}
