/*
 * Draws one look on a large sticker, with its name and either its stars or a note.
 */
import type { L10n, TableRecord } from '@/config/schema'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadNode } from '@/core/res/loadNode'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { Sprite } from '@/engine/pictures/sprite'
import { showFigure } from '@/ui/figures/showFigure'
import { PartnerQualityColor } from '@/ui/utils/quality'
import { SetStarText } from '@/ui/utils/stars'

/** A large sticker of somebody. */
export class Poster extends View {
  paper!: Sprite
  figure!: LoadNode
  caption!: LocalizationLable
  starLabel!: Node
  /** In the place of the stars. */
  note!: LocalizationLable

  /**
   * `quality` picks both the paper and the colour of the name: 2 loads `sticker2` and takes the
   * colour at index 2.
   */
  show(look: TableRecord<'pet_skin'>, name: L10n | null, quality: number, stars = 0) {
    this.paper.image = `res/ui/atlas/atlas-Album:sticker${quality}`
    this.caption.Setl10Text(name)
    this.caption.lable!.fill = PartnerQualityColor[quality]
    showFigure(this.figure, look)
    // Stars and note exclude each other: 3 shows stars, 0 shows the note, whose text is not set
    // here.
    this.starLabel.active = stars > 0
    this.note.node.active = !stars
    if (stars) SetStarText(this.starLabel, stars)
  }
}
