import { app } from '@/core/app'
import { host } from '@/engine/host'
import type { Node } from '@/engine/node'
import { leaveStill } from '@/engine/pictures/still'
import type { UIGroup, UIInfo } from '../uiGroup'
import type { UIView } from '../uiView'
import { Arrival } from './arrival'

/** Milliseconds that a new screen waits for answers of the server: on a slow line they may come into the open page. */
const ANSWER_TIME = 400

/** A group gets another screen. Until all of that is there, the player sees a picture of the last one. */
export class ScreenChange {
  readonly since = host.now()
  /** The way back from the last screen. */
  readonly records: UIInfo[]
  /** The picture: without it, what lies below would flash up. */
  private still: Node | null = null
  /** Of the new screen, once that is made. */
  private arrival: Arrival | null = null
  /** The new screen waits for the answers to what it asks. */
  private asks = false
  /** All of the new screen was there once. */
  isThere = false

  /** `last` is the screen that the player saw until now, if there is one. */
  constructor(
    private readonly group: UIGroup,
    readonly last?: UIInfo,
  ) {
    this.records = [...group.Records]
    if (!last || !group.visible) return
    this.still = leaveStill(group.node)
    // Where nothing hides what lies below, that can still be meant.
    group.node.isUnseen = true
  }

  /** The new screen is made and about to open. */
  watch({ node, isInit }: UIView) {
    const { group } = this
    group.node.isUnseen = true
    this.arrival = new Arrival(node)
    // A page that was here before can show what it knew until the server answers. The layers of the city come while the
    // login still asks for a lot, so they don't wait for that.
    this.asks = group.name === 'Box' && !isInit
  }

  /** Can the new screen be seen? Of the last one all was there a moment ago. */
  isOver(info: UIInfo) {
    const { arrival, last } = this
    if (!info.view?.opensComplete || info === last) return !!info.view
    const isAsking = this.asks && arrival!.waited < ANSWER_TIME && app.net.node.checkWaiting()
    this.isThere ||= arrival!.isOver(isAsking, info.isEarly)
    return this.isThere && !info.isEarly
  }

  end() {
    this.group.node.isUnseen = false
    this.still?.destroy()
  }
}
