import type { Place } from '../../draw/place'
import { alley } from './alley'
import { LAUNDRY } from './laundry'

/** Washing day: a line runs from each friend's window to the terrace. */
export const place: Place = {
  stills: { 'ui/Friend/texture/alley': { svg: alley, height: 1600, scale: 1 } },
  atlases: { 'atlas-Alley': { frames: LAUNDRY, scale: 2 } },
}
