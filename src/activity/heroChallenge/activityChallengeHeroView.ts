import { app, tables } from '@/core/app'
import type { ActivityOpenCheckComp } from '@/ui/activities/activityOpenCheckComp'
import { EventHub } from '@/ui/activities/eventHub'
import { tip } from '@/ui/utils/tip'

const GIFTS = 1

/** The hub of the hero challenge: whatever runs of it has a tab, in the order of its activities. */
export class ActivityChallengeHeroView extends EventHub {
  override onOpen() {
    const open = this.checks.filter(check => check.CheckAcitivityOpen())
    open.sort((a, b) => orderOf(a) - orderOf(b))
    open.forEach(({ owner }, place) => {
      owner!.setSiblingIndex(place)
    })
    if (open.length) return this.choose(this.checks.indexOf(open[0]))
    tip('Activity.未开放')
    this.Close()
  }

  gotoGiftShop() {
    if (this.checks[GIFTS].IsOpen()) this.choose(GIFTS)
  }
}

function orderOf({ groupId }: ActivityOpenCheckComp) {
  const activity = app.datamodel.Get('Activity').getGroupByOaid(groupId)
  return tables.operating_activities.get(activity)!.order
}
