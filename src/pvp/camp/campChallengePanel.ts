import { app } from '@/core/app'
import { UIID } from '@/ui/uiid'
import { CampPanel } from './campPanel'
import type { Guards } from './guards'
import { CS_CampOccup, CS_WatchCampPlayerInfo } from './messages'
import { watchFight } from './watchFight'

/** A neighbour and his squad, which the player may attack. */
export class CampChallageComponent extends CampPanel {
  guards!: Guards
  private pid = 0

  Show(pid: number) {
    app.net.ask(new CS_WatchCampPlayerInfo(pid), ({ data }) => {
      this.pid = data.pid
      this.node.active = true
      this.guards.show(data)
    })
  }

  onClick_Challage() {
    app.net.ask(new CS_CampOccup(this.pid), ({ bd, drop }) => {
      this.Hide()
      const ended = () => {
        if (drop) app.ui.Open('RewardBox', UIID.REWARD_BOX, true, drop)
      }
      watchFight(bd, ended)
    })
  }
}
