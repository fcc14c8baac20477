import type { Place } from '../../draw/place'
import { firstRow, ring } from './fight'
import { FURNITURE } from './furniture'
import { fireHall, HALL } from './hall'
import { PINNED } from './pinned'
import { blueprint, cork, hallway, ROOM_HEIGHT, store } from './rooms'
import { fireYard, YARD_HEIGHT } from './yard'

const room = (svg: () => string) => ({ svg, height: ROOM_HEIGHT, scale: 1 })

/** An old fire station in the evening. The boss waits outside the gate; he is fought in the yard behind. */
export const place: Place = {
  stills: {
    'ui/Guild/texture/hall': { svg: fireHall, ...HALL },
    'ui/Guild/texture/yard': { svg: fireYard, height: YARD_HEIGHT },
    'ui/Guild/texture/hallway': room(hallway),
    'ui/Guild/texture/cork': room(cork),
    'ui/Guild/texture/blueprint': room(blueprint),
    'ui/Guild/texture/store': room(store),
  },
  arenas: { ring: { svg: ring, pieces: { firstRow } } },
  atlases: { 'atlas-Guild': { frames: { ...FURNITURE, ...PINNED } } },
}
