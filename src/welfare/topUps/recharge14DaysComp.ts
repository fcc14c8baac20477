/*
 * Shows the gifts of a top-up activity and claims them. `refresh` joins the activity's rows with
 * their prizes, turns them into `gifts` and fills the calendar; the claim button then works from
 * that same array. A claim doesn't redraw the page by itself: that happens when the activity model
 * emits REFRESH_ACTIVITY_INFO.
 */
import { ActivityDataModel } from '@/activity/activityDataModel'
import { ActivityGroup } from '@/activity/group'
import { CS_ActivityGetReward } from '@/activity/messages'
import { isClaimable } from '@/activity/rules'
import { app, tables } from '@/core/app'
import { logger } from '@/core/logger'
import { format } from '@/core/text'
import { View } from '@/engine/component'
import type { Button } from '@/engine/widgets/button'
import type { List } from '@/ui/widgets/list'
import { rewardAfterApplause } from '../centre/applause'
import { type DayGift, GiftLeaf } from '../centre/giftLeaf'

const DAYS = 14

/** Fourteen gifts for as many days with a top-up. */
export class Recharge14DaysComp extends View {
  /** The activity behind it. */
  group = ActivityGroup.TOP_UPS
  days!: List
  claimBtn!: Button
  private gifts: DayGift[] = []

  override onEnable() {
    app.datamodel.Get('Activity').on(ActivityDataModel.event.REFRESH_ACTIVITY_INFO, this.refresh, this)
    this.refresh()
  }

  override onDisable() {
    app.datamodel.targetOff(this)
  }

  /** The first that waits. */
  claim() {
    // Just the waiting gifts carry a `claim`, so its presence is the test. With none waiting,
    // nothing happens.
    this.gifts.find(({ claim }) => claim)?.claim?.()
  }

  private refresh() {
    const rows = app.datamodel
      .Get('Activity')
      .getActivityList(this.group, false)
      .map(row => ({ row, prize: tables.operating_activities_prize.get(row.cid)! }))
      .sort((a, b) => a.prize.order - b.prize.order)
    // With any other number of rows the page keeps what it showed before, and `gifts` stays as it
    // was.
    if (rows.length !== DAYS) {
      return logger.error(format('UI数据跟服务器数据不都是14个 datalen {0} uiItemlen{1}', rows.length, DAYS))
    }
    // Day numbers come from the place after sorting by `order`, not from the table's ids.
    this.gifts = rows.map(({ row, prize }, i): DayGift => {
      const base = { day: i + 1, dropId: prize.dropId }
      if (row.rwd) return { ...base, state: 'taken' }
      // A claimed row has already returned above, so `locked` means not yet earned.
      if (!isClaimable(row, prize)) return { ...base, state: 'locked' }
      return { ...base, state: 'waiting', claim: () => this.take(prize.id) }
    })
    this.days.fill(GiftLeaf, this.gifts)
    this.claimBtn.gray = !this.gifts.some(({ claim }) => claim)
  }

  private take(prize: number) {
    app.net.ask(new CS_ActivityGetReward(prize), ({ drop }) => rewardAfterApplause(drop))
  }
}
