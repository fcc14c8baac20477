/*
 * Shows a neighbour's squad and lets the player attack it. Show fetches the squad and keeps its
 * pid, which the fight request then uses.
 */
import { app } from '@/core/app'
import { askFight, watchFight } from '@/ui/fights'
import { showRewards } from '@/ui/reward/showRewards'
import { CAMP_FIGHT } from './campFight'
import { CampPanel } from './campPanel'
import type { Guards } from './guards'
import { CS_CampOccup, CS_WatchCampPlayerInfo } from './messages'

/** A neighbour and his squad, which the player may attack. */
export class CampChallageComponent extends CampPanel {
  guards!: Guards
  private pid = 0

  Show(pid: number) {
    app.net.ask(new CS_WatchCampPlayerInfo(pid), ({ data }) => {
      // An answer that comes after the screen has closed must not open the panel.
      if (!this.screen.isRunning) return
      this.pid = data.pid
      this.node.active = true
      this.guards.show(data)
    })
  }

  onClick_Challage() {
    askFight(new CS_CampOccup(this.pid), async ({ bd, drop }) => {
      this.Hide()
      // Rewards wait for the end of the fight, as showing them earlier would give the result away.
      await watchFight(bd, CAMP_FIGHT)
      showRewards(drop)
    })
  }
}
