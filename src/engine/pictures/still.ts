import { Sprite, type Texture } from 'pixi.js'
import { Node } from '../node'
import { drawing, Picture } from './picture'

/** What another node showed when this one was made. */
class Still extends Picture {
  private texture: Texture | null = null

  take({ view, width, height, anchorX, anchorY }: Node) {
    const [x, y] = [-anchorX * width, (anchorY - 1) * height]
    this.texture = drawing.still(view, x, y, width, height)
    if (!this.texture) return
    this.object = new Sprite(this.texture)
    this.object.position.set(x, y)
  }

  override detached() {
    const { texture } = this
    super.detached()
    texture?.destroy(true)
  }

  protected build() {}
  protected place() {}
}

/** Leaves a picture of what a node shows now, right behind it. */
export function leaveStill(node: Node) {
  const still = new Node('still')
  still.setPosition(node.x, node.y)
  still.priority = node.priority - 0.5
  node.parent!.addChild(still)
  still.addComponent(Still).take(node)
  return still
}
