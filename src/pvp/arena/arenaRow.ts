/*
 * Draws one arena player in two forms: as a ranked row for lists and for the player himself, and
 * as a challenger with a fight button. The row needs the player alone, while the challenger also
 * takes an `ArenaKind`, from which it reads whether a fight is possible and free. Both open the
 * same profile box when tapped.
 */
import { app, tables } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadNode } from '@/core/res/loadNode'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { Node } from '@/engine/node'
import type { Button } from '@/engine/widgets/button'
import { showFigure } from '@/ui/figures/showFigure'
import { WHITE } from '@/ui/kit/style'
import { UIID } from '@/ui/uiid'
import { GetHeadIcon } from '@/ui/utils/heads'
import { ListItem } from '@/ui/widgets/listItem'
import type { ArenaPlayer } from './arenaPlayer'
import { type ArenaKind, hasFight } from './kind'

/** Gold, silver, bronze. */
const MEDALS = ['#ffd84a', '#dfe8ff', '#ffb27a']
const SOMEBODY = 3520100

export const openProfile = (pid: number) => app.ui.Open('UserInfo', UIID.UserInfoBox, true, pid)

/** The partner whose face a player wears stands for him, in the clothes of that portrait. */
export function showPlayer(figure: LoadNode, headPic: string) {
  // A portrait that matches no entry of the table falls back to the fixed one, so a figure is
  // still shown.
  const pet = tables.pet.find(Number(headPic)) ?? tables.pet.get(SOMEBODY)!
  showFigure(figure, tables.pet_skin.get(pet.initSkin)!)
}

/** A player in the water. */
export class ArenaRow extends ListItem<ArenaPlayer> {
  rank!: LocalizationCurrency
  unranked!: Node
  head!: LoadSpriteAtlas
  playerName!: LocalizationLable
  ff!: LocalizationCurrency
  score!: LocalizationCurrency

  show(player: ArenaPlayer) {
    // Some rows are shown by a direct call and not by a list, such as `myNode` in the hall. They
    // need `data` set here, or `look` would have no player.
    this.data = player
    const { idx, head_pic, name, ff, score } = player
    this.rank.node.active = idx > 0
    this.unranked.active = idx <= 0
    this.rank.SetLangId('empty', idx)
    // Rank 2 takes index 1. Ranks past 3, and 0 with its index -1, find no medal and turn white.
    this.rank.lable!.fill = MEDALS[idx - 1] ?? WHITE
    this.head.Url = GetHeadIcon(head_pic)
    this.playerName.SetLangId('empty', name)
    this.ff.SetFF(ff)
    this.score.SetCurrencyNum(score)
  }

  look() {
    openProfile(this.data.pid)
  }
}

/**
 * Must equal the number of nodes bound to `cabins`, otherwise some cells would show no cabin or
 * some cabins would stay unused.
 */
const CABINS = 3
const WEAKER = '#3f8f2e'
const STRONGER = '#c8372d'

/** Somebody who may be attacked. */
export interface Rival {
  player: ArenaPlayer
  kind: ArenaKind
  /** Power of the player, where halls show ranks and who is stronger. */
  own?: number
}

/** A challenger in the door of a bathing cabin. */
export class RivalCell extends ListItem<Rival> {
  cabins: Node[] = []
  /** Over the door, in halls that tell the rank. */
  plate!: Node
  rank!: LocalizationLable
  figure!: LoadNode
  playerName!: LocalizationLable
  ff!: LocalizationCurrency
  score!: LocalizationCurrency
  fight!: Button
  price!: LocalizationLable
  reddot!: Node

  show({ player, kind, own }: Rival) {
    const isFree = kind.freeFights() > 0
    const isOpen = kind.isOpen()
    const { idx, head_pic, name, ff, score } = player
    this.node.name = `rival${this.listId + 1}`
    this.cabins.forEach((cabin, k) => {
      // Each run of three starts one cabin further: ids 0 to 2 give 0, 1, 2, ids 3 to 5 give 1, 2,
      // 0, and ids 6 to 8 give 2, 0, 1. In rows of three no cabin stands below its like.
      cabin.active = k === (this.listId + Math.floor(this.listId / CABINS)) % CABINS
    })
    showPlayer(this.figure, head_pic)
    this.playerName.SetLangId('empty', name)
    this.score.SetCurrencyNum(score)
    this.price.SetLangId(isFree ? 'Arena.freeChallenge' : 'Arena.challenge')
    this.fight.gray = !isOpen || !hasFight(kind)
    // The dot needs a free fight that can be used now, and appears just in halls that pass `own`.
    this.reddot.active = isFree && isOpen && own !== undefined
    this.plate.active = own !== undefined && idx > 0
    this.rank.SetParams(idx)
    if (own === undefined) return this.ff.SetFF(ff)
    // Equal power counts as stronger: with `own` 500, a rival at 480 is green and one at 500 is
    // red.
    this.ff.SetFF(ff, ff < own ? 'Arena.FFGreen' : 'Arena.FFRed')
    this.ff.lable!.fill = ff < own ? WEAKER : STRONGER
  }

  look() {
    openProfile(this.data.player.pid)
  }
}
