import type { Armature, Bone, EventObject, PixiArmatureDisplay } from 'pixi-dragonbones-runtime'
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
  /** Seconds to wait when the animation before it has ended. */
  delay: number
  isDue: boolean
}

interface Socket {
  node: Node
  bone: Bone | null
}

/** Plays an armature of a skeleton file. Its node hears when animations start, end and send events. */
export class Skeleton extends Picture {
  /** Speed of this skeleton alone; 0 stands still. */
  timeScale = 1
  private _data: SkeletonAsset | null = null
  private _armatureName = ''
  private _skin = ''
  private _armature: Armature | null = null
  private _entry: TrackEntry | null = null
  private queue: Queued[] = []
  private sockets = new Map<string, Socket>()

  get data() {
    return this._data
  }

  set data(value: SkeletonAsset | null) {
    if (value === this._data) return
    this._data = value
    this.rebuild()
  }

  get armatureName() {
    return this._armatureName
  }

  set armatureName(value: string) {
    if (value === this._armatureName) return
    this._armatureName = value
    this.rebuild()
  }

  /** The whole skin that it wears. What it plays goes on in the new one. */
  get skin() {
    return this._skin
  }

  set skin(value: string) {
    if (value === this._skin) return
    this._skin = value
    const skin = this.armatureData?.getSkin(value)
    if (this._armature && skin) this._data!.factory.replaceSkin(this._armature, skin)
  }

  /** Resolves when nothing that it plays can be late to be seen. */
  async prepare() {
    await this._data?.show(this._armatureName, this._skin, true).catch(() => {})
  }

  /** The running animation, or none. */
  get current() {
    return this._entry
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
    if (!this._armature && this._data && this._armatureName) this.make(this._data)
    return this._armature
  }

  /** Seconds of an animation, 0 when it is missing. */
  duration(name: string) {
    return this.armatureData?.getAnimation(name)?.duration ?? 0
  }

  hasAnimation(name: string) {
    return !!this.armatureData?.getAnimation(name)
  }

  /** Replaces what plays and what waits, also the same animation. A missing name changes nothing and gives nothing. */
  setAnimation(name: string, loop = false) {
    if (!this.armature || !this.hasAnimation(name)) return null
    this.queue = []
    return this.begin(name, loop)
  }

  /** Follows what plays now, so many seconds after its end; a looping one ends its round first. */
  addAnimation(name: string, loop = false, delay = 0) {
    if (!this.armature || !this.hasAnimation(name)) return
    if (!this._entry) this.begin(name, loop)
    else this.queue.push({ name, loop, delay, isDue: !this.queue.length && this._entry.isCompleted })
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
    // Parts that a figure gets one by one are empty at rest: here they are shown for the first time.
    if (visible && slot.slotData.displayIndex < 0 && slot.displayIndex < 0) slot.displayIndex = 0
    slot.visible = visible
    return true
  }

  /** Puts on one skin in the named slots only; a slot that the skin lacks is emptied. */
  wear(skinName: string, slotNames: readonly string[]) {
    const skin = this.armatureData?.getSkin(skinName)
    if (!this.armature || !skin) return
    const others = this.slots.filter(name => !slotNames.includes(name))
    this._data!.factory.replaceSkin(this.armature, skin, true, others)
  }

  /**
   * Puts into a slot what a slot of another file holds at rest; whether it is seen is up to the animations.
   * Tells what is missing, if anything.
   */
  dress(slotName: string, source: SkeletonAsset, sourceSlot: string): 'slot' | 'skin' | 'source' | null {
    const slot = this.armature?.getSlot(slotName)
    if (!slot) return 'slot'
    const skin = source.armature()?.defaultSkin
    if (!skin) return 'skin'
    const display = skin.getDisplays(sourceSlot)?.[0]
    if (!display) return 'source'
    slot.replaceRawDisplayData(display, 0)
    this._data!.factory.replaceDisplay(slot, display, 0)
    return null
  }

  /** A node that follows a bone, named by its path ("root/head"). */
  getSocket(path: string) {
    const known = this.sockets.get(path)
    if (known?.node.isValid) return known.node
    const socket = { node: new Node(path), bone: this.boneAt(path) }
    this.node.addChild(socket.node)
    this.sockets.set(path, socket)
    follow(socket)
    return socket.node
  }

  /** Moves the figure on; its events are sent when all have moved. */
  advance(dt: number) {
    const armature = this._armature
    if (!armature) return
    const time = dt * this.timeScale
    const next = this.queue[0]
    if (next?.isDue) {
      next.delay -= time
      if (next.delay <= 0) {
        this.queue.shift()
        this.begin(next.name, next.loop)
      }
    }
    armature.advanceTime(time)
    for (const socket of this.sockets.values()) follow(socket)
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
    // Whoever asks for it first has it made.
    void this.armature
  }

  protected place() {}

  private get armatureData() {
    return this._data?.armature(this._armatureName) ?? null
  }

  private boneAt(path: string) {
    return this.armature?.getBone(path.slice(path.lastIndexOf('/') + 1)) ?? null
  }

  private rebuild() {
    this.object = null
    this._armature = null
    this._entry?.replace()
    this._entry = null
    this.queue = []
    this.refresh()
  }

  private make(asset: SkeletonAsset) {
    const data = asset.armature(this._armatureName)
    if (!data) throw new Error(`${asset.name} has no armature "${this._armatureName}"`)
    const armature = asset.factory.buildArmature(data.name, data.parent.name, this._skin)!
    this._armature = armature
    const display = armature.display as PixiArmatureDisplay
    display.on('frameEvent', ({ name, animationState }: EventObject) => {
      this.node.emit(SKELETON_EVENT, name, animationState?.name)
    })
    display.on('loopComplete', ({ animationState }: EventObject) => {
      if (this._entry?.isOf(animationState)) this.roundEnded(this._entry)
    })
    this.object = display
    for (const [path, socket] of this.sockets) socket.bone = this.boneAt(path)
  }

  private begin(name: string, loop: boolean) {
    this._entry?.replace()
    const entry = new TrackEntry(this._armature!.animation.play(name, loop ? 0 : 1)!)
    this._entry = entry
    this.node.emit(SKELETON_START, name)
    return entry
  }

  private roundEnded(entry: TrackEntry) {
    if (this.queue[0]) this.queue[0].isDue = true
    if (!entry.isCompleted) return
    this.node.emit(SKELETON_COMPLETE, entry.name)
    director.guard(() => entry.onComplete?.(entry))
  }
}

function follow({ node, bone }: Socket) {
  if (!bone || !node.isValid) return
  const { a, b, tx, ty } = bone.globalTransformMatrix
  node.setPosition(tx, -ty)
  node.angle = -Math.atan2(b, a) / radians(1)
  node.scale = Math.hypot(a, b)
}

const playing = new Set<Skeleton>()

director.inPhase('animate', dt => {
  for (const skeleton of playing) {
    const time = skeleton.node.ignoreGTimeScale ? director.realDeltaTime : dt
    director.guard(() => skeleton.advance(time))
  }
})
