/*
 * Fills the rows of a leaderboard, with one view for a player and one for a guild. The caller
 * passes the place and the row's data to `show`, which can run again and again on the same view,
 * so it also sets what has to be hidden. `openProfile` depends on the last `show`, which kept the
 * player's id for it.
 */
import { app, tables } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import { GetScienceNum } from '@/core/numberFormats'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import type { Label } from '@/engine/pictures/label'
import { UIID } from '@/ui/uiid'
import { GetHeadIcon } from '@/ui/utils/heads'
import { GuildBkImgURL, GuildIconImgURL } from '@/ui/utils/looks'
import { type GuildRank, RANKING_TYPE, type RankingInfo } from './messages'

/** A player on a board. */
export class PlayerPlace extends View {
  rank!: Label
  head!: LoadSpriteAtlas
  playerName!: Label
  power!: LocalizationCurrency
  /** What the board counts besides power. */
  step!: LocalizationLable
  /**
   * Stays 0 until the first `show`.
   */
  private pid = 0

  show(board: RANKING_TYPE, rank: number, value: number, info: RankingInfo) {
    const player = app.datamodel.Get('Player').playerData
    this.pid = info.pid
    // A rank of 0 means no place, so the number is hidden instead of reading 0.
    this.rank.node.active = rank > 0
    this.rank.text = String(rank)
    // The player's own picture comes from his local data, since a board is a snapshot that may
    // hold an older one.
    this.head.Url = GetHeadIcon(info.pid === player.pid ? player.head_pic : info.head_pic)
    this.playerName.text = info.name
    // On this board the value is the power itself; elsewhere it counts something else and power
    // comes from the row's `ffm`.
    this.power.SetFF(board === RANKING_TYPE.RT_FF ? value : info.ffm)
    // Hidden first because `showStep` may return without a text, and the one from an earlier row
    // would stay.
    this.step.node.active = false
    this.showStep(board, value, info)
  }

  private showStep(board: RANKING_TYPE, value: number, { dup }: RankingInfo) {
    const say = (...text: Parameters<LocalizationLable['SetLangId']>) => {
      this.step.node.active = true
      this.step.SetLangId(...text)
    }
    // This board shows the stage's name instead of the value; a `dup` of 0 leaves the line hidden.
    if (board === RANKING_TYPE.RT_FF) return dup > 0 && say(tables.main_dup.get(dup)?.name)
    if (value <= 0) return
    // A value of 12 gives the tower text with 12; any board left over gets the boss text with a
    // shortened number.
    if (board === RANKING_TYPE.RT_TOWER) say('public.TowerStep', value)
    else say('public.WorldBossStep', GetScienceNum(value))
  }

  openProfile() {
    app.ui.Open('UserInfo', UIID.UserInfoBox, true, this.pid)
  }
}

/** A guild on its board. */
export class GuildPlace extends View {
  rank!: Label
  flag!: LoadSpriteAtlas
  sign!: LoadSpriteAtlas
  guildName!: Label
  power!: LocalizationCurrency

  /**
   * The row's `ff` and `val` are left out of the type because the power shown here is `rankValue`.
   */
  show(rank: number, { bg, logo, legion_name, rankValue }: Omit<GuildRank, 'ff' | 'val'>) {
    this.rank.node.active = rank > 0
    this.rank.text = String(rank)
    this.flag.Url = GuildBkImgURL[bg]
    this.sign.Url = GuildIconImgURL[logo]
    this.guildName.text = legion_name
    this.power.SetFF(rankValue)
  }
}
