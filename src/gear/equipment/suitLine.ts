import type { LocalizationLable } from '@/core/localizationLable'
import { AttributeLine } from '@/ui/growth/attributeLine'
import { QUIET } from '@/ui/kit/style'
import type { AttributeCfgData } from '../attributes'

const ACTIVE = '#c23a1c'

interface SuitBonus extends AttributeCfgData {
  /** Pieces that it takes. */
  pieces: number
  isActive: boolean
}

/** What a suit adds once enough of it is worn. */
export class SuitLine extends AttributeLine {
  needed!: LocalizationLable

  override show(bonus: SuitBonus) {
    super.show(bonus)
    this.needed.SetParams(bonus.pieces)
    for (const { lable } of [this.needed, this.attName, this.attValue]) {
      lable!.fill = bonus.isActive ? ACTIVE : QUIET
    }
  }
}
