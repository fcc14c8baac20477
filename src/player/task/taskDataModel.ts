import { DataModel } from '@/core/dataModel'

declare module '@/core/dataModel' {
  interface DataModels {
    Task: TaskDataModel
  }
}

/** The tasks and how far the player is with each. */
export class TaskDataModel extends DataModel {}
