/*
 * Lets a player look into his bag, use an item, or take one of the things that an item offers. The
 * item's type picks a function in `uses`, which pays for it and returns what the handler adds to
 * its answer. Items with a choice go through their own request instead, and each handler refuses
 * the types of the other.
 */
import * as goods from '@/config/goods'
import type { TableRecord } from '@/config/schema'
import { tables } from '@/core/app'
import { MINUTE } from '@/core/dates'
import { MsgId_SynthesisPartner } from '@/partner/messages'
import { BagDataType, PropType } from '@/player/bag/goods'
import type { SC_USE_ITEM_REWARD } from '@/player/bag/messages'
import * as MSG_BAG from '@/player/bag/messages'
import { choose, merge, rollTimes } from '../game/drops'
import { on } from '../game/handlers'
import { Code, checkCount, refuse } from '../game/refusal'
import type { Role } from '../game/role'
import { openChests } from './chest'
import { useBattery } from './drone'
import { findsIn } from './idle/profit'

on(MSG_BAG.CS_BAG_INFO, (role, { typ }) => {
  // The number is checked first, because `in` also finds inherited names: 'constructor' would pass
  // as a kind of goods.
  if (!Number.isInteger(typ) || !(typ in BagDataType)) refuse(Code.NoSuchItem)
  return { typ, goods: role.bag.list(typ) }
})

type Item = TableRecord<'prop_stencil'>
type Rewards = { drop?: SC_USE_ITEM_REWARD['drop'] }

type Use = (role: Role, item: Item, num: number) => Rewards

/** What each type of item does when it is used. It also takes the items from the bag. */
const uses: Partial<Record<number, Use | null>> = {
  [PropType.PACK](role, { id, value }, num) {
    role.bag.pay([id, num])
    return { drop: role.give(rollTimes(value, num, role.server.random)) }
  },

  // One request makes one partner, whatever `num` says. Ownership is checked before the fragments
  // are paid, so this refusal costs nothing.
  [PropType.FRAGMENT](role, { id, value, value2 }) {
    if (role.bag.count(value)) refuse(Code.AlreadyOwned)
    role.bag.pay([id, value2])
    role.bag.add(value, 1)
    role.push(MsgId_SynthesisPartner, { cid: value })
    return {}
  },

  /** `CS_BAG_SELECT_ITEM` says what the player takes. */
  [PropType.CHOICE]: null,

  [PropType.SUPPLY_CHEST](role, { id, value }, num) {
    openChests(role, id, value, num)
    return {}
  },

  [PropType.BATTERY](role, { id, value }, num) {
    role.bag.pay([id, num])
    useBattery(role, value, num)
    return {}
  },

  [PropType.IDLE_CASH](role, { id, value }, num) {
    role.bag.pay([id, num])
    // Each item is worth `value` minutes on the present stage: two of 60 bring the cash of 120.
    // Other finds are left out, and the bonuses of cards and VIP levels don't count here.
    const cash = findsIn(role, value * MINUTE * num).filter(({ key }) => key === goods.cash)
    return { drop: role.give(cash) }
  },
} satisfies Record<PropType, Use | null>

const itemOf = (cid: number) => tables.prop_stencil.find(cid) ?? refuse(Code.NoSuchItem)
const checkUse = ({ numLimit }: Item, num: number) => checkCount(num, numLimit > 0 ? numLimit : undefined)

on(MSG_BAG.CS_BAG_USE_ITEM, (role, { cid, num }) => {
  const item = itemOf(cid)
  const use = uses[item.type] ?? refuse(Code.NotUsable)
  return { cid, ...use(role, item, checkUse(item, num)) }
})

on(MSG_BAG.CS_BAG_SELECT_ITEM, (role, { cid, idx, num }) => {
  const item = itemOf(cid)
  if (item.type !== PropType.CHOICE) refuse(Code.NotUsable)
  // A choice that doesn't exist is refused here, while the item is still in the bag.
  const chosen = choose(item.value, idx, checkUse(item, num))
  role.bag.pay([cid, num])
  return { drop: role.give(merge([chosen])) }
})
