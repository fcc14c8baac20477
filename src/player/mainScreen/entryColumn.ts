/*
 * Keeps a set of entry buttons up to date, both when the data of activities or the player changes
 * and once a second. Each round first decides which entries are there and then renews their notes.
 * Listeners and timer live from enabling to disabling, so a hidden column costs nothing.
 */
import { ActivityDataModel } from '@/activity/activityDataModel'
import { app } from '@/core/app'
import { View } from '@/engine/component'
import { playerEvent } from '@/player/playerEvents'
import type { MainEntry } from './mainEntry'

/** Entries of which some come and go. */
export class EntryColumn extends View {
  readonly entries: MainEntry[] = []

  override onEnable() {
    const { datamodel } = app
    const { LOGIN_PRIZE_UPDATE, UPDATE_FIRST_RECHARGE, UPDATE_ENHANCED_FIRST_RECHARGE } = playerEvent
    for (const event of Object.values(ActivityDataModel.event)) {
      datamodel.Get('Activity').on(event, this.check, this)
    }
    for (const event of [LOGIN_PRIZE_UPDATE, UPDATE_FIRST_RECHARGE, UPDATE_ENHANCED_FIRST_RECHARGE]) {
      datamodel.Get('Player').on(event, this.check, this)
    }
    // The entries are right from the start, without waiting for an event or the timer.
    this.check()
    // Nothing tells that the time of an event or offer is over.
    this.addTimer(0, 1000, () => {
      this.check()
      this.showNotes()
    })
  }

  override onDisable() {
    // Drops the listeners registered with this view as their target; enabling registers them
    // again, so leaving them would double the calls.
    app.datamodel.Get('Activity').targetOff(this)
    app.datamodel.Get('Player').targetOff(this)
    this.clearTimer()
  }

  check() {
    for (const entry of this.entries) entry.check()
  }

  private showNotes() {
    for (const entry of this.entries) entry.showNote()
  }
}
