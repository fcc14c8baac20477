/*
 * Lists the looks of a partner, previews the chosen one and asks the server to put it on. show
 * fills the list and sets its selection; onSkinListItemSelected then brings button, bonuses and
 * preview in line with it. The selection in skinList is the only record of what is being tried,
 * and `chosen` reads it back as a row. Wearing changes nothing here: the partner's pet_skin is
 * written when the server reports it, and show has to run again for the cells to follow.
 */
import type { TableRecord } from '@/config/schema'
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import { LocalizationCurrency } from '@/core/localizationCurrency'
import { LocalizationLable } from '@/core/localizationLable'
import { LoadNode } from '@/core/res/loadNode'
import { Handlers } from '@/engine/handlers'
import type { Node } from '@/engine/node'
import { Sprite } from '@/engine/pictures/sprite'
import { type AttributeCfgData, bonuses } from '@/gear/attributes'
import { showFigure } from '@/ui/figures/showFigure'
import { showBonus } from '@/ui/growth/attributeLine'
import { kit } from '@/ui/kit/style'
import { SetChildSprite } from '@/ui/utils/content'
import { AttributeIcon, AttributeName } from '@/ui/utils/looks'
import { PartnerQualityImgURL } from '@/ui/utils/quality'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import { ListItem } from '@/ui/widgets/listItem'
import { CS_SKIN_WEAR } from '../messages'
import type { PartnerData } from '../partnerData'
import { GrowthTab } from './growthTab'

/** Tries on the looks of a partner and wears them. */
export class SkinTab extends GrowthTab {
  skinList!: List
  /** Lines with the children "attIcon", "attName" and "attVal". */
  skinAtts: Node[] = []
  wearBtn!: Node
  /** Gets the look that is chosen. */
  readonly onPreview = new Handlers()
  readonly onWear = new Handlers()
  private partner!: PartnerData
  private skins: TableRecord<'pet_skin'>[] = []

  /**
   * Undefined while nothing is selected, as -1 is no index of the array; callers check for that.
   */
  private get chosen() {
    return this.skins[this.skinList.selectedId ?? -1]
  }

  /** Whoever comes back finds what the partner wears. */
  override onEnable() {
    this.skinList.selectedId = -1
  }

  show(partner: PartnerData) {
    // Has to be read before `partner` and the list are replaced. A redraw for the same partner
    // keeps the look being tried; another partner, or a return through onEnable, gives -1 and so
    // the worn one.
    const tried = partner.id === this.partner?.id ? this.skinList.selectedId! : -1
    this.partner = partner
    this.skins = tables.pet_skin
      .getDataList()
      .filter(({ petId, show }) => petId === partner.cid && show === 1)
    this.skinList.fill(ListItem, this.skins, (cell, look) => this.showCell(cell.node, look))
    const worn = this.skins.findIndex(({ id }) => id === partner.pet_skin)
    // Passing through -1 makes even the same index a change, so button and bonuses are brought up
    // to date after wearing.
    this.skinList.selectedId = -1
    // If the worn look is not among those shown, findIndex gives -1 and the first one is taken.
    this.skinList.selectedId = tried >= 0 ? tried : Math.max(0, worn)
  }

  private showCell(cell: Node, look: TableRecord<'pet_skin'>) {
    const isOwned = app.datamodel.Get('Partner').IsPartnerSkinOwned(look.id)
    SetChildSprite(cell, 'quality', PartnerQualityImgURL[this.partner.quality])
    cell.getChildByPathComponent('quality', Sprite)!.gray = !isOwned
    cell.getChildByPathComponent('name', LocalizationLable)!.Setl10Text(look.skinName)
    cell.getChildByName('weared')!.active = look.id === this.partner.pet_skin
    cell.getChildByName('lock')!.active = !isOwned
    showFigure(cell.getChildByPathComponent('figure/Role', LoadNode)!, look, figure => {
      // Stops the animation, so the figures in the list stand still.
      figure.skeleton.timeScale = 0
      figure.isGray = !isOwned
    })
  }

  onSkinListItemSelected() {
    const { chosen } = this
    if (!chosen) return
    const isWorn = chosen.id === this.partner.pet_skin
    this.wearBtn.getComponent(Sprite)!.image = kit(isWorn ? 'btn-grey' : 'btn-green')
    const label = this.wearBtn.getComponentInChildren(LocalizationLable)!
    label.SetLangId(isWorn ? 'pView.SkinWeared' : 'pView.SkinWear')
    const added = bonuses(chosen.attTypes, chosen.attValues, chosen.attValueTypes)
    // Lines without a bonus are hidden: with one bonus and two lines, only the first stays.
    this.skinAtts.forEach((line, k) => {
      line.active = k < added.length
      if (line.active) fillLine(line, added[k])
    })
    this.onPreview.emit(chosen)
  }

  onSkinWearBtnClicked() {
    const { chosen, partner } = this
    if (!chosen) return
    if (chosen.id === partner.pet_skin) return tip('pView.SkinWeared')
    // A look not owned can be tried on but not worn; its own text is shown as the tip.
    if (!app.datamodel.Get('Partner').IsPartnerSkinOwned(chosen.id)) {
      return tip('empty', new LocalizationParams(chosen.getDesc))
    }
    // The answer may come after the tab is gone, in which case onWear stays silent.
    app.net.ask(new CS_SKIN_WEAR(partner.id, chosen.id), () => this.isRunning && this.onWear.emit())
  }
}

function fillLine(line: Node, bonus: AttributeCfgData) {
  SetChildSprite(line, 'attIcon', AttributeIcon[bonus.attType])
  line.getChildByPathComponent('attName', LocalizationLable)!.SetLangId(AttributeName[bonus.attType])
  showBonus(line.getChildByPathComponent('attVal', LocalizationCurrency)!, bonus)
}
