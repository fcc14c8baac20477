import { app } from '@/core/app'
import { UIID } from '@/ui/uiid'

const MOST_A_DAY = 4

/** Offers that wait to be pushed at the player. Their features fill it. */
export const pushBox = {
  /** Shown since the last daily reset. */
  pushViewCount: 0,
  waitingPushGift: null as object | null,
  /** The next battle pass to advertise, 0 or less for none. */
  GetPushBattlePassViewType: () => -1,
}

/** Shows a waiting gift, else a battle pass. */
export function CheckOpenPushBox() {
  if (pushBox.pushViewCount >= MOST_A_DAY) return
  const gift = pushBox.waitingPushGift
  const pass = gift ? 0 : pushBox.GetPushBattlePassViewType()
  if (gift) app.ui.Open('Box', UIID.PushGift, false, gift)
  else if (pass > 0) app.ui.Open('Box', UIID.PushBattlePass, false, pass)
  else return
  pushBox.pushViewCount++
}
