import type { TableRecord } from '@/config/schema'
import { tables } from '@/core/app'
import type { LoadNode } from '@/core/res/loadNode'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { Sprite } from '@/engine/pictures/sprite'
import { SKELETON_EVENT, Skeleton } from '@/engine/skeleton/skeleton'
import { Tween, tween } from '@/engine/tween'
import type { Dweller } from '@/ui/figures/dweller'
import { playEffect } from '@/ui/figures/playEffect'
import { showFigure } from '@/ui/figures/showFigure'
import { fanfare } from '@/ui/reward/fanfare'

/** The sky behind the truck, by the quality of who steps out. */
const RAYS = ['', 'rays-purple', 'rays-gold', 'rays-red']
const IN_SHADOW = 0x5a3a78
const ROLL_UP = 'idle07'
/** How much faster a truck rolls up that has a guest to show. */
const HURRY = 5

/** Its guests duck, or bump against the roof. */
const restOf = () => (Math.random() < 0.5 ? 'idle02' : 'idle03')

/** First night on the car park: the truck's doors are the stage. */
export class Premiere extends View {
  truck!: LoadNode
  /** The name of the screen hangs on the truck's sign and shakes with it. */
  sign!: Node
  spectators: Dweller[] = []
  searchlights: Node[] = []
  /** The one who steps out. */
  found!: LoadNode
  landing!: LoadNode
  /** Evening falls while the truck shakes. */
  dusk!: Node
  shine!: Sprite
  /** Light on the carpet. */
  pool!: Node
  paper!: Node
  flashes: Node[] = []
  private isInShadow = false
  private action = ROLL_UP

  override onLoad() {
    this.truck.onDone = () => {
      this.skeleton!.getSocket('sign').addChild(this.sign)
      this.sign.setPosition(0, 0)
      this.sign.active = true
      this.skeleton!.node.on(SKELETON_EVENT, this.onTruck, this)
      this.drive(this.action)
    }
    this.truck.Url = 'model/recruit_truck'
    this.searchlights.forEach((light, i) => {
      const side = i ? -1 : 1
      tween(light)
        .to(3.4, { angle: side * 26 })
        .to(3.4, { angle: side * 5 })
        .repeatForever()
        .start()
    })
  }

  /** The truck rolls up. */
  arrive() {
    this.drive(ROLL_UP)
  }

  /** Nobody has come out, or he has gone. */
  rest() {
    const lights = [this.dusk, this.shine.node, this.pool, ...this.flashes]
    for (const light of lights) {
      Tween.stopAll(light)
      light.opacity = 0
    }
    Tween.stopAll(this.found.node)
    this.found.node.active = false
    this.paper.active = false
    this.SetTruckIdle()
  }

  /** The truck shakes, its doors fly open and out comes the best of those who were found. */
  reveal({ initSkin, quality }: TableRecord<'pet'>) {
    this.found.node.active = true
    this.found.node.opacity = 0
    this.isInShadow = true
    showFigure(this.found, tables.pet_skin.get(initSkin)!, () => this.light())
    this.shine.image = `res/ui/Public/texture/${RAYS[quality] ?? 'rays-gold'}`
    tween(this.dusk).to(0.3, { opacity: 255 }).unTimeScale().start()
    this.drive('idle01')
  }

  private get skeleton() {
    return this.truck.attachNode?.getComponent(Skeleton)
  }

  /** What it does now, or as soon as it is loaded and stands there. */
  private drive(action: string) {
    this.action = action
    const { skeleton } = this
    if (!skeleton) return
    const { current } = skeleton
    if (current?.name !== ROLL_UP || current.isCompleted) return this.act(skeleton)
    skeleton.timeScale = HURRY
    current.onComplete = () => this.act(skeleton)
  }

  private act(skeleton: Skeleton) {
    skeleton.timeScale = 1
    skeleton.setAnimation(this.action)
    skeleton.addAnimation(restOf(), true)
  }

  private SetTruckIdle() {
    const { skeleton } = this
    if (!skeleton) return
    skeleton.timeScale = 1
    skeleton.setAnimation(restOf(), true)
  }

  private onTruck(event: string) {
    if (event === 'open') this.stepOut()
  }

  /** Out of the light, down the steps, onto the carpet. */
  private stepOut() {
    const { node } = this.found
    this.paper.active = true
    tween(this.shine.node).to(0.12, { opacity: 255 }).unTimeScale().start()
    tween(this.pool).to(0.2, { opacity: 190 }).unTimeScale().start()
    this.flashes.forEach((flash, i) => {
      tween(flash)
        .delay(0.2 + 0.13 * i)
        .to(0.05, { opacity: 255 })
        .to(0.28, { opacity: 0 })
        .delay(0.3 + 0.1 * i)
        .repeatForever()
        .unTimeScale()
        .start()
    })
    node.setPosition(0, 52)
    node.scale = 0.5
    tween(node)
      .to(0.06, { opacity: 255 })
      .to(0.2, { y: 74, scaleX: 0.8, scaleY: 0.88 }, { easing: 'quadOut' })
      .call(() => {
        this.isInShadow = false
        this.light()
      })
      .to(0.18, { y: 0, scaleX: 1, scaleY: 1.05 }, { easing: 'quadIn' })
      .call(() => this.landed())
      .to(0.07, { scaleX: 1.18, scaleY: 0.8 })
      .to(0.12, { scaleX: 0.95, scaleY: 1.06 })
      .to(0.1, { scaleX: 1, scaleY: 1 })
      .unTimeScale()
      .start()
  }

  private light() {
    const figure = this.found.attachNode?.getComponent(Skeleton)
    if (figure) figure.color = this.isInShadow ? IN_SHADOW : 0xffffff
  }

  private landed() {
    fanfare('find')
    playEffect(this.landing, 'effect/reward', '01')
    for (const spectator of this.spectators) spectator.play('win')
  }
}
