import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import type { Label } from '@/engine/pictures/label'
import { TopThreeImgURL } from '@/ui/utils/looks'

const PLAIN = 'atlas-Public:g_xingxiangmu_haoyou011'

/** A medal for the first three, a shield with the number for the others. */
export class PlaceMark extends View {
  medal!: LoadSpriteAtlas
  number!: Label

  show(place: number, text = String(place)) {
    this.medal.Url = TopThreeImgURL[place] ?? PLAIN
    this.number.text = TopThreeImgURL[place] ? '' : text
  }
}
