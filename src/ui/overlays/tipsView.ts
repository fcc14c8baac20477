import type { L10n } from '@/config/schema'
import { app } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import { LocalizationParams } from '@/core/localization'
import type { Layout } from '@/engine/layout'
import type { Node } from '@/engine/node'
import { RichText } from '@/engine/pictures/richText'
import { tween } from '@/engine/tween'
import { UIModule } from '@/ui/uiModule'
import { UIView } from '@/ui/uiView'
import { addCopy } from '@/ui/widgets/template'
import { hasMessage } from './messageBox'

/** Distance from the upper edge while rewards or a message are shown in the middle. */
const ABOVE = 70
const STEP = 50
const GAP = 6
/** A longer text wraps. */
const WIDEST = 600
/** A tip jumps out to twice its size, but never over the edges of the screen. */
const WIDEST_JUMP = 700
/** Width of the text that is read in a second. */
const READING = 180

/** Short texts that pop up in the middle of the screen and fade. A new one pushes the others up. */
export class TipsView extends UIView {
  /** What one tip looks like. */
  tipLabel: Layout | null = null
  /** Tips at rest. */
  private TipsList: Node[] = []
  /** The oldest first. */
  private showItems: Node[] = []

  override onOpen() {
    app.gameEvent.on(GameEvent.TIPS, this.onShowTips, this)
    app.gameEvent.on(GameEvent.MSG_BOX, this.stack, this)
    app.ui.on(UIModule.event.ON_OPEN, this.stack, this)
  }

  private onShowTips(text: string | L10n) {
    const tip = this.TipsList.shift() ?? addCopy(this.tipLabel!, this.node)
    tip.active = true
    tip.opacity = 255
    tip.scale = 1
    tip.setSiblingIndex(this.node.childrenCount)
    const seconds = write(tip.getComponentInChildren(RichText)!, `<b>${new LocalizationParams(text)}</b>`)
    this.showItems.push(tip)
    this.stack()
    tween(tip)
      .to(0.06, { scale: Math.min(2, WIDEST_JUMP / tip.width) })
      .to(0.1, { scale: 1 })
      .delay(seconds)
      .to(0.4, { opacity: 0 })
      .call(() => this.rest(tip))
      .unTimeScale()
      .start()
  }

  /** The newest stands lowest. */
  private stack() {
    const isTaken = hasMessage() || app.ui.hasGroupOpen('RewardBox')
    let y = isTaken ? this.node.parent!.height / 2 - ABOVE : 0
    const tips = [...this.showItems].reverse()
    tips.forEach((tip, i) => {
      if (i) y += Math.max(STEP, (tips[i - 1].height + tip.height) / 2 + GAP)
      tip.setPosition(0, y)
    })
  }

  private rest(tip: Node) {
    tip.active = false
    this.TipsList.push(tip)
    this.showItems.splice(this.showItems.indexOf(tip), 1)
  }
}

/** Gives the seconds that it takes to read. */
function write(label: RichText, text: string) {
  label.maxWidth = 0
  label.text = text
  const { width } = label.node
  if (width > WIDEST) label.maxWidth = WIDEST
  return Math.max(1, width / READING)
}
