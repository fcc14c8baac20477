import { ActivityDataModel } from '@/activity/activityDataModel'
import { Shortcut } from '@/config/shortcut'
import { app, tables } from '@/core/app'
import { Jump } from '@/ui/jump'

const OFFERED = 1

/** Shows a gift that the server pushes, at once or when the player next comes back from a screen. */
export function onPushGift() {
  const gift = app.datamodel.Get('Activity').getTypePushGift(OFFERED)
  const row = gift && tables.push_gift.get(gift.cid)
  if (!row) return
  // These wait for a good moment.
  if (row.jumpId === Shortcut.LIMITED_PACKS) ActivityDataModel.waitingPushGift = gift
  else Jump.JumpTo(row.jumpId)
}
