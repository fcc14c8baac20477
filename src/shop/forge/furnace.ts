import { ConfigUtil } from '@/config/config'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { Tween, tween } from '@/engine/tween'
import type { Dweller } from '@/ui/figures/dweller'
import { jolt } from '@/ui/growth/showValue'
import { fanfare } from '@/ui/reward/fanfare'

/** Seconds: a ticket flies into the mouth, is chewed, and climbs the pipe as a relic. */
const [FLIGHT, CHEWING, CLIMB] = [0.3, 0.5, 0.35]
const MOST_GULPS = 10
/** From one to the next. */
const STEP = 0.12
/** Heights at which the pipe begins and ends. */
const [BELLY, FLOOR] = [540, 690]

/** Eats tickets and makes relics, which come out in the museum above. */
export class Furnace extends View {
  face!: Node
  /** What shows while it is hungry. */
  awake: Node[] = []
  /** What shows while it has its mouth full. */
  chewing: Node[] = []
  ticket!: LoadSpriteAtlas
  /** Bulges on their way up. */
  gulps: Node[] = []
  /** The newest relic, under glass. */
  newest!: LoadSpriteAtlas
  rays!: Node
  visitors: Dweller[] = []

  /** It is hungry. */
  rest() {
    for (const node of [this.face, this.ticket.node, this.newest.node, ...this.gulps]) Tween.stopAll(node)
    this.ticket.node.active = false
    this.newest.node.scale = 1
    for (const gulp of this.gulps) gulp.active = false
    this.rays.active = false
    this.chew(false)
    jolt(this.face, 1.04)
  }

  /** Turns a ticket into `relic`; `done` hears when it stands under glass. */
  make(ticket: number, relic: number, count: number, done: () => void) {
    const { node } = this.ticket
    this.ticket.Url = ConfigUtil.get_icon(ticket)
    node.active = true
    node.setPosition(0, -40)
    node.scale = 0.6
    tween(node)
      .to(FLIGHT, { y: 196, scale: 1 }, { easing: 'quadOut' })
      .call(() => {
        node.active = false
        this.chew(true)
      })
      .unTimeScale()
      .start()
    const gulps = this.gulps.slice(0, Math.min(count, MOST_GULPS))
    gulps.forEach((gulp, i) => {
      this.climb(gulp, FLIGHT + CHEWING + i * STEP)
    })
    const total = FLIGHT + CHEWING + CLIMB + (gulps.length - 1) * STEP
    tween(this.newest.node)
      .delay(total)
      .call(() => this.present(relic))
      .set({ scale: 0.2 })
      .to(0.2, { scale: 1 }, { easing: 'backOut' })
      .delay(0.25)
      .call(done)
      .unTimeScale()
      .start()
  }

  private climb(gulp: Node, delay: number) {
    gulp.active = true
    gulp.opacity = 0
    gulp.y = BELLY
    tween(gulp)
      .delay(delay)
      .set({ opacity: 255 })
      .to(CLIMB, { y: FLOOR }, { easing: 'quadIn' })
      .set({ opacity: 0 })
      .unTimeScale()
      .start()
  }

  private present(relic: number) {
    this.newest.Url = ConfigUtil.get_icon(relic)
    this.rays.active = true
    this.chew(false)
    for (const visitor of this.visitors) visitor.play('win')
    fanfare('find')
  }

  private chew(isFull: boolean) {
    for (const node of this.awake) node.active = !isFull
    for (const node of this.chewing) node.active = isFull
    if (!isFull) return
    tween(this.face)
      .to(0.08, { scaleX: 1.03, scaleY: 0.97 })
      .to(0.08, { scaleX: 0.98, scaleY: 1.02 })
      .repeatForever()
      .unTimeScale()
      .start()
  }
}
