import type { Place } from '../../draw/place'
import { PREMIERE } from './pieces'
import { EVENING, GROUND } from './scenery'

/** A car park at dusk that plays first night: recruits arrive on a red carpet. */
export const place: Place = {
  stills: { 'ui/Recruit/texture/premiere': EVENING, 'ui/Recruit/texture/premiere-ground': GROUND },
  atlases: { 'atlas-Premiere': { frames: PREMIERE } },
}
