import { ConfigUtil } from '@/config/config'
import { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { View } from '@/engine/component'
import type { Handler } from '@/engine/events'
import type { Node } from '@/engine/node'
import { Label } from '@/engine/pictures/label'
import { Sprite } from '@/engine/pictures/sprite'
import { Button } from '@/engine/widgets/button'
import { kit } from '@/ui/kit/style'

// Rows of lists are used again for other data, so screens fill them and bind their buttons at each drawing.
// `child` is a name or a slash path.

/** Makes this the only thing that the button does. */
export const RegClick = (button: Node, handler: Handler, target?: unknown, data?: unknown) =>
  button.getorAddComponent(Button).onClick.set(handler, target, data)

/** Its colour tells what a button does, so nobody does the next thing before he has seen that one. */
export function colorButton(button: Node, color: 'green' | 'yellow' | 'grey') {
  button.getComponent(Sprite)!.image = kit(`btn-${color}`)
  button.getComponent(Button)!.deed = color
}

/** Fills as many lines as there are things to show and hides the others. */
export function showEach<Data>(lines: (View & { show(data: Data): void })[], all: Data[]) {
  lines.forEach((line, i) => {
    line.node.active = i < all.length
    if (i < all.length) line.show(all[i])
  })
}

export const ClearClickEvent = (button: Node) => button.getComponent(Button)?.onClick.clear()

export function SetText(node: Node | null, text: string | number) {
  const label = node?.getComponent(Label)
  if (label) label.text = String(text)
}

export const SetChildText = (node: Node, child: string, text: string | number) =>
  SetText(node.getChildByPath(child), text)

/** Shows a picture by its reference ("atlas-Icons:gold") or web address. */
export function SetSprite(node: Node | null, reference: string) {
  if (node) node.getorAddComponent(LoadSpriteAtlas).Url = reference
}

export const SetChildSprite = (node: Node, child: string, reference: string) =>
  SetSprite(node.getChildByPath(child), reference)

/** Shows the icon of an item, or that of its model. */
export function SetIcon(node: Node, itemId: number) {
  const item = ConfigUtil.get_by_id_data(itemId)
  const icon = item && ConfigUtil.get_icon(item as Parameters<typeof ConfigUtil.get_icon>[0])
  if (icon) SetSprite(node, icon)
}
