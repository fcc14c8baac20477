/*
 * Flies pooled copies of one layout from a start position to a target node. Play takes a resting
 * copy or makes one, moves it to the playing list and tweens it; on landing it returns to the
 * resting list. Enabling and disabling both destroy the copies in either list, so none outlives a
 * showing of the node.
 */
import { Component } from '@/engine/component'
import type { Layout } from '@/engine/layout'
import type { Point } from '@/engine/math'
import type { Node } from '@/engine/node'
import { tween } from '@/engine/tween'
import { bend } from './motions'
import { addCopy } from './template'

/** Sends copies of a small picture from one place to another: points to their counter, prizes to their owner. */
export class FlyerComp extends Component {
  StartPos: Node | null = null
  EndPos: Node | null = null
  /** What flies. */
  flyer: Layout | null = null
  StartPostion: Point = { x: 0, y: 0 }
  /** Copies at rest; the one that rests longest flies first. */
  allNodeList: Node[] = []
  playingList: Node[] = []

  override onEnable() {
    this.clear()
    this.StartPostion = (this.StartPos ?? this.node).worldPosition
  }

  override onDisable() {
    this.clear()
  }

  SetStartPos(position: Point) {
    this.StartPostion = { ...position }
  }

  /** Gives the copy that flies. */
  Play(
    seconds: number,
    arc = 0,
    scale = 1,
    start?: Node | null,
    end?: Node | null,
    onDone?: (() => void) | null,
  ) {
    if (start) {
      // Stored as well as its position, because activating the node below can run onEnable, which
      // sets StartPostion from StartPos again and empties both lists.
      this.StartPos = start
      this.StartPostion = start.worldPosition
    }
    if (end) this.EndPos = end
    this.node.active = true
    const { flyer, EndPos } = this
    if (!flyer || !EndPos) throw new Error(`${this.node.name} needs something that flies and a goal`)
    const copy = this.allNodeList.shift() ?? addCopy(flyer, this.node)
    copy.active = true
    this.playingList.push(copy)
    copy.worldPosition = this.StartPostion
    copy.scale = scale
    tween(copy)
      .to(seconds, { worldPosition: EndPos.worldPosition }, { onUpdate: bend(arc) })
      .call(() => {
        copy.active = false
        this.playingList = this.playingList.filter(other => other !== copy)
        // Back in the pool before onDone runs, so a callback that calls Play may already get this
        // same copy. Whoever keeps the returned node must not count on it after landing.
        this.allNodeList.push(copy)
        onDone?.()
      })
      .unTimeScale()
      .start()
    return copy
  }

  private clear() {
    for (const copy of [...this.allNodeList, ...this.playingList]) copy.destroy()
    this.allNodeList = []
    this.playingList = []
  }
}
