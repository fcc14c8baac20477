import type { Place } from '../../draw/place'
import { CAB } from './pieces'
import { ROAD, road } from './road'

/** The driver's cab of the bus: whoever wants to talk steps before the windscreen. Talks call the view "a". */
export const place: Place = {
  stills: { 'ui/a': { svg: road, ...ROAD, scale: 1 } },
  atlases: { 'atlas-Cab': { frames: CAB } },
}
