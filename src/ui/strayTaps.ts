import { app } from '@/core/app'
import { host } from '@/engine/host'
import type { Point } from '@/engine/math'
import type { Node } from '@/engine/node'
import { addTouchDispatcher, nodeAt, TOUCH_END, TOUCH_START, type Touch } from '@/engine/touch'
import { Button } from '@/engine/widgets/button'
import { type GroupName, STANDING } from './groups'
import type { UIGroup } from './uiGroup'
import type { ArgumentsOf } from './uiid'

/** Taps are at one place when so few units lie between them. */
const NEAR = 40
/** Milliseconds in which nobody has seen yet what changed. */
const SOON = 200
/** Time in which the player notices what opened by itself. */
const SURPRISE = 600
/** After so long he is told that a screen is on its way. */
const PATIENCE = 500

/** Whoever taps on with shorter pauses, in ms, hasn't noticed yet. */
const PAUSE = 350

/** Until when taps are meant for what was there before, and until when at most if the player taps on and on. */
let deaf = { until: 0, most: 0 }

const timeOf = ({ changedAt }: UIGroup) => host.now() - changedAt
const changing = () => app.ui.groups.filter(({ name }) => !STANDING.includes(name))

/** Groups that let the player wait for a screen that he asked for. */
export const lateGroups = () =>
  changing().filter(group => group.isAwaited && !group.Current?.isSurprise && timeOf(group) >= PATIENCE)

/** Was a tap meant for what the group showed before? */
function isStray(group: UIGroup, isAgain: boolean) {
  const time = timeOf(group)
  if (group.Current?.isSurprise) return group.isSeen && time < SURPRISE
  // Who taps again where he tapped, while a screen is on its way, only wonders where it is.
  return isAgain && time < (group.isAwaited ? PATIENCE + SURPRISE : SOON)
}

const isNear = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y) < NEAR
const repeats = (node?: Node | null) => !!node?.getComponent(Button)?.repeats

/** Does a finger tap again where it tapped? On a button that repeats it means each tap. */
function isSecond({ point, takers }: Touch, next: Point) {
  const node = nodeAt(next)
  return !(node === takers[0]?.node && repeats(node)) && isNear(point, next)
}

function isDeaf() {
  const now = host.now()
  if (now >= deaf.until) return false
  deaf.until = Math.min(Math.max(deaf.until, now + PAUSE), deaf.most)
  return true
}

/** No tap may hit what it wasn't meant for: what the one before it opened or uncovered, or a surprise. */
export function guardStrayTaps() {
  let last: Touch | undefined
  let endedAt = 0
  /** Whoever taps on and on where a button repeats doesn't mean what takes its place. */
  let isRepeating = false
  Button.noticing = SOON
  addTouchDispatcher({
    priority: 1,
    dispatchEvent: touch => {
      if (touch.type === TOUCH_END) {
        last = touch
        endedAt = host.now()
        isRepeating ||= repeats(touch.takers[0]?.node)
      }
      if (touch.type !== TOUCH_START) return true
      isRepeating &&= isNear(last!.point, touch.point) && host.now() - endedAt < PAUSE
      if (isRepeating && !repeats(nodeAt(touch.point))) return false
      const isAgain = !!last && isSecond(last, touch.point)
      return !isDeaf() && !changing().some(group => isStray(group, isAgain))
    },
  })
}

/** Something came up by itself: the taps of the next moment are meant for what was there before. */
export const deafen = (time = SURPRISE, most = time) => {
  const now = host.now()
  deaf = { until: now + time, most: now + most }
}

/** Opens a screen for which the player has not asked. */
export function surprise<Screen extends string>(
  groupName: GroupName,
  screenId: Screen,
  push: boolean,
  ...args: ArgumentsOf<Screen>
) {
  app.ui.Open(groupName, screenId, push, ...args)
  const { Current } = app.ui.getGroup(groupName)!
  if (Current?.resName === screenId) Current.isSurprise = true
}
