/*
 * Draws one row of the level list: its number, worded differently for the player's current level,
 * a lock on levels above that, and a badge from the same red dot by which VIPComp chooses its
 * level.
 */
import type { TableRecord } from '@/config/schema'
import { app } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import { RedDotConfig } from '@/ui/redDotConfig'
import { ListItem } from '@/ui/widgets/listItem'

export type VipLevel = TableRecord<'vip_stencil'>

/** One of all VIP levels. */
export class VipLevelRow extends ListItem<VipLevel> {
  level!: LocalizationLable
  lock!: Node
  reddot!: Node

  show({ id }: VipLevel) {
    const { vip } = app.datamodel.Get('Player').playerData
    this.level.SetLangId(id === vip ? 'Vip.curVipLv' : 'Vip.VipLv', id)
    this.lock.active = id > vip
    this.reddot.active = app.reddot.getAllValue(RedDotConfig.VipLv(id)) > 0
  }
}
