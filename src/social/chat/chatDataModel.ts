import { DataModel } from '@/core/dataModel'

declare module '@/core/dataModel' {
  interface DataModels {
    Chat: ChatDataModel
  }
}

/** What was said on the radio. */
export class ChatDataModel extends DataModel {}
