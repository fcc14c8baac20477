/*
 * Prepares two ways to draw one picture, so that their frame times can be compared. compareFrames
 * all but stops the director's own frames, and copy walks the display tree and builds a flat twin
 * of what is visible. The functions it returns each run one frame within an animation frame. The
 * twin is a snapshot: objects that the game adds or moves later don't appear in it.
 */
import {
  Container,
  type ContainerChild,
  Graphics,
  NineSliceSprite,
  Sprite,
  Text,
  WebGLRenderer,
} from 'pixi.js'
import { type Armature, PixiArmatureDisplay } from 'pixi-dragonbones-runtime'
import { director } from '@/engine/director'
import { screen } from '@/engine/screen'
import { factory } from '@/engine/skeleton/factory'
import { Skeleton } from '@/engine/skeleton/skeleton'

const FRAME = 1000 / 60

/** Runs one frame when the page draws. */
const drawn = (frame: () => void) =>
  new Promise<void>(done => {
    requestAnimationFrame(() => {
      frame()
      done()
    })
  })

/** The same picture, as PixiJS alone would hold it. */
function copy(
  object: ContainerChild,
  into: Container,
  skeletons: Map<unknown, Skeleton>,
  armatures: Armature[],
) {
  // Leaves out the children too, since PixiJS draws nothing below a hidden object.
  if (!object.visible) return
  let twin: Container | null = null
  const skeleton = skeletons.get(object)
  if (skeleton) {
    const { data, armatureName, skin, current } = skeleton
    const armature = factory.buildArmature(armatureName, data!.armature(armatureName)!.parent.name, skin)!
    armatures.push(armature)
    twin = armature.display as PixiArmatureDisplay
    // 0 plays without end, so the twin goes on moving in each frame.
    if (current) armature.animation.play(current.name, 0)
  } else if (object instanceof NineSliceSprite) {
    const { texture, width, height, leftWidth, rightWidth, topHeight, bottomHeight } = object
    twin = new NineSliceSprite({ texture, width, height, leftWidth, rightWidth, topHeight, bottomHeight })
  } else if (object instanceof Sprite) twin = new Sprite({ texture: object.texture, anchor: object.anchor })
  else if (object instanceof Text) {
    const { text, style, anchor, resolution } = object
    twin = new Text({ text, style, anchor, resolution })
  } else if (object instanceof Graphics) twin = new Graphics(object.context)
  if (twin) {
    // All twins lie in one container, so each takes over what its ancestors gave the original: an
    // alpha of 0.5 under a parent with 0.5 becomes 0.25.
    twin.setFromMatrix(object.worldTransform)
    twin.alpha = object.getGlobalAlpha(false)
    into.addChild(twin)
  }
  // The twin armature brings its own slots; copying these children as well would draw them twice.
  if (!(object instanceof PixiArmatureDisplay)) {
    for (const child of object.children) copy(child, into, skeletons, armatures)
  }
}

/** Two scenes for the bench: the game as it stands, and the same picture drawn by PixiJS alone. */
export async function compareFrames() {
  // The page's own frames wait meanwhile.
  director.frameRate = 1e-9
  const found = screen.scene.getComponentsInChildren(Skeleton).filter(s => s.node.activeInHierarchy)
  // Keyed by display object, because that is what copy meets in the tree.
  const skeletons = new Map(found.map(s => [s.armature?.display, s]))
  const renderer = new WebGLRenderer()
  await renderer.init({
    width: screen.width * screen.pixels,
    height: screen.height * screen.pixels,
    skipExtensionImports: true,
  })
  const stage = new Container()
  const armatures: Armature[] = []
  copy(screen.scene.view, stage, skeletons, armatures)
  return {
    units: found.length,
    nodes: [...screen.scene.walk()].filter(n => n.activeInHierarchy).length,
    game: () => drawn(() => director.step(FRAME)),
    bare: () =>
      drawn(() => {
        // Armatures count in seconds, the director in milliseconds. They are moved by hand here,
        // as no director step does it for the twins.
        for (const armature of armatures) armature.advanceTime(FRAME / 1000)
        renderer.render(stage)
      }),
    /** What the measuring itself costs. */
    nothing: () => drawn(() => {}),
  }
}
