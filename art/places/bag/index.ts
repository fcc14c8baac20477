import type { Place } from '../../draw/place'
import { LINING, lining, OUTSIDE_HEIGHT, outside } from './inside'
import { RUCKSACK } from './pieces'

/** The player sits in his rucksack and looks up. */
export const place: Place = {
  stills: {
    'ui/Bag/texture/outside': { svg: outside, height: OUTSIDE_HEIGHT, scale: 1 },
    'ui/Bag/texture/lining': { svg: lining, ...LINING, clear: true },
  },
  atlases: { 'atlas-Rucksack': { frames: RUCKSACK } },
}
