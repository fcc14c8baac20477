/*
 * Splits the skins and animations of a model's skeleton into three arrays and gives three lists
 * their lengths. The list callbacks look a name up by its index and pass it to `offer`, which
 * labels the item and ties the tap to it.
 */
import { logger } from '@/core/logger'
import { format } from '@/core/text'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { Figure, SKIN_TYPE } from '@/ui/figures/skin'
import { RegClick, SetChildText } from '@/ui/utils/content'
import type { List } from '@/ui/widgets/list'

/** Lists what a model can wear and do. A tap puts it on or plays it. */
export class SpineViewer extends View {
  headUIList!: List
  clothUIList!: List
  actionUIList!: List
  /** Its first child is the model. */
  spineFather!: Node
  private heads: string[] = []
  private clothes: string[] = []
  private actions: string[] = []
  private skin!: Figure

  override onEnable() {
    const model = this.spineFather.children[0]?.getComponent(Figure)
    // Without a model the arrays and lists stay as they were, and `skin` is not set.
    if (!model) return
    this.skin = model
    const { skins, animations } = model.skeleton
    this.heads = skins.filter(name => name.includes('pifu'))
    // A name with both parts counts as a head only: `yifu_pifu` would be in `heads`, not here.
    this.clothes = skins.filter(name => name.includes('yifu') && !name.includes('pifu'))
    this.actions = animations
    // The lengths come after the arrays, because an item is rendered from the array entry at its
    // index.
    this.headUIList.numItems = this.heads.length
    this.clothUIList.numItems = this.clothes.length
    this.actionUIList.numItems = this.actions.length
  }

  onHeadListRender(item: Node, index: number) {
    offer(item, this.heads[index], '设置脑壳:{0}', name => this.skin.setSkin(SKIN_TYPE.HEAD, name))
  }

  onClothListRender(item: Node, index: number) {
    offer(item, this.clothes[index], '设置衣服:{0}', name => this.skin.setSkin(SKIN_TYPE.CLOTHES, name))
  }

  onActionListRender(item: Node, index: number) {
    offer(item, this.actions[index], '设置动作:{0}', name => this.skin.skeleton.setAnimation(name, true))
  }
}

/**
 * `line` is the log text, whose `{0}` becomes the name.
 */
function offer(item: Node, name: string, line: string, apply: (name: string) => void) {
  SetChildText(item, 'Label', name)
  RegClick(item, () => {
    apply(name)
    logger.info(format(line, name))
  })
}
