import { View } from '@/engine/component'
import type { Layout } from '@/engine/layout'
import type { Node } from '@/engine/node'
import type { Drop } from '@/net/messages'
import { Complete } from '@/ui/sight/complete'
import { whenSeen } from '@/ui/sight/whenSeen'
import { addCopy } from '@/ui/widgets/template'
import { type BattleResult, BattleType } from '../battleResult'
import type { ArenaLoseResultBox, ArenaWinResultBox } from './arenaResultBox'
import type { LoseResultBox, ResultBox, WinResultBox } from './resultBox'
import type { ScoreChange } from './scoreTag'
import type { WorldBossNewRecordBoxView, WorldBossResultBoxView } from './worldBossBox'

/** What the opener adds to the result of a world-boss or arena battle. */
export interface DamageInfo {
  damage?: number
  next_damage?: number
  /** Path of the boss's model. */
  model?: string
  drop?: Drop[]
  board_info?: ScoreChange[]
}

/** Chooses the box that ends a replay. */
export class Results extends View {
  /** Made when one is needed. Each then stands in its field. */
  boxes!: Record<'win' | 'lose' | 'bossRecord' | 'bossResult' | 'arenaWin' | 'arenaLose', Layout>
  winBox!: WinResultBox
  loseBox!: LoseResultBox
  worldBossResultBox!: WorldBossResultBoxView
  worldBossNewRecordBoxView!: WorldBossNewRecordBoxView
  arenaWinResultBox!: ArenaWinResultBox
  arenaLoseResultBox!: ArenaLoseResultBox
  /** The last box, at first the fight: the player looks at it until the next one can be seen. */
  last!: Node
  private background = ''

  /** Makes the box, which nobody sees before it is time. World bosses choose by the rewards alone, and guilds always win. */
  prepare(battle: BattleResult, type: BattleType, info: DamageInfo, background: string) {
    this.background = background
    const hasWon = battle.rc === 0 || type === BattleType.GUILD
    if (type === BattleType.WORLD_BOSS) this.showBoss(battle, info)
    else if (type === BattleType.ARENA) this.showArena(battle, info)
    else if (hasWon) this.make('win').winBox.Show(battle, type === BattleType.TOWER ? 1 : 0)
    else this.make('lose').loseBox.Show(battle)
  }

  /** It is time: the player sees the box as soon as all of it is there. */
  show() {
    this.last.getComponent(Complete)!.isEarly = false
  }

  private showBoss(battle: BattleResult, { damage = 0, next_damage = 0, model = '' }: DamageInfo) {
    const { drop } = battle
    const showDamage = () =>
      this.make('bossResult').worldBossResultBox.Show(damage, next_damage, drop, battle)
    if (!drop?.length) return showDamage()
    this.make('bossRecord').worldBossNewRecordBoxView.Show(damage, model, () => {
      showDamage()
      this.show()
    })
  }

  private showArena(battle: BattleResult, { drop, board_info = [] }: DamageInfo) {
    if (battle.rc === 0) this.make('arenaWin').arenaWinResultBox.Show(drop, board_info, battle)
    else this.make('arenaLose').arenaLoseResultBox.Show(board_info, battle)
  }

  private make(box: keyof Results['boxes']) {
    const { last } = this
    const node = addCopy(this.boxes[box], this.node)
    this.last = node
    const complete = node.getComponent(Complete)!
    complete.isEarly = true
    whenSeen(complete, () => (last.active = false))
    const { souvenir } = node.getComponent(View) as ResultBox
    souvenir.background = this.background
    return this
  }
}
