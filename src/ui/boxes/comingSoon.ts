import { app } from '@/core/app'
import type { GroupName } from '@/ui/groups'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'

const BOX = 'ui/public/prefab/ComingSoon'
/** These open by themselves when the game begins. */
const FRAME: GroupName[] = ['Background', 'AssetsBar', 'NavigationBar', 'SideBar', 'FFBox', 'PushActivity']
/** So do these, in the middle of a fight. */
const UNASKED: string[] = [UIID.PushGift, UIID.PushBattlePass]

/** Stands in for a screen that nobody has built yet, so that every button can be pressed meanwhile. */
export class ComingSoon extends UIView {}

export function openComingSoon(group: GroupName, path: string) {
  // Whole pages hide what lies behind them; this is a small box.
  const place = group === 'Box' ? 'FloatBox' : group
  if (path !== BOX && !FRAME.includes(group) && !UNASKED.includes(path)) app.ui.Open(place, BOX, false)
}
