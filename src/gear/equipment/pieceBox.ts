/*
 * Shows one piece of gear on the screen with its main gain, its suit and the price of the next
 * step. The owner calls show with a partner and a piece; both are kept for the two click handlers,
 * so a click needs an earlier show. A press on the button just calls enhance, and the new level
 * appears with the next show, which compares it with the last one drawn and lets the piece hop if
 * it has grown.
 */
import { ConfigUtil } from '@/config/config'
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import { GetScienceNum } from '@/core/numberFormats'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { tween } from '@/engine/tween'
import type { Button } from '@/engine/widgets/button'
import type { Equip, PartnerData } from '@/partner/partnerData'
import { jolt } from '@/ui/growth/showValue'
import { SetGoodNumber } from '@/ui/utils/amounts'
import { AttributeIcon, AttributeName } from '@/ui/utils/looks'
import { EquipQualityBkImg, EquipQualityColor } from '@/ui/utils/quality'
import { BUTTONS } from './buttons'
import { checkPiece, costInfo, enhance, isTopLevel, nextStep } from './enhance'
import { openPiece } from './equipData'
import { columnOf, isBreakLevel, levelCosts, suitAround } from './rules'

/** One of the four pieces of a partner, in its plastic. */
export class PieceBox extends View {
  frame!: LoadSpriteAtlas
  icon!: LoadSpriteAtlas
  level!: LocalizationLable
  /** The suit that the piece belongs to, and how much of it the partner wears. */
  suitPlate!: Node
  suit!: LocalizationLable
  worn!: LocalizationCurrency
  pieceName!: LocalizationLable
  gainIcon!: LoadSpriteAtlas
  gain!: LocalizationLable
  button!: Button
  back!: LoadSpriteAtlas
  step!: LocalizationLable
  maxLv!: Node
  material!: LoadSpriteAtlas
  cost!: LocalizationCurrency
  private partner!: PartnerData
  private piece!: Equip
  /**
   * What was last drawn in full; empty until then, so the first draw never hops.
   */
  private shown?: Pick<Equip, 'id' | 'lv'>

  show(partner: PartnerData, piece: Equip) {
    const { id, lv, cid } = piece
    const { icon, quality, name } = tables.equipment.get(cid)!
    this.partner = partner
    this.piece = piece
    this.frame.Url = EquipQualityBkImg[quality]
    this.icon.Url = icon
    this.level.SetParams(lv)
    this.pieceName.Setl10Text(name)
    // If this fails, gain, suit and step keep their old look and the remembered level stays as
    // well.
    if (!checkPiece(piece)) return
    this.showGain()
    this.showSuit(quality)
    this.showStep()
    // Needs the same id and a higher level: 1 to 8 hops, while a reset from 8 to 1 or a piece with
    // another id doesn't.
    if (this.shown?.id === id && this.shown.lv < lv) this.hop()
    this.shown = { id, lv }
  }

  onPieceInfo() {
    // Opens the box for viewing only, without its enhance button.
    openPiece(this.partner, this.piece, true)
  }

  onPieceUp() {
    enhance(this.partner, this.piece)
  }

  private showGain() {
    const { attTypes, attValues } = tables.equip_level.get(this.piece.lv)!
    const column = columnOf(this.piece)
    // Of the column's attributes just the first is shown here; the info box lists them all.
    const [type] = attTypes[column]
    this.gainIcon.Url = AttributeIcon[type]
    const name = new LocalizationParams(AttributeName[type])
    this.gain.SetLangId('Equip.AttNameVal', name, GetScienceNum(attValues[column][0]))
  }

  private showSuit(quality: number) {
    const around = suitAround(this.piece, this.partner)
    this.suitPlate.active = !!around
    // With no suit plate below it, the level moves from 33 down to the middle.
    this.level.node.y = around ? 33 : 0
    if (!around) return
    this.suit.Setl10Text(around.suit.name)
    this.worn.SetProgressNumber(around.worn, around.suit.num.at(-1)!)
    for (const { lable } of [this.suit, this.worn]) lable!.fill = EquipQualityColor[quality]
  }

  private showStep() {
    const { piece } = this
    const isTop = isTopLevel(piece)
    for (const { node } of [this.step, this.cost, this.material]) node.active = !isTop
    this.maxLv.active = isTop
    if (isTop) {
      this.back.Url = BUTTONS.grey
      return
    }
    const { NextUpLevel, CostNum } = nextStep(piece)
    // The first cost entry decides which goods are pictured and counted; the amount needed comes
    // from nextStep.
    const [{ key }] = levelCosts(piece.lv, columnOf(piece))
    const isBreak = isBreakLevel(piece.lv)
    // Being unable to pay or go on outranks a break, so grey is tested first.
    const back = !costInfo(piece).canUse ? BUTTONS.grey : isBreak ? BUTTONS.special : BUTTONS.go
    this.back.Url = back
    this.button.deed = back
    this.material.Url = ConfigUtil.get_icon(key)
    SetGoodNumber(this.cost.node, app.datamodel.Get('Bag').GetGoodsNum(key), CostNum, true)
    // NextUpLevel can lie several levels ahead: from 1 to 8 the caption gets 7.
    if (isBreak) this.step.SetLangId('pView.Tupo')
    else this.step.SetLangId('Equip.EnhanceUp', NextUpLevel - piece.lv)
  }

  /** A piece that has grown jumps against its plastic. */
  private hop() {
    jolt(this.gain.node, 1.2)
    jolt(this.level.node, 1.3)
    // Up in 0.1 seconds and back in 0.15, ending at height 0 and scale 1, where the layout puts
    // the icon.
    tween(this.icon.node)
      .to(0.1, { y: 14, scale: 1.2 }, { easing: 'quadOut' })
      .to(0.15, { y: 0, scale: 1 }, { easing: 'backOut' })
      .unTimeScale()
      .start()
  }
}
