/*
 * Shows the result of a won or lost arena battle. Each Show opens the box for its outcome first,
 * then gives the scores to the shared base class, which keeps the callback and the player's score
 * until Hide passes that score on. Winning also shows loot.
 */
import type { Drop } from '@/net/messages'
import type { List } from '@/ui/widgets/list'
import type { BattleResult } from '../battleResult'
import { ResultBox, showLoot } from './resultBox'
import type { ScoreChange, ScoreTag } from './scoreTag'

type ScoreCallback = (myScore: number) => void

/** Ends a battle of the arenas, with or without a replay before it. */
class ArenaResultBox extends ResultBox {
  SelfName!: ScoreTag
  EnmeyName!: ScoreTag
  myScore = 0
  protected callback: ScoreCallback | null = null

  /** The player comes first. */
  protected showScores([own, other]: ScoreChange[], callback: ScoreCallback | null) {
    this.callback = callback
    // Without an entry for the player the callback still gets a number, 0, and the tag is left as
    // it was.
    this.myScore = own?.score ?? 0
    if (own) this.SelfName.show(own)
    if (other) this.EnmeyName.show(other)
  }

  /** Hands the change of the score back. */
  Hide() {
    this.node.active = false
    this.callback?.(this.myScore)
  }
}

export class ArenaWinResultBox extends ArenaResultBox {
  itemList!: List

  Show(
    drops: Drop[] | undefined,
    board_info: ScoreChange[],
    bd: BattleResult,
    callback: ScoreCallback | null = null,
  ) {
    this.open(bd, 'won')
    this.showScores(board_info, callback)
    showLoot(this.itemList, this.souvenir, drops, this.SelfName.node.parent)
  }
}

export class ArenaLoseResultBox extends ArenaResultBox {
  Show(board_info: ScoreChange[], bd: BattleResult, callBack: ScoreCallback | null = null) {
    this.open(bd, 'lost')
    this.showScores(board_info, callBack)
  }
}
