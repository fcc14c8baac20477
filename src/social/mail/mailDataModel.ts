/*
 * Keeps the player's copy of the mailbox in step with the server. At the start it listens for five
 * messages and asks for all letters; from then on the handlers apply what arrives to `mails` and
 * to the badges. Views read the list and the queries for ids, and send their own requests for
 * reading, claiming and deleting; the change to the letters happens here when the answer comes.
 */
import { app } from '@/core/app'
import { DataModel } from '@/core/dataModel'
import { getSortValue, renew } from '@/core/lists'
import { RedDotConfig } from '@/ui/redDotConfig'
import * as MSG_MAIL from './messages'
import { isDone, MAX_EXIST_DAY, MAX_MAIL_NUM, type MailItemData, rewardsOf } from './rules'

declare module '@/core/dataModel' {
  interface DataModels {
    Mail: MailDataModel
  }
}

export interface MailData {
  mailData: MSG_MAIL.Mail
  /** What it brings. */
  item: MailItemData[]
}

const { MRS_NOT_READ, MRS_READ_NOT_REWARD, MRS_READ_REWARDED } = MSG_MAIL.MAIL_READ_STATE

/** What the player has in the mailbox. */
export class MailDataModel extends DataModel {
  static readonly MAX_MAIL_NUM = MAX_MAIL_NUM
  static readonly MAX_EXIST_DAY = MAX_EXIST_DAY

  /** Unread letters first, then those that still hold something, the newest at the top. */
  mails: MailData[] = []

  override onInit() {
    this.hear(MSG_MAIL.msgID_GetAllMail, this.onAllMail)
    this.hear(MSG_MAIL.msgID_NewMailReceived, this.onNewMail)
    this.hear(MSG_MAIL.msgID_ReadMail, this.onRead)
    this.hear(MSG_MAIL.msgID_GetMailItem, this.onClaimed)
    this.hear(MSG_MAIL.msgID_DeleteMail, this.onDeleted)
    // Asked last, when the handlers are in place to take the answer.
    app.net.ask(new MSG_MAIL.CS_GET_ALL_MAIL())
  }

  // ---- looking into it

  GetMailList() {
    return this.mails
  }

  GetMail(id: number) {
    return this.mails.find(({ mailData }) => mailData.id === id)
  }

  IsMailHasDrop({ item }: MailData) {
    return item.length > 0
  }

  IsMailCanDelete(mail: MailData) {
    return isDone(mail.mailData, this.IsMailHasDrop(mail))
  }

  GetAllCanDelete() {
    return this.idsOf(mail => this.IsMailCanDelete(mail))
  }

  GetAllCanReward() {
    // Unread letters count too: a present may be claimed without opening its letter first.
    return this.idsOf(mail => this.IsMailHasDrop(mail) && mail.mailData.read !== MRS_READ_REWARDED)
  }

  GetAllNoRewardAndNotRead() {
    // Shares no letter with GetAllCanReward, as one wants a present and the other none, so the two
    // lists can be joined without duplicates.
    return this.idsOf(mail => !this.IsMailHasDrop(mail) && mail.mailData.read === MRS_NOT_READ)
  }

  GetMailRewardItems(mail: MSG_MAIL.Mail) {
    return rewardsOf(mail)
  }

  private idsOf(isMeant: (mail: MailData) => boolean) {
    return this.mails.filter(isMeant).map(({ mailData }) => mailData.id)
  }

  // ---- keeping it

  SetMailReddot(mail: MailData) {
    // The badge stays at 1 until the letter may be deleted, so reading alone doesn't clear it
    // while a present is waiting.
    app.reddot.setValue(RedDotConfig.MailID(mail.mailData.id), this.IsMailCanDelete(mail) ? 0 : 1)
  }

  /**
   * Sorts in place. A read letter without presents is also MRS_READ_NOT_REWARD, so it ranks with
   * those that still hold something, ahead of the emptied ones.
   */
  SortMails() {
    this.mails.sort(({ mailData: a }, { mailData: b }) =>
      getSortValue([
        { a: a.read === MRS_NOT_READ, b: b.read === MRS_NOT_READ, p: 3000 },
        { a: a.read === MRS_READ_NOT_REWARD, b: b.read === MRS_READ_NOT_REWARD, p: 2000 },
        { a: a.t, b: b.t, p: 0 },
      ]),
    )
  }

  private onAllMail({ mail }: MSG_MAIL.SC_GET_ALL_MAIL) {
    // Has to come before the loop, in which `receive` sets a badge for each letter again.
    app.reddot.removeNode(RedDotConfig.Mail())
    const known = this.mails.map(({ mailData }) => mailData)
    this.mails = []
    // Each letter gets a new MailData here, so one that a view kept from before is no longer in
    // the list and must be looked up by id.
    for (const mailData of renew(known, mail, ({ id }) => id)) this.receive(mailData)
    this.SortMails()
  }

  private onNewMail({ mail }: MSG_MAIL.SC_NEW_MAIL_RECEIVED) {
    // `read` may be absent in a message, and the comparisons with MRS_NOT_READ would miss an
    // undefined one.
    this.receive({ ...mail, read: MRS_NOT_READ })
    this.SortMails()
  }

  private receive(mailData: MSG_MAIL.Mail) {
    // The presents are worked out once, on arrival, and stay in `item` after they are claimed.
    // `read` is what tells whether they were taken.
    const mail = { mailData, item: this.GetMailRewardItems(mailData) }
    this.mails.push(mail)
    this.SetMailReddot(mail)
  }

  private onRead({ id }: MSG_MAIL.SC_READ_MAIL) {
    this.mark([id], () => MRS_READ_NOT_REWARD)
  }

  private onClaimed({ id }: MSG_MAIL.SC_GET_MAIL_ITEM) {
    // A claim may name letters that hold nothing. Of 4 with gold and 9 without, 4 becomes
    // MRS_READ_REWARDED and 9 merely read.
    this.mark(id, mail => (this.IsMailHasDrop(mail) ? MRS_READ_REWARDED : MRS_READ_NOT_REWARD))
  }

  private mark(ids: number[], stateOf: (mail: MailData) => MSG_MAIL.MAIL_READ_STATE) {
    for (const mail of this.mails) {
      if (!ids.includes(mail.mailData.id)) continue
      mail.mailData.read = stateOf(mail)
      this.SetMailReddot(mail)
    }
    this.SortMails()
  }

  private onDeleted({ id }: MSG_MAIL.SC_DELETE_MAIL) {
    for (const gone of id) app.reddot.removeNode(RedDotConfig.MailID(gone))
    // The rest keep their order, so there is no need to sort.
    this.mails = this.mails.filter(({ mailData }) => !id.includes(mailData.id))
  }
}
