/*
 * Fetches and opens the config tables, then puts the developers' page at the centre of the screen.
 */
import { openTables } from '@/config/pack'
import { setTables } from '@/core/app'
import { BaseProcedure } from '@/core/procedure'
import { instantiate } from '@/engine/layout'
import { screen } from '@/engine/screen'
import { developerPage } from './layout'

/** Shows the developers' page in place of the game. */
export class DeveloperProcedure extends BaseProcedure {
  override async onInit(done: () => void) {
    const tables = await fetch('/data/tables.txt')
    setTables(openTables(new Uint8Array(await tables.arrayBuffer())))
    // Comes last, so that the tables are set before the procedure reports itself ready.
    done()
  }

  override onEnter() {
    const node = instantiate(developerPage)
    screen.scene.addChild(node)
    node.worldPosition = screen.center
  }
}
