/*
 * Shows one letter in full and sends the requests to claim or delete it. `show` fills in what
 * stays the same, then `showState` sets what depends on the letter's state: the two buttons and
 * the presents. `claim` and `delete` work on the letter that `show` has stored, so it must have
 * run before them. After an answer, `onChange` lets the owner redraw its list.
 */
import { app, tables } from '@/core/app'
import { formatDate } from '@/core/dates'
import type { LocalizationLable } from '@/core/localizationLable'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { GoodItem } from '@/ui/items/goodItem'
import { showRewards } from '@/ui/reward/showRewards'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import type { MailData } from './mailDataModel'
import { daysLeft, isEmptied, showPresent, write } from './mailRow'
import * as MSG_MAIL from './messages'

/** A letter that is read: its words, its presents and what can be done with it. */
export class OpenLetter extends View {
  subject!: LocalizationLable
  remainDay!: LocalizationLable
  sender!: LocalizationLable
  /** For letters with presents and for those without: words and date. */
  detailsAttachment!: Node
  onlyWords!: Node
  words: LocalizationLable[] = []
  times: LocalizationLable[] = []
  /** Above the presents. */
  envelope!: Node
  presents!: List
  btnReward!: Node
  btnDelete!: Node
  /** The letter changed or is gone. */
  onChange = () => {}
  private mail!: MailData

  show(mail: MailData) {
    this.mail = mail
    const { mailData, item } = mail
    const template = tables.mail_stencil.find(mailData.cid ?? 0)
    this.node.active = true
    this.remainDay.SetParams(daysLeft(mailData))
    this.sender.node.active = !!mailData.name
    this.sender.SetParams(mailData.name)
    // Two layouts share the place, and the presents decide which is seen. The words and dates
    // below go into the labels of both.
    this.detailsAttachment.active = item.length > 0
    this.onlyWords.active = !item.length
    this.envelope.active = item.length > 0
    // `write` prefers a letter's own words, so they are held back when there is a template. Title
    // and text then come from the same source.
    write(this.subject, template ? '' : mailData.tit, template?.tit)
    for (const words of this.words) write(words, template ? '' : mailData.cont, template?.cont, mailData.para)
    for (const time of this.times) time.SetParams(formatDate(new Date(mailData.t), 'yyyy-MM-dd hh:mm:ss'))
    this.showState()
  }

  close() {
    this.node.active = false
  }

  claim() {
    app.net.ask(new MSG_MAIL.CS_GET_MAIL_ITEM([this.mail.mailData.id]), ({ drop }) => {
      // Reads the state back from the mail model, so the model must have applied the answer by
      // now; otherwise the button for claiming would stay.
      this.showState()
      showRewards(drop)
      this.onChange()
    })
  }

  delete() {
    // Kept for the answer, as `this.mail` may be another letter by then. If 5 is being deleted and
    // the player has opened 8 meanwhile, the ids differ and 8 stays open.
    const { mail } = this
    const { id } = mail.mailData
    // Refused here, without a request, while the letter still has something to claim.
    if (!app.datamodel.Get('Mail').IsMailCanDelete(mail)) return tip('Mail.needGetReward')
    app.net.ask(new MSG_MAIL.CS_DELETE_MAIL(id), () => {
      if (this.mail.mailData.id === id) this.close()
      this.onChange()
    })
  }

  private showState() {
    const mails = app.datamodel.Get('Mail')
    // The mailbox may have come anew.
    this.mail = mails.GetMail(this.mail.mailData.id) ?? this.mail
    const isDone = mails.IsMailCanDelete(this.mail)
    // Just one of the two buttons is seen: claiming until the letter is done with, deleting from
    // then on.
    this.btnReward.active = !isDone
    this.btnDelete.active = isDone
    const isTaken = isEmptied(this.mail.mailData)
    // Claimed presents are still in `item`, so they remain on view, only pale. Unlike in the list,
    // the cells can be clicked here.
    this.presents.fill(GoodItem, this.mail.item, (cell, item) => showPresent(cell, item, isTaken, true))
  }
}
