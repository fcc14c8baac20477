import type { EventTarget } from '@/engine/events'
import { GuideEvent } from '@/ui/guide/guideEvent'

/** No story and no lessons for a newcomer: the battle calls for them, and nobody hears it. */
export function skipGuide(gameEvent: EventTarget) {
  const emit = gameEvent.emit.bind(gameEvent)
  gameEvent.emit = (event, ...args) => {
    if (event !== GuideEvent.TRIGGER) emit(event, ...args)
  }
}
