/*
 * Draws one letter as a row of the mailbox and holds the helpers that the opened letter uses as
 * well: the days left, whether the presents were taken, whose words to write and how to fill a
 * present's cell. They only read the letter; its state is changed by the mail model.
 */
import { app, tables } from '@/core/app'
import { DAY } from '@/core/dates'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import type { Sprite } from '@/engine/pictures/sprite'
import type { GoodItem } from '@/ui/items/goodItem'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { ListItem } from '@/ui/widgets/listItem'
import type { MailData } from './mailDataModel'
import { MAIL_READ_STATE, type Mail } from './messages'
import { MAX_EXIST_DAY, type MailItemData } from './rules'

const STAMPS = 3

/**
 * Only full days count: a letter sent two and a half days ago has MAX_EXIST_DAY - 2 left.
 */
export const daysLeft = ({ t }: Mail) => MAX_EXIST_DAY - Math.floor((app.serverData.GetTime() - t) / DAY)

export const isEmptied = ({ read }: Mail) => read === MAIL_READ_STATE.MRS_READ_REWARDED

/** Writes a letter's own words as they are, those of its template in the player's language. */
export function write(
  label: LocalizationLable,
  own = '',
  template?: Parameters<LocalizationLable['Setl10Text']>[0],
  para: unknown[] = [],
) {
  // Own words win over the template. With neither, the label is still written, so it doesn't keep
  // the words of an earlier letter.
  if (own || !template) label.SetLangId('empty', own)
  else label.Setl10Text(template, ...para)
}

/** A present in its cell, pale once it was taken. */
export function showPresent(
  cell: GoodItem,
  { cid, num, typ }: MailItemData,
  isTaken: boolean,
  clickable: boolean,
) {
  cell.setStyle(ITEM_STYLE.NUM)
  cell.SetDropItems([{ key: cid, val: num, typ }], 0, clickable)
  // Set either way, so a cell that was pale for one letter recovers for the next.
  cell.setGray(isTaken)
}

/** One letter on the tongue. */
export class MailRow extends ListItem<MailData> {
  paper!: Sprite
  stamp!: Sprite
  subject!: LocalizationLable
  days!: LocalizationLable
  unread!: Node
  read!: Node
  /** Stands for the words of a letter without presents. */
  scribble!: Node
  goods: GoodItem[] = []

  show({ mailData, item }: MailData) {
    const isNew = mailData.read === MAIL_READ_STATE.MRS_NOT_READ
    this.paper.image = `res/ui/atlas/atlas-Post:letter-${isNew ? 'new' : 'read'}`
    // Depends on the id alone, so a letter keeps its stamp at each redraw: 7 % 3 gives stamp1.
    this.stamp.image = `res/ui/atlas/atlas-Post:stamp${mailData.id % STAMPS}`
    write(this.subject, mailData.tit, tables.mail_stencil.find(mailData.cid ?? 0)?.tit)
    this.days.SetParams(daysLeft(mailData))
    this.unread.active = isNew
    this.read.active = !isNew
    this.scribble.active = !item.length
    // The row has a fixed set of cells. Those without a present are hidden, and presents beyond
    // the last cell aren't drawn: with 3 cells and 5 presents, the first 3 appear.
    this.goods.forEach((cell, i) => {
      cell.node.active = i < item.length
      if (item[i]) showPresent(cell, item[i], isEmptied(mailData), false)
    })
  }
}
