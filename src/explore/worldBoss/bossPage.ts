/*
 * Draws one boss, the player's squad and the strip of prizes, and runs the fights against it. The
 * owner hands in a `BossSource` through `Show`, so the same page serves different bosses. Each
 * `refresh` asks that source, and `onInfo` stores the two config rows which the drawing, the
 * reward box and the fight then read. After a replay the page refreshes itself, which brings the
 * new best damage and number of fights.
 */
import { type BattleResult, BattleType } from '@/battle/battleResult'
import { MonsterType } from '@/battle/rules/codes'
import type { TableRecord } from '@/config/schema'
import { app, tables } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadNode } from '@/core/res/loadNode'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { Button } from '@/engine/widgets/button'
import type { Id, Message } from '@/net/messages'
import { SkillActiveType, type SkillInfo } from '@/partner/info/skillInfo'
import { askFight, watchFight } from '@/ui/fights'
import { showFigure, showMonster } from '@/ui/figures/showFigure'
import type { SkillButton } from '@/ui/growth/skillButton'
import { showEach } from '@/ui/utils/content'
import type { Countdown } from '@/ui/widgets/countdown'
import type { List } from '@/ui/widgets/list'
import { BossPrize, type Threshold } from './bossPrize'
import type { WorldBossRewardBoxView } from './bossRewardBox'
import type { BossFight, BossInfo } from './messages'
import { FIGHTS_A_DAY } from './rules'

type Monster = TableRecord<'monster_stencil'>

/** From the first threshold to the last. */
const CHESTS = ['wood', 'iron', 'blue', 'purple', 'red', 'gold']

/** Where the boss of a page comes from. */
interface BossSource {
  askInfo: () => Message & { mi: Id<BossInfo> }
  askFight: () => Message & { mi: Id<BossFight> }
  onInfo?: (info: BossInfo) => void
  /** Its time is over. */
  onGone?: () => void
}

/** The skills of a monster as a player may read them. */
function skillsOfMonster({ initWeapons: [, angry], passiveSkill }: Monster): SkillInfo[] {
  // The second of `initWeapons` gives the active skill; a missing or zero id gives none.
  const weapon = angry ? tables.weapon.get(angry) : undefined
  const active = weapon && {
    Cid: weapon.id,
    Name: weapon.name!,
    Desc: tables.weapon_star.getUnionKey(weapon.id, 0)?.desc ?? null,
    sType: SkillActiveType.SAT_ACTIVE,
  }
  // Zeros in the list are empty places and would find no row, so they are dropped before the
  // lookup.
  const passive = passiveSkill.filter(Boolean).map(id => {
    const { name, desc } = tables.skill_stencil.get(id)!
    return { Cid: id, Name: name!, Desc: desc, sType: SkillActiveType.SAT_PASSIVE }
  })
  // The active skill comes first. All are marked as unlocked, since a monster has no conditions to
  // meet.
  return [...(active ? [active] : []), ...passive].map(skill => ({
    ...skill,
    isActived: true,
    unLockCondition: '',
  }))
}

/** A boss larger than its town, and what hurting it earns. */
export class BossPage extends View {
  /** The way to a battle pass, where a page has one. */
  warOrderButton: Node | null = null
  bossPoint!: LoadNode
  squad: LoadNode[] = []
  bossTitle!: LocalizationLable
  timeLable!: Countdown
  MaxDamage!: LocalizationCurrency
  skills: SkillButton[] = []
  prizes!: List
  fight!: Button
  worldBossRewardBox!: WorldBossRewardBoxView
  private source!: BossSource
  private boss_cfg?: TableRecord<'world_boss'>
  private dup_cfg?: TableRecord<'duplication_stencil'>

  /** Shows the boss as the server knows it now. */
  Show(source: BossSource) {
    this.source = source
    // Another boss has other prizes.
    this.worldBossRewardBox.Hide()
    // Before the first answer there is no boss to take skills from, so the buttons are emptied.
    // Later calls keep the old ones until the answer replaces them.
    if (!this.boss_cfg) showEach(this.skills, [])
    this.showSquad()
    this.refresh()
  }

  override onDisable() {
    this.timeLable.stop()
  }

  refresh() {
    const { source } = this
    app.net.ask(source.askInfo(), info => {
      // An answer counts only while the page runs and its source is still the current one.
      // Otherwise a late answer could draw the previous boss over the new one.
      if (this.isRunning && source === this.source) this.onInfo(info)
    })
  }

  private onInfo(info: BossInfo) {
    const { source } = this
    source.onInfo?.(info)
    this.boss_cfg = tables.world_boss.get(info.cid)
    if (!this.boss_cfg) return this.prizes.fill(BossPrize, [])
    // Must be set before `boss` is read below, since the getter looks for the boss among the
    // guards of this row.
    this.dup_cfg = tables.duplication_stencil.get(this.boss_cfg.dupid)!
    this.bossTitle.Setl10Text(this.boss_cfg.name)
    this.MaxDamage.SetCurrencyNum(info.dmg)
    this.fight.gray = info.times >= FIGHTS_A_DAY
    this.timeLable.until(info.t, source.onGone)
    showMonster(this.bossPoint, this.boss)
    showEach(this.skills, skillsOfMonster(this.boss))
    this.showPrizes(info.dmg)
  }

  private get boss() {
    // Guard ids without a monster give undefined here, which the search steps over.
    const monsters = this.dup_cfg!.guards.map(id => tables.monster_stencil.find(id))
    return monsters.find(monster => monster?.type === MonsterType.BOSS)!
  }

  private showSquad() {
    const formation = app.datamodel.Get('Partner').GetPartnersInFormation()
    this.squad.forEach((loader, i) => {
      const partner = formation[i]
      // Places beyond the size of the formation are hidden.
      loader.node.active = !!partner
      if (partner) showFigure(loader, tables.pet_skin.get(partner.pet_skin)!)
    })
  }

  private showPrizes(best: number) {
    const { damages, rewards } = this.boss_cfg!
    const prizes = rewards.map((drop, i): Threshold => {
      // Spreads the six chests over however many rewards there are. With 12 rewards each chest
      // serves two; with 3 the indices are 0, 2 and 4, so wood, blue and red.
      const chest = CHESTS[Math.floor((i * CHESTS.length) / rewards.length)]
      return { damage: damages[i], from: damages[i - 1] ?? 0, best, drop, icon: `atlas-Icons:chest_${chest}` }
    })
    this.prizes.fill(BossPrize, prizes)
    // Scrolls to the first threshold not yet reached. With thresholds 100, 300 and 600 a best of
    // 300 gives index 2, because an equal damage has earned its chest. Past 600 nothing is found
    // and the last one is shown.
    const next = damages.findIndex(damage => damage > best)
    this.prizes.scrollTo(next < 0 ? prizes.length - 1 : next, 0.1)
  }

  // ---- what the player does

  onClick_rewardInfo() {
    if (this.boss_cfg) this.worldBossRewardBox.Show(this.boss_cfg)
  }

  onClick_Challage() {
    if (this.dup_cfg) askFight(this.source.askFight(), ({ bd, dmg }) => this.watch(bd, dmg))
  }

  private async watch(result: BattleResult, damage: number) {
    // The next threshold is measured against this fight's damage, not the best one; beyond the
    // last threshold the last one stays the goal.
    const { damages, name } = this.boss_cfg!
    await watchFight(
      result,
      {
        background: `Battle/texture/${this.dup_cfg!.background}`,
        title: name ?? undefined,
        battleType: BattleType.WORLD_BOSS,
      },
      {
        damage,
        next_damage: damages.find(next => next > damage) ?? damages.at(-1),
        model: this.bossPoint.Url!,
      },
    )
    this.refresh()
  }
}
