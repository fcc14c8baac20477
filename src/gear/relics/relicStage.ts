/*
 * Presents one relic and decides what the player may do with it. `show` stores the relic and the
 * partner the player came for, and from these two the `action` getter derives the main button,
 * which `swearRemove` then carries out. `judge` keeps `isPayable` in step with the bag for as long
 * as the stage is enabled, and `starUp` relies on that stored result.
 */
import { Shortcut } from '@/config/shortcut'
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadNode } from '@/core/res/loadNode'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { Sprite } from '@/engine/pictures/sprite'
import { bonuses } from '@/gear/attributes'
import { CS_HOLY_REMOVE, CS_HOLY_WEAR } from '@/gear/messages'
import type { PartnerData } from '@/partner/partnerData'
import { BagDataModel } from '@/player/bag/bagDataModel'
import { showFigure } from '@/ui/figures/showFigure'
import { AttributeLine } from '@/ui/growth/attributeLine'
import { Cost } from '@/ui/growth/cost'
import { Jump } from '@/ui/jump'
import { kit } from '@/ui/kit/style'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { GetSkinConfig } from '@/ui/utils/heads'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import type { ExclusiveBonus } from './exclusiveBonus'
import { canStarUp, type HolyData, starPrices } from './holyData'
import type { RelicOnShow } from './relicOnShow'

type Action = 'TakeOff' | 'Wear' | 'GoEquipment'
/**
 * The record type makes the compiler ask for a text and a colour as soon as another action is
 * added.
 */
const looks: Record<Action, { langId: string; color: string }> = {
  TakeOff: { langId: 'Holy.TakeOff', color: 'red' },
  Wear: { langId: 'Holy.Wear', color: 'green' },
  GoEquipment: { langId: 'Public.GoEquipment', color: 'blue' },
}

/** One relic with all that it does, its wearer beside it. */
export class RelicStage extends View {
  relic!: RelicOnShow
  btnPrevious!: Node
  btnNext!: Node
  /** Who wears it, or else the guide of the museum. */
  headIcon!: Node
  wearer!: LoadNode
  wearerName!: LocalizationLable
  guide!: Node
  HolyAtts!: List
  exclusive!: ExclusiveBonus
  btnSwearRemove!: LocalizationLable
  btnStarUp!: Node
  btnMaxStar!: Node
  StarUpCost: Cost[] = []
  private entry!: HolyData
  /** Whose relic the player came to choose, if anybody's. */
  private partner: PartnerData | null = null
  private isPayable = false

  override onEnable() {
    // Goods can arrive or be spent while the relic is on show, which may change whether a star is
    // affordable.
    app.datamodel.Get('Bag').on(BagDataModel.event.REFRESH_ITEM, this.judge, this)
  }

  override onDisable() {
    app.datamodel.targetOff(this)
  }

  show(entry: HolyData, partner: PartnerData | null) {
    this.entry = entry
    this.partner = partner
    const { cfg, owner } = entry
    this.relic.show(cfg)
    this.showOwner(owner)
    this.HolyAtts.fill(AttributeLine, bonuses(cfg.attTypes, cfg.attValues, cfg.attValueTypesShow))
    this.exclusive.show(cfg, owner)

    const { langId, color } = looks[this.action]
    this.btnSwearRemove.SetLangId(langId)
    this.btnSwearRemove.node.parent!.getComponent(Sprite)!.image = kit(`btn-${color}`)
    // A `nextCid` of 0 marks the highest star: this notice then takes the place of the star-up
    // button.
    this.btnMaxStar.active = !cfg.nextCid
    // A player who came for a partner can raise the relic that this partner wears, but not one
    // from the bag or from somebody else. Without a partner, any relic with a next star can be
    // raised.
    this.btnStarUp.active = cfg.nextCid !== 0 && (!partner || owner === partner)
    Cost.fill(this.StarUpCost, starPrices(entry))
    this.judge()
  }

  private judge() {
    this.isPayable = canStarUp(this.entry)
    // Grey is a matter of looks: a tap still reaches `starUp`, which then tells what is lacking.
    this.btnStarUp.getComponent(Sprite)!.image = kit(this.isPayable ? 'btn-green' : 'btn-grey')
  }

  private get action(): Action {
    // With nobody to wear the relic, the button leads to the equipment instead.
    if (!this.partner) return 'GoEquipment'
    return this.entry.owner === this.partner ? 'TakeOff' : 'Wear'
  }

  private showOwner(owner: PartnerData | null) {
    this.headIcon.active = !!owner
    this.guide.active = !owner
    if (!owner) return
    this.wearerName.SetLangId(tables.pet.get(owner.cid)!.name)
    showFigure(this.wearer, GetSkinConfig(owner)!)
  }

  swearRemove() {
    const { partner, entry, action } = this
    // `holy` is 0 for a partner without a relic. One who has a relic must take it off first, so
    // the tip appears and the screen stays open.
    if (action === 'Wear' && partner?.holy) return tip('Holy.PleaseRemoveHoly')
    // 'Wear' implies a partner, hence the assertion. The owner's id goes along, so a relic can
    // pass straight from one partner to another.
    if (action === 'Wear') app.net.ask(new CS_HOLY_WEAR(partner!.id, entry.owner?.id, entry.cid))
    if (action === 'TakeOff') app.net.ask(new CS_HOLY_REMOVE(partner!.id))
    // Closes the screen around the stage without waiting for the answer. 'GoEquipment' sends no
    // request and gets here directly, then jumps on.
    this.node.getComponentInParent(UIView)!.Close()
    if (!partner) Jump.JumpTo(Shortcut.GEAR)
  }

  starUp() {
    const { entry, partner, isPayable } = this
    // The name is read from the relic table before the price is judged, so the first cost item has
    // to be a relic even when the star is affordable.
    const { name } = tables.holy.get(entry.cfg.costItems[0])!
    if (isPayable) app.ui.Open('FloatBox', UIID.HolyUpStar, !!partner, entry)
    else tip('Public.NotEnoughItem', new LocalizationParams(name))
  }
}
