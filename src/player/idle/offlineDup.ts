/*
 * Tells what the squad did during an absence, while a vehicle drives across and drops fly from the
 * road into the list. Texts and list are filled on opening, but the ride waits until whenSeen
 * calls back and the vehicle is loaded. From then on the skeleton's events set off the flights,
 * one drop for each.
 */
import { tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadNode } from '@/core/res/loadNode'
import { Node } from '@/engine/node'
import { Sprite } from '@/engine/pictures/sprite'
import { SKELETON_EVENT, Skeleton } from '@/engine/skeleton/skeleton'
import { Tween, tween } from '@/engine/tween'
import type { SC_OfflineDup } from '@/player/mainLine/messages'
import { GoodItem } from '@/ui/items/goodItem'
import { whenSeen } from '@/ui/sight/whenSeen'
import { UIView } from '@/ui/uiView'
import { PlayFly } from '@/ui/utils/animations'
import type { List } from '@/ui/widgets/list'

declare module '@/ui/uiid' {
  interface ScreenArguments {
    [UIID.offLineDup]: [reply: SC_OfflineDup]
  }
}

const CAR = 'model/bus'
const SPEED = 1.5
/** It loses something at each event of this animation. */
const DRIVE = 'idle05'
const STAND = 'idle04'

/** How far the squad got while the player was away, and what it found. */
export class OfflineDup extends UIView {
  itemList!: List
  dupNumLable!: LocalizationLable
  startDupTitle!: LocalizationLable
  endDupTitle!: LocalizationLable
  /** The vehicle. */
  spine!: LoadNode
  car!: Node
  carStartPoint!: Node
  carEndPoint!: Node
  dropPoint!: Node
  /** Drops that have flown. */
  private flown = 0

  override onOpen({ drop, num, dup_from, dup_to }: SC_OfflineDup) {
    this.flown = 0
    this.itemList.fill(GoodItem, drop)
    this.itemList.scrollTo(0)
    this.dupNumLable.SetParams(num)
    this.startDupTitle.Setl10Text(tables.main_dup.get(dup_from)!.name)
    this.endDupTitle.Setl10Text(tables.main_dup.get(dup_to)!.name)
    this.car.position = this.carStartPoint.position
    // A handler left from an earlier opening would start the ride on loading, before the screen is
    // seen.
    this.spine.onDone = null
    this.spine.Url = CAR
    whenSeen(this, () => this.begin())
  }

  override onClose() {
    Tween.stopAll(this.car)
  }

  private begin() {
    // Set before the Url, so that it is in place however soon the loading ends.
    this.spine.onDone = ({ attachNode }) => this.drive(attachNode!.getComponent(Skeleton)!)
    this.spine.Url = CAR
  }

  private drive(skeleton: Skeleton) {
    // The animation runs at 1.5 times its speed, so the way takes as much less: 3 seconds of
    // animation move the car for 2, and both end together.
    const seconds = skeleton.duration(DRIVE) / SPEED
    tween(this.car).to(seconds, this.carEndPoint.position, { easing: 'quadOut' }).unTimeScale().start()
    skeleton.timeScale = SPEED
    const entry = skeleton.setAnimation(DRIVE)
    skeleton.addAnimation(STAND, true)
    if (entry) {
      // The time scale holds for the whole skeleton; without this the queued standing animation
      // would run too fast as well.
      entry.onComplete = () => {
        skeleton.timeScale = 1
      }
    }
    // A second ride on the same skeleton would otherwise add a listener, and each event would lose
    // two drops.
    skeleton.node.off(SKELETON_EVENT)
    skeleton.node.on(SKELETON_EVENT, (_: string, animation: string) => {
      if (animation === DRIVE) this.loseDrop()
    })
  }

  /** The next drop flies from the road into its cell. */
  private loseDrop() {
    const cells = this.itemList.displayData
    if (!cells.length) return
    // It starts over after the last cell: with 3 cells the fourth event takes the first again. A
    // cell without a picture is counted too, so the next event moves on past it.
    const icon = cells[this.flown++ % cells.length].node.getComponent(GoodItem)?.iconNode
    const frame = icon?.getComponent(Sprite)?.spriteFrame
    if (!icon || !frame) return
    const flyer = new Node('drop')
    flyer.setContentSize(icon.width, icon.height)
    const sprite = flyer.addComponent(Sprite)
    sprite.sizeMode = 'fit'
    sprite.spriteFrame = frame
    this.node.addChild(flyer)
    PlayFly(flyer, this.dropPoint.worldPosition, icon.worldPosition, 1.3, 1, 0.5, 100, () => flyer.destroy())
  }
}
