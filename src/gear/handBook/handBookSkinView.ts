/*
 * Gathers the looks of one set into a list and shows the selected one on the poster with its
 * bonuses. List and handler share `skins`, so an index in the one is an index in the other.
 */
import type { TableRecord } from '@/config/schema'
import { tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import { bonuses } from '@/gear/attributes'
import type { AttributeLine } from '@/ui/growth/attributeLine'
import { UIView } from '@/ui/uiView'
import { showEach } from '@/ui/utils/content'
import { PartnerQualityColor } from '@/ui/utils/quality'
import type { List } from '@/ui/widgets/list'
import type { Poster } from './poster'
import { Sticker } from './sticker'

declare module '@/ui/uiid' {
  interface ScreenArguments {
    [UIID.HandBookSkinView]: [set: TableRecord<'pet_skin_bag'>]
  }
}

/**
 * A look takes its quality from the partner that wears it.
 */
const qualityOf = ({ petId }: TableRecord<'pet_skin'>) => tables.pet.get(petId)!.quality

/** Shows the looks of a set: who wears it and what it adds. */
export class HandBookSkinView extends UIView {
  skinName!: LocalizationLable
  poster!: Poster
  skinAttNode: AttributeLine[] = []
  skinList!: List
  private skins: TableRecord<'pet_skin'>[] = []

  override onOpen(set: TableRecord<'pet_skin_bag'>) {
    // Must be set before a row is selected, because the handler looks up its index here.
    this.skins = tables.pet_skin.getDataList().filter(({ skinBag }) => skinBag === set.id)
    this.skinName.Setl10Text(set.name)
    this.skinList.fill(Sticker, this.skins, (sticker, look, i) => {
      const quality = qualityOf(look)
      sticker.showSticker(
        {
          name: look.skinName,
          color: PartnerQualityColor[quality],
          paper: quality,
          look,
          isMissing: false,
          isReady: false,
          score: 0,
        },
        i,
      )
      // Stickers serve only for choosing here, so none offers to be stuck in.
      sticker.activeBtn.active = false
    })
    // Going through -1 makes row 0 a new choice even if it was selected before.
    this.skinList.selectedId = -1
    this.skinList.selectedId = 0
    this.skinList.scrollTo(0)
  }

  onSkinListItemSelected(_: Node | null, index: number) {
    const look = this.skins[index]
    const { attTypes, attValues, attValueTypes } = look
    this.poster.show(look, tables.pet.get(look.petId)!.name, qualityOf(look))
    // The poster's title is the partner's name; the look's own goes into the note.
    this.poster.note.Setl10Text(look.skinName)
    showEach(this.skinAttNode, bonuses(attTypes, attValues, attValueTypes))
  }
}
