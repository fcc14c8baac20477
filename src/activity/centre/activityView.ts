/*
 * Runs a screen of timed events in which tab i and float i stand for the same event. News from the
 * activity and welfare models leads to refresh, which hides the tabs of events that don't run,
 * closes the screen if none does, and picks the first float once. From then on show switches page,
 * panel colour and counters, after that pick or a tap on a tab, while further refreshes only bring
 * the parade up to date.
 */
import { ActivityGroup } from '@/activity/group'
import { app } from '@/core/app'
import type { Node } from '@/engine/node'
import type { Sprite } from '@/engine/pictures/sprite'
import { ScrollView } from '@/engine/widgets/scrollView'
import type { ToggleGroup } from '@/engine/widgets/toggle'
import type { ActivityGroupComp } from '@/ui/activities/activityGroupComp'
import { isAllTaken } from '@/ui/activities/offers'
import { type FloatShow, floatBadge, type ParadeFloat } from '@/ui/activities/paradeFloat'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { tip } from '@/ui/utils/tip'
import { msgID_OnGiftPurchased } from '@/welfare/messages'
import { welfareEvent } from '@/welfare/welfareEvents'
import { ActivityDataModel } from '../activityDataModel'
import type { UseLottery } from '../lottery/useLottery'
import { CS_ActivityInfo, MsgId_ActivityGetReward } from '../messages'

/** What is paid with matches. */
const WISHES = [ActivityGroup.WISHING, ActivityGroup.WISH_DRAW, ActivityGroup.WISH_SHOP]

const isOn = ({ group }: FloatShow) => app.datamodel.Get('Activity').hasActivityOpenTime(group)

/** Nothing is left to do for a float, at least today. */
const isOver = ({ group, isDaily }: FloatShow) =>
  isAllTaken(app.datamodel.Get('Activity').getAllActivity(group), isDaily)

/** A parade of all events that run now; each has its float. */
export class ActivityView extends UIView {
  floats: FloatShow[] = []
  tabs!: ToggleGroup
  parade!: ParadeFloat
  /** Takes the colour of the float. */
  panel!: Sprite
  /** Rows and packs, which most events have. */
  list!: ActivityGroupComp
  wish: Node | null = null
  skins: Node | null = null
  lottery!: Node
  useLottery!: UseLottery
  gold!: Node
  lotteryTickets!: Node
  matches!: Node
  private shown?: FloatShow
  private wanted = -1

  override onOpen(group = -1) {
    // Cleared so that refresh picks a float anew, whatever an earlier opening left here.
    this.shown = undefined
    this.wanted = group
    const { datamodel, net } = app
    datamodel.Get('Activity').on(ActivityDataModel.event.REFRESH_ACTIVITY_INFO, this.refresh, this)
    datamodel.Get('WelFare').on(welfareEvent.BUY_UPDATE, this.refresh, this)
    for (const gain of [MsgId_ActivityGetReward, msgID_OnGiftPurchased]) {
      net.hear(gain, () => this.parade.cheer(), this)
    }
    // Complete at once; the answer brings what is new.
    if (this.floats.some(isOn)) this.refresh()
    net.ask(new CS_ActivityInfo())
  }

  onAddGold() {
    app.ui.Open('Box', UIID.ChargeMoneyView, true)
  }

  useTickets() {
    this.useLottery.Show()
  }

  onChoose(_: unknown, index: number) {
    // A tap on the tab that is open already doesn't set its page up again.
    if (this.floats[index] !== this.shown) this.show(this.floats[index])
  }

  /** Begins with what was asked for, else where something waits. */
  private refresh() {
    const { toggles } = this.tabs
    this.floats.forEach((float, i) => {
      toggles[i].node.active = isOn(float)
    })
    const running = this.floats.filter(isOn)
    // Only before the first pick, and ahead of Close, so that the tip also comes when no event
    // runs any more.
    if (!this.shown) this.sayIfOver()
    if (!running.length) return this.Close()
    if (this.shown) return this.parade.refresh(isOver(this.shown))
    const first = running.find(({ group }) => group === this.wanted) ?? running.find(floatBadge) ?? running[0]
    toggles[this.floats.indexOf(first)].setIsCheckedWithoutNotify(true)
    // The position counts running events only, as the row is sized for them alone: with floats 0,
    // 2 and 5 running, float 5 is tab 2 of 3.
    this.bringIntoView(running.indexOf(first), running.length)
    this.show(first)
  }

  /** Ways lead here also when their event has ended. */
  private sayIfOver() {
    const wanted = this.floats.find(({ group }) => group === this.wanted)
    if (wanted && !isOn(wanted)) tip('Activity.Expired', app.localization.get_text(wanted.title))
  }

  /** Few tabs stand in the middle, many scroll sideways. */
  private bringIntoView(tab: number, count: number) {
    const row = this.tabs.node.getComponentInParent(ScrollView)!
    const { width } = this.tabs.toggles[0].node
    this.tabs.node.width = Math.max(row.node.width, count * width)
    // Brings the middle of the tab to the middle of the row: with tabs 100 wide and a row of 300,
    // tab 4 gives 4.5 * 100 - 150 = 300.
    row.scrollToOffset({ x: (tab + 0.5) * width - row.node.width / 2, y: 0 })
  }

  private show(float: FloatShow) {
    this.useLottery.Hide()
    const { group, color } = float
    this.shown = float
    this.panel.color = color
    // Undefined for a group without a page of its own, and null where the screen lacks that page;
    // both fall back to the list.
    const special = {
      [ActivityGroup.LOTTERY]: this.lottery,
      [ActivityGroup.WISH_DRAW]: this.wish,
      [ActivityGroup.SKIN_SHOP]: this.skins,
    }[group]
    this.parade.show(float, !special && isOver(float))
    // Goes through all three, so that the page of the float before is hidden too.
    for (const page of [this.lottery, this.wish, this.skins]) if (page) page.active = page === special
    this.list.node.active = !special
    if (!special) this.list.group = group
    // Clothes are sold for money.
    this.gold.active = group !== ActivityGroup.SKIN_SHOP
    this.lotteryTickets.active = group === ActivityGroup.LOTTERY
    this.matches.active = WISHES.includes(group)
  }
}
