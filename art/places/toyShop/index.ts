import type { Place } from '../../draw/place'
import { TOYS } from './packages'
import { packagePrint, SHOP_HEIGHT, toyShop } from './shop'

/** Where the squad gets its gear, packed like toys. */
export const place: Place = {
  stills: {
    'ui/Equipment/texture/shop': { svg: toyShop, height: SHOP_HEIGHT },
    'ui/Equipment/texture/package': { svg: packagePrint, height: 1400 },
  },
  atlases: { 'atlas-Toys': { frames: TOYS } },
}
