import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { playSound } from '@/core/sounds'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { Label } from '@/engine/pictures/label'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import type { Stage } from '@/ui/figures/stage'
import type { LevelButton } from '@/ui/growth/levelButton'
import { jolt } from '@/ui/growth/showValue'
import { SetProgressAndPlayAnimation } from '@/ui/utils/progress'
import { rollNumber } from '@/ui/utils/rollNumber'

/** Somebody whom the player makes stronger on the hub. */
export abstract class HubCard extends View {
  stage!: Stage
  ImgQuality!: LoadSpriteAtlas
  LabelName!: LocalizationLable
  LabelLv!: LocalizationLable
  /** Fighting force, or what the drone's shots do. */
  LabelFF!: LocalizationCurrency
  /** The way to the next breakthrough. */
  ProgressBar!: ProgressBar
  levels!: Label
  BtnUpLv!: LevelButton
  redDot!: Node
  private shown?: { of: number; force: number }

  levelledUp() {
    playSound('ui_upstar')
    this.stage.cheer()
    jolt(this.LabelLv.node, 1.35)
  }

  /** `of` tells whose numbers these are: they count up as long as it stays the same. */
  protected showNumbers(of: number, level: number, band: { from: number; to: number }, force: number) {
    const last = this.shown?.of === of ? this.shown.force : force
    this.shown = { of, force }
    this.LabelLv.SetParams(level)
    rollNumber(this.LabelFF.node, last, force, value => this.LabelFF.SetCurrencyNum(value))
    SetProgressAndPlayAnimation(this.ProgressBar, level - band.from, band.to - band.from)
    this.levels.text = `${level}/${band.to}`
  }
}
