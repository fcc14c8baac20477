/*
 * Draws the growth screen of the drone from the Drone model and the level tables: name, figure,
 * level, progress, the gains of the next step and the bonuses of the last breakthrough. A
 * breakthrough redraws everything, a change of cash only the cards of the next step. A level-up
 * arrives through `onLevelUp` with the level before, from which the numbers roll to the present
 * one.
 */
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import { LocalizationLable } from '@/core/localizationLable'
import { playSound } from '@/core/sounds'
import type { Node } from '@/engine/node'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import { Attribute, attributeList } from '@/player/attributes'
import { playerEvent } from '@/player/playerEvents'
import type { DroneStage } from '@/ui/figures/droneStage'
import { jolt, nameValue, showValue } from '@/ui/growth/showValue'
import { UIView } from '@/ui/uiView'
import { SetProgressAndPlayAnimation } from '@/ui/utils/progress'
import { rollNumber } from '@/ui/utils/rollNumber'
import { DroneEvent } from './dronesDataModel'
import { droneBand } from './rules'

const { ATTACK, ARMOR, HP } = Attribute
/**
 * Stands in before the first breakthrough, when there is no row to read, so that the three cards
 * show zeros.
 */
const NO_BONUS = { attribute: [ATTACK, ARMOR, HP], value: [0, 0, 0] }

/** Raises the level of the drone, which is that of the account. */
export class DroneView extends UIView {
  stage!: DroneStage
  droneName!: LocalizationLable
  droneLv!: LocalizationLable
  /** The way to the next breakthrough. */
  progress!: ProgressBar
  toBreak!: LocalizationLable
  /** Cards with the children "Icon", "Label", "Value" and "Gain", what the next step adds. */
  clickDmg!: Node
  upLvAtts!: Node
  breakLvAtts!: Node

  private get drones() {
    return app.datamodel.Get('Drone')
  }

  /** The breakthrough done last. */
  private get section() {
    const section = this.drones.GetDroneSection()
    return section ? tables.player_level_break.get(section) : undefined
  }

  override onOpen() {
    // This event carries no argument, so `lastLv` falls back to the current level and the level
    // number has nothing to count up.
    this.drones.on(DroneEvent.LV_BREAK, this.SetDroneView, this)
    // The next step is as large as the cash allows.
    app.datamodel.Get('Player').on(playerEvent.FOOD_UPDATE, () => this.setValues(), this)
    this.SetDroneView()
  }

  onLevelUp(lastLv: number) {
    playSound('ui_upstar')
    this.SetDroneView(lastLv)
    this.stage.cheer()
    jolt(this.droneLv.node, 1.35)
  }

  /** Numbers count up from what they were at `lastLv`. */
  SetDroneView(lastLv = this.drones.GetDroneLv()) {
    const { lv, section, ava } = this.drones.GetDrone()
    const look = tables.avatar_stencil.get(ava)!
    // The number joins the name from the second breakthrough on; with none or one the plain name
    // stands.
    if (section > 1) this.droneName.SetLangId('pView.NameSection', new LocalizationParams(look.name), section)
    else this.droneName.Setl10Text(look.name)
    this.stage.show(tables.model_stencil.get(look.model)!.model)
    rollNumber(this.droneLv.node, lastLv, lv, level => this.droneLv.SetParams(level))
    this.setProgress()
    this.setValues(lastLv)
    this.setBonuses()
  }

  private setProgress() {
    const drone = this.drones.GetDrone()
    const { from, to } = droneBand(drone)
    // With breakthroughs at 20 and 40, level 27 fills 7 of 20.
    SetProgressAndPlayAnimation(this.progress, drone.lv - from, to - from)
    // Must be asked first: with a breakthrough due at level 20, `to` is 20 as well, and the last
    // branch would call that the highest level.
    if (this.drones.GetNextCanLevelUp().isNeedBreakLv) this.toBreak.SetLangId('Drone.breakDue')
    else if (to > drone.lv) this.toBreak.SetLangId('Drone.toBreak', to - drone.lv)
    else this.toBreak.SetLangId('pView.MaxLv')
  }

  private setValues(lastLv = this.drones.GetDroneLv()) {
    const { lv } = this.drones.GetDrone()
    // Without a next level, as at the top, the current row is compared with itself and the cards
    // show no gain.
    const { NextUpLevel = lv } = this.drones.GetNextCanLevelUp()
    const [was, is, willBe] = [lastLv, lv, NextUpLevel].map(level => tables.player_level.get(level)!)
    showValue(this.clickDmg, was.clickDmg, is.clickDmg, willBe.clickDmg)
    // The three rows are read by the same index, so neighbouring levels must list their attributes
    // in the same order, with a card for each.
    is.attribute.forEach((key, i) => {
      const card = this.upLvAtts.children[i]
      nameValue(card, key)
      showValue(card, was.value[i], is.value[i], willBe.value[i])
    })
  }

  private setBonuses() {
    const { attribute, value } = this.section ?? NO_BONUS
    attributeList(attribute, value).forEach(({ key, val }, i) => {
      const card = this.breakLvAtts.children[i]
      nameValue(card, key)
      // Bonuses are stored in hundredths of a percent: 1000 shows as 10.
      card.getChildByPathComponent('Value', LocalizationLable)!.SetParams(val / 100)
    })
  }
}
