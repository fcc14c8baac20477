/*
 * Lists the camps of friends or of the ranking and shows the state of the safe in each. Opening
 * the panel or switching the toggle asks the model for fresh camps, and its event fills the list.
 * Each row derives its state from the holder, the stat and the opening time of the box, and
 * redraws itself when its countdown ends. A tap on a safe uses the same state to decide between
 * claiming, a tip and opening the safe's panel.
 */
import { app, tables } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { Node } from '@/engine/node'
import { Sprite } from '@/engine/pictures/sprite'
import type { Touch } from '@/engine/touch'
import type { ToggleGroup } from '@/engine/widgets/toggle'
import { UIID } from '@/ui/uiid'
import { GetHeadIcon } from '@/ui/utils/heads'
import { GetServerTime } from '@/ui/utils/time'
import { tip } from '@/ui/utils/tip'
import type { Countdown } from '@/ui/widgets/countdown'
import type { List } from '@/ui/widgets/list'
import { ListItem } from '@/ui/widgets/listItem'
import { CampDataModel } from './campDataModel'
import { CampPanel } from './campPanel'
import { showSeen } from './campSeat'
import type { CampPlayerInfo, CampPlayerRankInfo } from './messages'
import { receive } from './receive'

const MINE = '#a8f08a'
const THEIRS = '#ffb0a0'
const NEUTRAL = '#ffffff'
/**
 * A tint for the picture of the safe, hence a number, while the colours above are for text.
 */
const GONE = 0x5a4a66
/**
 * Ranks up to this one get a medal, later ones a number.
 */
const MEDALS = 3

/** Somebody's camp with its safe. */
export class CampRow extends ListItem<CampPlayerInfo | CampPlayerRankInfo> {
  playerIcon!: LoadSpriteAtlas
  playerName!: LocalizationLable
  ff_lb!: LocalizationCurrency
  stat_lb!: LocalizationCurrency
  medal!: LoadSpriteAtlas
  rank!: LocalizationCurrency
  rankNode!: Node
  safe!: LoadSpriteAtlas
  state!: Countdown

  /** Who holds the safe now? */
  get isMine() {
    // The pid in the box is the holder's. The one beside it in the row belongs to the camp.
    return this.data.camp_box.pid === app.datamodel.Get('Player').playerData.pid
  }

  get isOver() {
    return this.data.camp_box.camp_box_open <= GetServerTime()
  }

  /** Somebody else was faster. */
  get isLost() {
    const { pid, stat } = this.data.camp_box
    // Nothing can be had here any more: the box is held, and either its stat is no longer 0 or its
    // time ran out for another holder. The player's own finished box with stat 0 is not lost, as
    // it can still be claimed.
    return !!pid && (stat !== 0 || (this.isOver && !this.isMine))
  }

  show(player: CampPlayerInfo | CampPlayerRankInfo) {
    const { name, ff, head_pic, camp_box } = player
    // Friends come without a rank, and 0 then hides the whole rank display.
    const rank = 'rank' in player ? player.rank : 0
    this.playerIcon.Url = GetHeadIcon(head_pic)
    this.playerName.SetLangId('empty', name)
    this.ff_lb.SetFF(ff)
    showSeen(this.stat_lb, player)
    this.rankNode.active = rank > 0
    this.medal.node.active = rank <= MEDALS
    // The pictures start at 4: rank 1 uses the one ending in 004, rank 3 the one ending in 006.
    if (rank && rank <= MEDALS) this.medal.Url = `atlas-Public:g_xingxiangmu_haoyou00${rank + 3}`
    this.rank.node.active = rank > MEDALS
    this.rank.SetLangId('empty', rank)
    this.safe.Url = tables.camp_box.get(camp_box.cid)!.icon
    this.showState()
  }

  /**
   * Tests run from the strongest state to the weakest: no holder, stat set, time up, still
   * running. Each returns, so the countdown starts just in the last case.
   */
  private showState() {
    const { pid, stat, camp_box_open } = this.data.camp_box
    // A row can be shown again with other data, and the old countdown would write over the new
    // text.
    this.state.stop()
    this.safe.getComponent(Sprite)!.color = this.isLost ? GONE : 0xffffff
    if (!pid) return this.say('CampView.Unoccupied', NEUTRAL)
    if (stat !== 0) return this.say('CampView.point.receiveOK', NEUTRAL)
    if (this.isOver)
      return this.say(this.isMine ? 'CampView.item.receive' : 'CampView.item.occupied', NEUTRAL)
    this.say('empty', this.isMine ? MINE : THEIRS)
    // When the time is up isOver turns true, so drawing again changes the text and perhaps the
    // tint.
    this.state.until(camp_box_open, () => this.showState())
  }

  private say(langId: string, color: string) {
    // The label sits on the same node as the countdown, so both write to one text.
    const label = this.state.getComponent(LocalizationLable)!
    label.SetLangId(langId)
    label.lable!.fill = color
  }
}

/** The camps of friends and of the ranking, with what can be had there. */
export class CampFriendComponent extends CampPanel {
  playerList!: List
  toggleContainer!: ToggleGroup
  nobody!: Node

  Show() {
    this.node.active = true
    // Show may be called while the panel is already listening, and the list would then be filled
    // twice per answer.
    this.camp.off(CampDataModel.event.REFRESH_EXPLORE_CAMP, this.on_refresh_explore_camp, this)
    this.camp.on(CampDataModel.event.REFRESH_EXPLORE_CAMP, this.on_refresh_explore_camp, this)
    this.camp.RefreshExploreCamp()
  }

  override Hide() {
    super.Hide()
    this.camp.targetOff(this)
  }

  Toggle_Selectd_Callback() {
    // The other list has another length, so the old position would mean nothing in it.
    this.playerList.scrollTo(0)
    this.camp.RefreshExploreCamp()
  }

  private on_refresh_explore_camp() {
    const { friend_info, rankInfo } = this.camp.exploreCamp!
    // The first toggle stands for friends. It is read when the answer arrives, so the list fits
    // the latest choice.
    const showsFriends = this.toggleContainer.toggles[0].isChecked
    this.playerList.fill<CampPlayerInfo>(CampRow, showsFriends ? friend_info : rankInfo)
    // The ranking never shows this notice, even when it is empty.
    this.nobody.active = showsFriends && !friend_info.length
  }

  onProfile(touch: Touch) {
    app.ui.Open('UserInfo', UIID.UserInfoBox, true, CampRow.of(touch).data.pid)
  }

  /**
   * The order of the checks matters. A finished box of the player must be claimed before check_box
   * is asked, which would refuse it as a kind already held. That same check also stops a tap on
   * his own box that is still closed.
   */
  onSafe(touch: Touch) {
    const row = CampRow.of(touch)
    const { pid, camp_box } = row.data
    if (row.isLost) return
    if (row.isMine && row.isOver) return receive(pid, camp_box.cid)
    if (this.camp.check_box(camp_box.cid)) return tip('当前已占领过同类型的箱子')
    if (!this.camp.check_box_count(camp_box.cid)) return tip('ResourceGrab.MaxLoot')
    this.Hide()
    // The default isBack applies, so going back from the safe opens this list again.
    this.screen.campBoxChallageComponent.Show(pid)
  }
}
