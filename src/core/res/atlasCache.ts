import { type Asset, SpriteAtlas } from '@/engine/assets'
import { AFTER_UPDATE, director } from '@/engine/director'
import { host } from '@/engine/host'
import { loadRemote } from '@/engine/remotePicture'
import { app } from '../app'
import { getBundleUrl } from '../bundle'
import { logger } from '../logger'
import { pcall } from '../pcall'

interface AtlasRequest {
  target?: unknown
  callback(id: number, asset: Asset): void
}

export const isRemote = (reference: string) => reference.includes('http')

/** Time without any user after which an atlas is let go. */
const EXPIRE_TIME = 60000

/** One atlas or web picture with those who use it. */
interface AtlasEntry {
  asset: Asset | null
  /** Requests that were not called back yet, oldest first. */
  waiting: Map<number, AtlasRequest>
  /** Every request that was not released. */
  users: Set<number>
  /** When the last user left. */
  idleSince: number
}

/** Atlases by path and web pictures by address, shared by all sprites that show them. */
class AtlasCache {
  private entries = new Map<string, AtlasEntry>()
  private lastId = 0

  get size() {
    return this.entries.size
  }

  /** Calls back after the running frame's update, also for an atlas that is there. */
  request(path: string, request: AtlasRequest) {
    const id = ++this.lastId
    const entry = this.entries.get(path) ?? this.load(path)
    entry.waiting.set(id, request)
    entry.users.add(id)
    if (entry.asset) this.callBack(entry)
    return id
  }

  release(id: number) {
    for (const entry of this.entries.values()) {
      entry.waiting.delete(id)
      if (entry.users.delete(id) && !entry.users.size) entry.idleSince = host.date()
    }
  }

  runTick() {
    const now = host.date()
    for (const [path, { users, idleSince, asset }] of this.entries) {
      if (users.size || now - idleSince <= EXPIRE_TIME) continue
      this.entries.delete(path)
      asset?.decRef()
    }
  }

  clear() {
    for (const { asset, waiting } of this.entries.values()) {
      asset?.decRef()
      waiting.clear()
    }
    this.entries.clear()
  }

  private load(path: string) {
    const entry: AtlasEntry = { asset: null, waiting: new Map(), users: new Set(), idleSince: 0 }
    this.entries.set(path, entry)
    const isWanted = () => this.entries.get(path) === entry
    const loaded = (asset: Asset) => {
      if (!isWanted()) return asset.freeIfUnused()
      entry.asset = asset.addRef()
      this.callBack(entry)
    }
    // The sprites stay empty, and the next request tries again.
    const failed = (error: unknown) => {
      logger.error(path, error)
      if (isWanted()) this.entries.delete(path)
    }
    if (isRemote(path)) {
      loadRemote(`${path}?head.jpg`).then(loaded, failed)
    } else {
      const { bundleName, url } = getBundleUrl(path)
      app.res.load(bundleName, url, SpriteAtlas, (error, atlas) => (error ? failed(error) : loaded(atlas)))
    }
    return entry
  }

  private callBack({ waiting, asset }: AtlasEntry) {
    director.once(AFTER_UPDATE, () => {
      for (const [id, { target, callback }] of waiting) {
        waiting.delete(id)
        pcall(callback, target, id, asset!)
      }
    })
  }
}

export const atlasCache = new AtlasCache()
