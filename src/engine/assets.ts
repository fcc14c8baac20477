import type { Texture } from 'pixi.js'
import { director } from './director'
import { finish, type Layout, type Making, stepwise } from './layout'

/** Assets that nobody may need any more. */
const unused = new Set<Asset>()

/** What a loader gives. It is freed at the end of the frame in which its last reference was dropped. */
export abstract class Asset {
  refCount = 0
  isFreed = false
  /** Set by the store: takes the asset out of it. */
  onFree?: () => void

  constructor(readonly name: string) {}

  addRef() {
    this.refCount++
    return this
  }

  decRef() {
    this.refCount--
    this.freeIfUnused()
  }

  /** For an asset that arrives when nobody wants it any more. Others may have asked for it too. */
  freeIfUnused() {
    if (this.refCount <= 0) unused.add(this)
  }

  /** At once, whatever its count. */
  free() {
    if (this.isFreed) return
    this.isFreed = true
    this.onFree?.()
    this.dispose()
  }

  protected dispose() {}
}

director.inPhase('destroy', () => {
  if (!unused.size) return
  for (const asset of unused) if (asset.refCount <= 0) asset.free()
  unused.clear()
})

export class Prefab extends Asset {
  constructor(
    name: string,
    readonly layout: Layout,
  ) {
    super(name)
  }

  /** A new instance. It has the prefab's name unless the layout gives one. */
  create() {
    return finish(this.stepwise())
  }

  *stepwise(): Making {
    const node = yield* stepwise(this.layout)
    if (!this.layout.props.name) node.name = this.name
    return node
  }
}

export class JsonAsset extends Asset {
  constructor(
    name: string,
    private readonly read: () => unknown,
  ) {
    super(name)
  }

  get json() {
    return this.read()
  }
}

/** A picture in design units. */
export class SpriteFrame extends Asset {
  /** What must stay loaded while the frame is shown: itself, or its atlas. */
  owner: Asset = this
  /** What it looks like in grey. Without one, it loses its colours. */
  gray: SpriteFrame | null = null

  constructor(
    name: string,
    readonly texture: Texture,
  ) {
    super(name)
  }

  get width() {
    return this.texture.width
  }

  get height() {
    return this.texture.height
  }

  protected override dispose() {
    this.texture.destroy(true)
  }
}

export class SpriteAtlas extends Asset {
  constructor(
    name: string,
    private readonly frames: Map<string, SpriteFrame>,
  ) {
    super(name)
    for (const [key, frame] of frames) {
      frame.owner = this
      // `btn-green` has `btn-grey` beside it. Only what stretches alike can take its place.
      const gray = frames.get(`${key.split('-')[0]}-grey`)
      if (gray?.texture.defaultBorders) frame.gray = gray
    }
  }

  getSpriteFrame(name: string) {
    return this.frames.get(name) ?? null
  }

  protected override dispose() {
    for (const frame of this.frames.values()) frame.free()
  }
}

export type AssetType<T extends Asset = Asset> = abstract new (...args: never[]) => T

/** Finds and reads the assets of one bundle. */
export interface Bundle {
  /** Reads the asset, or throws when there is none. */
  load(path: string, type: AssetType): Promise<Asset>
  /** Paths and types below a directory. */
  list(dir: string): { path: string; type: AssetType }[]
  /** Fetches files that will be needed soon, the first path first. */
  fetchAhead?(paths: string[]): Promise<void>
}

export type Progress = (finished: number, total: number) => void

/** The loaded assets of all bundles. Loads of one asset at a time share one download. */
class AssetStore {
  private bundles = new Map<string, () => Promise<Bundle>>()
  private ready = new Map<string, Promise<Bundle>>()
  private loads = new Map<string, Promise<Asset>>()
  private loaded = new Map<string, Asset>()

  /** Names a bundle. It is opened when first asked for, and again after a failure. */
  addBundle(name: string, open: () => Bundle | Promise<Bundle>) {
    this.bundles.set(name, async () => open())
    this.ready.delete(name)
  }

  bundle(name: string) {
    let bundle = this.ready.get(name)
    if (!bundle) {
      const open = this.bundles.get(name)
      bundle = open ? open() : Promise.reject(new Error(`There is no bundle "${name}"`))
      this.ready.set(name, bundle)
      bundle.catch(() => this.ready.delete(name))
    }
    return bundle
  }

  get<T extends Asset>(bundle: string, path: string, type: AssetType<T>) {
    return (this.loaded.get(keyOf(bundle, path, type)) as T | undefined) ?? null
  }

  get size() {
    return this.loaded.size
  }

  /** Loads that have not ended. Pictures of atlases may still come. */
  get pending() {
    return this.loads.size
  }

  /** The same, but for one type. */
  pendingBut(type: AssetType) {
    return [...this.loads.keys()].filter(key => !key.endsWith(`:${type.name}`)).length
  }

  async load<T extends Asset>(bundle: string, path: string, type: AssetType<T>): Promise<T> {
    const key = keyOf(bundle, path, type)
    const known = this.loaded.get(key)
    if (known) {
      unused.delete(known)
      return known as T
    }
    let load = this.loads.get(key)
    if (!load) {
      load = this.read(key, bundle, path, type)
      this.loads.set(key, load)
      const ended = () => this.loads.delete(key)
      load.then(ended, ended)
    }
    return (await load) as T
  }

  async loadDir(bundle: string, dir: string, type?: AssetType, progress?: Progress): Promise<Asset[]> {
    const found = (await this.bundle(bundle)).list(dir).filter(entry => !type || entry.type === type)
    let finished = 0
    return Promise.all(
      found.map(async entry => {
        const asset = await this.load(bundle, entry.path, entry.type)
        progress?.(++finished, found.length)
        return asset
      }),
    )
  }

  /** What lies at the address "bundle/path", at once when it is loaded already. */
  at<T extends Asset>(address: string, type: AssetType<T>): T | Promise<T> {
    const cut = address.indexOf('/')
    const bundle = address.slice(0, cut)
    const path = address.slice(cut + 1)
    return this.get(bundle, path, type) ?? this.load(bundle, path, type)
  }

  /** The picture that a layout names: "bundle/path" for a whole one, "bundle/path:frame" for one of an atlas. */
  picture(reference: string): SpriteFrame | Promise<SpriteFrame> {
    const [address, frame] = reference.split(':')
    if (frame === undefined) return this.at(address, SpriteFrame)
    const from = (atlas: SpriteAtlas) => {
      const found = atlas.getSpriteFrame(frame)
      if (!found) throw new Error(`The atlas ${address} has no frame "${frame}"`)
      return found
    }
    const atlas = this.at(address, SpriteAtlas)
    return atlas instanceof SpriteAtlas ? from(atlas) : atlas.then(from)
  }

  /** Frees everything. */
  clear() {
    for (const asset of [...this.loaded.values()]) asset.free()
  }

  private async read(key: string, bundle: string, path: string, type: AssetType) {
    const source = await this.bundle(bundle)
    const asset = await source.load(path, type)
    this.loaded.set(key, asset)
    asset.onFree = () => {
      if (this.loaded.get(key) === asset) this.loaded.delete(key)
    }
    return asset
  }
}

const keyOf = (bundle: string, path: string, type: AssetType) => `${bundle}:${path}:${type.name}`

export const assets = new AssetStore()
