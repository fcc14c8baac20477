import type { Texture } from 'pixi.js'
import type { DragonBonesData } from 'pixi-dragonbones-runtime'
import { Asset } from '../assets'
import { factory } from './runtime'

/** A skeleton file: its armatures, skins and animations with their pictures. */
export class SkeletonAsset extends Asset {
  readonly bones: DragonBonesData

  constructor(name: string, json: object, textures: object, picture: Texture) {
    super(name)
    const bones = factory.parseDragonBonesData(json)
    if (!bones) throw new Error(`${name} is no skeleton data`)
    this.bones = bones
    // A figure looks its pictures up under the name that its skeleton has inside the file.
    factory.parseTextureAtlasData(textures, picture, bones.name)
  }

  protected override dispose() {
    factory.removeDragonBonesData(this.bones.name)
    factory.removeTextureAtlasData(this.bones.name)
  }
}
