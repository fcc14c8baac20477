import { type Asset, SpriteAtlas } from '@/engine/assets'
import { AFTER_UPDATE, director } from '@/engine/director'
import { host } from '@/engine/host'
import { loadRemote } from '@/engine/remotePicture'
import { app } from '../app'
import { getBundleUrl } from '../bundle'
import { logger } from '../logger'

export interface AtlasRequest {
  target?: unknown
  callback(id: number, asset: Asset): void
  errorCallBack?(): void
}

export const isRemote = (reference: string) => reference.includes('http')

/** Time without any user after which an atlas is let go. */
const EXPIRE_TIME = 60000

/** One atlas or web picture with the requests that use it. */
class AtlasEntry {
  asset: Asset | null = null
  wait_ids: number[] = []
  loaded_ids: number[] = []
  private last_time = 0

  drop(id: number) {
    this.wait_ids = this.wait_ids.filter(i => i !== id)
    this.loaded_ids = this.loaded_ids.filter(i => i !== id)
    this.check()
  }

  check() {
    const used = this.wait_ids.length || this.loaded_ids.length
    this.last_time = used ? 0 : this.last_time || host.date()
  }

  hasExpire() {
    return this.last_time > 0 && host.date() - this.last_time > EXPIRE_TIME
  }
}

/** Atlases by path and web pictures by address, shared by all sprites that show them. */
class AtlasCache {
  private entries = new Map<string, AtlasEntry>()
  private requests = new Map<number, AtlasRequest>()
  private lastId = 0

  get size() {
    return this.entries.size
  }

  /** Calls back after the running frame's update, also for an atlas that is there. */
  request(path: string, request: AtlasRequest) {
    const id = ++this.lastId
    this.requests.set(id, request)
    let entry = this.entries.get(path)
    if (!entry) {
      entry = new AtlasEntry()
      this.entries.set(path, entry)
      this.load(path, entry)
    }
    entry.wait_ids.push(id)
    entry.check()
    if (entry.asset) this.callBack(entry)
    return id
  }

  release(id: number) {
    this.requests.delete(id)
    for (const entry of this.entries.values()) entry.drop(id)
  }

  runTick() {
    for (const [path, entry] of this.entries) {
      if (!entry.hasExpire()) continue
      this.entries.delete(path)
      entry.asset?.decRef()
    }
  }

  clear() {
    for (const entry of this.entries.values()) entry.asset?.decRef()
    this.entries.clear()
    this.requests.clear()
  }

  private load(path: string, entry: AtlasEntry) {
    const done = (error: unknown, asset: Asset) => {
      const dropped = this.entries.get(path) !== entry
      if (error) {
        logger.error(path, error)
        if (!dropped) this.entries.delete(path)
      } else if (dropped) {
        asset.addRef().decRef()
        return
      } else {
        entry.asset = asset.addRef()
      }
      this.callBack(entry)
    }
    if (isRemote(path)) {
      loadRemote(`${path}?head.jpg`).then(
        frame => done(null, frame),
        error => done(error, null as never),
      )
    } else {
      const { bundleName, url } = getBundleUrl(path)
      app.res.load(bundleName, url, SpriteAtlas, done)
    }
  }

  private callBack(entry: AtlasEntry) {
    director.once(AFTER_UPDATE, () => {
      for (const id of entry.wait_ids) {
        const request = this.requests.get(id)
        if (!request) continue
        this.requests.delete(id)
        if (entry.asset) {
          entry.loaded_ids.push(id)
          request.callback.call(request.target, id, entry.asset)
        } else {
          request.errorCallBack?.call(request.target)
        }
      }
    })
  }
}

export const atlasCache = new AtlasCache()
