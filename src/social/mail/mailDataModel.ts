import { DataModel } from '@/core/dataModel'

declare module '@/core/dataModel' {
  interface DataModels {
    Mail: MailDataModel
  }
}

/** What the player has in the mailbox. */
export class MailDataModel extends DataModel {}
