import { View } from '@/engine/component'
import { type Node, NodeEvent } from '@/engine/node'
import { Sprite } from '@/engine/pictures/sprite'
import type { Touch } from '@/engine/touch'
import { Tween, tween } from '@/engine/tween'
import { Button } from '@/engine/widgets/button'
import type { List } from './list'

/** How a row shows that it is selected. */
export enum ItemSelectedMode {
  NONE,
  /** Shows its `selectedFlag`. */
  TOGGLE,
  /** Gives its `selectedFlag` another picture. */
  SWITCH,
}

/** Directions in which a row leaves, by the kind of `showAni`. */
const EXITS = [
  { x: 0, y: 1 },
  { x: 1, y: 0 },
  { x: 0, y: -1 },
  { x: -1, y: 0 },
]

/**
 * A row of a list. A screen may extend it: the layout of the row then binds to the fields of its class, and its
 * buttons call the methods of the row or else those of the screen.
 */
export class ListItem<Data = unknown> extends View {
  static loadOrder = -5001

  icon: Sprite | null = null
  title: Node | null = null
  selectedMode = ItemSelectedMode.NONE
  /** The row itself when left out. */
  selectedFlag: Node | null = null
  /** Picture of the selected flag; the one it had before comes back. */
  selectedSpriteFrame = ''
  /** The row tells the list when its size changes. */
  adaptiveSize = false
  list: List | null = null
  /** Which of the data the row shows. */
  listId = -1
  /** What it shows, in a list that was filled. */
  data!: Data
  private isSelected = false
  private restingSpriteFrame?: string

  /** The row that a touched button stands in: `MailRow.of(touch).data`. */
  static of<Row extends ListItem>(this: new () => Row, { target }: Touch) {
    return target!.getComponentInParent(this)!
  }

  get btnCom() {
    return this.getComponent(Button)
  }

  get selected() {
    return this.isSelected
  }

  set selected(value: boolean) {
    this.isSelected = value
    const flag = this.selectedFlag ?? this.node
    if (this.selectedMode === ItemSelectedMode.TOGGLE) flag.active = value
    if (this.selectedMode !== ItemSelectedMode.SWITCH) return
    const sprite = flag.getComponent(Sprite)
    if (!sprite) return
    this.restingSpriteFrame ??= sprite.image
    sprite.image = value ? this.selectedSpriteFrame : this.restingSpriteFrame
  }

  /** The list calls it once for each row that it makes. */
  _registerEvent() {
    this.btnCom?.onClick.insertFirst(this.onClickThis, this)
    if (this.adaptiveSize) this.node.on(NodeEvent.SIZE_CHANGED, this.resized, this)
  }

  onClickThis() {
    if (this.enabled && this.list?.selectedMode) this.list.selectedId = this.listId
  }

  /** Leaves upwards, to the right, downwards, to the left (0 to 3), or shrinks away. */
  showAni(kind: number, done?: (() => void) | null, remove = false) {
    const { node } = this
    const exit = EXITS[kind]
    const leaving = exit
      ? tween(node)
          .to(0.2, { scale: 0.7 })
          .by(0.3, { x: exit.x * 2 * node.width, y: exit.y * 2 * node.height })
      : tween(node).to(0.3, { scale: 0.1 })
    leaving
      .call(() => {
        if (remove) this.list?._delSingleItem(node)
        done?.()
      })
      .start()
  }

  /** Takes back what animations of its last use left. */
  reset() {
    const { node } = this
    Tween.stopAll(node)
    node.scale = 1
    node.opacity = 255
  }

  private resized() {
    this.list?._onItemAdaptive(this.node)
  }
}
