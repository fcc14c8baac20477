import type { Place } from '../../draw/place'
import { chewing, hippo } from './hippo'
import { heroRoofs, ROOFS_HEIGHT } from './roofs'

const head = { width: 760, height: 800, clear: true }

/** A hippo with a cape calls heroes from the roof; some still wait in its mouth. */
export const place: Place = {
  stills: {
    'ui/Activity/texture/hero-roofs': { svg: heroRoofs, height: ROOFS_HEIGHT, scale: 1 },
    'ui/Activity/texture/hippo': { svg: hippo, ...head },
    'ui/Activity/texture/hippo-chewing': { svg: chewing, ...head },
  },
}
