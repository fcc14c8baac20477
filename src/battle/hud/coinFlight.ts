import { app } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import { Component } from '@/engine/component'
import { instantiate, type Layout } from '@/engine/layout'
import { between, type Point } from '@/engine/math'
import type { Node } from '@/engine/node'
import { tween } from '@/engine/tween'

const POOL = 20
/** Up to how far a coin lies beside its point of the circle. */
const SCATTER = 60
const HOP = 70
/** Seconds to the wallet. */
const FLIGHT = 0.5
/** Turns a second while it flies. */
const SPIN = 2

/** Lets coins burst from a point, bounce, and fly one after the other into the wallet. */
export class Coin_fly_to_wallet extends Component {
  coinPrefab: Layout | null = null
  /** Coins at rest. */
  readonly coinPool: Node[] = []
  private flying = 0
  private isLast = false

  override onLoad() {
    this.fill(POOL)
  }

  /** From and to points of the world. */
  playCoinFlyAnim(count: number, start: Point, target: Point, radius = 60) {
    this.fill(count)
    const from = this.node.toLocal(start)
    const to = this.node.toLocal(target)
    const distance = ({ x, y }: Point) => Math.hypot(to.x - x, to.y - y)
    getCirclePoints(count, from, radius)
      .sort((a, b) => distance(a) - distance(b))
      .forEach((point, k) => {
        this.flying++
        const coin = this.coinPool.pop()!
        coin.position = from
        coin.scale = 1
        coin.active = true
        tween(coin)
          .to(0.3, {}, { onUpdate: (_, done) => (coin.position = hop(from, point, done)) })
          .delay(0.25 * k)
          .to(FLIGHT, {}, { onUpdate: (_, done) => swing(coin, point, to, done) })
          .call(() => this.land(coin))
          .start()
      })
  }

  /** The battle around it ends: coins on their way still arrive. */
  outlive(battle: Node) {
    if (!this.flying || !battle.parent) return
    const { worldPosition } = this.node
    battle.parent.addChild(this.node)
    this.node.worldPosition = worldPosition
    this.isLast = true
  }

  private land(coin: Node) {
    coin.active = false
    this.coinPool.push(coin)
    this.flying--
    app.gameEvent.emit(GameEvent.COIN_LANDED)
    if (this.isLast && !this.flying) this.node.destroy()
  }

  private fill(count: number) {
    while (this.coinPool.length < count) {
      const coin = instantiate(this.coinPrefab!)
      coin.active = false
      this.node.addChild(coin)
      this.coinPool.push(coin)
    }
  }
}

function getCirclePoints(count: number, { x, y }: Point, radius: number) {
  const step = (Math.round(360 / count) * Math.PI) / 180
  return Array.from({ length: count }, (_, j) => ({
    x: x + radius * Math.sin(step * j) + Math.random() * SCATTER,
    y: y + radius * Math.cos(step * j) + Math.random() * SCATTER,
  }))
}

/** A high bounce and a small one. */
function hop(from: Point, to: Point, done: number) {
  const arc = (t: number) => 4 * t * (1 - t)
  const { x, y } = between(from, to, done)
  return { x, y: y + HOP * (done < 0.7 ? arc(done / 0.7) : 0.2 * arc((done - 0.7) / 0.3)) }
}

/** Rises first, then veers to the wallet, ever faster. */
function swing(coin: Node, from: Point, to: Point, done: number) {
  const t = done * done
  const bend = { x: from.x, y: (from.y + to.y) / 2 }
  coin.position = between(between(from, bend, t), between(bend, to, t), t)
  coin.scale = 1 - 0.3 * t
  coin.scaleX *= Math.cos(2 * Math.PI * SPIN * done * FLIGHT)
}
