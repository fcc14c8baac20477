import { DataModel } from '@/core/dataModel'

declare module '@/core/dataModel' {
  interface DataModels {
    Chat: ChatDataModel
  }
}

export interface ChatData {
  /** Who says it. */
  pid: number
  cont: string
}

/** What was said on the radio. */
export class ChatDataModel extends DataModel {
  /** Somebody speaks: the `ChatData` and its channel. */
  static readonly event = { CHAT_MSG_RECEIVE: 'chat_msg_reveive' } as const
}
