import { Sprite, Texture } from 'pixi.js'
import { type Armature, BaseObject, PixiFactory, PixiSlot, type SlotData } from 'pixi-dragonbones-runtime'

/** Gives each slot one picture. The runtime would add a mesh, which makes a figure cost five times as much. */
class FigureFactory extends PixiFactory {
  protected override _buildSlot(_: unknown, data: SlotData, armature: Armature) {
    const slot = BaseObject.borrowObject(PixiSlot)
    const picture = new Sprite(Texture.EMPTY)
    slot.init(data, armature, picture, picture)
    return slot
  }
}

/** Figures advance with our frames, not with a clock of their own. */
export const factory = new FigureFactory(null, false)

/** The runtime keeps the events of all figures until its clock is moved. */
export const sendEvents = () => PixiFactory.advanceTime(0)
