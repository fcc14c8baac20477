import type { Texture } from 'pixi.js'
import type { DragonBonesData, TextureAtlasData } from 'pixi-dragonbones-runtime'
import { Asset } from '../assets'
import { shown } from '../pictures/filePicture'
import { factory } from './runtime'

/** Pictures that share a texture, and the texture. */
export interface SkeletonTexture {
  places: object
  texture: Texture
}

/** A skeleton file: its armatures, skins and animations with their pictures. */
export class SkeletonAsset extends Asset {
  readonly bones: DragonBonesData
  private readonly textures: { data: TextureAtlasData; texture: Texture }[]

  constructor(name: string, json: object, textures: SkeletonTexture[]) {
    super(name)
    const bones = factory.parseDragonBonesData(json)
    if (!bones) throw new Error(`${name} is no skeleton data`)
    this.bones = bones
    // A figure looks its pictures up under the name that its skeleton has inside the file.
    this.textures = textures.map(({ places, texture }) => ({
      data: factory.parseTextureAtlasData(places, texture, bones.name),
      texture,
    }))
  }

  /** Resolves when a figure can be seen in this skin. */
  async show(armature: string, skin: string) {
    const displays = this.bones.getArmature(armature)?.getSkin(skin || 'default')?.displays ?? {}
    const names = Object.values(displays).flatMap(all => all.map(display => display?.path ?? ''))
    const needed = this.textures.filter(({ data }) => names.some(name => name in data.textures))
    await Promise.all(needed.map(({ texture }) => shown(texture.source)))
  }

  protected override dispose() {
    factory.removeDragonBonesData(this.bones.name)
    factory.removeTextureAtlasData(this.bones.name)
    for (const { texture } of this.textures) texture.destroy(true)
  }
}
