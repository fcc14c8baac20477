import { app } from '@/core/app'
import { GuideItem } from '@/ui/guide/guideItem'
import { FormationSlot } from '@/ui/squad/formationSlot'

/** Shows the place of whoever makes way for somebody better. */
export class SwapAdvice extends GuideItem {
  override get shown() {
    const { i } = app.datamodel.Get('Partner').GetWeakestInFormation()
    return this.node.getComponentsInChildren(FormationSlot)[i!].getComponent(GuideItem)!
  }
}
