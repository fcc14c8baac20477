import { DataModel } from '@/core/dataModel'

declare module '@/core/dataModel' {
  interface DataModels {
    WelFare: WelfareDataModel
  }
}

/** Cards, funds and battle passes of the player. */
export class WelfareDataModel extends DataModel {}
