/*
 * Makes a back and a front picture for each trader in TRADERS, so a new entry there gets its truck
 * without a change here, and adds one tail that all of them share.
 */
import type { Place, Still } from '../../draw/place'
import { MARKET } from './shelves'
import { TRADERS } from './traders'
import { truckBack, truckFront, truckTail } from './trucks'

const trucks = Object.keys(TRADERS).flatMap((name): [string, Still][] => [
  [`ui/Shop/texture/${name}-back`, { svg: () => truckBack(name), height: 1772, scale: 1 }],
  [`ui/Shop/texture/${name}-front`, { svg: () => truckFront(name), height: 500, clear: true }],
])

/** The night market: whatever you need fell off a truck. */
export const place: Place = {
  stills: {
    ...Object.fromEntries(trucks),
    'ui/Shop/texture/tail': { svg: truckTail, height: 180, clear: true },
  },
  atlases: { 'atlas-Market': { frames: MARKET } },
}
