import { openTables } from '@/config/pack'
import { setTables } from '@/core/app'
import { BaseProcedure } from '@/core/procedure'
import { instantiate } from '@/engine/layout'
import { screen } from '@/engine/screen'
import { developerPage } from './page'

/** Shows the developers' page in place of the game. */
export class DeveloperProcedure extends BaseProcedure {
  override async onInit(done: () => void) {
    const packed = await fetch('/data/tables.json')
    setTables(openTables(await packed.json()))
    done()
  }

  override onEnter() {
    const node = instantiate(developerPage)
    screen.scene.addChild(node)
    node.worldPosition = screen.center
  }
}
