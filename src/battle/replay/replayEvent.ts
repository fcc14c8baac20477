import type { EventId } from '@/engine/events'

/** What the units of a replay tell on its node, with their side. */
export const ReplayEvent = {
  REFRESH_HP: 'refresh_hp' as EventId<[side: number]>,
  REFRESH_ANGER: 'refresh_anger' as EventId<[side: number]>,
}
