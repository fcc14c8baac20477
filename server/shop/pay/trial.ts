import type { BattleResult } from '@/battle/battleResult'
import { seeded } from '@/battle/rules/random'
import { CS_TestHero } from '@/shop/pay/messages'
import { battle } from '../../battle/battle'
import { heroes } from '../../battle/sides'
import { on } from '../../game/handlers'

/** Those who come with the first top-ups and two friends, against five who didn't expect them. */
const SQUAD = [3520200, 3520212, 3520216, 3520209, 3520201]
const OTHERS = [3520100, 3520203, 3520101, 3520205, 3520102]

let fought: BattleResult | undefined

/** What the partners on offer can do. It is always the same fight, so it is fought once for all who ask. */
on(CS_TestHero, () => {
  fought ??= battle(heroes(SQUAD, 60), heroes(OTHERS, 60), seeded(1)).result
  return fought
})
