import { ConfigUtil } from '@/config/config'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LoadNode } from '@/core/res/loadNode'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { playSound } from '@/core/sounds'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { SKELETON_EVENT } from '@/engine/skeleton/skeleton'
import { tween } from '@/engine/tween'
import type { Drop } from '@/net/messages'
import type { ChestFigure } from '@/ui/figures/chestFigure'
import { playEffect } from '@/ui/figures/playEffect'
import { jolt } from '@/ui/growth/showValue'
import { throwOut } from '@/ui/widgets/motions'

/** From the edge of the sky to the ground, in ms. */
const IMPACT = 300

/** Height of the open chest. */
const OPENING = 180

/** The chosen chest in the spotlight. */
export class ChestStage extends View {
  chest!: ChestFigure
  numLabel!: LocalizationCurrency
  /** Darkens all but the chest while it opens. */
  chestBlack!: Node
  rays!: Node
  light!: LoadNode
  /** He stood on the bullseye. */
  flattened!: Node
  private kind = 0
  /** What flies out of it. */
  prizes: LoadSpriteAtlas[] = []

  show(kind: number, count: number) {
    this.chest.skin = kind + 1
    this.numLabel.SetGoodNumber(count)
  }

  /** Another kind lands; he takes it as always. */
  land(kind: number) {
    if (kind === this.kind) return
    this.kind = kind
    this.chest.play('idle3', false)
    this.addTimer(IMPACT, 0, () => jolt(this.flattened, 1.06))
  }

  /** It rattles, bursts open and throws out what it holds. */
  open(kind: number, drops: Drop[]) {
    this.show(kind, drops.length)
    this.chestBlack.active = true
    this.chestBlack.opacity = 0
    tween(this.chestBlack).to(0.25, { opacity: 255 }).unTimeScale().start()
    this.chest.play('fire1', false)
    this.chest.skeleton?.node.once(SKELETON_EVENT, () => this.burst(drops), this)
    playSound('chest')
  }

  close() {
    this.chest.skeleton?.node.targetOff(this)
    this.chestBlack.active = false
    this.rays.active = false
    for (const { node } of this.prizes) node.active = false
  }

  private burst(drops: Drop[]) {
    this.rays.active = true
    this.rays.scale = 0.3
    tween(this.rays).to(0.3, { scale: 1 }, { easing: 'backOut' }).unTimeScale().start()
    playEffect(this.light, 'effect/reward', '01')
    // Partners show themselves later.
    const things = drops.filter(({ key }) => !ConfigUtil.hasPetConfig(key)).slice(0, this.prizes.length)
    things.forEach(({ key }, i) => {
      const { node } = this.prizes[i]
      this.prizes[i].Url = ConfigUtil.get_icon(key)
      throwOut(node, OPENING, (2 * i + 1) / things.length - 1)
    })
  }
}
