/*
 * Fills one cell of the relic wall from a `HolyData`. The quality of the relic picks the
 * background and the colour of the name, a stack gets its count, and a worn relic gets a note with
 * the name and head of its wearer.
 */
import { ConfigUtil } from '@/config/config'
import { tables } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { Node } from '@/engine/node'
import type { Sprite } from '@/engine/pictures/sprite'
import { GetSkinConfig } from '@/ui/utils/heads'
import { EquipQualityColor } from '@/ui/utils/quality'
import { setSectionName } from '@/ui/utils/sectionName'
import { SetStarText } from '@/ui/utils/stars'
import { ListItem } from '@/ui/widgets/listItem'
import type { HolyData } from './holyData'

/** A relic in the wall, with a note about who wears it. */
export class RelicNiche extends ListItem<HolyData> {
  niche!: Sprite
  picture!: LoadSpriteAtlas
  relicStars!: Node
  relicName!: LocalizationLable
  count!: Node
  num!: LocalizationCurrency
  backImg!: Node
  owner!: LocalizationLable
  head!: LoadSpriteAtlas

  show({ cfg, num, owner }: HolyData) {
    this.niche.image = `res/ui/atlas/atlas-Museum:niche-${cfg.quality}`
    this.picture.Url = cfg.icon
    SetStarText(this.relicStars, cfg.star)
    this.relicName.SetLangId(cfg.name)
    this.relicName.lable!.fill = EquipQualityColor[cfg.quality]
    // A single relic shows no number; worn ones are built with a `num` of 1, so they show none
    // either.
    this.count.active = num > 1
    this.num.SetGoodNumber(num)
    this.backImg.active = !!owner
    // For a relic of the bag the name and head keep their former values, and the note is switched
    // off.
    if (!owner) return
    setSectionName(this.owner, tables.pet.get(owner.cid)!.name, owner.section)
    // The head follows the skin found for this very partner, whereas `ExclusiveBonus` takes the
    // initial skin from the pet's row.
    this.head.Url = ConfigUtil.get_pet_icon(GetSkinConfig(owner)!.id) ?? ''
  }
}
