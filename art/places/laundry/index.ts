/*
 * Registers the laundry place: one tall still of the yard, and an atlas with the clothes, the
 * patches and the sheet. The frames are drawn once when the module loads, while the yard is handed
 * over as a function.
 */
import type { Sprite } from '../../draw/atlas'
import type { Place } from '../../draw/place'
import { fixed, nine } from '../../ui/plates'
import { basket, goldenPants, linen, pants, patch, rope, soapBubble } from './clothes'
import { YARD_HEIGHT, yard } from './yard'

/**
 * The sizes must match what the drawing functions fill. Ducks and bones are 28 wide, more than the
 * usual step of 27, so they get 36 and 40 to keep their marks apart. The golden pair has a larger
 * frame than the other six.
 */
const frames: Record<string, Sprite> = {
  'pants-1': fixed(200, 176, pants('#ff8fae', 'hearts', '#fff')),
  'pants-2': fixed(200, 176, pants('#4fb8f0', 'ducks', '#ffe45a', 36)),
  'pants-3': fixed(200, 176, pants('#7fd05a', 'dots', '#f4ffd8')),
  'pants-4': fixed(200, 176, pants('#ff9a3e', 'stars', '#fff3b0', 32)),
  'pants-5': fixed(200, 176, pants('#b884f0', 'bones', '#fff', 40)),
  'pants-6': fixed(200, 176, pants('#f4685a', 'stripes', '#fff0d8')),
  'pants-7': fixed(440, 330, goldenPants()),
  rope: fixed(720, 40, rope()),
  basket: fixed(220, 210, basket()),
  bubble: fixed(64, 64, soapBubble()),
  linen: nine(200, 200, [56, 74, 56, 30], linen()),
  'patch-on': fixed(136, 120, patch('#ffb92e')),
  'patch-off': fixed(136, 120, patch('#5f82c8')),
}

/** The first week: clean pants for every day hang in the yard, and the seventh pair is golden. */
export const place: Place = {
  stills: { 'ui/Activity/texture/yard': { svg: yard, height: YARD_HEIGHT } },
  atlases: { 'atlas-Laundry': { frames } },
}
