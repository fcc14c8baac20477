/*
 * Extends the page of one activity group to several days. On opening, the locks are set from which
 * days are open and the latest open day is chosen; choosing a day sets the group, and the
 * inherited setter redraws the page. Each redraw also shows the reward for that whole day, taken
 * from a second group at the same index.
 */
import { app } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import type { ToggleGroup } from '@/engine/widgets/toggle'
import type { GoodItem } from '@/ui/items/goodItem'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { OpenItemInfoBox } from '@/ui/items/openItemInfo'
import { RegClick } from '@/ui/utils/content'
import { tip } from '@/ui/utils/tip'
import { ActivityGroupComp } from './activityGroupComp'
import { showOffer } from './offers'

/** Tasks of several days, each with a reward for doing all of that day. */
export class ActivityConditionComp extends ActivityGroupComp {
  /** Activity groups of the days' tasks and of their rewards. */
  groups: number[] = []
  /**
   * Runs parallel to groups: the same index means the same day.
   */
  conditionGroups: number[] = []
  days!: ToggleGroup
  locks: Node[] = []
  conditionTitle!: LocalizationLable
  conditionItem!: GoodItem
  conditionProg!: ProgressBar
  conditionCount!: LocalizationLable
  canReward!: Node
  alreadyRewarded!: Node

  override onEnable() {
    super.onEnable()
    const activity = app.datamodel.Get('Activity')
    const isOpen = this.groups.map(group => activity.hasActivityOpenTime(group))
    this.locks.forEach((lock, day) => {
      lock.active = !isOpen[day]
    })
    // If days 0, 1 and 2 of five are open, this gives 2. With none open it is -1 and no day is
    // chosen.
    const last = isOpen.lastIndexOf(true)
    if (last !== -1) this.days.choose(this.days.toggles[last], true)
  }

  Toggle_Selectd_Callback(_: unknown, index: number) {
    this.group = this.groups[index]
  }

  onLocked(_: unknown, day: number) {
    tip('Activity.LockTip', app.localization.get_text('Activity.ActDay', day))
  }

  protected override refresh() {
    super.refresh()
    const group = this.conditionGroups[this.groups.indexOf(this.group)]
    const [row] = app.datamodel.Get('Activity').getActivityList(group)
    // Without a row the reward area stays as it was.
    if (!row) return
    const { title, dropId, progress, button, press } = showOffer(row)
    // Three states follow from the button: 'claim' means the reward can be taken, no button means
    // it has been taken, and any other means the tasks aren't done.
    const isWaiting = button === 'claim'
    this.conditionTitle.Setl10Text(title)
    this.conditionItem.setStyle(isWaiting ? ITEM_STYLE.NUM | ITEM_STYLE.REDDOT : ITEM_STYLE.NUM)
    this.conditionItem.setDropID(dropId, 0)
    // The same node claims or explains, so its click is set at every refresh along with the red
    // dot.
    RegClick(this.conditionItem.node, isWaiting ? press! : () => OpenItemInfoBox(dropId, 'FloatBox', 0))
    this.canReward.active = isWaiting
    this.alreadyRewarded.active = !button
    // Progress is a pair of reached and needed: 3 of 5 fills the bar to 0.6.
    this.conditionProg.progress = progress![0] / progress![1]
    this.conditionCount.SetParams(...progress!)
  }
}
