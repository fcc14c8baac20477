import { tables } from '@/core/app'
import type { Drop } from '@/net/messages'

/** Whom a reward brings. A partner whom the player has already comes as his fragments. */
export const partnerOf = ({ key }: Drop) =>
  tables.pet.getDataList().find(({ id, petUpstarcost }) => id === key || petUpstarcost[0] === key)

export const bestPartner = (drops: Drop[]) =>
  drops
    .flatMap(drop => partnerOf(drop) ?? [])
    .sort((a, b) => b.quality - a.quality || b.id - a.id)
    .at(0)
