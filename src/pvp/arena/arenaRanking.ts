/*
 * Shows the leading players and the player's own row, cleared on opening and filled when the reply
 * arrives.
 */
import { app } from '@/core/app'
import { View } from '@/engine/component'
import type { List } from '@/ui/widgets/list'
import type { ArenaPlayer } from './arenaPlayer'
import { ArenaRow } from './arenaRow'
import type { ArenaKind } from './kind'

/** Who leads: three on the blocks, the others in their lanes. */
export class ArenaRanking extends View {
  TopThree: ArenaRow[] = []
  RankingList!: List
  Myself!: ArenaRow

  Show(kind: ArenaKind) {
    this.node.active = true
    this.fill([], null)
    app.net.ask(kind.ranking(), ({ data, me }) => this.fill(data ?? [], me))
  }

  Hide() {
    this.node.active = false
  }

  private fill(players: ArenaPlayer[], me: ArenaPlayer | null) {
    // The number of bound rows sets the split: with three of them, five players give indexes 0 to
    // 2 to the blocks and 3 to 4 to the list. Blocks without a player are hidden.
    const best = this.TopThree.length
    this.TopThree.forEach((row, i) => {
      row.node.active = !!players[i]
      if (players[i]) row.show(players[i])
    })
    this.RankingList.fill(ArenaRow, players.slice(best))
    const { pid, lv, ff, name, head_pic } = app.datamodel.Get('Player').playerData
    this.Myself.show(me ?? { idx: 0, pid, lv, ff, name, sid: 0, score: 0, head_pic })
  }
}
