import { logger } from '@/core/logger'
import { View } from '@/engine/component'
import type { TileLayer } from '@/engine/tileLayer'

/** Puts a tile onto a map that has none there. */
export class TiledMapTest extends View {
  tiledLayer!: TileLayer

  override start() {
    const tile = this.tiledLayer.getTile(1, 0)
    logger.debug('v2: ', tile)
    tile.id = 3
  }
}
