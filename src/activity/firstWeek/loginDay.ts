/*
 * Shows the prize of one login day as taken, waiting or still to come, judged by the player's day
 * and the list of prizes taken. SevenDaySignin calls show again on every prize update and then
 * reads isWaiting of all days to grey its button. A day that turns from waiting to taken between
 * two calls swings.
 */
import { itemTable } from '@/config/itemTables'
import type { TableRecord } from '@/config/schema'
import { app } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { Sprite } from '@/engine/pictures/sprite'
import { tween } from '@/engine/tween'
import { BagDataType } from '@/player/bag/goods'
import type { GoodItem } from '@/ui/items/goodItem'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { stamp } from '@/ui/widgets/stamp'

const FADED = 150

/** Pants with the prize of a day. */
export class LoginDay extends View {
  heading!: LocalizationLable
  item!: GoodItem
  taken!: Node
  /** Round a prize that waits. */
  frame!: Node
  shine!: Node
  isWaiting = false

  show({ id, boxShow, num }: TableRecord<'login_prize'>) {
    const { day, loginprize = [] } = app.datamodel.Get('Player').playerData
    const isTaken = loginprize.includes(id)
    // On day 3 with prizes 1 and 2 taken, prize 3 waits, while 4 is neither taken nor waiting.
    const isWaiting = !isTaken && id <= day
    this.heading.SetParams(id)
    this.taken.active = isTaken
    // Compares with the state of the last call, so it must come before isWaiting is overwritten. A
    // prize found taken at the first call doesn't swing.
    if (isTaken && this.isWaiting) this.swing()
    this.isWaiting = isWaiting
    this.frame.active = isWaiting
    this.shine.active = isWaiting
    const { item } = this
    const kind = itemTable(boxShow[0]) === 'currency' ? BagDataType.BT_NUM : BagDataType.BT_GOODS
    item.setStyle(ITEM_STYLE.NUM)
    item.SetDropItems([{ key: boxShow[0], val: num[0], typ: kind }], 0)
    // Only the frame is grey, so that the prizes of days to come still tempt.
    const plate = item.qualityNode!.getComponent(Sprite)!
    plate.gray = id > day
    // Opacity is set both ways, as the same plate is drawn again once its day has come.
    plate.node.opacity = plate.gray ? FADED : 255
  }

  /** As if somebody had reached into the pocket. */
  private swing() {
    stamp(this.taken)
    tween(this.node)
      .to(0.12, { angle: 7 }, { easing: 'quadOut' })
      .to(0.18, { angle: -5 }, { easing: 'sineInOut' })
      .to(0.2, { angle: 0 }, { easing: 'sineInOut' })
      .unTimeScale()
      .start()
  }
}
