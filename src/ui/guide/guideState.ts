import { app } from '@/core/app'
import { UIID } from '@/ui/uiid'

/** What the tutorial is doing. Neither: it rests, or waits for a control. */
export const guide = {
  /** It shows a step, or is on its way to the next. */
  isRunning: false,
  /** Somebody has something to say as soon as the player is free. */
  isTalkDue: false,
}

/** Is a player being led right now? */
export const get_guide_state = () =>
  guide.isRunning || app.ui.getGroup('Box')?.Current?.resName === UIID.StoryView
