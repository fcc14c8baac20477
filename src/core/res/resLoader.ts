import { type Asset, type AssetType, assets, type Progress } from '@/engine/assets'
import { director } from '@/engine/director'
import { logger } from '../logger'

type Complete<A> = (error: unknown, loaded: A) => void

/** Loads assets of a bundle and reports by callback, never inside the call. */
export class ResLoader {
  load<T extends Asset>(bundle: string, path: string, type: AssetType<T>, onComplete?: Complete<T>) {
    report(assets.load(bundle, path, type), onComplete)
  }

  /** Every asset below a directory, or those of one type. */
  loadDir<T extends Asset = Asset>(
    bundle: string,
    dir: string,
    type?: AssetType<T> | null,
    onProgress?: Progress | null,
    onComplete?: Complete<T[]>,
  ) {
    const load = assets.loadDir(bundle, dir, type ?? undefined, onProgress ?? undefined)
    report(load as Promise<T[]>, onComplete)
  }
}

function report<A>(load: Promise<A>, onComplete?: Complete<A>) {
  load.then(
    loaded => director.guard(() => onComplete?.(null, loaded)),
    error => {
      if (onComplete) director.guard(() => onComplete(error, null as A))
      else logger.error(error)
    },
  )
}
