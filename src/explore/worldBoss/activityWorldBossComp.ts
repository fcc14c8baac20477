/*
 * Feeds a `BossPage` with the requests of one activity's boss and opens or closes the task window
 * above it.
 */
import { app } from '@/core/app'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { BossPage } from './bossPage'
import { CS_ActivityChallengeHero, CS_HeroChallengeInfo } from './messages'

/** The boss of an activity, with the tasks of hurting it. */
export class ActivityWorldBossComp extends View {
  /** The activity group. */
  groupID = 0
  page!: BossPage
  challengeTask!: Node

  override onEnable() {
    this.onClickCloseChallengeTask()
    const activity = app.datamodel.Get('Activity')
    // Outside the activity's time nothing is asked. The requests carry the id looked up here, not
    // `groupID` itself.
    if (!activity.hasActivityOpenTime(this.groupID)) return
    const oaid = activity.getGroupByOaid(this.groupID)
    this.page.Show({
      askInfo: () => new CS_HeroChallengeInfo(oaid),
      askFight: () => new CS_ActivityChallengeHero(oaid),
      onGone: () => app.ui.Close('Box'),
    })
  }

  onClickChallengeTask() {
    this.challengeTask.active = true
  }

  onClickCloseChallengeTask() {
    this.challengeTask.active = false
  }
}
