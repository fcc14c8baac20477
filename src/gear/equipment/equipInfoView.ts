/*
 * Fills the box about one piece of gear and passes on the wish to enhance it. onOpen keeps the
 * data it was given and subscribes to the bag, the partner and the drone; their events lead to one
 * full redraw. A redraw looks the piece up afresh, draws its head and then its attributes, suit
 * and next step. Pressing the button changes nothing here by itself: the new level appears when
 * EquipEnhanced or another of those events arrives.
 */
import { app, tables } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { playSound } from '@/core/sounds'
import type { Node } from '@/engine/node'
import { Button } from '@/engine/widgets/button'
import { partnerEvent } from '@/partner/partnerEvents'
import { BagDataModel } from '@/player/bag/bagDataModel'
import { DroneEvent } from '@/player/drone/dronesDataModel'
import type { AttributeLine } from '@/ui/growth/attributeLine'
import { Cost } from '@/ui/growth/cost'
import { jolt } from '@/ui/growth/showValue'
import { UIView } from '@/ui/uiView'
import { showEach } from '@/ui/utils/content'
import { EquipQualityBkImg, EquipQualityColor } from '@/ui/utils/quality'
import { AMOUNT } from '../attributes'
import { BUTTONS } from './buttons'
import { checkPiece, costInfo, enhance, isTopLevel, nextStep } from './enhance'
import type { EquipData } from './equipData'
import { columnOf, isBreakLevel, pieceCosts, suitAround } from './rules'
import type { SuitLine } from './suitLine'

/** All about a piece of gear, and the way to make it better. */
export class EquipInfoView extends UIView {
  icon!: LoadSpriteAtlas
  quality!: LoadSpriteAtlas
  equipName!: LocalizationLable
  equipPart!: LocalizationLable
  equipLv!: LocalizationLable
  lvUpAttList: AttributeLine[] = []
  suitSheet!: Node
  suitName!: LocalizationLable
  suitAttList: SuitLine[] = []
  activePercent!: LocalizationCurrency
  costItems!: Node
  costItemList: Cost[] = []
  enHangceBtn!: Node
  enHanceLabel!: LocalizationLable
  enhanceBack!: LoadSpriteAtlas
  /**
   * Set first thing in onOpen; the piece getter and the drawing methods read it, so none of them
   * may run earlier.
   */
  private EquipData!: EquipData

  /** Its record may have been replaced since the box opened. */
  private get piece() {
    // Matches by id among the partner's present pieces. If none has that id, the object given at
    // opening is used, so callers always get a piece.
    const { Partner, Equip } = this.EquipData
    return Partner.equi.find(({ id }) => id === Equip.id) ?? Equip
  }

  override onOpen(data: EquipData) {
    this.EquipData = data
    app.datamodel.Get('Bag').on(BagDataModel.event.REFRESH_BAG, this.refreshEquipInfo, this)
    app.datamodel.Get('Partner').on(partnerEvent.EquipEnhanced, this.onEnhanced, this)
    app.datamodel.Get('Drone').on(DroneEvent.LV_UP, this.refreshEquipInfo, this)
    // Hides the button alone; showStep still fills in the costs and the caption.
    this.enHangceBtn.active = !data.onlyView
    this.refreshEquipInfo()
  }

  onEnhance() {
    enhance(this.EquipData.Partner, this.piece, true)
  }

  /**
   * Redraws before the jolts, so the numbers that jump are already the new ones.
   */
  private onEnhanced() {
    this.refreshEquipInfo()
    playSound('ui_upstar')
    jolt(this.equipLv.node, 1.3)
    for (const { attValue } of this.lvUpAttList) jolt(attValue.node, 1.2)
  }

  private refreshEquipInfo() {
    const { piece } = this
    const { icon, quality, name, part } = tables.equipment.get(piece.cid)!
    this.icon.Url = icon
    this.quality.Url = EquipQualityBkImg[quality]
    this.equipName.Setl10Text(name)
    this.equipName.lable!.fill = EquipQualityColor[quality]
    this.equipPart.SetLangId(`Equip.Part${part}`)
    this.equipLv.SetParams(piece.lv)
    // The head above is drawn for any piece; if this check fails, attributes, suit and costs stay
    // as they were.
    if (!checkPiece(piece)) return
    this.showAttributes()
    this.showSuit()
    this.showStep()
  }

  /**
   * The level's row holds one list of types and one of values per column, paired by index k.
   */
  private showAttributes() {
    const { piece } = this
    const { attTypes, attValues } = tables.equip_level.get(piece.lv)!
    const column = columnOf(piece)
    showEach(
      this.lvUpAttList,
      attTypes[column].map((attType, k) => ({
        attType,
        attValue: attValues[column][k],
        attValueType: AMOUNT,
      })),
    )
  }

  private showSuit() {
    const around = suitAround(this.piece, this.EquipData.Partner)
    this.suitSheet.active = !!around
    if (!around) return
    const { suit, worn, active } = around
    this.suitName.Setl10Text(suit.name)
    // The last entry of num is the full suit. With num [2, 4], three worn and one bonus active, it
    // shows 3 of 4 and lights just the line with k = 0.
    this.activePercent.SetProgressNumber(worn, suit.num.at(-1)!)
    showEach(
      this.suitAttList,
      suit.types.map((attType, k) => ({
        attType,
        attValue: suit.values[k],
        attValueType: AMOUNT,
        pieces: suit.num[k],
        isActive: k < active,
      })),
    )
  }

  private showStep() {
    const { piece } = this
    const isTop = isTopLevel(piece)
    this.costItems.active = !isTop
    const step = isBreakLevel(piece.lv) ? BUTTONS.special : BUTTONS.go
    // Grey wins over both other looks when the step can't be used, even at a break level.
    const back = costInfo(piece).canUse ? step : BUTTONS.grey
    this.enhanceBack.Url = back
    this.enHangceBtn.getComponent(Button)!.deed = back
    // Leaves before nextStep, so a piece at the top asks for no further level; its costs were
    // hidden above.
    if (isTop) return this.enHanceLabel.SetLangId('pView.MaxLv')
    const { NextUpLevel } = nextStep(piece)
    const costs = pieceCosts(columnOf(piece), piece.lv, NextUpLevel)
    Cost.fill(
      this.costItemList,
      costs.map(({ key, val }) => [key, val]),
    )
    // A break has its own caption; otherwise the gain is shown, such as 8 - 1 = 7 for a step from
    // level 1 to 8.
    if (isBreakLevel(piece.lv)) this.enHanceLabel.SetLangId('pView.Tupo')
    else this.enHanceLabel.SetLangId('Equip.EnhanceUp', NextUpLevel - piece.lv)
  }
}
