import { ActivityDataModel } from '@/activity/activityDataModel'
import { app, tables } from '@/core/app'
import { formatDate } from '@/core/dates'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationLable } from '@/core/localizationLable'
import { director } from '@/engine/director'
import type { Node } from '@/engine/node'
import type { Label } from '@/engine/pictures/label'
import { TOUCH_END, type Touch } from '@/engine/touch'
import { MainLineDataModel } from '@/player/mainLine/mainLineDataModel'
import { applyVolumes, silence } from '@/player/settings/volumes'
import { UIView } from '@/ui/uiView'
import { GetServerTime } from '@/ui/utils/time'

/** Frames a second while nobody looks. */
const ECO_FRAME_RATE = 30
/** The picture hardly changes. */
const ECO_DRAW_RATE = 5
/** A finger that moves this far to a side wakes the game. */
const SWIPE = 25
const MOST_DOTS = 3

/** Covers the game while nobody plays, dark and silent. The squad fights on behind it. */
export class BatterySaverView extends UIView {
  /** Takes the touches of the whole screen. */
  mask!: Node
  /** Here, and in UTC. */
  time!: Label
  utcTime!: Label
  dupNum!: LocalizationLable
  private frameRate = 0
  private dotsTimer = 0

  override onOpen() {
    this.frameRate = director.frameRate
    this.addTimer(0, 1000, () => this.showTime())
    this.showStage()
    app.datamodel.Get('MainLine').on(MainLineDataModel.event.REFRESH_MAIN_LINE_INFO, this.showStage, this)
    this.mask.on(TOUCH_END, this.released, this)
    this.setVisible(false)
  }

  override onClose() {
    const { datamodel } = app
    this.mask.targetOff(this)
    datamodel.Get('MainLine').targetOff(this)
    this.setVisible(true)
    // An offer may have come meanwhile.
    datamodel.Get('Activity').emit(ActivityDataModel.event.REFRESH_PUSH_GIFT_INFO)
  }

  /** Everything but this screen. */
  private setVisible(visible: boolean) {
    for (const group of app.ui.groups) {
      if (group.name !== this.groupName && group.name !== 'Mask') group.visible = visible
    }
    if (visible) applyVolumes()
    else silence()
    director.frameRate = visible ? this.frameRate : ECO_FRAME_RATE
    director.drawRate = visible ? Number.POSITIVE_INFINITY : ECO_DRAW_RATE
  }

  private showTime() {
    const now = new Date(GetServerTime())
    this.time.text = formatDate(now, 'hh:mm')
    this.utcTime.text = now.toUTCString()
  }

  private showStage() {
    const { name } = tables.main_dup.get(app.datamodel.Get('MainLine').dup_cid)!
    let dots = ''
    this.delTimer(this.dotsTimer)
    this.dotsTimer = this.addTimer(0, 350, () => {
      this.dupNum.SetParams(new LocalizationParams(name), dots)
      dots = dots.length < MOST_DOTS ? `${dots}.` : ''
    })
  }

  private released({ start, point }: Touch) {
    if (Math.abs(point.x - start.x) >= SWIPE) this.Close()
  }
}
