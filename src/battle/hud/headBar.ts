import type { L10n } from '@/config/schema'
import { LocalizationParams } from '@/core/localization'
import { logger } from '@/core/logger'
import { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import { instantiate, type Layout } from '@/engine/layout'
import { clamp, type Point } from '@/engine/math'
import type { Node } from '@/engine/node'
import type { Label } from '@/engine/pictures/label'
import { screen } from '@/engine/screen'
import { Tween, tween } from '@/engine/tween'
import { ProgressBar } from '@/engine/widgets/progressBar'
import type { BaseTips } from './baseTips'

/** Both sides have bars of their own; names of their nodes end with these. */
const SETS = ['01', '02']
/** Talk breaks into lines of this width. */
const LINE = 170
/** Words that float up reach so far to both sides. */
const MARGIN = 90
/** From the middle of a unit to the amounts that rise beside it. */
const BESIDE = 54
/** From the middle of a talking unit to what floats up meanwhile. */
const BEHIND = 70
/** What the talk bubble adds to its words; its tail hangs below. */
const BUBBLE = { side: 18, edge: 14, tail: 20 }
/** Where the tail of the bubble ends. */
const OVER_BAR = 14
const OVER_ICONS = 40

/** What a unit of the battle shows above its head. */
export class HeadBar extends View {
  buff_item: Layout | null = null
  tlakLable!: Label
  /** Amounts and words that float up, and the talk. They may lie in a layer of their own, over the bars of all units. */
  floating!: Node
  damageTips: BaseTips[] = []
  /** By the colour index of a buff. */
  buffTipsDic: BaseTips[] = []
  cureTips: BaseTips | null = null

  /** 1 for the squad, anything else for its enemies. */
  type = 1
  hpProgressBar!: ProgressBar
  shieldProgressBar!: ProgressBar
  angerProgressBar!: ProgressBar
  buff_icons!: Node
  private onlyId = 0
  private hasFallen = false
  /** How far beside the head texts float. */
  private aside = 0
  /** What another unit says once this one has spoken. */
  private answer: (() => void) | null = null

  setType(side: number) {
    this.type = side
    const own = side === 1 ? SETS[0] : SETS[1]
    for (const set of SETS) {
      for (const part of ['HPBar', 'EnergyBar', 'buff_icons_']) {
        this.node.getChildByName(part + set)!.active = set === own
      }
    }
    const bar = (path: string) => this.node.getChildByPathComponent(path, ProgressBar)!
    this.hpProgressBar = bar(`HPBar${own}`)
    this.shieldProgressBar = bar(`HPBar${own}/ShieldBar${own}`)
    this.angerProgressBar = bar(`EnergyBar${own}`)
    this.buff_icons = this.node.getChildByName(`buff_icons_${own}`)!
    // Talk leans towards the middle of the field, help comes from behind.
    const ahead = side === 1 ? 1 : -1
    const label = this.tlakLable.node
    label.scaleX = label.parent!.scaleX = ahead
    if (this.cureTips) this.cureTips.node.x = -BESIDE * ahead
  }

  /** Follows a head. What floats up stays on the screen, and behind the back of one who talks. */
  moveTo({ x, y }: Point) {
    this.node.worldPosition = { x, y }
    const goal = this.isTalking ? -BEHIND * this.bubble.scaleX : 0
    this.aside += (goal - this.aside) * 0.2
    const shown = clamp(x + this.aside, MARGIN, screen.width - MARGIN)
    this.floating.worldPosition = { x: shown, y }
    this.bubble.x = x - shown
  }

  override onDestroy() {
    this.floating.destroy()
  }

  setProgress(hp: number, maximum: number) {
    this.hpProgressBar.progress = hp / maximum
  }

  setShieldProgress(value: number, maximum: number) {
    this.shieldProgressBar.progress = value / maximum
  }

  setAngerProgress(anger: number, maximum: number) {
    this.angerProgressBar.progress = anger / maximum
  }

  /** Lets the unit say something. One speaks at a time: an answer waits, more are not heard. */
  tlak(text: L10n) {
    const speaker = this.neighbours.find(unit => unit.isTalking)
    if (speaker && speaker !== this) speaker.answer ??= () => this.say(text)
    else this.say(text)
  }

  /** The bars of all units, with this one. */
  private get neighbours(): HeadBar[] {
    return this.node.parent?.children.flatMap(bar => bar.getComponent(HeadBar) ?? []) ?? []
  }

  private get bubble() {
    return this.tlakLable.node.parent!
  }

  private get isTalking() {
    return this.bubble.active
  }

  /** For as long as it takes to read it at any speed of the game. */
  private say(text: L10n) {
    if (this.hasFallen || !this.isValid) return
    const { bubble, tlakLable: label } = this
    label.overflow = 'grow'
    label.text = new LocalizationParams(text).text
    if (label.node.width > LINE) {
      label.overflow = 'wrap'
      label.node.width = LINE
    }
    const { width, height } = label.node
    bubble.setContentSize(width + 2 * BUBBLE.side, height + 2 * BUBBLE.edge + BUBBLE.tail)
    label.node.setPosition((0.5 - bubble.anchorX) * bubble.width, (bubble.height + BUBBLE.tail) / 2)
    Tween.stopAll(bubble)
    bubble.y = this.buff_icons.childrenCount ? OVER_ICONS : OVER_BAR
    bubble.active = true
    // Nothing floats over what is said.
    this.floating.setSiblingIndex(this.floating.parent!.childrenCount)
    tween(bubble)
      .to(0.1, { opacity: 255 })
      .delay(2)
      .to(0.25, { opacity: 0 })
      .call(() => this.endTalk())
      .start()
  }

  /** The fallen say nothing more. */
  hush() {
    this.hasFallen = true
    this.endTalk()
  }

  private endTalk() {
    const { bubble, answer } = this
    Tween.stopAll(bubble)
    bubble.active = false
    this.answer = null
    answer?.()
  }

  /** Gives the id under which the icon can be taken away. */
  add_buff_icon(picture: string) {
    const icon = instantiate(this.buff_item!)
    icon.name = String(++this.onlyId)
    icon.getComponent(LoadSpriteAtlas)!.Url = picture
    this.buff_icons.addChild(icon)
    this.showIcons()
    return this.onlyId
  }

  del_buff_icon(id: number) {
    this.buff_icons.getChildByName(String(id))?.destroy()
    this.showIcons()
  }

  /** Buffs of one kind share an icon. */
  private showIcons() {
    const seen = new Set<string>()
    for (const icon of this.buff_icons.children) {
      if (!icon.isValid) continue
      const picture = icon.getComponent(LoadSpriteAtlas)!.Url!
      icon.active = !seen.has(picture)
      seen.add(picture)
    }
  }

  /** From now on amounts come to rest at so many times their size. */
  enlargeAmounts(size: number) {
    for (const tips of this.damageTips) {
      tips.growth = tips.growth.map(([scale, seconds], i, { length }) => [
        i === length - 1 ? size * scale : scale,
        seconds,
      ])
    }
  }

  /** `type` is a combination of `DAMAGE_TYPE`. */
  damage_tips(text: string, type: number) {
    const tips = this.damageTips.find(({ types }) => types.includes(type))
    if (tips) tips.emit(text)
    else logger.error('没找到伤害类型: ', type)
  }

  /** What happens to many at once is said once. */
  buff_tips(text: string, colour: number) {
    const isSaid = this.neighbours.some(({ buffTipsDic }) => buffTipsDic.some(tips => tips.has(text)))
    if (!isSaid) this.buffTipsDic[colour]?.emit(text)
  }

  cure_tips(text: string) {
    this.cureTips?.emit(text)
  }
}
