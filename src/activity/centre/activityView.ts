import { app } from '@/core/app'
import type { Node } from '@/engine/node'
import type { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import type { ActivityGroupComp } from '@/ui/activities/activityGroupComp'
import { type Play, type PlayShow, playBadge } from '@/ui/activities/play'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { welfareEvent } from '@/welfare/welfareEvents'
import { ActivityDataModel } from '../activityDataModel'
import { CS_ActivityInfo } from '../messages'
import { LOTTERY, SKIN_SHOP, WISH_DRAW } from './plays'

/** What is paid with matches. */
const WISHES = [8, WISH_DRAW, 10]

const isOn = ({ group }: PlayShow) => app.datamodel.Get('Activity').hasActivityOpenTime(group)

/** All that a travelling theatre plays now; each event has its ticket. */
export class ActivityView extends UIView {
  plays: PlayShow[] = []
  tickets!: ToggleGroup
  stage!: Play
  /** Rows and packs, which most events have. */
  list!: ActivityGroupComp
  wish: Node | null = null
  skins: Node | null = null
  lottery!: Node
  gold!: Node
  lotteryTickets!: Node
  matches!: Node
  private shown?: PlayShow
  private wanted = -1

  override onOpen(group = -1) {
    this.shown = undefined
    this.wanted = group
    const { datamodel, net } = app
    datamodel.Get('Activity').on(ActivityDataModel.event.REFRESH_ACTIVITY_INFO, this.refresh, this)
    datamodel.Get('WelFare').on(welfareEvent.BUY_UPDATE, this.refresh, this)
    // Complete at once; the answer brings what is new.
    if (this.plays.some(isOn)) this.refresh()
    net.ask(new CS_ActivityInfo())
  }

  onAddGold() {
    app.ui.Open('Box', UIID.ChargeMoneyView, true)
  }

  onChoose({ node }: Toggle) {
    this.show(this.plays[node.getSiblingIndex()])
  }

  /** Begins with what was asked for, else where something waits. */
  private refresh() {
    const { toggles } = this.tickets
    this.plays.forEach((play, i) => {
      toggles[i].node.active = isOn(play)
    })
    const running = this.plays.filter(isOn)
    if (!running.length) return this.Close()
    if (this.shown) return this.stage.showRound(this.shown)
    const first = running.find(({ group }) => group === this.wanted) ?? running.find(playBadge) ?? running[0]
    toggles[this.plays.indexOf(first)].setIsCheckedWithoutNotify(true)
    this.show(first)
  }

  private show(play: PlayShow) {
    const { group } = play
    this.shown = play
    this.stage.show(play)
    const special = { [LOTTERY]: this.lottery, [WISH_DRAW]: this.wish, [SKIN_SHOP]: this.skins }[group]
    for (const page of [this.lottery, this.wish, this.skins]) if (page) page.active = page === special
    this.list.node.active = !special
    if (!special) this.list.group = group
    // Clothes are sold for money.
    this.gold.active = group !== SKIN_SHOP
    this.lotteryTickets.active = group === LOTTERY
    this.matches.active = WISHES.includes(group)
  }
}
