import { ConfigUtil } from '@/config/config'
import type { TableRecord } from '@/config/schema'
import { app, tables } from '@/core/app'
import { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import { HeadIcon } from '@/ui/items/headIcon'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { RegClick } from '@/ui/utils/content'
import type { List } from '@/ui/widgets/list'
import { ListItem } from '@/ui/widgets/listItem'
import { PartnerDataModel } from '../partnerDataModel'

declare module '@/ui/uiid' {
  interface ScreenArguments {
    [UIID.RecommendInfoView]: [formation: TableRecord<'recommend_pet'>]
  }
}

/** Shows a partner at his best. A tap leads to his page of the handbook. */
function showIdeal(head: HeadIcon, petId: number) {
  const pet = tables.pet.get(petId)!
  const { quality, initSkin, name, job } = pet
  const icon = ConfigUtil.get_pet_icon(initSkin) ?? ''
  head.SetHeadIconDetail(quality, icon, 0, PartnerDataModel.MAX_PARTNER_LV, name, false, 0, job)
  RegClick(head.node, () => app.ui.Open('FloatBox', UIID.HandBookPartnerView, true, pet))
}

/** A recommended formation in the list. */
export class IdeaRow extends ListItem {
  declare title: Node
  heads: HeadIcon[] = []
}

/** Formations that work well together. */
export class RecommendFormationView extends UIView {
  formationList!: List

  override onOpen() {
    this.formationList.numItems = tables.recommend_pet.getDataList().length
  }

  onFormationListRender(node: Node, index: number) {
    const { title, petId } = tables.recommend_pet.get(index + 1)!
    const row = node.getComponent(IdeaRow)!
    row.title.getComponent(LocalizationLable)!.Setl10Text(title)
    row.heads.forEach((head, i) => {
      head.node.active = i < petId.length
      if (head.node.active) showIdeal(head, petId[i])
    })
  }

  /** Of the row whose button was touched. */
  showDetails(...[touch]: Parameters<typeof ListItem.of>) {
    const formation = tables.recommend_pet.get(ListItem.of(touch).listId + 1)!
    app.ui.Open('FloatBox', UIID.RecommendInfoView, true, formation)
  }
}

/** Why a recommended formation works. */
export class RecommendInfoView extends UIView {
  title!: LocalizationLable
  partnerList!: List
  private petId: number[] = []

  override onOpen({ title, petId }: TableRecord<'recommend_pet'>) {
    this.petId = petId
    this.title.Setl10Text(title)
    this.partnerList.numItems = petId.length
  }

  onPartnerListRender(node: Node, index: number) {
    const id = this.petId[index]
    showIdeal(node.getChildByPathComponent('HeadIcon', HeadIcon)!, id)
    node.getChildByPathComponent('Tips', LocalizationLable)!.Setl10Text(tables.pet.get(id)!.recommendTips)
  }
}
