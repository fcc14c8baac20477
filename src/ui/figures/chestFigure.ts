/*
 * Shows an animated chest whose model arrives some time after the component loads. Skin, greyness
 * and animation are kept in fields, so they can be set at any time: a skeleton that is there takes
 * them at once, a later one when its loading ends.
 */
import { LoadNode } from '@/core/res/loadNode'
import { Component } from '@/engine/component'
import { Skeleton } from '@/engine/skeleton/skeleton'

const MODEL = 'model/prefab/5chest-001'
const REST = 'idle1'

/** A supply chest that moves. */
export class ChestFigure extends Component {
  static requires = [LoadNode]

  private look = '1'
  private colorless = false
  private playing = { name: REST, loops: true }

  /** 1 to 5 by kind; 0 is a plain parcel. */
  set skin(value: number) {
    this.look = String(value)
    this.dress()
  }

  set isGray(value: boolean) {
    this.colorless = value
    this.dress()
  }

  get skeleton() {
    return this.getComponent(LoadNode)!.attachNode?.getComponent(Skeleton) ?? null
  }

  override onLoad() {
    const loader = this.getComponent(LoadNode)!
    // Set before the Url, so that the handler is in place whenever loading ends.
    loader.onDone = () => {
      this.dress()
      this.play(this.playing.name, this.playing.loops)
    }
    loader.Url = MODEL
  }

  /** What ends leaves the chest at rest. */
  play(name: string, loops = true) {
    this.playing = { name, loops }
    this.skeleton?.setAnimation(name, loops)
    // Queued behind the single run, so the chest doesn't freeze on its last frame.
    if (!loops) this.skeleton?.addAnimation(REST, true)
  }

  private dress() {
    const { skeleton } = this
    if (!skeleton) return
    skeleton.skin = this.look
    skeleton.gray = this.colorless
  }
}
