import { ActivityGroup } from '@/activity/group'
import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { ToggleGroup } from '@/engine/widgets/toggle'
import { ActivityGroupComp } from '@/ui/activities/activityGroupComp'
import type { SlotCell } from '@/ui/activities/slotCell'
import { tip } from '@/ui/utils/tip'

/** The activity groups of the sale, one shelf each. A new one opens every day. */
const SHELVES = [0, 1, 2, 3, 4].map(day => ActivityGroup.FIRST_WEEK_SALE + day)

/** Packs on shelves. */
export class SuperSell extends ActivityGroupComp {
  shelves!: ToggleGroup

  override onEnable() {
    const { toggles } = this.shelves
    const activity = app.datamodel.Get('Activity')
    SHELVES.forEach((group, i) => {
      const isOpen = activity.hasActivityOpenTime(group)
      toggles[i].interactable = isOpen
      toggles[i].node.getChildByName('lock')!.active = !isOpen
    })
    const newest = SHELVES.findLastIndex(group => activity.hasActivityOpenTime(group))
    if (newest !== -1) {
      toggles[newest].setIsCheckedWithoutNotify(true)
      this.group = SHELVES[newest]
    }
    super.onEnable()
  }

  chooseShelf(_: unknown, index: number) {
    this.group = SHELVES[index]
  }

  /** Of a shelf that is still locked. */
  tellDay(_: unknown, day: number) {
    tip('Activity.LockTip', app.localization.get_text('Activity.ActDay', day))
  }
}

/** Rewards for all that was topped up; the best one is on show. */
export class CumulativeCharge extends ActivityGroupComp {
  grandPrize!: SlotCell
  goal!: LocalizationLable

  protected override refresh() {
    super.refresh()
    const rows = app.datamodel.Get('Activity').getActivityList(this.group)
    const prizes = rows.map(({ cid }) => tables.operating_activities_prize.get(cid)!)
    const best = prizes.reduce((best, prize) => (prize.order >= best.order ? prize : best), prizes[0])
    this.grandPrize.node.active = !!best
    if (!best) return
    this.grandPrize.showDrop(best.dropId, 0)
    this.goal.Setl10Text(best.name)
  }
}
