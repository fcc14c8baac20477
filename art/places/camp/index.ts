import type { Place } from '../../draw/place'
import { awakeAndAsleep, campfire } from './fight'
import { meadow } from './meadow'
import { PIECES } from './pieces'

/** Safes hang over the fire until they pop open; the neighbours sleep in whatever they found. */
export const place: Place = {
  stills: { 'ui/Camp/texture/meadow': { svg: meadow, height: 1600 } },
  arenas: { campfire: { svg: campfire, pieces: awakeAndAsleep } },
  atlases: { 'atlas-Campfire': { frames: PIECES } },
}
