import { LoadNode } from '@/core/res/loadNode'
import { Component } from '@/engine/component'
import { Skeleton } from '@/engine/skeleton/skeleton'
import { Figure } from '@/ui/figures/skin'

/** Somebody of the cast who lives in a place and gives it a face: `<Dweller who="dot" action="idel03" />`. */
export class Dweller extends Component {
  static requires = [LoadNode]
  /** Animation that loops. */
  action = 'idel03'
  /** Seconds that the animation is ahead, so that neighbours don't move as one. */
  ahead = 0
  /** Printed on paper: it stands still. */
  still = false
  gray = false
  /** A weapon of the atlas "arms". */
  holds = ''
  private name = ''

  /** "rosa"; empty for nobody. */
  get who() {
    return this.name
  }

  set who(name: string) {
    const isSame = name === this.name
    this.name = name
    if (isSame) this.pose()
    else if (this.isRunning) this.load()
  }

  override onEnable() {
    this.load()
  }

  /** Does something once or more often, then goes on as before. */
  play(action: string, times = 1) {
    this.body?.setAnimation(action)
    for (let i = 1; i < times; i++) this.body?.addAnimation(action)
    this.body?.addAnimation(this.action, true)
  }

  private get body() {
    return this.getComponent(LoadNode)!.attachNode?.getComponent(Skeleton)
  }

  private load() {
    const loader = this.getComponent(LoadNode)!
    loader.onDone = () => this.pose()
    loader.Url = this.name ? `model/${this.name}` : null
  }

  private pose() {
    const { body } = this
    if (!body) return
    const figure = body.getComponent(Figure)!
    figure.isGray = this.gray
    if (this.holds) figure.setClothes('单手武器', `arms:${this.holds}`)
    if (this.still) return body.freeze(this.action, 1 / 30)
    const entry = body.setAnimation(this.action, true)
    if (entry) entry.trackTime = this.ahead
  }
}
