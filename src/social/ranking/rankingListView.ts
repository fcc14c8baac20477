/*
 * Shows one leaderboard: the first three places apart, the rest in a list and the player's or his
 * guild's own row. Opening and every accepted answer go through `show`, which sets the board and
 * then draws. The rows are read from the `Ranking` model and not from the reply, so the model must
 * have stored the answer before `show` runs.
 */
import { app } from '@/core/app'
import type { Node } from '@/engine/node'
import type { ToggleGroup } from '@/engine/widgets/toggle'
import { MsgId_Recheck } from '@/net/messages'
import { UIView } from '@/ui/uiView'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import { ListItem } from '@/ui/widgets/listItem'
import {
  CS_RankingInfos,
  type GuildRank,
  type PlayerRank,
  RANKING_TYPE,
  type SC_RankingInfos,
} from './messages'
import type { GuildPlace, PlayerPlace } from './places'

const { RT_FF, RT_TOWER, RT_LEGION } = RANKING_TYPE
/**
 * The order matches the tab toggles, whose index picks the board.
 */
const TABS = [RT_FF, RT_TOWER, RT_LEGION]
const PLACES = 100
/** They hang on the wall; the others get a receipt. */
const WINNERS = 3

/**
 * An item holds both kinds of row, and `showPlace` turns on the one that fits the board.
 */
export class RankingRow extends ListItem {
  member!: PlayerPlace
  guildMember!: GuildPlace
}

/** Employees of the month, all of them. */
export class RankingListView extends UIView {
  tabs!: ToggleGroup
  guildLock!: Node
  players: PlayerPlace[] = []
  guilds: GuildPlace[] = []
  list!: List
  mine!: PlayerPlace
  noRank!: Node
  myGuild!: GuildPlace
  noData!: Node
  private board = RT_FF
  /** Differs from it until the answer is there. */
  private chosen = RT_FF

  private get ranking() {
    return app.datamodel.Get('Ranking')
  }

  private get rows() {
    return this.ranking.GetRankList(this.board) ?? []
  }

  override onOpen(reply: SC_RankingInfos) {
    // The tabs are there only when the view opens on the power board; opened on another, it stays
    // with that one.
    this.tabs.node.active = reply.id === RT_FF
    this.guildLock.active = !app.datamodel.Get('Player').HasGuild()
    this.show(reply)
    // Checked silently, since the board is already drawn and needs no new question.
    if (reply.id === RT_FF) this.tabs.toggles[0].setIsCheckedWithoutNotify(true)
    app.net.hear(MsgId_Recheck, this.ask, this)
  }

  onToggleCheck(_: unknown, index: number) {
    const board = TABS[index]
    // Compared with `chosen`, not `board`: after going to the tower and straight back, `board` is
    // still the power board, yet the second tap has to count.
    if (board === this.chosen) return
    this.chosen = board
    this.ask()
  }

  /**
   * An answer is drawn only if its board is still the chosen one, so a late answer cannot replace
   * a newer choice.
   */
  private ask() {
    app.net.ask(
      new CS_RankingInfos(this.chosen, PLACES),
      reply => reply.id === this.chosen && this.show(reply),
    )
  }

  OnLegionLockBtnClicked() {
    tip('Public.LegionRankLock')
  }

  private show({ id, num, val }: SC_RankingInfos) {
    // Must be read before the next line overwrites `board`. A refresh of the same board keeps the
    // scroll position.
    const isOther = id !== this.board
    this.board = this.chosen = id
    const { rows } = this
    this.noData.active = !rows.length
    // List row 0 is index 3 of the board and shows as place 4.
    this.list.fill(RankingRow, rows.slice(WINNERS), ({ member, guildMember }, _, i) =>
      this.showPlace(member, guildMember, i + WINNERS),
    )
    if (isOther) this.list.scrollTo(0)
    // `players` and `guilds` are paired by index, so both need the same order on the wall.
    this.players.forEach((place, i) => {
      this.showPlace(place, this.guilds[i], i)
    })
    this.showMine(num, val)
  }

  /** On each board one of the two is there, if anybody has the place. */
  private showPlace(player: PlayerPlace, guild: GuildPlace, i: number) {
    const row = this.rows[i]
    player.node.active = !!row && this.board !== RT_LEGION
    guild.node.active = !!row && this.board === RT_LEGION
    if (guild.node.active) guild.show(i + 1, row as GuildRank)
    else if (row) {
      const { rankValue, rankBaseInfo } = row as PlayerRank
      player.show(this.board, i + 1, rankValue, rankBaseInfo)
    }
  }

  private showMine(num: number, val: number) {
    const own = this.ranking.GetMyRankDetails(this.board)
    const isGuild = this.board === RT_LEGION
    // If the guild's row is not among those loaded, the guild model supplies its data.
    const guild = (own as GuildRank) ?? app.datamodel.Get('Guild').GetMyGuild()
    this.mine.node.active = !isGuild
    this.myGuild.node.active = isGuild && !!guild
    this.noRank.active = false
    // `rankValue` comes after the spread so that the value from the answer wins.
    if (isGuild) return guild && this.myGuild.show(num, { ...guild, rankValue: val })
    const { name, ff, lv, pid, head_pic } = app.datamodel.Get('Player').playerData
    // Without a row among the 100 asked for, the player counts as unplaced: a `num` of 250 becomes
    // 0 and `noRank` shows.
    const place = own ? num : 0
    this.noRank.active = place === 0
    // When he has no row, one is built from his own data; its `dup` of 0 keeps the stage line
    // hidden on the power board.
    this.mine.show(
      this.board,
      place,
      val,
      (own as PlayerRank)?.rankBaseInfo ?? { name, ffm: ff, lv, pid, head_pic, dup: 0 },
    )
  }
}
