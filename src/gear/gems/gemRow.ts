import { tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import { BagDataType } from '@/player/bag/goods'
import type { AttributeLine } from '@/ui/growth/attributeLine'
import type { GoodItem } from '@/ui/items/goodItem'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { showEach } from '@/ui/utils/content'
import { EquipQualityColor } from '@/ui/utils/quality'
import { ListItem } from '@/ui/widgets/listItem'
import { bonuses } from '../attributes'

export interface GemChoice {
  cid: number
  /** What sits in the socket now. */
  worn?: number
  /** This is the gem in the socket, not one of the bag. */
  isWorn: boolean
}

/** A gem to choose, with what it does. */
export class GemRow extends ListItem<GemChoice> {
  gemItem!: GoodItem
  gemName!: LocalizationLable
  partAttList: AttributeLine[] = []
  btnRemove!: Node
  btnReplace!: Node
  replaceLabel!: LocalizationLable
  reddot!: Node

  show({ cid, worn, isWorn }: GemChoice) {
    const { name, quality, gemLevel, attTypes, attValues, attValueTypes } = tables.gem_stone.get(cid)!
    this.gemItem.setStyle(ITEM_STYLE.LEVEL)
    this.gemItem.setItem(cid, 1, BagDataType.BT_GEM)
    this.gemItem.Level = gemLevel
    this.gemName.Setl10Text(name)
    this.gemName.lable!.fill = EquipQualityColor[quality]
    showEach(this.partAttList, bonuses(attTypes, attValues, attValueTypes))
    this.btnRemove.active = isWorn
    // Another gem of the same kind changes nothing.
    this.btnReplace.active = cid !== worn
    this.replaceLabel.SetLangId(worn ? 'GemsBag.Replace' : 'GemsBag.Equip')
    this.reddot.active = !worn || gemLevel > tables.gem_stone.get(worn)!.gemLevel
  }
}
