import type { Place } from '../../draw/place'
import { CANS } from './cans'
import { roof } from './roof'

/** The tin can exchange above the roofs: all hang on one string. */
export const place: Place = {
  stills: { 'ui/Chat/texture/roof': { svg: roof, height: 1600, scale: 1 } },
  atlases: { 'atlas-Cans': { frames: CANS, scale: 2 } },
}
