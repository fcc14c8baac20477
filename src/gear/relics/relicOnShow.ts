/*
 * Draws a relic from its config row alone, so a preview, an information box and the stage can
 * share it without knowing a wearer.
 */
import type { TableRecord } from '@/config/schema'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { Sprite } from '@/engine/pictures/sprite'
import { EquipQualityColor, QualityText } from '@/ui/utils/quality'
import { SetStarText } from '@/ui/utils/stars'

/** A relic in the place of honour, in the colour of its grade. */
export class RelicOnShow extends View {
  alcove!: Sprite
  picture!: LoadSpriteAtlas
  relicName!: LocalizationLable
  qualityDesp!: LocalizationLable
  relicStars!: Node

  show({ quality, icon, name, star }: TableRecord<'holy'>) {
    // The quality is part of the picture's name, 4 giving 'alcove-4', and also the key for text
    // and colour below. A new grade needs an entry in each.
    this.alcove.image = `res/ui/atlas/atlas-Museum:alcove-${quality}`
    this.picture.Url = icon
    this.relicName.SetLangId(name)
    this.qualityDesp.SetLangId(QualityText[quality])
    this.qualityDesp.lable!.fill = EquipQualityColor[quality]
    SetStarText(this.relicStars, star, true)
  }
}
