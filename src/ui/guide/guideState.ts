import { app } from '@/core/app'
import { UIID } from '@/ui/uiid'

export const guide = {
  /** The tutorial shows a step, or is on its way to the next. Else it rests, or waits for the player or a control. */
  isRunning: false,
}

/** Is a player being led right now? */
export const get_guide_state = () =>
  guide.isRunning || app.ui.getGroup('Box')?.Current?.resName === UIID.StoryView
