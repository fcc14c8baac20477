import type { Place } from '../../draw/place'
import { DESK_HEIGHT, desk } from './desk'
import { ALBUM } from './pieces'

/** A sticker album of all partners, relics and looks; a bookworm lives in it. */
export const place: Place = {
  stills: { 'ui/HandBook/texture/desk': { svg: desk, height: DESK_HEIGHT, scale: 1 } },
  atlases: { 'atlas-Album': { frames: ALBUM } },
}
