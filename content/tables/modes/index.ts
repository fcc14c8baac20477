import { Shortcut } from '@/config/shortcut'
import type { Tables } from '../../rows'
import * as bosses from './bosses'
import * as camp from './camp'
import * as explore from './explore'
import * as resources from './resources'
import * as tower from './tower'

export { texts } from './words'

/** Picture and jump of each entry of the challenge hub. */
const hub: [picture: string, jump: Shortcut][] = [
  ['motian010', Shortcut.TOWER],
  ['motian010C', Shortcut.LOCAL_ARENA],
  ['motian010B', Shortcut.WORLD_BOSS],
  ['motian010E', Shortcut.EXPLORE],
  ['motian010F', Shortcut.RESOURCE_GRAB],
  ['motian010H', Shortcut.ARENA],
]

/** New drops of this group take ids from 8410000 up to 8419999. */
export const tables: Tables = {
  ...camp.tables,
  ...explore.tables,
  ...resources.tables,
  ...tower.tables,
  ...bosses.tables,
  duplication_stencil: [...explore.stages, ...bosses.stages, ...tower.stages],
  drop_c: [...camp.drops, ...explore.drops, ...resources.drops, ...tower.drops, ...bosses.drops],

  duplication_root_cfg: hub.map(([picture, jump_id], i) => ({
    id: i + 1,
    icon: `atlas-ExploreList:${picture}`,
    jump_id,
  })),
}
