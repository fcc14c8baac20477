import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import { Component } from '@/engine/component'
import type { Node } from '@/engine/node'
import { Sprite } from '@/engine/pictures/sprite'
import { Button } from '@/engine/widgets/button'
import { MainLineDataModel } from '@/player/mainLine/mainLineDataModel'
import { systemOpen } from './systemOpen'
import { tip } from './utils/tip'

/** How a feature that is still locked shows itself. */
export enum SYSTEM_OPEN_CHECK_TYPE {
  /** Not at all. */
  HIDE,
  /** With a lock, once it is the next to open. */
  LOCK,
  /** Always, in grey. */
  LOCKSHOW,
}

/** Hides, locks or greys the way into a feature until it opens. */
export class SystemOpenCheck extends Component {
  check_type = SYSTEM_OPEN_CHECK_TYPE.LOCK
  /** What it shows or hides: its own node when left out. */
  owner: Node | null = null
  /** Lies over a locked feature; a tap on it tells the player to be patient. */
  lockNode: Node | null = null
  /** Row of `system_open_limit`. */
  openId = 0
  private customCheck?: () => boolean
  /** Pictures that it turned grey, with what they were before. */
  private greyed = new Map<Sprite, boolean>()

  override onEnable() {
    this.owner ??= this.node
    const mainLine = app.datamodel.Get('MainLine')
    mainLine?.on(MainLineDataModel.event.REFRESH_MAIN_LINE_INFO, this.check, this)
    if (mainLine?.dup_cid) this.check()
  }

  // A hidden owner must still hear that its feature opened, so it listens on while disabled.
  override onDestroy() {
    app.datamodel.Get('MainLine')?.targetOff(this)
  }

  /** A second test of the screen, which calls `check` whenever its answer may have changed. */
  setCustomCheck(check: () => boolean) {
    this.customCheck = check
  }

  checkCustomCheck() {
    return this.customCheck?.() ?? true
  }

  setGray(on: boolean) {
    for (const [sprite, gray] of this.greyed) if (sprite.isValid) sprite.gray = gray
    this.greyed.clear()
    if (!on || !this.owner) return
    for (const sprite of this.owner.getComponentsInChildren(Sprite)) {
      this.greyed.set(sprite, sprite.gray)
      sprite.gray = true
    }
  }

  check() {
    const { owner, lockNode, openId, check_type } = this
    if (!owner) return
    const isLocked = !systemOpen.Check(openId) || !this.checkCustomCheck()
    const isGrey = isLocked && check_type === SYSTEM_OPEN_CHECK_TYPE.LOCKSHOW
    const isNext = isLocked && check_type !== SYSTEM_OPEN_CHECK_TYPE.HIDE && systemOpen.hasSystemTips(openId)
    this.setGray(isGrey)
    owner.active = !isLocked || isGrey || isNext
    if (!lockNode) return
    lockNode.getComponent(Button)?.onClick.set(this.tellToWait, this)
    lockNode.active = isLocked && owner.active
    if (isGrey) for (const child of lockNode.children) child.active = isNext
  }

  private tellToWait() {
    const row = tables.system_open_limit.get(this.openId)
    const toClear = row && tables.main_dup.find(row.openlimit[1] - 1)
    tip('public.功能暂未开启', new LocalizationParams(row?.name), new LocalizationParams(toClear?.name))
  }
}

export { SystemOpenCheck as systemOpenCheck }
