import type { Texture } from 'pixi.js'
import type { ArmatureData, TextureAtlasData } from 'pixi-dragonbones-runtime'
import { Asset } from '../assets'
import { whenShown } from '../pictures/filePicture'
import type { FigureFactory } from './factory'

/** A skeleton file as the art writes it. */
export interface SkeletonJson {
  name: string
  armature: { name: string }[]
}

/** Where the pictures lie that share a texture. */
export interface SkeletonPlaces {
  imagePath: string
  SubTexture: { name: string }[]
}

interface SkeletonTexture {
  places: SkeletonPlaces
  texture: Texture
  /** What the runtime made of the places. */
  atlas?: TextureAtlasData
}

/** A skeleton file. Reading takes long, so armatures and places of pictures wait for the first figure that needs them. */
export class SkeletonAsset extends Asset {
  private readonly armatures = new Map<string, ArmatureData>()
  /** By the name of each picture. */
  private readonly textures: Map<string, SkeletonTexture>

  constructor(
    name: string,
    readonly factory: FigureFactory,
    private readonly json: SkeletonJson,
    textures: SkeletonTexture[],
  ) {
    super(name)
    if (!json.armature?.length) throw new Error(`${name} is no skeleton data`)
    this.textures = new Map(
      textures.flatMap(texture => texture.places.SubTexture.map(picture => [picture.name, texture] as const)),
    )
  }

  /** Without a name the first one. */
  armature(name = this.json.armature[0].name): ArmatureData | null {
    const known = this.armatures.get(name)
    if (known) return known
    const raw = this.json.armature.find(armature => armature.name === name)
    if (!raw) return null
    const bones = this.factory.parseDragonBonesData({
      ...this.json,
      name: `${this.name}/${name}`,
      armature: [raw],
    })!
    this.factory.pictures.set(bones.name, picture => this.picture(picture))
    const armature = bones.getArmature(name)!
    this.armatures.set(name, armature)
    return armature
  }

  /** Resolves when a figure can be seen in this skin, or all that it may ever show. */
  async show(armature: string, skin: string, all = false) {
    const data = this.armature(armature)
    const displays = Object.entries(data?.getSkin(skin || 'default')?.displays ?? {})
    // What is hidden at first comes when it shows itself.
    const wanted = displays.filter(([slot]) => all || data!.getSlot(slot)!.displayIndex >= 0)
    const pictures = wanted.flatMap(([, parts]) => parts.map(part => part?.path ?? ''))
    const needed = new Set(pictures.map(picture => this.textures.get(picture)?.texture.source))
    await Promise.all([...needed].map(source => source && whenShown(source)))
  }

  private picture(name: string) {
    const found = this.textures.get(name)
    if (!found) return null
    found.atlas ??= this.factory.parseTextureAtlasData(found.places, found.texture, this.name)
    return found.atlas.getTexture(name)
  }

  protected override dispose() {
    this.factory.removeTextureAtlasData(this.name)
    for (const { parent } of this.armatures.values()) {
      this.factory.pictures.delete(parent.name)
      this.factory.removeDragonBonesData(parent.name)
    }
    for (const { texture } of new Set(this.textures.values())) texture.destroy(true)
  }
}
