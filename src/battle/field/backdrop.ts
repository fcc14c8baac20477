import { assets, JsonAsset } from '@/engine/assets'
import { Component } from '@/engine/component'
import { director } from '@/engine/director'
import { Node } from '@/engine/node'
import { Sprite } from '@/engine/pictures/sprite'
import { RESIZE, screen } from '@/engine/screen'
import { tween } from '@/engine/tween'
import { BreatheAnim, FloatAnim, SwayAnim } from '@/ui/widgets/loops'
import { FIXED_HEIGHT, nearness } from './nearness'

/** A strip of the scene as the art lists it. */
interface Layer {
  name: string
  y: number
  height: number
  speed: number
  /** It grows until it reaches the upper edge. */
  fills?: boolean
  pieces?: Piece[]
}

/** Something small in a layer that never stands still. */
interface Piece {
  name: string
  area: [x: number, y: number, width: number, height: number]
  moves: keyof typeof MOVES
}

/** How pieces move, and the point of them that stays: 0 below, 1 above. */
const MOVES = {
  floats: { stays: 0.5, start: (node: Node) => node.addComponent(FloatAnim) },
  flickers: { stays: 0, start: (node: Node) => node.addComponent(BreatheAnim) },
  breathes: {
    stays: 0,
    start: (node: Node) => Object.assign(node.addComponent(BreatheAnim), { duration: 1.4, swell: 0.05 }),
  },
  sways: { stays: 1, start: (node: Node) => Object.assign(node.addComponent(SwayAnim), { swing: 1.4 }) },
  hops: {
    stays: 0,
    start: (node: Node) => Object.assign(node.addComponent(FloatAnim), { duration: 0.42, height: 7 }),
  },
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
  /** Nobody has to wait for the place any more: all of it is there, or it can't be loaded. */
  isSettled = false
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
    const isMissing = this.isSettled && this.scene?.name !== path
    if (path === this.path && !isMissing) return
    this.path = path
    this.isSettled = false
    this.load(path)
      .catch(error => director.onError(error))
      .finally(() => {
        if (path === this.path) this.isSettled = true
      })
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
    const { json } = await assets.load('res', `ui/${path}/layers`, JsonAsset)
    const layers = json as Layer[]
    const picture = ({ name }: { name: string }) => `res/ui/${path}/${name}`
    const all = layers.flatMap(layer => [layer, ...(layer.pieces ?? [])])
    await Promise.all(all.map(one => assets.picture(picture(one))))
    if (path !== this.path || !this.isValid) return
    const old = this.scene
    const scene = new Node(path)
    this.scene = scene
    this.layers = layers.map(layer => ({ ...layer, node: strip(picture(layer), layer) }))
    for (const { node, y, pieces = [] } of this.layers) {
      for (const piece of pieces) node.addChild(moving(picture(piece), piece, y))
      scene.addChild(node)
    }
    this.node.addChild(scene)
    this.place()
    if (!old) return
    scene.opacity = 0
    tween(scene)
      .to(FADE, { opacity: 255 })
      .call(() => old.destroy())
      .start()
  }

  /** Layers stand where the art drew them, and come nearer with the fight. The sky fills what is left. */
  private place() {
    const { designWidth, designHeight, height } = screen
    const near = nearness()
    const over = (y: number) => FIXED_HEIGHT + (designHeight - FIXED_HEIGHT - y) * near - height / 2
    for (const { node, speed, y, height: own, fills } of this.layers) {
      const size = fills ? Math.max(near, (height / 2 - over(y + own)) / own) : near
      node.scale = size
      node.x = (-designWidth / 2 - ((this.distance * speed) % WIDTH)) * size
      node.y = fills ? height / 2 : over(y)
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

/** A piece at its place in a layer that begins at `top`. */
function moving(image: string, { name, area: [x, y, width, height], moves }: Piece, top: number) {
  const { stays, start } = MOVES[moves]
  const node = new Node(name)
  node.setAnchor(0.5, stays)
  node.setPosition(x + width / 2, top - y - height * (1 - stays))
  node.addComponent(Sprite).image = image
  start(node)
  return node
}
