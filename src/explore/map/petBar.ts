/*
 * Draws the companions who walk along. `PetBar.show` looks up the pet for each slot by `pos` and
 * passes it down through `PetSlot` to `PetHead`, which the revival box uses as well. None of them
 * keeps the pet, so a change in health or place appears only after another `show`.
 */
import { ConfigUtil } from '@/config/config'
import { tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { Sprite } from '@/engine/pictures/sprite'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import { PartnerQualityImgURL } from '@/ui/utils/quality'
import type { ExplorePet } from './messages'

/** A companion's face, grade and level. */
export class PetHead extends View {
  quality!: LoadSpriteAtlas
  icon!: LoadSpriteAtlas
  Level!: LocalizationLable

  show({ cid, lv, hp }: ExplorePet) {
    const pet = tables.pet.get(cid)!
    this.quality.Url = PartnerQualityImgURL[pet.quality]
    this.icon.Url = ConfigUtil.get_pet_icon(pet.initSkin)
    this.icon.getComponent(Sprite)!.gray = hp <= 0
    this.Level.SetLangId('empty', lv)
  }
}

/** A place of the squad on the map. */
export class PetSlot extends View {
  HeadIcon!: PetHead
  diban!: Node
  HP!: ProgressBar
  /** Somebody lies here and can be helped. */
  help!: Node

  show(pet?: ExplorePet) {
    this.HeadIcon.node.active = !!pet
    this.HP.node.active = !!pet
    this.diban.active = !pet
    this.help.active = !!pet && pet.hp <= 0
    // The switches above run for an empty place too, so a slot whose pet has left loses its face
    // and bar.
    if (!pet) return
    this.HeadIcon.show(pet)
    this.HP.progress = pet.hp / pet.mhp
  }
}

/** Who walks along, and how they feel. */
export class PetBar extends View {
  slots: PetSlot[] = []

  show(pets: ExplorePet[]) {
    this.slots.forEach((slot, place) => {
      // An empty place gets undefined, and pets at −1 match no slot.
      slot.show(pets.find(({ pos }) => pos === place))
    })
  }
}
