import { Sprite, Texture } from 'pixi.js'
import {
  type Armature,
  BaseObject,
  PixiFactory,
  PixiSlot,
  type SlotData,
  type TextureData,
} from 'pixi-dragonbones-runtime'
import { director } from '../director'

/** Gives each slot one picture. The runtime would add a mesh, which makes a figure cost five times as much. */
export class FigureFactory extends PixiFactory {
  /** Finds a picture by its name, for each armature by the name of its data. */
  readonly pictures = new Map<string, (name: string) => TextureData | null>()

  protected override _getTextureData(bones: string, name: string) {
    return this.pictures.get(bones)?.(name) ?? null
  }

  protected override _buildSlot(_: unknown, data: SlotData, armature: Armature) {
    const slot = BaseObject.borrowObject(PixiSlot)
    const picture = new Sprite(Texture.EMPTY)
    slot.init(data, armature, picture, picture)
    return slot
  }
}

/** Figures advance with our frames, not with a clock of their own. */
export const factory = new FigureFactory(null, false)

// The runtime keeps the events of all figures until its clock is moved.
director.inPhase('animate', () => PixiFactory.advanceTime(0))
