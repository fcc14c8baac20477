import type { Place } from '../../draw/place'
import { HALL_HEIGHT, museumHall } from './hall'
import { MUSEUM } from './pieces'

/** Priceless antiques, and a school of monsters that has to look at them. */
export const place: Place = {
  stills: { 'ui/Equipment/texture/museum': { svg: museumHall, height: HALL_HEIGHT, scale: 1 } },
  atlases: { 'atlas-Museum': { frames: MUSEUM } },
}
