import { app } from '@/core/app'
import { host } from '@/engine/host'
import { addTouchDispatcher, TOUCH_END, TOUCH_START } from '@/engine/touch'

/** Two taps are one double tap within so many milliseconds and units. */
const SOON = 200
const NEAR = 40

const screens = () => app.ui.groups.map(({ Current }) => Current?.resName).join()

/** The second half of a double tap must not hit what the first half opened or uncovered. */
export function guardDoubleTaps() {
  let before = ''
  let last = { time: 0, x: 0, y: 0 }
  addTouchDispatcher({
    priority: 1,
    dispatchEvent: ({ type, point: { x, y } }) => {
      if (type === TOUCH_END) last = { time: host.now(), x, y }
      if (type !== TOUCH_START) return true
      const isSecond = host.now() - last.time < SOON && Math.hypot(x - last.x, y - last.y) < NEAR
      const now = screens()
      const hasChanged = now !== before
      before = now
      return !(isSecond && hasChanged)
    },
  })
}
