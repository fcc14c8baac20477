import { LocalizationParams } from '@/core/localization'
import { LocalizationLable } from '@/core/localizationLable'
import { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { Component } from '@/engine/component'
import type { Layout } from '@/engine/layout'
import type { Node } from '@/engine/node'
import { Label } from '@/engine/pictures/label'
import { tween } from '@/engine/tween'
import type { AttributeData } from '@/player/attributes'
import { GAIN, WHITE } from '@/ui/kit/style'
import { AttributeIcon, AttributeName } from '@/ui/utils/looks'
import { addCopy } from './template'

/** From one gain to the next. */
const LANE = 38

/** Keeps the tips that have risen and faded for the next ones. */
abstract class FloatingTips extends Component {
  /** What one tip looks like. */
  tipNode: Layout | null = null
  /** Tips at rest; the oldest is used first. */
  TipsList: Node[] = []

  protected take() {
    if (!this.tipNode) throw new Error(`${this.node.name} has no tip to show`)
    const tip = this.TipsList.shift() ?? addCopy(this.tipNode, this.node)
    tip.setPosition(0, 0)
    tip.scale = 1
    tip.opacity = 255
    tip.active = true
    return tip
  }

  protected rest(tip: Node) {
    tip.active = false
    this.TipsList.push(tip)
  }
}

/** Floats one tip for every attribute that rose: its icon, the gain and its name. */
export class AttTipsComp extends FloatingTips {
  rise = 100

  Tips(gains: AttributeData[]) {
    gains.forEach((gain, i) => {
      if (!AttributeIcon[gain.key] || gain.val <= 0) return
      // A timer without a delay waits for the frame, and a slow one would let the others pass.
      if (i) this.addTimer(200 * i, 0, () => this.show(gain, -LANE * i))
      else this.show(gain, 0)
    })
  }

  /** Each gain has a lane of its own, from so far below the node on. */
  private show({ key, val }: AttributeData, y: number) {
    const tip = this.take()
    tip.y = y
    const icon = tip.getChildByPathComponent('ImgAtt', LoadSpriteAtlas)
    if (icon) icon.Url = AttributeIcon[key]
    const label = tip.getChildByPathComponent('TipsLabel', LocalizationLable)
    label?.SetParams(val, new LocalizationParams(AttributeName[key]))
    if (label?.lable) label.lable.fill = GAIN
    const rise = tween(tip)
      .to(0.06, { scale: 1.5 })
      .to(0.1, { scale: 1 })
      .to(0.5, { y: y + this.rise })
    const fade = tween(tip).delay(0.5).to(0.3, { opacity: 0 })
    tween(tip)
      .parallel(rise, fade)
      .call(() => this.rest(tip))
      .unTimeScale()
      .start()
  }
}

/** Floats a text. */
export class CommonTipsComp extends FloatingTips {
  Tips(text: string, fill = WHITE) {
    const tip = this.take()
    const label = tip.getComponentInChildren(Label)
    if (label) Object.assign(label, { text, fill })
    tween(tip)
      .to(0.06, { scale: 2 })
      .to(0.1, { scale: 1 })
      .to(0.5, { x: 0, y: 120 })
      .to(0.3, { opacity: 50 })
      .call(() => this.rest(tip))
      .unTimeScale()
      .start()
  }
}
