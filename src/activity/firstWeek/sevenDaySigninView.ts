import { ActivityGroup } from '@/activity/group'
import { app, tables } from '@/core/app'
import type { Node } from '@/engine/node'
import type { Button } from '@/engine/widgets/button'
import type { ToggleGroup } from '@/engine/widgets/toggle'
import { CS_LoginSignin } from '@/player/messages'
import { playerEvent } from '@/player/playerEvents'
import { RedDotConfig } from '@/ui/redDotConfig'
import { showRewards } from '@/ui/reward/showRewards'
import { UIView } from '@/ui/uiView'
import type { LoginDay } from './loginDay'

/** Activity groups in the order of the tabs. */
export const WEEK_GROUPS = [
  ActivityGroup.LOGIN_PRIZES,
  ActivityGroup.FIRST_WEEK_SALE,
  ActivityGroup.FIRST_WEEK_TOP_UPS,
  ActivityGroup.FIRST_WEEK_STAGES,
  ActivityGroup.FIRST_WEEK_CHOICE,
]

/** The line swings for so many milliseconds, before rewards cover it. */
const SWING = 500

/** What the first week brings: pants on a washing line, and four more pages. */
export class SevenDaySignin extends UIView {
  tabs!: ToggleGroup
  /** In the order of the tabs. */
  pages: Node[] = []
  days: LoginDay[] = []
  signin!: Button

  override onOpen() {
    const player = app.datamodel.Get('Player')
    player.on(playerEvent.LOGIN_PRIZE_UPDATE, this.showDays, this)
    const activity = app.datamodel.Get('Activity')
    const isThere = (group: number) =>
      group === ActivityGroup.LOGIN_PRIZES ? player.checkLoginPrize() : activity.hasActivityOpenTime(group)
    this.tabs.toggles.forEach(({ node }, i) => {
      node.active = isThere(WEEK_GROUPS[i])
    })
    const shown = WEEK_GROUPS.filter(isThere)
    const calling = shown.find(group => app.reddot.getAllValue(RedDotConfig.ActivityGroup(group)) > 0)
    const first = WEEK_GROUPS.indexOf(calling ?? shown[0] ?? ActivityGroup.LOGIN_PRIZES)
    this.tabs.toggles[first].setIsCheckedWithoutNotify(true)
    this.showPage(first)
    this.showDays()
  }

  Toggle_Selectd_Callback(_: unknown, index: number) {
    this.showPage(index)
  }

  onClick_Signin() {
    app.net.ask(new CS_LoginSignin(), ({ drop }) => {
      // A second tap would only hear that nothing waits.
      const arrived = this.signin.wait()
      app.timer.addTimer(SWING, 0, () => {
        arrived()
        showRewards(drop)
      })
    })
  }

  private showPage(index: number) {
    this.pages.forEach((page, i) => {
      page.active = i === index
    })
  }

  private showDays() {
    const prizes = tables.login_prize.getDataList()
    this.days.forEach((day, i) => {
      day.show(prizes[i])
    })
    this.signin.gray = !this.days.some(({ isWaiting }) => isWaiting)
  }
}
