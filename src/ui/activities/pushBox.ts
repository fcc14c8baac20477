import { ActivityDataModel } from '@/activity/activityDataModel'
import { app } from '@/core/app'
import { surprise } from '@/ui/sight/free'
import { UIID } from '@/ui/uiid'

const MOST_A_DAY = 4

/** Offers pushed at the player since the last daily reset. */
export const pushBox = { pushViewCount: 0 }

/** Shows a waiting gift, else the next battle pass. */
export function CheckOpenPushBox() {
  if (pushBox.pushViewCount >= MOST_A_DAY) return
  const welfare = app.datamodel.Get('WelFare')
  const gift = ActivityDataModel.waitingPushGift
  const pass = welfare.GetPushBattlePassViewType()
  if (gift) surprise('Box', UIID.PushGift, false, gift)
  else if (pass !== -1) {
    surprise('Box', UIID.PushBattlePass, false, pass)
    welfare.endPushTurn(pass)
  } else return
  pushBox.pushViewCount++
}
