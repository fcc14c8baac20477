import { tables } from '@/core/app'
import { LocalizationLable } from '@/core/localizationLable'
import { LoadNode } from '@/core/res/loadNode'
import { playSound } from '@/core/sounds'
import { View } from '@/engine/component'
import { Node } from '@/engine/node'
import type { Sprite } from '@/engine/pictures/sprite'
import { Skeleton } from '@/engine/skeleton/skeleton'
import { tween } from '@/engine/tween'
import { Stretch } from '@/engine/widgets/stretch'
import { holdWeapon } from '@/ui/figures/showFigure'
import { Figure } from '@/ui/figures/skin'
import { whenSeen } from '@/ui/sight/whenSeen'
import type { BattleData, Character } from '../battleResult'
import { survivorsFirst } from './survivors'
import { isLarge, modelOf } from './units'

interface Pose {
  x: number
  y: number
  scale: number
  side: 'ours' | 'theirs'
  /** Who it is: those who still stand come first, and of the others their boss. */
  rank: number
  /** Whether he lies there, or where his feet are if he fell. All others are glad, whatever happened to them. */
  lies: boolean | readonly [x: number, y: number]
}

const ours = (rank: number, x: number, y: number, scale: number, lies: Pose['lies'] = false): Pose => ({
  side: 'ours',
  rank,
  x,
  y,
  scale,
  lies,
})
const theirs = (...pose: Parameters<typeof ours>): Pose => ({ ...ours(...pose), side: 'theirs' })

/** Who poses where, the farthest first. */
const POSES = {
  /** All jump on the strongest of the beaten, and one of those cheers along. */
  won: [
    theirs(1, -286, 236, 1.5),
    ours(3, -236, 132, 2, [-80, 124]),
    ours(4, 252, 226, 1.9, [-84, 34]),
    theirs(0, 262, 64, 1.78, true),
    ours(0, 114, 190, 2),
    ours(1, -44, 206, 2.1, [50, 210]),
    ours(2, 232, 10, 2, [304, 16]),
  ],
  /** The others pose on us, and one of ours cheers along. */
  lost: [
    ours(2, -256, 262, 1.6),
    theirs(3, 246, 220, 1.7),
    theirs(0, 10, 104, 1.48),
    theirs(1, -178, 96, 1.9),
    theirs(2, 200, 92, 1.9),
    ours(0, -40, 30, 1.9, true),
    ours(1, 260, 24, 1.9, true),
  ],
  /** A boss that nobody beats lets itself be photographed. */
  boss: [
    theirs(0, 10, 150, 1.5),
    ours(3, -256, 200, 1.7, [-96, 130]),
    ours(4, 262, 196, 1.7, [304, 130]),
    ours(0, -210, 44, 2, [-90, 40]),
    ours(1, 216, 40, 2, [308, 36]),
    ours(2, 10, 10, 1.9, [110, 60]),
  ],
} as const

/** How much larger somebody small is shown in the place of a boss. */
const SMALL = 1.25
/** How large those are who fell: there may be many. */
const FELLED = 1.6
/** Seconds after which a fall is over. */
const FALLEN = 0.95
/** Seconds between the jumps of two figures. */
const STEP = 0.23

/** The photo that the drone takes of everybody after a battle. */
export class Souvenir extends View {
  people!: Node
  photo!: Node
  flash!: Node
  cry!: Node
  drone!: LoadNode
  /** Where the photo is taken. */
  field!: Sprite

  /** As stages name it: "Battle/texture/c_beijing001". */
  set background(path: string) {
    this.field.image = `res/ui/${path}`
  }

  /** What is stamped on the photo, by text id. */
  set word(langId: string) {
    for (const letters of this.cry.getComponentsInChildren(LocalizationLable)) letters.SetLangId(langId)
  }

  /** What is said of a boss that still stands. */
  praise(damage: number) {
    this.word = damage > 0 ? 'Battle.bossOver' : 'Battle.bossUnhurt'
  }

  /** Height of what stands below the photo. */
  get below() {
    return this.photo.getComponent(Stretch)!.bottom!
  }

  set below(height: number) {
    this.photo.getComponent(Stretch)!.bottom = height
  }

  take(record: BattleData, pose: keyof typeof POSES) {
    const others = survivorsFirst(record, 2)
    // A beaten boss is worth a photo, too.
    const isFirst = (one: (typeof others)[0]) => isLarge(one.unit) && (one.stands || pose === 'won')
    others.sort((a, b) => Number(isFirst(b)) - Number(isFirst(a)))
    const sides = { ours: survivorsFirst(record, 1), theirs: others }
    this.people.destroyAllChildren()
    POSES[pose].forEach(({ side, rank, x, y, scale, lies }, i) => {
      const found = sides[side][rank]
      if (!found) return
      // The place of the boss is made for a large one.
      const size = side === 'theirs' && rank === 0 && !isLarge(found.unit) ? SMALL * scale : scale
      const isFelled = typeof lies === 'object' && !found.stands
      const at = isFelled ? { x: lies[0], y: lies[1], scale: FELLED } : { x, y, scale: size }
      this.add(found.unit, at, isFelled || lies === true, i * STEP)
    })
    this.develop(pose !== 'lost')
  }

  /** One model alone, by its path. */
  show(model: string) {
    this.people.destroyAllChildren()
    const place = this.place({ x: 0, y: 80, scale: 1.8 })
    place.onDone = ({ attachNode }) => {
      const skeleton = attachNode?.getComponent(Skeleton)
      skeleton?.setAnimation('win', true)
    }
    place.Url = model
    this.develop(true)
  }

  private add(unit: Character, at: Pick<Pose, 'x' | 'y' | 'scale'>, lies: boolean, ahead: number) {
    const place = this.place(at)
    place.onDone = ({ attachNode }) => {
      const figure = attachNode?.getComponent(Figure)
      if (!figure) return
      if (!lies) holdWeapon(figure, unit.pw)
      const play = figure.skeleton.setAnimation(lies ? 'die' : 'win', !lies)
      if (play) play.trackTime = lies ? FALLEN : ahead
    }
    place.Url = `model/${tables.model_stencil.get(modelOf(unit))?.model}`
  }

  private place({ x, y, scale }: Pick<Pose, 'x' | 'y' | 'scale'>) {
    const node = new Node('figure')
    node.setPosition(x, y)
    node.scale = scale
    this.people.addChild(node)
    return node.addComponent(LoadNode)
  }

  private develop(isHappy: boolean) {
    const { drone } = this
    drone.onDone = ({ attachNode }) =>
      attachNode?.getComponent(Skeleton)?.setAnimation(isHappy ? 'idle01' : 'idle02', true)
    drone.Url = 'model/drone'
    whenSeen(this, () => this.present(isHappy))
  }

  /** The photo pops in with a flash, and its word is stamped on. */
  private present(isHappy: boolean) {
    const { photo, flash, cry } = this
    playSound(isHappy ? 'reward' : 'lost')
    photo.scale = 0.6
    tween(photo)
      .to(0.15, { scale: isHappy ? 1 : 0.94 })
      .unTimeScale()
      .start()
    flash.active = true
    flash.opacity = 255
    tween(flash)
      .delay(0.15)
      .to(0.25, { opacity: 0 })
      .call(() => (flash.active = false))
      .unTimeScale()
      .start()
    cry.scale = 2.4
    cry.opacity = 0
    tween(cry).delay(0.3).to(0.05, { opacity: 255 }).unTimeScale().start()
    tween(cry).delay(0.3).to(0.2, { scale: 1 }, { easing: 'quadIn' }).unTimeScale().start()
  }
}
