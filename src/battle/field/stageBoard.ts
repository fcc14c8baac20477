/*
 * Shows how far a stage is: a sliding row of wave marks, the round counter, the enemies' pooled
 * health and a banner at the end. `showStage` must come before `showWave`, because it builds the
 * marks and keeps the wave list that `showWave` counts and indexes. `Show` subscribes to the
 * player's `ff` updates with the board as target, and `release` drops those subscriptions. Running
 * tweens are stopped before the row or the health bar gets a new goal.
 */
import type { TableRecord } from '@/config/schema'
import { app, tables } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import { instantiate, type Layout } from '@/engine/layout'
import type { Node } from '@/engine/node'
import { Tween, tween } from '@/engine/tween'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import { playerEvent } from '@/player/playerEvents'
import { Constant } from '../rules/constant'
import type { Fighter } from '../rules/fighter'
import { playFightSound } from '../sounds'

/** From one wave's mark to the next. */
export const MARK_DISTANCE = 116
const SMALL = 0.9
const LARGE = 1.2

/**
 * Indexed by the `monsterType` of a wave's group, so the order is fixed: 0 takes the first
 * picture, 2 the last.
 */
const marks = [
  'atlas-Public:g_tubiao_dituxiaotubiao05',
  'atlas-Public:g_tubiao_dituxiaotubiao05B',
  'atlas-MainLine:g_tubiao_dituxiaotubiao05C',
]
const wonMark = 'atlas-Public:g_tubiao_dituxiaotubiao05D'

/** Tells which stage is fought and how far it is. */
export class StageBoard extends View {
  dupTitle!: LocalizationLable
  /** The row of wave marks; it slides so that the current one stands in the middle. */
  dupLink!: Node
  /** One mark: "icon" and the ways on from it, "Layout-001" ahead and "Layout-002" behind. */
  dupItemPrefab!: Layout
  BossIcon!: LoadSpriteAtlas
  groupTitle!: LocalizationLable
  roundTitle!: LocalizationLable
  ffTitle!: LocalizationCurrency
  enemy_hp_prog!: ProgressBar
  /** Says that all waves are won. */
  won!: Node
  private waves: number[] = []

  Show() {
    const player = app.datamodel.Get('Player')
    player.on(playerEvent.FF_UPDATE, this.showForce, this)
    // The event only tells of later changes, so the present value is drawn here.
    this.showForce()
    this.showRound(1)
  }

  release() {
    app.datamodel.Get('Player').targetOff(this)
  }

  /**
   * Marks are appended and old ones stay, so call it once per board, with an empty row: a mark's
   * child index has to equal its wave number.
   */
  showStage({ name, groupId }: TableRecord<'main_dup'>) {
    if (name) this.dupTitle.Setl10Text(name)
    this.waves = groupId
    groupId.forEach((group, wave) => {
      const mark = instantiate(this.dupItemPrefab)
      mark.x = MARK_DISTANCE * wave
      this.dupLink.addChild(mark)
      const icon = iconOf(mark)
      icon.node.scale = SMALL
      icon.Url = marks[tables.monster_group.get(group)!.monsterType]
      showWay(mark, null)
    })
  }

  showWave(wave: number) {
    const { dupLink, waves } = this
    const count = waves.length
    this.groupTitle.SetParams(wave + 1, count)
    // Wave 2 has its mark at 232, so the row moves to -232 and that mark lies at 0.
    const x = -MARK_DISTANCE * wave
    Tween.stopAll(dupLink)
    if (wave === 0) dupLink.x = x
    else tween(dupLink).to(0.25, { x }).start()

    const current = dupLink.children[wave]
    showWay(current, wave < count - 1 ? 'Layout-001' : null)
    if (wave > 0) {
      const last = dupLink.children[wave - 1]
      showWay(last, 'Layout-002')
      iconOf(last).Url = wonMark
      tween(iconOf(last).node).to(0.2, { scale: SMALL }).start()
    }
    const icon = iconOf(current)
    // Waits out the 0.25 seconds of the slide, so the mark grows once it stands in the middle.
    tween(icon.node).delay(0.25).to(0.2, { scale: LARGE }, { easing: 'backOut' }).start()
    this.BossIcon.Url = icon.Url
  }

  showRound(round: number) {
    this.roundTitle.SetParams(round, Constant.MAX_ROUND)
  }

  showEnemies(enemies: Iterable<Fighter>) {
    // Sums before dividing, so big enemies weigh more: 50 of 100 and 900 of 900 give 0.95. Needs a
    // total `maxHP` above zero.
    let hp = 0
    let most = 0
    for (const enemy of enemies) {
      hp += enemy.hp
      most += enemy.maxHP
    }
    const bar = this.enemy_hp_prog
    Tween.stopAll(bar)
    tween(bar)
      .to(0.15, { progress: hp / most })
      .start()
  }

  /** The stage is cleared. */
  celebrate() {
    const { won } = this
    won.active = true
    won.opacity = 255
    won.scale = 0
    tween(won)
      .to(0.25, { scale: 1 }, { easing: 'backOut' })
      .delay(0.9)
      .to(0.2, { opacity: 0, y: won.y + 40 })
      .start()
    playFightSound('won', won)
  }

  private showForce() {
    this.ffTitle.SetFF(app.datamodel.Get('Player').playerData.ff)
  }
}

const iconOf = (mark: Node) => mark.getChildByPathComponent('icon', LoadSpriteAtlas)!

/**
 * With null neither name matches, which hides both ways.
 */
function showWay(mark: Node, shown: 'Layout-001' | 'Layout-002' | null) {
  for (const name of ['Layout-001', 'Layout-002']) {
    const way = mark.getChildByName(name)
    if (way) way.active = name === shown
  }
}
