/*
 * Shows one welfare page at a time, with a television above it that changes channel along with the
 * page. A tab number is the common index of the toggles, the pages and `CHANNELS`, so their orders
 * must agree. Opening first turns away tabs that can't be shown, then hides keys, listens for
 * rewards and shows the page; later taps go through `onToggleCheck` to the same two helpers.
 */
import { MsgId_ActivityGetReward } from '@/activity/messages'
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { Node } from '@/engine/node'
import { Arrange } from '@/engine/widgets/arrange'
import type { ScrollView } from '@/engine/widgets/scrollView'
import type { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { sdk } from '@/net/sdk'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { tip } from '@/ui/utils/tip'
import { MsgId_SignIn, msgID_GetWarOrderReward } from '../messages'
import { WAR_ORDER_TYPE, WELFATE_TYPE } from '../rules'
import { CHANNELS } from './channels'
import type { Television } from './television'

declare module '@/ui/uiid' {
  interface ScreenArguments {
    [UIID.WelfareView]: [tab?: WELFATE_TYPE]
  }
}

const {
  WT_SIGNIN,
  WT_ARENA_WARORDER,
  WT_DUP_WARORDER,
  WT_TOWER_WARORDER,
  WT_BOSS_WARORDER,
  WT_14DAY_RECHARGE,
} = WELFATE_TYPE

/** Tabs that come and go with a battle pass. */
const passes: Partial<Record<WELFATE_TYPE, WAR_ORDER_TYPE>> = {
  [WT_ARENA_WARORDER]: WAR_ORDER_TYPE.WOT_ARENA,
  [WT_DUP_WARORDER]: WAR_ORDER_TYPE.WOT_DUP,
  [WT_TOWER_WARORDER]: WAR_ORDER_TYPE.WOT_TOWER,
  [WT_BOSS_WARORDER]: WAR_ORDER_TYPE.WOT_BOSS,
}

/** The welfare centre: one television, a channel for each page. */
export class WelfareView extends UIView {
  television!: Television
  keys!: ScrollView
  /** Their places are those of `WELFATE_TYPE`, and so are those of the pages. */
  welfareToggles!: ToggleGroup
  pages: Node[] = []
  private curPageType = WT_SIGNIN

  override onOpen(tab = WT_SIGNIN) {
    // Without payments only the sign-in tab opens. Both refusals come before any listener is
    // registered.
    if (tab !== WT_SIGNIN && !sdk.isPay()) return this.Back()
    const pass = passes[tab]
    if (pass && isOver(tab)) {
      this.Back()
      return tip('Activity.Expired', new LocalizationParams(tables.zhan_cfg.get(pass)!.title))
    }
    const { toggles } = this.welfareToggles
    toggles.forEach(({ node }, i) => {
      // A tab without a pass is never over, so it depends on payments alone. The two exceptions
      // keep the state they have.
      if (i !== WT_SIGNIN && i !== WT_14DAY_RECHARGE) node.active = sdk.isPay() && !isOver(i)
    })
    // The toggle is set silently because `onToggleCheck` would return early for the sign-in tab,
    // which is the initial `curPageType`. `showPage` is called below instead.
    toggles[tab].setIsCheckedWithoutNotify(true)
    // An empty drop brings no rain, and of several only the first item falls.
    app.net.hear(MsgId_SignIn, ({ drop }) => drop.length && this.television.rain(drop[0].key), this)
    app.net.hear(msgID_GetWarOrderReward, () => this.television.cheer(), this)
    app.net.hear(MsgId_ActivityGetReward, () => this.television.cheer(), this)
    this.showPage(tab)
    this.showKey(toggles[tab].node)
  }

  /** The pages end their work. */
  override onClose() {
    // Switching a page off runs its `onDisable`, where views such as `FundComp` drop their
    // listeners.
    for (const page of this.pages) page.active = false
  }

  onToggleCheck({ node }: Toggle, tab: number) {
    if (tab === this.curPageType) return
    this.showPage(tab)
    this.showKey(node, 0.2)
  }

  onAddMoneyBtnClicked() {
    app.ui.Open('FloatBox', UIID.BuyGoldView, false)
  }

  onAddGoldBtnClicked() {
    app.ui.Open('Box', UIID.ChargeMoneyView, true)
  }

  private showPage(tab: WELFATE_TYPE) {
    this.curPageType = tab
    this.television.show(CHANNELS[tab])
    this.pages.forEach((page, i) => {
      page.active = i === tab
    })
  }

  /** Brings a key to the middle of its row. */
  private showKey(key: Node, seconds = 0) {
    const content = this.keys.content!
    // Keys may just have been hidden, so the row is laid out anew before `key.x` is read;
    // otherwise the offset would come from old places.
    content.getComponent(Arrange)!.updateLayout()
    // `key.x` counts from the anchor, the offset from the left edge. With a content 1000 wide,
    // anchor 0.5 and a key at 100, `left` is 600; a row 600 wide then scrolls to 300.
    const left = key.x + content.anchorX * content.width
    this.keys.scrollToOffset({ x: left - this.keys.node.width / 2, y: 0 }, seconds)
  }
}

function isOver(tab: WELFATE_TYPE) {
  const pass = passes[tab]
  return !!pass && app.datamodel.Get('WelFare').IsWarOrderExpired(pass)
}
