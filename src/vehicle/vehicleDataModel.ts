import { DataModel } from '@/core/dataModel'

declare module '@/core/dataModel' {
  interface DataModels {
    BaseVehicle: VehicleDataModel
  }
}

/** The cars of the player with their chips and skills. */
export class VehicleDataModel extends DataModel {}
