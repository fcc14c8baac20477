import type { BattleResult } from '@/battle/battleResult'
import type { CloseType, ReplayOptions } from '@/battle/replay/battleUI'
import type { DamageInfo } from '@/battle/replay/results'
import { app } from '@/core/app'
import type { Id, SC_Base } from '@/net/messages'
import { UIID } from './uiid'

let isAsked = false

export const isFighting = () => isAsked || app.ui.hasGroupOpen('Battle')

/** Asks for a fight. Nobody pays for another one before he has seen it. */
export function askFight<Reply extends SC_Base>(
  request: { mi: Id<Reply> },
  show?: (reply: Reply) => void,
  refused?: () => void,
) {
  if (isFighting()) return
  isAsked = true
  app.net.ask(
    request,
    reply => {
      isAsked = false
      show?.(reply)
    },
    () => {
      isAsked = false
      refused?.()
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
