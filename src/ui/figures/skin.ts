import { ConfigUtil } from '@/config/config'
import { app, tables } from '@/core/app'
import { getBundleUrl } from '@/core/bundle'
import { logger } from '@/core/logger'
import { LoadNode } from '@/core/res/loadNode'
import { format } from '@/core/text'
import { Component } from '@/engine/component'
import { host } from '@/engine/host'
import { Node } from '@/engine/node'
import { SkeletonAsset } from '@/engine/skeleton/data'
import { SKELETON_START, Skeleton } from '@/engine/skeleton/skeleton'
import { CLOTHES_SLOTS, HEAD_SLOTS } from './slots'

export enum SKIN_TYPE {
  CLOTHES = 1,
  HEAD = 2,
}

/** What a figure does. From 0 on a state is a place in an action list: 0 rests, 1 attacks, the others are skills. */
export enum ACTION_STATE {
  DEATH = -2,
  RUN = -1,
  IDEL = 0,
  ATTACK = 1,
}

const SLOTS = { [SKIN_TYPE.CLOTHES]: CLOTHES_SLOTS, [SKIN_TYPE.HEAD]: HEAD_SLOTS }

const READY_EFFECT = '_readyEffect_'

/** The one way to drive a model: actions, clothes, held things, visible parts. */
export class Figure extends Component {
  static requires = [Skeleton]

  clothesSkinName = ''
  headSkinName = ''
  deathAnimName = 'die'
  /** While it is set, `play` does nothing. */
  lookAnim = false
  private actionMap = new Map<number, string>()
  /** The newest dressing of each slot: one that arrives late must not replace it. */
  private dressings = new Map<string, number>()
  private size = 0
  private mirrored = { x: false, y: false }

  get skeleton() {
    return this.getComponent(Skeleton)!
  }

  override onLoad() {
    if (this.clothesSkinName) this.setSkin(SKIN_TYPE.CLOTHES, this.clothesSkinName)
    if (this.headSkinName) this.setSkin(SKIN_TYPE.HEAD, this.headSkinName)
  }

  // Units are set up before they first stand in the scene.
  override attached() {
    this.setAtionState(ACTION_STATE.IDEL, 'idel01')
    this.setAtionState(ACTION_STATE.RUN, 'run01')
    this.node.on(SKELETON_START, this.showReadyEffect, this)
  }

  setAtionState(state: number, animationName: string) {
    this.actionMap.set(state, animationName)
  }

  findAnimation(state: number) {
    if (state === ACTION_STATE.DEATH) return this.actionMap.get(state) ?? this.deathAnimName
    return this.actionMap.get(state) ?? null
  }

  /** Nobody dies twice: DEATH never loops. */
  play(state: number, loop = false) {
    if (this.lookAnim) return null
    const name = this.findAnimation(state)
    if (name) return this.skeleton.setAnimation(name, loop && state !== ACTION_STATE.DEATH)
    logger.error(format('没有找到状态: {0}', state))
    return null
  }

  addAnimation(state: number, loop: boolean, delay = 0) {
    const name = this.findAnimation(state)
    if (name) this.skeleton.addAnimation(name, loop, delay)
  }

  setLookAnim(on: boolean) {
    this.lookAnim = on
  }

  /** Takes clothes or head from one skin of the model's own file. */
  setSkin(type: SKIN_TYPE, skinName: string) {
    this.skeleton.wear(skinName, SLOTS[type])
  }

  /** Puts something of another file into a slot: "file:slot". */
  setClothes(slotName: string, reference: string) {
    const [file, sourceSlot] = reference.split(':')
    const request = (this.dressings.get(slotName) ?? 0) + 1
    this.dressings.set(slotName, request)
    const { bundleName, url } = getBundleUrl(`model/${file}`)
    app.res.load(bundleName, url, SkeletonAsset, (error, source) => {
      if (error) return logger.error(error)
      if (!this.isValid || this.dressings.get(slotName) !== request) return
      const missing = this.skeleton.dress(slotName, source, sourceSlot)
      if (missing === 'slot') logger.error('没找到slot: ', slotName)
      if (missing === 'skin') logger.error('没找到默认皮肤: ', sourceSlot)
      if (missing === 'source') logger.error(format('没有找到slot: {0}', slotName))
    })
  }

  getSocket(path: string) {
    return this.skeleton.getSocket(path)
  }

  setSlotVisible(slotName: string, visible: boolean) {
    if (!this.skeleton.setSlotVisible(slotName, visible)) logger.error('没找到插槽: ', slotName)
  }

  SetSlotRegExpVisible(pattern: RegExp, visible: boolean) {
    for (const name of this.skeleton.slots) {
      if (pattern.test(name)) this.skeleton.setSlotVisible(name, visible)
    }
  }

  set isGray(gray: boolean) {
    this.skeleton.gray = gray
  }

  // ---- size and mirroring

  get scale() {
    this.size ||= this.node.scaleY
    return this.size
  }

  set scale(value: number) {
    this.size = value
    this.turn()
  }

  get flipX() {
    return this.mirrored.x
  }

  set flipX(value: boolean) {
    this.mirrored.x = value
    this.turn()
  }

  get flipY() {
    return this.mirrored.y
  }

  set flipY(value: boolean) {
    this.mirrored.y = value
    this.turn()
  }

  private turn() {
    const { scale, mirrored, node } = this
    node.scaleX = mirrored.x ? -scale : scale
    node.scaleY = mirrored.y ? -scale : scale
  }

  /** Some animations are announced by an effect round the figure. */
  private showReadyEffect(animation: string) {
    const effect = tables ? ConfigUtil.get_ready_effect_config(animation) : null
    const shown = this.node.getChildByName(READY_EFFECT)
    if (!effect) {
      if (shown) shown.active = false
      return
    }
    logger.warn(format('{1} onSpineStartAnimEvent: {0}', animation, this.node.uuid))
    const place = shown ?? new Node(READY_EFFECT)
    if (!shown) this.node.addChild(place)
    place.active = true
    const loader = place.getorAddComponent(LoadNode)
    loader.ignoreGTimeScale = this.node.parent?.getComponent(LoadNode)?.ignoreGTimeScale ?? false
    const begin = host.now()
    loader.onDone = ({ attachNode }) => {
      const entry = attachNode?.getComponent(Skeleton)?.setAnimation('run01', true)
      if (entry) entry.trackTime = (host.now() - begin) / 1000
    }
    loader.Url = `effect/${tables.effect_stencil.get(effect)?.name}`
  }
}

export { Figure as skin }
