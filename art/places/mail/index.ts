import type { Place } from '../../draw/place'
import { POST } from './letters'
import { post } from './shelf'

/** The letter box ate the mail. Now he puts his tongue out, and the letters lie on it. */
export const place: Place = {
  stills: { 'ui/Mail/texture/post': { svg: post, height: 1600, scale: 1 } },
  atlases: { 'atlas-Post': { frames: POST, scale: 2 } },
}
