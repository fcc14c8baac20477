import {
  type Armature,
  type EventObject,
  type PixiArmatureDisplay,
  PixiFactory,
} from 'pixi-dragonbones-runtime'
import { director } from '../director'
import { radians } from '../math'
import { Node } from '../node'
import { Picture } from '../pictures/picture'
import type { SkeletonAsset } from './data'
import { TrackEntry } from './trackEntry'

/** An animation begins: its name. */
export const SKELETON_START = 'skeleton-start'
/** An event inside an animation: its name, the animation's name. */
export const SKELETON_EVENT = 'skeleton-event'
/** An animation that does not loop has ended: its name. */
export const SKELETON_COMPLETE = 'skeleton-complete'

interface Queued {
  name: string
  loop: boolean
  delay: number
}

// Also here: whichever of the two files comes first asks for the factory.
PixiFactory.useSharedTicker = false
const { factory } = PixiFactory

/** Plays an armature of a skeleton file. Its node hears when animations start, end and send events. */
export class Skeleton extends Picture {
  /** Speed of this skeleton alone; 0 stands still. */
  timeScale = 1
  #data: SkeletonAsset | null = null
  #armatureName = ''
  #skin = ''
  #armature: Armature | null = null
  #entry: TrackEntry | null = null
  #queue: Queued[] = []
  #sockets = new Map<string, Node>()

  get data() {
    return this.#data
  }

  set data(value: SkeletonAsset | null) {
    if (value === this.#data) return
    this.#data = value
    this.rebuild()
  }

  get armatureName() {
    return this.#armatureName
  }

  set armatureName(value: string) {
    if (value === this.#armatureName) return
    this.#armatureName = value
    this.rebuild()
  }

  /** The whole skin that it wears. */
  get skin() {
    return this.#skin
  }

  set skin(value: string) {
    if (value === this.#skin) return
    this.#skin = value
    this.rebuild()
  }

  /** The running animation, or none. */
  get current() {
    return this.#entry
  }

  get skins() {
    return Object.keys(this.armatureData?.skins ?? {})
  }

  get animations() {
    return [...(this.armatureData?.animationNames ?? [])]
  }

  get slots() {
    return this.armature?.getSlots().map(slot => slot.name) ?? []
  }

  /** The runtime's own figure, made when first needed. */
  get armature() {
    if (!this.#armature && this.#data && this.#armatureName) this.make()
    return this.#armature
  }

  /** Seconds of an animation, 0 when it is missing. */
  duration(name: string) {
    return this.armatureData?.getAnimation(name)?.duration ?? 0
  }

  hasAnimation(name: string) {
    return this.animations.includes(name)
  }

  /** Replaces what plays and what waits. A missing name changes nothing and gives nothing. */
  setAnimation(name: string, loop = false) {
    this.#queue = []
    return this.begin(name, loop)
  }

  /** Follows what plays now, so many seconds after its end; a looping one ends its round first. */
  addAnimation(name: string, loop = false, delay = 0) {
    if (!this.#entry) this.begin(name, loop)
    else if (this.hasAnimation(name)) this.#queue.push({ name, loop, delay })
  }

  /** Stands still at a moment of an animation. */
  freeze(name: string, seconds: number) {
    const entry = this.setAnimation(name)
    if (!entry) return
    entry.trackTime = seconds
    this.timeScale = 0
  }

  // ---- slots

  setSlotVisible(name: string, visible: boolean) {
    const slot = this.armature?.getSlot(name)
    if (!slot) return false
    // A slot may be empty at rest: the game shows it by name.
    if (visible && slot.displayIndex < 0) slot.displayIndex = 0
    slot.visible = visible
    return true
  }

  /** Puts on one skin in the named slots only; a slot that the skin lacks is emptied. */
  wear(skinName: string, slotNames: readonly string[]) {
    const skin = this.armatureData?.getSkin(skinName)
    if (!this.armature || !skin) return
    const others = this.slots.filter(name => !slotNames.includes(name))
    factory.replaceSkin(this.armature, skin, true, others)
    this.settle()
  }

  /** Shows in a slot what a slot of another file holds at rest. Tells what is missing, if anything. */
  dress(slotName: string, source: SkeletonAsset, sourceSlot: string): 'slot' | 'skin' | 'source' | null {
    const slot = this.armature?.getSlot(slotName)
    if (!slot) return 'slot'
    const armature = source.bones.getArmature(source.bones.armatureNames[0])
    const skin = armature?.defaultSkin
    if (!armature || !skin) return 'skin'
    const display = skin.getDisplays(sourceSlot)?.find(d => d)
    if (!display) return 'source'
    if (!slot.displayFrameCount) slot.displayFrameCount = 1
    factory.replaceSlotDisplay(source.name, armature.name, sourceSlot, display.name, slot, 0)
    slot.displayIndex = 0
    this.settle()
    return null
  }

  /** A node that follows a bone, named by its path ("root/head"). */
  getSocket(path: string) {
    const old = this.#sockets.get(path)
    if (old?.isValid) return old
    const node = new Node(path)
    this.node.addChild(node)
    this.#sockets.set(path, node)
    this.follow()
    return node
  }

  /** Moves the figure on; its events are sent when all have moved. */
  advance(dt: number) {
    const { armature } = this
    if (!armature) return
    armature.advanceTime(dt * this.timeScale)
    const next = this.#queue[0]
    if (next && this.#entry?.isDone) {
      next.delay -= dt * this.timeScale
      if (next.delay > 0) return
      this.#queue.shift()
      this.begin(next.name, next.loop)
    }
  }

  follow() {
    for (const [path, node] of this.#sockets) {
      if (!node.isValid) continue
      const bone = this.armature?.getBone(path.slice(path.lastIndexOf('/') + 1))
      if (!bone) continue
      const { a, b, tx, ty } = bone.globalTransformMatrix
      node.setPosition(tx, -ty)
      node.angle = -Math.atan2(b, a) / radians(1)
    }
  }

  override onEnable() {
    super.onEnable()
    playing.add(this)
  }

  override onDisable() {
    super.onDisable()
    playing.delete(this)
  }

  protected build() {
    void this.armature
  }

  protected place() {}

  private get armatureData() {
    return this.#data?.bones.getArmature(this.#armatureName) ?? null
  }

  private rebuild() {
    this.object = null
    this.#armature = null
    this.#entry = null
    this.#queue = []
    this.refresh()
  }

  private make() {
    const armature = factory.buildArmature(this.#armatureName, this.#data!.name, this.#skin)
    if (!armature) throw new Error(`${this.#data!.name} has no armature "${this.#armatureName}"`)
    this.#armature = armature
    const display = armature.display as PixiArmatureDisplay
    display.on('frameEvent', (event: EventObject) => {
      this.node.emit(SKELETON_EVENT, event.name, event.animationState?.name)
    })
    for (const type of ['complete', 'loopComplete']) {
      display.on(type, (event: EventObject) => {
        const entry = this.#entry
        if (entry?.isOf(event.animationState)) this.ended(entry, type === 'complete')
      })
    }
    this.object = display
    this.settle()
  }

  private begin(name: string, loop: boolean) {
    if (!this.armature || !this.hasAnimation(name)) return null
    const state = this.armature.animation.play(name, loop ? 0 : 1)
    if (!state) return null
    this.#entry = new TrackEntry(name, state)
    this.settle()
    this.node.emit(SKELETON_START, name)
    return this.#entry
  }

  private ended(entry: TrackEntry, forGood: boolean) {
    entry.isDone = true
    if (!forGood) return
    this.node.emit(SKELETON_COMPLETE, entry.name)
    director.guard(() => entry.onComplete?.(entry))
  }

  /** Brings pictures and bones up to date without a step in time. */
  private settle() {
    this.#armature?.advanceTime(0)
  }
}

const playing = new Set<Skeleton>()

director.inPhase('animate', dt => {
  for (const skeleton of playing) {
    const time = skeleton.node.ignoreGTimeScale ? director.realDeltaTime : dt
    director.guard(() => skeleton.advance(time))
  }
  // The runtime keeps its events until its own clock moves.
  PixiFactory.advanceTime(0)
  for (const skeleton of playing) skeleton.follow()
})
