/*
 * Keeps the boxes and the heading in step with the free pick that the Activity model holds.
 * Opening draws what is already known and then asks the server; every later change comes back as
 * an event that redraws the whole view. Opening or claiming a box sends a request and shows its
 * reply, and the boxes themselves change with the next refresh.
 */
import { activityEvent } from '@/activity/activityEvents'
import { CS_FreeRecruit_info, CS_GetFreeRecruit, CS_OpenFreeRecruit } from '@/activity/messages'
import { app, tables } from '@/core/app'
import { MsgStyle } from '@/core/gameEvent'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import type { Touch } from '@/engine/touch'
import { MainLineDataModel } from '@/player/mainLine/mainLineDataModel'
import { MessageBox } from '@/ui/overlays/messageBox'
import { showRewards } from '@/ui/reward/showRewards'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { tip } from '@/ui/utils/tip'
import { PRIVILEGE_CARD } from '@/welfare/rules'
import type { BlindBox } from './blindBox'

/** Three boxes, of which the player keeps one as soon as he has come far enough. */
export class FreeRecruitView extends UIView {
  boxes: BlindBox[] = []
  stage!: LocalizationLable
  /** The monthly card would double it all. */
  cardMark!: Node

  override onOpen() {
    app.datamodel
      .Get('Activity')
      .on(activityEvent.REFRESH_FREE_RECRUIT_INFO, this.on_refresh_free_recruit_info, this)
    // Progress on the main line can reach the goal while the view is open, so it runs the same
    // refresh.
    app.datamodel
      .Get('MainLine')
      .on(MainLineDataModel.event.NEXT_MAIN_LINE, this.on_refresh_free_recruit_info, this)
    this.on_refresh_free_recruit_info()
    app.net.ask(new CS_FreeRecruit_info())
  }

  private get info() {
    return app.datamodel.Get('Activity').freeRecruitInfo
  }

  /**
   * Goes from the pick's cid to its free_choice_cfg row, and from that row's dup to the stage. A
   * missing link falls back to key 0 instead of failing.
   */
  private get goal() {
    return tables.main_dup.find(tables.free_choice_cfg.get(this.info?.cid ?? 0)?.dup ?? 0)
  }

  private on_refresh_free_recruit_info() {
    const { info, goal } = this
    if (!info) return
    // The last one was taken home.
    if (info.stat) return this.Back()
    const hasCard = app.datamodel.Get('WelFare').IsPrivilegeCardOwened(PRIVILEGE_CARD.P_MOON_CARD)
    this.cardMark.active = !hasCard
    const heading = this.canClaim ? 'Activity.freePickNow' : 'Activity.freePickGoal'
    this.stage.SetLangId(heading, new LocalizationParams(goal?.name))
    // Entries are matched by idx, not by their place in the list. With entries for 0 and 2, box 1
    // gets undefined and stays sealed.
    this.boxes.forEach((box, i) => {
      box.show(info.data.find(({ idx }) => idx === i)?.drop, this.canClaim, hasCard)
    })
  }

  /**
   * Reaching the goal is enough: with goal 220, a dup_cid of 219 is refused and 220 passes.
   * Without a goal nothing can be claimed.
   */
  private get canClaim() {
    return !!this.goal && app.datamodel.Get('MainLine').dup_cid >= this.goal.id
  }

  open(_: Touch, idx: number) {
    app.net.ask(new CS_OpenFreeRecruit(idx), ({ data }) => {
      app.ui.Open('RewardBox', UIID.FreeRecruitHero, false, data.drop)
    })
  }

  claim(_: Touch, idx: number) {
    if (!this.canClaim) return tip('Activity.千抽不满足条件提示', new LocalizationParams(this.goal?.name))
    // The request waits for the player's yes, since this choice settles which box is kept.
    const yesCB = () =>
      app.net.ask(new CS_GetFreeRecruit(idx), ({ drop }) => {
        showRewards(drop)
      })
    MessageBox({ style: MsgStyle.YES_NO, yesCB }, 'Activity.OKFreeRecruit')
  }
}
