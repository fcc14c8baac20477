import type { TableRecord } from '@/config/schema'
import { app } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationLable } from '@/core/localizationLable'
import { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { playSound } from '@/core/sounds'
import type { Layout } from '@/engine/layout'
import type { Node } from '@/engine/node'
import type { Label } from '@/engine/pictures/label'
import { tween } from '@/engine/tween'
import type { Arrange } from '@/engine/widgets/arrange'
import { whenSeen } from '@/ui/sight/whenSeen'
import { UIView } from '@/ui/uiView'
import { bend } from '@/ui/widgets/motions'
import { addCopy } from '@/ui/widgets/template'

type Feature = TableRecord<'system_open_limit'>

declare module '@/ui/uiid' {
  interface ScreenArguments {
    [UIID.previewSystem]: [features: Feature[]]
  }
}

/** Seconds that the announcement stands, without a tap. */
const COUNTDOWN = 5
const ARC = 100

/** A parcel throws new features out; then each flies to its place on the main screen. */
export class PreviewSystem extends UIView {
  /** What one feature looks like. */
  systemItem: Layout | null = null
  systemRoot!: Arrange
  systemTips!: Label
  closeTips!: LocalizationLable
  /** All that stays behind when the icons fly, behind them and in front. */
  stage: Node[] = []
  /** Holds the places to fly to. */
  target!: Node
  private features: Feature[] = []
  private isMoving = false

  override onOpen(features: Feature[]) {
    this.features = features
    for (const node of this.stage) node.active = true
    this.showFeatures()
    whenSeen(this, () => this.begin())
  }

  private begin() {
    playSound('reward')
    this.isMoving = true
    // Its shade takes all taps from the start.
    this.node.scale = 0.5
    tween(this.node)
      .to(0.5, { scale: 1 }, { easing: 'backOut' })
      .call(() => {
        this.isMoving = false
      })
      .unTimeScale()
      .start()
    this.countDown()
  }

  /** The icons fly home; without any that does, the screen just closes. */
  leave() {
    if (this.isMoving) return
    this.systemRoot.enabled = false
    const items = this.systemRoot.node.children
    this.features.forEach(({ gotoPoint }, i) => {
      if (gotoPoint) this.fly(items[i], this.target.getChildByName(gotoPoint)!)
    })
    if (!this.isMoving) this.Back()
  }

  private showFeatures() {
    const { systemRoot, features } = this
    systemRoot.node.destroyAllChildren()
    for (const { icon } of features) {
      addCopy(this.systemItem!, systemRoot.node).getComponentInChildren(LoadSpriteAtlas)!.Url = icon
    }
    const names = features.map(({ name }) => new LocalizationParams(name).text)
    this.systemTips.text = names.join(app.localization.get_text('systemopen.and'))
    systemRoot.enabled = true
    systemRoot.updateLayout()
  }

  private countDown() {
    let left = COUNTDOWN
    this.closeTips.SetParams(left)
    this.addTimer(500, 1000, () => {
      this.closeTips.SetParams(--left)
      if (left > 0) return
      this.leave()
      return true
    })
  }

  private fly(item: Node, place: Node) {
    this.isMoving = true
    for (const node of this.stage) node.active = false
    const to = item.parent!.toLocal(place.worldPosition)
    item.getChildByName('spring')!.active = false
    item.scale = 1.3
    tween(item)
      .to(0.3, { scale: 0.5 })
      .to(0.3, to, { onUpdate: bend(ARC) })
      .delay(0.3)
      .to(0.3, { scale: 0 })
      .call(() => {
        item.active = false
        // The first one to land closes it for all.
        if (this.isMoving) this.Back()
        this.isMoving = false
      })
      .unTimeScale()
      .start()
  }
}
