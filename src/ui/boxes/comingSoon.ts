import { app } from '@/core/app'
import type { GroupName } from '@/ui/groups'
import { UIView } from '@/ui/uiView'

const BOX = 'ui/public/prefab/ComingSoon'
/** These open by themselves when the game begins. */
const FRAME: GroupName[] = ['Background', 'AssetsBar', 'NavigationBar', 'SideBar', 'FFBox', 'PushActivity']

/** Stands in for a screen that nobody has built yet, so that every button can be pressed meanwhile. */
export class ComingSoon extends UIView {}

export function openComingSoon(group: GroupName, path: string) {
  // Whole pages hide what lies behind them; this is a small box.
  const place = group === 'Box' ? 'FloatBox' : group
  if (path !== BOX && !FRAME.includes(group)) app.ui.Open(place, BOX, false)
}
