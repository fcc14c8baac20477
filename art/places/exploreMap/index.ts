import type { Place } from '../../draw/place'
import { morning, SKY } from './sky'

/** A valley under a sea of sleeping clouds. */
export const place: Place = {
  stills: { 'ui/ExploreMap/texture/morning': { svg: morning, ...SKY } },
}
