import type { BattleResult } from '@/battle/battleResult'
import type { CloseType, ReplayOptions } from '@/battle/replay/battleUI'
import type { DamageInfo } from '@/battle/replay/results'
import { app } from '@/core/app'
import type { Component } from '@/engine/component'
import { AFTER_UPDATE, director } from '@/engine/director'
import type { Id, SC_Base } from '@/net/messages'
import { UIID } from './uiid'

let isAsked = false
/** Results that the player looks at, or soon will; whoever skips his fights sees them on the page itself. */
export const results = new Set<{ isSeen: boolean }>()

const seesResult = () => [...results].some(({ isSeen }) => isSeen)

/** Does the player wait for a fight, watch one, or see how it ended? */
export const isFighting = () =>
  isAsked ||
  results.size > 0 ||
  app.ui.hasGroupOpen('Battle') ||
  app.ui.getGroup('Box')?.Current?.resName === UIID.BATTLE

/** Asks for a fight. Nobody pays for another one before he has seen it. */
export function askFight<Reply extends SC_Base>(
  request: { mi: Id<Reply> },
  show?: (reply: Reply) => void,
  refused?: (code: number) => void,
) {
  if (isFighting()) return
  isAsked = true
  app.net.ask(
    request,
    reply => {
      isAsked = false
      show?.(reply)
    },
    code => {
      isAsked = false
      refused?.(code)
    },
  )
}

/** Plays the record of a fight. Tells how the player left it once it is over, also when something else took its place. */
export async function watchFight(
  result: BattleResult,
  options: ReplayOptions = {},
  damageInfo?: DamageInfo,
  group: 'Battle' | 'Box' = 'Battle',
) {
  let way = 0 as CloseType
  const left = (type: CloseType) => {
    way = type
  }
  await app.ui.Open(group, UIID.BATTLE, true, result, left, options, damageInfo)
  return way
}

const waiting: { act: () => void; page?: Component }[] = []
let wasFighting = false

/**
 * Does something once the player has seen his fight, such as closing pages unasked. What tells on a `page` how it ended comes
 * as soon as he sees the result: that hides the page until its new pictures are there. On a closed page it never comes.
 */
export function afterFight(act: () => void, page?: Component) {
  waiting.push({ act, page })
  director.on(AFTER_UPDATE, goOn)
  goOn()
}

function goOn() {
  // Whoever asked for the fight goes on first, perhaps to the next one.
  const isOver = !isFighting() && !wasFighting
  wasFighting = isFighting()
  for (const next of waiting.splice(0)) {
    const { act, page } = next
    const isDue = isOver || (page && seesResult())
    if (!isDue) waiting.push(next)
    else if (!page || page.isRunning) act.call(page)
  }
  if (!waiting.length) director.off(AFTER_UPDATE, goOn)
}
