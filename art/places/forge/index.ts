import type { Place } from '../../draw/place'
import { CELLAR_HEIGHT, forgeCellar } from './cellar'
import { FORGE } from './pieces'

/** In the museum's cellar a furnace with a moustache eats tickets and makes relics. */
export const place: Place = {
  stills: { 'ui/MakeHoly/texture/cellar': { svg: forgeCellar, height: CELLAR_HEIGHT } },
  atlases: { 'atlas-Forge': { frames: FORGE } },
}
