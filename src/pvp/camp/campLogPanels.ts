/*
 * Shows the log of fights around the player's safes, as a list and one entry at a time. The
 * entries belong to the camp model: the list redraws on its event, and the buttons only send
 * requests whose answers the model applies. The list and the details replace each other, each
 * hiding itself before it opens the other. Details are fetched by rec_id, which also tells whether
 * a late answer still concerns the entry on show.
 */
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import type { Sprite } from '@/engine/pictures/sprite'
import type { Touch } from '@/engine/touch'
import { askFight, watchFight } from '@/ui/fights'
import { GetServerTime } from '@/ui/utils/time'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import { ListItem } from '@/ui/widgets/listItem'
import { CampDataModel } from './campDataModel'
import { CAMP_FIGHT } from './campFight'
import { CampPanel } from './campPanel'
import type { Guards } from './guards'
import {
  type CampRecordTopic,
  CS_CampLogDel,
  CS_CampLogDesc,
  CS_CampLogOneDel,
  CS_CampLogOneRead,
  CS_CampLogRec,
} from './messages'
import { logCapacity } from './rules'

/** Tells in a line who beat whom, and over which safe if it was about one. */
function showAccount(label: LocalizationLable, { win, name, camp_box }: CampRecordTopic) {
  // The names of safes are language ids, so they are wrapped for translation, unlike the player's
  // name. An entry with no safe, camp_box 0 or absent, is told as a visit.
  const box = new LocalizationParams(camp_box ? tables.camp_box.get(camp_box)!.name : 'CampView.Log.visit')
  // The two texts take their parameters in opposite order: the name first after a win, the safe
  // first after a defeat.
  if (win === 1) label.SetLangId('CampView.Log.WinDesc', name, box)
  else label.SetLangId('CampView.Log.FailDesc', box, name)
}

/** A fight of the log. */
export class CampLogRow extends ListItem<CampRecordTopic> {
  paper!: Sprite
  readState!: LocalizationLable
  remain!: LocalizationCurrency
  text!: LocalizationLable
  won!: Node
  lost!: Node

  show(entry: CampRecordTopic) {
    // A stat of 0 is unread. The buttons of the list rely on the same meaning.
    const isNew = entry.stat === 0
    this.readState.SetLangId(isNew ? 'Mail.notRead' : 'Mail.alreadyRead')
    this.paper.gray = !isNew
    this.won.active = entry.win === 1
    this.lost.active = entry.win !== 1
    this.remain.HowlongAgo(GetServerTime() - entry.t)
    showAccount(this.text, entry)
  }
}

/** What happened to the player's safes. */
export class CampLogComponent extends CampPanel {
  mailList!: List
  mailDesc!: LocalizationLable
  nothing!: Node

  Show() {
    this.node.active = true
    // The panel opens again after each look at an entry, and must not listen twice.
    this.camp.targetOff(this)
    this.camp.on(CampDataModel.event.REFRESH_CAMP_LOG_INFO, this.on_refresh_camp_log_info, this)
    // Draws the entries already known at once, and the request after it brings newer ones.
    this.on_refresh_camp_log_info()
    this.camp.RefreshCampLogInfo()
  }

  override Hide() {
    super.Hide()
    this.camp.targetOff(this)
  }

  private get entries() {
    // Before the log has loaded the list is simply empty.
    return this.camp.campLogInfo?.data ?? []
  }

  private on_refresh_camp_log_info() {
    const capacity = logCapacity()
    this.mailList.fill(CampLogRow, this.entries)
    // The capacity is passed twice because the text takes three parameters.
    this.mailDesc.SetParams(this.entries.length, capacity, capacity)
    this.nothing.active = !this.entries.length
  }

  onEntry(touch: Touch) {
    this.Hide()
    this.screen.campLogInfoBoxComponent.Show(CampLogRow.of(touch).data)
  }

  onClick_OnDel() {
    // Deletes just the entries that were read, so without one there is nothing to ask for. The
    // answer lists the deleted ids, which the model then takes out.
    if (!this.entries.some(({ stat }) => stat === 1)) return tip('不存在已读日志')
    app.net.ask(new CS_CampLogOneDel())
  }

  onClick_OnRead() {
    // Asks only when something is unread. The model marks the entries that the answer names, and
    // its event redraws the list.
    if (!this.camp.checkLogunRead()) return tip('没有未读日志')
    app.net.ask(new CS_CampLogOneRead())
  }
}

/** One fight of the log: against whom it was, and how it went. */
export class CampLogInfoBoxComponent extends CampPanel {
  guards!: Guards
  desc!: LocalizationLable
  day!: LocalizationCurrency
  /**
   * The entry on show, compared by callbacks that may come late.
   */
  private rec_id = 0

  Show(entry: CampRecordTopic) {
    this.rec_id = entry.rec_id
    this.node.active = true
    showAccount(this.desc, entry)
    this.day.HowlongAgo(GetServerTime() - entry.t)
    // Hides the guards of the entry shown before until the right ones arrive.
    this.guards.node.active = false
    // The model hears this answer too and marks the entry as read.
    app.net.ask(new CS_CampLogDesc(entry.rec_id), ({ data }) => {
      // The player may have opened another entry by now, whose guards would be overwritten.
      if (entry.rec_id !== this.rec_id) return
      this.guards.node.active = true
      this.guards.show(data)
    })
  }

  Back() {
    this.Hide()
    this.screen.campLogComponent.Show()
  }

  onClick_Del() {
    const { rec_id } = this
    const leave = () => {
      // Goes back only if this very entry is still open. Without the check a late answer would
      // close another one.
      if (this.node.active && rec_id === this.rec_id) this.Back()
    }
    // Given as both callbacks, so the panel doesn't stay behind in either case.
    app.net.ask(new CS_CampLogDel(rec_id), leave, leave)
  }

  onClick_Rec() {
    askFight(new CS_CampLogRec(this.rec_id), async ({ bd }) => {
      await watchFight(bd, CAMP_FIGHT)
      // The list comes back after the replay has ended, not when it starts.
      this.Back()
    })
  }
}
