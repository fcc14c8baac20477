/*
 * Lists the guild bosses as posters, one for each row of the boss table and in the table's order.
 * The stored boss state decides how each looks: beaten, being fought now or still to come. The
 * view checks that this state is there before it fills the list, because the posters take it for
 * granted.
 */
import type { TableRecord } from '@/config/schema'
import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadNode } from '@/core/res/loadNode'
import type { Node } from '@/engine/node'
import type { Label } from '@/engine/pictures/label'
import type { Sprite } from '@/engine/pictures/sprite'
import { Skeleton } from '@/engine/skeleton/skeleton'
import { UIView } from '@/ui/uiView'
import { PartnerQualityColor } from '@/ui/utils/quality'
import type { List } from '@/ui/widgets/list'
import { ListItem } from '@/ui/widgets/listItem'
import { showBoss } from './showBoss'

type Boss = TableRecord<'legion_boss'>

/**
 * Tints for the figure: the dark one leaves little more than an outline, and white keeps the
 * picture's own colours.
 */
const SHADOW = 0x1c1030
const LIGHT = 0xffffff

/** A boss on his poster. Nobody knows yet what the later ones look like. */
export class BossPoster extends ListItem<Boss> {
  paper!: Sprite
  figure!: LoadNode
  bossName!: LocalizationLable
  number!: Label
  beaten!: Node

  show({ id, name, monsterID }: Boss, i: number) {
    const { killed, fighting } = app.datamodel.Get('Guild').GetGuildBoss()!
    const isBeaten = killed.includes(id)
    const isNow = fighting.cid === id
    this.bossName.Setl10Text(name)
    this.bossName.lable!.fill = PartnerQualityColor[tables.monster_stencil.get(monsterID)!.quality]
    // i counts from 0, so the first poster bears number 1.
    this.number.text = String(i + 1)
    this.beaten.active = isBeaten
    // Only the boss being fought has a coloured poster; beaten ones are grey too but carry the
    // mark.
    this.paper.gray = !isNow
    showBoss(this.figure, id, figure => {
      const body = figure.node.getComponent(Skeleton)!
      // A time scale of 0 holds the figure still, as on a picture.
      body.timeScale = 0
      body.color = isBeaten || isNow ? LIGHT : SHADOW
    })
  }
}

/** All bosses in the order in which they come. */
export class GuildHandBookView extends UIView {
  bosses!: List

  override onOpen() {
    // Without boss data the list stays empty.
    if (!app.datamodel.Get('Guild').GetGuildBoss()) return
    this.bosses.fill(BossPoster, tables.legion_boss.getDataList())
    this.bosses.scrollTo(0)
  }
}
