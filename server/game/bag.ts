import { itemTable, typeCodes } from '@/config/itemTables'
import { tables } from '@/core/app'
import type { Drop } from '@/net/messages'
import { BagDataType, type BagRecord, type GoodsData, updateKey } from '@/player/bag/goods'
import { MsgId_BagUpdate, type SC_BAG_UPDATE } from '@/player/bag/messages'
import { currencyFields } from '@/player/currencies'
import { missing } from './currencies'
import { onFind } from './moments'
import { Code, refuse } from './refusal'
import type { Role } from './role'
import { eachUpToDate } from './upToDate'

const { BT_GOODS, BT_PET } = BagDataType

type Maker = (role: Role, cid: number) => BagRecord & { id: number }
const makers = new Map<BagDataType, Maker>()

/** Goods of this kind are no stacks: each has a record of its own, made by `maker`. */
export const makes = (kind: BagDataType, maker: Maker) => {
  makers.set(kind, maker)
}

/** Currencies that have no place in the role record lie among the goods. */
export function kindOf(cid: number): BagDataType | undefined {
  const table = itemTable(cid)
  return table === 'currency' ? BT_GOODS : table && typeCodes[table]
}

/** What a role owns. The client hears of every change before the next reply. */
export class Bag {
  private added = new Map<BagDataType, BagRecord[]>()
  private counts = new Map<BagDataType, Map<number, number>>()

  constructor(private readonly role: Role) {}

  private get lists() {
    return this.role.record.bag
  }

  /** All records of a kind. Change the records, not the list. */
  list<T extends BagRecord = BagRecord>(kind: BagDataType) {
    this.lists[kind] ??= []
    const make = makers.get(kind)
    if (make) eachUpToDate(this.lists[kind], ({ cid }) => make(this.role, cid), `bag/${kind}`)
    return this.lists[kind] as T[]
  }

  /** How many of an item there are, whether in the bag or in the role record. */
  count(cid: number): number {
    const field = currencyFields[cid]
    if (field) return this.role.info[field]
    const kind = kindOf(cid)
    if (!kind) return 0
    const same = this.list(kind).filter(record => record.cid === cid)
    return makers.has(kind) ? same.length : ((same[0] as GoodsData)?.num ?? 0)
  }

  add(cid: number, num: number) {
    const field = currencyFields[cid]
    const kind = kindOf(cid)
    if (field) this.role.info[field] += num
    else if (!kind) throw new Error(`there is no item ${cid}`)
    else if (makers.has(kind))
      for (let i = 0; i < num; i++) this.addRecord(kind, makers.get(kind)!(this.role, cid))
    else this.setStack(kind, cid, this.count(cid) + num)
    onFind.run(this.role, cid)
  }

  /** Takes what something costs, all of it or nothing: with too little the request is refused. */
  pay(...costs: [cid: number, num: number][]) {
    const sums = new Map<number, number>()
    for (const [cid, num] of costs) sums.set(cid, (sums.get(cid) ?? 0) + num)
    for (const [cid, num] of sums) {
      const field = currencyFields[cid]
      if (this.count(cid) < num) refuse(field ? missing[field] : Code.NotEnough)
    }
    for (const [cid, num] of sums) {
      const field = currencyFields[cid]
      if (field) this.role.info[field] -= num
      else this.setStack(kindOf(cid)!, cid, this.count(cid) - num)
    }
  }

  addRecord(kind: BagDataType, record: BagRecord) {
    this.list(kind).push(record)
    this.added.set(kind, [...(this.added.get(kind) ?? []), record])
  }

  removeRecord(kind: BagDataType, record: BagRecord) {
    this.lists[kind] = this.list(kind).filter(other => other !== record)
    const added = this.added.get(kind)
    if (added?.includes(record)) {
      this.added.set(
        kind,
        added.filter(other => other !== record),
      )
    } else this.noteCount(kind, updateKey(kind, record), 0)
  }

  /** What the client does not know yet. */
  takeChanges(): SC_BAG_UPDATE | null {
    const add = [...this.added].filter(([, goods]) => goods.length).map(([typ, goods]) => ({ typ, goods }))
    const up = [...this.counts].map(([typ, counts]) => ({
      typ,
      goods: [...counts].map(([key, val]) => ({ key, val })),
    }))
    this.added.clear()
    this.counts.clear()
    return add.length || up.length ? { mi: MsgId_BagUpdate, code: 0, add, up } : null
  }

  private setStack(kind: BagDataType, cid: number, num: number) {
    const stack = this.list<GoodsData>(kind).find(record => record.cid === cid)
    if (!stack) return this.addRecord(kind, { cid, num, typ: kind } as GoodsData)
    if (num <= 0) return this.removeRecord(kind, stack)
    stack.num = num
    if (!this.added.get(kind)?.includes(stack)) this.noteCount(kind, cid, num)
  }

  private noteCount(kind: BagDataType, key: number, num: number) {
    const counts = this.counts.get(kind) ?? new Map<number, number>()
    this.counts.set(kind, counts.set(key, num))
  }
}

/** Fragments that a partner is worth to somebody who has him already. */
function fragmentsFor(partner: number): Drop {
  const chip = tables.pet.get(partner)!.petUpstarcost[0]
  return { key: chip, val: tables.prop_stencil.get(chip)!.value2, typ: BT_GOODS }
}

/** Puts rewards into the bag and tells what they became: a partner who is there already comes as fragments. */
export function receive(bag: Bag, drops: Drop[]) {
  return drops.flatMap(drop => {
    const { key, val } = drop
    if (kindOf(key) !== BT_PET) {
      bag.add(key, val)
      return [drop]
    }
    const isNew = bag.count(key) === 0
    if (isNew) bag.add(key, 1)
    const again = isNew ? val - 1 : val
    const fragments = fragmentsFor(key)
    if (again) bag.add(fragments.key, fragments.val * again)
    return [
      ...(isNew ? [{ ...drop, val: 1 }] : []),
      ...(again ? [{ ...fragments, val: fragments.val * again }] : []),
    ]
  })
}
