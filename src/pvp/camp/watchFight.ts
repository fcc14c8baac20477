/*
 * Opens the battle screen for a given result, with the camp's title and background, and passes
 * `ended` on to it.
 */
import type { BattleResult } from '@/battle/battleResult'
import { app } from '@/core/app'
import { UIID } from '@/ui/uiid'

const OPTIONS = { title: 'battleUI001.营地', background: 'Battle/texture/campfire' }

/** Shows a fight around the camp. */
export const watchFight = (result: BattleResult, ended: () => void) =>
  app.ui.Open('Battle', UIID.BATTLE, true, result, ended, OPTIONS)
