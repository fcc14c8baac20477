import type { Place } from '../../draw/place'
import { DROP } from './drop'
import { DROP_HEIGHT, dropZone } from './dropZone'

/** A meadow on which supplies land. */
export const place: Place = {
  stills: { 'ui/SupplyChest/texture/drop-zone': { svg: dropZone, height: DROP_HEIGHT } },
  atlases: { 'atlas-Drop': { frames: DROP, scale: 2 } },
}
