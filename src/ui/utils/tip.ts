import { app } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'

/** Tells the player something in passing. */
export const tip = (langId: string, ...args: unknown[]) => {
  app.gameEvent.emit(GameEvent.TIPS, app.localization.get_text(langId, ...args))
}
