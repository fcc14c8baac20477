import type { Sprite } from '../draw/atlas'
import { BARS } from './bars'
import { BUTTON_KIT } from './buttons'
import { CELLS } from './cells'
import { MARKS } from './marks'
import { PANELS } from './panels'
import { PASSES } from './passes'
import { LOOT } from './pots'

/** The interface kit, "atlas-Kit": what every screen is built from. */
export const KIT: Record<string, Sprite> = {
  ...PANELS,
  ...BUTTON_KIT,
  ...BARS,
  ...CELLS,
  ...MARKS,
  ...LOOT,
  ...PASSES,
}
