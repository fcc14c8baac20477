import type { TableRecord } from '@/config/schema'
import { app } from '@/core/app'
import { priceLevels } from '@/player/levelPlan'
import { DroneLevelButton } from '@/ui/growth/droneLevelButton'
import type { ItemConfig } from '@/ui/items/goodsRecord'
import { UIID } from '@/ui/uiid'
import { partnerLevelCost } from '../growthRules'
import { PartnerLevelButton } from '../levelButton'

/** Levels a partner from his card. Where the drone holds him back it shows the price of the next level. */
export class CardLevelButton extends PartnerLevelButton {
  protected override plan() {
    const plan = super.plan()
    if (plan.isNeedBreakLv || !this.isAsFarAsDrone) return plan
    const { level } = this
    return priceLevels<TableRecord<'pet_break'>>(
      partnerLevelCost,
      level,
      level + 1,
      app.datamodel.Get('Player').playerData.mny,
    )
  }

  /** It promises no level that nobody can have. */
  protected override nameStep(levels: number) {
    if (this.isAsFarAsDrone) this.labelLvUp.SetLangId('pView.LvUpLater')
    else super.nameStep(levels)
  }
}

/** Levels the drone from its card, and leads to what that lacks. */
export class DroneCardButton extends DroneLevelButton {
  protected override lacks(item: ItemConfig) {
    app.ui.Open('FloatBox', UIID.GoodsComeFromView, false, item as TableRecord<'currency'>)
  }
}
