import { ActivityDataModel } from '@/activity/activityDataModel'
import { app, tables } from '@/core/app'
import { Jump } from '@/ui/jump'

const OFFERED = 1
/** The jump of gifts that wait for a good moment instead. */
const LIMITED_PACKS = 19

/** Shows a gift that the server pushes, at once or when the player next comes back from a screen. */
export function onPushGift() {
  const gift = app.datamodel.Get('Activity').getTypePushGift(OFFERED)
  const row = gift && tables.push_gift.get(gift.cid)
  if (!row) return
  if (row.jumpId === LIMITED_PACKS) ActivityDataModel.waitingPushGift = gift
  else Jump.JumpTo(row.jumpId)
}
