import { app } from '@/core/app'
import { daysBetween } from '@/player/rules'
import { surprise, whenFree } from '@/ui/sight/free'
import { UIID } from '@/ui/uiid'
import { GetServerTime } from '@/ui/utils/time'

/** When a defeat last made the game think of an offer, in server ms. */
const LAST = 'battle_push_time'

export const hasLost = () => app.user_storage.getNumber(LAST, -1) >= 0

function showFirstCharge() {
  const player = app.datamodel.Get('Player')
  if (player.checkFirstOpen()) surprise('Box', UIID.FirstCharge, true, player.getFirstChargeId())
}

/** The first top-up, if it is still to be had when the player has time for it. */
export const offerFirstCharge = () => whenFree(showFirstCharge)

/** Defeats make the offer, the first one of a day. */
export function push_battle_gift() {
  const now = GetServerTime()
  const last = app.user_storage.getNumber(LAST, -1)
  if (last >= 0 && daysBetween(last, now) <= 0) return
  app.user_storage.set(LAST, now)
  offerFirstCharge()
}
