import type { Place } from '../../draw/place'
import { fixed } from '../../ui/plates'
import { ROOF, tent } from './tent'
import { hub, jack, pointer, rim, tyre } from './tyre'

/** A monster truck's wheel in the ring of a circus tent. */
export const place: Place = {
  stills: {
    'ui/Activity/texture/tent': { svg: tent, top: ROOF, height: 1560 - ROOF },
    'ui/Activity/texture/tyre': { svg: tyre, width: 700, height: 700, clear: true },
  },
  atlases: {
    'atlas-Wheel': {
      frames: {
        rim: fixed(420, 420, rim()),
        jack: fixed(300, 170, jack()),
        pointer: fixed(90, 150, pointer()),
        hub: fixed(92, 92, hub()),
      },
    },
  },
}
