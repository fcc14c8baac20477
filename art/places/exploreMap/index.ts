import type { Place } from '../../draw/place'
import { MAP } from '../../ui/map'
import { CLOUDS, SEA_TILES } from './clouds'
import { HOME, POINTS } from './points'
import { morning, SKY } from './sky'
import { VALLEY, valley } from './valley'

/** A valley under a sea of sleeping clouds. */
export const place: Place = {
  stills: {
    'ui/ExploreMap/texture/morning': { svg: morning, ...SKY },
    'map/map001/ground': { svg: valley, ...VALLEY },
  },
  atlases: {
    'atlas-Map': { frames: { ...MAP, ...CLOUDS, ...POINTS, home: HOME } },
    'atlas-Sea': { frames: SEA_TILES },
  },
}
