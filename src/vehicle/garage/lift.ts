import { app } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadNode } from '@/core/res/loadNode'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { Sprite } from '@/engine/pictures/sprite'
import { tween } from '@/engine/tween'
import { showCar } from '@/ui/figures/car'
import { Figure } from '@/ui/figures/skin'
import type { AttTipsComp } from '@/ui/widgets/floatingTips'
import { chipQuality, type ShownCar } from './shownCar'
import { SOCKETS } from './sockets'

/** Of cables, by the grade of their chip. */
const COLORS = [0xa9b6cc, 0x6ccb45, 0x3fa6f5, 0xb068f2, 0xff9a2e, 0xf5504a, 0xffcf33]
/** Cables farther out than this take another way. */
const OUTSIDE = 100

/** A monster who carries a car, with a cable from each chip on the bench. */
export class Lift extends View {
  /** All that moves when he tosses the car. */
  load!: Node
  model!: LoadNode
  lvLoc!: LocalizationLable
  attTip!: AttTipsComp
  cables: Sprite[] = []

  show(car: ShownCar) {
    const { config, data } = car
    this.lvLoc.SetParams(app.datamodel.Get('BaseVehicle').Level)
    showCar(this.model, config.id, data?.info ?? [])
    const places = SOCKETS[config.holeSize]
    this.cables.forEach((cable, i) => {
      cable.node.active = !!data && i < places.length
      if (!places[i]) return
      const [x, y] = places[i]
      const side = Math.sign(x) || 1
      const isOutside = Math.abs(x) > OUTSIDE
      cable.image = `res/ui/atlas/atlas-Garage:cable-${isOutside ? 'outer' : 'inner'}`
      cable.color = COLORS[chipQuality(car, i + 1) - 1]
      cable.node.scaleX = isOutside ? -side : side
      cable.node.setPosition(isOutside ? x - side * 33 : x + side * 10, (isOutside ? 78 : 100) + y)
    })
  }

  /** Shows one part of a place as it would look, instead of the one that is there. */
  preview({ config }: ShownCar, slot: number, quality: number) {
    const figure = this.model.attachNode?.getComponent(Figure)
    config.skinsite[slot - 1].forEach((part, i) => {
      figure?.setSlotVisible(part, i === quality - 1)
    })
  }

  toss() {
    tween(this.load)
      .to(0.12, { y: 40 }, { easing: 'quadOut' })
      .to(0.2, { y: 0 }, { easing: 'quadIn' })
      .start()
  }
}
