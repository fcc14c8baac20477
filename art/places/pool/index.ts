/*
 * Registers the pool's two stills, its two fight scenes with their moving pieces, and the atlas of
 * ARENA sprites. The scenes are passed as functions, the pieces as finished drawings.
 */
import type { Place } from '../../draw/place'
import { cabins, pool } from './bath'
import { boardwalk, crab, floating, raft } from './fight'
import { ARENA } from './pieces'

const HEIGHT = 1600

/** Players meet at the public pool. */
export const place: Place = {
  stills: {
    'ui/Arena/texture/pool': { svg: pool, height: HEIGHT },
    'ui/Arena/texture/cabins': { svg: cabins, height: HEIGHT },
  },
  arenas: {
    pool: { svg: raft, pieces: floating },
    boardwalk: { svg: boardwalk, pieces: { crab } },
  },
  atlases: { 'atlas-Arena': { frames: ARENA } },
}
