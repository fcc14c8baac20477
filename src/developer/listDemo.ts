/*
 * Gives its list a hundred rows and writes the index of each into its label, from 0 to 99.
 */
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { Label } from '@/engine/pictures/label'
import type { List } from '@/ui/widgets/list'

/** A hundred numbers in a list. */
export class ListDemo extends View {
  list!: List

  override start() {
    this.list.numItems = 100
  }

  onListGridRender(item: Node, index: number) {
    item.getComponentInChildren(Label)!.text = String(index)
  }
}
