/*
 * Lists the entries of a catalogue and loads the chosen one below the viewer's `spineFather`. A
 * choice switches the viewer off; when the load is done, the figure is armed, its first animation
 * starts and the viewer comes on again.
 */
import { app } from '@/core/app'
import { LoadNode } from '@/core/res/loadNode'
import { JsonAsset } from '@/engine/assets'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { SKELETON_START } from '@/engine/skeleton/skeleton'
import { Figure } from '@/ui/figures/skin'
import { SetChildText } from '@/ui/utils/content'
import type { List } from '@/ui/widgets/list'
import type { SpineViewer } from './spineViewer'

/** What people hold, by slot, and in which animations. */
const ARMS = [
  { slot: '武器枪', weapon: 'arms:blaster', moves: /02/ },
  { slot: '投掷', weapon: 'arms:can', moves: /05/ },
  { slot: '单手武器', weapon: 'arms:bat', moves: /^((?!0[25]).)*$/ },
]

/** Brings any model or effect before the viewer. */
export class FigurePicker extends View {
  figures!: List
  viewer!: SpineViewer
  private urls: string[] = []

  override onLoad() {
    app.res.load('res', 'figures', JsonAsset, (_, catalogue) => {
      // Filled before `numItems` is set, because the rows take their texts from it.
      this.urls = Object.keys(catalogue.json as object)
      this.figures.numItems = this.urls.length
      this.figures.selectedId = 0
    })
  }

  onFigureRender(item: Node, index: number) {
    SetChildText(item, 'Label', this.urls[index])
  }

  onFigureSelect(_: Node | null, index: number) {
    const { viewer } = this
    // One `LoadNode` serves every choice, so `onDone` is replaced before the new `Url` is set.
    const place = viewer.spineFather.getorAddComponent(LoadNode)
    viewer.enabled = false
    place.onDone = ({ attachNode }) => {
      const model = attachNode!.getComponent(Figure)!
      // Must precede `setAnimation`, so that the `SKELETON_START` listeners are in place for the
      // first animation.
      arm(model)
      model.skeleton.setAnimation(model.skeleton.animations[0], true)
      // The last figure may stay until the frame ends.
      attachNode!.setSiblingIndex(0)
      viewer.enabled = true
    }
    place.Url = this.urls[index]
  }
}

/**
 * Skips slots the skeleton lacks. Weapons change with the animation's name: `run01` contains
 * neither `02` nor `05`, so of the three only the bat is shown.
 */
function arm(model: Figure) {
  const { node, skeleton } = model
  for (const { slot, weapon, moves } of ARMS) {
    if (!skeleton.slots.includes(slot)) continue
    model.setClothes(slot, weapon)
    node.on(SKELETON_START, (animation: string) => model.setSlotVisible(slot, moves.test(animation)))
  }
}
