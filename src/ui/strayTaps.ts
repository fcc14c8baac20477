import { app } from '@/core/app'
import { AFTER_UPDATE, director } from '@/engine/director'
import { host } from '@/engine/host'
import { addTouchDispatcher, TOUCH_END, TOUCH_START } from '@/engine/touch'
import type { GroupName } from './groups'
import type { ArgumentsOf } from './uiid'

/** Two taps are one double tap within so many milliseconds and units. */
const SOON = 200
const NEAR = 40
/** Time in which the player notices what opened by itself. */
const SURPRISE = 600

/** Until when taps are meant for what was there before. */
let deafUntil = 0

const screens = () => app.ui.groups.map(({ Current }) => Current?.resName).join()
const isOneComing = () => app.ui.groups.some(group => group.hasOpen() && !group.isSeen)

/**
 * No tap may hit what it wasn't meant for: what the first half of a double tap opened or uncovered, or a surprise. Who taps
 * again where he tapped, while a screen is on its way, only wonders where it is.
 */
export function guardStrayTaps() {
  let before = ''
  let last = { time: 0, x: 0, y: 0 }
  deafUntil = 0
  addTouchDispatcher({
    priority: 1,
    dispatchEvent: ({ type, point: { x, y } }) => {
      if (type === TOUCH_END) last = { time: host.now(), x, y }
      if (type !== TOUCH_START) return true
      const isAgain = Math.hypot(x - last.x, y - last.y) < NEAR
      const isSecond = isAgain && host.now() - last.time < SOON
      const now = screens()
      const hasChanged = now !== before
      before = now
      return host.now() >= deafUntil && !(isSecond && hasChanged) && !(isAgain && isOneComing())
    },
  })
}

/** Something came up by itself: the taps of the next moment are meant for what was there before. */
export const deafen = () => {
  deafUntil = host.now() + SURPRISE
}

/** Opens a screen for which the player has not asked. */
export function surprise<Screen extends string>(
  groupName: GroupName,
  screenId: Screen,
  push: boolean,
  ...args: ArgumentsOf<Screen>
) {
  const watch = () => {
    if (!app.ui.IsOpen(groupName, screenId) || !app.ui.getGroup(groupName)!.isSeen) return
    deafen()
    forget()
  }
  const forget = () => director.off(AFTER_UPDATE, watch)
  director.on(AFTER_UPDATE, watch)
  // It may never be shown.
  app.ui.Open(groupName, screenId, push, ...args).then(forget)
}
