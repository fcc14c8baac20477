/*
 * Shows the guild technologies of one job and one kind, and lets the player raise them or reset a
 * whole job. The choice lives in `job`, `kind` and `places`; the toggles change these and call
 * `draw`, which reads the data model and passes the chosen technology to `showTechnology`.
 * Requests end in `draw` again if the view still runs, so levels on screen come from the data
 * model and are not counted up here. `TechCell` and `TechEffect` hold no state of the choice and
 * show what they are given.
 */
import * as goods from '@/config/goods'
import type { TableRecord } from '@/config/schema'
import { app, tables } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import { logger } from '@/core/logger'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { playSound } from '@/core/sounds'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { Sprite } from '@/engine/pictures/sprite'
import { Tween, tween } from '@/engine/tween'
import type { Button } from '@/engine/widgets/button'
import type { ToggleGroup } from '@/engine/widgets/toggle'
import { Code } from '@/net/codes'
import type { Attribute } from '@/player/attributes'
import type { Dweller } from '@/ui/figures/dweller'
import { Cost } from '@/ui/growth/cost'
import { itemConfig } from '@/ui/items/goodsRecord'
import { CostData } from '@/ui/reward/rewardMsgBoxData'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { AttributeName, RaceImageURL, RaceText } from '@/ui/utils/looks'
import { tip } from '@/ui/utils/tip'
import type { SwitchButton } from '@/ui/widgets/switchButton'
import type { SkillData } from './guildDataModel'
import { CS_GUILD_SKILL_RESET, CS_GUILD_UPGRADE_SKILL } from './messages'
import { guildConstants, priceOf, TechnologyType } from './rules'

type Level = TableRecord<'legion_skill_level'>
const { TT_COMMON, TT_ADVANCE } = TechnologyType

/** A share has one digit behind the point at most. */
const amountOf = ({ attVal, attValueShow }: Level, i: number) =>
  attValueShow[i] === 0 ? `${Math.floor(attVal[i] / 10) / 10}%` : String(attVal[i])
/**
 * Zero in the unit that `amountOf` would use for the same row. Where `attValueShow` is 0 that is a
 * percentage, cut and not rounded: an `attVal` of 1239 gives floor(123.9) / 10, so 12.3%.
 * Otherwise it is the bare number.
 */
const nothing = ({ attValueShow }: Level, i: number) => (attValueShow[i] === 0 ? '0%' : '0')

/** One technology at the wheel. It lights up once somebody learned it. */
export class TechCell extends View {
  level!: LocalizationCurrency
  socket!: Node
  thing!: Node
  lit!: Node
  /** On the way from the technology before it. */
  lamps!: Node

  show({ lv, cfg }: SkillData, isOpen: boolean) {
    this.level.SetProgressNumber(lv, cfg.maxLevel)
    this.lit.active = lv > 0
    this.lamps.active = isOpen
    for (const sprite of this.socket.getComponentsInChildren(Sprite)) sprite.gray = !isOpen
  }

  hop() {
    // A second hop may start while the first still runs. Stopping it and resetting the scale lets
    // each hop begin at normal size.
    Tween.stopAll(this.thing)
    this.thing.scale = 1
    tween(this.thing)
      .to(0.12, { scale: 1.45 }, { easing: 'quadOut' })
      .to(0.3, { scale: 1 }, { easing: 'backOut' })
      .start()
  }
}

/** What a technology adds to an attribute now and with its next level. */
export class TechEffect extends View {
  now!: LocalizationLable
  next!: LocalizationLable
  step!: Node
  most!: Node

  /**
   * Leaving out `next` means that the highest level is reached: `most` then takes the place of
   * `step`. `showTechnology` hides all effects beforehand, so this call also switches the line on.
   */
  show(attribute: Attribute, now: string, next?: string) {
    this.node.active = true
    this.now.SetParams(new LocalizationParams(AttributeName[attribute]), now)
    this.step.active = next !== undefined
    this.most.active = next === undefined
    if (next !== undefined) this.next.SetLangId('empty', next)
  }
}

/** Seconds for which the rising force stands on the board. */
const BOARD_TAKEN = 1.5

/** Who runs in the wheel, by job. */
const RUNNERS = ['', 'greta', 'jet', 'rosa', 'momo']

/** The gym, where members learn job by job. */
export class GuildSkillView extends UIView {
  heading!: LocalizationLable
  jobs!: ToggleGroup
  jobIcon!: LoadSpriteAtlas
  kindSwitch!: SwitchButton
  kindName!: LocalizationLable
  /** The two kinds, and their cells. */
  common!: ToggleGroup
  advanced!: ToggleGroup
  commonCells: TechCell[] = []
  advancedCells: TechCell[] = []
  /** What is chosen, large, and the light behind it. */
  picture!: Sprite
  glow!: Node
  techName!: LocalizationLable
  effects: TechEffect[] = []
  costs: Cost[] = []
  costArea!: Node
  learnButton!: Button
  learnText!: LocalizationLable
  runner!: Dweller
  /** The wheel and the ring before it. */
  wheel!: Node
  rim!: Node
  /**
   * Jobs count from 1, so toggle 0 means job 1 and `RUNNERS` has a filler at index 0.
   */
  private job = 1
  private kind = TT_COMMON
  /**
   * The chosen cell of each kind, kept apart so that switching to the other kind and back finds
   * the same one. A change of job keeps both places too.
   */
  private places = { [TT_COMMON]: 0, [TT_ADVANCE]: 0 }

  private get guild() {
    return app.datamodel.Get('Guild')
  }

  override onOpen() {
    this.job = 1
    this.kind = TT_COMMON
    this.places = { [TT_COMMON]: 0, [TT_ADVANCE]: 0 }
    // The toggles are set without notice because their handlers would each draw; the one `draw`
    // below shows the whole reset state.
    for (const { toggles } of [this.jobs, this.common, this.advanced]) {
      toggles[0].setIsCheckedWithoutNotify(true)
    }
    this.kindSwitch.switchState = false
    this.draw()
    app.gameEvent.on(GameEvent.UPDATE_FF, this.clearBoard, this)
  }

  /** The rising force is shown on the board with the name of the room, where it covers nothing else. */
  private clearBoard() {
    const { node } = this.heading
    // The heading is away for about 1.8 seconds: 0.1 to fade, 1.5 of waiting, 0.2 to return.
    // Another event in that time starts over, so an older tween cannot bring the heading back too
    // early.
    Tween.stopAll(node)
    tween(node).to(0.1, { opacity: 0 }).delay(BOARD_TAKEN).to(0.2, { opacity: 255 }).start()
  }

  /**
   * Undefined when the data model has no technology at this place, so callers check it before use.
   */
  private get shown() {
    return this.guild.GetSkillDatas(this.job, this.kind)[this.places[this.kind]]
  }

  // ---- what it shows

  private draw() {
    const { job, kind, guild } = this
    const isCommon = kind === TT_COMMON
    this.jobIcon.Url = RaceImageURL[job]
    this.runner.who = RUNNERS[job]
    this.common.node.active = isCommon
    this.advanced.node.active = !isCommon
    this.kindName.SetLangId(isCommon ? 'Guild.CommonTech' : 'Guild.AdvanceTech')
    const cells = isCommon ? this.commonCells : this.advancedCells
    // Cells are matched by position, so each kind needs at least as many cells as it has
    // technologies.
    guild.GetSkillDatas(job, kind).forEach((skill, i) => {
      cells[i].show(skill, guild.SkillCanLvUp(skill))
    })
    if (this.shown) this.showTechnology(this.shown)
  }

  private showTechnology(skill: SkillData) {
    const { cid, lv, cfg } = skill
    const rowOf = (level: number) => tables.legion_skill_level.getUnionKey(cid, level)
    // Level 0 has no row and the highest level has no next one. With a `maxLevel` of 10, level 0
    // gives just `next` (row 1), level 4 gives rows 4 and 5, and level 10 gives just `now`. `row`
    // is whichever exists and supplies the list of attributes.
    const now = lv ? rowOf(lv) : undefined
    const next = lv < cfg.maxLevel ? rowOf(lv + 1) : undefined
    const row = (next ?? now)!
    const isCommon = cfg.type === TT_COMMON
    this.picture.image = `res/ui/atlas/atlas-GuildGym:${isCommon ? 'common' : 'advanced'}${this.places[this.kind]}`
    this.glow.active = lv > 0
    this.techName.SetParams(new LocalizationParams(cfg.name), lv)
    // `onLvUpBtnClicked` checks the same two conditions again and answers each with its own tip.
    this.learnButton.gray = !next || !this.guild.SkillCanLvUp(skill)
    this.learnText.SetLangId(next ? 'Guild.SkillUp' : 'Guild.SkillMaxLv')
    // Technologies may differ in their number of attributes; lines left from the one shown before
    // would otherwise stay.
    for (const { node } of this.effects) node.active = false
    row.attType.forEach((attribute, i) => {
      this.effects[i].show(attribute, now ? amountOf(now, i) : nothing(row, i), next && amountOf(next, i))
    })
    this.costArea.active = !!next
    // Prices belong to the level to be reached, hence `lv + 1`, here and in the check before
    // learning.
    if (next) this.showCosts(priceOf(cid, lv + 1))
  }

  private showCosts(prices: [cid: number, num: number][]) {
    // One unknown item stops the whole filling, so a partial price is never put together from the
    // rest.
    const unknown = prices.find(([cid]) => !itemConfig(cid))
    if (unknown) return logger.error('货币表里面没有 cid: ', unknown[0])
    Cost.fill(this.costs, prices)
  }

  // ---- choices

  onJobToggleSelected(_: unknown, index: number) {
    this.job = index + 1
    this.draw()
  }

  onTeckSwichSelected() {
    this.kind = this.kindSwitch.switchState ? TT_ADVANCE : TT_COMMON
    this.draw()
  }

  onCommonSkillSelected(_: unknown, index: number) {
    this.select(TT_COMMON, index, 'Common Skill index: ')
  }

  onAdvanceSkillSelected(_: unknown, index: number) {
    this.select(TT_ADVANCE, index, 'Advance Skill index: ')
  }

  /**
   * Stores the place and leaves `this.kind` alone: the group that can be tapped is that of the
   * current kind, as `draw` hides the other.
   */
  private select(kind: TechnologyType, place: number, message: string) {
    this.places[kind] = place
    logger.message(message, place)
    this.draw()
  }

  // ---- learning

  onLvUpBtnClicked() {
    const { shown } = this
    // Whoever has just left the guild has nothing to learn.
    if (!shown) return
    const { cid, lv, cfg } = shown
    // The order matters: at the highest level there is no next price to look up, and a missing
    // precondition is told before missing goods. Of several goods that are short, the tip names
    // the first.
    if (lv >= cfg.maxLevel) return tip('Guild.SkillMaxLv', new LocalizationParams(cfg.name))
    if (!this.guild.SkillCanLvUp(shown)) return this.tellWhatIsFirst(cfg)
    const owned = (item: number) => app.datamodel.Get('Bag').GetGoodsNum(item)
    const short = priceOf(cid, lv + 1).find(([item, num]) => owned(item) < num)
    if (short) return tip('Public.NotEnoughItem', new LocalizationParams(itemConfig(short[0])?.name))
    const draw = () => {
      if (this.isRunning) this.draw()
    }
    // The reply may come when the player has already tapped another technology. Drawing is right
    // in any case, but the celebration would make the wrong cell hop, so it needs the same `cid`
    // to be chosen still.
    const learned = () => {
      draw()
      if (this.isRunning && this.shown?.cid === cid) this.celebrate()
    }
    app.net.ask(new CS_GUILD_UPGRADE_SKILL(cid), learned, draw)
  }

  /** The wheel races, and what was learned hops. */
  private celebrate() {
    playSound('ui_upstar')
    const cells = this.kind === TT_COMMON ? this.commonCells : this.advancedCells
    cells[this.places[this.kind]].hop()
    for (const node of [this.wheel, this.rim]) {
      // The turn is relative, one and a half rounds from wherever the node stands. A spin that is
      // still running must end first, or two tweens would move the same angle.
      Tween.stopAll(node)
      tween(node).by(1.1, { angle: -540 }, { easing: 'quadOut' }).start()
    }
  }

  private tellWhatIsFirst({ type, job, preId: [before, level] }: SkillData['cfg']) {
    // Advanced technologies get a general tip about the common ones of their job; the others name
    // the technology before them and the level it needs, both from `preId`.
    if (type === TT_ADVANCE) return tip('Guild.CommonTechLimit', new LocalizationParams(RaceText[job]))
    tip('Guild.PreSkillLvLimit', new LocalizationParams(tables.legion_skill.get(before)!.name), level)
  }

  onSkillResetButtonClicked() {
    const { job, guild } = this
    // Free as long as the guild's `skill_reset` is 0 or unset; after that the constant price
    // applies. The same `price` decides the gold check and the cost in the box.
    const price = guild.GetMyGuild()?.skill_reset ? guildConstants().skillResetCost : 0
    if (!guild.JobSkillCanReset(job)) return tip('Guild.SkillResetLvLimit')
    if (app.datamodel.Get('Player').playerData.tre < price) return tip(String(Code.NoGold))
    app.ui.Open('MsgBox', UIID.RewardMsgBox, false, {
      title: 'Public.MsgTitle',
      content: 'Guild.ResetText',
      confirmButtonName: 'Public.Reset',
      reward: guild.GetSkillResetGoods(job),
      cost: price ? new CostData(false, goods.gold, price) : new CostData(true),
      // `job` was fixed at the tap, so the reset concerns the job whose returned goods the box
      // lists, whatever is chosen by then.
      conformCallBack: () => this.reset(job),
    })
  }

  private reset(job: number) {
    app.net.ask(new CS_GUILD_SKILL_RESET(job), () => {
      tip('Guild.SkillResetDone', new LocalizationParams(RaceText[job]))
      if (this.isRunning) this.draw()
    })
  }
}
