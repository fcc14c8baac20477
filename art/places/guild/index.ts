/*
 * Registers every picture of the guild under the name it is asked for by. Backgrounds are handed
 * over as functions, not yet drawn, while the atlas frames are records already filled by their
 * modules. The yard has its own height, and the hall also brings a `top`, because HALL is spread
 * into its entry.
 */
import type { Place } from '../../draw/place'
import { caseBoard, DIARY } from './diary'
import { doorstep, kitchen } from './entrance'
import { firstRow, ring } from './fight'
import { FURNITURE } from './furniture'
import { GYM, gym } from './gym'
import { fireHall, HALL } from './hall'
import { PINNED } from './pinned'
import { cork, hallway, ROOM_HEIGHT, store } from './rooms'
import { fireYard, YARD_HEIGHT } from './yard'

/**
 * Common settings for rooms that start at 0 and share one height.
 */
const room = (svg: () => string) => ({ svg, height: ROOM_HEIGHT, scale: 1 })

/** An old fire station in the evening. The boss waits outside the gate; he is fought in the yard behind. */
export const place: Place = {
  stills: {
    'ui/Guild/texture/hall': { svg: fireHall, ...HALL },
    'ui/Guild/texture/yard': { svg: fireYard, height: YARD_HEIGHT },
    'ui/Guild/texture/hallway': room(hallway),
    'ui/Guild/texture/cork': room(cork),
    'ui/Guild/texture/case': room(caseBoard),
    'ui/Guild/texture/doorstep': room(doorstep),
    'ui/Guild/texture/kitchen': room(kitchen),
    'ui/Guild/texture/gym': room(gym),
    'ui/Guild/texture/store': room(store),
  },
  arenas: { ring: { svg: ring, pieces: { firstRow } } },
  atlases: {
    'atlas-Guild': { frames: { ...FURNITURE, ...PINNED } },
    'atlas-GuildDiary': { frames: DIARY },
    'atlas-GuildGym': { frames: GYM },
  },
}
