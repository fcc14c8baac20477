/*
 * Fights the same two teams over and over with different seeds, to measure speed and record size.
 */
import { seeded } from '@/battle/rules/random'
import { openTables, packTables } from '@/config/pack'
import { setTables } from '@/core/app'
import { rows } from '../../content'
import { battle } from '../../server/battle/battle'
import { heroes } from '../../server/battle/sides'

const BATTLES = 2000
const ONE = [3520100, 3520101, 3520102, 3520200, 3520201]
const OTHER = [3520203, 3520205, 3520208, 3520209, 3520212]

/** How many battles a second one server fights, and how large their records are in KB. */
export function measureBattles() {
  setTables(openTables(packTables(rows)))
  const fight = (seed: number) => battle(heroes(ONE, 100), heroes(OTHER, 100), seeded(seed)).result
  // These 200 fights go unmeasured, so that the engine has compiled the busy code before the clock
  // starts.
  for (let seed = 0; seed < 200; seed++) fight(seed)
  const begun = performance.now()
  let size = 0
  for (let seed = 0; seed < BATTLES; seed++) size += JSON.stringify(fight(seed)).length
  // 2000 battles in 4000 ms make 500 a second, the time for JSON included.
  return { perSecond: (1000 * BATTLES) / (performance.now() - begun), size: size / BATTLES / 1024 }
}
