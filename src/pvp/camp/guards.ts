import { tables } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import type { SquadPlace } from '@/ui/squad/squadPlace'
import { GetHeadIcon } from '@/ui/utils/heads'
import type { BoxOwner } from './messages'

/** Somebody with the partners who fight for him. */
export class Guards extends View {
  playerName!: LocalizationLable
  ff!: LocalizationCurrency
  icon!: LoadSpriteAtlas
  /** By place. */
  point: SquadPlace[] = []
  /** Without names and levels, where those would be too small to read. */
  bare = false

  show({ name, ff, head_pic, pet }: BoxOwner) {
    this.playerName.SetLangId('empty', name)
    this.ff.SetFF(ff)
    this.icon.Url = GetHeadIcon(head_pic)
    this.point.forEach((place, i) => {
      const partner = pet.find(one => one.i === i)
      place.show(partner ? { ...partner, section: 0, quality: tables.pet.get(partner.cid)!.quality } : null)
      if (this.bare) place.slotInfo.active = false
    })
  }
}
