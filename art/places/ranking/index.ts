import type { Place } from '../../draw/place'
import { DINER } from './pieces'
import { diner } from './wall'

/** The snack bar keeps photos of its best: everybody is employee of the month. */
export const place: Place = {
  stills: { 'ui/RankingList/texture/diner': { svg: diner, height: 1600, scale: 1 } },
  atlases: { 'atlas-Diner': { frames: DINER, scale: 2 } },
}
