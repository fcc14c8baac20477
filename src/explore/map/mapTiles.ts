import type { LocalizationLable } from '@/core/localizationLable'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { Sprite } from '@/engine/pictures/sprite'
import { Tween, tween } from '@/engine/tween'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import { BreatheAnim } from '@/ui/widgets/loops'
import { ELITE, type ExploreEliteNode, type ExploreNode } from './messages'
import { WIDTH } from './rules'

const onMap = (frame: string) => `res/ui/atlas/atlas-Map:${frame}`

/** Farther rows lie in the morning sun. */
const LIGHTS = [0, 0, 0, 1, 1]
const SHAPES = 3
/** Tiles behind which something looks out and makes curious. */
const PEAKS: Record<number, number> = { 22: 12, 28: 11, 34: 10, 135: 13 }

/** A heap of the quiet sea of clouds. */
export class MapSea extends View {
  heap!: Sprite

  show(tile: number) {
    const row = Math.floor(tile / WIDTH)
    const light = LIGHTS[row] ?? 2
    const shape = (row * 7 + (tile % WIDTH) * 5) % SHAPES
    this.heap.image = `res/ui/atlas/atlas-Sea:${PEAKS[tile] ?? 1 + SHAPES * light + shape}`
  }
}

/** Most snore, some dream, few peep. */
const SLEEPERS = ['cloud', 'cloud-dream', 'cloud', 'cloud-peep', 'cloud-dream']

/** A cloud asleep on its tile. A tap wakes it, and it drifts away. */
export class MapCloud extends View {
  face!: Sprite
  tile = 0

  show(tile: number) {
    this.tile = tile
    this.node.name = `cloud${tile}`
    this.face.image = onMap(SLEEPERS[tile % SLEEPERS.length])
    this.face.getComponent(BreatheAnim)!.duration = 1.2 + (tile % 7) / 6
  }

  vanish() {
    const { node } = this
    this.face.image = onMap('cloud-awake')
    Tween.stopAll(node)
    tween(node)
      .delay(0.15)
      .to(0.35, { scale: 1.5, opacity: 0, y: node.y + 40 }, { easing: 'quadIn' })
      .call(() => node.destroy())
      .unTimeScale()
      .start()
  }
}

/** Somebody or something on the map. */
export class MapPoint extends View {
  picture!: Sprite
  /** Above the picture, where no cloud in front covers them. */
  tags!: Node
  energy!: Node
  energyText!: LocalizationLable
  progress!: ProgressBar
  progressLable!: LocalizationLable
  point!: ExploreNode

  show(point: ExploreNode, icon: string) {
    this.point = point
    this.node.name = `point${point.pos}`
    this.picture.image = onMap(icon)
    const { y, height } = this.picture.node
    this.tags.y = y + height + 12
    this.energy.y = point.typ === ELITE ? 32 : 0
    this.showCost()
    this.showExplored(point)
  }

  /** Who has been here once comes in free. */
  showCost() {
    const { energy } = this.point
    this.energy.active = energy > 0
    this.energyText.SetLangId('empty', -energy)
  }

  showExplored(point: ExploreNode) {
    const isElite = point.typ === ELITE
    this.progress.node.active = isElite
    if (!isElite) return
    const { explore } = point as ExploreEliteNode
    this.progress.progress = explore / 100
    this.progressLable.SetLangId('empty', `${explore}%`)
  }

  /** Drops in. */
  land() {
    const { node } = this
    const { y } = node
    node.y = y + 90
    node.opacity = 0
    tween(node).to(0.25, { y, opacity: 255 }, { easing: 'bounceOut' }).unTimeScale().start()
  }
}
