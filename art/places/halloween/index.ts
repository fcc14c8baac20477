/*
 * Lists the pictures of this place by texture path and atlas name. The stills hand over their
 * drawing functions uncalled, while the two ghosts are drawn as soon as this module loads.
 */
import type { Place } from '../../draw/place'
import { fixed } from '../../ui/plates'
import { sheetGhost } from './ghost'
import { NIGHT_HEIGHT, pumpkinNight } from './night'
import { chewing, pumpkin, tongue } from './pumpkin'

/**
 * Both pumpkins share one canvas, so that swapping one for the other doesn't move the body.
 */
const head = { width: 760, height: 800, clear: true }

/** A pumpkin on truck tyres has swallowed a party. */
export const place: Place = {
  stills: {
    'ui/Activity/texture/pumpkin-night': { svg: pumpkinNight, height: NIGHT_HEIGHT, scale: 1 },
    'ui/Activity/texture/pumpkin': { svg: pumpkin, ...head },
    'ui/Activity/texture/pumpkin-chewing': { svg: chewing, ...head },
    'ui/Activity/texture/tongue': { svg: tongue, width: 700, height: 300, clear: true },
  },
  atlases: {
    'atlas-Halloween': {
      frames: {
        'ghost-white': fixed(150, 210, sheetGhost()),
        'ghost-mint': fixed(150, 210, sheetGhost('#c8f4e0', '#ffb52e')),
      },
    },
  },
}
