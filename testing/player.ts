import type { Node } from '@/engine/node'
import type { TestClock } from './clock'

export type Client = typeof import('./client')

const FRAME = 1000 / 60
const nextTurn = () => new Promise(resolve => setImmediate(resolve))

/** Plays the whole game in this process: looks at the screen by names, taps, drags, types, lets time pass. */
export class Player {
  readonly errors: unknown[] = []

  constructor(
    readonly client: Client,
    readonly clock: TestClock,
  ) {}

  // ---- time

  /** So many frames, with all that loads or travels meanwhile. */
  async frames(count = 1) {
    for (let i = 0; i < count; i++) {
      this.clock.move(FRAME)
      this.client.director.step(FRAME)
      await this.settle()
    }
  }

  async seconds(time: number) {
    await this.frames(Math.ceil(time * 60))
  }

  /** Frames until it is so; a test that waits longer than `limit` seconds of game time has failed. */
  async until(what: string, isSo: () => unknown, limit = 60) {
    for (let i = 0; i < limit * 60; i++) {
      if (isSo()) return
      await this.frames()
    }
    throw new Error(`${what}: not within ${limit} s. On the screen: ${this.names().join(', ')}`)
  }

  /** Loads and messages end between frames. */
  private async settle() {
    do await nextTurn()
    while (this.client.assets.pending || this.client.isWaiting())
    if (this.errors.length) throw this.errors[0]
  }

  // ---- eyes

  /** The visible node of this name or slash path; the one in front when there are several. */
  look(name: string): Node | null {
    const [first, ...rest] = name.split('/')
    let found: Node | null = null
    for (const node of this.client.screen.scene.walk()) {
      if (node.name !== first || !node.activeInHierarchy) continue
      const target = rest.length ? node.getChildByPath(rest.join('/')) : node
      if (target?.activeInHierarchy) found = target
    }
    return found
  }

  find(name: string) {
    const node = this.look(name)
    if (!node) throw new Error(`There is no "${name}". On the screen: ${this.names().join(', ')}`)
    return node
  }

  shown(name: string) {
    return !!this.look(name)
  }

  /** The words on a node, or on the first label below it. */
  text(name: string) {
    const { Label, RichText } = this.client
    const node = this.find(name)
    return (node.getComponentInChildren(Label) ?? node.getComponentInChildren(RichText))?.text ?? ''
  }

  private names() {
    return [
      ...new Set([...this.client.screen.scene.walk()].filter(n => n.activeInHierarchy).map(n => n.name)),
    ]
  }

  // ---- hands

  /** A finger goes down and up in the node's middle. Whatever lies in front of it takes the touch. */
  async tap(name: string) {
    const { touchStart, touchEnd } = this.client
    const point = this.middle(this.find(name))
    touchStart(0, point)
    await this.frames()
    touchEnd(0, point)
    await this.frames()
  }

  async drag(name: string, dx: number, dy: number, seconds = 0.2) {
    const { touchStart, touchMove, touchEnd } = this.client
    const from = this.middle(this.find(name))
    const steps = Math.max(2, Math.round(seconds * 60))
    touchStart(0, from)
    for (let i = 1; i <= steps; i++) {
      await this.frames()
      touchMove(0, { x: from.x + (dx * i) / steps, y: from.y + (dy * i) / steps })
    }
    touchEnd(0, { x: from.x + dx, y: from.y + dy })
    await this.frames()
  }

  /** Taps an edit box, types and leaves it. */
  async type(name: string, text: string) {
    await this.tap(name)
    const box = this.find(name).getComponentInParent(this.client.EditBox)
    if (!box?.isFocused) throw new Error(`"${name}" takes no text`)
    box.typed(text)
    box.blur()
    await this.frames()
  }

  private middle(node: Node) {
    return node.toWorld({ x: (0.5 - node.anchorX) * node.width, y: (0.5 - node.anchorY) * node.height })
  }
}
