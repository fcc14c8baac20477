import { DataModel } from '@/core/dataModel'

declare module '@/core/dataModel' {
  interface DataModels {
    Chest: SupplyChestDataModel
  }
}

/** The supply chests that wait to be opened. */
export class SupplyChestDataModel extends DataModel {
  /** By kind, from 0: `num` is what the chest screen showed last. */
  GetChestInfos(_index: number): { num?: number } | undefined {
    return undefined
  }
}
