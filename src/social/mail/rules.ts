import * as goods from '@/config/goods'
import { tables } from '@/core/app'
import { MAIL_READ_STATE, type Mail } from './messages'

/** Above this the oldest go that may go. */
export const MAX_MAIL_NUM = 100
/** Days until a letter crumbles. */
export const MAX_EXIST_DAY = 30

/** Something in the envelope. */
export interface MailItemData {
  cid: number
  num: number
  typ: number
}

const money = (cid: number, num: number) =>
  num > 0 ? [{ cid, num, typ: tables.currency.get(cid)!.type }] : []

/** All that a letter brings: its own and its template's. */
export function rewardsOf({ mny = 0, tre = 0, drop = [], cid = 0 }: Mail): MailItemData[] {
  const dropId = tables.mail_stencil.find(cid)?.dropId
  const gift = dropId ? tables.drop_c.get(dropId) : undefined
  return [
    ...money(goods.cash, mny),
    ...money(goods.gold, tre),
    ...drop.map(({ key, val, typ }) => ({ cid: key, num: val, typ })),
    ...(gift?.item ?? []).map((item, i) => ({ cid: item, num: gift!.num[i], typ: gift!.type[i] })),
  ]
}

/** Read and emptied, it may go. */
export const isDone = ({ read }: Mail, hasDrop: boolean) =>
  read === (hasDrop ? MAIL_READ_STATE.MRS_READ_REWARDED : MAIL_READ_STATE.MRS_READ_NOT_REWARD)
