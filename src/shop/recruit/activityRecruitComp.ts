/*
 * Runs the recruiting page of an event: choosing whom to wish for, showing the prizes and prices,
 * and drawing. Two values hold the wish: `wish` is what the server knows, `selectWishID` is what
 * the page shows, and the second may run ahead while the player chooses or a request is under way.
 * A confirmed choice is sent and then refreshes the prices. A draw locks the buttons, lets the
 * machine chew unless that is skipped, sends the request, shows the rewards and only then unlocks
 * the page.
 */
import { groupOf } from '@/activity/rules'
import { ConfigUtil } from '@/config/config'
import * as goods from '@/config/goods'
import { app, tables } from '@/core/app'
import { formatTime } from '@/core/dates'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { Button } from '@/engine/widgets/button'
import type { Toggle } from '@/engine/widgets/toggle'
import type { GoodItem } from '@/ui/items/goodItem'
import { HeadIcon } from '@/ui/items/headIcon'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { OpenItemInfoBox } from '@/ui/items/openItemInfo'
import { PLUS } from '@/ui/kit/style'
import { canPayGold } from '@/ui/reward/again'
import { showRewards } from '@/ui/reward/showRewards'
import { SetGoodNumber } from '@/ui/utils/amounts'
import { RegClick } from '@/ui/utils/content'
import { GetSkinConfig } from '@/ui/utils/heads'
import { GetServerTime } from '@/ui/utils/time'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import type { FreeCountdown } from './freeCountdown'
import { CS_RECRUIT, CS_WISHING_PARTNER, type RecruitType } from './messages'
import type { WishMachine } from './wishMachine'

const SKIP_ANIMATION = 'HalloweenAnimSkip'
/** Of the five places of the strip, the one of the wish. */
const WISH = 2
/**
 * An activity whose end has this value, like one whose period is unknown, shows no countdown.
 */
const NO_END = -1

/** Recruiting at an event: the player names whom he wishes for and draws until he comes. */
export class ActivityRecruitComp extends View {
  recruitID = 0 as RecruitType
  machine!: WishMachine
  choiceHero!: Node
  recruitHero!: Node
  selectHero!: Node
  prizes!: Node
  /** How long the wish may take. */
  promise!: Node
  /**
   * Five cells in the order of the strip; the one at `WISH` is filled apart from the others.
   */
  rewardList: GoodItem[] = []
  heroList!: List
  onceButton!: Button
  tenButton!: Button
  recruitOnceIcon!: LoadSpriteAtlas
  recruitTenIcon!: LoadSpriteAtlas
  recruitOnceCost!: LocalizationCurrency
  recruitTenCost!: LocalizationCurrency
  mustGetPetTimes!: LocalizationLable
  GoldRecruitTimes!: LocalizationLable
  activityCD!: LocalizationLable
  freeCD!: FreeCountdown
  /** What the single draw shows instead of a price. */
  freeRecruitNode!: Node
  skipToggle!: Toggle
  /** Make room for the show. */
  bars: Node[] = []
  /** Row of `recruit_activity`; 0 for nobody. */
  private selectWishID = 0
  private timerCD = 0

  private get model() {
    return app.datamodel.Get('Recruit')
  }

  private get recruitCfg() {
    return tables.recruit.get(this.recruitID)!
  }

  private get candidates() {
    return tables.recruit_activity.getDataList().filter(({ recruitId }) => recruitId === this.recruitID)
  }

  /** Whom the server knows of. */
  private get wish() {
    return this.model.GetWishCid(this.recruitID)
  }

  /**
   * Brings everything back to what the server knows, since the page may have been left in the
   * middle of a choice or a draw.
   */
  override onEnable() {
    this.skipToggle.setIsCheckedWithoutNotify(app.storage.get(SKIP_ANIMATION) === 'true')
    this.countDown()
    this.selectWishID = this.wish
    // If the page was hidden while rewards were shown, `seen` did nothing and the buttons are
    // still locked.
    this.setDrawing(false)
    this.CloseSelectPartner()
    this.UpdateRecruitRewards()
    this.SetRecruitInfo()
  }

  /** A draw that was only begun is none. */
  override onDisable() {
    this.machine.rest()
    this.delTimer(this.timerCD)
    app.storage.set(SKIP_ANIMATION, this.skipToggle.isChecked)
  }

  /** The hub closes with its event. */
  private countDown() {
    // `countDown` runs at each enabling, and a timer left from before would go on beside the new
    // one.
    this.delTimer(this.timerCD)
    const { oaid } = this.recruitCfg
    const group = groupOf(oaid)
    const period = group === undefined ? null : app.datamodel.Get('Activity').getActivityOpenTime(group)
    const end = period?.[1] ?? NO_END
    // The label's parent is hidden with it, so that no empty frame with a clock remains.
    this.activityCD.node.parent!.active = end !== NO_END
    if (end === NO_END) return
    this.timerCD = this.addTimer(0, 1000, () => {
      // The rest is worked out from the server's time at each tick instead of being counted down,
      // so a late tick does not make it wrong.
      const left = end - GetServerTime()
      this.activityCD.SetLangId(
        'empty',
        formatTime(Math.max(0, left), `^3${app.localization.get_text('Public.DayHour')}`),
      )
      if (left > 0) return
      app.ui.Close('Box')
      return true
    })
  }

  // ---- prizes

  private UpdateRecruitRewards() {
    const { propPool } = this.recruitCfg
    const prizes = ConfigUtil.get_drop_items([propPool])
    // Taking out place 2 leaves the places 0, 1, 3 and 4 for the prizes 0 to 3, so the cell right
    // of the wish shows prize 2.
    const cells = this.rewardList.filter((_, slot) => slot !== WISH)
    cells.forEach((item, i) => {
      const prize = prizes[i]
      // A pool with fewer than four prizes leaves cells over. They are hidden, and shown again if
      // a later pool fills them.
      item.node.active = !!prize
      if (!prize) return
      item.setStyle(ITEM_STYLE.NUM)
      item.setItem(prize.key, prize.val, prize.typ)
      // `i` counts prizes and not places of the strip, so the box gets the same index that chose
      // the prize.
      RegClick(item.node, () => OpenItemInfoBox(propPool, 'FloatBox', i))
    })
    this.showWish(this.rewardList[WISH])
  }

  private showWish(item: GoodItem) {
    const partner = this.partnerOf(this.selectWishID)
    // The partner is 0 when nobody is chosen. The cell then shows a plus sign, and a tap on it
    // opens the picker in both cases.
    item.setStyle(partner ? ITEM_STYLE.NUM : ITEM_STYLE.DEFAULT)
    if (partner) item.setPartner(tables.pet.get(partner)!, 1)
    else item.ItemIcon = PLUS
    RegClick(item.node, () => this.OnClickedSetWishParter())
  }

  private partnerOf(wish: number) {
    // A wish is the id of a `recruit_activity` row, while pictures and the machine need the
    // `petCid` in it. An unknown id or 0 gives 0.
    return tables.recruit_activity.find(wish)?.petCid ?? 0
  }

  // ---- whom to wish for

  OnClickedSetWishParter() {
    this.OpenSelectPartner()
    this.heroList.fill(HeadIcon, this.candidates, (head, { petCid }) => {
      const { quality, name, job } = tables.pet.get(petCid)!
      const icon = tables.model_stencil.get(GetSkinConfig(petCid)?.model ?? 0)?.icon ?? ''
      head.SetHeadIconDetail(quality, icon, 0, null, name, false, 0, job)
    })
    // The mark goes to the wish that the server knows. Without one `findIndex` gives -1, so no row
    // is marked.
    this.heroList.selectedId = this.candidates.findIndex(({ id }) => id === this.wish)
  }

  onHeroListItemSelected(_: Node | null, index: number) {
    // The index counts within `candidates`, so the list must have been filled from the same rows
    // in the same order.
    const { id, petCid } = this.candidates[index]
    // The choice is kept on the page only; nothing is sent before `onHeroConfirm`.
    this.selectWishID = id
    this.machine.show(petCid)
  }

  onHeroConfirm() {
    const { selectWishID, recruitID } = this
    if (!selectWishID) return tip('Activity.WishPartnerWarning')
    const isNew = selectWishID !== this.wish
    // `CloseSelectPartner` would put the server's wish back and lose the new choice, so only the
    // picker is hidden here.
    this.hidePicker()
    if (!isNew) return
    this.UpdateRecruitRewards()
    // The page already shows the new choice while the server is asked. If it refuses,
    // `CloseSelectPartner` returns the selection to the old wish.
    app.net.ask(
      new CS_WISHING_PARTNER(recruitID, selectWishID),
      () => this.SetRecruitInfo(),
      () => this.CloseSelectPartner(),
    )
  }

  OpenSelectPartner() {
    this.selectHero.active = true
    this.prizes.active = false
    this.choiceHero.active = false
    this.recruitHero.active = false
  }

  /** Without a new wish. */
  CloseSelectPartner() {
    this.selectWishID = this.wish
    this.hidePicker()
  }

  private hidePicker() {
    this.selectHero.active = false
    this.prizes.active = true
    // Exactly one of the two is shown: the invitation to choose while there is no selection, the
    // draw buttons once there is one.
    this.choiceHero.active = !this.selectWishID
    this.recruitHero.active = !!this.selectWishID
    this.machine.show(this.partnerOf(this.selectWishID))
  }

  // ---- what a draw costs

  private get items() {
    return app.datamodel.Get('Bag').GetGoodsNum(this.recruitCfg.costitem)
  }

  private get isFree() {
    return this.model.GetFreeRecruitRemainTime(this.recruitID) === 0
  }

  /** Gold pays where tickets are missing, some times a day. */
  private priceOf(times: number) {
    const { costitem, costnum, costnum10, goldPerCost, goldTenCost } = this.recruitCfg
    const [tickets, gold] = times === 1 ? [costnum, goldPerCost] : [costnum10, goldTenCost]
    const isShort = this.items < times
    // Gold must cover the whole draw. With 7 tickets, ten draws cost gold if 10 gold draws remain
    // today; with 9 remaining the price stays in tickets, although they are too few.
    const isGold = isShort && this.model.GetGoldRecruitRemainTime(this.recruitID) >= times
    return isGold ? { cid: goods.gold, count: gold } : { cid: costitem, count: tickets }
  }

  private SetRecruitInfo() {
    // Until the server knows of the wish, nobody can say how long it takes.
    this.promise.active = !!this.wish
    const left = this.model.GetSureWinTime(this.recruitID)
    this.mustGetPetTimes.SetLangId(left ? 'Activity.万圣节招募提示1' : 'public.recruitMustWin', left)
    // The prices are drawn again by this callback too, because a free draw can fall due while the
    // page is open.
    this.freeCD.watch(this.recruitID, () => this.showPrices())
    this.showPrices()
  }

  private showPrices() {
    // The single draw shows either its price or the word for free. The price is still filled in
    // below while it is hidden.
    const { isFree } = this
    this.recruitOnceIcon.node.active = !isFree
    this.recruitOnceCost.node.active = !isFree
    this.freeRecruitNode.active = isFree
    this.showPrice(1, this.recruitOnceIcon, this.recruitOnceCost)
    this.showPrice(10, this.recruitTenIcon, this.recruitTenCost)
    this.onceButton.deed = isFree ? 'free' : `pay ${this.priceOf(1).cid}`
    this.tenButton.deed = `pay ${this.priceOf(10).cid}`
    this.GoldRecruitTimes.SetParams(this.model.GetGoldRecruitRemainTime(this.recruitID))
  }

  private showPrice(times: number, icon: LoadSpriteAtlas, label: LocalizationCurrency) {
    const { cid, count } = this.priceOf(times)
    icon.Url = ConfigUtil.get_icon(cid)
    SetGoodNumber(label.node, app.datamodel.Get('Bag').GetGoodsNum(cid), count, true)
  }

  // ---- drawing

  onRecruitOnce() {
    this.Recruit(1)
  }

  onRecruitTen() {
    this.Recruit(10)
  }

  Recruit(times: number) {
    // The page's own selection counts here, so a wish that was just confirmed lets the player draw
    // before the server has answered.
    if (!this.selectWishID) return tip('Activity.SetWishPartner')
    const isFree = times === 1 && this.isFree
    // A free draw needs no tickets, but only a single one can be free. `canPayGold` is asked last,
    // only when tickets are short and the draw is not free.
    if (this.items < times && !isFree && !canPayGold(this.recruitID, times)) return
    // The lock comes before the animation, during which a second tap would otherwise begin another
    // draw.
    this.setDrawing(true)
    // The request waits in a function because the machine calls it when it has chewed; with the
    // animation skipped it goes out at once.
    const send = () => this.ask(new CS_RECRUIT(this.recruitID, times))
    if (this.skipToggle.isChecked) send()
    else this.machine.chew(send)
  }

  /** The buttons come back when the rewards were seen: whoever taps these away too fast buys nothing. */
  private ask(request: CS_RECRUIT) {
    const seen = () => {
      // The rewards may be closed after this page is gone, and then there is nothing to unlock or
      // redraw.
      if (!this.isRunning) return
      this.setDrawing(false)
      this.SetRecruitInfo()
    }
    // On success the page stays locked until `seen` runs. On failure there are no rewards to wait
    // for, so it unlocks at once.
    app.net.ask(
      request,
      ({ drop }) => {
        this.machine.rest()
        showRewards(drop, seen, request)
      },
      () => this.setDrawing(false),
    )
  }

  /** One draw at a time: the rewards of a second one would stay unseen behind those of the first. */
  private setDrawing(isDrawing: boolean) {
    for (const button of [this.onceButton, this.tenButton]) button.interactable = !isDrawing
    // The layout binds three groups as `bars`: the prizes, the upper row and the lower controls.
    // Hiding them leaves the machine alone on the stage.
    for (const bar of this.bars) bar.active = !isDrawing
    if (!isDrawing) this.machine.rest()
  }
}
