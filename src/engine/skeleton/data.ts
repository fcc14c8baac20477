import type { Texture } from 'pixi.js'
import { type DragonBonesData, PixiFactory, type PixiTextureAtlasData } from 'pixi-dragonbones-runtime'
import { Asset } from '../assets'

// Skeletons advance with our frames, not with a clock of their own. This must be said before the first use.
PixiFactory.useSharedTicker = false

/** A skeleton file: its armatures, skins and animations with their pictures. */
export class SkeletonAsset extends Asset {
  readonly bones: DragonBonesData

  constructor(name: string, json: object, textures: object, picture: Texture) {
    super(name)
    const bones = PixiFactory.factory.parseDragonBonesData(json, name)
    if (!bones) throw new Error(`${name} is no skeleton data`)
    this.bones = bones
    const atlas = PixiFactory.factory.parseTextureAtlasData(textures, picture, name)
    // Pictures are looked up under the skeleton's own name.
    if (atlas.name !== name) PixiFactory.factory.addTextureAtlasData(atlas as PixiTextureAtlasData, name)
  }

  protected override dispose() {
    PixiFactory.factory.removeDragonBonesData(this.name)
    PixiFactory.factory.removeTextureAtlasData(this.name)
  }
}
