/*
 * Shows the mailbox and carries out what the player does with it: opening a letter, claiming
 * everything, deleting what is done with. Requests go out from here or from the opened letter, the
 * mail model applies the answers, and `UpdateMailList` then draws the list, the count and the
 * button afresh from the model. The view keeps no letters of its own.
 */
import { app } from '@/core/app'
import { MsgStyle } from '@/core/gameEvent'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import type { Touch } from '@/engine/touch'
import { Tween, tween } from '@/engine/tween'
import type { Button } from '@/engine/widgets/button'
import type { SC_Base } from '@/net/messages'
import { MessageBox } from '@/ui/overlays/messageBox'
import { showRewards } from '@/ui/reward/showRewards'
import { UIView } from '@/ui/uiView'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import { MailDataModel } from './mailDataModel'
import { MailRow } from './mailRow'
import * as MSG_MAIL from './messages'
import type { OpenLetter } from './openLetter'

const { MAX_MAIL_NUM } = MailDataModel

/** The letter box puts his tongue out, and all letters lie on it. */
export class MailView extends UIView {
  mailList!: List
  mailDesp!: LocalizationLable
  detailsNode!: OpenLetter
  /** Nothing lies on the tongue. */
  noMail!: Node
  claimAll!: Button
  face!: Node

  private get mails() {
    return app.datamodel.Get('Mail')
  }

  /**
   * Unread letters without presents are sent along because a claim marks them as read, so one tap
   * finishes them too. Read ones without presents are left out.
   */
  private get toClaim() {
    return [...this.mails.GetAllCanReward(), ...this.mails.GetAllNoRewardAndNotRead()]
  }

  override onInit() {
    // The opened letter claims and deletes by itself, so it has to tell when the list is out of
    // date.
    this.detailsNode.onChange = () => this.UpdateMailList()
  }

  override onOpen() {
    this.detailsNode.close()
    for (const news of [MSG_MAIL.msgID_GetAllMail, MSG_MAIL.msgID_NewMailReceived]) {
      // These two can arrive without the player doing anything here. Reading, claiming and
      // deleting redraw the list from their own callbacks.
      app.net.hear<SC_Base>(news, this.UpdateMailList, this)
    }
    this.UpdateMailList()
  }

  UpdateMailList() {
    const mails = this.mails.GetMailList()
    this.mailList.fill(MailRow, mails)
    this.mailDesp.SetParams(mails.length, MAX_MAIL_NUM, MAX_MAIL_NUM)
    this.noMail.active = !mails.length
    this.claimAll.gray = !this.toClaim.length
  }

  openMail(touch: Touch) {
    const mail = MailRow.of(touch).data
    // The id is taken now, because the mailbox may be renewed before the answer comes. `open` then
    // fetches the current letter by id and falls back on this one if it is gone.
    const { id, read } = mail.mailData
    const open = () => {
      this.UpdateMailList()
      // The player may have opened another one meanwhile.
      if (!this.detailsNode.node.active) this.detailsNode.show(this.mails.GetMail(id) ?? mail)
    }
    // `open` serves as both callbacks, so the letter is shown whichever of them is called. A
    // letter that was read before needs no request.
    if (read === MSG_MAIL.MAIL_READ_STATE.MRS_NOT_READ) app.net.ask(new MSG_MAIL.CS_READ_MAIL(id), open, open)
    else open()
  }

  OnOneKeyDeleteAllReadMail() {
    // Checked before the question, so the player isn't asked to confirm deleting nothing.
    if (!this.mails.GetAllCanDelete().length) return tip('Mail.notEmailCanDelete')
    const yesCB = () => app.net.ask(new MSG_MAIL.CS_DELETE_MAIL(0), () => this.UpdateMailList())
    MessageBox({ style: MsgStyle.YES_NO, yesCB }, 'Mail.sureDeleteAll')
  }

  onOneKeyGetAllMailReward() {
    const ids = this.toClaim
    if (!ids.length) return tip('Mail.noItemCanReward')
    app.net.ask(new MSG_MAIL.CS_GET_MAIL_ITEM(ids), ({ drop }) => {
      this.gulp()
      showRewards(drop)
      this.UpdateMailList()
    })
  }

  /** He swallows all at once. */
  private gulp() {
    // A second claim may come while he still swallows; without this, two tweens would pull at the
    // same scale. Each run ends at 1, so one that was cut short leaves no lasting squeeze.
    Tween.stopAll(this.face)
    tween(this.face)
      .to(0.12, { scaleX: 1.06, scaleY: 0.9 }, { easing: 'quadOut' })
      .to(0.3, { scaleX: 1, scaleY: 1 }, { easing: 'backOut' })
      .unTimeScale()
      .start()
  }
}
