/*
 * Presents the formations from the recommend_pet table in two steps. The first screen lists them
 * as rows of heads, and the button of a row opens the second with that row's record, where each
 * partner has a tip of his own. Both draw their heads through showIdeal, so a tap on a head leads
 * to the handbook from either screen.
 */
import { ConfigUtil } from '@/config/config'
import type { TableRecord } from '@/config/schema'
import { app, tables } from '@/core/app'
import { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import type { Touch } from '@/engine/touch'
import { HeadIcon } from '@/ui/items/headIcon'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { RegClick } from '@/ui/utils/content'
import type { List } from '@/ui/widgets/list'
import { ListItem } from '@/ui/widgets/listItem'
import { PartnerDataModel } from '../partnerDataModel'

type Formation = TableRecord<'recommend_pet'>

declare module '@/ui/uiid' {
  interface ScreenArguments {
    /**
     * Merged into the shared interface, this ties the screen's id to the record that showDetails
     * passes and onOpen receives.
     */
    [UIID.RecommendInfoView]: [formation: Formation]
  }
}

/** Shows a partner at his best. A tap leads to his page of the handbook. */
function showIdeal(head: HeadIcon, petId: number) {
  // The ids come from the recommendation table, and each must have a row in the pet table.
  const pet = tables.pet.get(petId)!
  const { quality, initSkin, name, job } = pet
  const icon = ConfigUtil.get_pet_icon(initSkin) ?? ''
  head.SetHeadIconDetail(quality, icon, 0, PartnerDataModel.MAX_PARTNER_LV, name, false, 0, job)
  RegClick(head.node, () => app.ui.Open('FloatBox', UIID.HandBookPartnerView, true, pet))
}

/** A recommended formation in the list. */
export class IdeaRow extends ListItem<Formation> {
  declare title: Node
  heads: HeadIcon[] = []

  show({ title, petId }: Formation) {
    this.title.getComponent(LocalizationLable)!.Setl10Text(title)
    this.heads.forEach((head, i) => {
      // Sets both states, so a row filled again shows heads it had hidden. With five heads and
      // three ids, the last two are hidden; ids beyond the number of heads are not drawn.
      head.node.active = i < petId.length
      if (head.node.active) showIdeal(head, petId[i])
    })
  }
}

/** Formations that work well together. */
export class RecommendFormationView extends UIView {
  formationList!: List

  override onOpen() {
    this.formationList.fill(IdeaRow, tables.recommend_pet.getDataList())
  }

  /** Of the row whose button was touched. */
  showDetails(touch: Touch) {
    app.ui.Open('FloatBox', UIID.RecommendInfoView, true, IdeaRow.of(touch).data)
  }
}

/** Why a recommended formation works. */
export class RecommendInfoView extends UIView {
  title!: LocalizationLable
  partnerList!: List

  override onOpen({ title, petId }: Formation) {
    this.title.Setl10Text(title)
    // Plain rows do here, as the callback fills them. Their nodes need the children "HeadIcon" and
    // "Tips".
    this.partnerList.fill(ListItem, petId, ({ node }, id) => {
      showIdeal(node.getChildByPathComponent('HeadIcon', HeadIcon)!, id)
      node.getChildByPathComponent('Tips', LocalizationLable)!.Setl10Text(tables.pet.get(id)!.recommendTips)
    })
  }
}
