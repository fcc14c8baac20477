import { DataModel } from '@/core/dataModel'

declare module '@/core/dataModel' {
  interface DataModels {
    ResourceGrab: ResourceGrabDataModel
  }
}

/** The supply raids and how far the player got in each. */
export class ResourceGrabDataModel extends DataModel {}
