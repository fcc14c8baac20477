import type { Place } from '../../draw/place'
import { GARAGE } from './pieces'
import { garage } from './room'

/** Where a monster holds up the vehicle while its chips are plugged into the workbench. */
export const place: Place = {
  stills: { 'ui/BaseVehicle/texture/garage': { svg: garage, height: 1280 } },
  atlases: { 'atlas-Garage': { frames: GARAGE } },
}
