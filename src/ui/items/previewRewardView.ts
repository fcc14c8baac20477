/*
 * Builds one cell from a template for each known item in the given drops, showing icon, frame and
 * count.
 */
import { ConfigUtil } from '@/config/config'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Layout } from '@/engine/layout'
import type { Node } from '@/engine/node'
import { UIView } from '@/ui/uiView'
import { addCopy } from '@/ui/widgets/template'
import { GoodItem } from './goodItem'
import { itemConfig } from './goodsRecord'
import { ITEM_STYLE } from './itemStyle'

/** Shows what a stage can give. */
export class PreviewRewardView extends UIView {
  itemRoot!: Node
  itemPrefab: Layout | null = null
  titleLable!: LocalizationLable

  override onOpen(dropIds: number[], title?: unknown) {
    // Cells are appended below, so a second opening would otherwise add to the old ones.
    this.itemRoot.destroyAllChildren()
    for (const { key, val } of ConfigUtil.get_drop_items(dropIds)) {
      const config = itemConfig(key)
      // Entries without a row are passed over and leave no gap, as their cell is never made.
      if (!config || !this.itemPrefab) continue
      const cell = addCopy(this.itemPrefab, this.itemRoot).getComponent(GoodItem)!
      cell.setStyle(ITEM_STYLE.NUM)
      cell.setData({
        name: config.name,
        num: val,
        icon: ConfigUtil.get_icon(config),
        quality: config.quality,
      })
    }
    // Without a title the label keeps its present text.
    if (title) this.titleLable.SetParams(title)
  }
}
