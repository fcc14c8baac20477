import type { Place } from '../../draw/place'
import { BACK, BACKS, PUPPETS } from './pages'
import { LATER, STAGE } from './stage'

/** How the world ended, played with paper puppets in a cardboard box. */
export const place: Place = {
  stills: Object.fromEntries(
    Object.entries(BACKS).map(([name, svg]) => [`ui/Battle/texture/${name}`, { svg, ...BACK }]),
  ),
  atlases: { 'atlas-Story': { frames: { ...STAGE, ...PUPPETS, ...LATER }, scale: 1.25 } },
}
