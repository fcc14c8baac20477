/*
 * Lists the player's past fights and opens the statistics of a chosen one. `Show` must come first,
 * since it stores the arena kind that later requests are built from. The rows keep their record as
 * `data`, which is how a tap finds its way back to a player or a battle.
 */
import type { BattleStatistic } from '@/battle/replay/battleStatistic'
import { app } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { Touch } from '@/engine/touch'
import { GetHeadIcon } from '@/ui/utils/heads'
import type { List } from '@/ui/widgets/list'
import { ListItem } from '@/ui/widgets/listItem'
import type { ArenaRecord } from './arenaPlayer'
import { openProfile } from './arenaRow'
import type { ArenaKind } from './kind'

const ATTACKED = 1

/** A fight that is over. */
export class ArenaLogRow extends ListItem<ArenaRecord> {
  g_jingong!: Node
  g_fangshou!: Node
  playerName!: LocalizationLable
  head!: LoadSpriteAtlas
  score!: LocalizationLable

  show({ typ, score, pvo }: ArenaRecord) {
    this.g_jingong.active = typ === ATTACKED
    this.g_fangshou.active = typ !== ATTACKED
    this.playerName.SetLangId('empty', pvo.name)
    this.head.Url = GetHeadIcon(pvo.head_pic)
    // A plus sign is added to gains alone: 15 reads "+15", while -7 and 0 are passed on as they
    // are.
    this.score.SetParams(score > 0 ? `+${score}` : score)
  }

  look() {
    openProfile(this.data.pvo.pid)
  }
}

/** The player's last fights, the latest first. */
export class ArenaLog extends View {
  logList!: List
  nothing!: Node
  battleStatisticBox!: BattleStatistic
  private kind!: ArenaKind

  Show(kind: ArenaKind) {
    this.kind = kind
    this.node.active = true
    this.battleStatisticBox.Hide()
    // Clears the rows of an earlier opening, perhaps from the other arena, until the reply fills
    // them.
    this.fill([])
    // `reverse` works in place, so it gets a copy and the reply's own array keeps its order.
    app.net.ask(kind.log(), ({ data }) => this.fill([...data].reverse()))
  }

  Hide() {
    this.node.active = false
  }

  private fill(records: ArenaRecord[]) {
    this.logList.fill(ArenaLogRow, records)
    this.nothing.active = !records.length
  }

  onStatistics(touch: Touch) {
    app.net.ask(this.kind.statistics(ArenaLogRow.of(touch).data.rec_id), ({ rc, cs, statistics }) =>
      this.battleStatisticBox.Show(rc, cs, statistics),
    )
  }
}
