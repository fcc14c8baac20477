import { app } from '@/core/app'
import { isComing } from '@/engine/coming'
import { host } from '@/engine/host'
import type { Point } from '@/engine/math'
import { addTouchDispatcher, nodesAt, TOUCH_END, TOUCH_START, type Touch } from '@/engine/touch'
import { Button } from '@/engine/widgets/button'
import { type GroupName, STANDING } from '../groups'

/*
 * A tap counts when what lies under the finger has been there, meaning the same, long enough to be seen. That takes longer
 * where nobody expected it: it came by itself, or lies where the player has just tapped something else, and didn't when he
 * tapped there before. What he has just tapped counts again at once.
 */

/** Milliseconds until he has seen what he expected, and what he didn't. */
const SEEN = 200
const NOTICED = 600
/** Whoever taps on with shorter pauses hasn't noticed anything, unless he does so for long. */
const PAUSE = 350
const LONG = 1500
/** Taps are at one place when so few units lie between them. */
const NEAR = 40
/** After so long he is told that something is on its way. */
const PATIENCE = 500

/** When the player last got something new to see, and whether it came by itself. */
let news = { at: 0, isSurprise: false }

/** Something came into sight: a screen, somebody who speaks, or what a closed screen had covered. */
export const seeAnew = (isSurprise: boolean) => {
  news = { at: host.now(), isSurprise }
}

/** A screen that is on its way into a group, or something on a screen. */
interface Awaited {
  /** Of the group. */
  name?: GroupName
  awaitedSince: number
  giveUp(): void
}

/** What the player waits for on the screens that he sees. */
export const awaitedParts = new Set<Awaited>()

/** All that the player waits for, unless it comes by itself. */
export const awaited = (): Awaited[] => [
  ...awaitedParts,
  ...app.ui.groups.filter(
    ({ name, isAwaited, Current }) => isAwaited && !Current?.isSurprise && !STANDING.includes(name),
  ),
]

/** Of these, what takes so long that he is told. */
export const late = () => awaited().filter(({ awaitedSince }) => host.now() - awaitedSince >= PATIENCE)

/** What would take a tap there. */
const takerAt = (point: Point) => nodesAt(point).find(node => !node.getComponentInParent(Button)?.passThrough)

/** Buttons of one name do the same, unless they say more. */
const meaningOf = (button?: Button | null) => (button ? `${button.node.name} ${button.deed}` : '')

export function watchTaps() {
  /** The last tap that did something, and what the player has tapped there one after the other. */
  let last = { point: { x: Infinity, y: Infinity }, at: 0, meaning: '' }
  const tapped = new Set<string>()
  /** When a finger last left the screen. */
  let leftAt = 0
  /** What fingers that are down came for, and whether they can mean it. */
  const aims = new WeakMap<Touch, { button?: Button | null; meaning: string; isMeant: boolean }>()

  const isAgain = ({ x, y }: Point) => Math.hypot(x - last.point.x, y - last.point.y) < NEAR

  function canMean(point: Point, button?: Button | null) {
    const now = host.now()
    // Whoever taps again while a screen is on its way only wonders where it is.
    if (isAgain(point) && awaited().length > late().length) return false
    const meaning = meaningOf(button)
    const cameAt = button?.cameAt ?? 0
    const isSame = isAgain(point) && meaning === last.meaning
    // It came or came to light since, but he may know it from before.
    const isOther = isAgain(point) && !isSame
    const isKnown = cameAt < last.at && tapped.has(meaning)
    const time = now - Math.max(news.at, cameAt, isOther ? last.at : 0)
    if ((isOther && !isKnown) || (news.isSurprise && news.at > last.at))
      return time >= LONG || (time >= NOTICED && now - leftAt >= PAUSE)
    return isSame || time >= SEEN
  }

  /** Has nothing come under the finger since? */
  const isUnchanged = (since: number) =>
    news.at <= since && !awaited().some(({ awaitedSince }) => awaitedSince > since)

  addTouchDispatcher({
    priority: 1,
    dispatchEvent: touch => {
      const { type, point, startedAt, owner } = touch
      if (type === TOUCH_START) {
        const taker = takerAt(point)
        const button = taker?.getComponentInParent(Button)
        const isMeant = !(taker && isComing(taker)) && canMean(point, button)
        aims.set(touch, { button, meaning: meaningOf(button), isMeant })
      }
      // Whoever scrolls or drags sees what he does.
      if (type !== TOUCH_END || owner) return true
      leftAt = host.now()
      const aim = aims.get(touch)
      if (!aim?.isMeant || !isUnchanged(startedAt) || meaningOf(aim.button) !== aim.meaning) return false
      if (!aim.button?.onClick.list.length) return true
      if (!isAgain(point)) tapped.clear()
      tapped.add(aim.meaning)
      last = { point, at: startedAt, meaning: aim.meaning }
      return true
    },
  })
}
