/*
 * Fills a card from a medicine's row and from attributes that the caller chooses, so one card can
 * serve for the present, the next or a waiting flavour.
 */
import type { TableRecord } from '@/config/schema'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import type { AttributeCfgData } from '@/gear/attributes'
import type { AttributeLine } from '@/ui/growth/attributeLine'
import { showEach } from '@/ui/utils/content'
import { ItemQualityBKImg } from '@/ui/utils/quality'

/** A medicine and what is in it. */
export class MedicineCard extends View {
  quality!: LoadSpriteAtlas
  icon!: LoadSpriteAtlas
  Lv!: LocalizationLable
  medName!: LocalizationLable
  atts: AttributeLine[] = []

  /**
   * `attributes` may be empty: `MedicineView` does so while the outcome is unknown.
   */
  show({ quality, icon, level, name }: TableRecord<'medicine'>, attributes: AttributeCfgData[]) {
    this.quality.Url = ItemQualityBKImg[quality]
    this.icon.Url = icon
    this.Lv.SetParams(level)
    this.medName.Setl10Text(name)
    showEach(this.atts, attributes)
  }
}
