import { assets, JsonAsset } from '@/engine/assets'
import { Component } from '@/engine/component'
import { director } from '@/engine/director'
import { Node } from '@/engine/node'
import { Sprite } from '@/engine/pictures/sprite'
import { RESIZE, screen } from '@/engine/screen'
import { tween } from '@/engine/tween'
import { FIXED_HEIGHT, nearness } from './nearness'

/** A strip of the scene as the art lists it. */
interface Layer {
  name: string
  y: number
  height: number
  speed: number
}

/** Layers repeat after this. */
const WIDTH = 1440
/** Units a second of game time that the ground passes below the running squad. */
export const RUNNING_SPEED = 560
/** Seconds until it runs at full speed, or stands. */
const STARTING = 0.25
const FADE = 0.6

/**
 * The place of the battle, for the middle of a screen. It stays while battles come and go, and moves past
 * while the squad runs on.
 */
export class Backdrop extends Component {
  /** The squad runs. */
  isPassing = false
  private path = ''
  private scene: Node | null = null
  private layers: (Layer & { node: Node })[] = []
  private speed = 0
  private distance = 0

  /** As stages name it: "Battle/texture/c_beijing001". */
  get Url() {
    return this.path
  }

  set Url(path: string) {
    if (path === this.path) return
    this.path = path
    this.load(path).catch(error => director.onError(error))
  }

  override onEnable() {
    screen.on(RESIZE, this.place, this)
  }

  override onDisable() {
    screen.off(RESIZE, this.place, this)
  }

  override update(dt: number) {
    const goal = this.isPassing ? RUNNING_SPEED : 0
    const change = (RUNNING_SPEED * dt) / STARTING
    this.speed += Math.max(-change, Math.min(change, goal - this.speed))
    if (!this.speed) return
    this.distance += this.speed * dt
    this.place()
  }

  /** The new scene fades in over the old one once all of it is there. */
  private async load(path: string) {
    const { json } = await assets.load('res', 'ui/Battle/texture/layers', JsonAsset)
    const layers = json as Layer[]
    const picture = (layer: Layer) => `res/ui/${path}/${layer.name}`
    await Promise.all(layers.map(layer => assets.picture(picture(layer))))
    if (path !== this.path || !this.isValid) return
    const old = this.scene
    const scene = new Node(path)
    this.scene = scene
    this.layers = layers.map(layer => ({ ...layer, node: strip(picture(layer), layer) }))
    for (const { node } of this.layers) scene.addChild(node)
    this.node.addChild(scene)
    this.place()
    if (!old) return
    scene.opacity = 0
    tween(scene)
      .to(FADE, { opacity: 255 })
      .call(() => old.destroy())
      .start()
  }

  /** Strips stand where the art drew them, and come nearer with the fight. The sky fills what is left. */
  private place() {
    const { designWidth, designHeight, height } = screen
    const near = nearness()
    const over = (y: number) => FIXED_HEIGHT + (designHeight - FIXED_HEIGHT - y) * near - height / 2
    for (const { node, speed, y, height: own } of this.layers) {
      const size = speed ? near : Math.max(near, (height / 2 - over(y + own)) / own)
      node.scale = size
      node.x = (-designWidth / 2 - ((this.distance * speed) % WIDTH)) * size
      node.y = speed ? over(y) : height / 2
    }
  }
}

/** A layer from its upper left corner on, and once more behind itself when it moves. */
function strip(image: string, { name, speed }: Layer) {
  const node = new Node(name)
  for (let i = 0; i < (speed ? 2 : 1); i++) {
    const piece = new Node()
    piece.setAnchor(0, 1)
    piece.x = i * WIDTH
    piece.addComponent(Sprite).image = image
    node.addChild(piece)
  }
  return node
}
