import { DataModel } from '@/core/dataModel'

declare module '@/core/dataModel' {
  interface DataModels {
    petExploreMap: PetExploreMapDataModel
  }
}

/** The journeys that partners make without the player. */
export class PetExploreMapDataModel extends DataModel {}
