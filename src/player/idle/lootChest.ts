import type { LoadNode } from '@/core/res/loadNode'
import { View } from '@/engine/component'
import type { Point } from '@/engine/math'
import type { Node } from '@/engine/node'
import { Skeleton } from '@/engine/skeleton/skeleton'
import { Tween, tween } from '@/engine/tween'
import { playEffect } from '@/ui/figures/playEffect'
import { throwOut } from '@/ui/widgets/motions'

const FALL = 180
/** Height of the open chest. */
const OPENING = 75

/** A chest about which loot piles up, until it bursts open. */
export class LootChest extends View {
  chest!: LoadNode
  light!: LoadNode
  /** In drawing order: the last ones lie in front and fall first. */
  pieces: Node[] = []
  private places: Point[] = []
  private lying = 0

  override onLoad() {
    this.places = this.pieces.map(({ position }) => position)
    this.chest.onDone = () => this.play(this.isFull ? 'idle2' : 'idle1')
    this.chest.Url = 'model/chest_wood'
  }

  /** Nothing lies about it, and it is shut. */
  empty() {
    this.lying = 0
    for (const piece of this.pieces) {
      Tween.stopAll(piece)
      piece.active = false
    }
    this.play('idle1')
  }

  /** Loot falls until so much of the whole heap lies there. */
  fill(part: number) {
    const goal = Math.floor(part * this.pieces.length)
    if (goal > this.lying) this.play(goal === this.pieces.length ? 'idle2' : 'idle1')
    for (let nth = 0; this.lying < goal; nth++) this.drop(this.pieces.length - ++this.lying, nth * 0.03)
  }

  /** Everything flies out of it. */
  burst() {
    this.play('die')
    playEffect(this.light, 'effect/reward', '01')
    for (const piece of this.pieces) throwOut(piece, OPENING)
  }

  private get isFull() {
    return this.lying === this.pieces.length
  }

  private play(animation: string) {
    const loops = animation !== 'die'
    this.chest.attachNode?.getComponent(Skeleton)?.setAnimation(animation, loops)
  }

  private drop(index: number, delay: number) {
    const piece = this.pieces[index]
    const { x, y } = this.places[index]
    Tween.stopAll(piece)
    piece.active = true
    piece.opacity = 0
    piece.setPosition(x * 0.7, y + FALL)
    tween(piece)
      .delay(delay)
      .set({ opacity: 255 })
      .to(0.45, { x, y }, { easing: 'bounceOut' })
      .unTimeScale()
      .start()
  }
}
