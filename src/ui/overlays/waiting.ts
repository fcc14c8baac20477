import { app } from '@/core/app'
import { AFTER_UPDATE, director } from '@/engine/director'
import type { Point } from '@/engine/math'
import type { Node } from '@/engine/node'
import { Tween, tween } from '@/engine/tween'
import { HttpClient } from '@/net/httpClient'
import { NetNode } from '@/net/netNode'
import type { NavigationBarView } from '@/player/bars/navigationBarView'
import { late } from '@/ui/sight/taps'
import { UIView } from '@/ui/uiView'

/** Most answers are faster, and a flash of the overlay would only disturb. */
const PATIENCE = 300

/** Blocks the screen while the player waits for the game server, or for what loads. That he can give up. */
export class Waiting extends UIView {
  background!: Node
  wayBack!: Node
  private timerId = 0
  private isAsking = false

  override onOpen() {
    const { net, http } = app
    for (const event of [NetNode.event.REQUEST, NetNode.event.RECEIVE])
      net.node.on(event, this.on_check, this)
    for (const event of [HttpClient.event.Request, HttpClient.event.DONE]) http.on(event, this.on_check, this)
    // The groups have done their part by then.
    director.on(AFTER_UPDATE, this.showWayBack, this)
    this.background.clip = point => !this.isTab(point)
  }

  override onClose() {
    app.http.targetOff(this)
    director.targetOff(this)
  }

  /** Whoever waits for the page of a tab may choose another tab, and nothing else. */
  private isTab(point: Point) {
    if (this.isAsking || late().some(({ name }) => name !== 'UI')) return false
    const bar = app.ui.getGroup('NavigationBar')?.Current?.view as NavigationBarView | undefined
    return !!bar?.toggles.toggles.some(({ node }) => node.contains(point))
  }

  private showWayBack() {
    const isLate = late().length > 0
    if (isLate === this.wayBack.active) return
    this.wayBack.active = isLate
    // Without a new screen he is where he was, and goes on.
    this.wayBack.scaleX = late().some(({ name }) => name) ? 1 : -1
    this.draw()
  }

  /** Back to the last screen, or on to what is there already. */
  giveUp() {
    for (const one of late()) one.giveUp()
  }

  /** Whoever asks on while the answers come waits for none of them. */
  private on_check() {
    this.delTimer(this.timerId)
    if (app.net.checkWait() || app.http.requestCount > 0) {
      this.timerId = this.addTimer(PATIENCE, 0, () => this.show())
      return
    }
    this.isAsking = false
    this.draw()
  }

  /** HTTP calls run in the background: they alone never block. */
  private show() {
    this.isAsking = app.net.checkWait()
    this.draw()
  }

  private draw() {
    const { background, isAsking, wayBack } = this
    const isShown = isAsking || wayBack.active
    if (isShown === background.active) return
    background.active = isShown
    background.opacity = 0
    Tween.stopAll(background)
    if (isShown) tween(background).to(0.2, { opacity: 255 }).unTimeScale().start()
  }
}
