import type { TableRecord } from '@/config/schema'
import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { Tween, tween } from '@/engine/tween'
import type { GoodItem } from '@/ui/items/goodItem'
import { ITEM_STYLE } from '@/ui/items/itemStyle'

const FULL_TURNS = 1080
const INNER_STEPS = 60

/** The lucky wheel: a tyre that turns, and six prizes on its rim. */
export class Tyre extends View {
  ring!: Node
  radius = 252
  outerPlaces: Node[] = []
  outerItems: GoodItem[] = []
  innerItems: GoodItem[] = []
  innerEffects: Node[] = []
  remaining: LocalizationLable[] = []
  skips = false
  private lastAngle = 0
  private innerDrops: number[] = []

  /** Forgets what moved when the screen was closed. */
  show({ rewardOuter, rewardInner }: TableRecord<'wheel_award_cfg'>) {
    this.stop()
    this.lastAngle = 0
    this.ring.angle = 0
    this.SetItemSelect(-1)
    this.outerPlaces.forEach((place, i) => {
      const angle = this.degree * (i - 3)
      const radians = (angle * Math.PI) / 180
      place.setPosition(this.radius * Math.cos(radians), this.radius * Math.sin(radians))
      place.angle = 90 + angle
    })
    rewardOuter.forEach(([drop], i) => {
      showPrize(this.outerItems[i], drop)
    })
    this.innerDrops = rewardInner.map(([drop]) => drop)
    this.innerDrops.forEach((drop, i) => {
      showPrize(this.innerItems[i], drop)
    })
    this.showHits()
  }

  /** How often the inner prizes can still be won; nobody wins clothes that he has. */
  showHits() {
    const { datamodel } = app
    this.remaining.forEach((label, i) => {
      const [prize] = tables.drop_c.get(this.innerDrops[i])!.item
      if (datamodel.Get('Partner').ownsClothes(prize)) label.SetLangId('Public.Owned')
      else label.SetLangId('Wheel.remainTime', datamodel.Get('Activity').GetLuckWheelInnerRemainTimes(i) ?? 0)
    })
  }

  stop() {
    Tween.stopAll(this.ring)
    Tween.stopAll(this.node)
  }

  /** Of one place; the last one leads to the inner ring. */
  private get degree() {
    return 360 / this.outerPlaces.length
  }

  /** Turns until `place` stands at the pointer: 0 for the way in, or an outer prize and one. */
  PlayOutterAnimation(place: number, done: () => void) {
    const target = this.degree * place
    this.run(this.ring, 4, { angle: this.ring.angle - FULL_TURNS - target + this.lastAngle }, done)
    this.lastAngle = target
  }

  /** A light runs round the rim and stops at a prize. */
  PlayInnerAnimation(index: number, done: () => void) {
    const steps = INNER_STEPS + index
    const light = (part: number) => this.SetItemSelect(Math.ceil(steps * part) % this.innerEffects.length)
    this.run(this.node, 3, {}, done, light)
  }

  private run(node: Node, seconds: number, to: object, done: () => void, onUpdate?: (part: number) => void) {
    tween(node)
      .to(this.skips ? 0 : seconds, to, { easing: 'circOut', onUpdate: (_, part) => onUpdate?.(part) })
      .call(done)
      .unTimeScale()
      .start()
  }

  private SetItemSelect(index: number) {
    this.innerEffects.forEach((effect, i) => {
      effect.active = i === index
    })
  }
}

/** A tap tells about it. */
export function showPrize(item: GoodItem, drop: number) {
  item.setStyle(ITEM_STYLE.NUM)
  item.setDropID(drop)
  item.setClick(drop)
}
