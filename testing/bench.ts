import {
  autoDetectRenderer,
  Container,
  type ContainerChild,
  Graphics,
  NineSliceSprite,
  Sprite,
  Text,
} from 'pixi.js'
import { PixiArmatureDisplay, PixiFactory } from 'pixi-dragonbones-runtime'
import { director } from '@/engine/director'
import { screen } from '@/engine/screen'
import { Skeleton } from '@/engine/skeleton/skeleton'

const FRAME = 1000 / 60
const nextFrame = () => new Promise(resolve => requestAnimationFrame(resolve))

function time(work: () => void) {
  const start = performance.now()
  work()
  return performance.now() - start
}

/** The same picture, as PixiJS alone would hold it. */
function copy(object: ContainerChild, into: Container, skeletons: Map<unknown, Skeleton>) {
  if (!object.visible) return
  let twin: Container | null = null
  const skeleton = skeletons.get(object)
  if (skeleton) {
    const { data, armatureName, skin, current } = skeleton
    twin = PixiFactory.factory.buildArmatureDisplay(armatureName, data!.name, skin)
    if (current) (twin as PixiArmatureDisplay).animation.play(current.name, 0)
  } else if (object instanceof NineSliceSprite) {
    const { texture, width, height, leftWidth, rightWidth, topHeight, bottomHeight } = object
    twin = new NineSliceSprite({ texture, width, height, leftWidth, rightWidth, topHeight, bottomHeight })
  } else if (object instanceof Sprite) twin = new Sprite({ texture: object.texture, anchor: object.anchor })
  else if (object instanceof Text) {
    const { text, style, anchor, resolution } = object
    twin = new Text({ text, style, anchor, resolution })
  } else if (object instanceof Graphics) twin = new Graphics(object.context)
  if (twin) {
    twin.setFromMatrix(object.worldTransform)
    twin.alpha = object.getGlobalAlpha(false)
    into.addChild(twin)
  }
  if (!(object instanceof PixiArmatureDisplay)) {
    for (const child of object.children) copy(child, into, skeletons)
  }
}

/** Middle of the script times of so many frames, in ms. */
async function measure(frames: number, work: () => void) {
  const times: number[] = []
  for (let i = 0; i < frames; i++) {
    times.push(time(work))
    await nextFrame()
  }
  return times.sort((a, b) => a - b)[frames >> 1]
}

/** Script time of a frame: the game as it stands, and the same picture drawn by PixiJS alone. */
export async function measureFrame(frames = 200) {
  // The page's own frames wait meanwhile.
  director.frameRate = 1e-9
  await nextFrame()
  const game = await measure(frames, () => director.step(FRAME))
  const found = screen.scene.getComponentsInChildren(Skeleton).filter(s => s.node.activeInHierarchy)
  const skeletons = new Map(found.map(s => [s.armature?.display, s]))
  const renderer = await autoDetectRenderer({
    preference: 'webgl',
    width: screen.width,
    height: screen.height,
  })
  const stage = new Container()
  copy(screen.scene.view, stage, skeletons)
  // The runtime's clock moves only what the copy put on it.
  const bare = await measure(frames, () => {
    PixiFactory.advanceTime(FRAME / 1000)
    renderer.render(stage)
  })
  const nodes = [...screen.scene.walk()].filter(n => n.activeInHierarchy).length
  return { game, bare, units: found.length, nodes }
}
