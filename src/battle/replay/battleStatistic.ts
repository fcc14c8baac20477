/*
 * Lists what each unit of both sides did in a battle, with bars for its share of its own side's
 * totals. Show indexes the characters by pid, fills one list per side and names the sides; a
 * result code of 0 gives the win to the attacker. The rows are built anew on each Show.
 */
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import { instantiate, type Layout } from '@/engine/layout'
import type { Node } from '@/engine/node'
import { tween } from '@/engine/tween'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import type { GoodItem } from '@/ui/items/goodItem'
import { whenSeen } from '@/ui/sight/whenSeen'
import { GetHeadIcon } from '@/ui/utils/heads'
import type { BattleUnitStatistics, BattleUnitStatisticsInfo, Character } from '../battleResult'
import { iconOf, nameOf, showUnit } from './units'

/**
 * The order counts: a row picks its label and its bar for a deed by the index in this list.
 */
const DEEDS = ['damage', 'treatment', 'take_damage'] as const
/** Height of the rows: they stand as far apart as there is room. */
const ROOM = 760
const ROW = { height: 126, distance: 148 }

/** What one unit did, and its share of the side's deeds. */
export class DeedRow extends View {
  Hero!: GoodItem
  numbers: LocalizationCurrency[] = []
  bars: ProgressBar[] = []

  show(unit: Character, deeds: number[], totals: number[]) {
    showUnit(this.Hero, unit, true)
    deeds.forEach((deed, i) => {
      this.numbers[i].SetCurrencyNum(deed)
      // A side that healed nothing has a total of 0, and the bar stays empty instead of getting
      // NaN from 0 / 0.
      this.bars[i].progress = totals[i] > 0 ? deed / totals[i] : 0
    })
  }
}

/** Who a side is and whether it won. */
export class SideName extends View {
  label!: LocalizationLable
  icon!: LoadSpriteAtlas
  mark!: LoadSpriteAtlas

  show(name: string, icon: string, hasWon: boolean) {
    this.label.SetLangId('empty', name)
    this.icon.Url = icon
    this.mark.Url = `atlas-Photo:${hasWon ? 'rosette' : 'plaster'}`
  }
}

/** The back of the photo, where the deeds of both sides are noted. */
export class BattleStatistic extends View {
  statisticItem!: Layout
  selfName!: SideName
  enemyName!: SideName
  selfListRoot!: Node
  enemyListRoot!: Node
  paper!: Node

  Show(rc: number, cs: Character[], [attacker, defender]: BattleUnitStatistics[]) {
    this.node.active = true
    const units = new Map(cs.map(unit => [unit.pid, unit]))
    this.set_info(this.selfListRoot, attacker.data, units)
    this.set_info(this.enemyListRoot, defender.data, units)
    this.selfName.show(nameOf(attacker, units), pictureOf(attacker, units), rc === 0)
    this.enemyName.show(nameOf(defender, units), pictureOf(defender, units), rc !== 0)
    whenSeen(this, () => this.turnOver())
  }

  Hide() {
    this.node.active = false
  }

  private turnOver() {
    const { paper } = this
    paper.scaleX = 0
    tween(paper).to(0.3, { scaleX: 1 }, { easing: 'backOut' }).unTimeScale().start()
  }

  private set_info(root: Node, entries: BattleUnitStatisticsInfo[], units: Map<number, Character>) {
    root.destroyAllChildren()
    const totals = DEEDS.map(deed => entries.reduce((sum, entry) => sum + entry[deed], 0))
    // Up to five rows stand 148 apart, as 760 / 5 is 152. Six get about 126.7 and keep their full
    // size; seven get about 108.6 and shrink to a scale of about 0.86.
    const distance = Math.min(ROW.distance, ROOM / entries.length)
    entries.forEach((entry, k) => {
      const row = instantiate(this.statisticItem)
      row.y = -distance * (k + 0.5)
      row.scale = Math.min(1, distance / ROW.height)
      root.addChild(row)
      const deeds = DEEDS.map(deed => entry[deed])
      // Every entry's pid has to be among the characters given to Show, or the row has no unit to
      // draw.
      row.getComponent(DeedRow)!.show(units.get(entry.pid)!, deeds, totals)
    })
  }
}

function pictureOf({ head_pic, data }: BattleUnitStatistics, units: Map<number, Character>) {
  // A side's own picture goes first, then the icon of the first unit in its statistics, then an
  // empty string.
  if (head_pic) return GetHeadIcon(head_pic)
  const first = units.get(data[0]?.pid)
  return first ? iconOf(first) : ''
}
