import { Rectangle, Texture, type TextureBorders, type TextureSource } from 'pixi.js'
import {
  type Asset,
  type AssetType,
  type Bundle,
  JsonAsset,
  Prefab,
  SpriteAtlas,
  SpriteFrame,
} from './assets'
import { AudioClip, type ClipTimes } from './audio'
import type { Layout } from './layout'
import { patiently } from './patiently'
import { whenShown } from './pictures/filePicture'
import { showPictures } from './pictures/layoutPictures'
import { SkeletonAsset, type SkeletonJson, type SkeletonPlaces } from './skeleton/data'

/** What a build knows of a generated file: a stamp that changes with its content, and a picture's size. */
export interface FileInfo {
  hash: string
  /** What a small file says: so many downloads of a few bytes would take long. */
  json?: unknown
  width?: number
  height?: number
}

export type FileList = Record<string, FileInfo>

/** Fetches generated files; a page and plain Node do it each in their way. */
export interface FileReader {
  json(file: string, info: FileInfo): Promise<unknown>
  bytes(file: string, info: FileInfo): Promise<ArrayBuffer>
  /** `resolution` is the number of texture pixels for one design unit. */
  picture(file: string, info: FileInfo, resolution: number): TextureSource
  /** Fetches a file that will be needed soon, unless somebody did. */
  ahead(file: string, info: FileInfo): Promise<void>
  sound(file: string, info: FileInfo, times: ClipTimes): Promise<ArrayBuffer | undefined>
}

interface FileBundleOptions {
  name: string
  files: FileList
  reader: FileReader
  /** Layouts by asset path. */
  layouts: Record<string, () => Promise<unknown>>
  /** Prefabs that follow a rule and have no file of their own. */
  prefab?: (path: string) => Promise<Layout | null>
}

interface SheetData {
  frames: Record<
    string,
    {
      frame: { page: number; x: number; y: number; w: number; h: number }
      /** Size with the empty borders that were cut off, and where in it the frame lies. */
      full?: { w: number; h: number }
      at?: { x: number; y: number }
      /** Corners of this size stay as they are when the picture is stretched. */
      borders?: TextureBorders
    }
  >
  /** A picture file for each page. */
  images: string[]
  scale: number
}

/** Whole pictures carry their resolution in their name: "street@2x.webp". */
const PICTURE = /(?:@([\d.]+)x)?\.webp$/
/** Further pages of an atlas are numbered: "atlas-Icons.1.webp". */
const PAGE = /\.\d+$/
const SOUND = /\.mp3$/

/** What draws figures is a tenth of the game's code. It comes with the first one: the title has none. */
const openFactory = () => patiently(async () => (await import('./skeleton/factory')).factory)

/** A bundle of layouts (code) and generated files. */
export class FileBundle implements Bundle {
  private known: { file: string; type: AssetType; path: string }[] = []

  constructor(private readonly options: FileBundleOptions) {
    const { files, name } = options
    for (const file of Object.keys(files)) {
      if (!file.startsWith(`${name}/`)) continue
      const entry = describe(file.slice(name.length + 1), files, name)
      if (entry) this.known.push({ ...entry, file })
    }
  }

  list(dir: string) {
    const prefix = dir ? `${dir}/` : ''
    const layouts = Object.keys(this.options.layouts).map(path => ({ path, type: Prefab as AssetType }))
    return [...this.known, ...layouts].filter(entry => entry.path.startsWith(prefix))
  }

  async load(path: string, type: AssetType): Promise<Asset> {
    const name = path.slice(path.lastIndexOf('/') + 1)
    if (type === Prefab) return new Prefab(name, await this.layout(path))
    const plain = path.replace(/\/spriteFrame$/, '')
    const entry = this.known.find(e => e.path === plain && e.type === type)
    if (!entry) throw new Error(`The bundle "${this.options.name}" has no ${type.name} "${path}"`)
    return this.read(name, entry.file, type)
  }

  /** Fetches all files whose paths begin so. Resolves when they came or failed. */
  async fetchAhead(paths: string[]) {
    const { files, name, reader } = this.options
    const wanted = paths.flatMap(path =>
      Object.keys(files).filter(file => file.startsWith(`${name}/${path}`) && !files[file].json),
    )
    await Promise.all([...new Set(wanted)].map(file => reader.ahead(file, files[file])))
  }

  private async layout(path: string) {
    const file = this.options.layouts[path]
    const layout = file ? ((await file()) as { default: Layout }).default : await this.options.prefab?.(path)
    if (!layout) throw new Error(`The bundle "${this.options.name}" has no prefab "${path}"`)
    await showPictures(layout)
    return layout
  }

  private async read(name: string, file: string, type: AssetType): Promise<Asset> {
    const { reader, files } = this.options
    const info = files[file]
    if (type === SpriteFrame) {
      const resolution = Number(PICTURE.exec(file)?.[1] ?? 1)
      const source = reader.picture(file, info, resolution)
      await whenShown(source)
      return new SpriteFrame(name, new Texture({ source }))
    }
    if (type === AudioClip) {
      const table = file.replace(SOUND, '.json')
      const times = (await reader.json(table, files[table])) as ClipTimes
      return new AudioClip(name, times, await reader.sound(file, info, times))
    }
    const json = await reader.json(file, info)
    if (type === SpriteAtlas) return this.atlas(name, file, json as SheetData)
    if (type === SkeletonAsset) {
      const base = file.replace(/_ske\.json$/, '')
      const tex = `${base}_tex.json`
      const textures = (await reader.json(tex, files[tex])) as SkeletonPlaces[]
      return new SkeletonAsset(
        name,
        await openFactory(),
        json as SkeletonJson,
        textures.map(places => {
          const image = `${base}/${places.imagePath}`
          // Measured in pixels: the skeleton scales them.
          return { places, texture: new Texture({ source: reader.picture(image, files[image], 1) }) }
        }),
      )
    }
    return new JsonAsset(name, () => json)
  }

  private async atlas(name: string, file: string, { frames: all, images, scale }: SheetData) {
    const { reader, files } = this.options
    const pages = images.map(image => {
      const path = file.slice(0, file.lastIndexOf('/') + 1) + image
      return reader.picture(path, files[path], scale)
    })
    const frames = Object.entries(all).map(([key, { frame, full, at, borders }]) => {
      const { page, x, y, w, h } = frame
      const texture = new Texture({
        source: pages[page],
        frame: new Rectangle(x / scale, y / scale, w / scale, h / scale),
        orig: full && new Rectangle(0, 0, full.w / scale, full.h / scale),
        trim: at && new Rectangle(at.x / scale, at.y / scale, w / scale, h / scale),
        defaultBorders: borders,
      })
      return [key, new SpriteFrame(key, texture)] as const
    })
    return new SpriteAtlas(name, new Map(frames))
  }
}

/** Which asset a file is; pictures of atlases and skeletons belong to their data and are none. */
function describe(file: string, files: FileList, bundle: string): { path: string; type: AssetType } | null {
  const has = (name: string) => `${bundle}/${name}` in files
  if (PICTURE.test(file)) {
    const path = file.replace(PICTURE, '')
    const owned = has(`${path.replace(PAGE, '')}.json`) || has(`${path}_ske.json`)
    return owned ? null : { path, type: SpriteFrame }
  }
  if (SOUND.test(file)) return { path: file.replace(SOUND, ''), type: AudioClip }
  if (file.endsWith('_ske.json')) return { path: file.slice(0, -9), type: SkeletonAsset }
  if (file.endsWith('_tex.json') || !file.endsWith('.json')) return null
  const path = file.slice(0, -5)
  if (has(`${path}.mp3`)) return null
  return { path, type: has(`${path}.webp`) ? SpriteAtlas : JsonAsset }
}
