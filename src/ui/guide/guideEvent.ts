import type { EventId } from '@/engine/events'

/** Leads to the levels, in `guide_stencil`. Defeats call for it. */
export const CASH_LESSON = 9700120

/** What the tutorial hears and says on `app.gameEvent`. */
export const GuideEvent = {
  /** Begins a chain of steps: the id of the first one. */
  TRIGGER: 'guide_trigger' as EventId<[step: number]>,
  /** A stage was lost. */
  LOST: 'guide_lost' as EventId,
  /** A control that a step can point at appeared: its tag. */
  ACTIVE_TAG: 'active_tag' as EventId<[tag: string]>,
  /** A step is shown. */
  GUIDE_START: 'guide_start' as EventId,
  /** A chain is over. */
  GUIDE_END: 'guide_end' as EventId,
}
