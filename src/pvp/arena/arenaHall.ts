/*
 * Runs the screen both arenas share, while an `ArenaKind` object supplies what differs between
 * them. Opening it shows what is already known and asks the server for the player's standing; the
 * reply comes in through the listener set in `onOpen` and repaints season, own row and rivals. A
 * fight starts at a rival's cell, passes the checks in `onFight`, goes out through `attack`, and
 * is then replayed or summed up in a result box before the score change appears. Tickets and time
 * decide how the held rivals look, so `showFights` runs again on new tickets, on new info and at
 * the end of the day.
 */
import { BattleType } from '@/battle/battleResult'
import type { ArenaLoseResultBox, ArenaWinResultBox } from '@/battle/replay/arenaResultBox'
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import { LocalizationLable } from '@/core/localizationLable'
import type { Touch } from '@/engine/touch'
import type { Toggle } from '@/engine/widgets/toggle'
import { Code } from '@/net/codes'
import { MsgId_Recheck } from '@/net/messages'
import { afterFight, askFight, watchFight } from '@/ui/fights'
import { GAIN, LOSS } from '@/ui/kit/style'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { GetServerTime } from '@/ui/utils/time'
import { tip } from '@/ui/utils/tip'
import type { Countdown } from '@/ui/widgets/countdown'
import type { CommonTipsComp } from '@/ui/widgets/floatingTips'
import type { FlyerComp } from '@/ui/widgets/flyerComp'
import type { List } from '@/ui/widgets/list'
import { WELFATE_TYPE } from '@/welfare/rules'
import type { ArenaLog } from './arenaLog'
import type { ArenaBattle, ArenaPlayer } from './arenaPlayer'
import type { ArenaRanking } from './arenaRanking'
import type { ArenaRewardView } from './arenaRewardView'
import { type ArenaRow, type Rival, RivalCell } from './arenaRow'
import { type ArenaKind, hasFight } from './kind'

const SCORE_ICONS = 5

/** What both arenas have: the season, the own place, rivals, tickets, and panels for log, ranking and prizes. */
export abstract class ArenaHall extends UIView {
  protected abstract readonly kind: ArenaKind

  cdTime!: Countdown
  myNode!: ArenaRow
  rivals!: List
  tickets: LocalizationCurrency[] = []
  skipBattle!: Toggle
  rewardView!: ArenaRewardView
  battleLog!: ArenaLog
  rangking!: ArenaRanking
  arenaWinResultBox!: ArenaWinResultBox
  arenaLoseResultBox!: ArenaLoseResultBox
  /** Trophies that fly to the own score. */
  flyer!: FlyerComp
  scoreTips!: CommonTipsComp
  /**
   * The last rivals given to `showRivals`, kept so that `showFights` can redraw them without
   * asking the server again.
   */
  private challengers: Rival[] = []
  private dayTimer = 0

  private get player() {
    return app.datamodel.Get('Player').playerData
  }

  /**
   * The very moment of the end already counts as over, so the countdown callback in `showSeason`
   * finds the season closed instead of starting anew.
   */
  protected get isSeasonOver() {
    return this.kind.seasonEnd() <= GetServerTime()
  }

  override onOpen() {
    // Midnight closes a hall whatever is open in it.
    for (const panel of [this.rewardView, this.battleLog, this.rangking]) panel.Hide()
    for (const { node } of [this.arenaWinResultBox, this.arenaLoseResultBox]) node.active = false
    app.datamodel.Get('Player').on(this.kind.ticket.event, this.showTickets, this)
    // This request is built just for its id. `ask` passes no callback, so this listener is what
    // handles the reply.
    app.net.hear(this.kind.info().mi, this.onInfo, this)
    app.net.hear(MsgId_Recheck, this.ask, this)
    this.showTickets()
    this.ask()
  }

  private ask() {
    app.net.ask(this.kind.info())
  }

  /** The server told how the player stands. */
  protected onInfo() {
    afterFight(this.showInfo, this)
  }

  protected showInfo() {
    this.showSeason()
    const { name, ff, head_pic, pid, lv } = this.player
    // A player without a standing gets a placeholder with `idx` 0, which the row shows as
    // unranked. The portrait comes from the player data in both cases.
    const me = this.kind.me() ?? { idx: 0, score: 0, sid: 0, pid, lv, ff, name, head_pic }
    this.myNode.show({ ...me, head_pic })
    this.showFights()
    // Info can arrive many times while the hall is open; dropping the former timer first keeps a
    // single one pending.
    this.delTimer(this.dayTimer)
    // From then on nobody can fight today.
    const left = this.kind.dayEnd() - GetServerTime()
    // Once the day is over `left` is zero or less and no timer is set, so the repaint at the end
    // of the day does not trigger itself again.
    if (left > 0) this.dayTimer = this.addTimer(left, 0, () => this.onInfo())
  }

  private showSeason() {
    const label = this.cdTime.getComponent(LocalizationLable)!
    this.cdTime.stop()
    if (this.isSeasonOver) return label.SetLangId('Arena.seaonCompleted')
    label.SetLangId('Arena.CDTime', '')
    this.cdTime.until(this.kind.seasonEnd(), () => this.showSeason())
  }

  private showTickets() {
    for (const count of this.tickets) count.SetCurrencyNum(this.player[this.kind.ticket.field])
    // The cells grey their fight button by `hasFight`, which reads the ticket count, so they must
    // be redrawn with it.
    this.showFights()
  }

  buyTickets() {
    app.ui.Open('FloatBox', UIID.PurchaseBox, false, this.kind.ticket.goods)
  }

  protected showRivals(players: ArenaPlayer[], own?: number) {
    // When `own` is left out it reaches the cells as undefined, and they then hide ranks and the
    // colours for strength.
    this.challengers = players.map(player => ({ player, kind: this.kind, own }))
    this.showFights()
  }

  /** Whether the player can fight them changes with his tickets and the time. */
  private showFights() {
    this.rivals.fill(RivalCell, this.challengers)
  }

  // ---- fights

  /** Says why nobody can fight now. */
  protected isClosed() {
    if (!this.kind.isOpen()) tip('Arena.todayCompleted')
    else if (this.isSeasonOver) tip('Arena.seaonCompleted')
    else return false
    return true
  }

  onFight(touch: Touch) {
    // The checks go from the general to the particular: closed day, finished season, no fight
    // left. Each tells its own reason and ends here, before anything is sent.
    if (this.isClosed()) return
    if (!hasFight(this.kind)) {
      const { name } = tables.currency.get(this.kind.ticket.item)!
      return tip('Public.NotEnoughItem', new LocalizationParams(name))
    }
    this.attack(RivalCell.of(touch).data.player.pid)
  }

  protected attack(pid: number) {
    const refused = (code: number) => {
      // He or the other one has grown since the list was made.
      if (code === Code.NoRival && this.isRunning) this.askRivals()
    }
    askFight(
      this.kind.fight(pid),
      battle => {
        this.watch(battle)
        this.ask()
      },
      refused,
    )
  }

  /** Brings those whom he can fight now. */
  protected abstract askRivals(): void

  private watch({ bd, drop, board_info }: ArenaBattle) {
    const hasWon = bd.rc === 0
    // This may be called long after the fight began, so it makes sure the hall still runs before
    // touching its widgets. The player comes first in `board_info`, hence index 0.
    const ended = () => {
      if (this.isRunning) this.showScore(board_info[0].score, hasWon)
    }
    const isSkipped = this.skipBattle.isChecked
    // Whoever has left the hall reads in its log how it ended.
    if (isSkipped && !this.node.active) return
    if (!isSkipped) {
      const options = {
        title: '竞技场',
        battleType: BattleType.ARENA,
        background: `Battle/texture/${this.kind.place}`,
      }
      watchFight(bd, options, { drop, board_info }).then(ended)
    } else if (hasWon) this.arenaWinResultBox.Show(drop, board_info, bd, ended)
    else this.arenaLoseResultBox.Show(board_info, bd, ended)
  }

  /**
   * A gain needs its plus sign added, while a loss brings its own minus: 12 reads "+12" and -8
   * reads "-8". A change of 0 reads "0" in the style of a loss.
   */
  private showScore(change: number, hasWon: boolean) {
    if (change > 0) this.scoreTips.Tips(`+${change}`, GAIN)
    else this.scoreTips.Tips(String(change), LOSS)
    if (!hasWon) return
    // The delays are 0, 100, 200, 300 and 400, so the trophies leave one after another instead of
    // in a heap.
    for (let i = 0; i < SCORE_ICONS; i++) {
      this.addTimer(100 * i, 0, () => {
        this.flyer.Play(0.3, 50, 1, this.flyer.node, this.myNode.score.node)
      })
    }
  }

  // ---- panels

  onRewardClicked() {
    this.rewardView.Show(this.kind)
  }

  onLogClicked() {
    this.battleLog.Show(this.kind)
  }

  onRankingClicked() {
    this.rangking.Show(this.kind)
  }

  OnArenaWarOrderClicked() {
    app.ui.Open('Box', UIID.WelfareView, true, WELFATE_TYPE.WT_ARENA_WARORDER)
  }
}
